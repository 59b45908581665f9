import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useToday } from '@/core/device';
import { t } from '@/core/translations';
import { ControlledTextField, DayField, Fault, Text } from '@/design-system';

import { yearBefore } from '../receipt/days';
import { entryFaults, type TherapyFormValues } from './records';

interface Props {
  form: UseFormReturn<TherapyFormValues>;
  name: 'sessionFields' | `sessions.${number}.editing`;
  /** The keyboard's own way to add the session. */
  onSend?: () => void;
}

/** Day and amount of a session: the next one, or one that is changed. */
export function SessionFields({ form, name, onSend }: Props) {
  const { control } = form;
  // With room for the date and its sign in one line.
  const half = [styles.half, { flexBasis: 150 * useWindowDimensions().fontScale }];
  const today = useToday();
  const isEntry = name === 'sessionFields';
  const rules = (field: 'date' | 'amount') =>
    isEntry ? { validate: (_: unknown, values: TherapyFormValues) => entryFaults(values)[field] ?? true } : undefined;
  const clear = (field: 'date' | 'amount') => () => form.clearErrors(`${name}.${field}`);
  return (
    <View style={styles.fields}>
      <View style={half}>
        <Text weight={600}>{t('REIMBURSEMENT.THERAPY.ADD_THERAPY.APPOINTMENT_DATE')}</Text>
        <DayField
          control={control}
          name={`${name}.date`}
          rules={rules('date')}
          placeholder={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.DATE_FIELD_PLACEHOLDER')}
          minDate={yearBefore(today)}
          maxDate={today}
          onChangeProp={clear('date')}
          onClear={isEntry ? () => form.clearErrors(name) : undefined}
        />
        <Fault
          control={control}
          name={`${name}.date`}
          label={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.APPOINTMENT_DATE')}
        />
      </View>
      <View style={half}>
        <Text weight={600}>{t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSION_AMOUNT')}</Text>
        <ControlledTextField
          control={control}
          name={`${name}.amount`}
          rules={rules('amount')}
          mask="currency"
          keyboardType="number-pad"
          leftIcon={{ name: 'brl-icon' }}
          disableClear
          aria-label={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSION_AMOUNT')}
          label={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSION_AMOUNT_PLACEHOLDER')}
          returnKeyType={onSend && 'send'}
          onSubmitEditing={onSend}
          onChangeTextCallback={clear('amount')}
        />
        <Fault
          control={control}
          name={`${name}.amount`}
          label={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSION_AMOUNT')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // One above the other where the window is narrow.
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  half: { flexGrow: 1, flexShrink: 1, gap: 8 },
});
