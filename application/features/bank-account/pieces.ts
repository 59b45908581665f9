import './texts';

export { BankFeedbackAlert } from './components/BankFeedbackAlert';
export { BankForm } from './components/BankForm';
export { ExpandWarning } from './components/ExpandWarning';
export { RegistrationBankData } from './components/RegistrationBankData';
