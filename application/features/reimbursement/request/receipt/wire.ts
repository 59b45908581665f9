// From what the member entered to what is sent.
import type { BeneficiaryBankInfo } from '@/features/bank-account';

import type { RequestState } from '../store';
import { sentAmount } from './amounts';
import {
  fiscalNoteEnum,
  type Entries,
  type FoundProvider,
  type InvoiceForm,
  type PersonForm,
  type ProviderRecord,
  type Receipt,
} from './records';

const digits = (text: string) => text.replace(/\D/g, '');

/** dd-MM-yyyy */
const sentDay = (day: string) => day.split('-').reverse().join('-');

const councilOf = (typed: PersonForm, found?: FoundProvider) => ({
  councilAcronym: (found ? found.acronym : typed.council?.value) ?? '',
  councilNumber: (found ? found.councilNumber : typed.number) ?? '',
  councilState: (found ? found.councilState : typed.state?.value) ?? '',
});

/** By its CNPJ, which is longer than a person's CPF. */
export const isClinic = ({ document }: FoundProvider) => document.length > 11;

/** The name of the professional. For one who is registered with a clinic, `providerName` is that of the clinic. */
const ownNameOf = (found: FoundProvider) => (isClinic(found) && found.performerName) || found.providerName;

/** One record of whom the member found or typed. */
export function providerRecordOf(entries: Entries): ProviderRecord {
  const { isCompany, provider, professional, foundProvider, foundProfessional } = entries;
  const own = {
    providerName: foundProvider?.providerName ?? provider.name.trim(),
    professionalDocument: foundProvider?.document ?? digits(provider.document),
  };
  if (!isCompany) {
    const council = councilOf(provider, foundProvider);
    // Whoever is looked for by the council's number may be registered with a clinic.
    if (foundProvider && isClinic(foundProvider)) {
      const { providerCode = '', performerName: professionalName } = foundProvider;
      return { ...own, providerCode, professionalType: 'J', professionalName, ...council };
    }
    return { ...own, providerCode: '', professionalType: 'F', ...council };
  }
  // The company's code is sent only with a professional who was found by CPF.
  const isCoded = foundProvider && foundProfessional && professional.by === '0';
  return {
    ...own,
    providerCode: (isCoded && foundProvider.providerCode) || '',
    professionalType: 'J',
    professionalName: foundProfessional ? ownNameOf(foundProfessional) : professional.name.trim(),
    ...councilOf(professional, foundProfessional),
  };
}

function financialDataOf({ invoiceType, invoiceNumber, invoiceDigit, acceptAware, ...form }: InvoiceForm) {
  const { invoiceIssueState, invoiceIssueCity } = form;
  const data = { invoiceType, invoiceNumber, invoiceAmount: sentAmount(form.invoiceAmount) };
  if (invoiceType === fiscalNoteEnum.NO || !invoiceIssueState || !invoiceIssueCity) {
    return { ...data, invoiceDigit: '', acceptAware };
  }
  return {
    ...data,
    invoiceDigit: invoiceDigit.trim(),
    acceptAware,
    invoiceIssueState: invoiceIssueState.value,
    ...invoiceIssueCity.value,
    location: { invoiceIssueState, invoiceIssueCity },
  };
}

const bankDataOf = ({ name, digitAccount, ...numbers }: BeneficiaryBankInfo) => ({
  ...numbers,
  accountDigit: digitAccount,
  bankCode: name.value,
  bankName: name.text,
});

/** A receipt with all that the back end wants to know beside it. */
export function requestDataOf({ contacts, bank, service }: RequestState, { entries, files, created }: Receipt) {
  const { patient, invoice } = entries;
  const date = sentDay(patient.date);
  return {
    protocolData: contacts,
    bankData: bank && bankDataOf(bank),
    treatmentData: {
      ...service,
      date,
      beneficiary: { code: patient.beneficiary?.value.code },
      specialty: patient.specialty?.value,
    },
    professionalData: entries.providerRecord,
    financialData: { ...financialDataOf(invoice), ...(created && { invoiceDate: date }) },
    filesData: files.map(({ name, size, code }) => ({ name, size, attachmentCode: code })),
  };
}
