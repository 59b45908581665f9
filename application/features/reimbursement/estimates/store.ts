import { createFlow } from '@/design-system';
import type { Attachment } from '@/features/attachments';

import type { CreatedProtocol } from '../kit/createdProtocol';
import { PreviewRequestModalityEnum, type Modality } from './modalities';

/** Somebody on the plan, in the form that pickers need. `value` is the number of their card. */
export interface Patient {
  text: string;
  value: string;
  name: string;
}

/** What the member enters if the estimate has to be worked out by somebody at the operator. */
export interface CaseForm {
  patientCode: Patient | null;
  modalityCode: Modality;
  description: string;
}

/** The request in the form in which the back end has stored it. */
export interface CreatedRequest extends CreatedProtocol {
  patientName: string;
  modality: string;
  description: string;
}

export interface CompletedEstimate {
  request: string;
  protocol: string;
  procedureName: string;
  /** The estimated amount. Undefined if the answer contains none. */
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
}

export const emptyCase: CaseForm = {
  patientCode: null,
  modalityCode: PreviewRequestModalityEnum.THERAPIES,
  description: '',
};
export const newEstimate = (): EstimateState => ({ form: emptyCase, files: [] });

export const { Flow, useFlowStore, useKnown, useKeep, useNeeded } = createFlow<EstimateState>();
