import { analyticsLogEvent, eventNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { goBack, goTo, replaceWith } from '@/navigation/moves';

import { CodeStep } from '../kit/CodeStep';
import { useKeep, useNeeded } from '../kit/Flow';
import { ContactBox } from '../kit/IconRows';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { goToLogin } from '../moves';
import { useRegister } from '../services/useRegister';
import { RegisterScreens } from './RegisterScreens';

export function VerificationCodeScreen() {
  const cdPessoa = useNeeded('cdPessoa');
  const { email, phone } = useNeeded('contacts');
  const keep = useKeep();
  const { isLoading, validateTokenRegister } = useRegister();

  const submit = async (code: string) => {
    const isValid = Boolean(await validateTokenRegister({ cdPessoa, cdToken: code }));
    void analyticsLogEvent(eventNames.REGISTER_VALIDATE_VERIFICATION_CODE);
    if (!isValid) return false;
    keep({ code });
    replaceWith(RegisterScreens.SET_PASSWORD);
    return true;
  };
  return (
    <CodeStep
      title={t('VERIFICATION_CODE.SECURITY_CODE')}
      onBack={goBack}
      onClose={goToLogin}
      isLoading={isLoading}
      onResend={() => goTo(RegisterScreens.RESEND_VERIFICATION_CODE)}
      onSubmit={submit}
      intro={
        <>
          <ScreenTopInfos
            dialogIcon="dialog-filled"
            description="VERIFICATION_CODE.ENTER_SECURITY_CODE_SEND_CONTACTS_BELOW"
          />
          <ContactBox email={Mask.partialHiddenEmail(email)} phone={Mask.partialHiddenPhone(phone)} />
        </>
      }
    />
  );
}
