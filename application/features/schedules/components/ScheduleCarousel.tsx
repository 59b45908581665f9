import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Pager } from '@/design-system';

import type { ScheduleItem } from '../services/records';
import { useScheduleCards } from './useScheduleCards';

export interface ScheduleCarouselProps {
  nextScheduleData: readonly ScheduleItem[];
}

/** The next appointments side by side. */
export const ScheduleCarousel = memo(function ScheduleCarousel({ nextScheduleData }: ScheduleCarouselProps) {
  const { renderCard, drawers } = useScheduleCards(nextScheduleData, { style: styles.card });
  return (
    <>
      <Pager
        data={nextScheduleData}
        // An exam and a consultation may have the same number, and some have none.
        keyExtractor={({ tipoConsulta, nuConsulta, dtConsulta }) => `${tipoConsulta}-${nuConsulta}-${dtConsulta}`}
        sameHeight
        renderItem={renderCard}
      />
      {drawers}
    </>
  );
});

const styles = StyleSheet.create({ card: { flex: 1 } });
