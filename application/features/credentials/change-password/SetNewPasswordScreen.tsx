import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { PasswordStep } from '../kit/PasswordStep';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { useSetPasswordController } from './useSetPasswordController';

export function SetNewPasswordScreen() {
  const { isLoading, errorState, validateNewPassword, outcome, closeError, goToLogin, isLeaving } =
    useSetPasswordController();
  return (
    <>
      <PasswordStep
        title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
        onBack={goBack}
        isLoading={isLoading}
        errorState={errorState}
        onLogin={() => void goToLogin()}
        label={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD_SET_NEW_PASSWORD.SAVE')}
        onSubmit={validateNewPassword}
        intro={
          <ScreenTopInfos
            dialogIcon="closed-padlock"
            title="ACCOUNT_OPTIONS.CHANGING_OF_PASSWORD"
            description="SET_PASSWORD.NOW_CREATE_NEW_PASSWORD"
          />
        }
      />
      <MessageDialog
        visible={outcome === 'changed'}
        title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
        iconType="success"
        textSize={18}
        text={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD_SET_NEW_PASSWORD_SUCCESS.TEXT')}
      >
        <Button mode="contained" loading={isLeaving} onPress={() => void goToLogin()}>
          {t('COMMON.UNDERSTOOD')}
        </Button>
      </MessageDialog>
      <MessageDialog
        visible={outcome === 'refused'}
        title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
        iconType="errored"
        heading={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD_SET_NEW_PASSWORD_ERROR.TEXT')}
        textSize={18}
        text={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD_SET_NEW_PASSWORD_ERROR.DESCRIPTION')}
        onDismiss={closeError}
      />
    </>
  );
}
