import { t } from '@/core/translations';
import { Alert } from '@/design-system';

import type { SavedBankAccount } from '../useSaveBankAccount';

export interface BankFeedbackAlertProps {
  outcome?: SavedBankAccount;
}

/** What became of the account that was saved last. */
export function BankFeedbackAlert({ outcome }: BankFeedbackAlertProps) {
  if (!outcome) return null;
  if (outcome === 'saved') {
    return (
      <Alert
        role="alert"
        type="success"
        customIcon="check-circle-outline-filled"
        bold
        removeMarginTop
        text={t('REGISTRATION_DATA_MY_PROFILE.BANK_INFOS.BANK_UPDATED')}
      />
    );
  }
  const text = outcome === 'failed' ? t('REGISTRATION_DATA_MY_PROFILE.BANK_INFOS.ERROR_UPDATE_INFO') : outcome.refusal;
  return <Alert role="alert" type="errored" bold removeMarginTop text={text} />;
}
