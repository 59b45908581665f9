import { analyticsLogConversion, conversionNames } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';

import { useNeeded } from '../kit/Flow';
import { PasswordStep } from '../kit/PasswordStep';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { goToLogin } from '../moves';
import type { PasswordForm } from '../rules/password';
import { useForgotPassword } from '../services/useForgotPassword';

interface SetPasswordScreenProps {
  header: string;
  title: TextKey;
  description: TextKey;
  onBack?: () => void;
  onDone: () => void;
}

export function SetPasswordScreen({ header, title, description, onBack, onDone }: SetPasswordScreenProps) {
  const identity = useNeeded('identity');
  const { isLoading, errorState, newPassword } = useForgotPassword();
  const submit = async ({ novaSenha: cdSenha, contraSenha }: PasswordForm) => {
    if (!(await newPassword({ ...identity, cdSenha, contraSenha }))) return;
    onDone();
    void analyticsLogConversion(conversionNames.CHANGE_PASSWORD_COMPLETE);
  };
  return (
    <PasswordStep
      title={header}
      onBack={onBack}
      onClose={goToLogin}
      isLoading={isLoading}
      errorState={errorState}
      label={t('COMMON.FINALIZE')}
      onSubmit={submit}
      intro={<ScreenTopInfos dialogIcon="password-info-filled" title={title} description={description} />}
    />
  );
}
