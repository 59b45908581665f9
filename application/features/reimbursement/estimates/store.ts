import { createFlow } from '@/design-system';
import type { Attachment } from '@/features/attachments';

import type { CreatedProtocol } from '../kit/createdProtocol';
import { PreviewRequestModalityEnum, type Modality } from './modalities';

/** Somebody of the plan, as pickers hold them: the value is the number of the card. */
export interface Patient {
  text: string;
  value: string;
  name: string;
}

/** What the member tells where only an analysis can work the estimate out. */
export interface CaseForm {
  patientCode: Patient | null;
  modalityCode: Modality;
  description: string;
}

/** The case as the back end holds it. */
export interface CreatedRequest extends CreatedProtocol {
  patientName: string;
  modality: string;
  description: string;
}

export interface CompletedEstimate {
  request: string;
  protocol: string;
  procedureName: string;
  /** Nothing when the answer told none. */
  cents?: number;
  patientCode: string;
  isConsultation: boolean;
}

export interface EstimateState {
  contacts?: { email: string; phoneNumber: string };
  form: CaseForm;
  created?: CreatedRequest;
  files: Attachment[];
  result?: CompletedEstimate;
  isSent?: boolean;
}

export const emptyCase: CaseForm = {
  patientCode: null,
  modalityCode: PreviewRequestModalityEnum.THERAPIES,
  description: '',
};
export const newEstimate = (): EstimateState => ({ form: emptyCase, files: [] });

export const { Flow, useFlowStore, useKnown, useKeep, useNeeded } = createFlow<EstimateState>(
  ({ form, created, result, isSent }) => !result && !isSent && Boolean(created || form.patientCode || form.description),
);
