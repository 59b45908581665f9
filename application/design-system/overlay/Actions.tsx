import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '../foundation/Button';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { Row, type RowProps } from './Row';

/** Buttons side by side; one above the other where large letters need the width. */
export function ActionsRow({ style, ...others }: RowProps) {
  const stacked = useLargeLetters();
  return <Row contentPosition="space-between" gap={8} style={[stacked && styles.stacked, style]} {...others} />;
}

/** A button that takes an equal share of such a row. */
export function ActionButton({ style, contentStyle, ...others }: ButtonProps) {
  const stacked = useLargeLetters();
  return <Button style={[!stacked && styles.share, style]} contentStyle={[styles.content, contentStyle]} {...others} />;
}

const styles = StyleSheet.create({
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  share: { flex: 1 },
  // half a dialog is narrow for a label with its icon
  content: { paddingHorizontal: 8 },
});
