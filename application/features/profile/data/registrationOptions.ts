import { judgeRecord, type AddressRecord, type ContactsRecord } from '@/core/services';
import { t, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters, ConvertAddress, Mask } from '@/core/utils';
import type { OptionRow } from '@/design-system';
import type { BeneficiaryBankInfo } from '@/features/bank-account';
import { MyProfileV2Screens } from '@/navigation/names';

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** An address that the post can find; an empty number is that of a house without one. */
export const isValidAddress = (address?: AddressRecord) =>
  address !== undefined &&
  [address.nmRua, address.nuEndereco, address.nmBairro, address.nmCidade, address.nmUf, address.nuCep].every(isPresent);

const withDigit = (number: string, digit: string) => [number.trim(), digit.trim()].filter(Boolean).join('-');

/** "Banco Do Litoral, agência 1042-1, conta 20451-7" */
export function formatBankDataDescription({ name, agency, agencyDigit, account, digitAccount }: BeneficiaryBankInfo) {
  const numbers = { agency: withDigit(agency, agencyDigit), account: withDigit(account, digitAccount) };
  return [capitalizeFirstLetters(name.text), t('REGISTRATION_DATA.BANK.NUMBERS', numbers)].filter(Boolean).join(', ');
}

export interface RegistrationData {
  /** Nothing while they are unknown. */
  contactInfo?: ContactsRecord;
  haveContactsFailed: boolean;
  /** Only the holder's own account keeps an address. */
  showAddress: boolean;
  showBankData: boolean;
  /** Null when there is none, nothing while it is unknown. */
  bankInfo?: BeneficiaryBankInfo | null;
  hasBankFailed: boolean;
}

type Status = Pick<OptionRow, 'description' | 'notificationType' | 'notificationErrorMessage'>;
type Row = Pick<OptionRow, 'title' | 'icon'> & Status & { screen: string };

const judged = (isGood: boolean, description: string | undefined, fault: TextKey): Status => ({
  description,
  notificationType: isGood ? 'success' : 'error',
  notificationErrorMessage: t(fault),
});
const unknown = (hasFailed: boolean): Status =>
  hasFailed
    ? { notificationType: 'warning', notificationErrorMessage: t('REGISTRATION_DATA.UNREADABLE') }
    : { notificationType: null, description: t('COMMON.LOADING') };

/** What the member keeps at the plan, each with its value or with what is wrong with it. */
export function buildRegistrationOptions(data: RegistrationData): Row[] {
  const { contactInfo, bankInfo } = data;
  const { telefone = '', email = '', endereco } = contactInfo ?? {};
  const verdicts = judgeRecord({ telefone, email });
  const contact = (...known: Parameters<typeof judged>) =>
    contactInfo ? judged(...known) : unknown(data.haveContactsFailed);
  const rows: Row[] = [
    {
      screen: MyProfileV2Screens.PHONE,
      title: t('REGISTRATION_DATA.PHONE.TITLE'),
      icon: 'phone-android-filled',
      ...contact(verdicts.phone === 'good', Mask.phone(telefone), 'REGISTRATION_DATA.PHONE.ERROR_MESSAGE'),
    },
    {
      screen: MyProfileV2Screens.EMAIL,
      title: t('REGISTRATION_DATA.EMAIL.TITLE'),
      icon: 'mail-filled',
      ...contact(verdicts.email === 'good', Mask.email(email), 'REGISTRATION_DATA.EMAIL.ERROR_MESSAGE'),
    },
  ];
  if (data.showAddress) {
    const line = endereco && lineOf(endereco);
    rows.push({
      screen: MyProfileV2Screens.ADDRESS,
      title: t('REGISTRATION_DATA.ADDRESS.TITLE'),
      icon: 'map',
      ...contact(isValidAddress(endereco), line, 'REGISTRATION_DATA.ADDRESS.WARNING_MESSAGE'),
    });
  }
  if (data.showBankData) {
    const line = bankInfo ? formatBankDataDescription(bankInfo) : undefined;
    rows.push({
      screen: MyProfileV2Screens.BANK_DATA,
      title: t('REGISTRATION_DATA.BANK.TITLE'),
      icon: 'account-balance-default',
      ...(bankInfo === undefined
        ? unknown(data.hasBankFailed)
        : judged(bankInfo !== null, line, 'REGISTRATION_DATA.REFUND.ERROR_MESSAGE')),
    });
  }
  return rows;
}

const lineOf = (address: AddressRecord) =>
  ConvertAddress({
    // Without its type a street such as "Quadra 5" would be a number.
    street: [address.nmTipoLogradouro, address.nmRua].filter(Boolean).join(' '),
    number: address.nuEndereco,
    neighborhood: address.nmBairro,
    city: address.nmCidade,
    uf: address.nmUf,
    cep: address.nuCep,
  });
