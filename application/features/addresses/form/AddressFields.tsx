import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Checkbox, ControlledInput, Fault, useLargeLetters, type ControlledInputProps } from '@/design-system';

import { CheckBoxValueEnum, type AddressValues } from './addressFormSchema';

type FieldProps = Partial<Omit<ControlledInputProps<AddressValues>, 'name' | 'control'>> & {
  name: keyof AddressValues;
  hint?: string;
};

function Field({ name, hint, ...input }: FieldProps) {
  const { control } = useFormContext<AddressValues>();
  return (
    <View>
      <ControlledInput control={control} name={name} {...input} />
      <Fault control={control} name={name} label={input.label} hint={input.readOnly ? undefined : hint} />
    </View>
  );
}

/** Everything of an address but its postal code. */
export function AddressFields({ locked }: { locked: readonly string[] }) {
  const { control, setValue, clearErrors } = useFormContext<AddressValues>();
  const isLarge = useLargeLetters();
  const hasNoNumber = useWatch({ control, name: 'dontHaveNumber' }) === CheckBoxValueEnum.CHECKED;

  const toggleNumber = () => {
    setValue('dontHaveNumber', hasNoNumber ? CheckBoxValueEnum.UNCHECKED : CheckBoxValueEnum.CHECKED, {
      shouldDirty: true,
    });
    setValue('number', '');
    clearErrors('number');
  };
  const lockable = (name: keyof AddressValues) => ({ name, readOnly: locked.includes(name) });
  return (
    <>
      <Field
        {...lockable('street')}
        label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.STREET')}
        hint={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.STREET_EXAMPLE')}
      />
      <View style={isLarge ? undefined : styles.row}>
        <View style={!isLarge && styles.half}>
          <Field
            name="number"
            keyboardType="number-pad"
            readOnly={hasNoNumber}
            label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.NUMBER')}
          />
        </View>
        <View style={!isLarge && [styles.half, styles.box]}>
          <Checkbox
            ignoreDefaultChecking
            text={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.DONT_HAVE_NUMBER')}
            isChecked={hasNoNumber}
            onPress={toggleNumber}
          />
        </View>
      </View>
      <Field
        name="complement"
        label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.COMPLEMENT')}
        hint={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.COMPLEMENT_EXAMPLE')}
      />
      <Field {...lockable('neighborhood')} label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.NEIGHBORHOOD')} />
      <View style={styles.row}>
        <View style={styles.city}>
          <Field {...lockable('city')} label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.CITY')} />
        </View>
        <View style={styles.state}>
          <Field
            {...lockable('uf')}
            autoCapitalize="characters"
            label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.UF')}
            hint={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.TYPE_STATE')}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // with large letters the second field moves below the first
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  half: { flexGrow: 1, flexBasis: 120 },
  box: { paddingTop: 12 },
  city: { flexGrow: 2, flexBasis: 160 },
  state: { flexGrow: 1, flexBasis: 88 },
});
