import { useEffect, useState } from 'react';
import { Animated, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Portal } from 'react-native-teleport';

import { Alert } from '../display/Alert';
import type { IconName } from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { useProgress } from '../overlay/useProgress';
import { useTheme, type ThemeColor } from '../theme';

const kinds = {
  error: ['errored', 'RED_ERROR_TEXT', undefined],
  info: ['info', 'SHADES_LIGTH', undefined],
  success: ['success', 'GREEN_DARK', 'check-circle-outline-filled'],
} as const satisfies Record<string, [string, ThemeColor, IconName | undefined]>;

export interface AlertInfoProps {
  type?: keyof typeof kinds;
  title: string;
  description?: string;
  /** milliseconds */
  duration?: number;
  /** called once it is gone: whoever draws it takes it away */
  onHideCallback?: () => void;
}

/** A notice that floats above everything for a while, drawers included. Give each one a `key` of its own. */
export function AlertInfo({ type = 'info', title, description, duration = 3000, onHideCallback }: AlertInfoProps) {
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  const progress = useProgress(isShown, {
    opening: 0,
    closing: 250,
    onEnd: (shown) => !shown && onHideCallback?.(),
  });
  const [look, color, icon] = kinds[type];
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-8, 0] });
  const inset = Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : top;
  return (
    <Portal hostName="toast">
      <View style={[styles.area, { top: inset + 8 }]}>
        <Animated.View
          style={[styles.box, { backgroundColor: colors.WHITE, opacity: progress, transform: [{ translateY }] }]}
        >
          <Alert removeMarginTop bold role="alert" type={look} customIcon={icon} text={title}>
            {description ? (
              <Text aria-live="polite" size={14} color={color}>
                {description}
              </Text>
            ) : null}
          </Alert>
        </Animated.View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  // touches pass to what lies beneath
  area: { position: 'absolute', left: 16, right: 16, zIndex: 50, pointerEvents: 'none' },
  box: { borderRadius: 8, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
});
