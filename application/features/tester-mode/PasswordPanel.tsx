import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { t } from '@/core/translations';
import { Text } from '@/design-system';

import { Button, Drawer } from './pieces';

/** Asks for the tester password; `unlock` says whether it is right. */
export function PasswordPanel({ unlock, onClose }: { unlock: (password: string) => boolean; onClose: () => void }) {
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const send = () => {
    if (!password) setError(t('QA_MODE.VALIDATION.PASSWORD_REQUIRED'));
    else if (!unlock(password)) setError(t('QA_MODE.VALIDATION.PASSWORD_INVALID'));
  };
  return (
    <Drawer
      onClose={onClose}
      headerContent={
        <Text size={14} bold color="BLACK">
          {t('QA_MODE.INSERT_PASSWORD')}
        </Text>
      }
    >
      <TextInput
        secureTextEntry
        autoCapitalize="none"
        autoCorrect={false}
        aria-label={t('QA_MODE.ENTER_PASSWORD')}
        placeholder={t('QA_MODE.ENTER_PASSWORD')}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={send}
        style={styles.input}
      />
      {error ? (
        <Text size={13} bold color="RED_TEXT" role="alert">
          {error}
        </Text>
      ) : null}
      <Button themeStyle="secondary" text={t('QA_MODE.BUTTON.SEND')} onPress={send} />
    </Drawer>
  );
}

const styles = StyleSheet.create({
  input: { height: 44, paddingHorizontal: 12, borderWidth: 1, borderColor: 'black', borderRadius: 8 },
});
