import { t, type TextKey } from '@/core/translations';
import { ErrorModal, type ErrorModalProps } from '@/design-system';

import { refreshSchedules, Unconfirmed } from '../services/mySchedules';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';

interface ChangeFailedProps extends Pick<ErrorModalProps, 'type' | 'dismissText'> {
  /** Why a change to `schedule` failed. Without it, nothing shows. */
  error: unknown;
  schedule?: ScheduleItem;
  title: TextKey;
  /** When it was certainly not made. */
  failed: TextKey;
  onDismiss: () => void;
}

/** Tells that a change wasn't made, or that nobody knows. What may have changed meanwhile is loaded anew. */
export function ChangeFailed({ error, schedule, title, failed, onDismiss, ...others }: ChangeFailedProps) {
  if (!(error instanceof Unconfirmed)) {
    return (
      <ErrorModal visible={Boolean(error)} title={t(title)} description={t(failed)} onDismiss={onDismiss} {...others} />
    );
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
      description={t('MY_SCHEDULE.UNCONFIRMED')}
      text={t(whereToAsk)}
      onDismiss={() => {
        onDismiss();
        void refreshSchedules();
      }}
    />
  );
}
