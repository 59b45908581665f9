import { StyleSheet, View } from 'react-native';

import { Images } from '@/assets/images';
import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
import { Picture } from '../foundation/Picture';
import { Text } from '../foundation/Text';
import { useTheme } from '../theme';

export type SearchEmptyStateProps = { buttonAction: () => void; description?: string };

/** What a search that found nothing shows. */
export function SearchEmptyState({ buttonAction, description }: SearchEmptyStateProps) {
  const { colors } = useTheme();
  return (
    <View aria-live="polite" style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <Text size={20} bold weight={600} color="GRAY_DARK">
        {t('COMMON.RESULTS_NOT_FOUND')}
      </Text>
      {description ? <Text color="GRAY_DARK">{description}</Text> : null}
      <Button mode="outlined" onPress={buttonAction}>
        {t('COMMON.CLEAR_SEARCH')}
      </Button>
      <Picture image={Images.emptyState} alt="" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 24, borderRadius: 8 },
  picture: { alignSelf: 'center' },
});
