import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../foundation/Text';

/** One or two fields under their caption, which their own names make needless for screen readers. */
export function Labelled({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text aria-hidden bold weight={600} size={16}>
        {label}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: 4 } });
