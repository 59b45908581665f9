import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { dismissAllNotificationsAsync } from 'expo-notifications';

import { type Beneficiary, getRealm, type Plan } from '@/core/database';
import { CorvaneApiSignedInFactory } from '@/core/http';
import { transport } from '@/core/http/transport';
import * as crashReports from '@/core/platform/crashReports';
import { keyValue } from '@/core/platform/keyValue';
import * as objectDatabase from '@/core/platform/objectDatabase';
import { QueryKeys, queryClient } from '@/core/query';
import { AuthService } from '@/core/services';
import { settings } from '@/core/settings';
import { BeneficiaryOfflineService } from '@/core/storage';

import { createSandbox } from '../../../sandbox/server';
import { followChosen } from './follow';
import { operations } from './operations';
import { connectSession, type SessionCard } from './outside';
import { preparePlans } from './plans';
import { storeFreshSignIn } from './signIn';
import { startSession } from './start';
import { session, sessionStore } from './store';
import { readTokenOwner } from './tokenPayload';

// A member's way through the session: the app's own client and database, and the sandbox back end.

interface Received {
  method: string;
  path: string;
  headers: Record<string, string>;
}

const server = createServer(createSandbox());
let address = '';
const setTheme = jest.fn();
const sendPushContact = jest.fn(async () => undefined);
async function getMemberCards(): Promise<SessionCard[]> {
  const request = { method: 'get', url: 'v1/wallet-flow/wallet', params: { cdPessoa: '1' } } as const;
  return (await CorvaneApiSignedInFactory().request<SessionCard[]>(request)).body ?? [];
}

async function control(path: string, method: string, wishes?: object): Promise<Received[]> {
  const { data } = await transport.request({
    url: `${address}/sandbox/control${path}`,
    method,
    data: wishes,
    headers: { Cookie: 'sandbox=shared' },
  });
  return data;
}
const wish = (wishes: object) => control('', 'post', wishes);
const received = async (path: string) => (await control('/requests', 'get')).filter((request) => request.path === path);

async function until(isTrue: () => boolean | Promise<boolean>): Promise<void> {
  while (!(await isTrue())) await new Promise((resolve) => setTimeout(resolve, 5));
}
/** The back end has answered so many requests to a path. */
const untilAnswered = (path: string, count = 1) => until(async () => (await received(path)).length >= count);
/** Runs what sends a request, and goes on while that is on its way. */
async function send<Result>(path: string, work: () => Promise<Result>): Promise<{ answered: Promise<Result> }> {
  const sent = jest.spyOn(transport, 'request');
  const answered = work();
  await until(() => sent.mock.calls.some(([{ url }]) => url?.includes(path)));
  sent.mockRestore();
  return { answered };
}

async function start(): Promise<void> {
  sessionStore.setState(sessionStore.getInitialState(), true);
  startSession();
  await until(() => session().loading === 'done');
}
async function restart(): Promise<void> {
  await (await getRealm()).close();
  await start();
}

async function signIn(name: string): Promise<void> {
  const { body } = await new AuthService().authenticate({
    identificador: 3,
    usuario: `${name}@example.com`,
    senha: 'Demo1!',
  });
  await storeFreshSignIn(body!.login_token);
  operations.changeTokenState(body!.login_token);
  await operations.getAllPlans();
}

const planNamed = (name: string): Plan => session().plans.find(({ nmPlano }) => nmPlano === name)!;
async function peopleOn(name: string): Promise<Beneficiary[]> {
  return (await operations.getAllBeneficiaries(planNamed(name)))!;
}

beforeAll(async () => {
  transport.defaults.adapter = jest
    .requireActual<typeof import('axios')>('axios/dist/node/axios.cjs')
    .getAdapter('http');
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  settings.API_URL_V2 = address;
  connectSession({ setTheme, sendPushContact, getMemberCards });
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(async () => {
  await wish({ reset: true, toggles: { ADD__APP_FEATURE_ORVIK_MULTI_THEME: true } });
  await (
    await getRealm()
  ).write((writer) => writer.deleteAll('Token', 'AccessToken', 'RefreshToken', 'Beneficiary', 'Plan'));
  await start();
  jest.clearAllMocks();
});

test('a member signs in, chooses, comes back after a restart and signs off', async () => {
  expect(session().token).toBeNull();
  await signIn('m3');
  expect(session().plans).toHaveLength(4);
  const [holder] = await peopleOn('Plano Bronze');
  // The holder is on all four plans, and counts once, as met on the first.
  expect(session().separateBeneficiaries[0]!.cdUsuarioC).toBe(holder!.cdUsuarioC);
  await operations.savePlanAndBeneficiarySelected(holder, planNamed('Plano Bronze'));

  const realm = await getRealm();
  const accessToken = realm.first('AccessToken')!.accessToken;
  expect(readTokenOwner(accessToken).cdUsuario).toBe(holder!.cdUsuarioC);
  expect(await received('/v1/entry-flow/beneficiary')).toHaveLength(1);
  const [sideBar] = await received('/v1/entry-flow/beneficiary/sidebar');
  expect(sideBar!.headers.authorization).toBe(`Bearer ${accessToken}`);
  expect(session().infosBeneficiary!.beneficiary.cdUsuarioC).toBe(holder!.cdUsuarioC);
  expect(JSON.parse((await keyValue.getItem('@Storage:UserCard'))!).cdUsuarioC).toBe(holder!.cdUsuarioC);
  expect(setTheme).toHaveBeenLastCalledWith('ZANTORA');
  await until(() => sendPushContact.mock.calls.length === 1);

  // The dental plan, so that the restart has to find out the plan type.
  const [onDental] = await peopleOn('Odonto Azul');
  await operations.savePlanAndBeneficiarySelected(onDental, planNamed('Odonto Azul'));
  await restart();
  expect(session()).toMatchObject({
    planType: 'ODONTO',
    selectedPlan: { nmPlano: 'Odonto Azul' },
    selectedBeneficiary: { cdUsuarioC: onDental!.cdUsuarioC },
    infosBeneficiary: { beneficiary: { cdUsuarioC: onDental!.cdUsuarioC } },
  });
  expect(session().token).toBe((await getRealm()).first('Token')!.token);

  queryClient.setQueryData([QueryKeys.GET_HOME_SCHEDULES, onDental!.cdUsuarioC], ['an appointment']);
  await operations.handleSignOff();
  expect(session()).toMatchObject({ token: null, plans: [], selectedPlan: undefined, infosBeneficiary: undefined });
  expect(setTheme).toHaveBeenLastCalledWith();
  const stored = await getRealm();
  for (const type of ['Token', 'AccessToken', 'RefreshToken'] as const) expect(stored.first(type)).toBeUndefined();
  expect(await keyValue.getItem('@Storage:UserCard')).toBeNull();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  await until(() => stored.objects('Plan').length + stored.objects('Beneficiary').length === 0);

  await signIn('m1');
  expect(stored.objects('Plan')).toHaveLength(1);
  expect(stored.objects('Beneficiary').some(({ selected }) => selected)).toBe(false);
});

describe('a change of beneficiary', () => {
  const bronze = () => planNamed('Plano Bronze');
  let people: Beneficiary[];
  beforeEach(async () => {
    await signIn('m3');
    people = await peopleOn('Plano Bronze');
    await operations.savePlanAndBeneficiarySelected(people[0], bronze());
  });

  test('that fails leaves the former one whole', async () => {
    const before = { ...session() };
    const realm = await getRealm();
    const accessToken = realm.first('AccessToken');
    await wish({ answers: [{ path: '/v1/entry-flow/beneficiary', status: 500 }] });
    await expect(operations.savePlanAndBeneficiarySelected(people[1], bronze())).rejects.toThrow('no tokens');
    expect(session()).toEqual({ ...before, loading: 'error' });
    expect(realm.first('AccessToken')).toBe(accessToken);
    expect(realm.objects('Beneficiary').find(({ selected }) => selected)!.cdUsuarioC).toBe(people[0]!.cdUsuarioC);
  });

  test('takes everything of the former person away, also when the new side bar cannot be read', async () => {
    queryClient.setQueryData([QueryKeys.GET_HOME_SCHEDULES, people[0]!.cdUsuarioC], ['an appointment']);
    await wish({
      answers: [
        { path: '/v1/entry-flow/beneficiary/sidebar', status: 500 },
        { path: '/v1/wallet-flow/wallet', status: 204 },
      ],
    });
    await operations.savePlanAndBeneficiarySelected(people[1], bronze());
    expect(session()).toMatchObject({ loading: 'done', infosBeneficiary: undefined, selectedPlanTypeId: null });
    expect(queryClient.getQueryCache().getAll()).toEqual([]);
    expect((await getRealm()).first('BeneficiaryDetail')).toBeUndefined();
    expect(await keyValue.getItem('@Storage:UserCard')).toBeNull();
    expect(setTheme).toHaveBeenLastCalledWith(undefined);
  });

  test('counts when it is the latest, however late the answers come', async () => {
    await wish({ answers: [{ path: '/v1/entry-flow/beneficiary', delay: 100, times: 1 }] });
    const first = operations.savePlanAndBeneficiarySelected(people[1], bronze());
    const second = operations.savePlanAndBeneficiarySelected(people[2], bronze());
    expect(await Promise.all([first, second])).toEqual([false, true]);
    const code = people[2]!.cdUsuarioC;
    expect(session()).toMatchObject({
      loading: 'done',
      selectedBeneficiary: { cdUsuarioC: code },
      infosBeneficiary: { beneficiary: { cdUsuarioC: code } },
    });
    expect(readTokenOwner((await getRealm()).first('AccessToken')!.accessToken).cdUsuario).toBe(code);
  });

  test('goes on with the latest side bar, whichever comes last', async () => {
    const path = '/v1/entry-flow/beneficiary/sidebar';
    await wish({ answers: [{ path, status: 500, delay: 100, times: 1 }] });
    const earlier = await send(path, operations.getSideBar);
    await operations.getSideBar();
    const { infosBeneficiary } = session();
    expect(session()).toMatchObject({ infosBeneficiary: expect.anything(), sideBarState: 'done' });
    await earlier.answered;
    expect(session()).toMatchObject({ infosBeneficiary, sideBarState: 'done' });
  });

  test('is not undone by a refresh of the former tokens that ends later', async () => {
    await wish({ answers: [{ path: '/v2/entry-flow/auth/refresh-token', delay: 100 }] });
    const refreshing = operations.handleRefreshToken();
    await operations.savePlanAndBeneficiarySelected(people[1], bronze());
    await refreshing;
    expect(session().token).not.toBeNull();
    const { accessToken } = (await getRealm()).first('AccessToken')!;
    expect(readTokenOwner(accessToken).cdUsuario).toBe(people[1]!.cdUsuarioC);
  });

  test('does not bring back who signed off meanwhile', async () => {
    await wish({ answers: [{ path: '/v1/entry-flow/beneficiary', delay: 100 }] });
    const choosing = operations.savePlanAndBeneficiarySelected(people[1], bronze());
    await operations.handleSignOff();
    await choosing;
    expect(session()).toMatchObject({ token: null, selectedBeneficiary: undefined, loading: 'done' });
    expect((await getRealm()).first('AccessToken')).toBeUndefined();
  });
});

describe('a signed-in member', () => {
  beforeEach(async () => {
    await signIn('m3');
    await operations.savePlanAndBeneficiarySelected((await peopleOn('Plano Bronze'))[0], planNamed('Plano Bronze'));
  });

  test('comes in as soon as the phone opens its database', async () => {
    const { setTimeout: wait } = globalThis;
    jest.spyOn(globalThis, 'setTimeout').mockImplementation((next, time) => wait(next, time === 1000 ? 5 : time));
    const { token } = session();
    await (await getRealm()).close();
    const locked = () => {
      throw new Error('locked');
    };
    jest.spyOn(objectDatabase, 'createDriver').mockImplementationOnce(locked).mockImplementationOnce(locked);
    await start();
    expect(session()).toMatchObject({ token, selectedPlan: { nmPlano: 'Plano Bronze' } });
    await operations.handleSignOff();
    expect(session().token).toBeNull();
  });

  test('signs off also when the small records cannot be removed', async () => {
    jest.mocked(keyValue.multiRemove).mockRejectedValueOnce(new Error('disk full'));
    await operations.handleSignOff();
    expect(session().token).toBeNull();
    expect((await getRealm()).first('Token')).toBeUndefined();
  });

  test('is signed off by whoever deletes the login token', async () => {
    await (await getRealm()).write((writer) => writer.deleteAll('Token'));
    expect(session()).toMatchObject({ token: null, plans: [], selectedBeneficiary: undefined });
    expect(setTheme).toHaveBeenLastCalledWith();
  });

  test('gets new tokens and stays; without them the session lasts for as long as the access', async () => {
    const realm = await getRealm();
    const former = session().token;
    expect(await operations.handleRefreshToken()).toBe(realm.first('AccessToken')!.accessToken);
    expect(session().token).toBe(realm.first('Token')!.token);
    expect(session().token).not.toBe(former);

    await wish({ answers: [{ path: '/v2/entry-flow/auth/refresh-token', lost: true, times: 1 }] });
    expect(await operations.handleRefreshToken()).toBeUndefined();
    // The lost answer has spent the refresh token.
    await wish({ expire: ['access'] });
    expect(await getMemberCards()).not.toEqual([]);
    expect(session().token).not.toBeNull();

    await wish({ expire: ['login', 'refresh'] });
    expect(await operations.handleRefreshToken()).toBeUndefined();
    await restart();
    await followChosen();
    expect(session().infosBeneficiary).toBeDefined();

    await wish({ expire: ['access'] });
    await operations.getSideBar();
    expect(session().token).toBeNull();
    // By it the login screen knows that it may offer biometrics at once.
    expect((await getRealm()).first('RefreshToken')).toBeDefined();
  });

  test('comes back with new tokens when the app was closed before they were stored, as soon as they are given', async () => {
    await (await getRealm()).write((writer) => writer.deleteAll('AccessToken', 'RefreshToken', 'BeneficiaryDetail'));
    await wish({ answers: [{ path: '/v1/entry-flow/beneficiary', status: 503 }] });
    await restart();
    expect(await getMemberCards()).toEqual([]);
    expect(session().infosBeneficiary).toBeUndefined();

    await wish({ answers: [{ path: '/v1/entry-flow/beneficiary', delay: 50 }] });
    await control('/requests', 'delete');
    const cards = await Promise.all([getMemberCards(), getMemberCards()]);
    expect(cards.map(({ length }) => length)).not.toContain(0);
    expect(await received('/v1/entry-flow/beneficiary')).toHaveLength(1);
    await until(() => session().infosBeneficiary !== undefined);
  });
});

describe('what the office changes about the chosen person', () => {
  const office = (who: string, change: object) => wish({ office: { [who]: change } });
  const offline = new BeneficiaryOfflineService();
  const stored = async () => [await offline.getBySelectedBeneficiaries(), await offline.getBySelectedPlans()] as const;
  const choose = async (at = 0) => {
    await signIn('m2');
    await operations.savePlanAndBeneficiarySelected(session().separateBeneficiaries[at], session().plans[0]);
  };

  test('is known after the next start: an end, a suspension, a new name and card, also when that is taken back', async () => {
    await choose();
    const { accessToken } = (await getRealm()).first('AccessToken')!;
    await office('m2@example.com', {
      code: '11420632248900',
      cancelledOn: '01/02/2026',
      person: { name: 'RENATA BARROSO LIMA' },
      plan: { suspended: true },
    });
    await restart();
    await until(() => session().selectedPlan!.acessoSuspenso === true);
    const now = { cdUsuarioC: '11420632248900', nmUsuarioC: 'RENATA BARROSO LIMA', dtCancelamentoC: '01/02/2026' };
    expect(session()).toMatchObject({ selectedBeneficiary: now, loading: 'done' });
    expect(await stored()).toMatchObject([now, { acessoSuspenso: true }]);
    expect((await getRealm()).first('AccessToken')!.accessToken).toBe(accessToken);
    expect(await received('/v1/entry-flow/beneficiary')).toHaveLength(1);

    await office('m2@example.com', { cancelledOn: '', plan: { suspended: false } });
    await restart();
    await until(() => session().selectedPlan!.acessoSuspenso === false);
    expect(session().selectedBeneficiary!.dtCancelamentoC).toBe('');
    expect((await getRealm()).objects('Beneficiary')).toHaveLength(3);
  });

  test('changes nothing while the answers are odd, empty or half', async () => {
    await choose(1);
    const before = await stored();
    const people = '/v3/entry-flow/beneficiary/beneficiaries';
    const plans = '/v3/entry-flow/beneficiary/plans';
    for (const answer of [
      { path: plans, status: 500 },
      { path: plans, body: { planos: [] } },
      { path: people, status: 500 },
      { path: people, body: { beneficiarios: [] } },
    ]) {
      await wish({ answers: [{ ...answer, times: 1 }] });
      await control('/requests', 'delete');
      await restart();
      await untilAnswered(answer.path);
      // What it must not do, it would have done by then.
      await new Promise((resolve) => setTimeout(resolve, 50));
      expect(session()).toMatchObject({ selectedBeneficiary: { cdUsuarioC: '11420632248002' } });
      expect(await stored()).toEqual(before);
    }
  });

  test('is known also while one of the plans cannot be read', async () => {
    await signIn('m3');
    await operations.savePlanAndBeneficiarySelected((await peopleOn('Plano Bronze'))[0], planNamed('Plano Bronze'));
    await office('m3@example.com', { plan: { name: 'Plano Ouro' } });
    await wish({ answers: [{ path: '/v3/entry-flow/beneficiary/beneficiaries', status: 500, times: 1 }] });
    await restart();
    await until(() => session().selectedPlan!.nmPlano === 'Plano Ouro');
    await followChosen();
    expect(session().plans).toHaveLength(4);
  });

  test('does not keep them out who come back with the card number of before', async () => {
    await choose();
    await office('m2@example.com', { code: '11420632248900' });
    await operations.updateBeneficiaryData();
    expect(session().selectedBeneficiary!.cdUsuarioC).toBe('11420632248900');
  });
});

test('who chooses the same person again keeps all that is theirs', async () => {
  await signIn('m1');
  const [member] = session().separateBeneficiaries;
  await operations.savePlanAndBeneficiarySelected(member, session().plans[0]);
  queryClient.setQueryData([QueryKeys.GET_HOME_SCHEDULES, member!.cdUsuarioC], ['an appointment']);
  await operations.savePlanAndBeneficiarySelected(member, session().plans[0]);
  expect(queryClient.getQueryData([QueryKeys.GET_HOME_SCHEDULES, member!.cdUsuarioC])).toEqual(['an appointment']);
});

test('without a stored choice the one that the back end knows is taken, and the member signs in again', async () => {
  await signIn('m3');
  const [onDental] = await peopleOn('Odonto Azul');
  await operations.savePlanAndBeneficiarySelected(onDental, planNamed('Odonto Azul'));
  await (await getRealm()).write((writer) => writer.deleteAll('Beneficiary', 'Plan'));
  await restart();
  expect(session()).toMatchObject({
    token: null,
    selectedPlan: { nmPlano: 'Odonto Azul', beneficiariesCount: 1 },
    selectedBeneficiary: { cdUsuarioC: onDental!.cdUsuarioC },
  });
});

test('plans that cannot be read are left out; when none can, that is a failure', async () => {
  await signIn('m3');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const path = '/v3/entry-flow/beneficiary/beneficiaries';
  await wish({ answers: [{ path, status: 500, times: 1 }] });
  await operations.getAllPlans();
  expect(session()).toMatchObject({ loading: 'done', plans: { length: 3 } });
  await wish({ answers: [{ path, status: 500 }] });
  await operations.getAllPlans();
  expect(session()).toMatchObject({ loading: 'error', plans: { length: 3 } });
  expect((await getRealm()).objects('Plan')).toHaveLength(4);
  warn.mockRestore();
});

test('whoever signs in next has neither card nor messages of the member before, nor where they looked for care', async () => {
  await signIn('m1');
  jest.mocked(dismissAllNotificationsAsync).mockClear();
  await signIn('m1');
  expect(dismissAllNotificationsAsync).not.toHaveBeenCalled();
  await operations.handleSaveLocation({ city: 'FORTALEZA', state: 'CEARÁ', uf: 'CE' });
  await keyValue.setItem('@Storage:LocationRecently', '{"city":{},"state":{}}');
  await keyValue.setItem('@Storage:UserCard', '{}');
  await signIn('m3');
  expect(dismissAllNotificationsAsync).toHaveBeenCalledTimes(1);
  expect(session().infoLocation).toBeUndefined();
  expect((await getRealm()).first('Location')).toBeUndefined();
  expect(await keyValue.getItem('@Storage:LocationRecently')).toBeNull();
  expect(await keyValue.getItem('@Storage:UserCard')).toBeNull();
});

test('a slow answer for one member changes nothing for the next', async () => {
  await wish({ answers: [{ path: '/v3/entry-flow/beneficiary/beneficiaries', delay: 300, times: 4 }] });
  const former = signIn('m3');
  await until(() => session().loading === 'pending');
  await operations.handleSignOff();
  await signIn('m2');
  const next = { ...session() };
  const people = (await getRealm()).objects('Beneficiary').map(({ cdUsuarioC }) => cdUsuarioC);
  await former;
  expect(session()).toEqual(next);
  const realm = await getRealm();
  expect(realm.objects('Plan').map(({ nuContrato }) => nuContrato)).toEqual(next.plans.map((plan) => plan.nuContrato));
  expect(realm.objects('Beneficiary').map(({ cdUsuarioC }) => cdUsuarioC)).toEqual(people);
});

test('a restore that fails late does not sign off who has signed in since', async () => {
  await signIn('m3');
  await operations.savePlanAndBeneficiarySelected((await peopleOn('Odonto Azul'))[0], planNamed('Odonto Azul'));
  await (await getRealm()).write((writer) => writer.deleteAll('Beneficiary', 'Plan'));
  const path = '/v3/entry-flow/beneficiary/plans';
  await wish({ answers: [{ path, status: 500, delay: 200, times: 1 }] });
  const restoring = await send(path, operations.getInfosBeneficiary);
  await signIn('m2');
  await restoring.answered;
  expect(session()).toMatchObject({ loading: 'done', plans: { length: 1 } });
  expect(session().token).not.toBeNull();
});

test('who closed the app before the choice signs in again, as does who was signed off before it', async () => {
  await signIn('m2');
  await restart();
  expect(session().token).toBeNull();
  await signIn('m2');
  await wish({ expire: ['login'] });
  await operations.getAllPlans();
  expect(session().token).toBeNull();
  const database = await getRealm();
  await until(() => database.objects('Beneficiary').length === 0);
  expect(database.first('Token')).toBeUndefined();
});

test('the choice is made while the side bar and the cards are still silent', async () => {
  await signIn('m1');
  const [member] = session().separateBeneficiaries;
  await wish({
    answers: [
      { path: '/v1/entry-flow/beneficiary/sidebar', delay: 3000 },
      { path: '/v1/wallet-flow/wallet', delay: 3000 },
    ],
  });
  const before = Date.now();
  await operations.savePlanAndBeneficiarySelected(member, session().plans[0]);
  expect(Date.now() - before).toBeLessThan(2500);
  expect(session()).toMatchObject({ loading: 'done', selectedBeneficiary: { cdUsuarioC: member!.cdUsuarioC } });
});

test('plans that came beforehand are not asked for again, and are nobody else’s', async () => {
  await signIn('m3');
  await control('/requests', 'delete');
  preparePlans();
  expect(await operations.getAllPlans()).toBe(true);
  expect(await received('/v3/entry-flow/beneficiary/plans')).toHaveLength(1);

  // Nobody has taken these when the next member comes.
  preparePlans();
  await untilAnswered('/v3/entry-flow/beneficiary/plans', 2);
  await operations.handleSignOff();
  await signIn('m1');
  expect(session().plans).toHaveLength(1);
});

test('people are told apart by their code, not by their name', async () => {
  await signIn('m41');
  const [one, other] = session().separateBeneficiaries;
  expect(other!.nmUsuarioC).toBe(one!.nmUsuarioC);
  expect(other!.cdPessoaC).not.toBe(one!.cdPessoaC);
});

test('a member without e-mail and phone is known to the push service by the card number', async () => {
  await signIn('m9');
  const [member] = session().separateBeneficiaries;
  await operations.savePlanAndBeneficiarySelected(member, session().plans[0]);
  await until(() => sendPushContact.mock.calls.length === 1);
  const { cdPessoaC: cdPessoa, cdUsuarioC: cdUsuario } = member!;
  expect(sendPushContact).toHaveBeenCalledWith({
    cdPessoa,
    cdUsuario,
    email: `${cdUsuario}@sem-email.example`,
    telefone: '',
  });
});

test('crash reports and push messages follow the member, however quickly another one is chosen', async () => {
  const name = jest.spyOn(crashReports, 'setUserAttributes');
  await signIn('m2');
  const [first, second] = session().separateBeneficiaries;
  await wish({ answers: [{ path: '/v1/entry-flow/beneficiary/contacts', delay: 200, times: 1 }] });
  for (const member of [first, second]) {
    await operations.savePlanAndBeneficiarySelected(member, session().plans[0]);
    expect(name).toHaveBeenLastCalledWith(expect.objectContaining({ name: member!.nmUsuarioC }));
  }
  await until(() => sendPushContact.mock.calls.length > 0);
  expect(sendPushContact.mock.calls).toEqual([[expect.objectContaining({ cdUsuario: second!.cdUsuarioC })]]);
});

test('a choice needs somebody to choose', async () => {
  await expect(operations.savePlanAndBeneficiarySelected()).rejects.toThrow('Beneficiary or plan not identified.');
  await expect(operations.updateBeneficiaryData()).rejects.toThrow('Beneficiary not identified.');
  expect(session().loading).toBe('done');
});
