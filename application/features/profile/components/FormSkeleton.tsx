import { View } from 'react-native';

import { t } from '@/core/translations';
import { Skeleton } from '@/design-system';

/** Holds the place of a form whose values are still loading. */
export const FormSkeleton = () => (
  <View aria-busy aria-label={t('COMMON.LOADING')} style={{ gap: 16 }}>
    <Skeleton width="100%" height={56} rounded infinite />
    <Skeleton width="100%" height={36} rounded infinite />
  </View>
);
