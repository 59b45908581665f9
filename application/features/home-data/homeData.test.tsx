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

import { refreshHomeDetails, useHomeDetails } from '.';
import { getMostPriorityBill } from './bills';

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

  await act(async () => {
    await Promise.all([refreshHomeDetails(), refreshHomeDetails()]);
  });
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
  expect(told.mock.calls).toEqual([['unexpected']]);
  answer = { status: 200, data: home('new') };
  await act(refreshHomeDetails);
  await see('new');
});

test.each([
  ['no answer', { status: 500 }, false, ['unexpected']],
  ['an expired access', { status: 401 }, false, ['expired']],
  ['an expired access with biometrics', { status: 401 }, true, []],
  ['an answer without its lists', { status: 200, data: {} }, false, []],
])('%s is a failure, told once', async (_, failure, FingerPrint, expected) => {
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

test("the regional operator's bills count for its members, and for nobody else", async () => {
  const bill = { cdObrigacao: 1, linhaDigitavel: { cdBarra: '9', dtVencimento: '12/03/2026', vlObrigacao: 10 } };
  const regional = { vencimentoOriginal: '2026-03-11', valor: 20, linhaDigitavel: '7', status: 'À Vencer' };
  const bills = { status: 200, data: { data: [regional] } };
  const details = { status: 200, data: { ...home('new'), obrigacoesPendentes: [bill] } };
  request.mockImplementation(async ({ url }) => (url?.endsWith('tavernio') ? bills : details));
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <AuthContextProvider>{children}</AuthContextProvider>
    </QueryClientProvider>
  );
  member(undefined, null);
  const { result } = renderHook(useHomeDetails, { wrapper });
  await act(async () => {});
  act(() => member(ana));
  await waitFor(() => expect(result.current.homeData?.obligation?.dtVencimento).toBe('12/03/2026'));

  const accesses = { flTavernioSaude: true, credentialCodeTavernio: '5' };
  act(() =>
    changeSession({ infosBeneficiary: { accesses, beneficiary: { dtNascimentoUsuarioC: '10/05/1980' } } } as never),
  );
  await waitFor(() =>
    expect(result.current.homeData?.obligation).toEqual({
      flTavernio: true,
      dtVencimento: '11/03/2026',
      vlObrigacao: 20,
      linhaDigitavel: { cdBarra: '7' },
      status: 'Aberto',
    }),
  );
  expect(request.mock.lastCall?.[0].params).toEqual({ userCode: '5', birthDate: '10/05/1980' });
});
