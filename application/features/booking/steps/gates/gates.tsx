import { t } from '@/core/translations';
import { CompanyBlocked, CompanyPassword, Defaulting } from '@/features/booking-gates';
import { confirmBooking } from '@/features/start-booking';

import { useBooking, useSteps } from '../../flow';

const useKind = () => useBooking(({ schedulingType }) => schedulingType);

export const DefaultingStep = () => <Defaulting kind={useKind()} />;

export function CompanyPasswordStep() {
  const kind = useKind();
  const { next, back } = useSteps();
  return (
    <CompanyPassword
      heading={t('SCHEDULE.ENTER_PASSWORD_MAKE_APPOINTMENT')}
      onAccepted={() => confirmBooking(kind, next)}
      onClose={back}
    />
  );
}

export const CompanyBlockedStep = () => <CompanyBlocked kind={useKind()} />;
