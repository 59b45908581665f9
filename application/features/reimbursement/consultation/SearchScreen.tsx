import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { dayFirst } from '@/core/utils';
import {
  Button,
  ControlledTextField,
  CrvDivider,
  CustomHeader,
  Fault,
  FieldTitle,
  Layout,
  PeriodField,
  Text,
  WarningAlert,
  type DateRange,
} from '@/design-system';

import { useReimbursementSteps } from '../kit/useReimbursementSteps';
import { consultationFlow, type Consultation } from './consultation';

interface SearchConsultFormValues {
  protocolNumber: string;
  rangedDates: DateRange;
}

const NUMBER = /^\d*$/;

const nothing: SearchConsultFormValues = { protocolNumber: '', rangedDates: { initialDate: null, finalDate: null } };

/** Asks what to look for. */
export function SearchScreen<Item>({ of: consultation }: { of: Consultation<Item> }) {
  const { title, description, hasNumber, resultStep, searchEvent, onBack, onClose } = consultation;
  const keep = consultationFlow.useKeep();
  const { next } = useReimbursementSteps();
  const { control, handleSubmit, reset } = useForm({ defaultValues: nothing, mode: 'onChange' });
  const [protocolNumber, { initialDate, finalDate }] = useWatch({ control, name: ['protocolNumber', 'rangedDates'] });
  const [isAsked, setIsAsked] = useState(false);
  const hasSomething = Boolean(protocolNumber || (initialDate && finalDate));

  const search = handleSubmit(({ protocolNumber, rangedDates }) => {
    const startDate = rangedDates.initialDate?.dateString;
    const endDate = rangedDates.finalDate?.dateString;
    if (startDate && endDate) {
      void RegisterEvent(searchEvent, {
        data_inicio_range: dayFirst(startDate),
        data_fim_range: dayFirst(endDate),
      });
    }
    keep({ search: { protocolNumber, startDate, endDate } });
    next(resultStep);
    if (hasNumber) reset();
  });
  const press = () => {
    setIsAsked(!hasSomething);
    if (hasSomething) void search();
  };
  return (
    <Layout
      backgroundColor="WHITE"
      header={<CustomHeader title={t(title)} leftButtonAction={onBack} rightButtonAction={onClose} />}
      footer={
        <Button mode="contained" disabled={!hasNumber && !hasSomething} onPress={press}>
          {t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.SEARCH_BUTTON')}
        </Button>
      }
    >
      <View style={styles.content}>
        <Text size={16} color="GRAY_DARK">
          {t(description)}
        </Text>
        {isAsked && (
          <WarningAlert
            type="errored"
            noMarginTop
            description={
              <Text color="RED_ERROR_TEXT" aria-live="polite">
                {t('REIMBURSEMENT.VALIDATIONS.COMMON.FILL_REQUIRED_FIELD')}
              </Text>
            }
          />
        )}
        {hasNumber && (
          <>
            <View style={styles.field}>
              <FieldTitle>{t('REIMBURSEMENT.SEARCH.PROTOCOL_NUMBER')}</FieldTitle>
              <ControlledTextField
                control={control}
                name="protocolNumber"
                rules={{ pattern: { value: NUMBER, message: 'REIMBURSEMENT.VALIDATIONS.COMMON.ONLY_NUMBERS' } }}
                label={t('REIMBURSEMENT.SEARCH.WRITE_NUMBER')}
                error={!NUMBER.test(protocolNumber)}
                returnKeyType="search"
                onSubmitEditing={press}
              />
              <Fault control={control} name="protocolNumber" label={t('REIMBURSEMENT.SEARCH.WRITE_NUMBER')} />
            </View>
            <View style={styles.or}>
              <CrvDivider style={styles.line} />
              <Text color="GRAY_PLACEHOLDER">{t('REIMBURSEMENT.SEARCH.OR')}</Text>
              <CrvDivider style={styles.line} />
            </View>
          </>
        )}
        <PeriodField
          control={control}
          name="rangedDates"
          title={t('REIMBURSEMENT.INITIAL_AND_FINAL_DATE')}
          placeholder={t('REIMBURSEMENT.INSERT_INITIAL_AND_FINAL_DATE')}
          todayDateFromBothsDates={hasNumber}
        />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  field: { gap: 8 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  line: { flex: 1 },
});
