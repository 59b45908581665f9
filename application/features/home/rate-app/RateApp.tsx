/*
 * Draws a card with a question and a row of faces, and leads to the rating screen as soon as one
 * is pressed. The chosen score is kept here just to mark the face, and travels to the next screen
 * as a parameter.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Text } from '@/design-system';
import { SatisfactionIndicator } from '@/features/ratings';
import { goTo } from '@/navigation/moves';
import { Navigators, RatingAppScreens } from '@/navigation/names';

/** Asks what the member thinks of the app; the face pressed opens the rating. */
export function RateApp() {
  const styles = useStyles();
  const [score, setScore] = useState<number>();
  // Clears the mark on each focus, so a member who comes back finds no face chosen. The memoised
  // callback keeps the effect from running again when the score changes, which would wipe the mark
  // at once.
  useFocusEffect(useCallback(() => setScore(undefined), []));
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <Text role="heading" size={18} bold center color="GRAY_TEXT">
          {t('RATE_APP.YOUR_OPINION.APP')}
        </Text>
        <SatisfactionIndicator
          selectedEmoji={score}
          setSelectedEmoji={(selectedScore) => {
            setScore(selectedScore);
            // Passes the pressed score itself, because the state set just before isn't readable
            // until the next render.
            goTo(Navigators.RATING_APP_NAVIGATOR, RatingAppScreens.RATING_APP, {
              rateLastAppointment: true,
              selectedScore,
            });
          }}
        />
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  place: { paddingHorizontal: 16 },
  card: {
    minHeight: 185,
    justifyContent: 'center',
    gap: 24,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.GRAY_BORDER,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
}));
