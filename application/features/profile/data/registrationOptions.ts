import { judgeRecord, type AddressRecord, type ContactsRecord } from '@/core/services';
import { t } from '@/core/translations';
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
  contactInfo?: ContactsRecord;
  /** Only the holder's own account keeps an address. */
  showAddress: boolean;
  showBankData: boolean;
  /** Null when there is none, nothing while it is unknown. */
  bankInfo?: BeneficiaryBankInfo | null;
  hasBankFailed?: boolean;
}

type Row = Pick<OptionRow, 'title' | 'icon' | 'description' | 'notificationType' | 'notificationErrorMessage'> & {
  screen: string;
};

const judged = (isGood: boolean) => (isGood ? 'success' : 'error');

/** What the member keeps at the plan, each with its value or with what is wrong with it. */
export function buildRegistrationOptions(data: RegistrationData): Row[] {
  const { telefone = '', email = '', endereco } = data.contactInfo ?? {};
  const verdicts = judgeRecord({ telefone, email });
  const rows: Row[] = [
    {
      screen: MyProfileV2Screens.PHONE,
      title: t('REGISTRATION_DATA.PHONE.TITLE'),
      icon: 'phone-android-filled',
      description: Mask.phone(telefone),
      notificationType: judged(verdicts.phone === 'good'),
      notificationErrorMessage: t('REGISTRATION_DATA.PHONE.ERROR_MESSAGE'),
    },
    {
      screen: MyProfileV2Screens.EMAIL,
      title: t('REGISTRATION_DATA.EMAIL.TITLE'),
      icon: 'mail-filled',
      description: Mask.email(email),
      notificationType: judged(verdicts.email === 'good'),
      notificationErrorMessage: t('REGISTRATION_DATA.EMAIL.ERROR_MESSAGE'),
    },
  ];
  if (data.showAddress) {
    rows.push({
      screen: MyProfileV2Screens.ADDRESS,
      title: t('REGISTRATION_DATA.ADDRESS.TITLE'),
      icon: 'map',
      description: endereco && lineOf(endereco),
      notificationType: judged(isValidAddress(endereco)),
      notificationErrorMessage: t('REGISTRATION_DATA.ADDRESS.WARNING_MESSAGE'),
    });
  }
  if (data.showBankData) rows.push(bankRow(data));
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

function bankRow({ bankInfo, hasBankFailed }: RegistrationData): Row {
  const row = { screen: MyProfileV2Screens.BANK_DATA, title: t('REGISTRATION_DATA.BANK.TITLE') } as const;
  const icon = 'account-balance-default';
  if (hasBankFailed) {
    return {
      ...row,
      icon,
      notificationType: 'warning',
      notificationErrorMessage: t('REGISTRATION_DATA.BANK.UNREADABLE'),
    };
  }
  if (bankInfo === undefined) return { ...row, icon, notificationType: null, description: t('COMMON.LOADING') };
  return {
    ...row,
    icon,
    description: bankInfo ? formatBankDataDescription(bankInfo) : undefined,
    notificationType: judged(bankInfo !== null),
    notificationErrorMessage: t('REGISTRATION_DATA.REFUND.ERROR_MESSAGE'),
  };
}
