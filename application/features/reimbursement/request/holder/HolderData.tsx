import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, FeedbackRequestError, Loading, WrongContactInfoModalWarning, WrongFieldEnum } from '@/design-system';
import { ExpandWarning, RegistrationBankData, useBankAccount } from '@/features/bank-account';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { factLook } from '../../kit/factLook';
import { tell } from '../../kit/events';
import { Header } from '../../kit/Header';
import { ContactInfoSectionCard } from '../../kit/holder/ContactInfoSectionCard';
import { HolderInfo } from '../../kit/holder/HolderInfo';
import { CantProccedBankContactModal } from '../../kit/holder/IncompleteProfile';
import { useContacts } from '../../kit/holder/useHolder';
import { StepFrame } from '../../kit/StepFrame';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { useRequest, useRequestOperations } from '../store';
import { useMoves } from '../../kit/useMoves';

/** Who asks, how to reach them, and the account that the money goes to. */
export function HolderData() {
  const { setHolder } = useRequestOperations();
  const { next } = useMoves();
  const totalSteps = useRequest(({ isTherapyJourneyFlow }) => (isTherapyJourneyFlow ? 6 : 5));
  const { contacts, isMissing, isMalformed, hasFailed, isLoading, retry } = useContacts();
  // Asked together with the card, which shows once the contacts are there: one request for both.
  const bank = useBankAccount({ enabled: !isLoading });
  useStepEvent(RequestReimbursementStepsTaggingEnum.BENEFICIARY_DATA);

  const hasNoAccount = bank.account === null;
  const isKnown = !isLoading && !bank.isLoading;
  const lacking = isMissing ? (hasNoAccount ? 'accountBank' : 'account') : hasNoAccount ? 'bank' : undefined;

  const goOn = () => {
    if (!contacts || !bank.account) return;
    tell('CLICK_BUTTON_PROCEED_TO_SERVICE_SELECTION');
    const { name, digitAccount, ...numbers } = bank.account;
    setHolder({
      contacts,
      bank: { ...numbers, accountDigit: digitAccount, bankCode: name.value, bankName: name.text },
    });
    next(ReimbursementScreensEnum.SELECT_SERVICE);
  };
  return (
    <StepFrame
      stage={{ activeStep: 1, totalSteps }}
      onBack={() => {
        tell('CLICK_STEP_BACK');
        goBack();
      }}
      footer={
        <Button mode="contained" disabled={!isKnown || !contacts || !bank.account} onPress={goOn}>
          {t('COMMON.CONTINUE')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.CONFIRM_HOLDER_DATA_BEFORE')} />
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : hasFailed ? (
        <FeedbackRequestError onRetry={retry} />
      ) : (
        <View style={styles.content}>
          <HolderInfo />
          <ContactInfoSectionCard contacts={contacts} onProfile={() => tell('CLICK_GO_TO_PROFILE_INFO_DATA')} />
          <ExpandWarning />
          <RegistrationBankData showProfileAlert hideChangeBankDataButton textBoxProps={factLook} />
        </View>
      )}
      {isKnown && !hasFailed && lacking && <CantProccedBankContactModal type={lacking} />}
      <WrongContactInfoModalWarning visible={isKnown && isMalformed && !lacking} wrongField={WrongFieldEnum.EMAIL} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
