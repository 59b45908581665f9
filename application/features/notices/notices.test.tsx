import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { returnCdPontoEntrada } from '@/core/vocabulary';
import { carry } from '@/navigation/carried';
import { goHome, goTo } from '@/navigation/moves';

import { NoticesScreen } from './NoticesScreen';

jest.mock('@/navigation/moves', () => ({
  ...jest.requireActual('@/navigation/moves'),
  goTo: jest.fn(),
  goHome: jest.fn(),
}));
const request = jest.spyOn(transport, 'request');

const notices = [5, 6].map((cdComunicado) => ({ cdComunicado, dsComunicado: `Texto ${cdComunicado}` }));
const open = (params?: { carried: string }) =>
  render(
    <QueryClientProvider client={queryClient}>
      <NoticesScreen route={{ params }} />
    </QueryClientProvider>,
  );
/** A button can't be pressed before the request of the last press has its answer. */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
const confirm = () => press('Confirmar');
const tick = () => fireEvent.press(screen.getByRole('checkbox'));

test('each notice is confirmed before the next one shows, then the member goes home', async () => {
  open({ carried: carry({ notices }) });
  expect(screen.getByText('Comunicado 1 de 2')).toBeTruthy();
  await confirm();
  expect(await screen.findByText('Marque esta opção para confirmar.')).toBeTruthy();
  expect(request).not.toHaveBeenCalled();

  request.mockResolvedValueOnce({ status: 500 }).mockResolvedValue({ status: 200 });
  tick();
  await confirm();
  await press('Tentar novamente');
  expect(await screen.findByText('Texto 6')).toBeTruthy();
  expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy();
  tick();
  await confirm();
  await waitFor(() => expect(goTo).toHaveBeenCalledWith('StartNavigator', 'Start', { fetchFiveStarsAgain: true }));
  expect(request.mock.calls.map(([{ data }]) => data)).toEqual(
    [5, 5, 6].map((communitation) => ({ communitation, entryPointCode: Number(returnCdPontoEntrada()) })),
  );
});

test('a notice that the back end no longer knows after a lost answer is confirmed; before that it is not', async () => {
  request
    .mockResolvedValueOnce({ status: 422 })
    .mockResolvedValueOnce({ status: 0 })
    .mockResolvedValue({ status: 422 });
  open({ carried: carry({ notices }) });
  tick();
  await confirm();
  await press('Tentar novamente');
  expect(screen.getByText('Texto 5')).toBeTruthy();
  await press('Tentar novamente');
  expect(await screen.findByText('Texto 6')).toBeTruthy();
});

test('a notice that stands in the list twice is confirmed once, and read twice', async () => {
  request.mockResolvedValueOnce({ status: 200 }).mockResolvedValue({ status: 422 });
  open({ carried: carry({ notices: [notices[0], { ...notices[0], dsComunicado: 'Outra clínica' }, notices[1]] }) });
  tick();
  await confirm();
  expect(await screen.findByText('Outra clínica')).toBeTruthy();
  tick();
  await confirm();
  expect(await screen.findByText('Texto 6')).toBeTruthy();
});

test('who cannot confirm goes home without being sent back', async () => {
  request.mockResolvedValue({ status: 500 });
  open({ carried: carry({ notices: notices.slice(1) }) });
  expect(screen.getByText('Comunicado importante')).toBeTruthy();
  tick();
  await confirm();
  await press('Voltar para a tela inicial');
  expect(goTo).toHaveBeenLastCalledWith('StartNavigator', 'Start', { ignoreNotices: true });
});

test('after a reload the home decides anew', () => {
  open();
  expect(goHome).toHaveBeenCalled();
});
