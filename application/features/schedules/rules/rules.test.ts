import { writeDate, writeHour } from '@/core/utils';

import { homeAppointments, ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { appointmentInstant, sortSchedulesFromTheClosest } from './appointmentInstant';
import { isSameSchedule } from './isSameSchedule';
import {
  formatTypeConsultation,
  mapperExamScheduleItem,
  mapScheduleHistoryItem,
  parseSurgeryAppointment,
} from './mappers';
import { provesGone } from './provesGone';
import {
  checkScheduleTimesToGo,
  ConfirmAppointmentTimerOptions,
  isWithin,
  teleconsultationPortalTimerOptions,
} from './timeWindows';
import { upcomingSchedules } from './upcoming';
import { writtenInstant } from './writtenInstant';

const { EXAM, HEALTH, ODONTO, TELECONSULTATION } = ScheduleTypesEnum;

test('a visit is at the hour as written, a teleconsultation at its one moment', () => {
  const instant = (tipoConsulta: string, dtConsulta: string) => appointmentInstant({ tipoConsulta, dtConsulta });
  const tenHere = new Date(2024, 4, 20, 10);
  expect(instant(HEALTH, '20/05/2024T10:00:00+09:00')).toEqual(tenHere);
  expect(instant(HEALTH, '20/05/2024T10:00')).toEqual(tenHere);
  expect(instant(EXAM, '20/05/2024 10:00')).toEqual(tenHere);
  expect(instant(TELECONSULTATION, '20/05/2024 10:00:00')).toEqual(tenHere);
  expect(instant(TELECONSULTATION, '20/05/2024T10:00-3:00')).toEqual(new Date('2024-05-20T13:00:00Z'));
  expect(writtenInstant({ tipoConsulta: ODONTO, dtConsulta: '05/03/2024 09:05:00' })).toEqual({
    day: 'Terça-feira, 05/03/2024',
    hour: '09:05',
  });
  expect(writtenInstant({ dtConsulta: 'a combinar' })).toEqual({ day: 'a combinar' });
});

test('the next appointment stands first, equal ones as they came, unreadable dates last', () => {
  const list = ['20/12/2026 09:00', '?', '19/12/2026 10:00:00', '18/12/2026T08:00-3:00', '19/12/2026 10:00'];
  const sorted = sortSchedulesFromTheClosest(list.map((dtConsulta) => ({ dtConsulta })));
  expect(sorted.map((item) => list.indexOf(item.dtConsulta))).toEqual([3, 2, 4, 0, 1]);
});

test('the windows are open strictly between their ends', () => {
  const at = new Date(2026, 4, 20, 10);
  const minutes = (count: number) => at.getTime() + count * 60_000;
  const isRoomOpen = (now: number) => isWithin(teleconsultationPortalTimerOptions, at, minutes(now));
  expect([-20, -19, 19, 20].map(isRoomOpen)).toEqual([false, true, true, false]);
  const canConfirm = (now: number) => isWithin(ConfirmAppointmentTimerOptions, at, minutes(now));
  expect([-2880, -2879, -1, 0].map(canConfirm)).toEqual([false, true, true, false]);
  const canDecideSurgery = (now: number) =>
    checkScheduleTimesToGo('20/05/2026 10:00:00', minutes(now)).showSurgeryActions;
  expect([-2881, -2880].map(canDecideSurgery)).toEqual([true, false]);

  const never = appointmentInstant({ dtConsulta: '' });
  expect(isWithin(ConfirmAppointmentTimerOptions, never)).toBe(false);
  expect(checkScheduleTimesToGo(undefined).showSurgeryActions).toBe(false);
});

test('a visit that is no longer listed may have begun, although it lies ahead on a phone in the west of Brazil', () => {
  const zone = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(300);
  const soon = new Date(Date.now() + 90 * 60_000);
  const dtConsulta = `${writeDate(soon)} ${writeHour(soon)}:00`;
  const isGone = (tipoConsulta: string) =>
    provesGone({ isWhole: true, withSurgeries: true }, { tipoConsulta, dtConsulta });
  expect([HEALTH, EXAM, TELECONSULTATION].map(isGone)).toEqual([false, false, true]);
  zone.mockRestore();
});

const surgery = { nuConsulta: 981, dtConsulta: '2025-03-10T14:30:00', pontoReferencia: null };
const upcoming = (answer: object, withSurgeries: boolean) =>
  upcomingSchedules(homeAppointments(withSurgeries).read(answer, 'home'));

test('every kind of appointment of a home answer comes into one list', () => {
  const address = { tipoLogradouro: 'RUA', logradouro: 'DAS FLORES', numero: '100', bairro: 'CENTRO' };
  const place = { ...address, nmCidade: 'FORTALEZA', cdUf: 'CE', pontoReferencia: null };
  const answer = {
    agendamentosOdonto: [{ nuConsulta: 1, dtConsulta: '10/03/2025 09:00:00', confirmado: 'sim', ...place }],
    agendamentosSaude: [{ nuConsulta: 2, dtConsulta: '09/03/2025 15:00:00', confirmado: 'Sim', flExecutaSessao: true }],
    agendamentosTeleconsulta: [],
    agendamentosExames: [{ nuExame: 3, dtExameMarcado: '10/03/2025 09:00:00', telefone: '85999990000' }],
    agendamentosCirurgicos: [surgery],
  };
  const [health, dental, exam, operation] = upcoming(answer, true);
  expect(health).toMatchObject({ nuConsulta: 2, confirmado: true, flExecutaSessao: true });
  expect(dental).toMatchObject({ confirmado: false, addressFormated: 'Rua das Flores, 100 - Centro, Fortaleza - CE' });
  expect(exam).toMatchObject({ nuConsulta: 3, nuExame: 3, confirmado: false, nuCelular: '85999990000' });
  expect(operation).toMatchObject({
    nuConsulta: '981',
    appointmentIdPublic: '981',
    tipoConsulta: 'cirurgia',
    dtConsulta: '10/03/2025 14:30:00',
    pontoReferencia: '',
  });
  expect(upcoming(answer, false)).toHaveLength(3);
  expect(upcoming({ ...answer, agendamentosCirurgicos: undefined }, true)).toHaveLength(3);
});

test('odd values cost neither the appointment nor the others', () => {
  const none = {
    agendamentosOdonto: null,
    agendamentosSaude: [],
    agendamentosTeleconsulta: [],
    agendamentosExames: [],
  };
  const odd = {
    nuConsulta: 7,
    dtConsulta: '2025-03-10T09:00:00',
    dsEspecialidade: 12,
    nmPrestadorFisico: {},
    nuTelefone: '85',
  };
  const [appointment, ...others] = upcoming({ ...none, agendamentosSaude: [null, odd] }, true);
  expect(appointment).toMatchObject({ dtConsulta: '10/03/2025 09:00:00', dsEspecialidade: '12' });
  expect(appointment).not.toHaveProperty('nmPrestadorFisico');
  expect(others).toEqual([]);

  // An exam of a kind that nobody knows is cancelled as an exam, not as the consultation of the same number.
  const strange = { ...none, agendamentosExames: [{ nuExame: 7, tipoConsulta: 'EXAME LAB' }] };
  expect(upcoming(strange, true)).toMatchObject([{ nuConsulta: 7, tipoConsulta: EXAM }]);

  const withoutNumber = { dtExameMarcado: '11/03/2025 09:00:00', nmTipoExame: 'RAIO X' };
  const unread = { ...none, agendamentosSaude: [odd], agendamentosTeleconsulta: [null], agendamentosCirurgicos: 'x' };
  const answer = { ...unread, agendamentosExames: [withoutNumber] };
  expect(upcoming(answer, true).map(({ tipoConsulta }) => tipoConsulta)).toEqual([HEALTH, EXAM]);
  const isWhole = (body: object, withSurgeries = true) => homeAppointments(withSurgeries).read(body, 'home').isWhole;
  expect([isWhole(answer), isWhole({ ...answer, agendamentosTeleconsulta: [] }, false), isWhole(none)]).toEqual([
    false,
    true,
    true,
  ]);
});

test('appointments without a number are told apart by when and what', () => {
  const exam = { tipoConsulta: EXAM, dtConsulta: '11/03/2025 09:00:00', cdEspecialidade: 1 };
  expect(isSameSchedule(exam, { ...exam })).toBe(true);
  expect(isSameSchedule(exam, { ...exam, cdEspecialidade: 2 })).toBe(false);
  expect(isSameSchedule({ ...exam, nuConsulta: 7 }, { ...exam, nuConsulta: '7', dtConsulta: 'moved' })).toBe(true);
});

test('what a source does not say stays open', () => {
  const place = ({ bairro, nmCidade, cdUf }: ScheduleItem) => [bairro, nmCidade, cdUf];
  const exam = (dsEnderecoPrestadorJuridico: string) =>
    place(mapperExamScheduleItem({ nuExame: 1, dtExameMarcado: '', dsEnderecoPrestadorJuridico }));
  expect(exam('RUA A, 10 - SALA 2 - ALDEOTA - FORTALEZA/CE')).toEqual(['ALDEOTA', 'FORTALEZA', 'CE']);
  expect(exam('')).toEqual([undefined, undefined, undefined]);
  const dayFirst = { nuConsulta: '981', nuEspecialidade: '', dtConsulta: '10/03/2025 14:30' };
  expect(parseSurgeryAppointment(dayFirst).dtConsulta).toBe('10/03/2025 14:30');

  const past = { number: 1, date: '10/03/2025 09:00:00', isConfirmed: true, typeAttendance: 'ELETIVA' };
  const record = { ...past, appointmentIdPublic: 'a', provider: { name: 'ANA' }, clinic: { name: 'CLÍNICA' } };
  expect(mapScheduleHistoryItem(record)).toMatchObject({
    tipoConsulta: 'saude',
    telemedicina: 'N',
    nuProtocolo: '',
    flExecutaSessao: false,
  });
  expect(formatTypeConsultation('ELETIVA', 'S')).toBe('teleconsulta');
  expect(formatTypeConsultation('URGENCIA', 'S')).toBe('urgencia');
  expect(formatTypeConsultation('CIRURGIA', 'S')).toBe('cirurgia');
});
