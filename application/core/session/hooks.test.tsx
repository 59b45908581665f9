import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getRealm } from '@/core/database';
import { writeDate } from '@/core/utils';
import { PlanTypes, type SideBarResponse } from '@/core/vocabulary';

import { AuthContextProvider, connectSession, useAuth, useCanceledContract, useSelection, useSideBar } from './index';
import { UserCardOfflineContextProvider } from './offlineCard';
import { changeSession, session } from './store';

const daysAgo = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() - days);
  return writeDate(date);
};
const wrapper = ({ children }: { children: ReactNode }) => <AuthContextProvider>{children}</AuthContextProvider>;
const answer = (beneficiary: Partial<SideBarResponse['beneficiary']>) =>
  ({
    beneficiary: { tipoContratacao: 'INDIVIDUAL', tipoPlanoC: 'SAUDE', ...beneficiary },
    sideBar: {},
    accesses: {},
  }) as SideBarResponse;

test('outside its provider the session is an empty record', () => {
  expect(renderHook(useAuth).result.current).toEqual({});
});

test('a component is drawn anew only for what it reads of the session, and then reads all of it as it is now', async () => {
  const drawn: unknown[] = [];
  const { rerender } = renderHook(
    ({ readsUser }: { readsUser: boolean }) => {
      const auth = useAuth();
      drawn.push(readsUser ? [auth.planType, auth.user] : auth.planType);
    },
    { wrapper, initialProps: { readsUser: false } },
  );
  await act(async () => {});
  drawn.length = 0;
  await act(async () => changeSession({ user: 'ana' }));
  expect(drawn).toEqual([]);
  await act(async () => changeSession({ planType: PlanTypes.ODONTO }));
  expect(drawn).toEqual([PlanTypes.ODONTO]);
  rerender({ readsUser: true });
  await act(async () => changeSession({ user: 'bia' }));
  expect([drawn[1], drawn.at(-1)]).toEqual([
    [PlanTypes.ODONTO, 'ana'],
    [PlanTypes.ODONTO, 'bia'],
  ]);
  changeSession({ planType: PlanTypes.HEALTH, user: null });
});

test.each([
  [undefined, false, null, { years: 0, days: 0 }, false],
  [daysAgo(-20), false, null, { years: 0, days: 0 }, false],
  [daysAgo(-1), false, null, { years: 0, days: 0 }, false],
  [daysAgo(0), true, 0, { years: 0, days: 0 }, true],
  [daysAgo(400), true, 400, { years: 1, days: 35 }, true],
  [daysAgo(731), true, 731, { years: 2, days: 1 }, false],
  ['2024', true, null, { years: 0, days: 0 }, false],
])(
  'a contract cancelled on %s',
  async (dtCancelamentoC, isCancelled, cancellationDays, canceledPeriodTexts, isWithin) => {
    const { result } = renderHook(useCanceledContract, { wrapper });
    await act(async () => changeSession({ selectedBeneficiary: { dtCancelamentoC } }));
    expect(result.current).toMatchObject({ isCancelled, cancellationDays, canceledPeriodTexts });
    expect(result.current.verifyPeriod(730)).toBe(isWithin);
  },
);

test('a contract ends with the day, though nothing of the session changes', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 30, 22) });
  changeSession({ selectedBeneficiary: { dtCancelamentoC: '31/05/2026' } });
  const { result } = renderHook(useCanceledContract, { wrapper });
  await act(async () => {});
  expect(result.current.isCancelled).toBe(false);
  await act(async () => jest.advanceTimersByTime(3 * 3_600_000));
  expect(result.current.isCancelled).toBe(true);
  jest.useRealTimers();
});

test('the side bar decides the services menu: the reduced one for a holder without rights', async () => {
  const useServicesMenu = jest.fn(() => ({
    shortcutsItemsList: [],
    areShortcutsKnown: true,
    shouldDisableMyReferralsFlow: false,
    shouldDisableAutoSolOdonto: false,
    isConciergeEnabled: true,
  }));
  connectSession({ useServicesMenu });
  const { result } = renderHook(useSideBar, { wrapper });
  await act(async () => {
    const infosBeneficiary = answer({ flTitularSemDireito: true });
    changeSession({ infosBeneficiary });
    await result.current.saveMenuType(infosBeneficiary);
  });
  expect(useServicesMenu).toHaveBeenLastCalledWith(1, true);
  expect(result.current).toMatchObject({ isConciergeEnabled: true, error: undefined });

  await act(() => result.current.saveMenuType(answer({ tipoPlanoC: 'OUTRO' })));
  expect(session().selectedPlanTypeId).toBeNull();
  expect((await getRealm()).first('TypeMenu')).toEqual({ typeMenu: 8 });
});

test('a choice for the offline card leaves the session alone, and ends when the stored choice changes', async () => {
  const realm = await getRealm();
  await realm.write((writer) => {
    writer.create('Plan', { nuContrato: '1', selected: true });
    writer.create('Beneficiary', { id: 1, cdUsuarioC: 'ana', selected: true });
  });
  const { result } = renderHook(() => useSelection('offlineCard'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AuthContextProvider>
        <UserCardOfflineContextProvider>{children}</UserCardOfflineContextProvider>
      </AuthContextProvider>
    ),
  });
  await act(async () => {});
  expect(result.current.selectedBeneficiary!.cdUsuarioC).toBe('ana');
  const before = session().selectedBeneficiary;
  await act(() => result.current.select({ cdUsuarioC: 'bia' }, { nuContrato: '2' }));
  expect(result.current).toMatchObject({
    selectedBeneficiary: { cdUsuarioC: 'bia' },
    selectedPlan: { nuContrato: '2' },
  });
  expect(session().selectedBeneficiary).toBe(before);
  await act(() => realm.write((writer) => writer.create('Plan', { nuContrato: '3' })));
  expect(result.current.selectedBeneficiary!.cdUsuarioC).toBe('ana');
});
