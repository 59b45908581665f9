// What a receipt is made of, as the member enters it.
import type { Attachment } from '@/features/attachments';
import type { BeneficiaryBankInfo } from '@/features/bank-account';

import type { CreatedProtocol } from '../../kit/createdProtocol';

export type Code = string | number;

/** An entry of a list, as forms hold it. */
export interface Option<Value = string> {
  text: string;
  value: Value;
}

/** Somebody who is looked for; what nothing was found for is typed into the other fields. */
export interface PersonForm {
  /** By CPF ("0") or by the registration at a council ("1"). */
  by: '0' | '1';
  document: string;
  council: Option | null;
  state: Option | null;
  number: string;
  name: string;
}

export interface FoundProvider {
  /** All digits, those that the register drops included. */
  document: string;
  providerName: string;
  providerCode?: string;
  performerName?: string;
  acronym?: string;
  councilNumber?: string;
  councilState?: string;
}

export interface PatientForm {
  beneficiary: Option<{ name: string; code: string }> | null;
  /** yyyy-MM-dd */
  date: string;
  specialty: Option<{ specialtyCode: Code; specialtyCodeCbo: Code; description: string }> | null;
}

/** With an electronic fiscal note, or without. */
export const fiscalNoteEnum = { NO: '1', YES: '3' } as const;

export interface InvoiceForm {
  invoiceType: '1' | '3';
  invoiceNumber: string;
  /** As typed; `centsOf` reads it. */
  invoiceAmount: string;
  invoiceDigit: string;
  invoiceIssueState: Option | null;
  invoiceIssueCity: Option<{ invoiceIssueCity: string; ibgeDocumentCity: Code }> | null;
  acceptAware: boolean;
}

/** Who gave the care, as it is sent. */
export interface ProviderRecord {
  providerName: string;
  providerCode: string;
  /** A person ("F") or a company ("J"). */
  professionalType: 'F' | 'J';
  professionalName?: string;
  professionalDocument: string;
  councilAcronym: string;
  councilNumber: string;
  councilState: string;
}

export interface Entries {
  isCompany: boolean;
  provider: PersonForm;
  /** Who attended inside a company. */
  professional: PersonForm;
  foundProvider?: FoundProvider;
  foundProfessional?: FoundProvider;
  /** Made of all these once they are complete. */
  providerRecord?: ProviderRecord;
  patient: PatientForm;
  invoice: InvoiceForm;
}

/** How the member is reached, and the account that the money goes to. */
export interface Holder {
  contacts?: { email: string; phoneNumber: string };
  bank?: BeneficiaryBankInfo;
}

export interface Receipt {
  entries: Entries;
  /** The entries that the back end has stored. */
  saved?: Entries;
  /** The contacts and bank account with which it was sent. Undefined if nobody knows what the back end has stored. */
  holder?: Holder;
  created?: CreatedProtocol;
  /**
   * The card of the patient for whom it was first saved. The back end finds the protocol by the one of its first
   * receipt.
   */
  firstPatient?: string;
  files: Attachment[];
}

export const emptyPerson: PersonForm = { by: '0', document: '', council: null, state: null, number: '', name: '' };
export const emptyInvoice: InvoiceForm = {
  invoiceType: fiscalNoteEnum.YES,
  invoiceNumber: '',
  invoiceAmount: '0,00',
  invoiceDigit: '',
  invoiceIssueState: null,
  invoiceIssueCity: null,
  acceptAware: false,
};

export const newReceipt = (): Receipt => ({
  entries: {
    isCompany: false,
    provider: emptyPerson,
    professional: emptyPerson,
    patient: { beneficiary: null, date: '', specialty: null },
    invoice: emptyInvoice,
  },
  files: [],
});
