import { useController, type FieldPath, type FieldPathValue, type FieldValues } from 'react-hook-form';

import type { FormBinding } from './props';
import { RadioButtonChip, RadioChipGroup } from './RadioButtonChip';

type Option = { label: string; value: string | number };
export type ControlledRadioButtonChipProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> & {
  options?: readonly Option[];
  /** an option or its bare value */
  defaultValue?: FieldPathValue<Values, FieldPath<Values>>;
  /** called after each choice, once the form holds it */
  onChangeProp?: (value: string) => void;
  /** read out with the group */
  'aria-label'?: string;
};

const isChosen = (current: unknown, value: Option['value']) =>
  current === value ||
  (typeof current === 'object' && current !== null && 'value' in current && current.value === value);

/** Options as chips, of which the form holds the chosen one as a whole record. */
export function ControlledRadioButtonChip<Values extends FieldValues, Sent = Values>({
  options = [],
  onChangeProp,
  'aria-label': label,
  ...binding
}: ControlledRadioButtonChipProps<Values, Sent>) {
  const { field } = useController(binding);
  return (
    <RadioChipGroup aria-label={label}>
      {options.map((option, index) => (
        <RadioButtonChip
          key={index}
          label={option.label}
          value={String(option.value)}
          selected={isChosen(field.value, option.value)}
          testId={`button-chip-${binding.name}-${option.value}`.toLowerCase()}
          onChange={(value) => {
            field.onChange(option);
            onChangeProp?.(value);
          }}
        />
      ))}
    </RadioChipGroup>
  );
}
