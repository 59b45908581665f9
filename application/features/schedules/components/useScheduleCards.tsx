import { useCallback, useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';

import type { BottomDrawerHandle } from '@/design-system';

import { isSameSchedule } from '../rules/isSameSchedule';
import type { ScheduleItem } from '../services/records';
import { ConfirmPresence } from './ConfirmPresence';
import { ExamPreparationDrawer } from './ExamPreparationDrawer';
import { openScheduleDetails } from './openScheduleDetails';
import { ScheduleCard } from './ScheduleCard';

/** The cards of a list: they confirm presence, show an exam's preparation and open the details, with the drawers that they need. */
export function useScheduleCards(
  schedules: readonly ScheduleItem[],
  { style, isV1 }: { style?: ViewStyle; isV1?: boolean } = {},
) {
  const confirmation = useRef<BottomDrawerHandle>(null);
  const preparation = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<ScheduleItem>();
  const [exam, setExam] = useState<ScheduleItem>();
  // Stays the same, so that opening a drawer draws no card anew.
  const renderCard = useCallback(
    (schedule: ScheduleItem) => (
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
    [style],
  );
  return {
    renderCard,
    drawers: (
      <>
        {/* The clinic may have moved it while the drawer is open. */}
        <ConfirmPresence
          schedule={selected && (schedules.find((one) => isSameSchedule(one, selected)) ?? selected)}
          modalRef={confirmation}
          isV1={isV1}
        />
        <ExamPreparationDrawer exam={exam} modalRef={preparation} />
      </>
    ),
  };
}
