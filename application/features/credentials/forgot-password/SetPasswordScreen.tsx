import { useState } from 'react';

import { analyticsLogConversion, conversionNames, RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { MessageDialog, Text } from '@/design-system';
import { ResetPasswordTaggingEnum } from '@/features/sign-in';
import { goBack, goTo } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

import { useNeeded } from '../kit/Flow';
import { PasswordStep } from '../kit/PasswordStep';
import { isGoodPassword, PASSWORD_LENGTH, type PasswordForm } from '../rules/password';
import { useForgotPassword } from '../services/useForgotPassword';

const goToLogin = () => goTo(SignedOffScreens.LOGIN);

function tellFilled(password: string): void {
  if (password.length !== PASSWORD_LENGTH) return;
  void RegisterEvent(ResetPasswordTaggingEnum.FILL_NEW_PASSWORD, {
    senha_valida: isGoodPassword(password) ? 'sim' : 'nao',
  });
}

export function SetPasswordScreen() {
  const identity = useNeeded('identity');
  const startedAt = useNeeded('startedAt');
  const { isLoading, errorState, newPassword } = useForgotPassword();
  const [isSet, setIsSet] = useState(false);

  const submit = async ({ novaSenha: cdSenha, contraSenha }: PasswordForm) => {
    void RegisterEvent(ResetPasswordTaggingEnum.CONFIRM_NEW_PASSWORD);
    if (await newPassword({ ...identity, cdSenha, contraSenha })) setIsSet(true);
  };
  const finish = () => {
    void RegisterEvent(ResetPasswordTaggingEnum.RESET_PASSWORD_SUCCESS, {
      canal: 'app',
      tempo_total_fluxo: Math.round((Date.now() - startedAt) / 1000),
    });
    void analyticsLogConversion(conversionNames.CHANGE_PASSWORD_COMPLETE);
    setIsSet(false);
    goToLogin();
  };

  return (
    <>
      <PasswordStep
        title={t('FORGOT_PASSWORD.SET_PASSWORD_TITLE')}
        onBack={goBack}
        onClose={goToLogin}
        progress={3}
        judgesOnSubmit
        isLoading={isLoading}
        errorState={errorState}
        intro={
          <Text size={16} color="GRAY_DARK">
            {t('FORGOT_PASSWORD.SET_PASSWORD_SUBTITLE')}
          </Text>
        }
        label={t('COMMON.FINALIZE')}
        onChangeNewPasswordCallback={tellFilled}
        onSubmit={submit}
      />
      <MessageDialog
        visible={isSet}
        title={t('COMMON.CONCLUSION')}
        iconType="success"
        heading={t('SET_PASSWORD_SUCCESS.YOU_PASSWORD_SUCCESSFULLY_CHANGED')}
        text={t('SET_PASSWORD_SUCCESS.CHANGE_PASSWORD_SUCCESS')}
        color="GRAY_DARK"
        onDismiss={finish}
        button={t('COMMON.ACCESS_ACCOUNT')}
      />
    </>
  );
}
