import { View } from 'react-native';

import { t } from '@/core/translations';

import { Loading } from '../foundation/Loading';
import { Text } from '../foundation/Text';
import { createStyles } from '../theme';

/** Covers its parent while something runs. */
export function LoadingOverlapping({ text }: { text?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.layer}>
      <Loading variation="secondary" />
      <Text aria-live="polite" size={16} center color="PRIMARY_MAIN">
        {text || t('COMMON.LOADING')}
      </Text>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  layer: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 1,
    alignItems: 'center',
    gap: 16,
    padding: 64,
    backgroundColor: colors.PRIMARY,
  },
}));
