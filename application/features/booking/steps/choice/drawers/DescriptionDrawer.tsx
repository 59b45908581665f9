import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { BottomDrawer, NoticeText, Text, type BottomDrawerHandle } from '@/design-system';
import type { ScheduleSpecialty } from '@/features/booking-core';

import { StepAnswer } from '../../../components/StepAnswer';
import { useBookingQuery } from '../../../flow';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  specialty?: ScheduleSpecialty;
}

/** What a specialty treats. */
export function DescriptionDrawer({ modalRef, specialty }: Props) {
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={() => modalRef.current?.close()}>
          {t('SCHEDULE.SPECIALTY_DETAIL')}
        </BottomDrawer.Header>
      }
    >
      {specialty && <Description specialty={specialty} />}
    </BottomDrawer>
  );
}

function Description({ specialty }: { specialty: ScheduleSpecialty }) {
  const query = useBookingQuery('description', specialty.cdEspecialidade, async (source) => {
    return (await source.getDescription?.(specialty)) ?? '';
  });
  return (
    <View style={styles.body}>
      <Text size={16} weight={700} color="GRAY_SECONDARY">
        {ConvertTitleCase(specialty.dsEspecialidade)}
      </Text>
      <StepAnswer query={query}>{(html) => <NoticeText html={html} />}</StepAnswer>
    </View>
  );
}

const styles = StyleSheet.create({ body: { padding: 16, gap: 8 } });
