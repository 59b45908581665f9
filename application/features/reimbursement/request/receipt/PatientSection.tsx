import { useCallback } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useToday } from '@/core/device';
import { cancellationDateOf, useAuth, useIsWithoutRights } from '@/core/session';
import { isSameCode } from '@/core/storage';
import { t } from '@/core/translations';
import { dayFirst, readDate } from '@/core/utils';
import { DayField, Fault, SelectButton, WarningAlert } from '@/design-system';

import { currentReceipt, useRequestOperations } from '../store';
import { usePatients, useSpecialties } from './catalogues';
import { lastDayOf, yearBefore } from './days';
import { LastDayWarning } from '../../kit/CanceledContractWarning';
import { required } from '../../kit/required';
import { useKeptForm } from '../../kit/useKeptForm';
import type { PatientForm } from './records';

export function usePatientSection() {
  const { now, enter } = useRequestOperations();
  const keep = useCallback((patient: PatientForm) => enter({ patient }), [enter]);
  const form = useKeptForm(currentReceipt(now()).entries.patient, keep);
  return { form, submit: () => form.trigger() };
}

/** Who was treated, when and in which specialty. */
export function PatientSection({ section: { form } }: { section: ReturnType<typeof usePatientSection> }) {
  const { control } = form;
  const { beneficiaries } = useAuth();
  const { isWithoutRight } = useIsWithoutRights();
  const code = useWatch({ control, name: 'beneficiary' })?.value.code;
  const cancelledOn = cancellationDateOf(beneficiaries?.find(({ cdUsuarioC }) => isSameCode(cdUsuarioC, code)));
  const today = useToday();
  const lastDay = lastDayOf(today, cancelledOn);
  return (
    <View style={styles.fields}>
      {isWithoutRight && (
        <WarningAlert type="info" description={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.NO_RIGHT_ALERT')} />
      )}
      <View>
        <SelectButton
          control={control}
          name="beneficiary"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.PATIENT')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.PATIENT_SELECT')}
          iconDefaultListItem="person-filled"
          internalSearch
          {...usePatients()}
        />
        <Fault control={control} name="beneficiary" label={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.PATIENT')} />
      </View>
      <View>
        <DayField
          control={control}
          name="date"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.APPOINTMENT_DATE')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.DATE_SELECT')}
          minDate={yearBefore(today)}
          maxDate={lastDay}
          customMonth={readDate(dayFirst(lastDay))}
          customInfo={cancelledOn ? <LastDayWarning cancellationDate={cancelledOn} /> : undefined}
        />
        <Fault
          control={control}
          name="date"
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.APPOINTMENT_DATE')}
        />
      </View>
      <View>
        <SelectButton
          control={control}
          name="specialty"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.SPECIALTY')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.SPECIALTY_SELECT')}
          isSearchAlphabetic
          {...useSpecialties()}
        />
        <Fault control={control} name="specialty" label={t('REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.SPECIALTY')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
