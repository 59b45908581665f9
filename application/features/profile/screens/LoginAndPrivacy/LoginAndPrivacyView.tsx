import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomHeader, Layout, ListOptions, MessageDialog, Text } from '@/design-system';

import { RevokeDialogs } from '../../company-access/RevokeDialogs';
import { ModalFingerPrint } from '../../components/ModalFingerPrint';
import type { LoginAndPrivacyViewModel } from './useLoginAndPrivacyViewModel';

export function LoginAndPrivacyView({
  handleGoBack,
  options,
  hasNoOptions,
  fingerPrintModalsIsVisible,
  handleToggleFingerPrintModal,
  disableFingerPrint,
  isHolder,
  isRevoking,
  handleCloseRevoking,
  refusal,
  handleCloseRefusal,
}: LoginAndPrivacyViewModel) {
  const closeConfirmation = () => handleToggleFingerPrintModal('disable');
  const closeSuccess = () => handleToggleFingerPrintModal('disable-success');
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('LOGIN_AND_PRIVACY.TITLE')} leftButtonAction={handleGoBack} />}
    >
      <View style={styles.content}>
        {hasNoOptions ? (
          <Text center size={16} color="GRAY_DARK">
            {t('LOGIN_AND_PRIVACY.NO_OPTIONS')}
          </Text>
        ) : (
          <ListOptions options={options} />
        )}
      </View>
      <ModalFingerPrint
        type="disable"
        visible={fingerPrintModalsIsVisible.isDisable}
        title={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.TITLE')}
        text={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.TEXT')}
        description={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.DESCRIPTION')}
        onSuccess={() => void disableFingerPrint()}
        onCancel={closeConfirmation}
      />
      <ModalFingerPrint
        type="disable-success"
        visible={fingerPrintModalsIsVisible.isDisableSuccess}
        title={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_SUCCESS_DISABLED.TITLE')}
        text={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_SUCCESS_DISABLED.TEXT')}
        description={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_SUCCESS_DISABLED.DESCRIPTION')}
        onSuccess={closeSuccess}
        onCancel={closeSuccess}
      />
      {isRevoking && <RevokeDialogs isHolder={isHolder} onClose={handleCloseRevoking} />}
      <MessageDialog
        visible={refusal !== undefined}
        title={t('LOGIN_AND_PRIVACY.CHANGE_PASSWORD.TITLE')}
        iconType="errored"
        heading={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD_MODAL_ERROR.TEXT')}
        text={refusal}
        textSize={16}
        onDismiss={handleCloseRefusal}
      >
        <Button mode="contained" onPress={handleCloseRefusal}>
          {t('COMMON.UNDERSTOOD')}
        </Button>
      </MessageDialog>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
