import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { InternalAxiosRequestConfig } from 'axios';
import { Linking } from 'react-native';

import { getRealm } from '@/core/database';
import { transport } from '@/core/http/transport';
import { keyValue } from '@/core/platform/keyValue';
import { restartApp } from '@/core/platform/overTheAir';
import { queryClient } from '@/core/query';
import { session } from '@/core/session';
import { operations } from '@/core/session/operations';
import { sessionStore } from '@/core/session/store';

import { App } from './App';
import { carried } from './carried';
import { deepLinking } from './deepLinking';
import { goBack, goHome, goTo, replaceWith, returnTo } from './moves';
import { navigationRef } from './place';
import { Navigators, Screens } from './names';

jest.mock('./config', () => {
  const { config } = jest.requireActual('./__fixtures__/screens');
  return config;
});

jest.mock('@/core/platform/storeVersion', () => jest.requireActual('@/core/platform/storeVersion.web'));
jest.mock('@/core/platform/overTheAir', () => ({
  ...jest.requireActual('@/core/platform/overTheAir.web'),
  restartApp: jest.fn(async () => undefined),
}));

const mockNetwork = { status: true as boolean | null, listeners: new Set<() => void>() };
jest.mock('@/core/platform/network', () => {
  const { useSyncExternalStore } = jest.requireActual<typeof import('react')>('react');
  const networkStatus = () => mockNetwork.status;
  const onNetworkStatus = (listener: () => void) => {
    mockNetwork.listeners.add(listener);
    return () => mockNetwork.listeners.delete(listener);
  };
  return {
    networkStatus,
    onNetworkStatus,
    useNetworkStatus: () => useSyncExternalStore(onNetworkStatus, networkStatus),
  };
});
const setNetwork = (status: boolean | null) =>
  act(async () => {
    mockNetwork.status = status;
    mockNetwork.listeners.forEach((listener) => listener());
  });

const sideBar = {
  beneficiary: { nuContrato: '1', cdUsuarioC: '1', tipoPlanoC: 'SAUDE', tipoContratacao: 'INDIVIDUAL' },
  sideBar: {},
  accesses: {},
};
let answer: (path: string) => unknown;
const usual = (path: string) =>
  path.includes('togglz') ? { enabled: false } : path.includes('sidebar') ? sideBar : {};
transport.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  const data = await answer(`${config.url}?${JSON.stringify(config.params)}`);
  return { data, status: 200, statusText: '', headers: {}, config };
};

interface Stored {
  isSignedIn?: boolean;
  isOnboarded?: boolean;
  hasFirstAccess?: boolean;
}
async function store({ isSignedIn = true, isOnboarded = true, hasFirstAccess = true }: Stored = {}) {
  const realm = await getRealm();
  await realm.write((writer) => {
    writer.deleteAll('Token', 'AccessToken', 'RefreshToken', 'Beneficiary', 'Plan', 'Onboarding', 'FirstAccess');
    if (isSignedIn) {
      writer.create('Token', { token: 'login' });
      writer.create('AccessToken', { accessToken: 'access' });
      writer.create('RefreshToken', { refreshToken: 'refresh' });
      writer.create('Beneficiary', { id: 1, nuContrato: '1', cdUsuarioC: '1', tipoPlanoC: 'SAUDE', selected: true });
      writer.create('Plan', { nuContrato: '1', tipoPlanoC: 'SAUDE', selected: true });
    }
    if (isOnboarded) writer.create('Onboarding', { onboarding: 1 });
    if (hasFirstAccess) writer.create('FirstAccess', { firstAccess: 1 });
  });
}

const heading = (name: string | RegExp) => screen.findByRole('heading', { name });
const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);
const move = (how: () => void) => act(async () => how());
const events = () => (globalThis.__recorded ?? []).filter(({ service }) => service === 'analytics');

async function open(stored?: Stored) {
  await store(stored);
  render(<App />);
}

beforeEach(() => {
  mockNetwork.status = true;
  answer = usual;
  sessionStore.setState(sessionStore.getInitialState(), true);
  globalThis.__recorded = [];
  globalThis.__updates = undefined;
});
afterEach(() => {
  jest.useRealTimers();
  cleanup();
  queryClient.clear();
});

test('an address waits for the sign-in and opens once', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('rirudivir://servicos/minha-internacao');
  await open({ isSignedIn: false });
  await heading('Entrar');

  await store();
  await move(() => void operations.getInfosBeneficiary());
  await heading('HOME');
  expect(await deepLinking.arrivedByDeepLinking()).toBe(true);
  await move(goBack);
  await heading('Start');
  expect(await deepLinking.arrivedByDeepLinking()).toBe(false);

  await act(() => operations.handleSignOff());
  await heading('Entrar');
  await store();
  await move(() => void operations.getInfosBeneficiary());
  await heading('Start');
  expect(stack()).toEqual(['TabNavigator']);
});

test('an address opens a screen of the running app', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  await open();
  await heading('Start');
  const receive = (url: string) => move(() => listen.mock.calls.forEach(([, listener]) => listener({ url })));
  await receive('https://portal.corvane.example/report-bug');
  await heading('Relatar');
  await receive('https://portal.corvane.example.evil.example/report-bug');
  await receive('rirudivir://nowhere');
  expect(stack()).toEqual(['TabNavigator', 'ReportBug']);
});

test("an address brings only the operator's own pages into the app, the browser shows all others", async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  const leave = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open();
  await heading('Start');
  const receive = (page: string) =>
    move(() => listen.mock.lastCall?.[1]({ url: `rirudivir://embed/${encodeURIComponent(page)}/Oi` }));
  const strange = [
    'http://www.corvane.example/campanha',
    'https://www.corvane.example@evil.example/',
    'https://notcorvane.example/',
  ];
  for (const page of strange) await receive(page);
  expect(leave.mock.calls).toEqual(strange.map((page) => [page]));
  expect(stack()).toEqual(['TabNavigator']);

  await receive('https://www.corvane.example/campanha');
  await heading(/Página.*campanha/);
  await receive('https://portal.corvane.example/boletos');
  await heading(/Página.*boletos/);
  expect(leave).toHaveBeenCalledTimes(strange.length);
});

test('the first sign-in on a phone leads through onboarding and the first choice', async () => {
  await open({ isOnboarded: false, hasFirstAccess: false });
  await heading('Boas-vindas ao novo aplicativo');
  expect(screen.queryByText('Anterior')).toBeNull();
  fireEvent.press(screen.getByText('Conheça as novidades'));
  await heading('Seus agendamentos à mão');
  await screen.findByText('Anterior');

  fireEvent.press(screen.getByText('Pular'));
  await heading('Escolha');
  expect(events()).toContainEqual(expect.objectContaining({ name: 'skip_onboarding' }));
  expect(stack()).toEqual(['PlanBeneficiaryInitial']);
  expect((await getRealm()).first('Onboarding')?.onboarding).toBe(1);

  await move(() => replaceWith(Navigators.TAB_NAVIGATOR, Navigators.START_NAVIGATOR));
  await heading('Start');
  expect(stack()).toEqual(['TabNavigator']);
});

test('who has chosen before goes from onboarding to the tabs', async () => {
  await open({ isOnboarded: false });
  fireEvent.press(await screen.findByText('Pular'));
  await heading('Start');
  expect(stack()).toEqual(['TabNavigator']);
});

test('moves find their way from anywhere, and a screen that is open is not stacked again', async () => {
  await open();
  await heading('Start');
  await move(() => goTo(Navigators.HELP_NAVIGATOR, 'Faq', { topic: 1 }, { onClose: goBack }));
  await heading(/Faq/);
  const params = navigationRef.getCurrentRoute()?.params as { carried: string };
  expect(carried(params)).toEqual({ onClose: goBack });
  await move(() => goTo(Navigators.MY_PROFILE_V2_NAVIGATOR, 'Settings'));
  await heading('Settings');
  await move(() => goTo(Navigators.HELP_NAVIGATOR, 'Faq', { topic: 2 }));
  await heading('Faq {"topic":2}');
  expect(stack()).toEqual(['TabNavigator', 'HelpNavigator']);
  await move(() => returnTo(Navigators.TAB_NAVIGATOR));
  await heading('Start');

  await move(() => goTo(Screens.REPORT_BUG));
  await move(() => goTo(Navigators.START_NAVIGATOR, 'AwaitPeriod', { health: true }));
  await heading('AwaitPeriod {"health":true}');
  expect(stack()).toEqual(['TabNavigator']);
  await move(goHome);
  await heading('Start');
  expect(screen.queryByRole('heading', { name: /AwaitPeriod/ })).toBeNull();

  // a route that the app lacks ends at the home
  await move(() => goTo(Navigators.USER_CARD_NAVIGATOR));
  await heading('Carteirinha');
  await move(() => goTo(Screens.NOTICES));
  await heading('Start');

  await move(() => goTo(Screens.REPORT_BUG));
  await move(() => replaceWith(Navigators.START_NAVIGATOR));
  expect(stack()).toEqual(['TabNavigator']);

  await act(() => operations.handleSignOff());
  await heading('Entrar');
  expect(carried(params)).toBeUndefined();
});

test('the home tab starts anew when the member comes back, and the events of tabs and screens are told', async () => {
  await open();
  await heading('Start');
  await move(() => goTo(Navigators.START_NAVIGATOR, 'AwaitPeriod'));
  await heading('AwaitPeriod');
  await waitFor(() => expect(events()).toContainEqual(expect.objectContaining({ name: 'screen_view' })));
  fireEvent.press(screen.getByText('Carteirinha'));
  await heading('Carteirinha');
  expect(events()).toContainEqual(expect.objectContaining({ name: 'click_carteirinhas' }));
  await move(goBack);
  await heading('Start');
  fireEvent.press(screen.getByText('Serviços'));
  await heading('Start {"autoFocus":false}');
  expect(events()).toContainEqual(
    expect.objectContaining({
      name: 'screen_view',
      details: { screen_name: 'AwaitPeriod', screen_class: 'AwaitPeriod' },
    }),
  );
});

test('without network there is the member card; its return renews the tokens and leads to the tabs', async () => {
  await open({ isOnboarded: false, hasFirstAccess: false });
  await heading('Boas-vindas ao novo aplicativo');
  fireEvent.press(screen.getByText('Pular'));
  await heading('Escolha');
  await act(() => operations.handleSaveLocation({ city: 'A', state: 'B', uf: 'C' }, true));
  await setNetwork(false);
  await heading('Carteirinha');
  expect(stack()).toEqual(['TabNavigator', 'UserCardNavigator']);

  const paths: string[] = [];
  answer = (path) => {
    paths.push(path);
    if (!path.includes('refresh-token')) return usual(path);
    return { login_token: 'login2', access_token: 'access2', refresh_token: 'refresh2' };
  };
  await setNetwork(true);
  await heading('Start');
  await waitFor(() => expect(session().token).toBe('login2'));
  expect(paths.filter((path) => path.includes('refresh-token'))).toHaveLength(1);
});

test('maintenance comes before everything else and ends by itself', async () => {
  let isClosed = true;
  answer = (path) => (path.includes('UNDER_MAINTENANCE') ? [{ enabled: isClosed }] : usual(path));
  await open();
  await heading('Estamos em manutenção');
  isClosed = false;
  await act(() => queryClient.refetchQueries({ queryKey: ['generalMaintenance'] }));
  await heading('Start');
  expect(await keyValue.getItem('@Storage:GeneralMaintenance:show')).toBe('false');
});

test('a newer version in the store keeps everything else away', async () => {
  globalThis.__updates = { store: true, overTheAir: { isMandatory: true } };
  await open();
  expect(await screen.findByText('Baixar nova versão')).toBeTruthy();
  expect(restartApp).not.toHaveBeenCalled();
});

test('an update over the air: an optional one stays unseen, a mandatory one restarts the app or can be tried again', async () => {
  globalThis.__updates = { overTheAir: { isMandatory: false } };
  await open();
  await heading('Start');
  expect(screen.queryByText('Estamos atualizando o aplicativo.')).toBeNull();
  cleanup();

  globalThis.__updates = { overTheAir: { isMandatory: true }, fails: true };
  await open();
  fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(await screen.findByText('Estamos atualizando o aplicativo.')).toBeTruthy();
  await screen.findByText('Tentar novamente');
  globalThis.__updates = { overTheAir: { isMandatory: true } };
  fireEvent.press(screen.getByText('Tentar novamente'));
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
  cleanup();

  // withdrawn between the check and the download
  globalThis.__updates = { overTheAir: { isMandatory: true }, fails: true };
  await open();
  await screen.findByText('Tentar novamente');
  globalThis.__updates = {};
  fireEvent.press(screen.getByText('Tentar novamente'));
  await heading('Start');
});

test('a member with a stored choice does not wait for a back end that never answers', async () => {
  await store();
  jest.useFakeTimers();
  answer = () => new Promise(() => undefined);
  render(<App />);
  // What React draws within one step counts from its end.
  const pass = async (seconds: number) => {
    for (let i = 0; i < seconds * 4; i += 1) await act(() => jest.advanceTimersByTimeAsync(250));
  };
  await pass(2);
  expect(screen.getByRole('heading', { name: 'Start' })).toBeTruthy();

  await act(async () => sessionStore.setState({ selectedBeneficiary: undefined }));
  await pass(10);
  expect(screen.getByText('Tentar novamente')).toBeTruthy();
  fireEvent.press(screen.getAllByText('Sair da conta')[0]!);
  await pass(1);
  expect(screen.getByRole('heading', { name: 'Entrar' })).toBeTruthy();
});
