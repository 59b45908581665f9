import { memo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Pager, type BottomDrawerHandle } from '@/design-system';

import type { ScheduleItem } from '../services/records';
import { ConfirmPresence } from './ConfirmPresence';
import { ExamPreparationDrawer } from './ExamPreparationDrawer';
import { openScheduleDetails } from './openScheduleDetails';
import { ScheduleCard } from './ScheduleCard';

export interface ScheduleCarouselProps {
  nextScheduleData: readonly ScheduleItem[];
}

/** The next appointments side by side. Confirms presence, shows an exam's preparation and opens the details itself. */
export const ScheduleCarousel = memo(function ScheduleCarousel({ nextScheduleData }: ScheduleCarouselProps) {
  const confirmation = useRef<BottomDrawerHandle>(null);
  const preparation = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<ScheduleItem>();
  const [exam, setExam] = useState<ScheduleItem>();
  return (
    <>
      <Pager
        data={nextScheduleData}
        // An exam and a consultation may have the same number, and some have none.
        keyExtractor={({ tipoConsulta, nuConsulta, dtConsulta }) => `${tipoConsulta}-${nuConsulta}-${dtConsulta}`}
        sameHeight
        renderItem={(schedule) => (
          <ScheduleCard
            schedule={schedule}
            showFooterButton
            viewDetailsAction={() => openScheduleDetails(schedule)}
            onOpenConfirmBottomDrawer={() => {
              setSelected(schedule);
              confirmation.current?.open();
            }}
            openOrientationModal={() => {
              setExam(schedule);
              preparation.current?.open();
            }}
            style={styles.card}
          />
        )}
      />
      <ConfirmPresence schedule={selected} modalRef={confirmation} />
      <ExamPreparationDrawer exam={exam} modalRef={preparation} />
    </>
  );
});

const styles = StyleSheet.create({ card: { flex: 1 } });
