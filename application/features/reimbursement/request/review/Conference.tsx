import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { writeAmount } from '@/core/utils';
import { Button, MessageDialog, Text, useLargeLetters } from '@/design-system';
import { RegistrationBankData } from '@/features/bank-account';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { factLook } from '../../kit/factLook';
import { FinishDialogs } from '../../kit/EndingDialogs';
import { tell } from '../../kit/events';
import { Header } from '../../kit/Header';
import { HolderSections } from '../../kit/holder/HolderSections';
import { StepFrame } from '../../kit/StepFrame';
import { centsOf } from '../receipt/amounts';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { savedReceipts, useRequest, useRequestOperations } from '../store';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { InternalRequestInfo } from './InternalRequestInfo';
import { useFinishRequest } from './useFinishRequest';

/** All receipts of the protocol, before it is sent. */
export function Conference() {
  const { openReceipt, addReceipt } = useRequestOperations();
  const { next, startWith } = useReimbursementSteps();
  const request = useRequest((all) => all);
  const receipts = savedReceipts(request);
  const isLarge = useLargeLetters();
  const [isAdding, setIsAdding] = useState(false);
  const { finishing, isAsBefore } = useFinishRequest();
  const { finish, isSending } = finishing;
  useStepEvent(RequestReimbursementStepsTaggingEnum.REVIEW);

  const send = () => {
    tell('CLICK_BUTTON_FINISH_REQUEST');
    void finish();
  };
  const total = receipts.reduce((sum, { saved }) => sum + (saved ? centsOf(saved.invoice.invoiceAmount) : 0), 0);
  const addButton = (
    <Button
      mode="outlined"
      disabled={isSending}
      onPress={() => {
        tell('CLICK_BUTTON_REGISTERED_ANOTHER_REQUEST_IN_THIS_PROTOCOL');
        setIsAdding(true);
      }}
    >
      {t('REIMBURSEMENT.REQUEST.REGISTER_NEW_INTERNAL_REQUEST')}
    </Button>
  );
  return (
    <StepFrame
      stage={{ activeStep: 5, totalSteps: 5 }}
      isHeld={isSending}
      onBack={() => {
        tell('CLICK_STEP_BACK');
        next(ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
      }}
      footer={
        <View style={styles.footer}>
          <View style={styles.total}>
            <Text size={16}>{t('REIMBURSEMENT.REQUEST.TOTAL_RECEIPTS')}</Text>
            <Text size={24}>{writeAmount(total)}</Text>
          </View>
          <Button mode="contained" loading={isSending} onPress={send}>
            {t('REIMBURSEMENT.REQUEST.FINISH_REQUEST')}
          </Button>
          {!isLarge && addButton}
        </View>
      }
    >
      <Header text={t('REIMBURSEMENT.REQUEST.REVIEW_REQUEST')} />
      <View style={styles.content}>
        <Heading text={t('REIMBURSEMENT.REQUEST.REQUESTS')} />
        {receipts.map((receipt, index) => (
          <InternalRequestInfo
            key={String(receipt.created?.requestCode)}
            receipt={receipt}
            numberTitle={receipts.length > 1 ? `${index + 1}ª ` : ''}
            onEdit={(place) => {
              openReceipt(request.receipts.indexOf(receipt), place);
              const { SEND_DOCUMENTS_REGISTER, RECEIPT_REGISTER } = ReimbursementScreensEnum;
              startWith(place === 3 ? SEND_DOCUMENTS_REGISTER : RECEIPT_REGISTER);
            }}
          />
        ))}
        <Heading text={t('REIMBURSEMENT.BANK_INFOS.TITLE')} />
        <RegistrationBankData hideTitle hideChangeBankDataButton textBoxProps={factLook} />
        <Heading text={t('REIMBURSEMENT.CONFERENCE.BENEFICIARY_DATA')} />
        <HolderSections contacts={request.contacts} />
        {isLarge && addButton}
      </View>
      <FinishDialogs type="request" finishing={finishing} isAsBefore={isAsBefore} onTryAgain={send} />
      <MessageDialog
        visible={isAdding}
        title={t('COMMON.WARNING')}
        iconType="info"
        icon="info-filled"
        heading={t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.TITLE')}
        text={
          <Trans
            i18nKey="REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.DESCRIPTION"
            values={{ type: request.service?.modality.toLowerCase() ?? '' }}
            components={{ 1: <Text weight={700} /> }}
          />
        }
        onDismiss={() => {
          tell('CLOSE_NEW_SOLICITATION_MODAL');
          setIsAdding(false);
        }}
      >
        <Button
          mode="outlined"
          onPress={() => {
            tell('BACK_TO_REVIEW_SOLICITATION_MODAL');
            setIsAdding(false);
          }}
        >
          {t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.BACK_BTN')}
        </Button>
        <Button
          mode="contained"
          onPress={() => {
            tell('PROCEED_TO_NEW_SOLICITATION_MODAL');
            addReceipt();
            startWith(ReimbursementScreensEnum.RECEIPT_REGISTER);
          }}
        >
          {t('REIMBURSEMENT.CONFIRM_NEW_INTERNAL_REQUEST.CONTINUE_BTN')}
        </Button>
      </MessageDialog>
    </StepFrame>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  footer: { gap: 8 },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  content: { gap: 16, padding: 16 },
});
