import { Router } from './frame/router';
import { createAccounts } from './members/table';
import { browser, start, stop } from './testing';

beforeEach(start);
afterEach(stop);

const wallet = '/v1/wallet-flow/wallet?cdPessoa=1';
const refresh = '/v1/entry-flow/auth/refresh-token';

test('answers follow the token: one person, on all plans, and no relative', async () => {
  const { ask, signIn, choose } = browser();
  const login = await signIn('m3@example.com');
  const holder = await choose(login);
  const wife = await choose(login, 0, 1);
  const stranger = await choose(await signIn('m1@example.com'));
  const names = async (token: string) =>
    (await ask('GET', wallet, { token })).body.map((card: { nmUsuarioC: string }) => card.nmUsuarioC);

  // All three tokens stay valid side by side.
  expect(await names(holder.access_token)).toEqual(Array(4).fill('OTÁVIO MENEZES PRADO'));
  expect(await names(wife.access_token)).toEqual(Array(2).fill('LÍVIA SAMPAIO PRADO'));
  expect(await names(stranger.access_token)).toEqual(['MARINA ALENCAR DUARTE']);
});

test('a dependant who signs in with a card of his own sees only himself', async () => {
  const { ask, signIn } = browser();
  const login = await signIn('11420632248002');
  const { planos } = (await ask('GET', '/v3/entry-flow/beneficiary/plans', { token: login })).body;
  const path = `/v3/entry-flow/beneficiary/beneficiaries?nuContrato=${planos[0].nuContrato}`;
  const { beneficiarios } = (await ask('GET', path, { token: login })).body;
  expect(beneficiarios.map((entry: { cdUsuarioC: string }) => entry.cdUsuarioC)).toEqual(['11420632248002']);
});

test('each path wants its own kind of token, and the gateway key', async () => {
  const { ask, signIn, choose } = browser();
  const login = await signIn('m1@example.com');
  const { access_token: access, refresh_token: renewal } = await choose(login);
  const changed = `${access.slice(0, -4)}AAAA`;
  const status = async (path: string, token?: string) => (await ask('GET', path, { token })).status;

  expect(await status(wallet, access)).toBe(200);
  for (const token of [undefined, login, renewal, changed, 'a.b.c', 'nothing'])
    expect(await status(wallet, token)).toBe(401);
  expect(await status('/v3/entry-flow/beneficiary/plans', access)).toBe(401);
  expect(await status('/v2/feature-flag/togglz?name=ADD__APP_UNDER_MAINTENANCE')).toBe(200);
  expect((await ask('GET', wallet, { token: access, withoutKey: true })).status).toBe(401);
});

test('the office changes what a member is told, and the tokens given before go on working', async () => {
  const { ask, signIn, choose } = browser();
  const login = await signIn('m3@example.com');
  const { access_token: token } = await choose(login);
  const office = { 'm3@example.com': { code: '12120933308900', plan: { suspended: true } } };
  expect((await ask('POST', '/sandbox/control', { body: { office } })).status).toBe(200);

  const { beneficiary } = (await ask('GET', '/v1/entry-flow/beneficiary/sidebar', { token })).body;
  expect(beneficiary.cdUsuarioC).toBe('12120933308900');
  const { planos } = (await ask('GET', '/v3/entry-flow/beneficiary/plans', { token: login })).body;
  expect(planos[0].acessoSuspenso).toBe(true);
});

test('a refresh token works once; tokens outlive a restart and a control ends them', async () => {
  const { ask, signIn, choose } = browser();
  const first = await choose(await signIn('m1@example.com'));
  const renewed = await ask('POST', refresh, { body: { refresh_token: first.refresh_token } });
  expect(renewed.status).toBe(200);
  expect((await ask('POST', refresh, { body: { refresh_token: first.refresh_token } })).status).toBe(401);
  expect((await ask('GET', wallet, { token: first.access_token })).status).toBe(200);

  await ask('POST', '/sandbox/control', { body: { expire: ['access'] } });
  expect((await ask('GET', wallet, { token: renewed.body.access_token })).status).toBe(401);
  const again = await ask('POST', refresh, { body: { refresh_token: renewed.body.refresh_token } });
  expect((await ask('GET', wallet, { token: again.body.access_token })).status).toBe(200);

  await stop();
  await start();
  expect((await ask('GET', wallet, { token: again.body.access_token })).status).toBe(200);
});

test('a new password needs a good code for the same person, and stays in its session', async () => {
  const one = browser();
  const other = browser();
  const who = { id: '10720331196', tipoId: '1', dtNascimento: '10/05/1980', cdEmpresaPlano: ['1'] };
  const change = { ...who, cdSenha: 'Nova2@', contraSenha: 'Nova2@' };
  const post = (step: string, body: object) => one.ask('POST', `/v1/entry-flow/auth/${step}`, { body });

  expect((await post('send-token', { ...who, dtNascimento: '11/05/1980' })).status).toBe(422);
  expect((await post('send-token', who)).body.content).toEqual({
    emailMascarado: 'm1*****@example.com',
    telefoneMascarado: '(85) *****-0037',
  });
  expect((await post('check-token', { ...who, token: '7654321' })).status).toBe(422);
  expect((await post('confirm-registration', change)).status).toBe(422);
  expect((await post('check-token', { ...who, token: '1234567' })).body).toEqual({ success: true });
  // The code was Marina's: it opens nobody else's account.
  expect((await post('confirm-registration', { ...change, id: '12120933308' })).status).toBe(422);
  expect((await post('confirm-registration', change)).status).toBe(200);

  expect(await one.signIn('m1@example.com')).toBeUndefined();
  expect(await one.signIn('m1@example.com', 'Nova2@')).toEqual(expect.any(String));
  expect(await other.signIn('m1@example.com')).toEqual(expect.any(String));
});

test('a test sets toggles, statuses and lost answers, and reads back what was asked', async () => {
  const { ask } = browser();
  const toggle = '/v2/feature-flag/togglz?name=ADD__APP_FEATURE_KELVARO';
  const control = (body: object) => ask('POST', '/sandbox/control', { body });

  await control({
    toggles: { ADD__APP_FEATURE_KELVARO: false },
    answers: [{ path: '/v1/entry-flow/*', status: 502, times: 1 }],
  });
  expect((await ask('GET', toggle)).body).toEqual({ enabled: false });
  expect((await ask('POST', '/v1/entry-flow/auth/signin')).status).toBe(502);
  expect((await ask('POST', '/v1/entry-flow/auth/signin')).status).toBe(400);
  await control({ answers: [{ path: '/v2/feature-flag/togglz', lost: true }] });
  await expect(ask('GET', toggle)).rejects.toThrow('aborted');

  const requests = (await ask('GET', '/sandbox/control/requests')).body as { path: string; status: number }[];
  expect(requests.map(({ status }) => status)).toEqual([200, 502, 400, 200]);
  await control({ reset: true });
  expect((await ask('GET', toggle)).body).toEqual({ enabled: true });
  expect((await control({ toggle: {} })).status).toBe(400);
});

test('nothing that arrives breaks it', async () => {
  const { ask } = browser();
  expect((await ask('POST', '/v1/entry-flow/auth/signin', { body: '{"usuario":' })).status).toBe(400);
  expect((await ask('POST', '/v1/entry-flow/auth/signin', { body: '[]' })).status).toBe(400);
  expect((await ask('POST', '//v1//entry-flow/auth/signin/', { body: { usuario: {}, senha: [] } })).status).toBe(400);
  expect((await ask('GET', '/sandbox/pages/%E0%A4%A')).status).toBe(200);
  expect((await ask('GET', '/sandbox/pictures/..%2Fserver.ts')).status).toBe(404);
  expect((await ask('GET', '/v1/nowhere?%')).status).toBe(404);
});

test('every demo member gets an answer on every path that is only read', async () => {
  const paths = new Router().routes
    .filter(({ method, kind }) => method === 'GET' && kind === 'access')
    .map(({ path }) => path);
  expect(paths.length).toBeGreaterThan(40);
  const { ask, signIn, choose } = browser();
  const faults: string[] = [];
  for (const { login, key, password, otherApp, firstAccessCode, plans } of createAccounts()) {
    if (!password || otherApp || firstAccessCode) continue;
    const token = await signIn(login);
    for (const [plan, { members }] of plans.entries()) {
      for (const person of members.keys()) {
        const { access_token: access } = await choose(token, plan, person);
        const answers = await Promise.all(
          paths.map((path) => ask('GET', path.replace(/:\w+/g, '1'), { token: access })),
        );
        answers.forEach(
          ({ status }, index) => (status >= 500 || status === 401) && faults.push(`${key} ${paths[index]} ${status}`),
        );
      }
    }
  }
  expect(faults).toEqual([]);
}, 60_000);
