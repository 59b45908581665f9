import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal as Teleport } from 'react-native-teleport';

import { WithWindowInsets } from './WindowInsets';

/**
 * Lets its content float over every screen and under every dialog, with the context of the place it is
 * written in. Touches beside it pass through.
 */
export function Portal({ children }: { children: ReactNode }) {
  return (
    <Teleport hostName="floating">
      <View style={[StyleSheet.absoluteFill, styles.layer]}>
        <WithWindowInsets>{children}</WithWindowInsets>
      </View>
    </Teleport>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 0, pointerEvents: 'box-none' },
});
