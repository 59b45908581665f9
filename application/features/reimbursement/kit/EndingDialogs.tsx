import { Pressable, StyleSheet, View } from 'react-native';

import { copyText } from '@/core/platform/clipboard';
import { t, type TextKey } from '@/core/translations';
import { Mask, spellOut } from '@/core/utils';
import { Button, Icon, MessageDialog, Text, useTheme, useToast } from '@/design-system';
import { AccountInBrief, type BeneficiaryBankInfo } from '@/features/bank-account';
import { goHome } from '@/navigation/moves';

import { openMenu } from './openMenu';
import { UnconfirmedModal } from './UnconfirmedModal';
import type { Finishing } from './useFinish';

export type EndingSolicitationType = 'request' | 'preview-request' | 'send-complementary-document';

/** The name of the number is the one that it has in the consultation. */
const texts: Record<EndingSolicitationType, [title: TextKey, description: TextKey, number: TextKey]> = {
  request: [
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_TITLE',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_DESCRIPTION',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.REQUEST_PROTOCOL',
  ],
  'preview-request': [
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_TITLE',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_DESCRIPTION_PREVIEW_REQUEST',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.ESTIMATE_NUMBER',
  ],
  'send-complementary-document': [
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_TITLE_COMPLEMENTARY_DOCUMENTS',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.MODAL_DESCRIPTION',
    'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.REQUEST_PROTOCOL',
  ],
};

/** The values with which a request was sent, if the member has changed them too late. */
export interface FormerData {
  contacts?: { email: string; phoneNumber: string };
  bank?: BeneficiaryBankInfo;
}

interface EndingProps {
  type: EndingSolicitationType;
  protocolNumber: string;
  former?: FormerData;
}

/** Tells the member that their request is sent. They can copy its number, and there is one button to go on. */
function EndingSolicitationModal({ type, protocolNumber, former }: EndingProps) {
  const { colors } = useTheme();
  const { createToast } = useToast();
  const [title, description, number] = texts[type];
  const copy = async () => {
    await copyText(protocolNumber);
    createToast({ title: t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SUCCESSFULLY_COPIED_PROTOCOL'), duration: 3000 });
  };
  return (
    <MessageDialog
      title={t('COMMON.CONCLUSION')}
      iconType="success"
      heading={t(title)}
      text={t(former ? 'REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.SENT_BEFORE' : description)}
      dismissable={false}
      details={
        <>
          {former?.bank && <AccountInBrief account={former.bank} />}
          {former?.contacts && (
            <Text size={16} style={styles.contacts}>
              {`${Mask.phone(former.contacts.phoneNumber)}\n${former.contacts.email}`}
            </Text>
          )}
          <Pressable
            role="button"
            aria-label={`${t('DISPLAY.COPY')}, ${t(number)} ${spellOut(protocolNumber)}`}
            onPress={() => void copy()}
            style={styles.protocol}
          >
            <Icon name="assignment-filled" size={24} color={colors.PRIMARY} />
            <View style={styles.number}>
              <Text color="GRAY_PLACEHOLDER">{t(number)}</Text>
              <Text size={16}>{protocolNumber}</Text>
            </View>
          </Pressable>
        </>
      }
    >
      <Button mode="contained" onPress={openMenu}>
        {t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.RETURN_REFUND_MENU')}
      </Button>
    </MessageDialog>
  );
}

interface FailProps {
  visible: boolean;
  heading?: TextKey;
  onTryAgain: () => void;
  onDismiss: () => void;
}

/** Tells the member that nothing was sent. It is only sent again if they press the button. */
function FailToCreateRequestModal({
  visible,
  heading = 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.UNABLE_TO_COMPLETE_REQUEST',
  onTryAgain,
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
      onDismiss={onDismiss}
    >
      <Button mode="outlined" onPress={goHome}>
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.BACK_TO_HOME_SCREEN')}
      </Button>
      <Button mode="contained" onPress={onTryAgain}>
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TRY_AGAIN')}
      </Button>
    </MessageDialog>
  );
}

interface FinishProps extends Pick<FailProps, 'heading'> {
  type: EndingSolicitationType;
  finishing: Finishing;
  /** The values with which the request was sent, if the member has changed them since. */
  former?: FormerData;
  /** Sends the request again. */
  onSend?: () => void;
  /** Called when the member wants to try again after a failure that is certain. */
  onTryAgain?: () => void;
}

/** Tells the member what became of the flow that they have sent. */
export function FinishDialogs({ type, finishing, former = {}, heading, onSend, onTryAgain }: FinishProps) {
  const { finish, trouble, forgetTrouble, protocolNumber, isAsBefore } = finishing;
  const send = onSend ?? (() => void finish());
  return (
    <>
      <FailToCreateRequestModal
        visible={trouble === 'failed'}
        heading={heading}
        onTryAgain={onTryAgain ?? send}
        onDismiss={forgetTrouble}
      />
      <UnconfirmedModal
        visible={trouble === 'unconfirmed'}
        about={type === 'preview-request' ? 'ESTIMATE_SENT' : 'REQUEST_SENT'}
        onTryAgain={send}
        onDismiss={forgetTrouble}
      />
      {protocolNumber !== undefined && (
        <EndingSolicitationModal type={type} protocolNumber={protocolNumber} former={isAsBefore ? former : undefined} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  protocol: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16 },
  number: { flexShrink: 1 },
  contacts: { paddingTop: 16 },
});
