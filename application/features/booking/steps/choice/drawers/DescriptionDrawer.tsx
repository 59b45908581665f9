import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import {
  BottomDrawer,
  Button,
  FeedbackRequestError,
  NoticeText,
  Skeleton,
  Text,
  type BottomDrawerHandle,
} from '@/design-system';
import type { ScheduleSpecialty } from '@/features/booking-core';

import { useBookingQuery } from '../../../flow';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  specialty?: ScheduleSpecialty;
}

/** Shows what a specialty treats. */
export function DescriptionDrawer({ modalRef, specialty }: Props) {
  const { data, isFetching, isError, refetch } = useBookingQuery(
    'description',
    specialty?.cdEspecialidade,
    async (source) => (specialty && (await source.getDescription?.(specialty))) ?? '',
  );
  const close = () => modalRef.current?.close();
  const hasFailed = isError && !isFetching;
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={close}>
          {t(hasFailed ? 'COMMON.DETAILS' : 'SCHEDULE.SPECIALTY_DETAIL')}
        </BottomDrawer.Header>
      }
      FooterComponent={
        hasFailed ? (
          <View style={styles.footer}>
            <Button mode="contained" onPress={close}>
              {t('COMMON.CLOSE')}
            </Button>
          </View>
        ) : undefined
      }
    >
      <View style={styles.body}>
        {hasFailed && <FeedbackRequestError noMarginTop onRetry={() => void refetch()} />}
        {!hasFailed && data === undefined && <Waiting />}
        {specialty && data ? (
          <>
            <Text size={16} weight={700} color="GRAY_SECONDARY">
              {ConvertTitleCase(specialty.dsEspecialidade)}
            </Text>
            <NoticeText html={data} />
          </>
        ) : null}
      </View>
    </BottomDrawer>
  );
}

function Waiting() {
  return (
    <View role="progressbar" aria-label={t('COMMON.LOADING')} style={styles.waiting}>
      <Skeleton infinite rounded width="100%" height={26} />
      {(['50%', '35%', '50%', '35%'] as const).map((width, at) => (
        <Skeleton key={at} infinite rounded width={width} height={18} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, gap: 8 },
  waiting: { gap: 8 },
  footer: { padding: 16 },
});
