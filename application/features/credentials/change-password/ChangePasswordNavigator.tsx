import { ChangePasswordScreens } from '@/features/password-operations';

import { Flow } from '../kit/Flow';
import { ResendVerificationCodeScreen } from './ResendVerificationCodeScreen';
import { SetNewPasswordScreen } from './SetNewPasswordScreen';
import { VerificationCodeScreen } from './VerificationCodeScreen';

/** Members who are signed in change their password, and sign in with the new one. */
export const ChangePasswordNavigator = () => (
  <Flow
    steps={{
      [ChangePasswordScreens.VERIFICATION_CODE]: { Screen: VerificationCodeScreen },
      [ChangePasswordScreens.RESEND_VERIFICATION_CODE]: { Screen: ResendVerificationCodeScreen, needs: 'cdPessoa' },
      [ChangePasswordScreens.CHANGE_PASSWORD]: { Screen: SetNewPasswordScreen, needs: 'code' },
    }}
  />
);
