import { useEffect } from 'react';

import { t } from '@/core/translations';
import { InSight } from '@/design-system';
import { ExpandWarning, RegistrationBankData, useBankAccount } from '@/features/bank-account';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { tell } from '../../kit/events';
import { factLook } from '../../kit/factLook';
import { HolderStep } from '../../kit/holder/HolderStep';
import { CantProccedBankContactModal } from '../../kit/holder/CantProccedBankContactModal';
import { useContacts } from '../../kit/holder/useHolder';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { useRequest, useRequestOperations } from '../store';

/** Who asks, how to reach them, and the account that the money goes to. */
export function HolderData() {
  const { setHolder } = useRequestOperations();
  const { next } = useReimbursementSteps();
  const totalSteps = useRequest(({ isTherapyJourneyFlow }) => (isTherapyJourneyFlow ? 6 : 5));
  const { isMissing, hasFailed, isLoading } = useContacts();
  // Asked together with the card, which shows once the contacts are there: one request for both.
  const bank = useBankAccount({ enabled: !isLoading });
  useStepEvent(RequestReimbursementStepsTaggingEnum.BENEFICIARY_DATA);
  useEffect(() => {
    if (hasFailed && !isLoading) tell('ERROR_PROCEED_REQUEST');
  }, [hasFailed, isLoading]);

  const isKnown = !isLoading && !bank.isLoading;
  const hasNoAccount = bank.account === null;
  const lacking = isMissing ? (hasNoAccount ? 'accountBank' : 'account') : hasNoAccount ? 'bank' : undefined;
  return (
    <HolderStep
      title={t('REIMBURSEMENT.CONFIRM_HOLDER_DATA_BEFORE')}
      stage={{ activeStep: 1, totalSteps }}
      isReady={isKnown && Boolean(bank.account)}
      lack={isKnown && lacking ? <CantProccedBankContactModal type={lacking} /> : null}
      onBack={goBack}
      onPhoneBack={() => {
        tell('CLICK_STEP_BACK');
        goBack();
      }}
      onProfile={() => tell('CLICK_GO_TO_PROFILE_INFO_DATA')}
      onContinue={(contacts) => {
        if (!bank.account) return;
        tell('CLICK_BUTTON_PROCEED_TO_SERVICE_SELECTION');
        setHolder({ contacts, bank: bank.account });
        next(ReimbursementScreensEnum.SELECT_SERVICE);
      }}
    >
      <ExpandWarning />
      <Account isUnreadable={bank.hasFailed && !bank.isLoading} />
    </HolderStep>
  );
}

/**
 * The account. If it can't be read the member can't go on, so it scrolls into view: it may lie below the edge of the
 * screen.
 */
const Account = ({ isUnreadable }: { isUnreadable: boolean }) => (
  <InSight isThere={isUnreadable}>
    <RegistrationBankData showProfileAlert hideChangeBankDataButton textBoxProps={factLook} />
  </InSight>
);
