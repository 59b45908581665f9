import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Portal as Teleport } from 'react-native-teleport';

/** Draws its content above every screen, with the context of the place it is written in. Touches beside it pass through. */
export function Portal({ children }: { children: ReactNode }) {
  return (
    <Teleport hostName="overlay">
      <View style={[StyleSheet.absoluteFill, styles.layer]}>{children}</View>
    </Teleport>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 0, pointerEvents: 'box-none' },
});
