import { useRef } from 'react';

import { t } from '@/core/translations';
import { Alert, Button, type BottomDrawerHandle } from '@/design-system';
import { PhonesBottomDrawer } from '@/features/online-chat';
import { startBooking } from '@/features/start-booking';

import { MyReferralsTaggingEnum as events } from '../events';
import { onGoing } from '../rules/tabs';
import { useGetProcedureDetailsMutation } from '../services/queries';
import { ReferalTypeEnum, ReferralOnGoingStatusEnum, type ReferralRecord } from '../services/records';
import { useMyReferralsNavigation } from '../useMyReferralsNavigation';
import { ReferralCard } from './ReferralCard';
import { log } from './ReferralControls';
import { BaseDetailsBottomDrawer } from './ReferralDetails';
import { ReferralList } from './ReferralList';

/** The referrals that wait for an authorization, or for the member. */
export function MyReferralsOnGoingScreen() {
  const details = useGetProcedureDetailsMutation();
  const detailsDrawer = useRef<BottomDrawerHandle>(null);
  const phones = useRef<BottomDrawerHandle>(null);
  const seeDetails = (cdSenha: string | number) => {
    detailsDrawer.current?.open();
    details.mutate({ cdSenha });
    log(events.CLICK_VIEW_DETAILS_REFERRALS);
  };
  const call = () => {
    log(events.CLICK_CALL_REFERRAL);
    phones.current?.open();
  };
  return (
    <ReferralList
      tab={onGoing}
      renderCard={(referral) =>
        referral.status === ReferralOnGoingStatusEnum.PENDING ? (
          <PendingCard referral={referral} />
        ) : (
          <ReferralCard referral={referral} look="released" onSeeDetails={() => seeDetails(referral.cdSenha)}>
            {referral.tipoProcedimento === ReferalTypeEnum.CIRURGY ? (
              <>
                <Alert type="info" removeMarginTop text={t('MY_REFERRALS.CIRURGY_CALL_ALERT')} />
                <Button mode="contained" onPress={call}>
                  {t('COMMON.CALL')}
                </Button>
              </>
            ) : (
              <BookButton {...referral} />
            )}
          </ReferralCard>
        )
      }
    >
      <>
        <PhonesBottomDrawer modalizeRef={phones} />
        <BaseDetailsBottomDrawer modalRef={detailsDrawer} details={details} />
      </>
    </ReferralList>
  );
}

function PendingCard({ referral }: { referral: ReferralRecord }) {
  const { handleNavigateToAuthorizationsList } = useMyReferralsNavigation();
  const follow = () => {
    log(events.CLICK_GO_TO_HEALTH_AUTHORIZATION);
    handleNavigateToAuthorizationsList();
  };
  return (
    <ReferralCard referral={referral} look="pending">
      <Button mode="contained" onPress={follow}>
        {t('MY_REFERRALS.GO_TO_AUTOSOL_HEALTH')}
      </Button>
    </ReferralCard>
  );
}

function BookButton({ tipoProcedimento }: ReferralRecord) {
  const kind = tipoProcedimento === ReferalTypeEnum.EXAM ? 'EXAM' : 'HEALTH';
  const book = () => {
    log(events.CLICK_SCHEDULE_MY_REFERRALS);
    void startBooking(kind);
  };
  return (
    <Button mode="contained" onPress={book}>
      {t('COMMON.TO_SCHEDULE')}
    </Button>
  );
}
