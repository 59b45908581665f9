import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';

import { t } from '@/core/translations';
import { dayFirst, type Day } from '@/core/utils';

import { FieldTitle } from '../fields/FieldTitle';
import type { FormBinding } from '../fields/props';
import { SelectBox, type SelectBoxProps } from '../lists/SelectBox';
import { DayDialog, type DayDialogProps } from './DayDialog';
import type { CalendarDay } from './days';
import { PeriodDialog, type PeriodDialogProps } from './PeriodDialog';

/** The value of a period's field: both days or neither. */
export type DateRange = { initialDate: CalendarDay | null; finalDate: CalendarDay | null };

type FieldLook = Pick<SelectBoxProps, 'disabled' | 'error' | 'testID'> & {
  /** above the field */
  title?: string;
  titleModal?: string;
  /** after a confirmed choice has reached the form */
  onChangeProp?: () => void;
};

function Titled({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={{ gap: 8 }}>
      {title ? <FieldTitle aria-hidden>{title}</FieldTitle> : null}
      {children}
    </View>
  );
}

export type DayFieldProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> &
  FieldLook &
  Pick<DayDialogProps, 'minDate' | 'maxDate' | 'loading' | 'customMonth' | 'isTodayDisabled'> & {
    /** what is asked for, such as "Data da sessão" */
    placeholder: string;
    /** between the title and the field */
    customInfo?: ReactNode;
    /** a chosen day can be taken away again; called once the form is without it */
    onClear?: () => void;
  };

/** A form's field for one day, "yyyy-MM-dd", chosen in a calendar. */
export function DayField<Values extends FieldValues, Sent = Values>({
  control,
  name,
  rules,
  title,
  titleModal,
  customInfo,
  placeholder,
  onChangeProp,
  onClear,
  disabled,
  error,
  testID,
  ...dialog
}: DayFieldProps<Values, Sent>) {
  const { field, fieldState } = useController({ control, name, rules });
  const [isOpen, setIsOpen] = useState(false);
  const value: Day | undefined = field.value || undefined;
  return (
    <Titled title={title}>
      {customInfo}
      <View>
        <SelectBox
          icon={value && onClear ? 'close-default' : 'event-filled'}
          name={title || placeholder}
          placeholder={placeholder}
          text={value && dayFirst(value)}
          {...{ disabled, testID }}
          error={error ?? fieldState.error}
          onPress={() => setIsOpen(true)}
        />
        {value && onClear && !disabled && (
          <Pressable
            role="button"
            aria-label={`${t('COMMON.CLEAR')} ${placeholder}`}
            style={styles.clear}
            onPress={() => {
              field.onChange('');
              onClear();
            }}
          />
        )}
      </View>
      {isOpen && (
        <DayDialog
          {...dialog}
          title={titleModal}
          day={value}
          onDismiss={() => setIsOpen(false)}
          onConfirm={(day) => {
            field.onChange(day);
            setIsOpen(false);
            onChangeProp?.();
          }}
        />
      )}
    </Titled>
  );
}

export type PeriodFieldProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> &
  FieldLook &
  Pick<PeriodDialogProps, 'minDate' | 'maxDate' | 'loading' | 'todayDateFromBothsDates'> & { placeholder: string };

/** A form's field for a period, a `DateRange`. */
export function PeriodField<Values extends FieldValues, Sent = Values>({
  control,
  name,
  rules,
  title,
  titleModal,
  placeholder,
  onChangeProp,
  disabled,
  error,
  testID,
  ...dialog
}: PeriodFieldProps<Values, Sent>) {
  const { field, fieldState } = useController({ control, name, rules });
  const [isOpen, setIsOpen] = useState(false);
  const { initialDate, finalDate } = (field.value ?? {}) as Partial<DateRange>;
  const take = (range: DateRange) => {
    field.onChange(range);
    setIsOpen(false);
  };
  return (
    <Titled title={title}>
      <SelectBox
        icon="event-filled"
        name={title || placeholder}
        placeholder={placeholder}
        text={
          initialDate && finalDate
            ? `${dayFirst(initialDate.dateString)} - ${dayFirst(finalDate.dateString)}`
            : undefined
        }
        {...{ disabled, testID }}
        error={error ?? fieldState.error}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <PeriodDialog
          {...dialog}
          title={titleModal}
          period={{ initialDate: initialDate ?? undefined, finalDate: finalDate ?? undefined }}
          onDismiss={() => setIsOpen(false)}
          onClear={() => take({ initialDate: null, finalDate: null })}
          onConfirm={(period) => {
            take({ initialDate: period.initialDate ?? null, finalDate: period.finalDate ?? null });
            onChangeProp?.();
          }}
        />
      )}
    </Titled>
  );
}

// over the field's sign
const styles = StyleSheet.create({ clear: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 48 } });
