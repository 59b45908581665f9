import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';

import { getRealm } from '@/core/database';
import { onExpiredToken, onUnexpectedError } from '@/core/feedback';
import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { AuthContextProvider, person } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { FeatureNameEnum } from '@/core/toggles';
import { refreshSchedules } from '@/features/schedules';

import { useHomeDetails, useUrgentBill } from '.';
import { getMostPriorityBill } from './bills';
import { getHomeDetails } from './homeDetails';

const home = (dsEspecialidade: string) => ({
  agendamentosOdonto: [{ dsEspecialidade, dtConsulta: '10/03/2030 09:00:00' }],
  agendamentosSaude: [],
  agendamentosTeleconsulta: [],
  agendamentosExames: [],
  obrigacoesPendentes: [],
});
let answer: { status: number; data?: unknown };
const request = jest.spyOn(transport, 'request').mockImplementation(async () => answer);
const told = jest.fn();
jest.mock('@/navigation/place', () => ({
  ...jest.requireActual('@/navigation/place'),
  areaAt: () => 'StartNavigator',
}));
onUnexpectedError(() => told('unexpected'));
onExpiredToken(() => told('expired'));

const ana = { cdUsuarioC: 'ana', nuContrato: '1' };
const member = (selectedBeneficiary?: object, token: string | null = 'login') =>
  changeSession({ token, selectedBeneficiary } as never);

function Home({ name = 'home' }) {
  const { homeData, isHomeDataLoading, isHomeDataError } = useHomeDetails();
  const shown = homeData?.schedules.map(({ dsEspecialidade }) => dsEspecialidade).join() ?? 'nothing';
  return (
    <Text testID={name}>
      {[shown, isHomeDataLoading && 'loading', isHomeDataError && 'failed'].filter(Boolean).join(' ')}
    </Text>
  );
}
async function open() {
  member(undefined, null);
  render(
    <QueryClientProvider client={queryClient}>
      <AuthContextProvider>
        <Home />
        <Home name="bell" />
      </AuthContextProvider>
    </QueryClientProvider>,
  );
  // until the session has read what the phone keeps
  await act(async () => {});
}
const see = (text: string) => waitFor(() => expect(screen.getByTestId('home').props.children).toBe(text));

beforeEach(async () => {
  queryClient.clear();
  for (const name of [FeatureNameEnum.SCHEDULE_V2, FeatureNameEnum.MY_SCHEDULES_SURGERY]) {
    queryClient.setQueryData([name], true);
  }
  request.mockClear();
  told.mockClear();
  answer = { status: 200, data: home('new') };
  await (await getRealm()).write((writer) => writer.deleteAll('FingerPrint'));
});

test('nobody asks before a member is signed in; then all readers share one request', async () => {
  await open();
  act(() => member(ana, null));
  await act(async () => {});
  expect(request).not.toHaveBeenCalled();
  act(() => member(ana));
  await see('new');
  expect(request).toHaveBeenCalledTimes(1);

  await act(refreshSchedules);
  expect(request).toHaveBeenCalledTimes(2);
});

test('what the phone kept shows at once, also when the new load fails', async () => {
  const kept = { schedules: [{ dsEspecialidade: 'kept' }] };
  queryClient.setQueryData(['getHomeSchedules', 'ana', '1'], kept, { updatedAt: 1 });
  answer = { status: 500 };
  await open();
  act(() => member(ana));
  expect(screen.getByTestId('home').props.children).toBe('kept');
  await see('kept failed');
  expect(told.mock.calls.flat()).toEqual(['unexpected']);
  // After a change it would read as if that had failed.
  await act(refreshSchedules);
  expect(told).toHaveBeenCalledTimes(1);
  answer = { status: 200, data: home('new') };
  await act(refreshSchedules);
  await see('new');
});

test('a surgery shows once its toggle is answered, though the appointments came first', async () => {
  queryClient.setQueryData([FeatureNameEnum.MY_SCHEDULES_SURGERY], false);
  const surgery = { nmCirurgia: 'surgery', dtConsulta: '2030-04-10T09:00:00' };
  answer = { status: 200, data: { ...home('new'), agendamentosCirurgicos: [surgery] } };
  await open();
  act(() => member(ana));
  await see('new');
  act(() => void queryClient.setQueryData([FeatureNameEnum.MY_SCHEDULES_SURGERY], true));
  await see('new,surgery');
  expect(request).toHaveBeenCalledTimes(2);
});

test.each([
  ['no answer', { status: 500 }, false, ['unexpected']],
  ['an expired access', { status: 401 }, false, ['expired']],
  ['an expired access with biometrics', { status: 401 }, true, []],
  ['an answer without its lists', { status: 200, data: {} }, false, []],
])('%s is a failure, and what the member is told of it', async (_, failure, FingerPrint, expected) => {
  await (await getRealm()).write((writer) => writer.save('FingerPrint', { FingerPrint }));
  answer = failure;
  await open();
  act(() => member(ana));
  await see('nothing failed');
  expect(told.mock.calls.flat()).toEqual(expected);
});

test("a change of beneficiary never shows the former one's appointments", async () => {
  await open();
  act(() => member(ana));
  await see('new');
  answer = { status: 500 };
  act(() => member({ cdUsuarioC: 'bia', nuContrato: '1' }));
  expect(screen.getByTestId('home').props.children).toBe('nothing loading');
  await see('nothing failed');
});

test('who signs off meanwhile is not told of a failure', async () => {
  let fail = () => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (fail = () => resolve({ status: 500 }))));
  await open();
  act(() => member(ana));
  await waitFor(() => expect(request).toHaveBeenCalled());
  person.next();
  act(() => member(undefined, null));
  await act(async () => fail());
  expect(told).not.toHaveBeenCalled();
});

test('the bill due first counts, and of those due on one day the more urgent', () => {
  const bill = (status: string, dtVencimento?: string) => ({ status, dtVencimento });
  const first = (...bills: Parameters<typeof getMostPriorityBill>[0]) => getMostPriorityBill(bills)?.status;
  expect(first(bill('Vencido', '12/03/2026'), bill('Aberto', '10/03/2026'))).toBe('Aberto');
  expect(first(bill('Aberto', '10/03/2026'), bill('Em Negociação', '10/03/2026'))).toBe('Em Negociação');
  expect(first(bill('Vencido'), bill('Aberto', '10/03/2026'))).toBe('Aberto');
  expect(first()).toBeUndefined();
});

describe('the bill to pay first', () => {
  const bill = { cdObrigacao: 1, linhaDigitavel: { cdBarra: '9', dtVencimento: '12/03/2026', vlObrigacao: 10 } };
  const regionalBill = { vencimentoOriginal: '2026-03-11', valor: 20, linhaDigitavel: '7', status: 'À Vencer' };
  const infosBeneficiary = (accesses: object) => ({ accesses, beneficiary: { dtNascimentoUsuarioC: '10/05/1980' } });
  const regionalSideBar = infosBeneficiary({ flTavernioSaude: true, credentialCodeTavernio: '5' });
  let own: object[];
  let regional: typeof answer;
  let change = {};
  beforeEach(() => (change = {}));

  async function read(sideBar: object | undefined) {
    request.mockImplementation(async ({ url }) =>
      url?.endsWith('tavernio')
        ? regional
        : { status: 200, data: { ...home('new'), obrigacoesPendentes: own, ...change } },
    );
    member(undefined, null);
    const { result } = renderHook(useUrgentBill, {
      wrapper: ({ children }: PropsWithChildren) => (
        <QueryClientProvider client={queryClient}>
          <AuthContextProvider>{children}</AuthContextProvider>
        </QueryClientProvider>
      ),
    });
    await act(async () => {});
    act(() => changeSession({ token: 'login', selectedBeneficiary: ana, infosBeneficiary: sideBar } as never));
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    return result.current;
  }

  test("may be the regional operator's", async () => {
    own = [bill];
    regional = { status: 200, data: { data: [regionalBill] } };
    expect((await read(regionalSideBar)).bill).toEqual({
      flTavernio: true,
      dtVencimento: '11/03/2026',
      vlObrigacao: 20,
      linhaDigitavel: { cdBarra: '7' },
      status: 'Aberto',
    });
    const params = { userCode: '5', birthDate: '10/05/1980' };
    expect(request).toHaveBeenCalledWith(expect.objectContaining({ params }));
  });

  test.each([
    ['exams', { agendamentosExames: [null] }, { bill: { cdObrigacao: 1 }, hasFailed: false }],
    ['bills', { obrigacoesPendentes: [null] }, { bill: undefined, hasFailed: true }],
  ])('%s that cannot be read take nothing else down', async (_, odd, expected) => {
    own = [bill];
    change = odd;
    expect(await read(infosBeneficiary({}))).toMatchObject(expected);
    expect(await getHomeDetails()).toMatchObject({ schedules: [{ dsEspecialidade: 'new' }] });
  });

  test.each<[string, object[], object | undefined, number, boolean]>([
    ['none at all', [], infosBeneficiary({}), 200, false],
    ['their own, whoever is no member of the regional operator', [bill], infosBeneficiary({}), 200, false],
    ['none, while the regional ones did not come', [], regionalSideBar, 500, true],
    ['none, while nobody knows whether there are regional ones', [], undefined, 200, true],
    ['one of their own, while the regional ones did not come', [bill], regionalSideBar, 500, false],
  ])('%s', async (_, bills, sideBar, status, hasFailed) => {
    own = bills;
    regional = { status, data: { data: [regionalBill] } };
    expect(await read(sideBar)).toMatchObject({ hasFailed, bill: bills.length ? { cdObrigacao: 1 } : undefined });
  });
});
