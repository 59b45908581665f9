import { eventNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { goBack, goTo, replaceWith } from '@/navigation/moves';

import { CodeStep } from '../kit/CodeStep';
import { useNeeded } from '../kit/Flow';
import { ContactBox } from '../kit/IconRows';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { goToLogin } from '../moves';
import { useRegister } from '../services/useRegister';
import { RegisterScreens } from './RegisterScreens';

export function VerificationCodeScreen() {
  const cdPessoa = useNeeded('cdPessoa');
  const { email, phone } = useNeeded('contacts');
  const { isLoading, validateTokenRegister } = useRegister();
  return (
    <CodeStep
      title={t('VERIFICATION_CODE.SECURITY_CODE')}
      onBack={goBack}
      onClose={goToLogin}
      isLoading={isLoading}
      onResend={() => goTo(RegisterScreens.RESEND_VERIFICATION_CODE)}
      check={(cdToken) => validateTokenRegister({ cdPessoa, cdToken })}
      event={eventNames.REGISTER_VALIDATE_VERIFICATION_CODE}
      onValid={() => replaceWith(RegisterScreens.SET_PASSWORD)}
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
