import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Skeleton } from '@/design-system';

interface Props {
  /** The member waits for what is on file. */
  isLoading: boolean;
  children: ReactNode;
}

/**
 * A form that begins with what is on file; without it the member types everything. Once it shows it stays, because what
 * they have typed would be lost.
 */
export function FormOnFile({ isLoading, children }: Props) {
  const [isShown, setIsShown] = useState(false);
  if (!isShown && !isLoading) setIsShown(true);
  if (isShown) return children;
  return (
    <View aria-busy aria-label={t('COMMON.LOADING')} style={{ gap: 16 }}>
      <Skeleton width="100%" height={56} rounded infinite />
      <Skeleton width="100%" height={36} rounded infinite />
    </View>
  );
}
