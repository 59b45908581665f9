import { useEffect } from 'react';

import { t } from '@/core/translations';
import { useToast, WithoutConnectionModal } from '@/design-system';
import { FingerPrintActiveModal, FingerPrintModal } from '@/features/biometrics';
import { TermsModal, useLoginController } from '@/features/sign-in';

import { useNeeded } from '../kit/Flow';
import { SuccessStep } from '../kit/SuccessStep';

/** Signs the member in with the new password, as the login screen would. */
export function SetPasswordSuccessScreen() {
  const { usuario } = useNeeded('access');
  const senha = useNeeded('password');
  const login = useLoginController();
  const { createToast } = useToast();
  const { authError } = login;
  useEffect(() => {
    if (authError) createToast({ title: t('COMMON.SORRY_TRY_AGAIN'), duration: 3000 });
  }, [authError, createToast]);

  return (
    <>
      <SuccessStep
        header={t('SET_PASSWORD_SUCCESS.PASSWORD_CHANGED')}
        title="SET_PASSWORD_SUCCESS.NEW_PASSWORD_CHANGED"
        description="SET_PASSWORD_SUCCESS.ACCESS_ACCOUNT_USING_NEW_PASSWORD"
        isLoading={login.loading}
        onContinue={() => void login.handleFormAuthentication({ usuario, senha })}
      />
      <TermsModal
        visible={login.termsModalVisible.visible}
        onDismiss={() => login.setTermsModalVisible({ isLogin: false, visible: false })}
        onAcceptTerms={login.onAcceptTerms}
        resetFormData={login.resetFormData}
      />
      <WithoutConnectionModal
        visible={login.showWithoutConnectionModal}
        hideModal={() => login.setShowWithoutConnectionModal(false)}
      />
      <FingerPrintActiveModal
        visible={login.fingerPrintModalVisible}
        onSuccess={login.onAcceptFingerPrint}
        onDismiss={login.onActionDismissFingerPrint}
      />
      <FingerPrintModal
        visible={login.fingerPrintModalSuccessVisible}
        onSuccess={login.handleChangeFingerPrintModalSuccess}
        onDismiss={login.handleChangeFingerPrintModalSuccess}
      />
    </>
  );
}
