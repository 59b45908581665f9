// Codes and names that are reserved for this area. No screen reads them: lists of councils come from the back end, and the
// steps number themselves. Whoever needs one takes it from here, so that its value stays the agreed one.
import type { TextKey } from '@/core/translations';

export const CouncilTypesEnum = { CRF: '0', RMS: '1', COREN: '2', CRAS: '3', CRN: '4', CRM: '5' } as const;
export const councilTypeList = Object.entries(CouncilTypesEnum).map(([name, value]) => ({
  text: `REIMBURSEMENT.COUNCIL_TYPES.${name as keyof typeof CouncilTypesEnum}` satisfies TextKey,
  value,
}));

export const reimbursementRequestStepsEnum = {
  HOLDER_DATA: 1,
  SERVICE: 2,
  RECEIPTS_REGISTER: 3,
  CONFERENCE: 4,
} as const;
export const reimbursementRequestSteps = Object.entries(reimbursementRequestStepsEnum).map(([name, index]) => ({
  index,
  status: 'pending',
  text: `REIMBURSEMENT.REQUEST_STEPS.${name as keyof typeof reimbursementRequestStepsEnum}` satisfies TextKey,
}));
export const RequestReimbursementTaggingStepsEnum = {
  BENEFICIARY_DATA: 1,
  SERVICE_TYPE: 2,
  PROVIDER_AND_PATIENT: 3,
  DOCUMENT_UPLOAD: 4,
  REVIEW: 5,
} as const;

export const EditableStatusFormStepsEnum = { COULD_EDIT: 'could_edit', CANNOT_EDIT: 'cannot_edit' } as const;
export const typeProviderEnum = { LEGAL_ENTITY: 1, INDIVIDUAL: 2 } as const;
export const typeDoctorResearchEnum = { CPF: 1, COUNCIL_NUMBER: 2 } as const;
/** Fiscal documents themselves go by `fiscalNoteEnum`. */
export const InvoiceTypeEnum = { NO_EMIT: '1', EMIT: '2' } as const;
export const CheckboxListFiscalDocumentValues = { YES: 'sim', NO: 'nao' } as const;
