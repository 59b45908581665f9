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
      [RegisterScreens.REGISTER_USER]: { component: RegisterUserScreen },
      [RegisterScreens.REGISTER_CONTACT]: { component: RegisterContactScreen, needs: 'beneficiary' },
      [RegisterScreens.VERIFICATION_CODE]: { component: VerificationCodeScreen, needs: 'cdPessoa' },
      [RegisterScreens.RESEND_VERIFICATION_CODE]: { component: ResendVerificationCodeScreen, needs: 'codeSentAt' },
      [RegisterScreens.SET_PASSWORD]: { component: SetPasswordScreen, needs: 'code' },
      [RegisterScreens.SET_PASSWORD_SUCCESS]: { component: SetPasswordSuccessScreen },
    }}
  />
);
