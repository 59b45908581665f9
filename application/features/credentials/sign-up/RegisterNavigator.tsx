import { Flow } from '../kit/Flow';
import { RegisterContactScreen } from './RegisterContactScreen';
import { RegisterScreens } from './RegisterScreens';
import { RegisterUserScreen } from './RegisterUserScreen';
import { ResendVerificationCodeScreen } from './ResendVerificationCodeScreen';
import { SetPasswordScreen } from './SetPasswordScreen';
import { SetPasswordSuccessScreen } from './SetPasswordSuccessScreen';
import { VerificationCodeScreen } from './VerificationCodeScreen';

/** Beneficiaries of a plan create the credentials for the app. */
export const RegisterNavigator = () => (
  <Flow
    steps={{
      [RegisterScreens.REGISTER_USER]: { Screen: RegisterUserScreen },
      [RegisterScreens.REGISTER_CONTACT]: { Screen: RegisterContactScreen, needs: 'beneficiary' },
      [RegisterScreens.VERIFICATION_CODE]: { Screen: VerificationCodeScreen, needs: 'cdPessoa' },
      [RegisterScreens.RESEND_VERIFICATION_CODE]: { Screen: ResendVerificationCodeScreen, needs: 'codeSentAt' },
      [RegisterScreens.SET_PASSWORD]: { Screen: SetPasswordScreen, needs: 'code' },
      [RegisterScreens.SET_PASSWORD_SUCCESS]: { Screen: SetPasswordSuccessScreen },
    }}
  />
);
