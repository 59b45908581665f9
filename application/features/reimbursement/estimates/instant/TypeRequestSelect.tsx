import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import {
  Keyboard,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { t } from '@/core/translations';
import { readAmount } from '@/core/utils';
import {
  Button,
  FieldTitle,
  HelperText,
  LoadingModalV2,
  MessageDialog,
  SelectButton,
  useLargeLetters,
  WarningAlert,
} from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Header } from '../../kit/Header';
import { StepFrame } from '../../kit/StepFrame';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { estimateLook, PreviewRequestStepsValuesEnum, useStepEvent } from '../events';
import { modalityName, PreviewRequestModalityEnum, type Modality } from '../modalities';
import { emptyCase, useFlowStore, useNeeded } from '../store';
import { Patients, usePatients } from '../usePatients';
import type { OrderForm } from './orderForm';
import { ProcedureSearch } from './ProcedureSearch';
import { useProcedures } from './useProcedures';
import { useStages } from './useStages';

const CONSULT_CODE = '10101012';
const VIEW_ITEMS = 6;

/** Whose estimate and of what: one press works it out. */
export function ReimbursementTypeRequestSelectScreen() {
  const { modality } = useRoute().params as { modality: Modality };
  const isConsultation = modality === PreviewRequestModalityEnum.CONSULTATION;
  const { setState: keep } = useFlowStore();
  const contacts = useNeeded('contacts');
  const { next } = useReimbursementSteps();
  const patients = usePatients();
  const form = useForm<OrderForm>({
    defaultValues: { patientCode: null, procedure: isConsultation ? CONSULT_CODE : '', search: '' },
  });
  const [patient, procedure, search] = useWatch({
    control: form.control,
    name: ['patientCode', 'procedure', 'search'],
  });
  /** What the member has searched for; what they type since waits for the next press. */
  const [term, setTerm] = useState('');
  const { shown, showMore, showFirst } = useShown();
  const procedures = useProcedures(term, shown);
  const { run, isBusy, needsAttention, closeAttention } = useStages();
  const [pressed, setPressed] = useState<'search' | 'calculate'>();
  const [faultyTurn, setFaultyTurn] = useState(0);
  const complain = (press: 'search' | 'calculate') => {
    setPressed(press);
    setFaultyTurn(faultyTurn + 1);
  };
  useStepEvent(PreviewRequestStepsValuesEnum.SERVICE_TYPE);

  const text = search.trim();
  const isListed = procedures.found.length > 0;
  const lacksProcedure = pressed === 'calculate' && procedure === '';
  const fault =
    lacksProcedure && isListed ? 'procedure' : lacksProcedure || (pressed === 'search' && !text) ? 'search' : undefined;

  const startSearch = () => {
    if (!patient || !text) return complain('search');
    if (text === term) return undefined;
    Keyboard.dismiss();
    setPressed(undefined);
    showFirst();
    form.setValue('procedure', '');
    return setTerm(text);
  };
  const startOver = () => {
    setPressed(undefined);
    setTerm('');
    if (!isConsultation) form.reset({ ...form.getValues(), procedure: '', search: '' });
  };
  const calculate = async () => {
    const chosen = procedures.found.find(({ code }) => code === procedure);
    if (!patient || procedure === '' || !(chosen || isConsultation)) return complain('calculate');
    // Nobody could be reached about it.
    if (!contacts.email || !contacts.phoneNumber) return showUnexpectedError();
    const analysis = await run({ card: patient.value.trim(), procedureCode: procedure, modality, contacts });
    if (!analysis) return undefined;
    const { request, protocol, totalReimbursedAmount } = analysis;
    keep({
      result: {
        request,
        protocol,
        cents: readAmount(totalReimbursedAmount),
        procedureName: chosen?.description ?? modalityName[modality],
        patientCode: patient.value,
        isConsultation,
      },
    });
    return next(ReimbursementScreensEnum.COMPLETED_PREVIEW);
  };
  /** For members who don't find their procedure: they describe the case instead. */
  const describe = () => {
    closeAttention();
    keep({ form: { ...emptyCase, patientCode: patient } });
    next(ReimbursementScreensEnum.TYPE_REQUEST_FORM);
  };
  const isTouched = patient !== null || (!isConsultation && (procedure !== '' || text !== ''));
  const patientFault = Boolean(pressed) && !patient;
  // With large letters it would leave no room for the form.
  const isLarge = useLargeLetters();
  const wayOn = modality === PreviewRequestModalityEnum.THERAPIES && (
    <Button mode="outlined" onPress={describe}>
      {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.BUTTONS.NOT_SEARCH')}
    </Button>
  );
  return (
    <StepFrame
      backgroundColor="WHITE"
      flow={estimateLook}
      stage={{ activeStep: 3, totalSteps: 3 }}
      onBack={(ask) => (isTouched ? ask() : goBack())}
      isBusy={isBusy}
      onScroll={showMore}
      faultyTurn={faultyTurn}
      keyboardShouldPersistTaps="handled"
      footer={
        <View style={styles.footer}>
          <Button mode="contained" disabled={isBusy} onPress={() => void calculate()}>
            {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.BUTTONS.CLOSED')}
          </Button>
          {!isLarge && wayOn}
        </View>
      }
    >
      <Header text={t('REIMBURSEMENT.FILL_ALL_FIELDS_TO_PROCCED')} />
      <Patients of={patients}>
        <View style={styles.panel}>
          <View style={styles.patient}>
            <FieldTitle>{t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.BENEFICIARY')}</FieldTitle>
            <WarningAlert type="info" noMarginTop description={t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.INFO')} />
            <SelectButton
              control={form.control}
              name="patientCode"
              error={patientFault}
              onChangeProp={() => {
                // Another patient needs another search.
                if (patient && form.getValues('patientCode')?.value !== patient.value) startOver();
              }}
              {...patients.picker}
            />
            <HelperText error={patientFault}>
              {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.SELECT_OPTION_PACIENT')}
            </HelperText>
          </View>
          {!isConsultation && (
            <ProcedureSearch
              form={form}
              modality={modality}
              term={term}
              procedures={procedures}
              shown={shown}
              fault={fault}
              onType={() => setPressed(undefined)}
              onSearch={startSearch}
            />
          )}
          {isLarge && wayOn}
        </View>
      </Patients>
      <LoadingModalV2 visible={isBusy} text={t('REIMBURSEMENT.PROCESSED_INFORMATION')} />
      <MessageDialog
        visible={needsAttention}
        title={t('COMMON.ATTENTION')}
        iconType="wait"
        icon="info-filled"
        heading={t('REIMBURSEMENT.MODAL_ERROR_PREVIEW.TITLE')}
        text={t('REIMBURSEMENT.MODAL_ERROR_PREVIEW.SUB_TITLE')}
        onDismiss={closeAttention}
      >
        <Button mode="contained" onPress={describe}>
          {t('COMMON.MOVING_ON')}
        </Button>
        <Button mode="outlined" onPress={closeAttention}>
          {t('COMMON.CANCEL')}
        </Button>
      </MessageDialog>
    </StepFrame>
  );
}

/** How many procedures are drawn: more each time the member nears their end. */
function useShown() {
  const { height } = useWindowDimensions();
  // On a tablet more of them, enough to reach beyond the window, or there would be nothing to scroll.
  const first = Math.max(VIEW_ITEMS, Math.ceil(height / 160));
  const [more, setMore] = useState(0);
  const last = useRef(0);
  const showMore = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isDown = contentOffset.y > last.current;
    last.current = contentOffset.y;
    if (isDown && contentSize.height - layoutMeasurement.height - contentOffset.y < 200) setMore(more + VIEW_ITEMS);
  };
  return { shown: first + more, showMore, showFirst: () => setMore(0) };
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  panel: { gap: 16, padding: 16 },
  patient: { gap: 12 },
});
