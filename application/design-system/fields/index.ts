import type { ReactElement, ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, TextInput, TextInputProps, TextStyle, ViewProps, ViewStyle } from 'react-native';
import type { FieldPathValue, FieldPath, FieldValues } from 'react-hook-form';

import type { FieldProps, FormBinding } from './props';

type Mask = string | ((value: string) => string) | readonly (string | RegExp)[];

export type InputProps = FieldProps & {
  mask?: string;
  iconName?: string;
  iconColor?: string;
  leftIcon?: { name: string; color?: string };
  left?: ReactNode;
  right?: ReactNode;
  disableClear?: boolean;
  onClearPress?: () => void;
  rightFixedIcon?: boolean;
  onPressRightIcon?: () => void;
};
export declare function Input(props: InputProps): ReactElement;

export type InputPasswordProps = FieldProps & {
  showPassowrd?: boolean;
  handleShowPassowrd?: () => void;
  onClearPress?: () => void;
};
export declare function InputPassword(props: InputPasswordProps): ReactElement;

export type ControlledTextFieldProps<V extends FieldValues, S = V> = FormBinding<V, S> &
  Omit<InputProps, 'mask' | 'ref'> & {
    type?: 'text' | 'password';
    mask?: Mask;
    onClearError?: () => void;
    onChangeTextCallback?: () => void;
    showPassowrd?: boolean;
    handleShowPassowrd?: () => void;
    refInput?: Ref<TextInput>;
  };
export declare function ControlledTextField<V extends FieldValues, S = V>(props: ControlledTextFieldProps<V, S>): ReactElement;

export type ControlledInputProps<V extends FieldValues, S = V> = FormBinding<V, S> &
  Omit<FieldProps, 'value' | 'onChangeText'> & { mask?: Mask; readOnly?: boolean };
export declare function ControlledInput<V extends FieldValues, S = V>(props: ControlledInputProps<V, S>): ReactElement;

export declare function TextButton(props: PressableProps & { label?: string }): ReactElement;

export declare function HelperText(props: {
  children?: ReactNode;
  error?: boolean;
  alwaysShow?: boolean;
  paddingLeft?: number;
  marginBottom?: number;
}): ReactElement | null;
export declare function FormGroup(props: { children?: ReactNode; spacingTop?: number; spacingBottom?: number }): ReactElement;
export declare function If(props: { condition: unknown; children?: ReactNode }): ReactElement | null;

export type CheckboxProps = ViewProps & {
  text: string;
  isChecked?: boolean;
  onPress?: () => void;
  ignoreDefaultChecking?: boolean;
  error?: string;
  disabled?: boolean;
  textSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  customStyle?: StyleProp<ViewStyle>;
};
export declare function Checkbox(props: CheckboxProps): ReactElement;

export type RadioButtonComponentProps = ViewProps & {
  value: string;
  component: ReactNode;
  hasError?: boolean;
  alignItems?: ViewStyle['alignItems'];
  status?: 'checked' | 'unchecked';
};
export type ControlledRadioButtonProps<V extends FieldValues, S = V> = FormBinding<V, S> & {
  defaultValue?: FieldPathValue<V, FieldPath<V>>;
  onChangeProp?: (value: string) => void;
  children?: ReactNode;
};
export declare const ControlledRadioButton: {
  <V extends FieldValues, S = V>(props: ControlledRadioButtonProps<V, S>): ReactElement;
  Label: (props: { label: string; labelSize?: number; labelColor?: string }) => ReactElement;
  RadioButtonComponent: (props: RadioButtonComponentProps) => ReactElement;
  RadioButtonText: (props: { value: string; text: string; textSize?: number; textColor?: string; hasError?: boolean }) => ReactElement;
};
export type ControlledRadioButtonTextProps<V extends FieldValues, S = V> = FormBinding<V, S> & {
  onChange?: (value: string) => void;
  label?: string;
  labelSize?: number;
  labelColor?: string;
  options?: readonly { text: string; value: string }[];
  optionTextSize?: number;
  optionTextColor?: string;
  divider?: boolean;
  isRow?: boolean;
  hasError?: boolean;
};
export declare function ControlledRadioButtonText<V extends FieldValues, S = V>(
  props: ControlledRadioButtonTextProps<V, S>,
): ReactElement;

export declare function RadioButtonChip(props: {
  value: string;
  label: string;
  selected?: boolean;
  onChange?: (value: string) => void;
  testId?: string;
}): ReactElement;
export type ControlledRadioButtonChipProps<V extends FieldValues, S = V> = FormBinding<V, S> & {
  options?: readonly { label: string; value: string | number }[];
  defaultValue?: unknown;
  onChangeProp?: (value: string) => void;
};
export declare function ControlledRadioButtonChip<V extends FieldValues, S = V>(
  props: ControlledRadioButtonChipProps<V, S>,
): ReactElement;

export declare function SliderV2(props: {
  value: number;
  points: readonly number[];
  onChange: (value: number) => void;
  label?: string;
}): ReactElement;

export type SearchBarProps = TextInputProps & { icon?: string; disabled?: boolean; focused?: boolean };
export declare function SearchBar(props: SearchBarProps): ReactElement;
