import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';

import { getRealm } from '@/core/database';
import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { PersistentReactQueryProvider, queryClient } from '@/core/query';
import { AuthContextProvider } from '@/core/session';
import { OverlayProvider, Text, ToastProvider } from '@/design-system';
import { navigationRef } from '@/navigation/place';

import { FavoriteLocationsScreen, NewAddressScreen } from '.';

const work = {
  cdBeneficiarioEnderecoFavorito: 7,
  cdPessoa: 1,
  nmLocal: 'Trabalho',
  nmLogradouro: 'RUA GRANDE',
  dsComplemento: 'SALA 2',
  nmBairro: 'SÃO JOSÉ',
  nmCidade: 'SÃO LUÍS',
  nmUf: 'MA',
  nuCep: '65010200',
  flPrincipal: 'N',
};
const own = { cdUsuario: '9', nmTipoLogradouro: 'RUA', nmRua: 'A', nuEndereco: '12A', nmCidade: 'CRATO', nmUf: 'CE' };
const found = {
  nmTipoLogradouro: 'AVENIDA',
  nmRua: 'BEIRA MAR',
  nmBairro: 'MEIRELES',
  nmCidade: 'FORTALEZA',
  nmUf: 'CE',
};

let favorites: object[] = [];
let contacts: object = {};
let lookup: (cep: string) => unknown = () => found;
const statuses: Record<string, number> = {};
const sent: AxiosRequestConfig[] = [];

jest.spyOn(transport, 'request').mockImplementation(async (config) => {
  const { url = '', method = '', params } = config as AxiosRequestConfig;
  if (url.endsWith('contacts')) return { status: 200, data: { contato: contacts } };
  if (url.endsWith('/address')) {
    const data = await lookup(params.cep);
    return { status: data ? 200 : 204, data };
  }
  if (method !== 'get') sent.push(config as AxiosRequestConfig);
  return { status: statuses[method] ?? 200, data: favorites };
});

const Stack = createNativeStackNavigator<ParamListBase>();
const setLocationData = jest.fn();

function open() {
  render(
    <OverlayProvider>
      <ToastProvider>
        <PersistentReactQueryProvider>
          <AuthContextProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="FavoriteLocations">
                  {() => <FavoriteLocationsScreen setLocationData={setLocationData} />}
                </Stack.Screen>
                <Stack.Screen name="NewAddress">{({ route }) => <NewAddressScreen route={route} />}</Stack.Screen>
                <Stack.Screen name="SelectService">{() => <Text>service</Text>}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </AuthContextProvider>
        </PersistentReactQueryProvider>
      </ToastProvider>
    </OverlayProvider>,
  );
}

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const type = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  await act(async () => fireEvent.changeText(field, text));
};
const signInAs = async (cdPessoa: string) =>
  (await getRealm()).write((writer) => writer.save('AccountData', { id: 1, cdPessoa, cdUsuario: cdPessoa }));
const stored = async () => JSON.parse((await keyValue.getItem('@corvane_last_selected_address')) ?? 'null');

beforeEach(async () => {
  queryClient.clear();
  await keyValue.removeItem('@corvane_last_selected_address');
  await signInAs('1');
  favorites = [work];
  contacts = {};
  lookup = () => found;
  sent.length = 0;
  for (const method of Object.keys(statuses)) delete statuses[method];
});

test('the chosen address leads the search and stands first from then on, but only for who chose it', async () => {
  contacts = { endereco: own };
  open();
  await screen.findByText('A, 12A, Crato - CE');
  await press('Trabalho');
  await screen.findByText('service');
  const location = { city: 'SAO LUIS', state: 'MA', uf: 'MA', neighborhoods: ['SÃO JOSÉ'], isByManual: true };
  expect(setLocationData).toHaveBeenLastCalledWith(location);
  await waitFor(async () => expect(await stored()).toEqual({ cdBeneficiarioEnderecoFavorito: 7 }));

  await act(async () => navigationRef.goBack());
  await screen.findByText('Selecionado recentemente');
  expect(screen.getAllByText('Trabalho')).toHaveLength(1);
  screen.unmount();

  queryClient.clear();
  await signInAs('2');
  open();
  await screen.findByText('Selecione um endereço');
  expect(screen.queryByText('Selecionado recentemente')).toBeNull();
  expect(await stored()).toBeNull();
});

test('a failed list offers another try', async () => {
  statuses.get = 500;
  open();
  await screen.findByText('Não foi possível carregar as informações');
  delete statuses.get;
  await press('Tentar novamente');
  expect(await screen.findByText('Trabalho')).toBeTruthy();
});

test('a new address is filled from its postal code, its number holds digits only', async () => {
  open();
  await press('Adicionar endereço');
  await press('Salvar endereço');
  await screen.findByText('CEP inválido. Confira os números.');
  expect(screen.queryByLabelText('Número')).toBeNull();

  await type('CEP', '60.165-121');
  await screen.findByDisplayValue('Avenida Beira Mar');
  expect(screen.getByLabelText('Cidade').props.readOnly).toBe(true);
  await press('Salvar endereço');
  await screen.findByText('Informe o número ou marque “Sem número”.');
  await screen.findByText('Escolha ou digite um nome para o local.');

  await type('Número', '1.200');
  fireEvent.press(screen.getByRole('radio', { name: 'Outro' }));
  await type('Digite um nome para o local', 'Academia');
  statuses.post = 500;
  await press('Salvar endereço');
  await screen.findByText('Não conseguimos adicionar o endereço. Tente novamente.');
  // Its answer gets lost, and the list has it in the back end's own writing.
  statuses.post = 502;
  const made = { nmLocal: 'ACADEMIA', nmLogradouro: 'AVENIDA BEIRA MAR', nuEndereco: '1200', dsComplemento: null };
  favorites = [{ ...work, ...made, nmBairro: 'MEIRELES', nmCidade: 'FORTALEZA', nmUf: 'CE', nuCep: '60165-121' }];
  await press('Salvar endereço');
  await screen.findByText('Endereço adicionado');
  await screen.findByText('Selecione um endereço');
  expect(sent).toHaveLength(2);
  expect(sent[1]?.data).toEqual({
    nmLocal: 'Academia',
    nmLogradouro: 'Avenida Beira Mar',
    nuEndereco: 1200,
    dsComplemento: '',
    nmBairro: 'Meireles',
    nmCidade: 'Fortaleza',
    nmUf: 'CE',
    nuCep: '60165121',
  });
});

test('an answer for a postal code that is no longer there fills nothing', async () => {
  const waiting: Record<string, (answer: unknown) => void> = {};
  lookup = (cep) => new Promise((resolve) => (waiting[cep] = resolve));
  open();
  await press('Adicionar endereço');
  await type('CEP', '60165121');
  await type('CEP', '6016512');
  await type('CEP', '99999999');
  await act(async () => waiting['60165121']?.(found));
  expect(screen.queryByLabelText('Cidade')).toBeNull();
  await act(async () => waiting['99999999']?.(undefined));
  await screen.findByText('Não encontramos o endereço deste CEP. Preencha os campos abaixo.');
  expect(screen.getByLabelText('Cidade').props).toMatchObject({ value: '' });
});

test('an edit begins with the address as it is', async () => {
  favorites = [{ ...work, nmLocal: 'Casa da mãe' }];
  open();
  await press('Opções de Casa da mãe');
  await press('Editar');
  expect(await screen.findByDisplayValue('Casa da mãe')).toBeTruthy();
  expect(screen.getByRole('checkbox', { name: 'Sem número' }).props.accessibilityState).toMatchObject({
    checked: true,
  });
  await type('Complemento', 'x'.repeat(151));
  await press('Salvar endereço');
  await screen.findByText('Use no máximo 150 caracteres.');
  await type('Complemento', 'Fundos');
  await press('Salvar endereço');
  await screen.findByText('Selecione um endereço');
  expect(sent[0]).toMatchObject({ method: 'patch', url: '/v1/beneficiary-flow/favorite-addresses/7' });
  expect(sent[0]?.data).toMatchObject({ dsComplemento: 'Fundos', flPrincipal: 'N' });
  expect(sent[0]?.data).not.toHaveProperty('nuEndereco');
});

test('the address chosen last is searched around as it is now, wherever it was changed', async () => {
  contacts = { endereco: own };
  open();
  await press('Casa');
  await waitFor(async () => expect(await stored()).toBeTruthy());
  screen.unmount();

  queryClient.clear();
  contacts = { endereco: { ...own, nmRua: 'NOVA', nmCidade: 'SOBRAL' } };
  open();
  await screen.findByText('Selecionado recentemente');
  await screen.findByText('Nova, 12A, Sobral - CE');
  await press('Casa');
  expect(setLocationData).toHaveBeenLastCalledWith(expect.objectContaining({ city: 'SOBRAL' }));
});

test('a deleted address is gone, also as the one chosen last; without an answer nobody is told that it is', async () => {
  open();
  await press('Trabalho');
  await waitFor(async () => expect(await stored()).toBeTruthy());
  await act(async () => navigationRef.goBack());

  const remove = async () => {
    await press('Opções de Trabalho');
    await press('Excluir');
    await screen.findByText('Excluir este endereço?');
    fireEvent.press(screen.getAllByRole('button', { name: 'Excluir' }).at(-1)!);
  };
  statuses.delete = 502;
  await remove();
  await screen.findByText('Não recebemos a confirmação. Confira antes de tentar de novo.');
  expect(await stored()).toBeTruthy();

  statuses.delete = 204;
  favorites = [];
  const again = () => screen.getAllByRole('button', { name: 'Excluir' }).at(-1)!;
  await waitFor(() => expect(again()).toBeEnabled());
  fireEvent.press(again());
  await waitFor(() => expect(screen.queryByText('Trabalho')).not.toBeOnTheScreen());
  expect(await stored()).toBeNull();
});
