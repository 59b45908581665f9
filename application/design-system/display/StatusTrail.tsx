import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
import CrvDivider from '../foundation/CrvDivider';
import { FeedbackRequestError } from '../lists/FeedbackRequestError';
import { Skeleton } from '../lists/Skeleton';
import { BottomDrawer, type BottomDrawerHandle } from '../overlay/BottomDrawer';
import { Timeline, type TimelineProps } from './Timeline';

export type StatusTrailDrawerProps = {
  modalRef: RefObject<BottomDrawerHandle | null>;
  title?: string;
  /** closed by the button below, or by the sign above */
  onClose?: (isButton: boolean) => void;
  /** a `StatusTrail`, which asks for its data when the drawer opens */
  children?: ReactNode;
};

/** The drawer that tells what has become of a request. */
export function StatusTrailDrawer({
  modalRef,
  title = t('COMMON.DETAILS'),
  onClose,
  children,
}: StatusTrailDrawerProps) {
  const close = (isButton: boolean) => {
    onClose?.(isButton);
    modalRef.current?.close();
  };
  return (
    <BottomDrawer
      modalRef={modalRef}
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
      HeaderComponent={<BottomDrawer.Header onClose={() => close(false)}>{title}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" onPress={() => close(true)}>
            {t('COMMON.CLOSE')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>{children}</View>
    </BottomDrawer>
  );
}

export type StatusTrailProps = {
  /** the newest first */
  trail: TimelineProps['data'];
  isLoading: boolean;
  isError: boolean;
  onRetry: () => void;
  /** in place of the usual words */
  failure?: { title: string; subtitle: string };
  /** The steps read as they came. */
  disableCapitalize?: boolean;
  /** above the trail */
  heading?: ReactNode;
  /** below it */
  children?: ReactNode;
};

/** Steps with their dates, once they have come. */
export function StatusTrail({
  trail,
  isLoading,
  isError,
  onRetry,
  failure,
  disableCapitalize,
  heading,
  children,
}: StatusTrailProps) {
  if (isLoading) return <TrailSkeleton />;
  if (isError) {
    return (
      <FeedbackRequestError
        noMarginTop
        subtitle={`${t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION')}.`}
        onRetry={onRetry}
        {...failure}
      />
    );
  }
  return (
    <>
      {heading}
      {trail.length > 0 && (
        <>
          <Timeline data={trail} flexibleText disableCapitalize={disableCapitalize} />
          {children ? <CrvDivider /> : null}
        </>
      )}
      {children}
    </>
  );
}

function TrailSkeleton() {
  return (
    <>
      <Skeleton rounded infinite width="100%" height={32} />
      {[0, 1, 2, 3].map((line) => (
        <View key={line} style={styles.line}>
          <Skeleton rounded infinite width="45%" height={16} />
          <Skeleton rounded infinite width="70%" height={16} />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  footer: { padding: 16 },
  line: { gap: 8 },
});
