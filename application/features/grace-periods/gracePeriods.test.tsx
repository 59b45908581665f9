import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';

import { AwaitPeriodScreen } from './AwaitPeriodScreen';
import { CalculateRemainingTime } from './CalculateRemainingTime';

const request = jest.spyOn(transport, 'request');

test.each([
  [new Date(2025, 2, 10, 8), '2 dias'],
  [new Date(2025, 2, 11, 12), '1 dias'],
  [new Date(2025, 2, 11, 12, 31), '11 horas'],
  [new Date(2025, 2, 11, 22, 50), '1 horas'],
  [new Date(2025, 2, 11, 23, 40), '0 horas'],
  [new Date(2025, 2, 12), undefined],
])('at %s the member waits for %s until 12/03/2025', (now, expected) => {
  jest.useFakeTimers({ now });
  const { title, endDate, isPastDate } = CalculateRemainingTime('12/3/2025');
  jest.useRealTimers();
  expect(isPastDate ? title : undefined).toBe(expected);
  expect(endDate).toBe('12/03/2025');
});

async function open(planType: string, params: object) {
  queryClient.clear();
  request.mockClear();
  render(
    <QueryClientProvider client={queryClient}>
      <AuthContextProvider>
        <AwaitPeriodScreen route={{ params }} />
      </AuthContextProvider>
    </QueryClientProvider>,
  );
  await act(async () => changeSession({ token: 'login', planType } as never));
}
const year = new Date().getFullYear() + 1;

test('a dental plan shows its own waiting time, and each group of specialties once', async () => {
  request.mockImplementation(async () => ({
    status: 200,
    data: ['ENDODONTIA', 'ENDODONTIA', 'PERIODONTIA'].map((dsGrupo, cdEspecialidade) => ({ dsGrupo, cdEspecialidade })),
  }));
  changeSession({ planType: 'ODONTO' });
  await open('ODONTO', { health: `01/01/${year}`, dental: `02/01/${year}` });
  expect(await screen.findByText('Carência odonto')).toBeTruthy();
  expect(screen.queryByText('Carência saúde')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Ver detalhes' }));
  expect(screen.getAllByText(/dontia$/).map(({ props }) => props.children)).toEqual(['Endodontia', 'Periodontia']);
});

test('specialties that failed to load can be asked for again', async () => {
  request.mockImplementation(async () => ({ status: 500 }));
  changeSession({ planType: 'SAUDE' });
  await open('SAUDE', { health: `01/01/${year}`, dental: `02/01/${year}` });
  fireEvent.press(await screen.findByRole('button', { name: 'Ver detalhes' }));
  request.mockImplementation(async () => ({
    status: 200,
    data: { especialidades: [{ cdEspecialidade: 1, dsEspecialidade: 'CARDIOLOGIA' }] },
  }));
  fireEvent.press(screen.getByTestId('feedback-request-try-again-button'));
  expect(await screen.findByText('Cardiologia')).toBeTruthy();
  expect(request.mock.lastCall?.[0].params).toEqual({ cdUf: 'CE', nmCidade: 'FORTALEZA' });
});
