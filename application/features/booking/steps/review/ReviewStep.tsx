import { useState } from 'react';

import { t } from '@/core/translations';
import { Button, ErrorModal } from '@/design-system';
import { refreshHomeDetails } from '@/features/home-data';

import { BookingFacts } from '../../components/BookingFacts';
import { StepFrame } from '../../components/StepFrame';
import { useBookingOperations, useSource, useSteps } from '../../flow';

/** All of it once more, before it is booked. */
export function ReviewStep() {
  const { endWith } = useSteps();
  const { now, finish } = useBookingOperations();
  const source = useSource();
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const send = async () => {
    if (isSending) return;
    setIsSending(true);
    const outcome = await source.send(now());
    setIsSending(false);
    if (outcome.type !== 'booked') return setHasFailed(true);
    finish(outcome.booked);
    void refreshHomeDetails();
    endWith('confirmation');
  };
  return (
    <StepFrame
      title={t('SCHEDULE.REVIEW_SCHEDULE')}
      footer={
        <Button mode="contained" loading={isSending} disabled={isSending} onPress={() => void send()}>
          {t('SCHEDULE.CONFIRM_APPOINTMENT')}
        </Button>
      }
    >
      <BookingFacts />
      <ErrorModal
        visible={hasFailed}
        title={t('COMMON.ATTENTION')}
        description={t('SCHEDULE.UNABLE_CONFIRM_APPOINTMENT')}
        onDismiss={() => setHasFailed(false)}
      />
    </StepFrame>
  );
}
