import { StyleSheet, View } from 'react-native';

import { InfiniteListLoading } from '../display';
import { FeedbackRequestError } from './FeedbackRequestError';

interface Props {
  isLoadingMore?: boolean;
  isError: boolean;
  loadMore?: () => void;
}

/** Under a list that comes page by page: the next page is on its way, or failed. What is there stays. */
export function NextPage({ isLoadingMore, isError, loadMore }: Props) {
  if (isLoadingMore) return <InfiniteListLoading />;
  return isError && loadMore ? (
    <View style={styles.failure}>
      <FeedbackRequestError noMarginTop onRetry={loadMore} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({ failure: { paddingVertical: 16 } });
