import { useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions } from 'react-native';

import { ScrollViewContainer } from '../foundation/LayoutStyles';
import { Overlay, type OverlayProps } from '../overlay/Overlay';
import { useProgress } from '../overlay/useProgress';

type FullScreenProps = Pick<OverlayProps, 'label' | 'onRequestClose' | 'testID'> & {
  visible: boolean;
  children: ReactNode;
};

/** Covers the screen with its content, which slides up from the bottom. Nothing of it is mounted while it is closed. */
export function FullScreen({ visible, onRequestClose, children, ...overlay }: FullScreenProps) {
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);
  return mounted ? (
    <Overlay {...overlay} active={visible} onRequestClose={onRequestClose}>
      <Sliding visible={visible} onGone={() => setMounted(false)}>
        {children}
      </Sliding>
    </Overlay>
  ) : null;
}

function Sliding({ visible, onGone, children }: { visible: boolean; onGone: () => void; children: ReactNode }) {
  const { height } = useWindowDimensions();
  const [isThere, setIsThere] = useState(false);
  const progress = useProgress(visible, { opening: 250, onEnd: (shown) => (shown ? setIsThere(true) : onGone()) });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View style={[styles.fill, !isThere && styles.coming, { transform: [{ translateY }] }]}>
      <ScrollViewContainer>{children}</ScrollViewContainer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // In a browser a row that moves on under a press loses it, and the list would stay open.
  coming: Platform.OS === 'web' ? { pointerEvents: 'none' } : {},
});
