import { get, useFormState, type Control, type FieldValues, type Path } from 'react-hook-form';

import { translate } from '@/core/translations';
import { HelperText } from '@/design-system';

interface Props<Values extends FieldValues> {
  control: Control<Values>;
  name: Path<Values>;
  /** What the field is called. */
  label: string;
}

/** What is wrong with a field, under it. */
export function Fault<Values extends FieldValues>({ control, name, label }: Props<Values>) {
  const { errors } = useFormState({ control, name });
  const { message } = (get(errors, name) ?? {}) as { message?: string };
  return (
    <HelperText error={Boolean(message)} field={label}>
      {message ? translate(message) : ''}
    </HelperText>
  );
}

export const required = { required: 'REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED' };
