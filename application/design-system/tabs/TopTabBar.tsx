/*
 * Draws the row of tab buttons and each button in it, without knowing about navigation: the parent
 * says which tab is open and what a press does. Both parts take their styles from one
 * theme-dependent sheet.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { createStyles, useTheme } from '../theme';

/** Large letters find their room below each other. */
export function TopTabBar({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // `useLargeLetters` stands first in its condition, so it runs on every render, as a hook must.
  // `column` comes after `bar` and overrides its direction.
  return (
    <View role="tablist" style={[styles.bar, useLargeLetters() && styles.column]}>
      {children}
    </View>
  );
}

type TopTabProps = { title: string; icon?: IconName; isOpen: boolean; onPress: () => void };

export function TopTab({ title, icon, isOpen, onPress }: TopTabProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  // Icon and title share this colour, so they change together when the tab opens.
  const color = isOpen ? colors.PRIMARY : colors.GRAY_PLACEHOLDER;
  return (
    <Pressable
      role="tab"
      aria-selected={isOpen}
      onPress={onPress}
      style={({ pressed }) => [styles.tab, isOpen && styles.open, pressed && styles.pressed]}
    >
      {icon && <Icon name={icon} size={24} color={color} />}
      <Text size={14} weight={600} center wrap customColor={color}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * Every tab has a bottom border of 2 points, transparent until `open` colours it. Without it the
 * content would shift when a tab opens.
 */
const useStyles = createStyles((colors) => ({
  bar: {
    flexDirection: 'row',
    backgroundColor: colors.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: colors.DIVIDER_BG,
  },
  column: { flexDirection: 'column' },
  tab: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  open: { borderBottomColor: colors.PRIMARY },
  pressed: { opacity: 0.7 },
}));
