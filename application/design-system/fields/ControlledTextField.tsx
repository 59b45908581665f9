import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';

import { Input, type InputProps } from './Input';
import { InputPassword } from './InputPassword';
import { isAmount, keptText, rulesOf, shownText, type FieldMask } from './masks';
import type { FormBinding } from './props';
import { usePasted } from './usePasted';

export type ControlledTextFieldProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> &
  Omit<InputProps, 'mask' | 'ref'> & {
    type?: 'text' | 'password';
    mask?: FieldMask;
    /** called whenever the text becomes empty */
    onClearError?: () => void;
    /** called after every change, once the form holds the new text */
    onChangeTextCallback?: () => void;
    showPassowrd?: boolean;
    handleShowPassowrd?: () => void;
    refInput?: Ref<TextInput>;
  };

/** A text field bound to one field of a form. What is wrong with it shows as a red outline; the message is the form's to draw. */
export function ControlledTextField<Values extends FieldValues, Sent = Values>({
  control,
  name,
  rules,
  type = 'text',
  mask,
  onClearError,
  onChangeTextCallback,
  showPassowrd,
  handleShowPassowrd,
  refInput,
  ...others
}: ControlledTextFieldProps<Values, Sent>) {
  const { field, fieldState } = useController({ control, name, rules: rulesOf(mask, rules) });
  const error = Boolean(fieldState.error);
  const shown = shownText(field.value, mask);
  const meantBy = usePasted(shown, mask);

  if (type === 'password') {
    return (
      <InputPassword
        ref={refInput ?? field.ref}
        value={shown}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        showPassowrd={showPassowrd}
        handleShowPassowrd={handleShowPassowrd}
        error={error}
        {...others}
      />
    );
  }

  const change = (text: string) => {
    if (!text) onClearError?.();
    field.onChange(keptText(meantBy(text), mask));
    onChangeTextCallback?.();
  };
  return (
    <Input
      ref={refInput ?? field.ref}
      value={shown}
      onChangeText={change}
      onBlur={field.onBlur}
      error={error}
      isAmount={isAmount(mask)}
      {...others}
    />
  );
}
