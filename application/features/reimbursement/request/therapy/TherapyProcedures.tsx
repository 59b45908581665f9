import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpening } from '@/core/query';
import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase, writeAmount } from '@/core/utils';
import {
  Button,
  Chip,
  CrvDivider,
  DialogIcon,
  MessageDialog,
  Text,
  TextBox,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { factLook } from '../../kit/factLook';
import { Header } from '../../kit/Header';
import { StepFrame } from '../../kit/StepFrame';
import { centsOf } from '../receipt/amounts';
import { currentReceipt, useRequest } from '../store';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { activeOf, totalOf, type TherapyRecord } from './records';
import { TherapyDetails } from './TherapyDetails';
import { useTherapyTypes } from './useTherapyTypes';

const amountOf = (therapies: readonly TherapyRecord[]) =>
  therapies.reduce((sum, { formData }) => sum + totalOf(formData.sessions), 0);

/** The therapies that the receipt pays for. The way on opens once they come to its amount. */
export function TherapyProcedures() {
  const { next } = useReimbursementSteps();
  const therapies = activeOf(useRequest((request) => request.therapies));
  const receipt = useRequest(currentReceipt);
  const { ask } = useTherapyTypes();
  const drawer = useRef<BottomDrawerHandle>(null);
  const [openId, setOpenId] = useState<string>();
  const [notice, setNotice] = useState<'empty' | 'noType' | 'difference'>();
  const close = () => setNotice(undefined);

  const total = amountOf(therapies);
  const paid = centsOf((receipt.saved ?? receipt.entries).invoice.invoiceAmount);
  const addition = useOpening(async () => {
    const types = await ask();
    // A list that did not come can be asked for again in the form.
    return () => (types?.length === 0 ? setNotice('noType') : next(ReimbursementScreensEnum.THERAPY_FORM));
  });
  const goOn = () => {
    if (therapies.length === 0) setNotice('empty');
    else if (total !== paid) setNotice('difference');
    else next(ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
  };
  return (
    <StepFrame
      stage={{ activeStep: 4, totalSteps: 6 }}
      isQuiet
      onBack={goBack}
      footer={
        <View style={styles.footer}>
          <Button mode="contained" onPress={goOn}>
            {t('COMMON.CONTINUE')}
          </Button>
          {therapies.length > 0 && (
            <Button mode="outlined" loading={addition.isOpening} onPress={addition.open}>
              {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.ADD_THERAPY')}
            </Button>
          )}
        </View>
      }
    >
      <Header text={t('REIMBURSEMENT.THERAPY.THERAPY_DATA.HEADER')} />
      <View style={styles.list}>
        <Text role="heading" size={16} weight={700}>
          {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.THERAPIES')}
        </Text>
        {therapies.length === 0 && <EmptyTherapyList isAsking={addition.isOpening} onAdd={addition.open} />}
        {therapies.map((therapy) => (
          <TherapyItem
            key={therapy.id}
            therapy={therapy}
            onOpen={() => {
              setOpenId(therapy.id);
              drawer.current?.open();
            }}
          />
        ))}
      </View>
      <TherapyDetails
        drawer={drawer}
        therapy={therapies.find(({ id }) => id === openId)}
        onEdit={(therapyId) => next(ReimbursementScreensEnum.THERAPY_FORM, { therapyId })}
      />
      <MessageDialog
        visible={notice === 'empty' || notice === 'noType'}
        title={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.REQUEST_TITLE')}
        iconType="info-filled"
        heading={t(
          notice === 'empty'
            ? 'REIMBURSEMENT.THERAPY.THERAPY_DATA.ONE_THERAPY_TO_PROCEED'
            : 'REIMBURSEMENT.THERAPY.THERAPY_DATA.TYPE_THERAPY_UNAVAILABLE_MODAL.TITLE',
        )}
        text={notice === 'noType' && t('REIMBURSEMENT.THERAPY.THERAPY_DATA.TYPE_THERAPY_UNAVAILABLE_MODAL.DESCRIPTION')}
        onDismiss={close}
      />
      <MessageDialog
        visible={notice === 'difference'}
        title={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.REQUEST_TITLE')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.THERAPY_PROCEDURES.DIFFERENT_AMOUNT_MODAL.TITLE')}
        text={t('REIMBURSEMENT.THERAPY_PROCEDURES.DIFFERENT_AMOUNT_MODAL.DESCRIPTION')}
        details={
          <View style={styles.amounts}>
            <TextBox
              icon="assignment-outline"
              {...factLook}
              title={t('REIMBURSEMENT.THERAPY_PROCEDURES.DIFFERENT_AMOUNT_MODAL.TOTAL_SESSIONS')}
              content={writeAmount(total)}
            />
            <TextBox
              icon="barcode-default"
              {...factLook}
              title={t('REIMBURSEMENT.THERAPY_PROCEDURES.DIFFERENT_AMOUNT_MODAL.TOTAL_FISCAL_DOCUMENT')}
              content={writeAmount(paid)}
            />
          </View>
        }
        onDismiss={close}
      >
        <Button mode="outlined" onPress={close}>
          {t('REIMBURSEMENT.THERAPY_PROCEDURES.DIFFERENT_AMOUNT_MODAL.BUTTON')}
        </Button>
      </MessageDialog>
    </StepFrame>
  );
}

function TherapyItem({ therapy: { formData }, onOpen }: { therapy: TherapyRecord; onOpen: () => void }) {
  const { colors } = useTheme();
  const { specialty, typeTherapy, sessions } = formData;
  const count = activeOf(sessions).length;
  const word = t(
    count > 1 ? 'REIMBURSEMENT.THERAPY.THERAPY_DATA.SESSIONS' : 'REIMBURSEMENT.THERAPY.THERAPY_DATA.SESSION',
  );
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE, borderTopColor: colors.PRIMARY }]}>
      <Text size={18} color="PRIMARY_DARK">
        {convertFirstLetterToUpperCase(specialty?.text ?? '')}
      </Text>
      <View style={styles.kind}>
        <Chip chipTheme="primary" size="small" labelProps={{ numberOfLines: 1 }}>
          {convertFirstLetterToUpperCase(typeTherapy?.text ?? '')}
        </Chip>
        <Text size={16}>
          {count} {word.toLowerCase()}
        </Text>
      </View>
      <CrvDivider />
      <View style={styles.kind}>
        <TextBox
          icon="attach-money-filled"
          {...factLook}
          title={t('REIMBURSEMENT.THERAPY.THERAPY_DATA.TOTAL_SESSIONS')}
          content={writeAmount(totalOf(sessions))}
        />
        <Button compact edge="right" icon="chevron-right-outlined" onPress={onOpen} style={styles.details}>
          {t('COMMON.DETAILS')}
        </Button>
      </View>
    </View>
  );
}

function EmptyTherapyList({ isAsking, onAdd }: { isAsking: boolean; onAdd: () => void }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.empty, { backgroundColor: colors.GRAY_10 }]}>
      <DialogIcon type="confirm" icon="add-filled" />
      <Text size={20} weight={700} center>
        {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.EMPTY_LIST.TITLE')}
      </Text>
      <Text size={16} center>
        {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.EMPTY_LIST.DESCRIPTION')}
      </Text>
      <Button mode="outlined" loading={isAsking} onPress={onAdd}>
        {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.EMPTY_LIST.BUTTON')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  list: { gap: 16, padding: 16 },
  card: { gap: 16, padding: 16, borderTopWidth: 4, borderRadius: 8 },
  kind: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  details: { marginLeft: 'auto' },
  empty: { alignItems: 'center', gap: 16, padding: 24, borderRadius: 8 },
  amounts: { gap: 16, paddingTop: 16 },
});
