import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { Button, LoadingModal, MessageDialog, Text, TextBox } from '@/design-system';
import { goHome } from '@/navigation/moves';

import type { Outcome } from './outcome';

interface FormResponseProps {
  isSending: boolean;
  outcome?: Outcome;
  /** Back to the form, as it was. */
  onStay: () => void;
}

/** Tells what becomes of the message. */
export function FormResponse({ isSending, outcome, onStay }: FormResponseProps) {
  const home = (
    <Button mode="contained" onPress={goHome}>
      {t('COMMON.BACK_TO_HOME')}
    </Button>
  );

  if (isSending) return <LoadingModal visible text={t('COMMON.SENDING_MESSAGE')} />;
  if (!outcome) return null;
  const { type, message = t('COMMON.TRY_AGAIN_LATER'), protocolNumber } = outcome;
  if (type === 'success') {
    return (
      <MessageDialog
        title={t('COMMON.CONCLUSION')}
        iconType="success"
        heading={t('COMMON.YOUR_MESSAGE_SEND_SUCCESS')}
        text={<TeamContact />}
        details={
          protocolNumber && (
            <View style={styles.protocol}>
              <TextBox
                title={t('CONTACT_US.PROTOCOL')}
                content={protocolNumber}
                contentSize={16}
                icon="assignment-filled"
                iconSize={20}
              />
            </View>
          )
        }
        onDismiss={goHome}
      >
        {home}
      </MessageDialog>
    );
  }
  if (type === 'info') {
    return (
      <MessageDialog
        title={t('COMMON.WARNING')}
        iconType="wait"
        heading={t('CONTACT_US.WAIT_SEND_NEW_MESSAGE')}
        text={message}
        onDismiss={onStay}
      />
    );
  }
  return (
    <MessageDialog
      title={t('COMMON.ERROR')}
      iconType="errored"
      heading={t('COMMON.ERROR_SENDING_MESSAGE')}
      text={message}
      // What was not sent stays in the form for another try.
      onDismiss={onStay}
    >
      {home}
      <Button mode="outlined" onPress={onStay}>
        {t('COMMON.TRY_AGAIN')}
      </Button>
    </MessageDialog>
  );
}

export const TeamContact = () => <Trans i18nKey="CONTACT_US.TEAM_CONTACT" components={{ 1: <Text bold /> }} />;

const styles = StyleSheet.create({ protocol: { marginTop: 24 } });
