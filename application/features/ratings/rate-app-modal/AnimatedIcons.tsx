import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/translations';
import { DialogIcon, Text, useProgress } from '@/design-system';

interface AnimatedIconsProps {
  /** Whether the member does not like the app; nothing while no choice is made. */
  isNotLiking?: boolean;
  onChoose: (isNotLiking: boolean) => void;
}

/** Thumbs up and thumbs down. The one chosen moves to the middle, the other fades. */
export function AnimatedIcons({ isNotLiking, onChoose }: AnimatedIconsProps) {
  return (
    <View style={styles.row}>
      <Choice isChosen={isNotLiking === false} isOther={isNotLiking === true} onPress={() => onChoose(false)} />
      <Choice isDown isChosen={isNotLiking === true} isOther={isNotLiking === false} onPress={() => onChoose(true)} />
    </View>
  );
}

interface ChoiceProps {
  isDown?: boolean;
  isChosen: boolean;
  isOther: boolean;
  onPress: () => void;
}

function Choice({ isDown = false, isChosen, isOther, onPress }: ChoiceProps) {
  const { width } = useWindowDimensions();
  const way = (width / 4 - 24) * (isDown ? -1 : 1);
  const moved = useProgress(isChosen, { opening: 250 });
  const faded = useProgress(isOther, { opening: 250 });
  const style = {
    opacity: faded.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [{ translateX: moved.interpolate({ inputRange: [0, 1], outputRange: [0, way] }) }],
  };
  return (
    <Animated.View aria-hidden={isOther} style={[styles.half, style]}>
      <Pressable role="button" disabled={isChosen || isOther} onPress={onPress} style={styles.choice}>
        <DialogIcon
          type={isDown ? 'errored' : 'info'}
          icon={isDown ? 'thumb-down-filled' : 'thumb-up-filled'}
          outlined={!isChosen}
        />
        <Text size={16} center color={isChosen ? (isDown ? 'RED_TEXT' : 'primaryDark') : 'GRAY_TEXT'}>
          {t(isDown ? 'COMPONENTS.RATE_APP_MODAL.NOT_LIKING' : 'COMPONENTS.RATE_APP_MODAL.LIKING')}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  choice: { alignItems: 'center', gap: 8, padding: 8 },
});
