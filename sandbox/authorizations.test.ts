import { browser, start, stop } from './testing';

beforeEach(start);
afterEach(stop);

const path = '/v1/authorization-flow';
const contacts = { nuFone: '85987654321', dsEmail: 'ana@example.com', cdUf: 'CE', nmCidade: 'FORTALEZA' };

async function asMember(who: string, person = 0) {
  const at = browser();
  const { access_token: token } = await at.choose(await at.signIn(`${who}@example.com`), 0, person);
  return (method: string, where: string, body?: unknown) => at.ask(method, where, { token, body });
}

test('a request is listed once it is registered, with what was sent for it, and only to its owner', async () => {
  const ask = await asMember('m1');
  const { nuControle } = (await ask('POST', `${path}/request`, contacts)).body;
  const list = async () => (await ask('GET', `${path}/requests?page=1&size=10`)).body;
  expect((await list()).items[0].nuControle).toBe(5001);

  const provider = (await ask('GET', `${path}/providers?cdUf=CE&nmCidade=Fortaleza&search=sao%20lucas`)).body
    .content[0];
  expect((await ask('POST', `${path}/providers`, { nuControle, prestadores: [provider] })).status).toBe(201);
  expect((await ask('PATCH', `${path}/request/${nuControle}`, { observacoes: 'Joelho direito' })).status).toBe(200);
  expect((await ask('PATCH', `${path}/request/${nuControle}/register`)).status).toBe(200);

  expect((await list()).items[0]).toMatchObject({ nuControle, dsSituacao: 'REGISTRADO' });
  expect((await ask('PATCH', `${path}/request/${nuControle}/register`)).status).toBe(422);
  expect((await (await asMember('m2'))('GET', `${path}/request/${nuControle}`)).status).toBe(422);
});

test('lists come by page and status; the total counts records without a status too', async () => {
  const ask = await asMember('m1');
  expect((await ask('GET', `${path}/requests?page=2&size=10`)).body).toMatchObject({ total: 12, pages: 2 });
  expect((await ask('GET', `${path}/authorizations?page=1&size=10&situacoes=INDEFERIDO`)).body.items).toHaveLength(2);
  expect((await ask('GET', '/v1/booking-flow/odonto/authorization-history')).body.content).toHaveLength(8);
  expect((await (await asMember('m2'))('GET', `${path}/requests`)).status).toBe(204);
});

test('files, guides and letters open for those who may see them', async () => {
  const ask = await asMember('m1');
  const { listaArquivos } = (await ask('GET', `${path}/request/5001`)).body;
  const file = (await ask('POST', `${path}/recover-file`, listaArquivos[0])).body;
  expect(file.extensaoArquivo).toBe('pdf');
  expect(Buffer.from(file.arquivoBase64, 'base64').toString()).toMatch(/^%PDF/);

  expect((await ask('GET', `${path}/request/guide/print?cdPrestador=501&cdSenha=88N123`)).body.mensagem).toMatch(
    /^http/,
  );
  expect((await ask('GET', `${path}/rejected-requests/pdf?nu_controle=7001`)).body).toMatch(/^%PDF/);
  expect((await (await asMember('m6'))('GET', `${path}/rejected-requests/pdf?nu_controle=7001`)).status).toBe(422);
});
