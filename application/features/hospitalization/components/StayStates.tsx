import { StyleSheet, View } from 'react-native';

import type { PictureFile } from '@/assets/picture';
import { t, type TextKey } from '@/core/translations';
import { Button, EmptyState, FeedbackRequestError, Picture, Skeleton, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

export function FailedToFetchFeedback({ title, onRetry }: { title?: TextKey; onRetry: () => void }) {
  return (
    <FeedbackRequestError
      noMarginTop
      title={t(title ?? 'MY_HOSPITALIZATION.FEEDBACK_REQUEST_ERROR.TITLE')}
      subtitle={t('MY_HOSPITALIZATION.FEEDBACK_REQUEST_ERROR.SUBTITLE')}
      onRetry={onRetry}
    />
  );
}

export interface EmptyStay {
  title: TextKey;
  description: TextKey;
  picture: PictureFile;
}

/** The hospital has written down nothing of this kind. */
export function DefaultEmptyState({ title, description, picture }: EmptyStay) {
  return (
    <View style={styles.empty}>
      <Picture image={picture} alt="" />
      <Text role="heading" size={20} bold weight={600} color="GRAY_DARK" center>
        {t(title)}
      </Text>
      <Text size={16} lineHeight={24} color="GRAY_DARK" center>
        {t(description)}
      </Text>
      <Button mode="contained" onPress={goBack}>
        {t('COMMON.NO_AND_BACK')}
      </Button>
    </View>
  );
}

export function DefaultSearchEmptyState({ onClearFilters }: { onClearFilters: () => void }) {
  return (
    <EmptyState
      description={t('MY_HOSPITALIZATION.EMPTY_STATE.NO_SEARCH')}
      titleButton={t('COMMON.CLEAR_FILTERS')}
      buttonAction={onClearFilters}
    />
  );
}

export function SkeletonLoading({ height = 150 }: { height?: number }) {
  return (
    <View style={styles.loading}>
      {[0, 1, 2].map((block) => (
        <Skeleton key={block} rounded infinite radius={8} width="100%" height={height} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 16, paddingTop: 24 },
  loading: { gap: 12, padding: 16 },
});
