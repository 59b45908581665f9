import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { goTo } from '@/navigation/moves';

import { HelpScreen } from './HelpScreen';

jest.mock('@/core/brand', () => ({ ...jest.requireActual('@/core/brand'), appBrand: 'Corvane' }));
jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goTo: jest.fn() }));

const answer = (enabled: boolean) =>
  jest.spyOn(transport, 'request').mockResolvedValue({ status: 200, data: { enabled } });

async function pressMessageAt(hour: number) {
  jest.useFakeTimers({ now: new Date(2026, 2, 1, hour) });
  render(
    <QueryClientProvider client={queryClient}>
      <HelpScreen />
    </QueryClientProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(2000));
  fireEvent.press(screen.getByText('Envie uma mensagem!'));
}

afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
  jest.clearAllMocks();
});

test('brands without a bot take written messages, by day alone once they say so', async () => {
  answer(false);
  await pressMessageAt(3);
  expect(goTo).toHaveBeenCalledWith('ContactUs');
  screen.unmount();
  queryClient.clear();
  jest.clearAllMocks();

  answer(true);
  await pressMessageAt(20);
  expect(goTo).not.toHaveBeenCalled();
  expect(screen.getByText('Não recebemos mensagens neste horário')).toBeTruthy();
  fireEvent.press(screen.getByText('Voltar'));
  expect(screen.queryByText('Não recebemos mensagens neste horário')).toBeNull();
});
