import { RegisterEvent } from '@/core/reporting';
import { SchedulingType } from '@/core/vocabulary';

import { ChatRoom } from './rooms';

/** Where in the app the member asked for the chat. */
export const CHAT_FLOW = {
  HELP: 'help',
  GUIDE_DENTAL: 'dentalGuide',
  GUIDE_HEALTH: 'healthGuide',
  SCHEDULE_HEALTH: 'healthSchedule',
  SCHEDULE_DENTAL: 'dentalSchedule',
  SCHEDULE_EXAM: 'examSchedule',
  SCHEDULE_TELECONSULTATION: 'teleSchedule',
  USERCARD: 'userCard',
} as const;
type ChatFlow = (typeof CHAT_FLOW)[keyof typeof CHAT_FLOW];

const flows: Partial<Record<string, ChatFlow>> = {
  [SchedulingType.odonto]: CHAT_FLOW.SCHEDULE_DENTAL,
  [SchedulingType.exam]: CHAT_FLOW.SCHEDULE_EXAM,
  [SchedulingType.teleconsultation]: CHAT_FLOW.SCHEDULE_TELECONSULTATION,
};

export const getSelectedChatFlow = (type?: string): ChatFlow => flows[type ?? ''] ?? CHAT_FLOW.SCHEDULE_HEALTH;

const names: Partial<Record<string, string>> = {
  [ChatRoom.C_SAC_APP_BETA]: 'sac_health',
  [ChatRoom.SAC_ODONTO]: 'sac_dental',
  [ChatRoom.C_APP_BETA]: 'schedule_health',
  [ChatRoom.C_APP_EXAMES_BETA]: 'schedule_exam',
  [ChatRoom.C_APP_ODONTO_BETA]: 'schedule_dental',
};

/** `chatRoom` may also name a screen that leads to the rooms. */
export const logOpenChatEvent = ({ chatRoom, chatFlow = '' }: { chatRoom: string; chatFlow?: ChatFlow | '' }) =>
  RegisterEvent('open_chat_online', { chatAddress: `${names[chatRoom] ?? ''}_${chatFlow}` });
