import { Pressable, StyleSheet, View } from 'react-native';

import { copyText } from '@/core/platform/clipboard';
import { t, type TextKey } from '@/core/translations';
import { Button, Icon, MessageDialog, Text, useTheme, useToast } from '@/design-system';

export type EndingSolicitationType = 'request' | 'preview-request' | 'send-complementary-document';

const texts: Record<EndingSolicitationType, [title: TextKey, description: TextKey]> = {
  request: [
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_TITLE',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_DESCRIPTION',
  ],
  'preview-request': [
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_TITLE',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_DESCRIPTION_PREVIEW_REQUEST',
  ],
  'send-complementary-document': [
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_TITLE_COMPLEMENTARY_DOCUMENTS',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_DESCRIPTION',
  ],
};

interface EndingProps {
  type: EndingSolicitationType;
  protocolNumber: string;
  onConfirm: () => void;
}

/** The flow is done: its number, to copy, and the one way on. */
export function EndingSolicitationModal({ type, protocolNumber, onConfirm }: EndingProps) {
  const { colors } = useTheme();
  const { createToast } = useToast();
  const [title, description] = texts[type];
  const copy = async () => {
    await copyText(protocolNumber);
    createToast({ title: t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SUCCESSFULLY_COPIED_PROTOCOL'), duration: 3000 });
  };
  return (
    <MessageDialog
      title={t('COMMON.CONCLUSION')}
      iconType="success"
      heading={t(title)}
      text={t(description)}
      textSize={16}
      dismissable={false}
      details={
        <Pressable role="button" onPress={() => void copy()} style={styles.protocol}>
          <Icon name="assignment-filled" size={24} color={colors.PRIMARY} />
          <View style={styles.number}>
            <Text color="GRAY_PLACEHOLDER">{t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.REQUEST_PROTOCOL')}</Text>
            <Text size={16}>{protocolNumber}</Text>
          </View>
        </Pressable>
      }
    >
      <Button mode="contained" onPress={onConfirm}>
        {t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.RETURN_REFUND_MENU')}
      </Button>
    </MessageDialog>
  );
}

interface FailProps {
  visible: boolean;
  heading?: TextKey;
  onTryAgain: () => void;
  onGoToHome: () => void;
  onDismiss: () => void;
}

/** It was not sent, or nobody knows: only the button sends again. */
export function FailToCreateRequestModal({
  visible,
  heading = 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.UNABLE_TO_COMPLETE_REQUEST',
  onTryAgain,
  onGoToHome,
  onDismiss,
}: FailProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.WARNING')}
      iconType="confirm"
      icon="info-filled"
      heading={t(heading)}
      text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ERROR_ON_SENDING_DOCUMENTS')}
      textSize={16}
      onDismiss={onDismiss}
    >
      <Button mode="outlined" onPress={onGoToHome}>
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.BACK_TO_HOME_SCREEN')}
      </Button>
      <Button mode="contained" onPress={onTryAgain}>
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TRY_AGAIN')}
      </Button>
    </MessageDialog>
  );
}

const styles = StyleSheet.create({
  protocol: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16 },
  number: { flexShrink: 1 },
});
