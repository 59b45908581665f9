import { ForgotPasswordScreens } from '@/features/sign-in';

import { Flow } from '../kit/Flow';
import { CheckUserScreen } from './CheckUserScreen';
import { NeedHelp } from './NeedHelp';
import { SetPasswordScreen } from './SetPasswordScreen';
import { VerificationCodeScreen } from './VerificationCodeScreen';

/** Members who forgot their password prove who they are by a code and set a new one. */
export const ForgotPasswordNavigator = () => (
  <Flow
    steps={{
      [ForgotPasswordScreens.CHECK_USER]: { Screen: CheckUserScreen },
      [ForgotPasswordScreens.VERIFICATION_CODE]: { Screen: VerificationCodeScreen, needs: 'contacts' },
      [ForgotPasswordScreens.NEED_HELP]: { Screen: NeedHelp },
      [ForgotPasswordScreens.SET_PASSWORD]: { Screen: SetPasswordScreen, needs: 'code' },
    }}
  />
);
