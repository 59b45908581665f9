import { useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { RegisterEvent, SendError } from '@/core/reporting';
import { person, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { Button, LoadingModal, MessageDialog } from '@/design-system';
import type { ScheduleItem } from '@/features/schedules';
import { openFlow, toggledNavigatorOf } from '@/features/start-booking';
import { goTo } from '@/navigation/moves';
import { MyScheduleScreens, Navigators } from '@/navigation/names';

import { bookingKindOf, prepareMove } from './prepareMove';

/** Moves an appointment; without a booking for its kind there is no such way. */
export function RescheduleButton({ schedule, style }: { schedule: ScheduleItem; style?: StyleProp<ViewStyle> }) {
  const { isSuspended, handleOpenRegularizeNowLink } = useSuspendedContract();
  const [isAsking, setIsAsking] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const isAtWork = useRef(false);
  const kind = bookingKindOf(schedule);
  if (!kind) return null;

  const move = async (): Promise<void> => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setIsAsking(true);
    const isSamePerson = person.hold();
    try {
      const found = await prepareMove(schedule, kind);
      const navigator = await toggledNavigatorOf(kind);
      if (!isSamePerson()) return;
      if (found.way === 'booking') openFlow(navigator, kind, found.opening);
      else {
        const { EXCLUSIVE_SCHEDULE, RESCHEDULE_SCHEDULE } = MyScheduleScreens;
        const screen = found.way === 'programme' ? EXCLUSIVE_SCHEDULE : RESCHEDULE_SCHEDULE;
        goTo(Navigators.MY_SCHEDULES_NAVIGATOR, screen);
      }
    } catch (error) {
      SendError(error);
      if (isSamePerson()) showUnexpectedError(move);
    } finally {
      isAtWork.current = false;
      setIsAsking(false);
    }
  };
  const press = () => {
    if (isSuspended) {
      setIsRefused(true);
      return;
    }
    void move();
    void RegisterEvent('click_remarcar_consulta');
  };
  const close = () => setIsRefused(false);
  return (
    <>
      <Button mode="outlined" onPress={press} style={style}>
        {t('MY_SCHEDULE.RESCHEDULE_APPOINTMENT')}
      </Button>
      <LoadingModal visible={isAsking} text={t('MY_SCHEDULE.RESCHEDULING_APPOINTMENT')} />
      <MessageDialog
        visible={isRefused}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('MY_SCHEDULE.SUSPENDED_CONTRACT_MODAL_TITLE')}
        text={t('MY_SCHEDULE.SUSPENDED_CONTRACT_MODAL_CONTENT')}
        textSize={16}
        onDismiss={close}
      >
        <Button
          mode="contained"
          onPress={() => {
            close();
            void handleOpenRegularizeNowLink();
          }}
        >
          {t('COMMON.REGULARIZE_NOW')}
        </Button>
        <Button mode="outlined" onPress={close}>
          {t('COMMON.CLOSE')}
        </Button>
      </MessageDialog>
    </>
  );
}
