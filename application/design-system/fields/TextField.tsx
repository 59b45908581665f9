import { useState, type ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { fontFamily, Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { BorderLabel } from './BorderLabel';
import type { FieldProps } from './props';
import { useCaret } from './useCaret';
import { useLargeLetters } from '../foundation/useLargeLetters';

type TextFieldProps = FieldProps & {
  left?: ReactNode;
  /** what stands at the right end, which may depend on whether the field has the focus */
  right?: ReactNode | ((focused: boolean) => ReactNode);
  outlineColor?: string;
};

/** Brings the keyboard for e-mail addresses alone: written small, it would also make a field that tells no caret. */
const emailKeyboard = Platform.OS === 'web' ? { inputMode: 'EMAIL' as 'email' } : undefined;

const platformInput = (props: TextInputProps) => <TextInput {...props} />;

/** The box that all text fields share. Its label moves into the border once the field is used. */
export function TextField({
  label,
  rounded = false,
  mode = rounded ? 'flat' : 'outlined',
  error = false,
  disabled = false,
  dense = false,
  isAmount = false,
  theme,
  left,
  right,
  outlineColor,
  placeholder,
  render = platformInput,
  style,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const appTheme = useTheme();
  const { colors } = theme ?? appTheme;
  const labelAbove = useLargeLetters();
  const [focused, setFocused] = useState(false);
  const caret = useCaret(input, isAmount);

  const raised = focused || !!input.value || !!left || !!input.multiline;
  const lineColor = error ? colors.error : focused ? colors.primary : (outlineColor ?? colors.GRAY_BORDER);
  const box: StyleProp<ViewStyle> = [
    styles.box,
    dense && styles.dense,
    { backgroundColor: disabled ? colors.GRAY_10 : colors.WHITE },
    style,
  ];
  const labelColor = error ? colors.RED_MID : focused ? colors.primary : colors.placeholder;

  return (
    <View style={label && styles.withLabel}>
      {label && labelAbove ? (
        <Text aria-hidden size={14} customColor={labelColor}>
          {label}
        </Text>
      ) : null}
      <View style={box}>
        <View
          style={[
            styles.line,
            mode === 'outlined' ? styles.outline : styles.underline,
            mode === 'outlined' && focused && styles.thick,
            { borderColor: rounded && !focused ? 'transparent' : lineColor },
          ]}
        />
        {left}
        {render({
          'aria-label': label ?? placeholder,
          'aria-disabled': disabled,
          editable: !disabled,
          placeholder: !label || labelAbove || raised ? placeholder : undefined,
          placeholderTextColor: colors.placeholder,
          ...(error && { 'aria-invalid': true }),
          ...(input.keyboardType === 'email-address' && emailKeyboard),
          ...input,
          onChange: (event) => {
            caret.onChange(event);
            input.onChange?.(event);
          },
          onSelectionChange: (event) => {
            caret.onSelectionChange(event);
            input.onSelectionChange?.(event);
          },
          onFocus: (event) => {
            setFocused(true);
            onFocus?.(event);
          },
          onBlur: (event) => {
            setFocused(false);
            onBlur?.(event);
          },
          style: [
            styles.input,
            input.multiline && styles.multiline,
            { color: disabled ? colors.placeholder : colors.text },
          ],
        })}
        {typeof right === 'function' ? right(focused) : right}
        {label && !labelAbove && raised ? (
          <BorderLabel label={label} color={labelColor} background={StyleSheet.flatten(box).backgroundColor} />
        ) : null}
        {label && !labelAbove && !raised ? (
          <View style={styles.resting}>
            <Text aria-hidden numberOfLines={1} size={16} customColor={labelColor}>
              {label}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  withLabel: { paddingTop: 6 },
  box: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderRadius: 4 },
  dense: { minHeight: 44 },
  line: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 4, pointerEvents: 'none' },
  outline: { borderWidth: 1 },
  thick: { borderWidth: 2 },
  underline: { borderBottomWidth: 1, borderRadius: 0 },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: fontFamily(),
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multiline: { paddingVertical: 14, textAlignVertical: 'top' },
  resting: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 12,
    right: 12,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
