import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/translations';

import CustomCard from '../foundation/CustomCard';
import Icon, { type IconName } from '../foundation/Icon';
import { Spinner } from '../foundation/Spinner';
import { Text } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { useTheme } from '../theme';
import { ThemedIcon } from './ThemedIcon';

export interface CardListItemProps {
  text: string;
  onPress?: () => void;
  disablePress?: boolean;
  icon?: IconName;
  iconSize?: number;
  rightText?: string;
  customEndIcon?: IconName;
  loading?: boolean;
  verticalPadding?: number;
  small?: boolean;
  textFullWidth?: boolean;
  showLearnMore?: boolean;
  onPressLearnMore?: () => void;
  testID?: string;
  style?: ViewStyle;
  /** Lies beneath the row. */
  children?: ReactNode;
}

/** A row of a list, as a card. */
export function CardListItem({
  text,
  onPress,
  disablePress = false,
  icon,
  iconSize,
  rightText,
  customEndIcon = 'arrow-right',
  loading = false,
  verticalPadding,
  small = true,
  textFullWidth = true,
  showLearnMore = false,
  onPressLearnMore,
  testID,
  style,
  children,
}: CardListItemProps) {
  const { colors } = useTheme();
  const label = (
    <Text color="GRAY_DARK" size={small ? 14 : 16}>
      {text}
    </Text>
  );
  const end = loading ? (
    <View style={styles.spinner}>
      <Spinner size={24} />
    </View>
  ) : rightText ? (
    <Text size={14} weight={600}>
      {rightText}
    </Text>
  ) : (
    <Icon name={customEndIcon} size={24} color={colors.PRIMARY} />
  );
  // Beside it, large letters would break the words of the text.
  const isLarge = useLargeLetters();
  const isEndBelow = isLarge && !!rightText && !loading && !showLearnMore;
  const press = disablePress ? undefined : onPress;
  // A control may not hold another one: beside the second press, the end of the row stands for the card.
  const untold = showLearnMore && ({ role: 'none', accessible: false, tabIndex: -1 } as const);
  return (
    <CustomCard onPress={press} style={[styles.card, style]} testID={testID} {...untold}>
      {children}
      <View style={[styles.row, { paddingVertical: verticalPadding || 16, minHeight: small ? undefined : 78 }]}>
        {icon && <ThemedIcon name={icon} size={18} iconSize={iconSize} style={!isLarge && styles.icon} />}
        <View style={[styles.text, !isLarge && styles.apart, textFullWidth && styles.wide]}>
          {showLearnMore ? (
            <Pressable
              role="button"
              onPress={onPressLearnMore}
              style={({ pressed }) => [styles.learnMore, pressed && { opacity: 0.7 }]}
            >
              {label}
              <Text size={14} color="GRAY_SECONDARY" weight={600} textDecoration="underline">
                {t('COMMON.LEARN_MORE')}
              </Text>
            </Pressable>
          ) : (
            label
          )}
          {isEndBelow && end}
        </View>
        {isEndBelow ? null : showLearnMore && press ? (
          <Pressable role="button" aria-label={[rightText, text].filter(Boolean).join(', ')} onPress={press}>
            <TouchReach />
            {end}
          </Pressable>
        ) : (
          end
        )}
      </View>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 16 },
  icon: { marginRight: 8 },
  text: { flexShrink: 1 },
  apart: { paddingRight: 8 },
  wide: { flexGrow: 1 },
  // No wider than its words: the rest of the card chooses.
  learnMore: { alignSelf: 'flex-start', margin: -16, marginRight: 0, padding: 16, flexShrink: 1 },
  spinner: { marginRight: 8 },
});
