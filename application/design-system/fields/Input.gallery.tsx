import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useForm } from 'react-hook-form';

import { Mask } from '@/core/utils';

import { useTheme } from '../theme';
import { ControlledInput, ControlledTextField, FormGroup, HelperText, Input } from '.';

const observation = 'Dor nas costas há duas semanas, pior à noite, sem melhora com repouso.';

export default function InputGallery() {
  const theme = useTheme();
  const [shown, setShown] = useState(false);
  const { control } = useForm({
    defaultValues: {
      empty: '',
      login: '12345678901',
      wrong: 'maria@',
      password: 'segredo',
      amount: '12345',
      phone: '11987654321',
      digits: '',
      fixed: 'Maria de Souza',
      long: 'Rua Professora Maria das Dores Albuquerque de Vasconcelos, 1200',
      notes: observation,
    },
  });
  const field = { control, theme, mode: 'outlined' } as const;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 24, gap: 12 }}>
      <ControlledTextField {...field} name="empty" label="Nome da mãe" placeholder="Como está no documento" />
      <ControlledTextField {...field} name="login" label="CPF, carteirinha ou e-mail" mask={Mask.cpfCarteirinhaEmail} />
      <FormGroup spacingBottom={4}>
        <ControlledTextField {...field} name="wrong" label="E-mail" error keyboardType="email-address" />
        <HelperText error>Informe um e-mail válido, como nome@exemplo.com.br</HelperText>
      </FormGroup>
      <ControlledTextField
        {...field}
        name="password"
        type="password"
        label="Senha"
        secureTextEntry={!shown}
        showPassowrd={shown}
        handleShowPassowrd={() => setShown(!shown)}
      />
      <ControlledTextField
        {...field}
        name="amount"
        label="Valor da sessão"
        mask="currency"
        leftIcon={{ name: 'brl-icon' }}
        disableClear
      />
      <ControlledInput
        {...field}
        name="phone"
        label="Celular"
        mask={Mask.phone}
        maxLength={15}
        keyboardType="phone-pad"
      />
      <ControlledInput {...field} name="digits" label="Agência" mask={Mask.numbers} keyboardType="number-pad" />
      <ControlledInput {...field} name="fixed" label="Titular" readOnly />
      <ControlledTextField {...field} name="long" label="Endereço completo como no comprovante" disabled />
      <ControlledTextField
        {...field}
        name="notes"
        multiline
        numberOfLines={7}
        disableClear
        placeholder="Conte o que precisa"
        style={{ minHeight: 172 }}
      />
      <Input theme={theme} rounded dense placeholder="Buscar" value="" style={{ borderRadius: 20 }} />
    </ScrollView>
  );
}
