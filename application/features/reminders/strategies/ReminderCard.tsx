import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button, CustomCard, Text, ThemedIcon, wordsOf } from '@/design-system';

import { REMINDER_CONSTANTS, type ReminderVariant } from './variants';

interface ReminderCardProps {
  children: ReactNode;
  variant: ReminderVariant;
  moreThanOneReminder: boolean;
  button?: { label: string; onPress?: () => void; mode?: 'outlined' | 'text' };
  /** As high on iOS as one of several, also when it is alone. */
  isHighOnIos?: boolean;
  /** Called when the card itself is pressed. Most cards have only a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The text of a reminder beside its sign, and below them what can be done about it. */
export function ReminderCard({
  children,
  variant: { icon, theme },
  moreThanOneReminder,
  button,
  isHighOnIos = false,
  onPress,
  style,
}: ReminderCardProps) {
  const isHigh = moreThanOneReminder || (isHighOnIos && Platform.OS === 'ios');
  return (
    <CustomCard about={wordsOf(children)} onPress={onPress} style={[styles.card, isHigh && styles.high, style]}>
      <View style={styles.row}>
        <Text size={16} lineHeight={24} color="GRAY_DARK" style={styles.text}>
          {children}
        </Text>
        <ThemedIcon name={icon} themeStyle={theme} iconSize={24} />
      </View>
      {button?.onPress && (
        <Button
          mode={button.mode ?? 'outlined'}
          edge={button.mode === 'text' ? 'right' : undefined}
          onPress={button.onPress}
          style={button.mode === 'text' && styles.atEnd}
        >
          {button.label}
        </Button>
      )}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, justifyContent: 'space-between' },
  // Large letters may need more.
  high: { flex: 1, minHeight: REMINDER_CONSTANTS.CARD_HEIGHT },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1 },
  atEnd: { alignSelf: 'flex-end' },
});
