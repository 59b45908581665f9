import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { followReturns } from '@/core/query/renewal';
import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { goHome } from '@/navigation/moves';

import { formatCountdown } from './components/Timer';
import { TokenScreen } from '.';

jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goHome: jest.fn() }));

const request = jest.spyOn(transport, 'request');
const answer = (status: number, data?: unknown) => request.mockResolvedValue({ status, data, headers: {} });
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const ana = { cdUsuarioC: '10720331196001', nmUsuarioC: 'ANA DE SOUZA', nmPlano: 'Bronze' };

async function open(selectedBeneficiary: object = ana) {
  changeSession({ token: 'login', selectedBeneficiary } as never);
  const view = render(
    <QueryClientProvider client={queryClient}>
      <AuthContextProvider>
        <TokenScreen />
      </AuthContextProvider>
    </QueryClientProvider>,
  );
  await pass(0.01);
  return view;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') });
  queryClient.clear();
  request.mockReset();
});
afterEach(() => jest.useRealTimers());

test('the token shows until its time is up, also on a phone that slept, and each opening asks anew', async () => {
  answer(200, { token: '123 456', expirationDateTime: '2026-03-10T09:01:30-03:00' });
  const { unmount } = await open();
  expect(request.mock.calls[0]?.[0]).toMatchObject({
    data: { walletCode: ana.cdUsuarioC, ansRegister: expect.stringMatching(/^\d{6}$/) },
  });
  expect(screen.getByText('Ana de Souza')).toBeTruthy();
  expect(screen.getByText('Expira em 1m 30s')).toBeTruthy();

  const [, turnAs] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  turnAs('background');
  jest.setSystemTime(new Date('2026-03-10T12:01:20Z'));
  turnAs('active');
  // Somebody corrects the phone's clock while the token shows: it lasts as long all the same.
  jest.setSystemTime(new Date('2026-03-10T11:01:20Z'));
  await pass(1);
  expect(screen.getByText('Expira em 10s')).toBeTruthy();
  jest.setSystemTime(new Date('2026-03-10T12:01:21Z'));
  await pass(10);
  expect(screen.getByText('123 456')).toBeTruthy();
  await pass(1);
  expect(screen.queryByText('123 456')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Voltar para a tela inicial' }));
  expect(goHome).toHaveBeenCalled();

  unmount();
  answer(204);
  await open();
  expect(screen.getByText('Nenhum token no momento')).toBeTruthy();

  // Who waits at the reception looks at another app, and has the token as they are back.
  answer(200, { token: '654 321', expirationDateTime: '2026-03-10T09:10:00-03:00' });
  const stop = followReturns();
  const [, turn] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  const lookAway = async (until?: string) => {
    act(() => {
      turn('background');
      if (until) jest.setSystemTime(new Date(until));
      turn('active');
    });
    await pass(0.01);
  };
  await lookAway();
  expect(screen.getByText('654 321')).toBeTruthy();
  answer(200, { token: '777 888', expirationDateTime: '2026-03-10T09:20:00-03:00' });
  await lookAway();
  expect(screen.getByText('654 321')).toBeTruthy();
  await lookAway('2026-03-10T12:15:00Z');
  expect(screen.getByText('777 888')).toBeTruthy();
  expect(screen.getByText('Expira em 5m 0s')).toBeTruthy();
  stop();

  // The phone's clock is put back: the former answer would count as new.
  screen.unmount();
  await pass(0.01);
  jest.setSystemTime(new Date('2026-03-10T11:00:00Z'));
  answer(204);
  await open();
  expect(screen.getByText('Nenhum token no momento')).toBeTruthy();
});

test('a failure offers another try, and nothing is asked for nobody', async () => {
  answer(500);
  const { unmount } = await open();
  await pass(10);
  answer(204);
  fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  await pass(0.01);
  expect(screen.getByText('Nenhum token no momento')).toBeTruthy();

  unmount();
  request.mockClear();
  await open({ ...ana, cdUsuarioC: undefined });
  await pass(10);
  expect(screen.getByText('Não conseguimos carregar seu token')).toBeTruthy();
  expect(request).not.toHaveBeenCalled();
});

test('on a phone whose clock is an hour ahead the token lasts as long', async () => {
  const headers = { date: 'Tue, 10 Mar 2026 11:00:00 GMT' };
  const data = { token: '123 456', expirationDateTime: '2026-03-10T08:05:00-03:00' };
  request.mockResolvedValue({ status: 200, data, headers });
  await open();
  expect(screen.getByText('Expira em 5m 0s')).toBeTruthy();
});

test.each([
  [0, '0s'],
  [90, '1m 30s'],
  [3605, '1h 5s'],
  [93605, '1d 2h 5s'],
])('%i seconds read as %s', (seconds, text) => {
  expect(formatCountdown(seconds)).toBe(text);
});
