import { get, useFormState, type Control, type FieldValues, type Path } from 'react-hook-form';

import { translate } from '@/core/translations';

import { HelperText } from './HelperText';

interface Props<Values extends FieldValues> {
  control: Control<Values>;
  name: Path<Values>;
  /** The field's name, which screen readers say before the message. */
  label?: string;
  /** Shows while nothing is wrong. */
  hint?: string;
}

/** Stands under a field of a form, and says what is wrong with it. `Field` and its kinds bring their own. */
export function Fault<Values extends FieldValues>({ control, name, label, hint }: Props<Values>) {
  const { errors } = useFormState({ control, name });
  const { message } = (get(errors, name) ?? {}) as { message?: string };
  return (
    <HelperText error={Boolean(message)} field={label} alwaysShow={Boolean(hint)}>
      {message ? translate(message) : hint}
    </HelperText>
  );
}
