import { t } from '@/core/translations';
import { CompanyBlocked, CompanyPassword } from '@/features/booking-gates';
import { carried } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

import { confirmRequest, type RequestOrigin } from './start';
import { useRequestWays } from './useRequestWays';

/** Asked before a new request. Behind it lies the list, and the request goes on above that. */
export function OperationalCostPasswordScreen({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const { toList } = useRequestWays();
  const goOn = () => {
    toList();
    confirmRequest(carried<RequestOrigin>(params) ?? 'history');
  };
  return (
    <CompanyPassword
      heading={t('SCHEDULE.TO_ACCESS_THE_FEATURE_TYPE_THE_PASSWORD')}
      onAccepted={goOn}
      onClose={goBack}
    />
  );
}

export const OperationalCostBlockedAccessScreen = () => <CompanyBlocked />;
