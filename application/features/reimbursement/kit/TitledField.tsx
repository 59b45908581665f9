import type { Control, FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ControlledTextField, Fault, FieldTitle, type ControlledTextFieldProps } from '@/design-system';

/** A text field with a heading above and its error below. The label says what to type. */
export function TitledField<Values extends FieldValues>({
  title,
  ...field
}: ControlledTextFieldProps<Values> & { title: string; control: Control<Values> }) {
  return (
    <View>
      <FieldTitle aria-hidden style={styles.title}>
        {title}
      </FieldTitle>
      <ControlledTextField aria-label={title} {...field} />
      <Fault control={field.control} name={field.name} label={title} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 2 } });
