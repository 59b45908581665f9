import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSingleMutation } from '@/core/query';
import { RegisterEvent, SendError } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { BottomDrawer, Button, CrvDivider, Loading, Text, type BottomDrawerHandle } from '@/design-system';

import { isSameSchedule } from '../rules/isSameSchedule';
import { presenceEvents } from '../rules/presenceEvents';
import { confirmPresence, refreshSchedules } from '../services/mySchedules';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { ChangeFailed } from './ChangeFailed';
import { ScheduleCard } from './ScheduleCard';

interface ConfirmPresenceProps {
  schedule?: ScheduleItem;
  modalRef: RefObject<BottomDrawerHandle | null>;
  /** Keeps to the first version of the service, whatever the toggle says. */
  isV1?: boolean;
  /** Called once the presence is confirmed. */
  onConfirmed?: () => void;
}

const questions: Partial<Record<string, TextKey>> = {
  [ScheduleTypesEnum.EXAM]: 'MY_SCHEDULE.CONFIRM_PRESENCE_EXAM',
  [ScheduleTypesEnum.SURGERY]: 'MY_SCHEDULE.CONFIRM_PRESENCE_SURGERY',
};

/** The drawer in which members say that they will be there. */
export function ConfirmPresence({ schedule, modalRef, isV1, onConfirmed }: ConfirmPresenceProps) {
  const { mutate, isPending, error, reset } = useSingleMutation({
    mutationFn: (wanted: ScheduleItem) => confirmPresence(wanted, isV1),
    onSuccess: (_, wanted) => {
      void RegisterEvent(presenceEvents.CONFIRM_PRESENTATION);
      void refreshSchedules(wanted, { confirmado: true });
      onConfirmed?.();
    },
    onError: SendError,
    onSettled: (_data, _error, wanted) => {
      // The member may have closed it, and opened it for another appointment.
      if (schedule && isSameSchedule(schedule, wanted)) modalRef.current?.close();
    },
  });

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
              <Button mode="contained" icon="calendar-checked" onPress={() => mutate(schedule)}>
                {t('COMMON.CONFIRM_PRESENCE')}
              </Button>
            </View>
          ) : undefined
        }
        panGestureEnabled={!isPending}
        closeOnOverlayTap={!isPending}
      >
        {content()}
      </BottomDrawer>
      <ChangeFailed
        error={error}
        title="COMMON.CONFIRMING_ERROR"
        failed="MY_SCHEDULE.WAS_ERROR_CONFIRMING"
        onDismiss={reset}
      />
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 200, justifyContent: 'center' },
  content: { padding: 16, gap: 16 },
  answer: { gap: 16, padding: 16, paddingTop: 0 },
});
