import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { Button, LoadingModal, MessageDialog } from '@/design-system';

import type { useReschedule } from './useReschedule';

interface Props {
  reschedule: NonNullable<ReturnType<typeof useReschedule>>;
  style?: StyleProp<ViewStyle>;
}

/** Opens a booking in which the member changes the day and hour of an appointment. */
export function RescheduleButton({ reschedule, style }: Props) {
  const { isSuspended, handleOpenRegularizeNowLink } = useSuspendedContract();
  const [isRefused, setIsRefused] = useState(false);
  const press = () => {
    if (isSuspended) {
      setIsRefused(true);
      return;
    }
    reschedule.open();
    void RegisterEvent('click_remarcar_consulta');
  };
  const close = () => setIsRefused(false);
  return (
    <>
      <Button mode="outlined" loading={reschedule.isOpening} onPress={press} style={style}>
        {t('MY_SCHEDULE.RESCHEDULE_APPOINTMENT')}
      </Button>
      <LoadingModal
        visible={reschedule.isExam && reschedule.isOpening}
        text={t('MY_SCHEDULE.RESCHEDULING_APPOINTMENT_EXAM')}
      />
      <MessageDialog
        visible={isRefused}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('MY_SCHEDULE.SUSPENDED_CONTRACT_MODAL_TITLE')}
        text={t('MY_SCHEDULE.SUSPENDED_CONTRACT_MODAL_CONTENT')}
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
