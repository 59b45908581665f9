import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

/** One or two fields under their caption. */
export function Labelled({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text bold weight={600} size={16}>
        {label}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: 4 } });
