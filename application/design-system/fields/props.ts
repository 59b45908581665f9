import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import type { FieldPath, FieldValues, UseControllerProps } from 'react-hook-form';

import type { Theme } from '../theme';

/** The form and the name of its field that a control shows and writes. */
export type FormBinding<Values extends FieldValues, Sent = Values> = Pick<
  UseControllerProps<Values, FieldPath<Values>, Sent>,
  'control' | 'name' | 'rules'
>;

/** What every text field takes; all properties of the platform's text input pass through. */
export type FieldProps = Omit<TextInputProps, 'style'> & {
  label?: string;
  mode?: 'outlined' | 'flat';
  error?: boolean;
  disabled?: boolean;
  /** no line under a flat field */
  rounded?: boolean;
  dense?: boolean;
  /** digits fill it from the right */
  isAmount?: boolean;
  theme?: Theme;
  /** the box around the text */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
  /** draws an input of the caller's own in place of the platform's */
  render?: (props: TextInputProps) => ReactNode;
};
