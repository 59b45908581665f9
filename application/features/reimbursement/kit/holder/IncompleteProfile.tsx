import { t, Trans, type TextKey } from '@/core/translations';
import { Button, MessageDialog, Text, useProfileWay } from '@/design-system';
import { canOpen, goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { openMenu } from '../openMenu';

const descriptions = {
  account: 'REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.DESCRIPTION_ACCOUNT',
  bank: 'REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.DESCRIPTION_BANK',
  accountBank: 'REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.DESCRIPTION',
} satisfies Record<string, TextKey>;

/** What the profile lacks: contacts ("account"), the bank account, or both. Every way on leaves the request. */
export function CantProccedBankContactModal({ type }: { type: keyof typeof descriptions }) {
  const ownProfile = useProfileWay();
  // One page with contacts and account.
  const goToProfile = canOpen(Screens.ACCOUNT_OPTIONS) ? () => goTo(Screens.ACCOUNT_OPTIONS) : ownProfile;
  return (
    <MessageDialog
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.TITLE')}
      headingWeight={600}
      text={<Trans i18nKey={descriptions[type]} components={{ 1: <Text weight={700} /> }} />}
      textSize={16}
      onDismiss={openMenu}
    >
      {goToProfile && (
        <Button
          mode="contained"
          onPress={() => {
            openMenu();
            goToProfile();
          }}
        >
          {t('REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.GO_TO_PROFILE')}
        </Button>
      )}
      <Button mode="outlined" onPress={openMenu}>
        {t('REIMBURSEMENT.EMAIL_OR_PHONE_OR_BANK_EMPTY_MODAL.BACK_INITIAL')}
      </Button>
    </MessageDialog>
  );
}
