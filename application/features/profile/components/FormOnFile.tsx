import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, Skeleton, useWaiting } from '@/design-system';

interface Props {
  /** What is on file is being asked for. */
  isLoading: boolean;
  /** It didn't come: that is not the same as none. */
  isUnread: boolean;
  retry: () => void;
  children: ReactNode;
}

/**
 * A form that begins with what is on file. Nobody waits for that longer than ten seconds: without it the member types
 * everything. Once the form shows it stays, because what they have typed would be lost.
 */
export function FormOnFile({ isLoading, isUnread, retry, children }: Props) {
  const isWaiting = useWaiting(isLoading, 10_000);
  const [isShown, setIsShown] = useState(false);
  if (!isShown && !isWaiting) setIsShown(true);
  if (!isShown) {
    return (
      <View aria-busy aria-label={t('COMMON.LOADING')} style={{ gap: 16 }}>
        <Skeleton width="100%" height={56} rounded infinite />
        <Skeleton width="100%" height={36} rounded infinite />
      </View>
    );
  }
  return (
    <>
      {isUnread && (
        <Alert
          type="warning"
          removeMarginTop
          text={t('REGISTRATION_DATA.UNREAD')}
          button={{ label: t('COMMON.RETRY'), isLoading, onPress: retry }}
        />
      )}
      {children}
    </>
  );
}
