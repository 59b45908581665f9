import { Pressable, StyleSheet, View } from 'react-native';

import { copyText } from '@/core/platform/clipboard';
import { t, type TextKey } from '@/core/translations';
import { spellOut } from '@/core/utils';
import { Button, Icon, MessageDialog, Text, useTheme, useToast } from '@/design-system';
import { goHome } from '@/navigation/moves';

import { openMenu } from './openMenu';
import type { Finishing } from './useFinish';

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

interface EndingProps extends Required<Pick<FinishProps, 'type' | 'isAsBefore'>> {
  protocolNumber: string;
}

/** Tells the member that their request is sent. They can copy its number, and there is one button to go on. */
function EndingSolicitationModal({ type, protocolNumber, isAsBefore }: EndingProps) {
  const { colors } = useTheme();
  const { createToast } = useToast();
  const [title, description] = texts[type];
  const number = t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.REQUEST_PROTOCOL');
  const copy = async () => {
    await copyText(protocolNumber);
    createToast({ title: t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SUCCESSFULLY_COPIED_PROTOCOL'), duration: 3000 });
  };
  return (
    <MessageDialog
      title={t('COMMON.CONCLUSION')}
      iconType="success"
      heading={t(title)}
      text={t(isAsBefore ? 'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.SENT_BEFORE' : description)}
      dismissable={false}
      details={
        <Pressable
          role="button"
          aria-label={`${t('DISPLAY.COPY')}, ${number} ${spellOut(protocolNumber)}`}
          onPress={() => void copy()}
          style={styles.protocol}
        >
          <Icon name="assignment-filled" size={24} color={colors.PRIMARY} />
          <View style={styles.number}>
            <Text color="GRAY_PLACEHOLDER">{number}</Text>
            <Text size={16}>{protocolNumber}</Text>
          </View>
        </Pressable>
      }
    >
      <Button mode="contained" onPress={openMenu}>
        {t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.RETURN_REFUND_MENU')}
      </Button>
    </MessageDialog>
  );
}

interface FinishProps {
  type: EndingSolicitationType;
  finishing: Finishing;
  /** It was sent before the member's latest changes. */
  isAsBefore?: boolean;
  heading?: TextKey;
  /** Called when the member wants to try again. Without it, they press the button of the step. */
  onTryAgain?: () => void;
}

/** Tells the member what became of the flow that they have sent. */
export function FinishDialogs({
  type,
  finishing,
  isAsBefore = false,
  heading = 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.UNABLE_TO_COMPLETE_REQUEST',
  onTryAgain,
}: FinishProps) {
  const { hasFailed, forgetFailure, protocolNumber } = finishing;
  return (
    <>
      <MessageDialog
        visible={hasFailed}
        title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.WARNING')}
        iconType="confirm"
        icon="info-filled"
        heading={t(heading)}
        text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ERROR_ON_SENDING_DOCUMENTS')}
        onDismiss={forgetFailure}
      >
        <Button
          mode="outlined"
          onPress={() => {
            forgetFailure();
            goHome();
          }}
        >
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.BACK_TO_HOME_SCREEN')}
        </Button>
        <Button mode="contained" onPress={onTryAgain ?? forgetFailure}>
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TRY_AGAIN')}
        </Button>
      </MessageDialog>
      {protocolNumber !== undefined && (
        <EndingSolicitationModal type={type} protocolNumber={protocolNumber} isAsBefore={isAsBefore} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  protocol: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16 },
  number: { flexShrink: 1 },
});
