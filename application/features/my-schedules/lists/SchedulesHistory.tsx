import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ViewToken } from 'react-native';

import { useAuth, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import type { ScheduleItem } from '@/features/schedules';
import { goTo } from '@/navigation/moves';
import { MyScheduleScreens, Navigators } from '@/navigation/names';

import { isRemote } from '../history/isRemote';
import { ScheduleCardHistory } from './ScheduleCardHistory';
import { ScheduleList } from './ScheduleList';
import { useBookingOffer } from './useBookingOffer';
import { useHistory } from './useSchedules';
import { useTelehealthDocumentsTutorial } from './useTelehealthDocumentsTutorial';

/** The past appointments. */
export function SchedulesHistory() {
  const { selectedBeneficiary } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const isFocused = useIsFocused();
  const history = useHistory();
  const tutorial = useTelehealthDocumentsTutorial('Tab2');
  const onBook = useBookingOffer();
  const [seen, setSeen] = useState<readonly ScheduleItem[]>([]);
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<ScheduleItem>[] }) => setSeen(viewableItems.map(({ item }) => item)),
    [],
  );
  const latestRemote = history.schedules.find(isRemote);
  const isDental = selectedBeneficiary?.tipoPlanoC === PlanTypes.ODONTO;

  const openDetails = (schedule: ScheduleItem) => {
    tutorial.finish();
    goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleScreens.SCHEDULE_HISTORY_DETAILS, undefined, schedule);
  };
  return (
    <ScheduleList
      {...history}
      notice={latestRemote && !isDental ? 'MY_SCHEDULE.TELEHEALTH_DOCUMENTS.SCHEDULE_HISTORY_LIST_INFO' : undefined}
      empty={{
        icon: 'history-clock',
        title: t('MY_SCHEDULE.NO_HAVE_APPOINTMENTS_HISTORY_V2'),
        text: t(
          isSuspended ? 'SUSPENDED_CONTRACT.EMPTY_HISTORY_MESSAGE' : 'MY_SCHEDULE.CAN_SCHEDULE_CONSULTATION_OR_EXAM_V2',
        ),
      }}
      failure="MY_SCHEDULE.ERROR_LOADING_HISTORY"
      onBook={onBook}
      onViewableItemsChanged={onViewableItemsChanged}
      renderCard={(schedule) => (
        <ScheduleCardHistory
          schedule={schedule}
          viewDetailsAction={() => openDetails(schedule)}
          hint={
            schedule === latestRemote && tutorial.isDue
              ? { isVisible: isFocused && seen.includes(schedule), onClose: tutorial.finish }
              : undefined
          }
        />
      )}
    />
  );
}
