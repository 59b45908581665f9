import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { FeatureNameEnum } from '@/core/toggles';
import { writeDate, writeHour } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';
import { OverlayProvider, ToastProvider } from '@/design-system';
import { goTo } from '@/navigation/moves';

import {
  cancelSchedule,
  confirmPresence,
  findUpcoming,
  getSchedulesHistory,
  ScheduleCarousel,
  type ScheduleItem,
} from '.';
import { Unconfirmed } from './services/mySchedules';

jest.mock('@/core/platform/permissions', () => ({ askPermission: async () => mockCamera.permission }));
const mockCamera = { permission: 'denied' };
jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goTo: jest.fn() }));

const sent: AxiosRequestConfig[] = [];
let answer: (request: AxiosRequestConfig) => { status: number; data?: unknown } | Promise<never>;
const requests = () => sent.map(({ method, url, data }) => [method, url?.replace(/^.*?\/v/, '/v'), data]);

beforeEach(() => {
  sent.length = 0;
  answer = () => ({ status: 200, data: {} });
  jest.spyOn(transport, 'request').mockImplementation(async (request) => {
    sent.push(request);
    return answer(request);
  });
  queryClient.clear();
  queryClient.setQueryData([FeatureNameEnum.SCHEDULE_V2], true);
});

const hours = (count: number) => new Date(Date.now() + count * 3_600_000);
const written = (date: Date) => `${writeDate(date)} ${writeHour(date)}:00`;

const appointment = (tipoConsulta: string, inHours: number, others: ScheduleItem = {}): ScheduleItem => ({
  nuConsulta: 77,
  tipoConsulta,
  dtConsulta: written(hours(inHours)),
  dsEspecialidade: 'GLICEMIA',
  confirmado: false,
  ...others,
});

const open = (...schedules: ScheduleItem[]) =>
  render(
    <OverlayProvider>
      <ToastProvider>
        <QueryClientProvider client={queryClient}>
          <ScheduleCarousel nextScheduleData={schedules} />
        </QueryClientProvider>
      </ToastProvider>
    </OverlayProvider>,
  );

const CONFIRM = 'Confirmar presença';
const CONFIRMED = 'Presença confirmada';
const ENTER = 'Acessar teleconsulta';

test.each([
  ['exame', 30, true, CONFIRMED],
  ['exame', 60, true, undefined],
  ['odonto', 47, false, CONFIRM],
  ['odonto', 49, false, undefined],
  ['teleconsulta', 0.2, true, ENTER],
  ['teleconsulta', 0.5, false, CONFIRM],
  ['teleconsulta', -0.4, true, undefined],
  ['cirurgia', 72, false, CONFIRM],
  ['cirurgia', 24, false, undefined],
  ['cirurgia', 24, true, CONFIRMED],
])('%s in %d hours, confirmed: %s, offers: %s', (kind, inHours, confirmado, offered) => {
  open(appointment(kind, inHours, { confirmado }));
  const shown = [CONFIRM, CONFIRMED, ENTER].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(offered ? [offered] : []);
});

test('the way in opens and closes to the minute while the card is on the screen', () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 12, 0, 40) });
  open({ ...appointment('teleconsulta', 0), dtConsulta: '01/03/2027 12:30:00' });
  const goOnUntil = (minute: number, second: number) =>
    act(() => jest.advanceTimersByTime(new Date(2027, 2, 1, 12, minute, second).getTime() - Date.now()));
  goOnUntil(9, 59);
  expect(screen.queryByText(ENTER)).toBeNull();
  goOnUntil(10, 1);
  expect(screen.getByText(ENTER)).toBeTruthy();
  goOnUntil(50, 1);
  expect(screen.queryByText(ENTER)).toBeNull();
  screen.unmount();
  jest.useRealTimers();
});

test('whoever has flown to another time zone reads the hour of a teleconsultation by the clock there', () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 12) });
  open({ ...appointment('teleconsulta', 0), dtConsulta: '01/03/2027 18:30:00' });
  expect(screen.getByText(/às 18:30/)).toBeTruthy();
  const hour = jest.spyOn(Date.prototype, 'getHours').mockReturnValue(17);
  act(() => jest.advanceTimersByTime(61_000));
  expect(screen.getByText(/às 17:30/)).toBeTruthy();
  hour.mockRestore();
  screen.unmount();
  jest.useRealTimers();
});

test('a teleconsultation opens with the camera allowed only', async () => {
  open(appointment('teleconsulta', 0.2, { urlconsulta: 'https://sala.example' }));
  fireEvent.press(screen.getByText(ENTER));
  expect(await screen.findByText('Você não possui as permissões necessárias...')).toBeTruthy();
  expect(goTo).not.toHaveBeenCalled();
  mockCamera.permission = 'granted';
  fireEvent.press(screen.getByText(ENTER));
  await waitFor(() => expect(goTo).toHaveBeenCalled());
  expect(jest.mocked(goTo).mock.lastCall).toEqual([
    'Embed',
    undefined,
    { url: 'https://sala.example', title: 'Portal de Teleconsultas', noMargin: true },
  ]);
});

test('a presence that the back end refuses is not shown as confirmed', async () => {
  const isOld = () => queryClient.getQueryState(['getHomeSchedules'])?.isInvalidated;
  open(appointment('exame', 30));
  const confirm = async () => {
    queryClient.setQueryData(['getHomeSchedules'], 'as it was');
    fireEvent.press(await screen.findByText(CONFIRM));
    expect(await screen.findByText('Deseja confirmar sua presença no exame abaixo?')).toBeTruthy();
    fireEvent.press(screen.getAllByText(CONFIRM).at(-1)!);
  };
  const none = { agendamentosOdonto: [], agendamentosSaude: [], agendamentosTeleconsulta: [], agendamentosExames: [] };
  const stillThere = { ...none, agendamentosExames: [{ nuExame: 77, tipoConsulta: 'exame' }] };
  for (const refusal of [{ status: 500 }, { status: 422 }]) {
    answer = ({ method }) => (method === 'get' ? { status: 200, data: stillThere } : refusal);
    await confirm();
    expect(await screen.findByText('Não foi possível confirmar sua presença')).toBeTruthy();
    expect(isOld()).toBe(false);
    fireEvent.press(screen.getByText('Entendi'));
    await waitFor(() => expect(isOld()).toBe(true));
  }

  answer = () => ({ status: 204 });
  await confirm();
  await waitFor(() => expect(isOld()).toBe(true));
});

test("each exam shows its own preparation, and a failed load never reads as 'nothing to prepare'", async () => {
  open(appointment('exame', 30, { cdEspecialidade: '304', dsEspecialidade: 'GLICEMIA E COLESTEROL' }));
  answer = () => ({ status: 500 });
  fireEvent.press(screen.getByText('Ver orientações de preparo'));
  const retry = await screen.findByTestId('feedback-request-try-again-button');
  expect(screen.queryByText('Não há preparo para o exame escolhido.')).toBeNull();
  answer = ({ params }) => ({ status: 200, data: { dsDescricao: `Preparo de ${params.cdTipoExame}` } });
  fireEvent.press(retry);
  expect(await screen.findByText('Preparo de 304')).toBeTruthy();
});

test('a card leads to the details of its appointment', () => {
  const exam = appointment('exame', 47);
  open(exam);
  fireEvent.press(screen.getByText('Ver detalhes'));
  expect(jest.mocked(goTo).mock.lastCall).toEqual(['My_Schedules_Navigator', 'Schedule_Details', undefined, exam]);
});

test('each kind is confirmed and cancelled where it was booked', async () => {
  const channel = returnCdPontoEntrada();
  answer = () => ({ status: 200, data: { nuProtocolo: '982', content: { cancelProtocol: '983' } } });
  for (const kind of ['exame', 'odonto', 'saude', 'cirurgia']) await confirmPresence(appointment(kind, 60));
  expect(requests()).toEqual([
    ['patch', '/v1/booked-flow/exams/confirm', { nuExame: 77, cdPontoEntrada: channel, flConfirmado: 'S' }],
    ['patch', '/v1/booked-flow/odonto/confirm', { nuConsulta: 77, cdPontoEntrada: channel, flagConfirmado: 'S' }],
    [
      'patch',
      '/v2/booking-flow/health/scheduled-appointments',
      { number: '77', confirmationFlag: 'S', entryPointCode: channel },
    ],
    ['post', '/v2/booking-flow/surgery/confirm', { scheduleCode: 77, option: 1 }],
  ]);
  // The list of appointments keeps to the first version.
  await confirmPresence(appointment('saude', 60), true);
  expect(requests().at(-1)?.[1]).toBe('/v1/booked-flow/health/confirm');

  sent.length = 0;
  expect(await cancelSchedule(appointment('teleconsulta', 60, { nuConsulta: '451' }))).toBe('983');
  queryClient.setQueryData([FeatureNameEnum.SCHEDULE_V2], false);
  answer = () => ({ status: 200, data: { nuProtocolo: '982' } });
  expect(await cancelSchedule(appointment('urgencia', 60))).toBe('982');
  expect(requests()).toEqual([
    ['delete', '/v2/booking-flow/health/scheduled-appointments', { number: 451, entry_point_code: channel }],
    ['post', '/v1/booked-flow/health/cancel', { nuConsulta: 77, cdPontoEntrada: channel }],
  ]);
  for (const status of [204, 422]) {
    answer = () => ({ status });
    await expect(cancelSchedule(appointment('odonto', 60))).rejects.toThrow(String(status));
  }
});

test('an appointment is found again by its kind and number, however they are written', async () => {
  const exam = { nuExame: 77, tipoConsulta: 'exame', nmTipoExame: 'GLICEMIA' };
  const visit = { nuConsulta: 77, tipoConsulta: 'saude', dsEspecialidade: 'CARDIOLOGIA' };
  const none = { agendamentosOdonto: [], agendamentosTeleconsulta: [] };
  answer = () => ({ status: 200, data: { ...none, agendamentosSaude: [visit], agendamentosExames: [exam] } });
  const find = async (tipoConsulta: string, nuConsulta: string) =>
    (await findUpcoming({ tipoConsulta, nuConsulta }))?.dsEspecialidade;
  expect([await find('exame', '77'), await find('saude', '77'), await find('odonto', '77')]).toEqual([
    'GLICEMIA',
    'CARDIOLOGIA',
    undefined,
  ]);
});

test('a cancellation counts as done when only its answer got lost', async () => {
  const none = { agendamentosOdonto: [], agendamentosSaude: [], agendamentosTeleconsulta: [], agendamentosExames: [] };
  answer = ({ method }) => (method === 'get' ? { status: 200, data: none } : { status: 504 });
  const surgeries = (areListed: boolean) => queryClient.setQueryData([FeatureNameEnum.MY_SCHEDULES_SURGERY], areListed);
  surgeries(true);
  expect(await cancelSchedule(appointment('exame', 60))).toBeUndefined();
  expect(await cancelSchedule(appointment('cirurgia', 60))).toBeUndefined();
  // What a switch hides, or what has begun meanwhile, is missing without having been cancelled.
  await expect(cancelSchedule(appointment('exame', -0.1))).rejects.toThrow(Unconfirmed);
  surgeries(false);
  await expect(cancelSchedule(appointment('cirurgia', 60))).rejects.toThrow(Unconfirmed);
  // A refusal is none.
  answer = ({ method }) => (method === 'get' ? { status: 200, data: none } : { status: 422 });
  await expect(cancelSchedule(appointment('exame', 60))).rejects.toThrow('422');
  // Nobody is held for minutes by a back end that says nothing at all.
  jest.useFakeTimers();
  answer = ({ method }) => (method === 'get' ? new Promise<never>(() => {}) : { status: 504 });
  const told = cancelSchedule(appointment('exame', 60)).catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await told).toBeInstanceOf(Unconfirmed);
  jest.useRealTimers();
});

test('the history covers a year, also after a 29 February, the latest first', async () => {
  jest.useFakeTimers({ now: new Date(2028, 1, 29, 12) });
  const content = ['01/02/2027 10:00:00', '15/03/2027 08:30:00'].map((date) => ({ date }));
  answer = () => ({ status: 200, data: { content } });
  expect((await getSchedulesHistory()).map(({ date }) => date)).toEqual(['15/03/2027 08:30:00', '01/02/2027 10:00:00']);
  expect(sent[0]?.params).toEqual({ status: 1, initial_date: '2027-02-28', end_date: '2028-02-29' });
  answer = () => ({ status: 204, data: '' });
  expect(await getSchedulesHistory()).toEqual([]);
  jest.useRealTimers();
});
