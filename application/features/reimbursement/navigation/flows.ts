import type { ComponentType } from 'react';

import { ReimbursementNavigatorsEnum } from '@/navigation/names';

import { ReimbursementSendComplementaryDocumentsNavigator } from '../complementary-documents/ReimbursementSendComplementaryDocumentsNavigator';
import { ReimbursementConsultNavigator } from '../consultation/ReimbursementConsultNavigator';
import { ReimbursementPreviewConsultNavigator } from '../consultation/ReimbursementPreviewConsultNavigator';
import { ReimbursementPreviewRequestNavigator } from '../estimates/ReimbursementPreviewRequestNavigator';
import { ReimbursementRequestNavigator } from '../request/ReimbursementRequestNavigator';

/** The flows that stand, by their routes. The menu offers no other. */
export const flows: Partial<Record<string, ComponentType>> = {
  [ReimbursementNavigatorsEnum.REIMBURSEMENT_REQUEST_NAVIGATOR]: ReimbursementRequestNavigator,
  [ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_REQUEST_NAVIGATOR]: ReimbursementPreviewRequestNavigator,
  [ReimbursementNavigatorsEnum.REIMBURSEMENT_CONSULT_NAVIGATOR]: ReimbursementConsultNavigator,
  [ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR]: ReimbursementPreviewConsultNavigator,
  [ReimbursementNavigatorsEnum.REIMBURSEMENT_SEND_COMPLEMENTARY_DOCUMENTS_NAVIGATOR]:
    ReimbursementSendComplementaryDocumentsNavigator,
};
