import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useFaultInSight } from '../foundation/sight';
import { Text, wordsOf } from '../foundation/Text';

export type HelperTextProps = {
  children?: ReactNode;
  error?: boolean;
  /** What the field is called; screen readers say it before the error. */
  field?: string;
  /** shows the line without an error too */
  alwaysShow?: boolean;
  paddingLeft?: number;
  marginBottom?: number;
};

/** The hint or the error under a field. A step with a `useFaultFinder` leads the member to the error. */
export function HelperText({
  children,
  error = false,
  field,
  alwaysShow = false,
  paddingLeft = 12,
  marginBottom = 0,
}: HelperTextProps) {
  const fault = useFaultInSight(error);
  if (!error && !alwaysShow) return null;
  const isNamed = error && !!field;
  return (
    <View ref={fault} accessible style={{ paddingLeft, marginBottom }}>
      <Text
        aria-live={error ? 'polite' : undefined}
        size={12}
        color={error ? 'RED_MID' : 'GRAY_PLACEHOLDER'}
        spoken={isNamed ? `${field}: ${wordsOf(children)}` : undefined}
      >
        {isNamed && Platform.OS === 'web' ? <Text style={styles.unseen}>{field}: </Text> : null}
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
