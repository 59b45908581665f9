import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Icon, useTheme, type IconName, type ThemeColor } from '@/design-system';

import { ScaleEnds } from '../ScaleEnds';

export type FeedbackMode = 'default' | 'negative' | 'positive';

const faces: [icon: IconName, color: ThemeColor, chosen: ThemeColor][] = [
  ['emoticon-angry-outline', 'ERROR_DARK', 'RED_MID'],
  ['emoticon-sad-outline', 'ORANGE_60', 'ORANGE_40'],
  ['emoticon-neutral-outline', 'GRAY_700', 'GRAY_SCALE_600'],
  ['emoticon-happy-outline', 'PRIMARY', 'PRIMARY'],
  ['emoticon-outline', 'GREEN_MID', 'GREEN_MID'],
];

interface SatisfactionIndicatorProps {
  selectedEmoji?: number;
  setSelectedEmoji: (score: number) => void;
  setFeedbackMode?: (mode: FeedbackMode) => void;
}

/** Five faces, from very unsatisfied to very satisfied. */
export function SatisfactionIndicator({
  selectedEmoji,
  setSelectedEmoji,
  setFeedbackMode,
}: SatisfactionIndicatorProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.scale}>
      <View role="radiogroup" aria-label={t('RATE_APP.SCALE')} style={styles.row}>
        {faces.map(([icon, color, chosenColor], index) => {
          const score = index + 1;
          const isChosen = score === selectedEmoji;
          return (
            <Pressable
              key={icon}
              role="radio"
              aria-checked={isChosen}
              aria-label={t('RATE_APP.SCORE', { score })}
              onPress={() => {
                if (isChosen) return;
                setSelectedEmoji(score);
                setFeedbackMode?.(score < 4 ? 'negative' : 'positive');
              }}
              style={({ pressed }) => [
                styles.face,
                { backgroundColor: isChosen ? colors[chosenColor] : colors.PRIMARY_20 },
                pressed && styles.pressed,
              ]}
            >
              <Icon name={icon} size={24} color={isChosen ? colors.WHITE : colors[color]} />
            </Pressable>
          );
        })}
      </View>
      <ScaleEnds />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { gap: 8 },
  // No gap: on the home's card, five faces leave little room at 320 points.
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  face: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  pressed: { opacity: 0.7 },
});
