export { Checkbox, type CheckboxProps } from './Checkbox';
export { CELL_COUNT, CodeField } from './CodeField';
export { CodeInput, VerificationCodeStates, type CodeInputProps } from './CodeInput';
export { ControlledInput, type ControlledInputProps } from './ControlledInput';
export {
  ControlledRadioButton,
  type ControlledRadioButtonProps,
  type RadioButtonComponentProps,
} from './ControlledRadioButton';
export { ControlledRadioButtonChip, type ControlledRadioButtonChipProps } from './ControlledRadioButtonChip';
export { ControlledRadioDefaultChip, type ControlledRadioDefaultChipProps } from './ControlledRadioDefaultChip';
export { ControlledRadioButtonText, type ControlledRadioButtonTextProps } from './ControlledRadioButtonText';
export { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';
export { FieldTitle } from './FieldTitle';
export { Fault } from './Fault';
export { BirthDateField, EmailField, Field, PasswordField, PhoneField, Twice, type FieldProps } from './FormFields';
export { FormGroup } from './FormGroup';
export { HelperText, type HelperTextProps } from './HelperText';
export { If } from './If';
export { Input, type InputProps } from './Input';
export { InputPassword, type InputPasswordProps } from './InputPassword';
export { Labelled } from './Labelled';
export { keptText, type FieldMask, type MaskName } from './masks';
export { Mark } from './Mark';
export { MessageField, type MessageFieldProps } from './MessageField';
export type { FormBinding } from './props';
export { RadioButtonChip, RadioChipGroup, type RadioButtonChipProps } from './RadioButtonChip';
export { SearchBar, type SearchBarProps } from './SearchBar';
export { SearchPill, type SearchPillProps } from './SearchPill';
export { SliderV2, type SliderV2Props } from './SliderV2';
export { TextButton } from './TextButton';
export { useCode } from './useCode';
export { formatWait, useSecondsUntil } from './useSecondsUntil';
export { addedTo } from './usePasted';
