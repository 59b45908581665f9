import { t, type TextKey } from '@/core/translations';
import { ErrorModal, type ErrorModalProps } from '@/design-system';

import { refreshSchedules, Unconfirmed } from '../services/mySchedules';

interface ChangeFailedProps extends Pick<ErrorModalProps, 'type' | 'dismissText'> {
  /** Why a change failed. Without it, nothing shows. */
  error: unknown;
  title: TextKey;
  /** When it was certainly not made. */
  failed: TextKey;
  onDismiss: () => void;
}

/** Tells that a change wasn't made, or that nobody knows. Whoever has read it sees what the back end has. */
export function ChangeFailed({ error, title, failed, onDismiss, ...others }: ChangeFailedProps) {
  const isUnconfirmed = error instanceof Unconfirmed;
  return (
    <ErrorModal
      visible={Boolean(error)}
      title={t(title)}
      description={t(isUnconfirmed ? 'MY_SCHEDULE.UNCONFIRMED' : failed)}
      onDismiss={() => {
        onDismiss();
        void refreshSchedules();
      }}
      {...others}
    />
  );
}
