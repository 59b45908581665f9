import { StyleSheet, View } from 'react-native';

import { Spinner } from '../foundation/Spinner';
import { useWaitSaid } from '../foundation/waits';
import { useTheme } from '../theme';

/** Under a list while its next page comes. */
export function InfiniteListLoading({ size = 32 }: { size?: number }) {
  const { colors } = useTheme();
  useWaitSaid();
  return (
    <View style={styles.loading}>
      <Spinner size={size} color={colors.PRIMARY} />
    </View>
  );
}

const styles = StyleSheet.create({ loading: { marginVertical: 16, alignItems: 'center' } });
