import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import type { ComponentType } from 'react';

import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { PersistentReactQueryProvider } from '@/core/query';
import { OverlayProvider, Text, ToastProvider } from '@/design-system';
import { TermsStorage } from '@/features/sign-in';
import { navigationRef } from '@/navigation/place';

import { BaseRecoverPasswordNavigator, CustomForgotPasswordNavigator } from '..';

// No control of this brand opens these flows: here they are taken as members of another one would.

const answers: Record<string, object> = {
  'check-user-existence': { sucesso: true },
  'send-token': { content: { emailMascarado: 'ma*****@example.com', telefoneMascarado: null } },
  'check-token': { success: true },
  'confirm-registration': {},
};
const request = jest.spyOn(transport, 'request').mockImplementation(async ({ url = '' }: AxiosRequestConfig) => ({
  status: 200,
  data: answers[url.split('/').at(-1) ?? ''] ?? {},
}));
const sent = () =>
  request.mock.calls.map(([{ url = '' }]) => url.split('/').at(-1) ?? '').filter((path) => path in answers);

const Stack = createNativeStackNavigator<ParamListBase>();

const open = (flow: ComponentType) =>
  render(
    <OverlayProvider>
      <ToastProvider>
        <PersistentReactQueryProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="RecoverPassword" component={flow} />
              <Stack.Screen name="SignedOffNavigator">{() => <Text>login</Text>}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </PersistentReactQueryProvider>
      </ToastProvider>
    </OverlayProvider>,
  );

async function type(field: string, text: string) {
  const input = await screen.findByLabelText(field);
  await act(async () => fireEvent.changeText(input, text));
}
async function press(name: string) {
  // The steps before stay underneath.
  const button = () => screen.getAllByRole('button', { name }).at(-1);
  await waitFor(() => expect(button()).toBeEnabled());
  await act(async () => fireEvent.press(button()!));
}

async function identify() {
  await type('Digite seu CPF, Carteirinha ou E-mail', '107.203.311-96');
  await type('Digite sua data de nascimento', '10051980');
  await press('Recuperar senha');
}
async function giveContacts(onward: string) {
  for (const field of ['Digite seu e-mail', 'Confirme seu e-mail']) await type(field, 'marina@example.com');
  for (const field of ['Digite seu celular', 'Confirme seu celular']) await type(field, '85999998888');
  await press(onward);
}
async function setPassword() {
  for (const field of ['Digite a nova senha', 'Repita a nova senha']) await type(field, 'Abc12!');
  await press('Finalizar');
  await press('Acessar conta');
  await screen.findByText('login');
}

beforeEach(() => request.mockClear());

test('the base flow sends a code to the member before it takes a password', async () => {
  await keyValue.setItem(TermsStorage, 'true');
  open(BaseRecoverPasswordNavigator);
  await identify();
  await giveContacts('Continuar');
  await type('Código de segurança', '1234567');
  await press('Validar código');
  await setPassword();
  expect(sent()).toEqual(['check-user-existence', 'send-token', 'check-token', 'confirm-registration']);
});

test('the second flow takes a password without a code, and asks for no terms', async () => {
  await keyValue.removeItem(TermsStorage);
  open(CustomForgotPasswordNavigator);
  await identify();
  await giveContacts('Recuperar senha');
  await setPassword();
  expect(sent()).toEqual(['check-user-existence', 'confirm-registration']);
});
