import { Pressable } from 'react-native';

import { createStyles, useTheme } from '../theme';
import { useWholeName } from './About';
import Icon from './Icon';
import { Spinner } from './Spinner';
import { Text } from './Text';

/** Opens or saves a paper that belongs to the card around it. */
export function PaperBox({ text, loading, onPress }: { text: string; loading: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={useWholeName(text)}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      <Text size={16} lineHeight={24} color="PRIMARY_TEXT" wrap>
        {text}
      </Text>
      {loading ? <Spinner size={24} /> : <Icon name="download" size={24} color={colors.PRIMARY} />}
    </Pressable>
  );
}

const useStyles = createStyles((colors) => ({
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.GRAY_DISABLED,
    backgroundColor: colors.GRAY_10,
  },
  pressed: { opacity: 0.6 },
}));
