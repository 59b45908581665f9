import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FormProvider, useForm } from 'react-hook-form';

import { runningTime } from '@/core/platform/foreground';

import { Text } from '../foundation/Text';
import {
  BirthDateField,
  CELL_COUNT,
  CodeField,
  CodeInput,
  EmailField,
  formatWait,
  Labelled,
  PasswordField,
  PhoneField,
  Twice,
  useCode,
  useSecondsUntil,
  VerificationCodeStates,
} from '.';

export default function FormFieldsGallery() {
  const code = useCode();
  const [end] = useState(() => runningTime() + 120_000);
  const form = useForm({
    defaultValues: { email: 'maria@exemplo.com.br', emailAgain: '', phone: '85987654321', birth: '', password: '' },
  });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16, gap: 16 }}>
      <CodeField code={code} />
      <CodeInput
        cellCount={CELL_COUNT}
        inputValue="1234567"
        setInputValue={() => undefined}
        codeStatus={VerificationCodeStates.INCORRECT}
      />
      <Text>{formatWait(useSecondsUntil(end))}</Text>
      <FormProvider {...form}>
        <Labelled label="E-mail">
          <Twice as={EmailField} name="email" repetition="emailAgain" repetitionLabel="Confirme seu e-mail" />
        </Labelled>
        <Labelled label="Celular">
          <PhoneField name="phone" />
        </Labelled>
        <BirthDateField name="birth" />
        <PasswordField name="password" label="Senha" />
      </FormProvider>
    </ScrollView>
  );
}
