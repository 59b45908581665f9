import { useController, type FieldPath, type FieldPathValue, type FieldValues } from 'react-hook-form';

import { capitalizeOnlyFirstLetter } from '@/core/utils';

import type { FormBinding } from './props';
import { RadioButtonChip, RadioChipGroup } from './RadioButtonChip';

export type ControlledRadioDefaultChipProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> & {
  /** Texts of the back end, often in capitals; empty ones are left out. */
  options?: readonly (string | null | undefined)[];
  defaultValue?: FieldPathValue<Values, FieldPath<Values>>;
  /** called after each choice, once the form holds it */
  onChangeProp?: (option: string) => void;
  /** read out with the group */
  'aria-label'?: string;
};

/** Texts as chips; the form holds the chosen one as it came. */
export function ControlledRadioDefaultChip<Values extends FieldValues, Sent = Values>({
  options = [],
  onChangeProp,
  'aria-label': label,
  ...binding
}: ControlledRadioDefaultChipProps<Values, Sent>) {
  const { field } = useController(binding);
  const choose = (option: string) => {
    field.onChange(option);
    onChangeProp?.(option);
  };
  return (
    <RadioChipGroup aria-label={label}>
      {options.map(
        (option) =>
          option && (
            <RadioButtonChip
              key={option}
              value={option}
              label={option === 'SAC' ? option : capitalizeOnlyFirstLetter(option)}
              selected={field.value === option}
              onChange={choose}
            />
          ),
      )}
    </RadioChipGroup>
  );
}
