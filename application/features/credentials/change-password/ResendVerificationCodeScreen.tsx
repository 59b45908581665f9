import { t } from '@/core/translations';
import { useMyProfile } from '@/features/password-operations';

import { useNeeded } from '../kit/Flow';
import { ResendStep } from '../kit/ResendStep';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';

export function ResendVerificationCodeScreen() {
  const cdPessoa = useNeeded('cdPessoa');
  const { resend } = useMyProfile();
  return (
    <ResendStep
      title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
      resend={() => resend({ cdPessoa })}
      intro={<ScreenTopInfos dialogIcon="closed-padlock" title="RESEND_VERIFICATION_CODE.BEFORE_SEND_NEW_CODE" />}
    />
  );
}
