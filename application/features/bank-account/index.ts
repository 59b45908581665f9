import { later } from '@/design-system';

import type { BankFeedbackAlertProps } from './components/BankFeedbackAlert';
import type { BankFormProps } from './components/BankForm';
import type { ExpandWarningProps } from './components/ExpandWarning';
import type { RegistrationBankDataProps } from './components/RegistrationBankData';

export { useBankAccount, type BeneficiaryBankInfo } from './bankAccount';
export { useSaveBankAccount } from './useSaveBankAccount';

const pieces = () => import('./pieces');
export const BankFeedbackAlert = later<'BankFeedbackAlert', BankFeedbackAlertProps>(pieces, 'BankFeedbackAlert');
export const BankForm = later<'BankForm', BankFormProps>(pieces, 'BankForm');
export const ExpandWarning = later<'ExpandWarning', ExpandWarningProps>(pieces, 'ExpandWarning');
/** The account as a card. */
export const RegistrationBankData = later<'RegistrationBankData', RegistrationBankDataProps>(
  pieces,
  'RegistrationBankData',
);
