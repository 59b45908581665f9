import { analyticsLogEvent, eventNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { goBack, goTo, replaceWith } from '@/navigation/moves';

import { CodeStep } from '../kit/CodeStep';
import { ContactsStep } from '../kit/ContactsStep';
import { Flow, useKeep, useNeeded } from '../kit/Flow';
import { ResendStep } from '../kit/ResendStep';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { SuccessStep } from '../kit/SuccessStep';
import { WrongTwiceWarning } from '../kit/WrongTwiceWarning';
import { goToLogin } from '../moves';
import { useForgotPassword } from '../services/useForgotPassword';
import { CheckUserScreen } from './CheckUserScreen';
import { SetPasswordScreen } from './SetPasswordScreen';

const Screens = {
  CHECK_USER: 'ForgotPasswordCheckUser',
  SEND_VERIFICATION_CODE: 'ForgotPasswordSendVerificationCode',
  VERIFICATION_CODE: 'ForgotPasswordVerificationCode',
  RESEND_VERIFICATION_CODE: 'ForgotPasswordResendVerificationCode',
  SET_PASSWORD: 'ForgotPasswordSetPassword',
  SET_PASSWORD_SUCCESS: 'ForgotPasswordSetPasswordSuccess',
} as const;

function SendVerificationCodeScreen() {
  const identity = useNeeded('identity');
  const keep = useKeep();
  const { isLoading, errorState, send } = useForgotPassword();
  return (
    <ContactsStep
      title={t('FORGOT_PASSWORD.CUSTOM_HEADER')}
      onBack={goBack}
      onClose={goToLogin}
      label={t('COMMON.CONTINUE')}
      isSending={isLoading}
      errorState={errorState}
      intro={
        <ScreenTopInfos
          dialogIcon="lock-circle-filled"
          title="COMMON.RECOVER_PASSWORD"
          description="SEND_VERIFICATION_CODE.ENTER_REGISTRATION_DETAILS"
        />
      }
      onSubmit={async (contacts) => {
        const sent = await send(identity);
        if (!sent?.content) return;
        keep({ contacts });
        goTo(Screens.VERIFICATION_CODE);
      }}
    />
  );
}

function VerificationCodeScreen() {
  const identity = useNeeded('identity');
  const { isLoading, tokenValidate } = useForgotPassword();
  return (
    <CodeStep
      title={t('VERIFICATION_CODE.SECURITY_CODE')}
      onBack={goBack}
      onClose={goToLogin}
      isLoading={isLoading}
      onResend={() => goTo(Screens.RESEND_VERIFICATION_CODE)}
      check={(token) => tokenValidate({ ...identity, token })}
      event={eventNames.FORGOT_PASSWORD_VALIDATE_CODE}
      onValid={() => goTo(Screens.SET_PASSWORD)}
      intro={
        <ScreenTopInfos
          dialogIcon="dialog-filled"
          title="COMMON.RECOVER_PASSWORD"
          description="VERIFICATION_CODE.ENTER_SECURITY_CODE_SEND_EMAIL_PHONE_INFORMED"
        />
      }
    />
  );
}

function ResendVerificationCodeScreen() {
  const identity = useNeeded('identity');
  const { resend } = useForgotPassword();
  return (
    <ResendStep
      title={t('RESEND_VERIFICATION_CODE.CUSTOM_HEADER')}
      onClose={goToLogin}
      resend={async () => Boolean(await resend(identity))}
    />
  );
}

const steps = {
  [Screens.CHECK_USER]: {
    Screen: () => (
      <CheckUserScreen
        title={t('FORGOT_PASSWORD.CUSTOM_HEADER')}
        notice={<WrongTwiceWarning />}
        next={Screens.SEND_VERIFICATION_CODE}
        onDone={() => void analyticsLogEvent(eventNames.FORGOT_PASSWORD_VERIFICATION_CODE)}
      />
    ),
  },
  [Screens.SEND_VERIFICATION_CODE]: { Screen: SendVerificationCodeScreen, needs: 'identity' },
  [Screens.VERIFICATION_CODE]: { Screen: VerificationCodeScreen, needs: 'contacts' },
  [Screens.RESEND_VERIFICATION_CODE]: { Screen: ResendVerificationCodeScreen, needs: 'codeSentAt' },
  [Screens.SET_PASSWORD]: {
    needs: 'code',
    Screen: () => (
      <SetPasswordScreen
        header={t('FORGOT_PASSWORD.CUSTOM_HEADER')}
        title="SET_PASSWORD.VALIDATED_CODE"
        description="SET_PASSWORD.NOW_CREATE_NEW_PASSWORD"
        onBack={goBack}
        onDone={() => replaceWith(Screens.SET_PASSWORD_SUCCESS)}
      />
    ),
  },
  [Screens.SET_PASSWORD_SUCCESS]: {
    Screen: () => (
      <SuccessStep
        header={t('SET_PASSWORD_SUCCESS.PASSWORD_CHANGED')}
        title="SET_PASSWORD_SUCCESS.NEW_PASSWORD_CHANGED"
        description="SET_PASSWORD_SUCCESS.ACCESS_ACCOUNT_USING_NEW_PASSWORD"
      />
    ),
  },
} as const;

/** The way to a new password of brands without one of their own. */
export const BaseRecoverPasswordNavigator = () => <Flow steps={steps} />;
