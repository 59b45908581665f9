import { CommonActions, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AxiosRequestConfig } from 'axios';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { getRealm } from '@/core/database';
import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { PersistentReactQueryProvider, queryClient } from '@/core/query';
import { AuthContextProvider, session } from '@/core/session';
import { sessionStore } from '@/core/session/store';
import { OverlayProvider, Text, ToastProvider } from '@/design-system';
import { TypeLocationFlow } from '@/features/plans';
import { navigationRef } from '@/navigation/place';

import {
  LocationNavigator,
  reopenCities,
  requestLocation,
  saveRecentLocation,
  type LocationAnswer,
  type LocationRequest,
} from '.';

jest.mock('@/core/platform/location', () => ({
  readLocationPermission: jest.fn(async () => mockPhone.permission),
  askLocationPermission: jest.fn(async () => mockPhone.permission),
  isLocationServiceOn: async () => true,
}));
const mockPhone = { permission: 'denied' };

const states = ['CEARÁ CE', 'PARANÁ PR', 'SÃO PAULO SP'].map((line) => ({
  nmUf: line.slice(0, -3),
  cdUf: line.slice(-2),
}));
const cities: Record<string, string[]> = { CE: ['CRATO', 'FORTALEZA'], SP: ['CAMPINAS', 'SÃO PAULO'], PR: [] };
let broken = '';
jest.spyOn(transport, 'request').mockImplementation(async ({ url = '', params = {} }: AxiosRequestConfig) => {
  if (broken && url.endsWith(broken)) return { status: 500, data: {} };
  if (url.endsWith('states')) return { status: 200, data: { estados: states } };
  const names = cities[params?.cdUf] ?? [];
  if (names.length === 0) return { status: 204, data: '' };
  return { status: 200, data: { cidades: names.map((nmCidade) => ({ nmCidade })) } };
});

const Stack = createNativeStackNavigator<ParamListBase>();
const answers: LocationAnswer[] = [];

async function ask(request?: LocationRequest, params = request && requestLocation(request)) {
  render(
    <OverlayProvider>
      <ToastProvider>
        <PersistentReactQueryProvider>
          <AuthContextProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Opener">{() => <Text>opener</Text>}</Stack.Screen>
                <Stack.Screen name="LocationSelect">
                  {({ route }) => <LocationNavigator route={route as never} />}
                </Stack.Screen>
                <Stack.Screen name="TabNavigator">{() => <Text>home</Text>}</Stack.Screen>
                <Stack.Screen name="Answer">
                  {({ route }) => {
                    answers.push(route.params as LocationAnswer);
                    return <Text>answer</Text>;
                  }}
                </Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </AuthContextProvider>
        </PersistentReactQueryProvider>
      </ToastProvider>
    </OverlayProvider>,
  );
  await act(async () => navigationRef.navigate('LocationSelect', params));
}

const booking: LocationRequest = { typeLocationFlow: TypeLocationFlow.Schedule, source: 'health', routeBack: 'Answer' };
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const type = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text);
const rows = () => screen.queryAllByRole('button', { name: /^(Ceará|Paraná|São Paulo|Crato|Fortaleza)$/ }).length;

beforeEach(async () => {
  queryClient.clear();
  answers.length = 0;
  broken = '';
  mockPhone.permission = 'denied';
  await keyValue.removeItem('@Storage:LocationRecently');
  sessionStore.setState({ selectedBeneficiary: { cdUsuarioC: '1', tipoPlanoC: 'SAUDE', nuRegistroPlano: '5' } });
});

test('a few letters, accents or not, lead to a state and a city; the opener gets both, and can ask for another city', async () => {
  const onUpdateLocation = jest.fn();
  await ask({ ...booking, onUpdateLocation });
  await screen.findByRole('button', { name: 'Ceará' });
  type(' sao ');
  expect(rows()).toBe(1);
  type('saoo');
  expect(rows()).toBe(0);
  await press('Limpar busca');
  expect(rows()).toBe(3);

  await press('São Paulo');
  await press('Campinas');
  await screen.findByText('answer');
  const locationData = { city: 'CAMPINAS', state: 'SÃO PAULO', uf: 'SP' };
  expect(answers.at(-1)?.locationData).toEqual(locationData);
  expect(onUpdateLocation).toHaveBeenCalledWith(
    { name: 'CAMPINAS', value: 'CAMPINAS' },
    { name: 'SÃO PAULO', value: 'SP' },
  );

  await act(async () => {
    reopenCities(answers.at(-1)!, { name: 'CEARÁ', value: 'CE' });
    navigationRef.goBack();
  });
  await press('Crato');
  await waitFor(() => expect(answers.at(-1)?.locationData.city).toBe('CRATO'));

  const onSecond = jest.fn();
  const second = requestLocation({ ...booking, onUpdateLocation: onSecond });
  await act(async () => navigationRef.dispatch(CommonActions.navigate('LocationSelect', second, { pop: true })));
  await press('Ceará');
  await press('Fortaleza');
  await waitFor(() => expect(onSecond).toHaveBeenCalledTimes(1));
  expect(onUpdateLocation).toHaveBeenCalledTimes(2);
});

test('a failed list is asked for again as the screen opens, an empty one says so', async () => {
  broken = '/states';
  await ask(booking);
  await screen.findByText('Não conseguimos carregar os estados');
  broken = '';
  screen.unmount();
  await ask(booking);
  await press('Paraná');
  await screen.findByText('Nenhum resultado encontrado');
  await press('Voltar');
  expect(await screen.findByRole('button', { name: 'Ceará' })).toBeTruthy();
});

test('offers the place chosen last where it is on the lists; whatever is wrong with it, the list shows', async () => {
  const recent = { city: { name: 'CRATO', value: 'CRATO' }, state: { name: 'CEARÁ', value: 'CE' } };
  await saveRecentLocation(recent);
  await ask(booking);
  await press('Selecionado recentemente');
  await screen.findByText('answer');
  expect(answers.at(-1)?.locationData).toMatchObject({ city: 'CRATO', uf: 'CE' });
  screen.unmount();

  for (const [stored, fault] of [
    ['{"city"', ''],
    [JSON.stringify(recent), '/cities'],
    [JSON.stringify({ ...recent, city: { name: 'Crato', value: 'Crato' } }), ''],
  ] as const) {
    queryClient.clear();
    broken = fault;
    await keyValue.setItem('@Storage:LocationRecently', stored);
    await ask(booking);
    await screen.findByRole('button', { name: 'Ceará' });
    expect(screen.queryByText('Selecionado recentemente')).toBeNull();
    screen.unmount();
  }
});

test('asks once more when the choice is not where the phone is', async () => {
  mockPhone.permission = 'granted';
  await (
    await getRealm()
  ).write((writer) => writer.save('Geolocation', { city: 'São Paulo', state: 'São Paulo', uf: 'sp' }));
  cities.SP = ['CAMPINAS', 'SAO PAULO'];
  await ask({ ...booking, source: 'health' });
  await screen.findByText('Confirme ou altere o local');
  await press('Ceará');
  await screen.findByText('Seleção de estado diferente da sua localização atual');
  await press('Confirmar');
  await press('Crato');
  expect(await screen.findByText('answer')).toBeTruthy();
  await (await getRealm()).write((writer) => writer.deleteAll('Geolocation'));
});

test("the member's own region is kept for the app, and the first one is confirmed", async () => {
  await ask({ typeLocationFlow: TypeLocationFlow.Global });
  await press('Ceará');
  await press('Fortaleza');
  await screen.findByText('opener');
  await waitFor(() => expect(session().infoLocation).toEqual({ city: 'FORTALEZA', state: 'CEARÁ', uf: 'CE' }));
  screen.unmount();

  await ask();
  await press('Nenhuma localização selecionada.');
  await press('Ceará');
  await press('Crato');
  await press('Continuar');
  await press('Confirmar');
  await screen.findByText('home');
  expect(session().infoLocation?.city).toBe('CRATO');
});

test('a request that is gone leads back to where the member was', async () => {
  await ask(undefined, { placeRequest: 'gone' });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Opener'));
});
