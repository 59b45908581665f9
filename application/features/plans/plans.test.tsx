import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getRealm } from '@/core/database';
import { BeneficiaryHttpService } from '@/core/services';
import { AuthContextProvider } from '@/core/session';
import { OverlayProvider, ToastProvider } from '@/design-system';

import { PlanCard, type PlanCardProps } from './components/PlanCard';
import { PlanBeneficiaryGlobal } from './screens/PlanBeneficiary/PlanBeneficiaryGlobal';
import { useCachedValues } from './useCachedValues';
import { usePlanBeneficiary } from './usePlanBeneficiary';
import { useSelectionTransition } from './useSelectionTransition';

const plan = {
  nmPlano: 'Ouro',
  nuContrato: '7',
  statusBeneficiarioLogado: 'ATIVO',
  nmUsuario: 'ANA DE SÁ',
  tipoPlanoC: 'SAUDE',
};
const member = { nmUsuarioC: 'BIA LIMA', nmPlano: 'Ouro', tipoContratacao: 'COLETIVO EMPRESARIAL' };

test.each<[string, Partial<PlanCardProps>, string[]]>([
  ['to choose', { beneficiary: plan }, ['Ouro', 'Ana de Sá', '0', 'Selecionar']],
  ['chosen', { beneficiary: plan, lastPlan: { ...plan } }, ['Selecionado']],
  ['of another status', { lastPlan: { ...plan, statusBeneficiarioLogado: 'CANCELADO' } }, ['Selecionar']],
  [
    'to change',
    { beneficiary: member, changingPlan: true, customSubtitle: 'BIA LIMA' },
    ['Bia Lima', 'Alterar beneficiário'],
  ],
  [
    'with the name on top',
    { beneficiary: member, showBeneficiaryNameOnTop: true, hidePlanInfo: true, showContractWithHidePlan: true },
    ['Bia Lima', 'Contrato: 7 | Coletivo Empresarial'],
  ],
  [
    'with the plan below the name',
    { beneficiary: member, showBeneficiaryNameOnTop: true, hidePlanInfo: true },
    ['Ouro'],
  ],
])('a plan %s', (_, props, texts) => {
  render(<PlanCard plan={plan} {...props} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a disabled card still answers its button', () => {
  const press = jest.fn();
  render(<PlanCard disabled plan={plan} beneficiary={plan} onPressChangePlan={press} />);
  fireEvent.press(screen.getByText('Número do contrato'));
  fireEvent.press(screen.getByRole('button', { name: 'Selecionar, Ouro' }));
  expect(press).toHaveBeenCalledTimes(1);
});

test('of two quick taps the first one counts, also for what is shown', () => {
  jest.useFakeTimers();
  const { result, unmount } = renderHook(() => useSelectionTransition<string>());
  const started: string[] = [];
  const tap = (item: string) => {
    result.current.handleAssignTransitionItem(item);
    result.current.handleTransitionItemTap(() => started.push(item));
  };
  act(() => {
    tap('ana');
    tap('bia');
  });
  expect(result.current).toMatchObject({ selectedTransitionItem: 'ana', transitionItemDisabled: true });
  act(() => jest.advanceTimersByTime(800));
  expect(started).toEqual(['ana']);
  expect(result.current.transitionItemDisabled).toBe(false);
  act(() => tap('carla'));
  unmount(); // the member has gone back
  jest.advanceTimersByTime(800);
  expect(started).toEqual(['ana']);
  jest.useRealTimers();
});

test('small records: the older one is the first, copies stay as they were', async () => {
  const { result } = renderHook(() => useCachedValues());
  const first = () => result.current.getCachedValues('FirstAccess', { collection: 'first' });
  await act(async () => {
    expect(await first()).toBeUndefined();
    await result.current.saveCachedValues('FirstAccess', { firstAccess: 1 });
    await result.current.saveCachedValues('FirstAccess', { firstAccess: 0 });
    const copy = await first();
    expect(copy).toEqual({ firstAccess: 1 });
    expect(await result.current.getCachedValues('FirstAccess')).toHaveLength(2);
    expect(await result.current.removeMultiObject(['Location', 'FirstAccess'])).toBe(true);
    expect(copy).toEqual({ firstAccess: 1 });
  });
  expect((await getRealm()).objects('FirstAccess')).toEqual([]);
  expect(result.current.requestState).toBe('done');
});

test('plans come with their people counted once, and fail together', async () => {
  jest
    .spyOn(BeneficiaryHttpService.prototype, 'getAllPlans')
    .mockResolvedValue([{ nuContrato: '1' }, { nuContrato: '2' }]);
  const people = jest
    .spyOn(BeneficiaryHttpService.prototype, 'getAllBeneficiaries')
    .mockImplementation(async ({ nuContrato }) => [
      { cdUsuarioC: '10' },
      { cdUsuarioC: nuContrato === '1' ? '10' : '11' },
    ]);
  const { result } = renderHook(() => usePlanBeneficiary());
  await act(async () => {
    expect((await result.current.getPlans())?.map((one) => one.beneficiariesCount)).toEqual([1, 2]);
  });
  expect(result.current.loadingState).toBe('done');
  people.mockRejectedValueOnce(new Error('no answer'));
  await act(async () => {
    expect(await result.current.getPlans()).toBeUndefined();
  });
  expect(result.current.loadingState).toBe('error');
});

async function openChoice() {
  const app = (choice: ReactNode) => (
    <OverlayProvider>
      <ToastProvider>
        <AuthContextProvider>{choice}</AuthContextProvider>
      </ToastProvider>
    </OverlayProvider>
  );
  render(app(null));
  await act(() => jest.advanceTimersByTimeAsync(0)); // the session has read what is stored
  screen.rerender(app(<PlanBeneficiaryGlobal />));
}

test('who has nothing to choose can leave: the plans fail, or there are none', async () => {
  jest.useFakeTimers();
  const load = jest
    .spyOn(BeneficiaryHttpService.prototype, 'getAllPlansAndSaveDB')
    .mockRejectedValueOnce(new Error('no answer'));
  await openChoice();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText('Não conseguimos carregar seus planos')).toBeOnTheScreen();
  expect(screen.getByText('Sair da conta')).toBeOnTheScreen();

  load.mockResolvedValueOnce([]);
  fireEvent.press(screen.getByText('Carregar novamente'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.queryByText('Não conseguimos carregar seus planos')).toBeNull();
  expect(screen.getByText('Sair da conta')).toBeOnTheScreen();
  jest.useRealTimers();
});
