import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { transport } from '@/core/http';
import { queryClient, useDebouncedSearch } from '@/core/query';
import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { FeatureNameEnum } from '@/core/toggles';
import { filterValidSegmentationValues } from '@/core/utils';

import { useMyReferralsHome } from '.';
import { formatProcedureDate, getReferralProcedureTypeName, phoneNumbers } from './rules/wording';
import { useReferrals } from './services/queries';

jest.mock('@/core/platform/network', () => ({
  ...jest.requireActual('@/core/platform/network'),
  useNetworkStatus: () => true,
}));

const request = jest.spyOn(transport, 'request');
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <AuthContextProvider>{children}</AuthContextProvider>
  </QueryClientProvider>
);
async function use<Result>(hook: () => Result) {
  const { result } = renderHook(hook, { wrapper });
  await act(async () => {});
  return result;
}

beforeEach(() => {
  queryClient.clear();
  request.mockReset();
});

test.each([
  ['a health plan', true, true, {}, {}],
  ['a dental plan', false, true, { tipoPlanoC: 'ODONTO' }, {}],
  ['a cancelled contract', false, true, { dtCancelamentoC: '01/02/2026' }, {}],
  ['a suspended plan', false, true, {}, { acessoSuspenso: true }],
  ['a health plan with the toggle off', false, false, {}, {}],
])('referrals are announced on %s: %s', async (_, announced, isOn, beneficiary, selectedPlan) => {
  queryClient.setQueryData([FeatureNameEnum.MY_REFERRALS], isOn);
  queryClient.setQueryData(['getHomeSchedules', 'ana', '1'], { schedules: [], flMeusEncaminhamentos: true });
  const result = await use(useMyReferralsHome);
  const selectedBeneficiary = { cdUsuarioC: 'ana', nuContrato: '1', tipoPlanoC: 'SAUDE+ODONTO', ...beneficiary };
  act(() => changeSession({ token: 'login', selectedBeneficiary, selectedPlan } as never));
  expect(result.current.showWarning).toBe(announced);
});

const period = { dtInicio: '2026-01-01', dtFim: '2026-12-31' };

test('pages follow one another until all referrals are there', async () => {
  request.mockImplementation(async ({ params }) => {
    const { page } = params as { page: number };
    const encaminhamentos = [1, 2, 3]
      .map((place) => ({ protocolo: (page - 1) * 3 + place, nomeProcedimento: 'HOLTER' }))
      .slice(0, page > 2 ? 1 : 3);
    return { status: 200, data: { total: 7, page, limit: 3, encaminhamentos } };
  });
  const list = await use(() => useReferrals('onGoing', period));
  await waitFor(() => expect(list.current.items).toHaveLength(3));
  for (const count of [6, 7]) {
    act(() => list.current.loadMore());
    act(() => list.current.loadMore());
    await waitFor(() => expect(list.current.items).toHaveLength(count));
  }
  expect(list.current.hasMore).toBe(false);
  expect(request).toHaveBeenCalledTimes(3);
  expect(request.mock.calls[0]?.[0].params).toEqual({ ...period, limit: 3, page: 1, status: 'LIBERADO,PENDENTE' });
});

test('no content is an empty list', async () => {
  request.mockResolvedValue({ status: 204, data: '' });
  const list = await use(() => useReferrals('history', { ...period, status: 'CONCLUIDO' }));
  await waitFor(() => expect(list.current.isLoading).toBe(false));
  expect(list.current).toMatchObject({ items: [], hasMore: false, isError: false });
  expect(request.mock.calls[0]?.[0].params).toMatchObject({ status: 'CONCLUIDO' });
});

test('a search waits until the member has paused', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useDebouncedSearch, { initialProps: 500 });
  for (const text of ['r', 're', 'res']) {
    act(() => result.current.setSearch(text));
    act(() => jest.advanceTimersByTime(499));
  }
  expect(result.current).toMatchObject({ search: 'res', debouncedSearch: '' });
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.debouncedSearch).toBe('res');
  // A list that opens anew shows no rows of the last search.
  act(() => result.current.reset());
  expect(result.current).toMatchObject({ search: '', debouncedSearch: '' });
  jest.useRealTimers();
});

test('dates, kinds and values are written as members know them', () => {
  const dates = ['', '2024-03-05', '2024-03-05T10:00:00', '2024-03-05T00:00:00.000Z', '05/03/2024', 'amanhã'].map(
    formatProcedureDate,
  );
  expect(dates).toEqual(['--/--/----', '05/03/2024', '05/03/2024', '05/03/2024', '05/03/2024', 'amanhã']);
  expect(['CIRURGIA', 'OUTRO'].map(getReferralProcedureTypeName)).toEqual(['Cirurgia', undefined]);
  const phones = ['85987654321', '085987654321', '32334455', '(85) 98765-4321', '8'].map((numero) => ({ numero }));
  expect(phoneNumbers(phones)).toEqual(['(85) 98765-4321', '(85) 98765-4321', '3233-4455']);
  expect(filterValidSegmentationValues(['a', 'null', ' ', undefined, 'undefined', 'b'])).toEqual(['a', 'b']);
});
