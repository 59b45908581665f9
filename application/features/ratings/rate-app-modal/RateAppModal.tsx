import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button, CrvDivider, Loading, MessageDialog, MessageField, Modal, Text } from '@/design-system';

import { AnimatedIcons } from './AnimatedIcons';
import { useFirebaseAnalytics } from './useFirebaseAnalytics';

const MAX = 4000;

interface RateAppModalProps {
  visible: boolean;
  onDismiss?: () => void;
}

/** A short way to rate the app, in place: thumbs up or down, and a comment. */
export function RateAppModal({ visible, onDismiss }: RateAppModalProps) {
  const { loading, sendAppRating, reset } = useFirebaseAnalytics();
  const [isNotLiking, setIsNotLiking] = useState<boolean>();
  const form = useForm({ defaultValues: { message: '' }, mode: 'onChange' });
  const isChosen = isNotLiking !== undefined;

  const undo = () => {
    setIsNotLiking(undefined);
    form.reset();
  };
  const close = () => {
    undo();
    reset();
    onDismiss?.();
  };
  const send = () => {
    setIsNotLiking(undefined);
    void form.handleSubmit(({ message }) => sendAppRating(isNotLiking === true, message))();
  };

  if (loading === loadingStatesEnum.DONE || loading === loadingStatesEnum.ERROR) {
    const isSent = loading === loadingStatesEnum.DONE;
    return (
      <MessageDialog
        visible={visible}
        title={t(isSent ? 'COMMON.RATE_APP' : 'COMMON.ERROR_SENDING')}
        iconType={isSent ? 'success' : 'errored'}
        heading={t(`COMPONENTS.RATE_APP_MODAL.${isSent ? 'SUBMIT_SUCCESS' : 'SUBMIT_REVIEW_ERROR'}`)}
        text={t(isSent ? 'COMPONENTS.RATE_APP_MODAL.THANK_REVIEW' : 'COMMON.TRY_AGAIN_LATER')}
        onDismiss={close}
      >
        <CloseFooter onPress={close} />
      </MessageDialog>
    );
  }
  if (loading === loadingStatesEnum.PENDING) {
    return (
      <Modal visible={visible} title={t('COMMON.RATE_APP')} onDismiss={close}>
        <Loading modalMode text={t('COMPONENTS.RATE_APP_MODAL.SUBMITTING')} />
      </Modal>
    );
  }
  return (
    <Modal
      visible={visible}
      title={t('COMMON.RATE_APP')}
      onDismiss={close}
      footer={isChosen ? <ConfirmFooter handleUndoSelection={undo} send={send} /> : <CloseFooter onPress={close} />}
    >
      <View style={styles.body}>
        <Text role="heading" size={18} bold center color="GRAY_TEXT">
          {t('COMPONENTS.RATE_APP_MODAL.ENJOYING_APP')}?
        </Text>
        <CrvDivider />
        <AnimatedIcons isNotLiking={isNotLiking} onChoose={setIsNotLiking} />
        {isChosen ? (
          <MessageField
            control={form.control}
            name="message"
            rules={{ maxLength: MAX }}
            title={`${t(`COMPONENTS.RATE_APP_MODAL.${isNotLiking ? 'WHAT_DONT_LIKE' : 'WHAT_LIKE'}`)} (${t('COMPONENTS.RATE_APP_MODAL.OPTIONAL')})`}
            label={t('COMMON.ENTER_MESSAGE')}
            longest={MAX}
            hint={t('COMMON.MAX_4000_CHARACTERS')}
            error={!!form.formState.errors.message}
          />
        ) : (
          <Text size={16} center color="GRAY_TEXT">
            {t('COMPONENTS.RATE_APP_MODAL.HELP_US')}
          </Text>
        )}
      </View>
    </Modal>
  );
}

function ConfirmFooter({ handleUndoSelection, send }: { handleUndoSelection: () => void; send: () => void }) {
  return (
    <Modal.FooterActionsRow>
      <Modal.FooterActionButton mode="outlined" onPress={handleUndoSelection}>
        {t('COMMON.CANCEL')}
      </Modal.FooterActionButton>
      <Modal.FooterActionButton mode="contained" icon="success" onPress={send}>
        {t('COMMON.CONFIRM')}
      </Modal.FooterActionButton>
    </Modal.FooterActionsRow>
  );
}

function CloseFooter({ onPress }: { onPress: () => void }) {
  return (
    <Button mode="contained" onPress={onPress}>
      {t('COMMON.CLOSE')}
    </Button>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 } });
