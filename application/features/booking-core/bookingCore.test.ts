import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { onUnexpectedError } from '@/core/feedback';
import { transport } from '@/core/http';
import { AuthService } from '@/core/services';
import { person, session, storeFreshSignIn } from '@/core/session';
import { operations } from '@/core/session/operations';
import { settings } from '@/core/settings';

import { createSandbox } from '../../../sandbox/server';
import {
  BookingRequestError,
  consultationsV1,
  consultationsV2,
  dental,
  digitalUnit,
  exams,
  findMade,
  isExam,
  joinQueue,
  type Booking,
  type BookingKind,
  type Source,
} from '.';
import { codeOf } from './sources/consultations';

// A member's way through each kind of booking: the app's own client, and the sandbox back end.

const server = createServer(createSandbox());
let address = '';
const dialog = jest.fn();
onUnexpectedError(dialog);

const control = async (path: string, method: string, data?: object) =>
  (
    await transport.request({
      url: `${address}/sandbox/control${path}`,
      method,
      data,
      headers: { Cookie: 'sandbox=shared' },
    })
  ).data;
const answers = (path: string, more: object) => control('', 'post', { answers: [{ path, ...more }] });
const received = async (path: string): Promise<{ query: object; body: object }[]> =>
  (await control('/requests', 'get')).filter((request: { path: string }) => request.path === path);

async function signIn(name: string) {
  const { body } = await new AuthService().authenticate({
    identificador: 3,
    usuario: `${name}@example.com`,
    senha: 'Demo1!',
  });
  await storeFreshSignIn(body!.login_token);
  operations.changeTokenState(body!.login_token);
  await operations.getAllPlans();
  const [plan] = session().plans;
  const [holder] = (await operations.getAllBeneficiaries(plan))!;
  await operations.savePlanAndBeneficiarySelected(holder, plan);
}

beforeAll(async () => {
  transport.defaults.adapter = jest
    .requireActual<typeof import('axios')>('axios/dist/node/axios.cjs')
    .getAdapter('http');
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  settings.API_URL_V2 = address;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(async () => {
  await control('', 'post', { reset: true });
  await signIn('m1');
  jest.clearAllMocks();
});

const fortaleza = { cdUf: 'CE', nmUf: 'CEARÁ', nmCidade: 'FORTALEZA', nmTipoLocal: 'CIDADE', byManual: true };

function start(schedulingType: BookingKind, district: object = fortaleza): Booking {
  return { schedulingType, scheduleData: { district, email: 'ana@example.com' }, phone: '85987654321' };
}

async function choose(source: Source, booking: Booking, name: string) {
  const choice = (await source.getChoices(booking)).find((one) =>
    isExam(one) ? one.dsTipoExame === name : one.dsEspecialidade === name,
  )!;
  booking.scheduleData = { ...booking.scheduleData, ...(isExam(choice) ? { exam: choice } : { specialty: choice }) };
  return choice;
}

/** Takes the first own unit, and the first hour of a day. */
async function chooseHour(source: Source, booking: Booking, day = 0) {
  const data = booking.scheduleData;
  if (booking.schedulingType === 'TELECONSULTATION') data.selectedProvider = digitalUnit;
  else {
    const { list } = await source.getNeighborhoods(booking);
    data.district = { ...data.district, neighborhoods: list };
    data.selectedProvider = (await source.getUnits(booking, { radius: 0 })).location[0];
  }
  const days = await source.getDays(booking);
  const [first] = (await source.getHours(booking, days[day]!))!;
  const { cdPrestadorFisico, nmPrestadorFisico, horariosDisponiveis } = first!;
  data.professional = { cdPrestadorFisico, nmPrestadorFisico, date: days[day]!, hour: horariosDisponiveis[0]! };
}

test.each([
  ['consultation', consultationsV2, 'HEALTH', 'CLINICO GERAL'],
  ['teleconsultation', consultationsV2, 'TELECONSULTATION', 'CLINICO GERAL'],
  ['consultation of the first generation', consultationsV1, 'HEALTH', 'CLINICO GERAL'],
  ['teleconsultation of the first generation', consultationsV1, 'TELECONSULTATION', 'CLINICO GERAL'],
  ['dental visit', dental, 'ODONTO', 'ODONTOLOGIA CLINICA'],
  ['exam', exams, 'EXAM', 'HEMOGRAMA COMPLETO'],
] as const)('a %s is booked, found as booked, and moved', async (_, source, kind, name) => {
  const booking = start(kind);
  const choice = await choose(source, booking, name);
  expect(await source.findBooked(choice)).toBeUndefined();
  await chooseHour(source, booking);
  expect(await findMade(booking)).toBeUndefined();
  const made = await source.send(booking);
  expect(made).toMatchObject({ type: 'booked', booked: { protocol: expect.stringMatching(/^31/) } });
  // As the member's appointments tell it, should the answer get lost.
  expect(await findMade(booking)).toMatchObject({ protocol: made.type === 'booked' && made.booked.protocol });

  const found = (await source.findBooked(choice))!;
  const { date, hour } = booking.scheduleData.professional!;
  expect(found.dateSchedule).toContain(date);
  expect(found.dateSchedule).toContain(/\d\d:\d\d/.exec(hour)![0]);
  expect(found.isTelemedicine).toBe(kind === 'TELECONSULTATION');

  // The hour is gone now, for whoever tries it once more.
  const second = await source.send(booking);
  expect(second.type).toBe(source === consultationsV2 ? 'unavailableTime' : 'refused');

  booking.scheduleData.codeSchedule = found.codeSchedule;
  await chooseHour(source, booking, 1);
  expect(await source.send(booking)).toMatchObject({ type: 'booked' });
  const moved = (await source.findBooked(choice))!;
  expect(moved.codeSchedule).toBe(found.codeSchedule);
  expect(moved.dateSchedule).toContain(booking.scheduleData.professional!.date);
  expect(dialog).not.toHaveBeenCalled();
});

test('a teleconsultation is chosen among those that can be one, and the form for a first consultation', async () => {
  const choices = await consultationsV2.getChoices(start('TELECONSULTATION'));
  const specialties = choices.flatMap((one) => (isExam(one) ? [] : one));
  expect(specialties.map(({ cdEspecialidade }) => cdEspecialidade)).toContain(-1);
  expect(specialties.filter(({ telemedicina }) => telemedicina !== 'S')).toEqual([]);
});

const codes = (units: { code: number | string }[]) => units.map(({ code }) => Number(code));

test('own units are found in the place, farther away or nowhere; partners are called; a closed specialty says so', async () => {
  const booking = start('HEALTH');
  await choose(consultationsV2, booking, 'CARDIOLOGIA');
  expect((await consultationsV2.getUnits(booking, { radius: 0 })).location).toEqual([]);
  expect(await consultationsV2.hasUnitsFarther!(booking, { radius: 0 })).toBe(true);
  expect(codes((await consultationsV2.getUnits(booking, { radius: 25 })).radius)).toEqual([105, 106]);
  const { support, accredited } = await consultationsV2.getPartners!(booking, { radius: 0 });
  expect([codes(support), codes(accredited)]).toEqual([[201], [302, 301]]);
  expect(support[0]!.phone).toHaveLength(2);

  await choose(consultationsV2, booking, 'OFTALMOLOGIA');
  expect(await consultationsV2.hasUnitsFarther!(booking, { radius: 0 })).toBe(false);

  // In the place and near its middle: it stands in the place, until a distance is asked for.
  const inMoema = start('HEALTH', { ...fortaleza, cdUf: 'SP', nmCidade: 'SÃO PAULO' });
  await choose(consultationsV2, inMoema, 'CLINICO GERAL');
  const countsAt = async (radius: number) => {
    const { location, radius: near } = await consultationsV2.getUnits(inMoema, { radius });
    return [location.filter(({ telemedicine }) => !telemedicine).length, near.length];
  };
  expect([await countsAt(0), await countsAt(25)]).toEqual([
    [1, 0],
    [0, 1],
  ]);

  await choose(consultationsV2, booking, 'REUMATOLOGIA');
  const closed = { isClosedSpecialty: true };
  expect(await consultationsV2.getNeighborhoods(booking)).toMatchObject({ ...closed, list: [] });
  expect(await consultationsV2.getUnits(booking, { radius: 0 })).toMatchObject({ ...closed, location: [], radius: [] });
});

test('units are searched around the phone, in a neighbourhood of the filter, and over the cities of a zone', async () => {
  const booking = start('EXAM', { ...fortaleza, byManual: false, lat: -3.73, long: -38.52 });
  await choose(exams, booking, 'HEMOGRAMA COMPLETO');
  await exams.getUnits(booking, { radius: 0 });
  await exams.getUnits(booking, { radius: 0, neighborhood: { district: 'CENTRO', city: 'CAUCAIA' } });
  const neighborhoods = [
    { district: 'CENTRO', city: 'CAUCAIA' },
    { district: 'ICARAÍ', city: 'CAUCAIA' },
  ];
  booking.scheduleData.district = { ...fortaleza, nmCidade: 'GRANDE FORTALEZA', nmTipoLocal: 'ZONA', neighborhoods };
  await exams.getUnits(booking, { radius: 25 });

  const always = { examType: '10', telemedicina: 'N' };
  expect((await received('/v1/booking-flow/exams/provider-location')).map(({ query }) => query)).toEqual([
    { ...always, cityName: '-3.73,-38.52', typeLocalName: 'COORDENADAS' },
    {
      ...always,
      stateCode: 'CE',
      cityName: 'CAUCAIA',
      typeLocalName: 'CIDADE',
      citiesNames: 'CAUCAIA',
      districtNames: 'CENTRO',
    },
    {
      ...always,
      stateCode: 'CE',
      cityName: 'GRANDE FORTALEZA',
      typeLocalName: 'ZONA',
      distance: '25',
      cityNames: 'CAUCAIA',
      districtNames: 'CENTRO,ICARAÍ',
    },
  ]);
});

test('a failure is never taken for "none there", and only a clear yes allows', async () => {
  const booking = start('HEALTH');
  const dermatology = await choose(consultationsV2, booking, 'DERMATOLOGIA');
  expect(await consultationsV2.getAuthorization!(dermatology)).toEqual({ isAllowed: false, code: 1 });
  // Whoever reads "none" here might book a second one.
  const home = '/v2/entry-flow/beneficiary/home';
  await answers(home, { status: 200, body: { detail: 'Falha interna' }, times: 1 });
  await expect(consultationsV2.findBooked(dermatology)).rejects.toThrow(BookingRequestError);
  // What has no number can't be replaced, and must not end the booking.
  const unnumbered = { cdEspecialidade: codeOf(dermatology) };
  for (const body of ['', {}, { agendamentosSaude: [unnumbered] }]) {
    await answers(home, { status: 200, body, times: 1 });
    expect(await consultationsV2.findBooked(dermatology)).toBeUndefined();
  }
  await answers('/v1/booking-flow/health/speciality/authorization', { status: 503 });
  await expect(consultationsV2.getAuthorization!(dermatology)).rejects.toThrow(BookingRequestError);
  await answers('/v1/booking-flow/health/districts', { status: 500 });
  await expect(consultationsV2.getNeighborhoods(booking)).rejects.toThrow(BookingRequestError);
  expect(dialog).not.toHaveBeenCalled();

  await answers('/v2/booking-flow/health/provider-location', { status: 500 });
  await expect(consultationsV2.getUnits(booking, { radius: 0 })).rejects.toThrow(BookingRequestError);
  expect(dialog).toHaveBeenCalledTimes(1);
});

test('what became of a booking is told as far as it is known', async () => {
  const path = '/v2/booking-flow/health/scheduled-appointments';
  const booking = start('HEALTH');
  const choice = await choose(consultationsV2, booking, 'CLINICO GERAL');
  await chooseHour(consultationsV2, booking);
  const outcomes = async (status: number, message: string) => {
    const refusal = { notifications: [{ message }] };
    await answers(path, { status, body: status === 400 ? { detail: refusal } : refusal, times: 1 });
    return (await consultationsV2.send(booking)).type;
  };
  expect(await outcomes(422, 'Não foi possível (004), nem (002).')).toBe('cannotConclude');
  expect(await outcomes(400, 'Escolha outro horário (003).')).toBe('unavailableTime');
  expect(await outcomes(422, '(005)')).toBe('refused');
  expect(await outcomes(500, '')).toBe('failed');
  const authorization = 'A seleção desta especialidade requer autorização prévia para possibilitar';
  expect(await outcomes(400, ` ${authorization}\u00a0o\u00a0agendamento. `)).toBe('needsAuthorization');

  // Neither tells of an appointment.
  expect(await outcomes(204, '')).toBe('unknown');
  expect(await outcomes(200, 'Falha interna')).toBe('unknown');

  // Carried out, but the answer got lost: it is not sent again.
  await answers(path, { lost: true, times: 1 });
  expect(await consultationsV2.send(booking)).toEqual({ type: 'unknown' });
  expect(await consultationsV2.findBooked(choice)).toBeDefined();
  expect(await findMade(booking)).toMatchObject({ protocol: expect.stringMatching(/^31/) });
  expect((await received(path)).filter(({ body }) => body)).toHaveLength(8);

  await answers(path, { status: 204, delay: 30, times: 1 });
  const sent = consultationsV2.send(booking);
  person.next();
  expect(await sent).toEqual({ type: 'outdated' });
});

test('a request to be called is filed once, also when its answer got lost', async () => {
  const path = '/v1/booking-flow/health/entry-queue';
  const booking = start('HEALTH');
  await choose(consultationsV2, booking, 'OFTALMOLOGIA');
  const none = { morning: [], afternoon: [], night: [] };
  const wish = { acceptsTele: true, anyDayTime: true, shiftException: none, acceptsWhatsappContact: false };
  await answers(path, { status: 500, times: 1 });
  expect(await joinQueue(booking, wish)).toEqual({ type: 'failed' });
  await answers(path, { lost: true, times: 1 });
  expect(await joinQueue(booking, wish)).toEqual({ type: 'filed' });
  // Refused, because it is there.
  expect(await joinQueue(booking, wish)).toEqual({ type: 'filed' });
});

test("an exam's password counts when either check takes it", async () => {
  const exam = { cdTipoExame: 15, dsTipoExame: 'RESSONANCIA MAGNETICA DE JOELHO' };
  expect(await exams.getAuthorization!(exam)).toEqual({ isAllowed: false });
  expect(await exams.checkPassword!(exam, '1234567')).toBe('accepted');
  expect(await exams.checkPassword!(exam, '7654321')).toBe('accepted');
  expect(await exams.checkPassword!(exam, '111111')).toBe('wrong');
  await answers('/v1/booking-flow/exams/password', { status: 500 });
  expect(await exams.checkPassword!(exam, '111111')).toBe('failed');
});

test('where no own dentist is, the partners of the dental guide show', async () => {
  const booking = start('ODONTO', { ...fortaleza, nmCidade: 'SOBRAL', neighborhoods: [{ district: 'CENTRO' }] });
  await choose(dental, booking, 'ODONTOLOGIA CLINICA');
  const { location } = await dental.getUnits(booking, { radius: 0 });
  expect(location.map(({ code, phone }) => [code, phone?.length])).toEqual([
    [601, 0],
    [602, 1],
    [603, 2],
  ]);
  expect((await dental.getUnits(booking, { radius: 0, isAdapted: true })).location).toEqual([]);
});

test('an exam that takes the place of another takes a phone along', async () => {
  const booking = start('EXAM');
  await choose(exams, booking, 'HEMOGRAMA COMPLETO');
  await chooseHour(exams, booking);
  for (const [schedule, nuCelular] of [
    [undefined, '85987654321'],
    [{ nuCelular: '85911112222' }, '85911112222'],
  ]) {
    Object.assign(booking.scheduleData, { codeSchedule: '1', schedule });
    await exams.send(booking);
    const [last] = (await received('/v1/booked-flow/exams/reschedule')).slice(-1);
    expect(last!.body).toMatchObject({ nuCelular });
  }
});

test("one day's address of a travelling unit says nothing of another day", async () => {
  const booking = start('ODONTO');
  await choose(dental, booking, 'ODONTOLOGIA CLINICA');
  const data = booking.scheduleData;
  data.district = { ...fortaleza, neighborhoods: (await dental.getNeighborhoods(booking)).list };
  const { location } = await dental.getUnits(booking, { radius: 0 });
  const unit = location.find(({ name }) => name === 'CLINICA MOVEL')!;
  const locate = async (cdPrestadorFisico: string) => {
    const slot = { cdPrestadorFisico, nmPrestadorFisico: '', date: '26/12/2026', hour: '08:15' };
    data.selectedProvider = await dental.locateUnit!(booking, slot);
    return data.selectedProvider?.street;
  };
  data.selectedProvider = unit;
  const streets = [await locate('9001'), await locate('9002')];
  expect(new Set([unit.street, ...streets]).size).toBe(3);
  await dental.getDays(booking);
  expect(await received('/v1/booking-flow/odonto/dates')).toMatchObject([{ query: { nmBairro: unit.district } }]);
  await answers('/v1/booking-flow/odonto/address-physical-providers', { status: 204 });
  expect(await locate('9001')).toBe(unit.street);
});
