import { yupResolver } from '@hookform/resolvers/yup';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, Text, WithoutConnectionModal } from '@/design-system';

import { LoginTaggingEnum } from '../names';
import type { LoginController } from '../useLoginController';
import { AlertOtherPortalAccount } from './AlertOtherPortalAccount';
import { CredentialFields } from './CredentialFields';

type LoginFormProps = Pick<
  LoginController,
  | 'authError'
  | 'loading'
  | 'schema'
  | 'showWithoutConnectionModal'
  | 'showFingerPrintButton'
  | 'showLoginButton'
  | 'setAuthError'
  | 'setShowWithoutConnectionModal'
  | 'goToForgotPassword'
  | 'handleShowButton'
  | 'handleBiometryAuthentication'
  | 'handleFormAuthentication'
  | 'storeUrl'
  | 'clearStoreUrl'
> & { passwordMaxLength?: number };

const defaultValues = { usuario: '', senha: '' };

export function LoginForm({ passwordMaxLength = 6, ...controller }: LoginFormProps) {
  const { schema, authError, storeUrl, showFingerPrintButton, setShowWithoutConnectionModal } = controller;
  const { control, formState, handleSubmit, reset } = useForm({
    resolver: yupResolver(schema),
    mode: 'onTouched',
    defaultValues,
  });
  const isBusy = controller.loading || formState.isSubmitting;

  const submit = handleSubmit(async (values) => {
    void RegisterEvent(LoginTaggingEnum.CLICK_ACCESS_ACCOUNT);
    await controller.handleFormAuthentication(values);
  });
  const submitOnce = () => {
    if (!isBusy) void submit();
  };
  const forgetRefusal = () => {
    if (authError) controller.setAuthError('');
    if (storeUrl) controller.clearStoreUrl();
  };
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) reset(defaultValues);
  }, [isFocused, reset]);

  return (
    <View style={styles.form}>
      <WithoutConnectionModal
        visible={controller.showWithoutConnectionModal}
        hideModal={() => setShowWithoutConnectionModal(false)}
      />
      <CredentialFields
        control={control}
        passwordLabel={t('LOGIN.PASSWORD_PLACEHOLDER')}
        passwordMaxLength={passwordMaxLength}
        authError={authError}
        onEdit={forgetRefusal}
        onFocus={controller.handleShowButton}
        onSubmit={submitOnce}
        link={
          <Text
            size={16}
            color="PRIMARY"
            textDecoration="underline"
            onPress={controller.goToForgotPassword}
            style={styles.link}
          >
            {t('COMMON.FORGET_ACCOUNT')}
          </Text>
        }
      />
      {storeUrl ? <AlertOtherPortalAccount url={storeUrl} /> : null}
      <View style={styles.buttons}>
        {controller.showLoginButton && (
          <Button
            mode={showFingerPrintButton ? 'outlined' : 'contained'}
            icon="log-in"
            disabled={!formState.isValid || isBusy}
            loading={isBusy}
            onPress={submitOnce}
          >
            {t('COMMON.ACCESS_ACCOUNT')}
          </Button>
        )}
        {showFingerPrintButton && (
          <Button
            mode="contained"
            icon="finger-print"
            disabled={isBusy}
            loading={isBusy}
            onPress={() => void controller.handleBiometryAuthentication()}
          >
            {t('COMMON.ACCESS_WITH_FINGERPRINT')}
          </Button>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  // a touch area of 44 points in a line of 20
  link: { marginVertical: -12, paddingVertical: 12 },
  buttons: { gap: 12, marginTop: 8 },
});
