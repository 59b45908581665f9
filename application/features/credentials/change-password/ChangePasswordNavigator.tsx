import { ChangePasswordScreens } from '@/features/password-operations';

import { Flow } from '../kit/Flow';
import { ResendVerificationCodeScreen } from './ResendVerificationCodeScreen';
import { SetNewPasswordScreen } from './SetNewPasswordScreen';
import { VerificationCodeScreen } from './VerificationCodeScreen';

/** Members who are signed in change their password, and sign in with the new one. */
export const ChangePasswordNavigator = () => (
  <Flow
    steps={{
      [ChangePasswordScreens.VERIFICATION_CODE]: { component: VerificationCodeScreen },
      [ChangePasswordScreens.RESEND_VERIFICATION_CODE]: { component: ResendVerificationCodeScreen, needs: 'cdPessoa' },
      [ChangePasswordScreens.CHANGE_PASSWORD]: { component: SetNewPasswordScreen, needs: 'code' },
    }}
  />
);
