import { SchedulingType } from '@/core/vocabulary';

import { CHAT_FLOW, ChatRoomFlow, getSelectedChatFlow, logOpenChatEvent } from './index';

const addresses = () => (globalThis.__recorded ?? []).map(({ details }) => details);

test.each([
  [ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH, getSelectedChatFlow(SchedulingType.health), 'schedule_health_healthSchedule'],
  [ChatRoomFlow.SAC_ODONTO, getSelectedChatFlow(SchedulingType.odonto), 'sac_dental_dentalSchedule'],
  [ChatRoomFlow.DEBIT_NEGOTIATION, getSelectedChatFlow(SchedulingType.urgency), '_healthSchedule'],
  ['ChatOptions', CHAT_FLOW.HELP, '_help'],
])('an opened chat is counted by room and origin: %s, %s', async (chatRoom, chatFlow, chatAddress) => {
  globalThis.__recorded = [];
  await logOpenChatEvent({ chatRoom, chatFlow });
  expect(addresses()).toEqual([{ chatAddress }]);
});
