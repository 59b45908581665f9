import { t } from '@/core/translations';
import { goBack, goTo } from '@/navigation/moves';

import { Flow } from '../kit/Flow';
import { ManualBanner } from '../kit/ManualBanner';
import { SuccessStep } from '../kit/SuccessStep';
import { CheckUserScreen } from './CheckUserScreen';
import { SetNewDataScreen } from './SetNewDataScreen';
import { SetPasswordScreen } from './SetPasswordScreen';

const Screens = {
  CHECK_USER: 'ForgotPasswordCheckUser',
  SET_NEW_DATA: 'ForgotPasswordSetNewDataUser',
  SET_PASSWORD: 'ForgotPasswordSetPassword',
  SET_PASSWORD_SUCCESS: 'ForgotPasswordSetPasswordSuccess',
} as const;

const steps = {
  [Screens.CHECK_USER]: {
    Screen: () => (
      <CheckUserScreen
        title={t('COMMON.FORGET_ACCOUNT')}
        notice={<ManualBanner />}
        isOpen
        hasOneAnswer
        next={Screens.SET_NEW_DATA}
      />
    ),
  },
  [Screens.SET_NEW_DATA]: {
    needs: 'identity',
    Screen: () => (
      <SetNewDataScreen
        title={t('FORGOT_PASSWORD.CUSTOM_HEADER')}
        notice={<ManualBanner />}
        next={Screens.SET_PASSWORD}
      />
    ),
  },
  [Screens.SET_PASSWORD]: {
    needs: 'contacts',
    Screen: () => (
      <SetPasswordScreen
        header={t('COMMON.CREATE_NEW_PASSWORD')}
        title="COMMON.CREATE_NEW_PASSWORD"
        description="SET_PASSWORD.MAKE_UP_A_NEW_PASSWORD"
        onBack={goBack}
        onDone={() => goTo(Screens.SET_PASSWORD_SUCCESS)}
      />
    ),
  },
  [Screens.SET_PASSWORD_SUCCESS]: {
    Screen: () => (
      <SuccessStep
        header={t('SET_PASSWORD_SUCCESS.PASSWORD_CHANGED')}
        title="SET_PASSWORD_SUCCESS.PASSWORD_CHANGED"
        description="SET_PASSWORD_SUCCESS.ACCESS_ACCOUNT_USING_NEW_PASSWORD"
      />
    ),
  },
} as const;

/** A second way without a code, for a brand's route table to mount. */
export const CustomForgotPasswordNavigator = () => <Flow steps={steps} />;
