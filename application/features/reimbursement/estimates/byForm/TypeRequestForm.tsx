import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, ControlledRadioButtonText, Fault, MessageField, SelectButton, WarningAlert } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Header } from '../../kit/Header';
import { StepFrame } from '../../kit/StepFrame';
import { useKeptForm } from '../../kit/useKeptForm';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { estimateLook, PreviewRequestStepsValuesEnum, tell, useStepEvent } from '../events';
import { PreviewRequestModalityEnum } from '../modalities';
import { useFlowStore, type CaseForm } from '../store';
import { Patients, usePatients } from '../usePatients';
import { useSaveCase } from './useSaveCase';

const descriptionRules = { min: 10, max: 1000 };

/** The case that an estimate is wanted for, in the member's own words. */
export function TypeRequestForm() {
  const store = useFlowStore();
  const [keep] = useState(() => (values: CaseForm) => store.setState({ form: values }));
  const { next } = useReimbursementSteps();
  const patients = usePatients();
  const showError = useUnexpectedErrorModalReimbursement();
  useEffect(() => {
    if (patients.hasFailed) showError();
  }, [patients.hasFailed, showError]);
  // What was typed is there again for whoever comes back.
  const form = useKeptForm<CaseForm>(store.getState().form, keep);
  const { control, formState } = form;
  const { save, isSaving } = useSaveCase(() => {
    void tell('CLICK_BUTTON_PROCEED_TO_ATTACHMENTS');
    next(ReimbursementScreensEnum.SEND_DOCUMENTS);
  });
  useStepEvent(PreviewRequestStepsValuesEnum.SERVICE_TYPE);
  const [faultyTurn, setFaultyTurn] = useState(0);
  const { description: wrongDescription } = formState.errors;
  return (
    <StepFrame
      backgroundColor="WHITE"
      flow={estimateLook}
      stage={{ activeStep: 2, totalSteps: 4 }}
      onBack={goBack}
      isHeld={isSaving}
      faultyTurn={faultyTurn}
      footer={
        patients.isThere ? (
          <Button
            mode="contained"
            loading={isSaving}
            onPress={() => void form.handleSubmit(save, () => setFaultyTurn(faultyTurn + 1))()}
          >
            {t('REIMBURSEMENT.FORWARD_TO_ATTACHMENTS')}
          </Button>
        ) : undefined
      }
    >
      <Header text={t('REIMBURSEMENT.FILL_ALL_FIELDS_TO_PROCCED')} />
      <Patients of={patients}>
        <View style={styles.panel}>
          <View>
            <SelectButton
              control={control}
              name="patientCode"
              rules={{ required: 'COMMON.REQUIRED' }}
              title={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.BENEFICIARY')}
              error={formState.errors.patientCode !== undefined}
              {...patients.picker}
            />
            <Fault control={control} name="patientCode" label={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.BENEFICIARY')} />
          </View>
          <WarningAlert type="info" noMarginTop description={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.ALERT')} />
          <ControlledRadioButtonText
            control={control}
            name="modalityCode"
            label={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.MODALITY')}
            options={[
              { text: t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.THERAPIES'), value: PreviewRequestModalityEnum.THERAPIES },
              {
                text: t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.HOSPITALIZATIONS'),
                value: PreviewRequestModalityEnum.HOSPITALIZATIONS,
              },
            ]}
          />
          <MessageField
            control={control}
            name="description"
            rules={{
              required: t('COMMON.REQUIRED'),
              minLength: {
                value: descriptionRules.min,
                message: t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.TOO_SHORT', { min: descriptionRules.min }),
              },
            }}
            title={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.DESCRIPTION')}
            label={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.DESCRIPTION_PLACEHOLDER')}
            hint={t('COMMON.MIN_AND_MAX', descriptionRules)}
            errorText={wrongDescription?.message}
            longest={descriptionRules.max}
            maxLength={descriptionRules.max}
            lines={7}
          />
        </View>
      </Patients>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ panel: { gap: 16, padding: 16 } });
