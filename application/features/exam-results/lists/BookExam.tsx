import { useState } from 'react';

import { useAuth, useCanceledContract, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { PlansTypes } from '@/core/vocabulary';
import { Button } from '@/design-system';
import { startBooking } from '@/features/start-booking';

const plansWithoutExams: readonly PlansTypes[] = [
  PlansTypes.HEALTH_HOSPITAL_INDIVIDUAL_PAD,
  PlansTypes.HEALTH_HOSPITAL_BUSINESS_ADMIN,
  PlansTypes.DENTAL_INDIVIDUAL_PAD,
  PlansTypes.DENTAL_BUSINESS_ADMIN,
];

/** Whether the member's plan lets them book exams. */
export function useCanBookExam(): boolean {
  const { selectedPlanTypeId: plan } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isSuspended } = useSuspendedContract();
  return !isCancelled && !isSuspended && Boolean(plan) && !plansWithoutExams.includes(plan!);
}

export function BookExam() {
  const [isStarting, setIsStarting] = useState(false);
  const start = async () => {
    setIsStarting(true);
    await startBooking('EXAM');
    setIsStarting(false);
  };
  return (
    <Button mode="contained" loading={isStarting} onPress={start}>
      {t('SCHEDULE.SCHEDULE_EXAM')}
    </Button>
  );
}
