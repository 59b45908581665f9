import { appBrand, BrandsTypeEnum } from '@/core/brand';
import type { TextKey } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { ChatRoomFlow } from '@/features/online-chat';

export interface ChatOption {
  name: TextKey;
  description?: TextKey;
  /** The chat room that it opens. The option without one leads to a form. */
  room?: (typeof ChatRoomFlow)[keyof typeof ChatRoomFlow];
  showWhenCanceled?: boolean;
  hideWhenOdonto?: boolean;
  hideWhenHealth?: boolean;
}

const firstTeaConsultation: ChatOption = {
  name: 'HELP.TEA_FIRST_CONSULT',
  description: 'HELP.TEA_FIRST_CONSULT_DESCRIPTION',
  hideWhenOdonto: true,
};
const debts: ChatOption = {
  name: 'HELP.DEBIT_NEGOTIATION',
  description: 'HELP.DEBIT_NEGOTIATION_DESCRIPTION',
  room: ChatRoomFlow.DEBIT_NEGOTIATION,
  showWhenCanceled: true,
};

/** When the operator answers by message, one conversation does for nearly everything. */
const ChatRoomOptionsV2: ChatOption[] = [
  {
    name: 'HELP.WHATSAPP_CHANNEL',
    description: 'HELP.WHATSAPP_CHANNEL_DESCRIPTION',
    room: ChatRoomFlow.REPLACEMENT_COPY,
  },
  firstTeaConsultation,
  debts,
];

const ChatRoomOptions: ChatOption[] = [
  { name: 'HELP.SCHEDULE_HEALTH', room: ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH, hideWhenOdonto: true },
  { name: 'HELP.SCHEDULE_ODONTO', room: ChatRoomFlow.NO_HAS_SCHEDULE_ODONTO, hideWhenHealth: true },
  { name: 'HELP.SCHEDULE_EXAM', room: ChatRoomFlow.NO_HAS_SCHEDULE_EXAM, hideWhenOdonto: true },
  debts,
  { name: 'HELP.REPLACEMENT_COPY', room: ChatRoomFlow.REPLACEMENT_COPY },
  firstTeaConsultation,
  { name: 'HELP.SAC', room: ChatRoomFlow.SAC, showWhenCanceled: true, hideWhenOdonto: true },
  { name: 'HELP.SAC_ODONTO', room: ChatRoomFlow.SAC_ODONTO, showWhenCanceled: true, hideWhenHealth: true },
];

/** Nobody books for a holder who is not covered, and the form belongs to one brand. */
const withRights: readonly ChatOption['room'][] = [
  ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH,
  ChatRoomFlow.NO_HAS_SCHEDULE_ODONTO,
  ChatRoomFlow.NO_HAS_SCHEDULE_EXAM,
  undefined,
];

interface Situation {
  answersByMessage: boolean;
  planType?: string;
  isCancelled: boolean;
  isWithoutRight: boolean;
}

/** The reasons for a chat that a member can have. */
export function chatOptionsFor({ answersByMessage, planType = '', isCancelled, isWithoutRight }: Situation) {
  const hasBoth = planType.includes(PlanTypes.HEALTH_ODONTO);
  const isDental = !hasBoth && planType.includes(PlanTypes.ODONTO);
  return (answersByMessage ? ChatRoomOptionsV2 : ChatRoomOptions).filter(
    ({ room, showWhenCanceled, hideWhenOdonto, hideWhenHealth }) =>
      !(isWithoutRight && withRights.includes(room)) &&
      (room !== undefined || appBrand === BrandsTypeEnum.RIRUDIVIR) &&
      (!isCancelled || showWhenCanceled) &&
      (hasBoth || !(isDental ? hideWhenOdonto : hideWhenHealth)),
  );
}
