import { t, Trans, type TextKey } from '@/core/translations';
import { Button, MessageDialog, Text } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { openMenu } from '../openMenu';

const descriptions = {
  account: 'REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.DESCRIPTION_ACCOUNT',
  bank: 'REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.DESCRIPTION_BANK',
  accountBank: 'REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.DESCRIPTION',
} satisfies Record<string, TextKey>;

/**
 * Tells the member what is missing in their profile: contacts ("account"), the bank account, or both. All buttons leave
 * the request, and the first one opens the page with contacts and bank account.
 */
export function CantProccedBankContactModal({ type }: { type: keyof typeof descriptions }) {
  return (
    <MessageDialog
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.TITLE')}
      headingWeight={600}
      text={<Trans i18nKey={descriptions[type]} components={{ 1: <Text weight={700} /> }} />}
      onDismiss={openMenu}
    >
      <Button
        mode="contained"
        onPress={() => {
          openMenu();
          goTo(Screens.ACCOUNT_OPTIONS);
        }}
      >
        {t('REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.GO_TO_PROFILE')}
      </Button>
      <Button mode="outlined" onPress={openMenu}>
        {t('REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.BACK_INITIAL')}
      </Button>
    </MessageDialog>
  );
}
