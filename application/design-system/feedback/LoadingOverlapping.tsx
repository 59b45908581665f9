import { View } from 'react-native';

import { t } from '@/core/translations';

import { Loading } from '../foundation/Loading';
import { createStyles } from '../theme';

/** Covers its parent while something runs. */
export function LoadingOverlapping({ text }: { text?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.layer}>
      <Loading variation="secondary" text={text || t('COMMON.LOADING')} textSize={16} />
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
    padding: 64,
    backgroundColor: colors.PRIMARY,
  },
}));
