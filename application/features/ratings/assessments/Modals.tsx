import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Images, MessageDialog, Modal, Picture, Text } from '@/design-system';
import { goHome } from '@/navigation/moves';

interface DialogProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

function Told({ image, title, text }: { image: typeof Images.generalLost; title: string; text: ReactNode }) {
  return (
    <View style={styles.body}>
      <Picture image={image} height={140} alt="" />
      <Text role="heading" size={20} bold center color="GRAY_TEXT">
        {title}
      </Text>
      <Text size={16} center color="GRAY_TEXT">
        {text}
      </Text>
    </View>
  );
}

/** Asks before an attendance is left without an opinion. */
export function DisposeModal({ visible, onClose, onConfirm, isLoading }: DialogProps & { isLoading?: boolean }) {
  return (
    <Modal
      visible={visible}
      title={t('RATE_SERVICE.MODALS.TITLE')}
      dismissable={false}
      hasBorderFooter={false}
      footer={
        <View style={styles.buttons}>
          <Button mode="contained" disabled={isLoading} onPress={onClose}>
            {t('RATE_SERVICE.MODALS.DISPOSE.BUTTONS.CANCEL')}
          </Button>
          <Button mode="outlined" loading={isLoading} onPress={onConfirm}>
            {t('RATE_SERVICE.MODALS.DISPOSE.BUTTONS.CONFIRM')}
          </Button>
        </View>
      }
    >
      <Told
        image={Images.generalLost}
        title={t('RATE_SERVICE.MODALS.DISPOSE.TITLE')}
        text={t('RATE_SERVICE.MODALS.DISPOSE.DESCRIPTION')}
      />
    </Modal>
  );
}

export function RetryDismissModal({
  visible,
  onClose,
  onConfirm,
  isLoadingRetry,
}: DialogProps & { isLoadingRetry?: boolean }) {
  return (
    <MessageDialog
      visible={visible}
      title={t('RATE_SERVICE.MODALS.TITLE')}
      iconType="info-filled"
      heading={t('RATE_SERVICE.MODALS.TRY_RATING_DISMISS.TITLE')}
      text={t('RATE_SERVICE.MODALS.TRY_RATING_DISMISS.DESCRIPTION')}
      onDismiss={onClose}
    >
      <Button mode="outlined" icon="cached-default" loading={isLoadingRetry} onPress={onConfirm}>
        {t('RATE_SERVICE.MODALS.TRY_RATING_DISMISS.BUTTONS.CONFIRM')}
      </Button>
    </MessageDialog>
  );
}

/** The answers were not taken; they are still there. */
export function RetrySendingModal({ visible, onClose, onConfirm }: DialogProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('RATE_SERVICE.MODALS.TITLE')}
      iconType="errored"
      heading={t('RATE_SERVICE.MODALS.RETRY.TITLE')}
      text={t('RATE_SERVICE.MODALS.RETRY.DESCRIPTION')}
      onDismiss={onClose}
    >
      <Button mode="contained" icon="cached-default" onPress={onConfirm}>
        {t('COMMON.RETRY')}
      </Button>
      <Button mode="outlined" onPress={goHome}>
        {t('COMMON.BACK_TO_HOME')}
      </Button>
    </MessageDialog>
  );
}

const SHOWN = 5000;

/** Goes on by itself after a while. */
export function SuccessRatingModal({ visible, onConfirm }: { visible: boolean; onConfirm: () => void }) {
  const confirm = useRef(onConfirm);
  useEffect(() => {
    confirm.current = onConfirm;
  });
  // If a link or a notification opens another screen above it, the time only counts once the member is back.
  const isRead = useIsFocused() && visible;
  useEffect(() => {
    if (!isRead) return undefined;
    const timer = setTimeout(() => confirm.current(), SHOWN);
    return () => clearTimeout(timer);
  }, [isRead]);
  return (
    <Modal
      visible={visible}
      title={t('RATE_SERVICE.MODALS.TITLE')}
      onDismiss={onConfirm}
      hasBorderFooter={false}
      footer={
        <Button mode="contained" onPress={onConfirm}>
          {t('RATE_SERVICE.MODALS.SUCCESS.BUTTONS.CONFIRM')}
        </Button>
      }
    >
      <Told
        image={Images.lifestyleLove}
        title={t('RATE_SERVICE.MODALS.SUCCESS.TITLE')}
        text={t('RATE_SERVICE.MODALS.SUCCESS.DESCRIPTION')}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, padding: 24, paddingBottom: 16 },
  buttons: { gap: 8 },
});
