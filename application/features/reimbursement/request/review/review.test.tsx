import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { queryClient } from '@/core/query';
import { OverlayProvider, ToastProvider } from '@/design-system';

import { newReceipt } from '../receipt/records';
import { newRequest, requestFlow } from '../store';
import { Conference } from './Conference';

import '../../texts';

const mockService = { patchCompleteRequest: jest.fn() };
jest.mock('../../kit/ReimbursementService', () => ({ reimbursementService: () => mockService }));

jest.mock('@/features/bank-account', () => ({
  RegistrationBankData: () => null,
  useBankAccount: () => ({ isLoading: false }),
}));

const { Flow } = requestFlow;

function saved(amount: string, request: number) {
  const { entries, files } = newReceipt();
  const own = { ...entries, invoice: { ...entries.invoice, invoiceAmount: amount } };
  return {
    entries: own,
    saved: own,
    holder: {},
    files,
    created: { protocol: 'P1', protocolCode: 1, request, requestCode: request },
  };
}

test('a request counts as sent only after a good answer, and only the button sends it again', async () => {
  const known = () => ({ ...newRequest(), receipts: [saved('1.234,56', 1), saved('0,44', 2)] });
  render(
    <QueryClientProvider client={queryClient}>
      <OverlayProvider>
        <ToastProvider>
          <NavigationContainer>
            <Flow steps={{ Conference: { Screen: Conference } }} known={known} />
          </NavigationContainer>
        </ToastProvider>
      </OverlayProvider>
    </QueryClientProvider>,
  );
  const press = async (name: string) => {
    // A dialog's buttons come after those of the page.
    const button = (await screen.findAllByRole('button', { name })).at(-1)!;
    await act(async () => fireEvent.press(button));
  };
  expect(await screen.findByText('R$\u00a01.235,00')).toBeOnTheScreen();
  for (const statusCode of [503, 0, 500]) mockService.patchCompleteRequest.mockResolvedValueOnce({ statusCode });
  await press('Enviar solicitação');
  for (let turn = 0; turn < 2; turn += 1) {
    expect(await screen.findByText('Não conseguimos confirmar o envio')).toBeOnTheScreen();
    await press('Tentar novamente');
  }
  await press('Fechar');
  expect(screen.queryByText('Solicitação enviada')).toBeNull();

  mockService.patchCompleteRequest.mockResolvedValueOnce({ statusCode: 204 });
  await press('Enviar solicitação');
  expect(await screen.findByText('Solicitação enviada')).toBeOnTheScreen();
  expect(screen.getByText('P1')).toBeOnTheScreen();
  expect(mockService.patchCompleteRequest).toHaveBeenCalledTimes(4);
});
