import { useController, type FieldValues } from 'react-hook-form';

import { useTheme } from '../theme';
import { keptText, rulesOf, shownText, type FieldMask } from './masks';
import type { FieldProps, FormBinding } from './props';
import { TextField } from './TextField';

export type ControlledInputProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> &
  Omit<FieldProps, 'value' | 'onChangeText'> & { mask?: FieldMask };

/** An outlined field bound to one field of a form, without buttons of its own. */
export function ControlledInput<Values extends FieldValues, Sent = Values>({
  control,
  name,
  rules,
  mask,
  readOnly = false,
  style,
  ...others
}: ControlledInputProps<Values, Sent>) {
  const { field, fieldState } = useController({ control, name, rules: rulesOf(mask, rules) });
  const { colors } = useTheme();
  return (
    <TextField
      ref={field.ref}
      value={shownText(field.value, mask)}
      onChangeText={(text) => field.onChange(keptText(text, mask))}
      onBlur={field.onBlur}
      error={fieldState.invalid}
      outlineColor={colors.GRAY_CHIP_ICON}
      style={[readOnly && { backgroundColor: colors.GRAY_30 }, style]}
      {...(readOnly && { readOnly })}
      {...others}
    />
  );
}
