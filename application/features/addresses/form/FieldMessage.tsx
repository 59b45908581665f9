import { useFormContext } from 'react-hook-form';

import { translate } from '@/core/translations';
import { HelperText } from '@/design-system';

interface Props {
  name: string;
  /** What the field is called. */
  label?: string;
  /** Shows while there is nothing to mend. */
  hint?: string;
}

/** The line under a field: what is wrong with it, or a hint. */
export function FieldMessage({ name, label, hint }: Props) {
  const { getFieldState, formState } = useFormContext();
  const message = getFieldState(name, formState).error?.message;
  if (message)
    return (
      <HelperText error field={label}>
        {translate(message)}
      </HelperText>
    );
  return hint ? <HelperText alwaysShow>{hint}</HelperText> : null;
}
