import { yupResolver } from '@hookform/resolvers/yup';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View, type TextInput } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t, translate } from '@/core/translations';
import { Alert, Button, ControlledTextField, FormGroup, HelperText, Text } from '@/design-system';
import { canOpen } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

import { LoginTaggingEnum } from '../names';
import type { LoginController } from '../useLoginController';
import { AlertOtherPortalAccount } from './AlertOtherPortalAccount';
import { WithoutConnectionModal } from './WithoutConnectionModal';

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

const empty = { usuario: '', senha: '' };

export function LoginForm({
  authError,
  loading,
  schema,
  showWithoutConnectionModal,
  showFingerPrintButton,
  showLoginButton,
  passwordMaxLength = 6,
  setAuthError,
  setShowWithoutConnectionModal,
  goToForgotPassword,
  handleShowButton,
  handleBiometryAuthentication,
  handleFormAuthentication,
  storeUrl,
  clearStoreUrl,
}: LoginFormProps) {
  const { control, formState, handleSubmit, reset } = useForm({
    resolver: yupResolver(schema),
    mode: 'onTouched',
    defaultValues: empty,
  });
  const { errors, isValid, isSubmitting } = formState;
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const password = useRef<TextInput>(null);
  const isBusy = loading || isSubmitting;

  useFocusEffect(useCallback(() => reset(empty), [reset]));

  const submit = handleSubmit(async (values) => {
    void RegisterEvent(LoginTaggingEnum.CLICK_ACCESS_ACCOUNT);
    await handleFormAuthentication(values);
  });
  const forgetRefusal = () => {
    if (authError) setAuthError('');
    if (storeUrl) clearStoreUrl();
  };
  const typing = {
    // The member's own changes only: the fields are also emptied when the screen is seen again.
    onChange: forgetRefusal,
    onClearPress: forgetRefusal,
    onFocus: handleShowButton,
    autoCapitalize: 'none',
    autoCorrect: false,
  } as const;

  return (
    <View style={styles.form}>
      <WithoutConnectionModal
        visible={showWithoutConnectionModal}
        hideModal={() => setShowWithoutConnectionModal(false)}
      />
      <FormGroup>
        <Text bold size={16} aria-hidden>
          {t('COMMON.USERNAME_LABEL')}
        </Text>
        <ControlledTextField
          {...typing}
          control={control}
          name="usuario"
          mask="cpfCarteirinhaEmail"
          label={t('COMMON.USERNAME_PLACEHOLDER')}
          aria-label={t('COMMON.USERNAME_LABEL')}
          accessibilityHint={t('COMMON.USERNAME_PLACEHOLDER')}
          keyboardType="email-address"
          autoComplete="username"
          maxLength={256}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => password.current?.focus()}
          error={!!errors.usuario}
        />
        <HelperText error={!!errors.usuario}>{translate(errors.usuario?.message ?? '')}</HelperText>
      </FormGroup>
      <FormGroup>
        <View style={styles.labels}>
          <Text bold size={16} aria-hidden>
            {t('COMMON.PASSWORD')}
          </Text>
          {canOpen(SignedOffScreens.FORGOT_PASSWORD) && (
            <Text size={16} color="PRIMARY" textDecoration="underline" onPress={goToForgotPassword} style={styles.link}>
              {t('COMMON.FORGET_ACCOUNT')}
            </Text>
          )}
        </View>
        <ControlledTextField
          {...typing}
          control={control}
          name="senha"
          type="password"
          label={t('LOGIN.PASSWORD_PLACEHOLDER')}
          aria-label={t('COMMON.PASSWORD')}
          refInput={password}
          secureTextEntry={!isPasswordShown}
          showPassowrd={isPasswordShown}
          handleShowPassowrd={() => setIsPasswordShown(!isPasswordShown)}
          autoComplete="current-password"
          maxLength={passwordMaxLength}
          returnKeyType="go"
          onSubmitEditing={() => void submit()}
          error={!!errors.senha}
        />
        <HelperText error={!!errors.senha}>{translate(errors.senha?.message ?? '')}</HelperText>
        {authError ? <Alert type="errored" role="alert" text={authError} /> : null}
      </FormGroup>
      {storeUrl ? <AlertOtherPortalAccount url={storeUrl} /> : null}
      <View style={styles.buttons}>
        {showLoginButton && (
          <Button
            mode={showFingerPrintButton ? 'outlined' : 'contained'}
            icon="log-in"
            disabled={!isValid || isBusy}
            loading={isBusy}
            onPress={() => void submit()}
          >
            {t('COMMON.ACCESS_ACCOUNT')}
          </Button>
        )}
        {showFingerPrintButton && (
          <Button
            mode="contained"
            icon="finger-print"
            disabled={loading}
            loading={loading}
            onPress={() => void handleBiometryAuthentication()}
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
  labels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  link: { marginVertical: -12, paddingVertical: 12 },
  buttons: { gap: 12, marginTop: 8 },
});
