import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Button,
  CustomHeader,
  Fault,
  Layout,
  MessageDialog,
  SelectButton,
  SightProvider,
  Text,
  useFaultFinder,
  useSight,
  useTheme,
} from '@/design-system';
import { useBackGuard } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { useSpecialties } from '../receipt/catalogues';
import { useRequestOperations } from '../store';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { activeOf } from './records';
import { Sessions } from './Sessions';
import { useTherapyForm } from './useTherapyForm';
import { useTherapyTypes } from './useTherapyTypes';

const chosen = { required: 'COMMON.SELECT_OPTION' };

/** One therapy with its sessions; with an id it is one that the list has already. */
export function TherapyForm() {
  const { therapyId } = (useRoute().params ?? {}) as { therapyId?: string };
  const { now } = useRequestOperations();
  const { replace } = useReimbursementSteps();
  const [therapy] = useState(() => now().therapies.find(({ id }) => id === therapyId));
  const controller = useTherapyForm(therapy);
  const { form, isNew, isBusy } = controller;
  const { control } = form;
  const sessions = useWatch({ control, name: 'sessions' });
  const { types, isLoading, retry } = useTherapyTypes();
  const [isLeaving, setIsLeaving] = useState(false);
  const sight = useSight();
  const { colors } = useTheme();
  useFaultFinder(sight, controller.faultyTurn);

  const leave = () => replace(ReimbursementScreensEnum.THERAPY_PROCEDURES);
  const ask = () => {
    Keyboard.dismiss();
    setIsLeaving(true);
  };
  const stay = () => setIsLeaving(false);
  const discard = async () => {
    const isGone = await controller.discard();
    stay();
    if (isGone) leave();
  };
  const isEmpty = activeOf(sessions).length === 0;
  // What the list has already is left by saving alone, unless nothing of it is left.
  const canLeave = isNew || isEmpty;
  useBackGuard(canLeave ? (isEmpty ? () => void discard() : ask) : () => undefined);
  const save = async () => {
    if (await controller.save()) leave();
  };
  return (
    <Layout
      externalScrollRef={sight.scroll}
      isBusy={isBusy}
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader
            title={t(
              isNew
                ? 'REIMBURSEMENT.THERAPY.ADD_THERAPY.ADD_THERAPY'
                : 'REIMBURSEMENT.THERAPY.ADD_THERAPY.EDIT_THERAPY',
            )}
            leftButtonAction={canLeave ? ask : undefined}
          />
          <Text color="WHITE" style={[styles.place, canLeave && styles.besideArrow]}>
            <Text color="WHITE" weight={600} textDecoration="underline">
              {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.THERAPIES')}
            </Text>
            {' / '}
            {t(isNew ? 'REIMBURSEMENT.THERAPY.ADD_THERAPY.REZ' : 'REIMBURSEMENT.THERAPY.ADD_THERAPY.EDIT')}
          </Text>
        </>
      }
      footer={
        <Button mode="contained" loading={isBusy} onPress={() => void save()}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SAVE_THERAPY')}
        </Button>
      }
    >
      <View ref={sight.start} style={[styles.panel, { backgroundColor: colors.WHITE }]}>
        <SightProvider value={sight}>
          <View>
            <SelectButton
              control={control}
              name="specialty"
              rules={chosen}
              title={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.SPECIALTY')}
              placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.SPECIALTY_SELECT')}
              isSearchAlphabetic
              onChangeProp={() => form.clearErrors('specialty')}
              {...useSpecialties()}
            />
            <Fault
              control={control}
              name="specialty"
              label={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.SPECIALTY')}
            />
          </View>
          <View>
            <SelectButton
              control={control}
              name="typeTherapy"
              rules={chosen}
              title={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.THERAPY_TYPE')}
              placeholder={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SELECT_THERAPY_TYPE')}
              modalTitle={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.THERAPY_REGISTRATION')}
              // The sessions are filed under it.
              disabled={!isEmpty}
              noSearch
              keepTextFormat
              listData={types}
              loading={isLoading}
              onRetry={retry}
              onChangeProp={() => form.clearErrors('typeTherapy')}
            />
            <Fault control={control} name="typeTherapy" label={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.THERAPY_TYPE')} />
          </View>
          <Sessions controller={controller} sessions={sessions} />
        </SightProvider>
      </View>
      <MessageDialog
        visible={isLeaving}
        title={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.REQUEST_TITLE')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.ABANDON_FLOW_MODAL.TEXT_PRIMARY')}
        headingWeight={600}
        text={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.ABANDON_FLOW_MODAL.TEXT_SECONDARY')}
        onDismiss={stay}
      >
        <Button mode="contained" disabled={isBusy} onPress={stay}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.ABANDON_FLOW_MODAL.PRIMARY_BUTTON')}
        </Button>
        <Button mode="outlined" loading={isBusy} onPress={() => void discard()}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.ABANDON_FLOW_MODAL.SECONDARY_BUTTON')}
        </Button>
      </MessageDialog>
    </Layout>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16 },
  place: { paddingBottom: 16, marginLeft: 16 },
  besideArrow: { marginLeft: 48 },
});
