import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, TextInput, View, type GestureResponderEvent } from 'react-native';

import { t } from '@/core/translations';
import { Mask } from '@/core/utils';

import { leadReader } from '../foundation/leadReader';
import { Text } from '../foundation/Text';
import { useTheme } from '../theme';

export const VerificationCodeStates = { EXPIRED: 'expired', INCORRECT: 'incorrect', PENDING: 'pending' } as const;
export type VerificationCodeStates = (typeof VerificationCodeStates)[keyof typeof VerificationCodeStates];

/** The code in what was typed, filled in or pasted: a message names other numbers beside it, and part of it may stand there already. */
function codeIn(text: string, before: string, length: number) {
  const added = text.startsWith(before) ? text.slice(before.length) : text;
  const whole = added.match(/\d+/g)?.find((digits) => digits.length === length);
  return whole ?? Mask.numbers(text).slice(0, length);
}

export interface CodeInputProps {
  cellCount: number;
  inputValue: string;
  setInputValue: (code: string) => void;
  codeStatus: VerificationCodeStates;
  /** Receives each change in place of `setInputValue`. */
  customChangeText?: (code: string) => void;
}

/** A cell for each digit. One invisible text field lies over them, so that a code can be pasted or filled in by the phone. */
export function CodeInput({
  cellCount,
  inputValue,
  setInputValue,
  codeStatus,
  customChangeText = setInputValue,
}: CodeInputProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  const isWrong = codeStatus !== VerificationCodeStates.PENDING;
  useEffect(() => (isWrong ? leadReader(input.current) : undefined), [isWrong]);
  const next = Math.min(inputValue.length, cellCount - 1);

  // Whoever types on after a wrong code begins anew; phones tell of the next key before the field is empty.
  const refused = useRef('');
  const change = (text: string) => {
    if (isWrong) refused.current = inputValue;
    const isNew = refused.current.length === cellCount && text.length > cellCount && text.startsWith(refused.current);
    const code = codeIn(isNew ? text.slice(cellCount) : text, isNew ? '' : inputValue, cellCount);
    // One key too many would send the same code once more.
    if (code !== inputValue) customChangeText(code);
    if (code.length === cellCount) input.current?.blur();
  };
  // A touched cell is typed anew, and those after it.
  const cut = ({ nativeEvent }: GestureResponderEvent) => {
    const cell = width ? Math.floor((nativeEvent.locationX / width) * cellCount) : cellCount;
    if (cell < inputValue.length) customChangeText(inputValue.slice(0, cell));
    return false;
  };

  return (
    <View
      style={styles.cells}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponderCapture={cut}
    >
      {Array.from({ length: cellCount }, (_, at) => (
        <Cell key={at} isFocused={isFocused && at === next} codeStatus={codeStatus} digit={inputValue[at]} />
      ))}
      <TextInput
        ref={input}
        aria-label={t('VERIFICATION_CODE.SECURITY_CODE')}
        aria-invalid={isWrong}
        value={inputValue}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        selectionColor="transparent"
        style={styles.input}
      />
    </View>
  );
}

interface CellProps {
  isFocused: boolean;
  codeStatus: VerificationCodeStates;
  digit?: string;
}

function Cell({ isFocused, codeStatus, digit }: CellProps) {
  const { colors } = useTheme();
  const isWrong = codeStatus !== VerificationCodeStates.PENDING;
  const border = isWrong
    ? { borderWidth: 1, borderColor: colors.RED_MID }
    : isFocused
      ? { borderWidth: 2, borderColor: colors.PRIMARY }
      : { borderWidth: 1, borderColor: colors.GRAY_CHIP_ICON };
  return (
    <View aria-hidden style={[styles.cell, border]}>
      {digit ? (
        <Text size={24} color="PRIMARY_TEXT" maxFontSizeMultiplier={1.4}>
          {digit}
        </Text>
      ) : (
        isFocused && <Cursor />
      )}
    </View>
  );
}

function Cursor() {
  const { colors } = useTheme();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 120, delay: 400, useNativeDriver: Platform.OS !== 'web' });
    const blinking = Animated.loop(Animated.sequence([to(0), to(1)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[styles.cursor, { opacity, backgroundColor: colors.PRIMARY }]} />;
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', justifyContent: 'space-between', gap: 4, maxWidth: 400 },
  cell: { width: 40, height: 56, flexShrink: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  cursor: { width: 2, height: 28 },
  // Seen by nobody, yet not see-through as a whole: iOS gives touches to no such view.
  input: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    padding: 0,
    color: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
