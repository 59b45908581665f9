import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, useLargeLetters, useTheme } from '@/design-system';
import {
  canChange,
  ScheduleTypesEnum,
  useIsPresenceOpen,
  useIsRoomOpen,
  useTeleconsultation,
  type ScheduleItem,
} from '@/features/schedules';

import { RescheduleButton } from '../reschedule/RescheduleButton';
import { useReschedule } from '../reschedule/useReschedule';

interface DetailsFooterProps {
  schedule: ScheduleItem;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Whether anything can be done about an appointment now. */
export function useHasActions(schedule: ScheduleItem): boolean {
  const isRoomOpen = useIsRoomOpen(schedule);
  const isPresenceOpen = useIsPresenceOpen(schedule);
  // In the last 48 hours a surgery is changed by the hospital alone.
  if (schedule.tipoConsulta === ScheduleTypesEnum.SURGERY && !isPresenceOpen) return false;
  return canChange(schedule) || isRoomOpen;
}

/** What can be done about an appointment now; stands only where `useHasActions` finds something. */
export function DetailsFooter({ schedule, onCancel, onConfirm }: DetailsFooterProps) {
  const { colors } = useTheme();
  const isRoomOpen = useIsRoomOpen(schedule);
  const isPresenceOpen = useIsPresenceOpen(schedule);
  const enterTeleconsultation = useTeleconsultation();
  const reschedule = useReschedule(schedule);
  const half = !useLargeLetters() && styles.half;
  const isSurgery = schedule.tipoConsulta === ScheduleTypesEnum.SURGERY;
  const isChangeable = canChange(schedule);
  const instead = (action: () => void) => () => {
    reschedule?.drop();
    action();
  };
  return (
    <View style={styles.buttons}>
      {isChangeable && (
        <View style={half ? styles.row : styles.buttons}>
          <Button mode="outlined" color={colors.RED_TEXT} onPress={instead(onCancel)} style={half}>
            {t(isSurgery ? 'MY_SCHEDULE.CANCEL_SURGERY' : 'MY_SCHEDULE.CANCEL_APPOINTMENT')}
          </Button>
          {reschedule && <RescheduleButton reschedule={reschedule} style={half} />}
        </View>
      )}
      {isRoomOpen ? (
        <Button
          mode="contained"
          icon="ben-export"
          onPress={instead(() => void enterTeleconsultation(schedule.urlconsulta))}
        >
          {t('COMMON.ENTER_TELECONSULTATION_PORTAL')}
        </Button>
      ) : (
        isPresenceOpen &&
        !schedule.confirmado && (
          <Button mode="contained" onPress={instead(onConfirm)}>
            {t('COMMON.CONFIRM_PRESENCE')}
          </Button>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flexGrow: 1, flexBasis: 130 },
});
