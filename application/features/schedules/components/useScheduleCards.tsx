import { useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';

import type { BottomDrawerHandle } from '@/design-system';

import type { ScheduleItem } from '../services/records';
import { ConfirmPresence } from './ConfirmPresence';
import { ExamPreparationDrawer } from './ExamPreparationDrawer';
import { openScheduleDetails } from './openScheduleDetails';
import { ScheduleCard } from './ScheduleCard';

/** Cards that confirm presence, show an exam's preparation and open the details, with the drawers that they need. */
export function useScheduleCards(style?: ViewStyle) {
  const confirmation = useRef<BottomDrawerHandle>(null);
  const preparation = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<ScheduleItem>();
  const [exam, setExam] = useState<ScheduleItem>();
  return {
    renderCard: (schedule: ScheduleItem) => (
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
        style={style}
      />
    ),
    drawers: (
      <>
        <ConfirmPresence schedule={selected} modalRef={confirmation} />
        <ExamPreparationDrawer exam={exam} modalRef={preparation} />
      </>
    ),
  };
}
