import { code, day, integer, object, optional, text, type ValueOf } from '@/core/fields';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { reimbursementService } from '../kit/ReimbursementService';
import type { Consultation, StatusLook } from './consultation';
import { ConsultReimbursementTaggingEnum, tell } from './events';

const refund = object({
  protocol: optional(text),
  /** What its history is asked with. */
  protocolCode: optional(code),
  situationCode: optional(integer),
  startDate: optional(day),
  estimatedPaymentDate: optional(day),
  paymentDate: optional(day),
  requestSource: optional(text),
});
export type Refund = ValueOf<typeof refund>;

export const ReimbursementConsultEnum = {
  REGISTERED: 1,
  CANCELED: 4,
  DENIED: 5,
  IN_ANALYSIS: 6,
  APPROVED: 7,
  CONCLUDED: 8,
} as const;

export const consultStatusPresentation: Record<number, StatusLook | undefined> = {
  [ReimbursementConsultEnum.REGISTERED]: {
    icon: 'clipboard-text-clock-outline',
    color: 'GRAY_66',
    border: 'GRAY_200',
    chip: 'CHIP_DISABLED',
    text: 'REIMBURSEMENT.SEARCH.CONSULT_RESULT.RECEIVED',
  },
  [ReimbursementConsultEnum.IN_ANALYSIS]: {
    icon: 'query-builder-filled',
    color: 'PRIMARY_DARK',
    border: 'PRIMARY',
    chip: 'CHIP_PRIMARY',
    text: 'REIMBURSEMENT.SEARCH.CONSULT_RESULT.WAITING_DOCUMENTATION_ANALYSIS',
  },
  [ReimbursementConsultEnum.APPROVED]: {
    icon: 'price-clock-filled',
    color: 'GREEN_DARK',
    border: 'GREEN_DARK',
    chip: 'CHIP_SUCCESS',
    text: 'REIMBURSEMENT.SEARCH.CONSULT_RESULT.ALLOWED_FOR_PAYMENT',
  },
  [ReimbursementConsultEnum.CONCLUDED]: {
    icon: 'price-check-filled',
    color: 'GREEN_DARK',
    border: 'GREEN_DARK',
    chip: 'CHIP_SUCCESS',
    text: 'REIMBURSEMENT.SEARCH.CONSULT_RESULT.CONCLUDED_PAYMENT',
  },
  [ReimbursementConsultEnum.DENIED]: {
    icon: 'disabled-by-default-filled',
    color: 'ERROR_DARK',
    border: 'RED_DARK',
    chip: 'CHIP_ERROR',
    text: 'COMMON.REJECTED',
  },
  [ReimbursementConsultEnum.CANCELED]: {
    icon: 'block-filled',
    color: 'ERROR_DARK',
    border: 'RED_DARK',
    chip: 'CHIP_ERROR',
    text: 'COMMON.CANCELED',
  },
};

/** The look for a status that the app doesn't know. It says nothing about it. */
const unknownStatus: StatusLook = {
  icon: 'clipboard-text-clock-outline',
  color: 'GRAY_66',
  border: 'GRAY_200',
  chip: 'CHIP_DISABLED',
};
export const statusOf = ({ situationCode }: Refund): StatusLook =>
  consultStatusPresentation[situationCode ?? 0] ?? unknownStatus;

export const refunds: Consultation<Refund> = {
  title: 'REIMBURSEMENT.CONSULT_HEADER',
  description: 'REIMBURSEMENT.SEARCH.DESCRIPTION',
  hasNumber: true,
  resultStep: ReimbursementScreensEnum.RESULT_CONSULT_REIMBURSEMENT,
  searchEvent: ConsultReimbursementTaggingEnum.SEARCH_REIMBURSEMENT_CLICK,
  onBack: () => {
    tell('CLICK_BACK_REFUND_CONSULTATION');
    goBack();
  },
  onClose: () => {
    tell('CLICK_CLOSE_REFUND_INQUIRY');
    goBack();
  },
  ask: (question) => reimbursementService().getConsults({ ...question }),
  list: 'consults',
  item: refund,
  hasDialog: true,
  count: ['REIMBURSEMENT.FOUND_RESULTS', 'REIMBURSEMENT.FOUND_RESULTS'],
  empty: {
    title: 'COMMON.RESULTS_NOT_FOUND',
    text: 'REIMBURSEMENT.CONSULT_EMPTY_DESCRIPTION',
  },
};
