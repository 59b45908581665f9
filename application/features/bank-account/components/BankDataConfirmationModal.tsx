import { t } from '@/core/translations';
import { QuestionDialog } from '@/design-system';

import type { BeneficiaryBankInfo } from '../bankAccount';
import { AccountInBrief } from './AccountInBrief';

interface BankDataConfirmationModalProps {
  bankData: BeneficiaryBankInfo;
  onClose: () => void;
  /** Called once the dialog is closed. */
  onConfirm: () => void;
}

/** Shows the account once more before it is saved. */
export const BankDataConfirmationModal = ({ bankData, onClose, onConfirm }: BankDataConfirmationModalProps) => (
  <QuestionDialog
    title={t('COMMON.ATTENTION')}
    iconType="info"
    icon="info-filled"
    heading={t('REGISTRATION_DATA_MY_PROFILE.MODAL.BANK_CONFIRMATION_MODAL.TEXT')}
    text={t('REGISTRATION_DATA_MY_PROFILE.MODAL.BANK_CONFIRMATION_MODAL.DESCRIPTION')}
    details={<AccountInBrief account={bankData} />}
    onDismiss={onClose}
    onConfirm={() => {
      onClose();
      onConfirm();
    }}
  />
);
