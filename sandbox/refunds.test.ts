import { brazilianDay } from './frame/dates';
import { browser, start, stop } from './testing';

beforeEach(start);
afterEach(stop);

const requestData = (code: string, amount = '1250,00') => ({
  protocolData: { email: 'm1@example.com', phoneNumber: '85988112233' },
  bankData: { bankCode: '1', account: '123' },
  treatmentData: {
    modalityCode: '6',
    date: '05-03-2026',
    beneficiary: { code },
    specialty: { specialtyCode: 1 },
  },
  professionalData: { providerName: 'HELENA PRADO', professionalType: 'F', professionalDocument: '40150160178' },
  financialData: { invoiceType: '1', invoiceNumber: '77', invoiceAmount: amount },
});

async function asMember(who: string, person = 0) {
  const at = browser();
  const { access_token: token } = await at.choose(await at.signIn(`${who}@example.com`), 0, person);
  const ask = (method: string, path: string, body?: unknown) =>
    at.ask(method, `/v1/refund-flow/${path}`, { token, body });
  const { content } = (await ask('GET', 'beneficiaries')).body;
  const codes = content.beneficiaries.map(({ userCode }: { userCode: string }) => userCode) as string[];
  return { ask, code: codes[0] ?? '', codes };
}

test('a protocol takes receipts and sessions under the codes that it gave out, and is sent only with its files', async () => {
  const { ask, code } = await asMember('m1');
  expect((await ask('POST', 'protocol', { requestData: requestData(code, '1.250,00') })).status).toBe(400);
  expect((await ask('POST', 'protocol', { requestData: requestData('1') })).status).toBe(400);
  const first = (await ask('POST', 'protocol', { requestData: requestData(code) })).body.content;

  const session = {
    procedureCode: '50000470',
    sequentialProcedure: '1',
    serviceDate: '05/03/2026',
    procedureInformationValue: '1250,00',
  };
  const lost = { protocolCode: first.protocolCode, requestCode: 'undefined' };
  expect((await ask('POST', 'procedure', { ...session, protocolDetail: lost })).status).toBe(422);
  expect((await ask('POST', 'procedure', { ...session, protocolDetail: first })).status).toBe(200);
  // Changing the receipt drops its sessions.
  expect((await ask('PUT', 'protocol', { ...first, requestData: requestData(code) })).status).toBe(200);
  expect((await ask('PUT', 'procedure', { ...session, protocolDetail: first })).status).toBe(422);

  const more = { requestData: requestData(code), refundData: { protocolCode: first.protocolCode, userCode: code } };
  const second = (await ask('PATCH', `protocol/${first.protocol}`, more)).body.content;
  expect(second.protocol).toBe(first.protocol);
  expect(second.requestCode).not.toBe(first.requestCode);
  const sent = await ask('PATCH', `${first.protocolCode}/finish`, { protocol: first.protocol });
  expect(sent.status).toBe(422);
});

test.each([
  ['document=40150160178', 200, 1],
  ['council-acronym=CRM&council-number=1000&state=CE&limit=5', 200, 7],
  ['document=40810451271', 204, undefined],
  ['document=40810451271&modality-code=1', 422, undefined],
])('providers by %s', async (query, status, total) => {
  const { ask } = await asMember('m1');
  const found = await ask('GET', `providers?${query}`);
  expect([found.status, found.body.content?.total]).toEqual([status, total]);
});

test('a dependant follows only what is their own, and nobody asks in the name of others', async () => {
  const holder = await asMember('m2');
  const carla = await asMember('m2', 1);
  const [renataCode, carlaCode] = carla.codes;
  const period = 'startDate=2020-01-01&endDate=2999-12-31&limit=20&page=1';
  const estimates = `consult-preview-refunds?userCode=${renataCode}&${period}`;
  expect((await holder.ask('GET', estimates)).body.content.total).toBe(3);
  expect((await carla.ask('GET', `${estimates}&patientCode=${carlaCode}`)).body.content.total).toBe(1);
  expect((await carla.ask('GET', estimates)).status).toBe(400);

  const requests = `consult-refunds?userCode=${renataCode}&patientCode=${carlaCode}&protocol=&limit=20&page=1`;
  const [newest] = (await carla.ask('GET', requests)).body.content.consults;
  const paper = `request-protocol-pdf?protocol=${newest.protocol}`;
  expect((await carla.ask('GET', `${paper}&patient-code=${carlaCode}`)).status).toBe(200);
  expect((await carla.ask('GET', paper)).status).toBe(400);
});

test('an estimate is analysed only once it is whole, under the codes that it got', async () => {
  const { ask, code } = await asMember('m1');
  const asked = { description: '', email: 'm1@example.com', phoneNumber: '85988112233', patientCode: code };
  expect((await ask('POST', 'request-preview', { ...asked, modality: 'EXAME', modalityCode: '9' })).status).toBe(400);
  const created = (await ask('POST', 'request-preview', { ...asked, modality: 'EXAME', modalityCode: '3' })).body
    .content;
  const { protocolCode, requestCode } = created;
  expect((await ask('PATCH', `request-preview/${protocolCode}`)).status).toBe(422);
  const price = `userCode=${code}&partnerCompany=${code.slice(0, 5)}&procedureCode=40304361`;
  const { value } = (
    await ask('GET', `calculate-reimbursement-preview?${price}&typeService=P&procedureServiceQuantity=1`)
  ).body.content;
  const procedure = {
    procedureCode: '40304361',
    serviceDate: brazilianDay(new Date()),
    procedureAmount: String(value),
    protocolDetail: created,
  };
  expect((await ask('POST', 'previews-procedure', { ...procedure, protocolDetail: {} })).status).toBe(422);
  expect((await ask('POST', 'previews-procedure', procedure)).status).toBe(200);
  expect((await ask('POST', 'previews-analysis', { protocolCode, requestCode })).status).toBe(422);
  expect((await ask('PATCH', `request-preview/${protocolCode}`)).status).toBe(200);
  expect((await ask('POST', 'previews-analysis', { protocolCode, requestCode: `${requestCode}` })).status).toBe(400);
  const { body } = await ask('POST', 'previews-analysis', { protocolCode, requestCode });
  expect(body.content).toEqual({ totalReimbursedAmount: 24.9, request: created.request, protocol: created.protocol });
});
