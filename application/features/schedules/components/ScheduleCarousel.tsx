import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Pager, type BottomDrawerHandle } from '@/design-system';

import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { ConfirmPresence } from './ConfirmPresence';
import { ExamPreparationDrawer } from './ExamPreparationDrawer';
import { scheduleDetailsOpener } from './openScheduleDetails';
import { ScheduleCard } from './ScheduleCard';

export interface ScheduleCarouselProps {
  nextScheduleData: readonly ScheduleItem[];
}

/** The next appointments side by side. Confirms presence, shows an exam's preparation and opens the details itself. */
export function ScheduleCarousel({ nextScheduleData }: ScheduleCarouselProps) {
  const confirmation = useRef<BottomDrawerHandle>(null);
  const preparation = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<ScheduleItem>();
  const openDetails = scheduleDetailsOpener();
  const openWith = (drawer: typeof confirmation, schedule: ScheduleItem) => {
    setSelected(schedule);
    drawer.current?.open();
  };
  return (
    <>
      <Pager
        data={nextScheduleData}
        // An exam and a consultation may have the same number.
        keyExtractor={({ tipoConsulta, nuConsulta }) => `${tipoConsulta}-${nuConsulta}`}
        sameHeight
        renderItem={(schedule) => (
          <ScheduleCard
            schedule={schedule}
            showFooterButton
            viewDetailsAction={openDetails && (() => openDetails(schedule))}
            onOpenConfirmBottomDrawer={() => openWith(confirmation, schedule)}
            openOrientationModal={() => openWith(preparation, schedule)}
            style={styles.card}
          />
        )}
      />
      <ConfirmPresence schedule={selected} modalRef={confirmation} />
      <ExamPreparationDrawer
        exam={selected?.tipoConsulta === ScheduleTypesEnum.EXAM ? selected : undefined}
        modalRef={preparation}
      />
    </>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
