import { t, Trans } from '@/core/translations';
import {
  Button,
  CrvDivider,
  IconBox,
  MessageDialog,
  ProfileRequiredModal,
  Text,
  WrongContactInfoModalWarning,
  WrongFieldEnum,
} from '@/design-system';

import { closeSubscription, useSubscription } from './subscription';
import { useSubscribe } from './useSubscribe';

interface SubscriptionDialogsProps {
  onGoToMyInvoices?: () => void;
}

/** The one dialog of the digital invoice that is open. */
export function SubscriptionDialogs({ onGoToMyInvoices }: SubscriptionDialogsProps) {
  const { dialog } = useSubscription();
  switch (dialog) {
    case 'confirmation':
      return <ConfirmationSubscriptionDigitalBoletoModal />;
    case 'success':
      return <SuccessSubscriptionDigitalBoletoModal onGoToMyInvoices={onGoToMyInvoices} />;
    case 'error':
      return <ErrorSubscriptionDigitalBoletoModal />;
    case 'findOutMore':
      return <FindOutMoreSubscriptionDigitalBoletoModal />;
    case 'emptyEmail':
      return <ProfileRequiredModal visible onClose={closeSubscription} customSecondaryButton={<Cancel />} />;
    case 'invalidEmail':
      return (
        <WrongContactInfoModalWarning
          visible
          wrongField={WrongFieldEnum.EMAIL}
          onDismiss={closeSubscription}
          customSecondaryButton={<Cancel />}
        />
      );
    default:
      return null;
  }
}

const look = { onDismiss: closeSubscription, color: 'GRAY_DARK' } as const;
const bold = { 1: <Text bold /> };

const Cancel = () => (
  <Button mode="outlined" onPress={closeSubscription}>
    {t('COMMON.CANCEL')}
  </Button>
);

function ConfirmationSubscriptionDigitalBoletoModal() {
  const { email } = useSubscription();
  const { subscribe, isSending } = useSubscribe();
  return (
    <MessageDialog
      {...look}
      title={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.CONFIRMATION.TITLE')}
      iconType="subscription-digital-boleto"
      heading={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.CONFIRMATION.CONTENT.TITLE')}
      text={
        <>
          <Trans
            i18nKey="DIGITAL_BOLETO_SUBSCRIPTION.MODALS.CONFIRMATION.CONTENT.DESCRIPTION"
            values={{ email }}
            components={bold}
          />{' '}
          {t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.CONFIRMATION.CONTENT.OBSERVATION')}
        </>
      }
    >
      <Button mode="contained" loading={isSending} onPress={subscribe}>
        {t('COMMON.CONFIRM')}
      </Button>
      <Cancel />
    </MessageDialog>
  );
}

function SuccessSubscriptionDigitalBoletoModal({ onGoToMyInvoices }: SubscriptionDialogsProps) {
  const { email, protocol } = useSubscription();
  const goOn = () => {
    closeSubscription();
    onGoToMyInvoices?.();
  };
  return (
    <MessageDialog
      {...look}
      title={t('COMMON.CONCLUSION')}
      iconType="success"
      heading={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.SUCCESS.CONTENT.TITLE')}
      text={
        <Trans
          i18nKey="DIGITAL_BOLETO_SUBSCRIPTION.MODALS.SUCCESS.CONTENT.DESCRIPTION"
          values={{ email }}
          components={bold}
        />
      }
      details={protocol && <Protocol number={protocol} />}
    >
      <Button mode="contained" onPress={goOn}>
        {t('COMMON.UNDERSTOOD')}
      </Button>
    </MessageDialog>
  );
}

function Protocol({ number }: { number: string }) {
  return (
    <>
      <IconBox
        padding
        iconName="assignment-filled"
        iconSize={20}
        title={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.SUCCESS.CONTENT.REQUEST_PROTOCOL')}
        capitalizeTitle={false}
        subtitle={number}
        rawSubtitle
      />
      <CrvDivider spacing={16} />
      <Text size={12} color="GRAY_PLACEHOLDER">
        {t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.SUCCESS.CONTENT.OBSERVATION')}
      </Text>
    </>
  );
}

function ErrorSubscriptionDigitalBoletoModal() {
  return (
    <MessageDialog
      {...look}
      title={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.RETRY.TITLE')}
      iconType="info-filled"
      heading={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.RETRY.CONTENT.TITLE')}
      text={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.RETRY.CONTENT.DESCRIPTION')}
    >
      <Button mode="contained" onPress={closeSubscription}>
        {t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.RETRY.BUTTON')}
      </Button>
    </MessageDialog>
  );
}

/** For members who have subscribed already. */
function FindOutMoreSubscriptionDigitalBoletoModal() {
  const { email } = useSubscription();
  return (
    <MessageDialog
      {...look}
      title={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.FIND_OUT_MORE.TITLE')}
      iconType="info-filled"
      text={
        <>
          <Trans
            i18nKey="DIGITAL_BOLETO_SUBSCRIPTION.MODALS.FIND_OUT_MORE.CONTENT.DESCRIPTION"
            values={{ email }}
            components={bold}
          />{' '}
          {t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.FIND_OUT_MORE.CONTENT.OBSERVATION')}
        </>
      }
    >
      <Button mode="contained" onPress={closeSubscription}>
        {t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.FIND_OUT_MORE.BUTTON')}
      </Button>
    </MessageDialog>
  );
}
