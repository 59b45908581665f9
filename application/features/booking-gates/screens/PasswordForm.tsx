import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  Button,
  CustomHeader,
  HeaderContainer,
  HeaderContentWrapper,
  Input,
  Labelled,
  Layout,
  LoadingModal,
  Text,
} from '@/design-system';

export interface PasswordFormProps {
  title: string;
  heading: string;
  label?: string;
  /** Inside the field, until something is typed. */
  placeholder?: string;
  /** Shorter ones cannot be sent. */
  minLength: number;
  /** What the last try brought. */
  error?: string;
  isSending: boolean;
  /** Opens the keyboard whenever the screen shows. */
  takesFocus?: boolean;
  onSubmit: (password: string) => void;
  onEdit: () => void;
  onClose: () => void;
  /** Below the field. */
  children?: ReactNode;
}

/** Takes a password that somebody gave the member: the company, or whoever authorized an exam. */
export function PasswordForm({
  title,
  heading,
  label = t('COMMON.PASSWORD'),
  placeholder = t('COMMON.TYPE_PASSWORD'),
  minLength,
  error,
  isSending,
  takesFocus = false,
  onSubmit,
  onEdit,
  onClose,
  children,
}: PasswordFormProps) {
  const [password, setPassword] = useState('');
  // Nobody sees a blank that was copied along.
  const whole = password.trim();
  const field = useRef<TextInput>(null);
  useFocusEffect(
    useCallback(() => {
      if (takesFocus) field.current?.focus();
    }, [takesFocus]),
  );
  const edit = (text: string) => {
    setPassword(text);
    onEdit();
  };
  return (
    <Layout
      isBusy={isSending}
      header={<CustomHeader title={title} rightButtonAction={onClose} />}
      band={
        <HeaderContainer>
          <HeaderContentWrapper>
            <Text size={20} weight={600} bold color="WHITE">
              {heading}
            </Text>
          </HeaderContentWrapper>
        </HeaderContainer>
      }
      footer={
        <Button
          mode="contained"
          icon="arrow-right-filled"
          disabled={whole.length < minLength || isSending}
          hideKeyboardWhenPressed
          onPress={() => onSubmit(whole)}
        >
          {t('SCHEDULE.VALIDATE_PASSWORD')}
        </Button>
      }
    >
      <View style={styles.body}>
        <Labelled label={`${label}:`}>
          <Input
            ref={field}
            label={placeholder}
            value={password}
            onChangeText={edit}
            autoCapitalize="none"
            autoCorrect={false}
            error={error !== undefined}
            secureTextEntry
          />
        </Labelled>
        {error ? <Alert type="errored" text={error} removeMarginTop role="alert" /> : null}
        {children}
      </View>
      <LoadingModal visible={isSending} text={`${t('COMMON.WAIT')}...`} />
    </Layout>
  );
}

const styles = StyleSheet.create({ body: { padding: 16, gap: 16 } });
