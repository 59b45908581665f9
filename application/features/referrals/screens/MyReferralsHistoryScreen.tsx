import { t } from '@/core/translations';
import { Button } from '@/design-system';

import { history } from '../rules/tabs';
import { ReferralHistoryStatusEnum } from '../services/records';
import { useMyReferralsNavigation } from '../useMyReferralsNavigation';
import { ReferralCard } from './ReferralCard';
import { ReferralList } from './ReferralList';

/** The referrals that were concluded or refused. */
export function MyReferralsHistoryScreen() {
  const { handleNavigateToAuthorizationsList } = useMyReferralsNavigation();
  return (
    <ReferralList
      tab={history}
      renderCard={(referral) =>
        referral.status === ReferralHistoryStatusEnum.REJECTED ? (
          <ReferralCard referral={referral} look="denied">
            <Button mode="contained" onPress={handleNavigateToAuthorizationsList}>
              {t('MY_REFERRALS.GO_TO_AUTOSOL_HEALTH')}
            </Button>
          </ReferralCard>
        ) : (
          <ReferralCard referral={referral} look="concluded" />
        )
      }
    />
  );
}
