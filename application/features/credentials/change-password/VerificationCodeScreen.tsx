import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { analyticsLogEvent, eventNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { ChangePasswordScreens } from '@/features/password-operations';
import { goBack, goTo, replaceWith } from '@/navigation/moves';

import { CodeStep } from '../kit/CodeStep';
import { useKeep } from '../kit/Flow';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { useRegister } from '../services/useRegister';

export function VerificationCodeScreen() {
  const { params } = useRoute() as { params?: { cdPessoa?: string } };
  const cdPessoa = params?.cdPessoa;
  const keep = useKeep();
  const { isLoading, validateTokenRegister } = useRegister();
  useEffect(() => {
    if (cdPessoa) keep({ cdPessoa });
    // No code was sent to anybody.
    else goBack();
  }, [cdPessoa, keep]);

  const submit = async (code: string) => {
    const isValid = Boolean(cdPessoa && (await validateTokenRegister({ cdPessoa, cdToken: code })));
    void analyticsLogEvent(eventNames.REGISTER_VALIDATE_VERIFICATION_CODE);
    if (!isValid) return false;
    keep({ code });
    replaceWith(ChangePasswordScreens.CHANGE_PASSWORD);
    return true;
  };
  return (
    <CodeStep
      title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
      onBack={goBack}
      isLoading={isLoading}
      onResend={() => goTo(ChangePasswordScreens.RESEND_VERIFICATION_CODE)}
      onSubmit={submit}
      intro={
        <ScreenTopInfos
          dialogIcon="closed-padlock"
          title="ACCOUNT_OPTIONS.CHANGING_OF_PASSWORD"
          description="VERIFICATION_CODE.ENTER_SECURITY_CODE_SEND_EMAIL_PHONE"
        />
      }
    />
  );
}
