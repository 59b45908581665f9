import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

import { AppState } from 'react-native';

import { getRealm } from '@/core/database';
import * as database from '@/core/database/getRealm';
import { settings } from '@/core/settings';
import { readToken, saveBeneficiaryTokens, saveLoginToken } from '@/core/storage';

import { CorvaneApiPlansFactory, CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory } from './factories';
import { formOf } from './formOf';
import { refreshTokens } from './refreshTokens';
import { transport } from './transport';
import type { HttpRequest } from './types';

jest.mock('@/core/toggles/patience', () => ({ PATIENCE: 100 }));

interface Received {
  path: string;
  headers: IncomingHttpHeaders;
  body: string;
}
/** A status with a body; "silence" is never answered, "hang up" breaks the connection, "piece by piece" takes 1.5 seconds. */
type Reply = { status: number; body?: unknown } | 'silence' | 'hang up' | 'piece by piece';

const received: Received[] = [];
let reply: (request: Received) => Reply | Promise<Reply>;

const server = createServer((request, response) => {
  const pieces: Buffer[] = [];
  request.on('data', (piece) => pieces.push(piece));
  request.on('end', async () => {
    const got = { path: request.url ?? '', headers: request.headers, body: Buffer.concat(pieces).toString() };
    received.push(got);
    const isToggle = got.path.startsWith('/v2/feature-flag') && !got.headers.authorization;
    const answer = isToggle ? toggle() : await reply(got);
    if (answer === 'hang up') return request.socket.destroy();
    if (answer === 'silence') return undefined;
    if (answer === 'piece by piece') {
      for (let piece = 0; piece < 6; piece += 1) {
        response.write('a');
        await new Promise((done) => setTimeout(done, 250));
      }
      return response.end();
    }
    const isPage = typeof answer.body === 'string' && answer.body.startsWith('<');
    response.writeHead(answer.status, { 'content-type': isPage ? 'text/html' : 'application/json' });
    return response.end(isPage ? answer.body : JSON.stringify(answer.body));
  });
});
let isLoginTokenWanted = false;
let isToggleSilent = false;
const toggle = (): Reply => (isToggleSilent ? 'silence' : { status: 200, body: { enabled: isLoginTokenWanted } });

const sent = (path: string) => received.filter((request) => request.path.startsWith(path));
const tokenOf = (cdUsuario: string, number: number) =>
  `h.${Buffer.from(JSON.stringify({ data: { cdPessoa: 1, cdUsuario }, number })).toString('base64url')}.s`;
const bearer = (token: string) => `Bearer ${token}`;

async function signIn(cdUsuario = 'ana', refreshToken = 'refresh 0') {
  await (
    await getRealm()
  ).write((writer) => {
    saveLoginToken(writer, tokenOf('account', 0));
    saveBeneficiaryTokens(writer, { access_token: tokenOf(cdUsuario, 0), refresh_token: refreshToken });
  });
}

/** A back end whose refresh tokens work once, and which only takes the newest access token. */
function backEndWithExpiredTokens(answer: (request: Received) => Reply = () => ({ status: 200, body: { ok: true } })) {
  let newest = 0;
  reply = (request) => {
    if (request.path.endsWith('/refresh-token')) {
      if (JSON.parse(request.body).refresh_token !== `refresh ${newest}`) return { status: 401 };
      newest += 1;
      const body = {
        login_token: tokenOf('account', newest),
        access_token: tokenOf('ana', newest),
        refresh_token: `refresh ${newest}`,
      };
      return { status: 200, body };
    }
    const isNew = newest > 0 && request.headers.authorization === bearer(tokenOf('ana', newest));
    return isNew ? answer(request) : { status: 401, body: { detail: 'expired' } };
  };
}

beforeAll(async () => {
  // Phones and browsers bring a transport of their own; this is Node's.
  transport.defaults.adapter = jest
    .requireActual<typeof import('axios')>('axios/dist/node/axios.cjs')
    .getAdapter('http');
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  Object.assign(settings, {
    API_URL_V2: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
  });
  settings.OCP_APIM_SUBSCRIPTION_KEY_V2 = 'gateway key';
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(async () => {
  // Where silence isn't the point, a busy machine has time to answer.
  settings.HTTP_TIMEOUT = 4_000;
  received.length = 0;
  isLoginTokenWanted = false;
  isToggleSilent = false;
  await signIn();
});

test('each client sends its own token under the right address', async () => {
  reply = () => ({ status: 200, body: [] });
  await CorvaneApiSignedInFactory().request({ method: 'get', url: 'v1/a', params: { name: 'é b' } });
  await CorvaneApiPlansFactory().request({ method: 'get', url: '/v1/a' });
  await CorvaneApiSignedOffFactory().request({ method: 'get', url: 'https://elsewhere.example/a' });
  await CorvaneApiSignedOffFactory().request({ method: 'get', url: '/v1/a', headers: { Authorization: 'Bearer own' } });
  expect(received.map(({ path, headers }) => [path, headers.authorization])).toEqual([
    ['/v1/a?name=%C3%A9+b', bearer(tokenOf('ana', 0))],
    ['/v1/a', bearer(tokenOf('account', 0))],
    ['/https://elsewhere.example/a', undefined],
    ['/v1/a', 'Bearer own'],
  ]);
  expect(received[0]?.headers['ocp-apim-subscription-key']).toBe('gateway key');
  // Nothing of an answer stays on the phone's disk.
  expect(received.map(({ headers }) => headers['cache-control'])).toEqual(received.map(() => 'no-store'));
});

test('without its database the app can still ask what needs no token', async () => {
  reply = () => ({ status: 200, body: { enabled: true } });
  const opening = jest.spyOn(database, 'getRealm').mockRejectedValue(new Error('the app must be updated'));
  const signedOff = await CorvaneApiSignedOffFactory().request({ method: 'get', url: '/v1/a' });
  const signedIn = await CorvaneApiSignedInFactory().request({ method: 'get', url: '/v1/a' });
  opening.mockRestore();
  expect(signedOff).toMatchObject({ statusCode: 200 });
  expect(signedIn).toEqual({ statusCode: 0 });
  expect(received).toHaveLength(1);
});

const refusal = { status: 200, body: { detail: JSON.stringify({ error: { invalidParams: {} } }) } };
const sentence = { status: 200, body: { detail: 'Senha alterada.' } };
const page: Reply = { status: 200, body: '<!DOCTYPE html><p>Em manutenção' };
const timeouts: Reply[] = ['silence', 'silence', 'silence', 'silence'];
test.each<[string, Partial<HttpRequest>, Reply[], object, number]>([
  ['a time-out is sent again', {}, ['silence', { status: 200, body: 1 }], { statusCode: 200, body: 1 }, 2],
  ['four time-outs are no answer', {}, timeouts, { statusCode: 0 }, 4],
  ['a time-out of a call that changes something is final', { once: true }, timeouts, { statusCode: 0 }, 1],
  [
    'the first 502 is what the caller hears of',
    {},
    [{ status: 502, body: 'first' }, { status: 500 }, { status: 502 }, { status: 502 }],
    { statusCode: 502, body: 'first' },
    4,
  ],
  [
    'a 502 of a call that changes something is final',
    { once: true },
    [{ status: 502, body: 1 }],
    { statusCode: 502, body: 1 },
    1,
  ],
  ['a 503 is final', {}, [{ status: 503, body: { detail: 'x' } }], { statusCode: 503, body: { detail: 'x' } }, 1],
  ['what gets lost is lost', {}, ['hang up'], { statusCode: 0 }, 1],
  ['a call that changes something goes out once', { method: 'get', once: true }, ['hang up'], { statusCode: 0 }, 1],
  [
    'a refusal in its own form is one whatever its status',
    { once: true },
    [refusal],
    { statusCode: 422, body: refusal.body },
    1,
  ],
  ['a sentence beside a good status is none', { once: true }, [sentence], { statusCode: 200, body: sentence.body }, 1],
  ['a web page is no answer', {}, [page], { statusCode: 0 }, 1],
  ['an empty answer has no body', {}, [{ status: 204 }], { statusCode: 204, body: undefined }, 1],
])('%s', async (_, request, replies, result, times) => {
  const rest = [...replies];
  if (rest.includes('silence')) settings.HTTP_TIMEOUT = 300;
  reply = () => rest.shift()!;
  expect(await CorvaneApiSignedInFactory().request({ method: 'post', url: '/v1/a', ...request })).toEqual(result);
  expect(received).toHaveLength(times);
});

test('what phones cut off as the app is put away is answered once the member is back; no change goes out again', async () => {
  reply = () => {
    if (received.length > 2) return { status: 200, body: 1 };
    const [, turn] = jest.mocked(AppState.addEventListener).mock.lastCall!;
    turn('background');
    setTimeout(turn, 50, 'active');
    return 'hang up';
  };
  const ask = (once: boolean) => CorvaneApiSignedInFactory().request({ method: 'post', url: '/v1/a', once });
  expect(await ask(true)).toEqual({ statusCode: 0 });
  expect(await ask(false)).toEqual({ statusCode: 200, body: 1 });
  expect(received).toHaveLength(3);
});

test('the same change made again while it runs goes out once', async () => {
  let number = 0;
  reply = () => ({ status: 200, body: (number += 1) });
  const change = (body: unknown) =>
    CorvaneApiSignedInFactory().request({ method: 'post', url: '/v1/a', body, once: true });
  const bodiesOf = async (answers: ReturnType<typeof change>[]) => (await Promise.all(answers)).map(({ body }) => body);

  expect(await bodiesOf([change({ day: 1 }), change({ day: 1 })])).toEqual([1, 1]);
  // The member may want it once more.
  expect(await bodiesOf([change({ day: 1 })])).toEqual([2]);
  expect((await bodiesOf([change({ day: 1 }), change({ day: 2 })])).sort()).toEqual([3, 4]);
  // A picture is not told from another by its form.
  expect((await bodiesOf([change(formOf({ a: 1 })), change(formOf({ a: 2 }))])).sort()).toEqual([5, 6]);

  const ofAna = change({ day: 1 });
  await signIn('bia');
  await Promise.all([ofAna, change({ day: 1 })]);
  expect(received.slice(-2).map(({ headers }) => headers.authorization)).toContain(bearer(tokenOf('bia', 0)));
});

test('a document that still comes takes its time; one that stays out is asked for once', async () => {
  settings.HTTP_TIMEOUT = 700;
  reply = (request) => (request.path === '/v1/slow' ? 'piece by piece' : 'silence');
  const ask = (url: string) => CorvaneApiSignedInFactory().request<ArrayBuffer>({ method: 'get', url, asBytes: true });
  const slow = await ask('/v1/slow');
  expect([slow.statusCode, slow.body?.byteLength]).toEqual([200, 6]);
  expect(await ask('/v1/silent')).toEqual({ statusCode: 0 });
  expect(received).toHaveLength(2);
});

test('a cancelled request has no answer', async () => {
  const abort = new AbortController();
  reply = () => {
    abort.abort();
    return 'silence';
  };
  const request = CorvaneApiSignedInFactory().request({ method: 'get', url: '/v1/a', signal: abort.signal });
  expect(await request).toEqual({ statusCode: 0 });
  expect(received).toHaveLength(1);
});

describe('expired tokens', () => {
  test('eight requests refused at once end in eight good answers after one refresh', async () => {
    backEndWithExpiredTokens();
    const paths = Array.from({ length: 8 }, (_, number) => `/v1/${number}`);
    const answers = await Promise.all(paths.map((url) => CorvaneApiSignedInFactory().request({ method: 'get', url })));
    expect(answers).toEqual(paths.map(() => ({ statusCode: 200, body: { ok: true } })));
    expect(sent('/v1/entry-flow/auth/refresh-token')).toHaveLength(1);
    const { authorization } = sent('/v1/entry-flow/auth/refresh-token')[0]!.headers;
    expect(authorization).toBeUndefined();
    expect([await readToken('token'), await readToken('accessToken'), await readToken('refreshToken')]).toEqual([
      tokenOf('account', 1),
      tokenOf('ana', 1),
      'refresh 1',
    ]);
  });

  test('three refused refreshes end the session, for all requests together', async () => {
    reply = () => ({ status: 401, body: { detail: 'expired' } });
    const ask = () => CorvaneApiSignedInFactory().request({ method: 'get', url: '/v1/a' });
    expect(await Promise.all([ask(), ask(), ask()])).toEqual(
      Array(3).fill({ statusCode: 401, body: { detail: 'expired' } }),
    );
    expect(sent('/v1/entry-flow/auth/refresh-token')).toHaveLength(3);
    expect([await readToken('token'), await readToken('refreshToken')]).toEqual([undefined, 'refresh 0']);
    expect(await ask()).toMatchObject({ statusCode: 401 });
    expect(sent('/v1/entry-flow/auth/refresh-token')).toHaveLength(3);
  });

  test.each<[string, Reply, number, number]>([
    ['gives no tokens', { status: 200, body: {} }, 1, 401],
    ['is not answered', 'hang up', 1, 503],
    ['fails', { status: 500 }, 3, 503],
    ['finds the back end overloaded', { status: 503, body: { detail: 'busy' } }, 3, 503],
    ['gives half the tokens', { status: 200, body: { refresh_token: 'half' } }, 3, 503],
  ])(
    'a refresh that %s leaves the session as it is, and a later one renews it',
    async (_, refresh, times, statusCode) => {
      const client = CorvaneApiSignedInFactory();
      const ask = () => client.request({ method: 'get', url: '/v1/a' });
      reply = (request) => (request.path.endsWith('refresh-token') ? refresh : { status: 401 });
      expect(await ask()).toMatchObject({ statusCode });
      expect(sent('/v1/entry-flow/auth/refresh-token')).toHaveLength(times);
      expect([await readToken('token'), await readToken('refreshToken')]).toEqual([tokenOf('account', 0), 'refresh 0']);
      backEndWithExpiredTokens();
      expect(await ask()).toMatchObject({ statusCode: 200 });
    },
  );

  test('a silent switch holds the refresh up for a moment only', async () => {
    backEndWithExpiredTokens();
    isToggleSilent = true;
    settings.HTTP_TIMEOUT = 90_000;
    const asked = CorvaneApiSignedInFactory().request({ method: 'get', url: '/v1/a' });
    expect(await asked).toMatchObject({ statusCode: 200 });
  });

  test('an address that always refuses costs one refresh and three more sends', async () => {
    backEndWithExpiredTokens(() => ({ status: 401 }));
    expect(await CorvaneApiSignedInFactory().request({ method: 'get', url: '/v1/a' })).toMatchObject({
      statusCode: 401,
    });
    expect(sent('/v1/a')).toHaveLength(4);
    expect(sent('/v1/entry-flow/auth/refresh-token')).toHaveLength(1);
  });

  test('the login token goes with the refresh when the back end wants it', async () => {
    isLoginTokenWanted = true;
    backEndWithExpiredTokens();
    expect(await refreshTokens('global', 'refresh 0')).toBe('renewed');
    const body = { login_token: tokenOf('account', 0), refresh_token: 'refresh 0' };
    expect(sent('/v2/entry-flow/auth/refresh-token').map((request) => JSON.parse(request.body))).toEqual([body]);
    await (await getRealm()).write((writer) => writer.deleteAll('Token'));
    expect(await refreshTokens('global', 'refresh 1')).toBe('impossible');
    expect(sent('/v2/entry-flow/auth/refresh-token')).toHaveLength(1);
  });

  test('a call that changes something goes out once more and brings that answer', async () => {
    backEndWithExpiredTokens(() => ({ status: 422, body: { detail: 'wrong code' } }));
    const answer = await CorvaneApiSignedInFactory().request({
      method: 'patch',
      url: '/v1/a',
      body: { token: '1' },
      once: true,
    });
    expect(answer).toEqual({ statusCode: 422, body: { detail: 'wrong code' } });
    expect(sent('/v1/a')).toHaveLength(2);
  });

  test('files and the headers of the caller are sent again whole', async () => {
    backEndWithExpiredTokens();
    const file = Object.assign(new File(['%PDF recibo'], 'recibo.pdf'), { uri: 'blob:1' });
    const request = {
      method: 'post',
      url: '/v1/a',
      body: formOf({ file, code: 7 }),
      headers: { 'X-Step': '2' },
    } as const;
    const progress = jest.fn();
    expect(await CorvaneApiSignedInFactory().request(request, progress)).toMatchObject({ statusCode: 200 });
    expect(progress).toHaveBeenCalledWith(expect.objectContaining({ loaded: expect.any(Number) }));
    expect(sent('/v1/a')).toHaveLength(2);
    for (const upload of sent('/v1/a')) {
      expect(upload.headers['x-step']).toBe('2');
      expect(upload.headers['content-type']).toMatch(/^multipart\/form-data; ?boundary=/);
      expect(upload.body).toMatch(/filename="recibo.pdf"[^]+%PDF recibo[^]+name="code"\s+7/);
    }
  });
});

test.each([200, 401])(
  'a request of the former beneficiary that is answered with %s shows nothing and is not sent again',
  async (status) => {
    let answer = () => {};
    const isAsked = new Promise<void>((asked) => {
      reply = () => {
        asked();
        return new Promise((late) => {
          answer = () => late({ status, body: 'of ana' });
        });
      };
    });
    const request = CorvaneApiSignedInFactory().request({ method: 'get', url: '/v1/a' });
    await isAsked;
    await signIn('bia', 'refresh of bia');
    answer();
    expect(await request).toEqual({ statusCode: 0 });
    expect(received).toHaveLength(1);
  },
);
