import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { InternalAxiosRequestConfig } from 'axios';

import { getRealm } from '@/core/database';
import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { PersistentReactQueryProvider, queryClient } from '@/core/query';
import { AuthContextProvider, session, type SessionState } from '@/core/session';
import { sessionStore } from '@/core/session/store';
import { FeatureNameEnum } from '@/core/toggles';
import type { SideBarResponse } from '@/core/vocabulary';
import { ToastProvider } from '@/design-system';

import { SideActions } from '../header-actions/SideActions';
import * as moves from '../moves';
import { DrawerProfileProvider } from './DrawerProfileProvider';
import { getProgressColor, hexToRgb } from './progressColor';

const mockNetwork = { status: true as boolean | null };
jest.mock('@/core/platform/network', () => ({
  networkStatus: () => mockNetwork.status,
  useNetworkStatus: () => mockNetwork.status,
  onNetworkStatus: () => () => undefined,
}));

const goTo = jest.spyOn(moves, 'goTo').mockImplementation();
const ana = {
  cdUsuarioC: 'ana',
  cdPessoaC: '1',
  nmUsuarioC: 'ANA LIMA',
  tipoUsuarioC: 'TITULAR',
  tipoPlanoC: 'SAUDE+ODONTO',
};

let toggles: Record<string, boolean>;
let progress: unknown;
let cards: object[];
const asked: InternalAxiosRequestConfig[] = [];
const answer = ({ url, params }: InternalAxiosRequestConfig) => {
  if (url?.includes('togglz')) return { enabled: toggles[params.name] ?? true };
  if (url?.includes('progress')) return progress;
  return url?.includes('wallet') ? cards : [];
};
transport.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  asked.push(config);
  return { data: answer(config), status: 200, statusText: '', headers: {}, config };
};

async function open(member: SessionState['selectedBeneficiary'] = {}) {
  render(
    <PersistentReactQueryProvider>
      <ToastProvider>
        <AuthContextProvider>
          <DrawerProfileProvider>
            <SideActions />
          </DrawerProfileProvider>
        </AuthContextProvider>
      </ToastProvider>
    </PersistentReactQueryProvider>,
  );
  await waitFor(() => expect(session().loading).toBe('done'));
  const infosBeneficiary = { beneficiary: {}, sideBar: {}, accesses: {} } as SideBarResponse;
  const selectedBeneficiary = { ...ana, ...member };
  await act(async () => sessionStore.setState({ token: 'login', selectedBeneficiary, infosBeneficiary }));
}
const userButton = (name: RegExp) => screen.findByRole('button', { name });
const openDrawer = async () => fireEvent.press(await userButton(/^Meu perfil, /));
const closeDrawer = () => fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));

beforeEach(async () => {
  toggles = {};
  progress = { totalFields: 8, filledFields: 8 };
  cards = [];
  asked.length = 0;
  mockNetwork.status = true;
  queryClient.clear();
  goTo.mockClear();
  sessionStore.setState(sessionStore.getInitialState(), true);
  await (
    await getRealm()
  ).write((writer) => {
    writer.deleteAll('AccountData', 'userCardOffline');
    writer.create('AccountData', { id: 1, cdPessoa: '1', cdUsuario: 'ana' });
  });
});

afterAll(() => queryClient.clear());

test('header and drawer share one question about the profile, for what this member can fill in', async () => {
  progress = { totalFields: 3, filledFields: 2 };
  await open();
  await userButton(/^Meu perfil, Ana, Complete seu perfil$/);
  await openDrawer();
  await screen.findByText('67%');
  const questions = asked.filter(({ url }) => url?.includes('progress'));
  expect(questions.map(({ params }) => params)).toEqual([{ isBeneficiaryBank: false, isAddress: true }]);
});

test.each([
  [{ totalFields: 8, filledFields: 0 }, true],
  [{ detail: 'broken' }, false],
])('the answer %j marks the profile: %s', async (body, isMarked) => {
  progress = body;
  await open();
  await openDrawer();
  closeDrawer();
  await waitFor(() => expect(asked.some(({ url }) => url?.includes('progress'))).toBe(true));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const marks = () => [
    screen.queryByRole('button', { name: /Complete seu perfil$/ }) !== null,
    screen.queryByText('Complete seu perfil') !== null,
  ];
  await waitFor(() => expect(marks()).toEqual([isMarked, isMarked]));
});

test('a failed question about the profile keeps the header as it is, and is not asked for ever', async () => {
  progress = { detail: 'broken' };
  await open();
  const shown = await userButton(/^Meu perfil, /);
  await act(() => new Promise((done) => setTimeout(done, 500)));
  expect(await userButton(/^Meu perfil, /)).toBe(shown);
  expect(asked.filter(({ url }) => url?.includes('progress')).length).toBeLessThan(4);
});

test('a complete profile is praised once, and again after it was incomplete', async () => {
  await keyValue.removeItem('@profile_complete_alert_seen_ana');
  // A slow phone tells late that the member hasn't read it.
  const getItem = jest.mocked(keyValue.getItem);
  const read = getItem.getMockImplementation()!;
  getItem.mockImplementation(async (key) => {
    const value = await read(key);
    await new Promise((done) => setTimeout(done, 300));
    return value;
  });
  await open();
  await openDrawer();
  await screen.findByText('Seu perfil está completo');
  closeDrawer();
  await waitFor(() => expect(screen.queryByText('Seu perfil está completo')).not.toBeOnTheScreen());
  expect(await read('@profile_complete_alert_seen_ana')).toBe('true');
  getItem.mockImplementation(read);

  progress = { totalFields: 8, filledFields: 7 };
  await act(() => queryClient.invalidateQueries({ queryKey: ['getProgressMyProfile'] }));
  await screen.findByText('Complete seu perfil');
  progress = { totalFields: 8, filledFields: 8 };
  await act(() => queryClient.invalidateQueries({ queryKey: ['getProgressMyProfile'] }));
  await screen.findByText('Seu perfil está completo');
});

test('the card names the member by the social name, also where only one of two sources has it', async () => {
  cards = [
    { cdUsuarioC: 'bia', nmSocialUsuarioC: 'BIA' },
    { cdUsuarioC: 'ana', nmUsuarioC: 'ANA LIMA' },
  ];
  await open({ nmSocialUsuarioC: 'LIA DE SOUZA' });
  await userButton(/^Meu perfil, Lia$/);
  await openDrawer();
  await screen.findByText('Lia De Souza');
  await waitFor(() => expect(asked.some(({ url }) => url?.includes('wallet'))).toBe(true));
  await act(async () => undefined);
  screen.getByText('Lia De Souza');
});

test('without network the stored card counts, and what is not there says so', async () => {
  mockNetwork.status = false;
  await (
    await getRealm()
  ).write((writer) =>
    writer.create('userCardOffline', {
      id: 1,
      beneficiaries: [{ nmUsuarioC: 'ANA LIMA', cards: [{ cdUsuarioC: 'ana', nmSocialUsuarioC: 'LIA LIMA' }] }],
    }),
  );
  await open();
  await openDrawer();
  await screen.findByText('Lia Lima');
  expect(screen.queryByText('Token')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Ajuda' }));
  expect(goTo).not.toHaveBeenCalled();
  await screen.findByText(/sem internet/);
  fireEvent.press(screen.getByRole('button', { name: 'Alterar beneficiário' }));
  expect(goTo).toHaveBeenCalledWith('UserCardNavigator', 'PlanBeneficiaryUserCard', { typePlanBeneficiaryFlow: 2 });
});

test('the hint about the name goes after three seconds, or at the second press', async () => {
  await open();
  await openDrawer();
  jest.useFakeTimers();
  const hint = () => screen.queryByText(/Quando há um nome social/);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Sobre o nome social' }));
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  press();
  wait(2900);
  expect(hint()).not.toBeNull();
  wait(200);
  wait(300); // it fades
  expect(hint()).toBeNull();
  press();
  wait(1000);
  press();
  wait(300);
  expect(hint()).toBeNull();
  press();
  wait(2500);
  expect(hint()).not.toBeNull();
  jest.useRealTimers();
});

test('a member signs out from the drawer', async () => {
  await open();
  await openDrawer();
  fireEvent.press(screen.getByRole('button', { name: 'Sair da conta' }));
  fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
  await waitFor(() => expect(session().token).toBeNull());
});

test('with the older profile the header has the token and a chip', async () => {
  // Counts before what the phone still holds of the other tests.
  queryClient.setQueryData([FeatureNameEnum.ADD__APP_FEATURE_NEW_PROFILE], false);
  await open({ nmSocialUsuarioC: 'LIA SOUZA' });
  fireEvent.press(await userButton(/^Lia/));
  expect(goTo).toHaveBeenLastCalledWith('InitialProfile');
  screen.getByText('Saúde + Odonto');
  screen.getByRole('button', { name: 'Token' });
});

test('the ring goes from red over orange to green', () => {
  const colors = { RED: '#FF0000', ORANGE: '#ff8000', GREEN_MID: '00FF00', GREEN: '#080' };
  const steps = [0, 25, 37.5, 50, 75, 100].map((percentage) => getProgressColor(percentage, colors));
  const between = ['rgb(255, 64, 0)', 'rgb(255, 128, 0)', 'rgb(0, 255, 0)', 'rgb(0, 0, 0)'];
  expect(steps).toEqual(['#FF0000', '#FF0000', ...between]);
  expect(hexToRgb('#11223344')).toEqual({ r: 0, g: 0, b: 0 });
});
