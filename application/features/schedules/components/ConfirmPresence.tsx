import { useMutation } from '@tanstack/react-query';
import { useRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent, SendError } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { BottomDrawer, Button, CrvDivider, ErrorModal, Loading, Text, type BottomDrawerHandle } from '@/design-system';

import { presenceEvents } from '../rules/presenceEvents';
import { confirmPresence, refreshSchedules } from '../services/mySchedules';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { ScheduleCard } from './ScheduleCard';

interface ConfirmPresenceProps {
  schedule?: ScheduleItem;
  modalRef: RefObject<BottomDrawerHandle | null>;
}

const questions: Partial<Record<string, TextKey>> = {
  [ScheduleTypesEnum.EXAM]: 'MY_SCHEDULE.CONFIRM_PRESENCE_EXAM',
  [ScheduleTypesEnum.SURGERY]: 'MY_SCHEDULE.CONFIRM_PRESENCE_SURGERY',
};

/** The drawer in which the member says that they will be there. What shows the appointment then loads it again. */
export function ConfirmPresence({ schedule, modalRef }: ConfirmPresenceProps) {
  const isOpen = useRef(false);
  const { mutate, isPending, isSuccess, isError, reset } = useMutation({
    mutationFn: confirmPresence,
    onSuccess: () => {
      void RegisterEvent(presenceEvents.CONFIRM_PRESENTATION);
      if (!isOpen.current) void refreshSchedules();
    },
    onError: SendError,
    onSettled: () => modalRef.current?.close(),
  });
  const confirm = (confirmed: ScheduleItem) => {
    isOpen.current = true;
    mutate(confirmed);
  };
  // The new load may take away the screen's part that holds this drawer: so it begins when the drawer is gone.
  const onClosed = () => {
    isOpen.current = false;
    if (isSuccess) void refreshSchedules();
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
      <>
        <BottomDrawer.Header onClose={() => modalRef.current?.close()}>
          {t('COMMON.CONFIRM_PRESENCE')}
        </BottomDrawer.Header>
        <View style={styles.content}>
          <Text size={16} color="GRAY_DARK">
            {t(questions[schedule.tipoConsulta ?? ''] ?? 'MY_SCHEDULE.CONFIRM_PRESENCE_APPOINTMENT')}
          </Text>
          <ScheduleCard schedule={schedule} hasAdvice={false} />
          <CrvDivider />
          <Button mode="contained" icon="calendar-checked" onPress={() => confirm(schedule)}>
            {t('COMMON.CONFIRM_PRESENCE')}
          </Button>
        </View>
      </>
    );
  };
  return (
    <>
      <BottomDrawer modalRef={modalRef} onClosed={onClosed}>
        {content()}
      </BottomDrawer>
      <ErrorModal
        visible={isError}
        title={t('COMMON.CONFIRMING_ERROR')}
        description={t('MY_SCHEDULE.WAS_ERROR_CONFIRMING')}
        onDismiss={reset}
      />
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 200, justifyContent: 'center' },
  content: { padding: 16, gap: 16 },
});
