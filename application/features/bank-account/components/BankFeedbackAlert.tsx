import { View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, useComesIntoSight } from '@/design-system';

import type { SavedBankAccount } from '../useSaveBankAccount';

export interface BankFeedbackAlertProps {
  outcome?: SavedBankAccount;
}

/** What became of the account that was saved last. It stands above the form, whose button lies far below. */
export function BankFeedbackAlert({ outcome }: BankFeedbackAlertProps) {
  const view = useComesIntoSight(outcome !== undefined);
  if (!outcome) return null;
  const look =
    outcome === 'saved'
      ? ({
          type: 'success',
          customIcon: 'check-circle-outline-filled',
          text: t('REGISTRATION_DATA_MY_PROFILE.BANK_INFOS.BANK_UPDATED'),
        } as const)
      : ({
          type: 'errored',
          text:
            typeof outcome === 'object'
              ? outcome.refusal
              : t(
                  outcome === 'unconfirmed'
                    ? 'REGISTRATION_DATA_MY_PROFILE.BANK_INFOS.UNCONFIRMED'
                    : 'REGISTRATION_DATA_MY_PROFILE.BANK_INFOS.ERROR_UPDATE_INFO',
                ),
        } as const);
  return (
    <View ref={view}>
      <Alert role="alert" bold removeMarginTop {...look} />
    </View>
  );
}
