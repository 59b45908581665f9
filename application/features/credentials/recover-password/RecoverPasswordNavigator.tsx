import { t } from '@/core/translations';
import { goTo } from '@/navigation/moves';

import { Flow } from '../kit/Flow';
import { SuccessStep } from '../kit/SuccessStep';
import { WrongTwiceWarning } from '../kit/WrongTwiceWarning';
import { CheckUserScreen } from './CheckUserScreen';
import { SetNewDataScreen } from './SetNewDataScreen';
import { SetPasswordScreen } from './SetPasswordScreen';

const Screens = {
  CHECK_USER: 'RecoverPasswordCheckUser',
  SET_NEW_DATA: 'RecoverPasswordSetNewData',
  SET_PASSWORD: 'RecoverPasswordSetPassword',
  SET_PASSWORD_SUCCESS: 'RecoverPasswordSetPasswordSuccess',
} as const;

const steps = {
  [Screens.CHECK_USER]: {
    Screen: () => (
      <CheckUserScreen
        title={t('COMMON.FORGET_ACCOUNT')}
        notice={<WrongTwiceWarning />}
        hasOneAnswer
        next={Screens.SET_NEW_DATA}
      />
    ),
  },
  [Screens.SET_NEW_DATA]: {
    needs: 'identity',
    Screen: () => <SetNewDataScreen title={t('COMMON.REGISTER_DATA')} next={Screens.SET_PASSWORD} />,
  },
  [Screens.SET_PASSWORD]: {
    needs: 'contacts',
    Screen: () => (
      <SetPasswordScreen
        header={t('COMMON.CREATE_NEW_PASSWORD')}
        title="SET_PASSWORD.VALIDATED_CODE"
        description="SET_PASSWORD.NOW_CREATE_NEW_PASSWORD"
        onDone={() => goTo(Screens.SET_PASSWORD_SUCCESS)}
      />
    ),
  },
  [Screens.SET_PASSWORD_SUCCESS]: {
    Screen: () => (
      <SuccessStep
        header={t('SET_PASSWORD_SUCCESS.PASSWORD_SUCCESSFULLY_CREATED')}
        title="SET_PASSWORD_SUCCESS.NEW_PASSWORD_CHANGED"
        description="SET_PASSWORD_SUCCESS.ACCESS_ACCOUNT_USING_NEW_PASSWORD"
      />
    ),
  },
} as const;

/** The brand's way to a new password without a code: the back end decides whether that is enough. */
export const RecoverPasswordNavigator = () => <Flow steps={steps} />;
