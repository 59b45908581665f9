import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';

import { useNeeded } from '../kit/Flow';
import { ResendStep } from '../kit/ResendStep';
import { goToLogin } from '../moves';
import { useRegister } from '../services/useRegister';

export function ResendVerificationCodeScreen() {
  const cdPessoa = useNeeded('cdPessoa');
  const { resendTokenRegister } = useRegister();
  return (
    <ResendStep
      title={t('RESEND_VERIFICATION_CODE.CUSTOM_HEADER')}
      onClose={goToLogin}
      leavesInAnyCase
      resend={async () => {
        const { statusCode } = await resendTokenRegister({ cdPessoa });
        return statusCode === HttpStatusCode.ok;
      }}
    />
  );
}
