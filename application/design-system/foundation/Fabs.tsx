import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';

import { createStyles, useTheme } from '../theme';
import { Button, type ButtonProps } from './Button';
import Icon, { type IconName } from './Icon';
import { Text } from './Text';
import './texts';
import { TouchReach } from './TouchReach';

const hintTime = 10_000;

/** A wide button over the bottom of the content. */
export function GeneralFab({ title, ...others }: Omit<ButtonProps, 'children'> & { title: string }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.centred, { bottom: bottom || 16 }]}>
      <Button {...others}>{title}</Button>
    </View>
  );
}

interface RoundFabProps extends Omit<PressableProps, 'children' | 'style'> {
  icon: IconName;
  label: string;
  style?: StyleProp<ViewStyle>;
}

function RoundFab({ icon, label, style, ...others }: RoundFabProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      style={({ pressed }) => [styles.round, { backgroundColor: colors.PRIMARY }, pressed && styles.pressed, style]}
      {...others}
    >
      <TouchReach />
      <Icon name={icon} color={colors.WHITE} />
    </Pressable>
  );
}

interface ScrollFabProps extends Omit<PressableProps, 'children' | 'style'> {
  /** Keeps clear of the wide button. */
  isRaised?: boolean;
}

export function ScrollFab({ isRaised = false, ...props }: ScrollFabProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <RoundFab
      icon="arrow-up-filled"
      label={t('LAYOUT.SCROLL_TO_TOP')}
      style={{ right: 8, bottom: (Platform.OS === 'ios' ? 0 : bottom) + (isRaised ? 80 : 0) }}
      {...props}
    />
  );
}

/** Says what it is for during the first ten seconds of each visit. */
export function ReportBugFab({ onPress }: { onPress: () => void }) {
  const [visible, setVisible] = useState(true);
  const hint = useHintStyles();
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setVisible(false), hintTime);
      return () => {
        clearTimeout(timer);
        setVisible(true);
      };
    }, []),
  );
  return (
    <>
      {visible && (
        <View aria-hidden style={hint.bubble}>
          <Text size={12} color="WHITE">
            {t('COMMON.REPORT_BUG')}
          </Text>
          <View style={hint.caret} />
        </View>
      )}
      <RoundFab
        icon="bug-report-filled"
        label={t('COMMON.REPORT_BUG')}
        style={{ left: 8, bottom: 0 }}
        onPress={onPress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  centred: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'box-none' },
  round: {
    position: 'absolute',
    width: 42,
    height: 42,
    margin: 16,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    // The white ring tells it from blue buttons beneath.
    boxShadow: '0 0 0 2px #FFFFFF, 0 2px 8px 2px rgba(0, 0, 0, 0.3)',
  },
  pressed: { opacity: 0.7 },
});

const useHintStyles = createStyles((colors) => ({
  bubble: {
    position: 'absolute',
    left: 5,
    bottom: 66,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.GRAY_PLACEHOLDER,
  },
  caret: {
    position: 'absolute',
    bottom: -6,
    alignSelf: 'center',
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopColor: colors.GRAY_PLACEHOLDER,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
}));
