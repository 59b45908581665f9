import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { Section } from '@/design-system';
import { useEletronicBillService } from '@/features/financial';
import { useHomeDetails } from '@/features/home-data';
import { openScheduleDetails } from '@/features/schedules';

import { RemindersCarouselV2 } from './components/RemindersCarouselV2';
import type { ScheduleDetailRequest } from './strategies/ReminderStrategy';
import { useRemindersList } from './useRemindersList';

/** The cards about the member's contract and about what waits for the member. */
export function Reminders() {
  const { cancellationDate, isCancelled } = useCanceledContract();
  const { homeData } = useHomeDetails();
  const { remindersList, hasReminders } = useRemindersList(useEletronicBillService());
  if (!hasReminders) return null;

  const openAppointment = ({ scheduleCode }: ScheduleDetailRequest) => {
    const schedule = homeData?.schedules.find(({ nuConsulta }) => String(nuConsulta) === String(scheduleCode));
    if (schedule) openScheduleDetails(schedule);
  };
  return (
    <Section title={t('START.WARNINGS')} mode="white">
      <RemindersCarouselV2
        data={remindersList}
        onGoToScheduleDetail={openAppointment}
        contractCancelledDate={isCancelled ? cancellationDate : undefined}
      />
    </Section>
  );
}
