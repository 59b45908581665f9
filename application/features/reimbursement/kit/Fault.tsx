import { get, useFormState, type Control, type FieldValues, type Path } from 'react-hook-form';
import { View } from 'react-native';

import { translate } from '@/core/translations';
import { HelperText, useFaultInSight, type HelperTextProps } from '@/design-system';

interface Props<Values extends FieldValues> {
  control: Control<Values>;
  name: Path<Values>;
}

/** What is wrong with a field, under it. */
export function Fault<Values extends FieldValues>({ control, name }: Props<Values>) {
  const { errors } = useFormState({ control, name });
  const { message } = (get(errors, name) ?? {}) as { message?: string };
  return <FaultText isWrong={Boolean(message)}>{message ? translate(message) : ''}</FaultText>;
}

/** What is wrong with anything else. */
export function FaultText({ isWrong, ...text }: { isWrong: boolean } & Omit<HelperTextProps, 'error'>) {
  const view = useFaultInSight(isWrong);
  return (
    <View ref={view}>
      <HelperText error={isWrong} {...text} />
    </View>
  );
}

export const required = { required: 'REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED' };
