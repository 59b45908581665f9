import { useState } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { useFaultInSight } from '../foundation/sight';
import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { Mark } from './Mark';

export type CheckboxProps = ViewProps & {
  text: string;
  /** what screen readers say in place of the text, where a link beside it ends the sentence */
  spoken?: string;
  isChecked?: boolean;
  /** called after the box has flipped its own mark */
  onPress?: () => void;
  /** a press leaves the mark alone: the caller sets it through `isChecked` */
  ignoreDefaultChecking?: boolean;
  /** true when the fault is told elsewhere */
  error?: string | boolean;
  disabled?: boolean;
  textSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  customStyle?: StyleProp<ViewStyle>;
};

export function Checkbox({
  text,
  spoken,
  isChecked = false,
  onPress,
  ignoreDefaultChecking = false,
  error,
  disabled = false,
  textSize = 14,
  labelStyle,
  customStyle,
  style,
  ...box
}: CheckboxProps) {
  const { colors } = useTheme();
  const [given, setGiven] = useState(isChecked);
  const [checked, setChecked] = useState(isChecked);
  if (given !== isChecked) {
    setGiven(isChecked);
    setChecked(isChecked);
  }

  const press = () => {
    if (!ignoreDefaultChecking) setChecked(!checked);
    onPress?.();
  };
  const isTold = typeof error === 'string' && error !== '';
  const fault = useFaultInSight(isTold);
  const color = disabled ? colors.GRAY_TRANSPARENT : error ? colors.RED_MID : colors.GRAY_DARK;
  return (
    <View style={[styles.full, style]} {...box}>
      <Pressable
        ref={fault}
        role="checkbox"
        aria-label={spoken}
        aria-checked={checked}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={press}
        style={[styles.row, customStyle]}
      >
        <Mark
          kind="checkbox"
          checked={checked}
          disabled={disabled && !error}
          uncheckedColor={error ? colors.RED_MID : undefined}
        />
        <Text size={textSize || 14} lineHeight={21} customColor={color} style={[styles.label, labelStyle]}>
          {text}
        </Text>
      </Pressable>
      {isTold ? (
        <Text before={spoken ?? text} size={12} color="RED_MID" aria-live="polite" style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  full: { width: '100%' },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 4 },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 0, textAlign: 'left' },
  error: { marginTop: -6, marginLeft: 40, pointerEvents: 'none' },
});
