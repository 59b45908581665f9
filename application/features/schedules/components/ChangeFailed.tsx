import { t, type TextKey } from '@/core/translations';
import { ErrorModal } from '@/design-system';

import { NoLongerBooked, refreshSchedules, Unconfirmed } from '../services/mySchedules';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';

interface ChangeFailedProps {
  /** Why a change to `schedule` failed. Without it, nothing shows. */
  error: unknown;
  schedule?: ScheduleItem;
  title: TextKey;
  /** When it was certainly not made. */
  failed: TextKey;
  onDismiss: () => void;
}

/** Tells why a change wasn't made, or that nobody knows. What may have changed meanwhile is loaded anew. */
export function ChangeFailed({ error, schedule, title, failed, onDismiss }: ChangeFailedProps) {
  const isUnconfirmed = error instanceof Unconfirmed;
  if (!isUnconfirmed && !(error instanceof NoLongerBooked)) {
    return <ErrorModal visible={Boolean(error)} title={t(title)} description={t(failed)} onDismiss={onDismiss} />;
  }
  // Lists may leave a surgery out.
  const whereToAsk =
    schedule?.tipoConsulta === ScheduleTypesEnum.SURGERY
      ? 'MY_SCHEDULE.UNCONFIRMED_SURGERY'
      : 'MY_SCHEDULE.UNCONFIRMED_WHY';
  return (
    <ErrorModal
      visible
      type="info-filled"
      title={t('COMMON.WARNING')}
      description={t(isUnconfirmed ? 'MY_SCHEDULE.UNCONFIRMED' : 'MY_SCHEDULE.NO_LONGER_BOOKED')}
      text={t(isUnconfirmed ? whereToAsk : 'MY_SCHEDULE.NO_LONGER_BOOKED_WHY')}
      onDismiss={() => {
        onDismiss();
        void refreshSchedules();
      }}
    />
  );
}
