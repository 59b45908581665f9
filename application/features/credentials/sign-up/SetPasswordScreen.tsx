import { analyticsLogConversion, conversionNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { goBack, replaceWith } from '@/navigation/moves';
import { SignedOffFlows } from '@/navigation/names';

import { useNeeded } from '../kit/Flow';
import { PasswordStep } from '../kit/PasswordStep';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { goToLogin } from '../moves';
import type { PasswordForm } from '../rules/password';
import { useRegister } from '../services/useRegister';
import { RegisterScreens } from './RegisterScreens';
import { SignedOffHeader } from './SignedOffHeader';

export function SetPasswordScreen() {
  const beneficiary = useNeeded('beneficiary');
  const cdPessoa = useNeeded('cdPessoa');
  const { email, phone } = useNeeded('contacts');
  const token = useNeeded('code');
  const { isLoading, errorState, registerUser } = useRegister();

  const submit = async ({ novaSenha: cdSenha }: PasswordForm) => {
    const request = { ...beneficiary, cdPessoa, dsEmailLogin: email, celular: phone, token, cdSenha };
    if (!(await registerUser(request))) return;
    replaceWith(RegisterScreens.SET_PASSWORD_SUCCESS);
    void analyticsLogConversion(conversionNames.SIGN_UP_COMPLETE);
  };
  return (
    <PasswordStep
      title={t('SET_PASSWORD.REGISTER')}
      onBack={goBack}
      onClose={goToLogin}
      band={<SignedOffHeader step={3} text={t('SET_PASSWORD.REGISTER_NEW_PASSWORD')} />}
      isLoading={isLoading}
      errorState={errorState}
      flow={SignedOffFlows.REGISTER}
      label={t('COMMON.FINALIZE')}
      onSubmit={submit}
      intro={
        <ScreenTopInfos
          dialogIcon="password-info-filled"
          title="SET_PASSWORD.VALIDATED_CODE"
          description="SET_PASSWORD.NOW_CREATE_NEW_PASSWORD"
        />
      }
    />
  );
}
