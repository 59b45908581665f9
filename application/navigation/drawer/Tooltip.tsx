import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { appWidth, Text, useProgress, useTheme } from '@/design-system';

/** A dark bubble below its parent's right end. Its arrow points at what the parent shows there. */
export function Tooltip({ visible, text }: { visible: boolean; text: string }) {
  const { colors } = useTheme();
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);
  const opacity = useProgress(visible, { opening: 200, closing: 150, onEnd: setIsDrawn });
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <View style={[styles.arrow, { borderBottomColor: colors.SNACK_BAR }]} />
      <View style={[styles.bubble, { backgroundColor: colors.SNACK_BAR }]}>
        <Text aria-live="polite" size={14} lineHeight={20} color="WHITE">
          {text}
        </Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 24, right: -6, zIndex: 9999, pointerEvents: 'none' },
  arrow: {
    alignSelf: 'flex-end',
    marginRight: 12,
    borderBottomWidth: 8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  bubble: { width: Math.min(280, appWidth - 80), padding: 12, borderRadius: 8 },
});
