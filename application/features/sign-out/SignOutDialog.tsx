import { useState } from 'react';

import { session, useAuth } from '@/core/session';
import { showUnexpectedError } from '@/core/feedback';
import { t } from '@/core/translations';
import { DialogIcon, Modal, ModalContent, Text, useTheme } from '@/design-system';

interface SignOutDialogProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Asks once more, and signs the member out; the app then goes to the login by itself. */
export function SignOutDialog({ visible, onDismiss }: SignOutDialogProps) {
  const { colors } = useTheme();
  const { handleSignOff } = useAuth();
  const [isBusy, setIsBusy] = useState(false);

  const signOut = async () => {
    setIsBusy(true);
    await handleSignOff();
    setIsBusy(false);
    onDismiss();
    if (session().token) showUnexpectedError();
  };

  return (
    <Modal
      visible={visible}
      title={t('ACCOUNT_OPTIONS.SIGN_OUT')}
      onDismiss={onDismiss}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" onPress={onDismiss}>
            {t('COMMON.CANCEL')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" loading={isBusy} onPress={signOut}>
            {t('COMMON.CONFIRM')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <ModalContent style={{ gap: 16 }}>
        <DialogIcon icon="exit-to-app-filled" customIconColor={{ bg: colors.RED_LIGHT, color: colors.RED_DARK }} />
        <Text size={20} bold center color="GRAY_DARK">
          {t('ACCOUNT_OPTIONS.SURE_SIGN_OUT')}
        </Text>
      </ModalContent>
    </Modal>
  );
}
