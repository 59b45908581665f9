import { day, integer, list, object, optional, text, type ValueOf } from '@/core/fields';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { ConsultPreviewReimbursementService } from '../kit/ConsultPreviewReimbursementService';
import { openMenu } from '../kit/openMenu';
import type { Consultation, StatusLook } from './consultation';
import { PreviewConsultReimbursementTaggingEnum } from './events';

const estimate = object({
  protocol: optional(text),
  emissionDate: optional(day),
  requestDetails: optional(list(object({ request: text }))),
  /** The number that the member service knows it by. */
  ansProtocol: optional(text),
  protocolSituationCode: optional(integer),
  patientCode: optional(text),
});
export type Estimate = ValueOf<typeof estimate>;

export const ConsultPreviewRefundEnum = { CANCELED: 4, DENIED: 5, IN_ANALYSIS: 6, APPROVED: 7 } as const;

const consultPreviewStatusMap: Record<number, StatusLook | undefined> = {
  [ConsultPreviewRefundEnum.IN_ANALYSIS]: {
    icon: 'query-builder-filled',
    color: 'PRIMARY',
    border: 'PRIMARY',
    chip: 'CHIP_PRIMARY',
    text: 'REIMBURSEMENT.PREVIEW_SEARCH.PROTOCOL_STATUS.REVIEW',
  },
  [ConsultPreviewRefundEnum.DENIED]: {
    icon: 'disabled-by-default-filled',
    color: 'RED_DARK',
    border: 'RED_DARK',
    chip: 'CHIP_ERROR',
    text: 'REIMBURSEMENT.PREVIEW_SEARCH.PROTOCOL_STATUS.REJECTED',
  },
  [ConsultPreviewRefundEnum.CANCELED]: {
    icon: 'block-filled',
    color: 'RED_DARK',
    border: 'RED_DARK',
    chip: 'CHIP_ERROR',
    text: 'REIMBURSEMENT.PREVIEW_SEARCH.PROTOCOL_STATUS.CANCELED',
  },
  [ConsultPreviewRefundEnum.APPROVED]: {
    icon: 'task-alt-filled',
    color: 'GREEN_DARK',
    border: 'GREEN_DARK',
    chip: 'CHIP_SUCCESS',
    text: 'REIMBURSEMENT.PREVIEW_SEARCH.PROTOCOL_STATUS.FINISHED',
  },
};
const registered: StatusLook = {
  icon: 'clipboard-text-clock-outline',
  color: 'GRAY_PLACEHOLDER',
  border: 'GRAY_200',
  chip: 'CHIP_DISABLED',
  text: 'REIMBURSEMENT.PREVIEW_SEARCH.PROTOCOL_STATUS.REGISTERED',
};
/** Every status without a look of its own is a registered one. */
export const statusOf = ({ protocolSituationCode }: Estimate): StatusLook =>
  consultPreviewStatusMap[protocolSituationCode ?? 0] ?? registered;

export const estimates: Consultation<Estimate> = {
  title: 'REIMBURSEMENT.PREVIEW_SEARCH.TITLE',
  description: 'REIMBURSEMENT.PREVIEW_SEARCH.DESCRIPTION',
  hasNumber: false,
  resultStep: ReimbursementScreensEnum.RESULT_PREVIEW_CONSULT_REIMBURSEMENT,
  searchEvent: PreviewConsultReimbursementTaggingEnum.SEARCH_PREVIEW_REIMBURSEMENT_CLICK,
  onBack: goBack,
  onClose: openMenu,
  ask: ({ protocolNumber: _, ...question }) =>
    new ConsultPreviewReimbursementService().getSearchPreviewReimbursement(question),
  list: 'consultRefunds',
  item: estimate,
  hasDialog: false,
  count: ['REIMBURSEMENT.PREVIEW_SEARCH.FOUND_RESULT', 'REIMBURSEMENT.PREVIEW_SEARCH.FOUND_RESULTS'],
  empty: {
    title: 'REIMBURSEMENT.PREVIEW_SEARCH.REIMBURSEMENT_NOT_FOUND',
    text: 'REIMBURSEMENT.PREVIEW_SEARCH.REIMBURSEMENT_NOT_FOUND_DESCRIPTION',
  },
};
