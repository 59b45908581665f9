import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { useFormState, type Control } from 'react-hook-form';
import { StyleSheet, View, type TextInput } from 'react-native';

import { t, translate } from '@/core/translations';
import { Alert, ControlledTextField, HelperText, Text } from '@/design-system';

import type { LoginValues } from '../rules/schema';

interface CredentialFieldsProps {
  control: Control<LoginValues, unknown, LoginValues>;
  passwordLabel: string;
  passwordMaxLength: number;
  /** Stands at the end of the password's caption. */
  link?: ReactNode;
  authError: string;
  /** Called when the member changes a field, not when the form does. */
  onEdit: () => void;
  onFocus?: () => void;
  onSubmit: () => void;
}

/** Identifier and password, with what is wrong about them. */
export function CredentialFields({
  control,
  passwordLabel,
  passwordMaxLength,
  link,
  authError,
  onEdit,
  onFocus,
  onSubmit,
}: CredentialFieldsProps) {
  const { errors } = useFormState({ control });
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const password = useRef<TextInput>(null);
  // Whoever comes back types the next one unseen.
  useFocusEffect(useCallback(() => () => setIsPasswordShown(false), []));
  const typing = {
    onChange: onEdit,
    onClearPress: onEdit,
    onFocus,
    autoCapitalize: 'none',
    autoCorrect: false,
  } as const;

  return (
    <>
      <View style={styles.field}>
        <Text aria-hidden bold size={16}>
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
        <HelperText error={!!errors.usuario} field={t('COMMON.USERNAME_LABEL')}>
          {translate(errors.usuario?.message ?? '')}
        </HelperText>
      </View>
      <View style={styles.field}>
        <View style={styles.captions}>
          <Text aria-hidden bold size={16}>
            {t('COMMON.PASSWORD')}
          </Text>
          {link}
        </View>
        <ControlledTextField
          {...typing}
          control={control}
          name="senha"
          type="password"
          label={passwordLabel}
          aria-label={t('COMMON.PASSWORD')}
          refInput={password}
          secureTextEntry={!isPasswordShown}
          showPassowrd={isPasswordShown}
          handleShowPassowrd={() => setIsPasswordShown(!isPasswordShown)}
          autoComplete="current-password"
          maxLength={passwordMaxLength}
          returnKeyType="go"
          onSubmitEditing={onSubmit}
          error={!!errors.senha}
        />
        <HelperText error={!!errors.senha} field={t('COMMON.PASSWORD')}>
          {translate(errors.senha?.message ?? '')}
        </HelperText>
        {authError ? <Alert type="errored" role="alert" text={authError} /> : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  captions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
});
