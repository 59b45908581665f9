import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent, SendError } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { BottomDrawer, Button, CrvDivider, Loading, Text, type BottomDrawerHandle } from '@/design-system';

import { isSameSchedule } from '../rules/isSameSchedule';
import { presenceEvents } from '../rules/presenceEvents';
import { confirmPresence, refreshSchedules, showChanged } from '../services/mySchedules';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { ChangeFailed } from './ChangeFailed';
import { ScheduleCard } from './ScheduleCard';

interface ConfirmPresenceProps {
  schedule?: ScheduleItem;
  modalRef: RefObject<BottomDrawerHandle | null>;
  /** Keeps to the first version of the service, whatever the toggle says. */
  isV1?: boolean;
  /** Called once the presence is confirmed and the drawer is gone. */
  onConfirmed?: () => void;
}

const questions: Partial<Record<string, TextKey>> = {
  [ScheduleTypesEnum.EXAM]: 'MY_SCHEDULE.CONFIRM_PRESENCE_EXAM',
  [ScheduleTypesEnum.SURGERY]: 'MY_SCHEDULE.CONFIRM_PRESENCE_SURGERY',
};

/**
 * The drawer in which members say that they will be there. Afterwards everything that shows the appointment loads it
 * again. While one appointment is being confirmed, the member may close the drawer and open it for another one.
 */
export function ConfirmPresence({ schedule, modalRef, isV1, onConfirmed }: ConfirmPresenceProps) {
  const confirmed = useRef<ScheduleItem>(undefined);
  /** The appointment whose confirmation was sent since the drawer opened. */
  const awaited = useRef<ScheduleItem>(undefined);
  const [underWay, setUnderWay] = useState<ScheduleItem[]>([]);
  const [failure, setFailure] = useState<{ error: Error; schedule: ScheduleItem }>();
  const shown = useRef(schedule);
  useEffect(() => {
    shown.current = schedule;
  }, [schedule]);
  const isShown = (one: ScheduleItem) => shown.current !== undefined && isSameSchedule(shown.current, one);
  const isPending = underWay.some((one) => schedule !== undefined && isSameSchedule(schedule, one));
  const { mutate } = useMutation({
    mutationFn: (wanted: ScheduleItem) => confirmPresence(wanted, isV1),
    onSuccess: (_, wanted) => {
      void RegisterEvent(presenceEvents.CONFIRM_PRESENTATION);
      // The drawer asks about another appointment by now, and stays open.
      if (!isShown(wanted)) return showChanged(wanted, { confirmado: true });
      // If the drawer is still open, `onClosed` loads the appointments. If the member has closed it or left, nobody
      // else would.
      if (awaited.current === wanted && modalRef.current) confirmed.current = wanted;
      else void refreshSchedules(wanted, { confirmado: true });
    },
    onError: (error, wanted) => {
      SendError(error);
      setFailure({ error, schedule: wanted });
    },
    onSettled: (_data, _error, wanted) => {
      setUnderWay((all) => all.filter((one) => one !== wanted));
      if (isShown(wanted)) modalRef.current?.close();
    },
  });
  // Loading the appointments again may remove the part of the screen that contains this drawer. So that begins only
  // once the drawer is closed.
  const onClosed = () => {
    awaited.current = undefined;
    if (!confirmed.current) return;
    void refreshSchedules(confirmed.current, { confirmado: true });
    confirmed.current = undefined;
    onConfirmed?.();
  };

  const confirm = (wanted: ScheduleItem) => {
    // A hurried finger presses twice.
    if (awaited.current) return;
    awaited.current = wanted;
    setUnderWay((all) => [...all, wanted]);
    mutate(wanted);
  };

  const content = () => {
    if (!schedule) return <Loading modalMode />;
    if (isPending) {
      return (
        <View style={styles.waiting}>
          <Loading text={t('COMMON.CONFIRMING_PRESENCE')} textSize={16} itemListMode />
        </View>
      );
    }
    return (
      <View style={styles.content}>
        <Text size={16} color="GRAY_DARK">
          {t(questions[schedule.tipoConsulta ?? ''] ?? 'MY_SCHEDULE.CONFIRM_PRESENCE_APPOINTMENT')}
        </Text>
        <ScheduleCard schedule={schedule} hasAdvice={false} />
      </View>
    );
  };
  return (
    <>
      <BottomDrawer
        modalRef={modalRef}
        HeaderComponent={
          schedule && !isPending ? (
            <BottomDrawer.Header onClose={() => modalRef.current?.close()}>
              {t('COMMON.CONFIRM_PRESENCE')}
            </BottomDrawer.Header>
          ) : undefined
        }
        FooterComponent={
          schedule && !isPending ? (
            <View style={styles.answer}>
              <CrvDivider />
              <Button mode="contained" icon="calendar-checked" onPress={() => confirm(schedule)}>
                {t('COMMON.CONFIRM_PRESENCE')}
              </Button>
            </View>
          ) : undefined
        }
        panGestureEnabled={!isPending}
        closeOnOverlayTap={!isPending}
        onClosed={onClosed}
      >
        {content()}
      </BottomDrawer>
      <ChangeFailed
        error={failure?.error}
        schedule={failure?.schedule}
        title="COMMON.CONFIRMING_ERROR"
        failed="MY_SCHEDULE.WAS_ERROR_CONFIRMING"
        onDismiss={() => setFailure(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 200, justifyContent: 'center' },
  content: { padding: 16, gap: 16 },
  answer: { gap: 16, padding: 16, paddingTop: 0 },
});
