import { useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { analyticsLogEvent, eventNames, RegisterEvent } from '@/core/reporting';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { Alert, Text } from '@/design-system';
import type { RecoveryIdentity } from '@/features/password-operations';
import { ForgotPasswordScreens, ResetPasswordTaggingEnum } from '@/features/sign-in';
import { goBack, goTo } from '@/navigation/moves';

import { useKeep } from '../kit/Flow';
import { IdentityStep } from '../kit/IdentityStep';
import { ManualBanner } from '../kit/ManualBanner';
import { WrongTwiceWarning } from '../kit/WrongTwiceWarning';
import { useForgotPassword } from '../services/useForgotPassword';
import { UpdateDataModal } from './UpdateDataModal';

export function CheckUserScreen() {
  const { params } = useRoute() as { params?: { isAttemptingToLogin?: boolean } };
  const hospitalization = useFeatureFlagQuery(FeatureNameEnum.MY_HOSPITALIZATION);
  const isAsking = hospitalization.isPlaceholderData && hospitalization.isFetching;
  const { isLoading, errorState, clearErrors, checkUser, send } = useForgotPassword();
  const [hasNoContact, setHasNoContact] = useState(false);
  const keep = useKeep();
  const tellFilled = useCallback(() => void RegisterEvent(ResetPasswordTaggingEnum.FILL_IDENTIFICATION_DATA), []);

  const submit = async (identity: RecoveryIdentity) => {
    if (!(await checkUser(identity))) return;
    const sent = await send(identity);
    if (!sent) return;
    const { emailMascarado: email = '', telefoneMascarado: phone = '' } = sent.content ?? {};
    if (sent.content && !email && !phone) return setHasNoContact(true);
    keep({ identity, contacts: { email, phone } });
    goTo(ForgotPasswordScreens.VERIFICATION_CODE);
    void analyticsLogEvent(eventNames.FORGOT_PASSWORD_VERIFICATION_CODE);
  };

  return (
    <IdentityStep
      title={t('FORGOT_PASSWORD.STEP_ONE_TITLE')}
      onBack={goBack}
      onClose={goBack}
      progress={1}
      isStrict
      isLoading={isAsking || isLoading}
      errorState={errorState}
      clearErrors={clearErrors}
      onAttempt={() => void RegisterEvent(ResetPasswordTaggingEnum.CLICK_RECOVER_PASSWORD)}
      onFilled={tellFilled}
      onSubmit={submit}
      intro={
        <>
          <Text size={16}>{t('FORGOT_PASSWORD.STEP_ONE_SUBTITLE')}</Text>
          <ManualBanner />
          {params?.isAttemptingToLogin && <WrongTwiceWarning />}
        </>
      }
    >
      {hospitalization.data && (
        <Alert
          removeMarginTop
          customIcon="help-outline-filled"
          textSize={14}
          text={t('MY_HOSPITALIZATION.COMPANIONS_ALERT_TO_ACCESS_APP')}
        />
      )}
      <UpdateDataModal
        visible={hasNoContact}
        onClose={() => setHasNoContact(false)}
        onBack={goBack}
        onHelp={() => goTo(ForgotPasswordScreens.NEED_HELP)}
      />
    </IdentityStep>
  );
}
