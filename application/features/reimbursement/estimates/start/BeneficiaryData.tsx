import { StyleSheet, View } from 'react-native';

import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { Button, FeedbackRequestError, Loading, WrongContactInfoModalWarning, WrongFieldEnum } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Header } from '../../kit/Header';
import { CantProccedModal } from '../../kit/holder/CantProccedModal';
import { ContactInfoSectionCard } from '../../kit/holder/ContactInfoSectionCard';
import { HolderInfo } from '../../kit/holder/HolderInfo';
import { useContacts } from '../../kit/holder/useHolder';
import { StepFrame } from '../../kit/StepFrame';
import { useMoves } from '../../kit/useMoves';
import { estimateLook, PreviewRequestStepsValuesEnum, tell, useStepEvent } from '../events';
import { useKeep } from '../store';

/** Who asks and how to reach them; from here an estimate is worked out at once, or by form. */
export function BeneficiaryData() {
  const keep = useKeep();
  const { next } = useMoves();
  const { data: isAutomatic } = useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_REFUND_PREVIEW_CALC);
  const { contacts, isMissing, isMalformed, hasFailed, isLoading, retry } = useContacts();
  useStepEvent(PreviewRequestStepsValuesEnum.BENEFICIARY_DATA);

  const goOn = () => {
    if (!contacts) return;
    void tell('CLICK_CONTINUE_BUTTON_USER_DATA');
    keep({ contacts });
    const { REIMBURSEMENT_PREVIEW_SELECT_TYPE, TYPE_REQUEST_FORM } = ReimbursementScreensEnum;
    next(isAutomatic ? REIMBURSEMENT_PREVIEW_SELECT_TYPE : TYPE_REQUEST_FORM);
  };
  return (
    <StepFrame
      flow={estimateLook}
      stage={{ activeStep: 1, totalSteps: isAutomatic ? 3 : 4 }}
      onBack={(ask) => ask()}
      footer={
        <Button mode="contained" disabled={isLoading || !contacts} onPress={goOn}>
          {t('COMMON.CONTINUE')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.CONFIRM_BENEFICIARY_DATA_BEFORE')} />
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : hasFailed ? (
        <FeedbackRequestError onRetry={retry} />
      ) : (
        <View style={styles.content}>
          <HolderInfo />
          <ContactInfoSectionCard contacts={contacts} onProfile={() => undefined} />
        </View>
      )}
      <CantProccedModal visible={!isLoading && isMissing} onDismiss={goBack} />
      <WrongContactInfoModalWarning visible={!isLoading && isMalformed} wrongField={WrongFieldEnum.EMAIL} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
