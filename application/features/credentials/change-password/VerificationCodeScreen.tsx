import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { eventNames } from '@/core/reporting';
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

  if (!cdPessoa) return null;
  return (
    <CodeStep
      title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
      onBack={goBack}
      isLoading={isLoading}
      hasResendButton
      onResend={() => goTo(ChangePasswordScreens.RESEND_VERIFICATION_CODE)}
      check={(cdToken) => validateTokenRegister({ cdPessoa, cdToken })}
      event={eventNames.REGISTER_VALIDATE_VERIFICATION_CODE}
      onValid={() => replaceWith(ChangePasswordScreens.CHANGE_PASSWORD)}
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
