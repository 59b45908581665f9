import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/core/query';
import { OverlayProvider, Text, ToastProvider } from '@/design-system';

import { newRequest, requestFlow } from '../store';
import { ReceiptRegister } from './ReceiptRegister';
import { emptyInvoice, newReceipt } from './records';

import '../../texts';

const created = { protocol: 'P1', protocolCode: 1, request: 'R1', requestCode: 'c1' };
const rui = {
  document: 450560562,
  providerName: 'RUI BASTOS',
  acronym: 'CRM',
  councilNumber: 4505,
  councilState: 'CE',
};
const mockService = {
  getProviders: jest.fn(async () => ({ statusCode: 200, body: { content: { providers: [rui], total: 1 } } })),
  createReimbursementRequest: jest.fn(async (_body: object) => ({ statusCode: 200, body: { content: created } })),
};
jest.mock('../../kit/ReimbursementService', () => ({ reimbursementService: () => mockService }));

const { Flow } = requestFlow;

function begun() {
  const receipt = newReceipt();
  receipt.entries.patient = {
    beneficiary: { text: 'ANA', value: { name: 'ANA', code: '77' } },
    date: '2026-03-05',
    specialty: { text: 'UROLOGIA', value: { specialtyCode: 1, specialtyCodeCbo: '', description: 'UROLOGIA' } },
  };
  receipt.entries.invoice = { ...emptyInvoice, invoiceType: '1', invoiceNumber: '12', acceptAware: true };
  return { ...newRequest(), service: { modality: 'CONSULTA', modalityCode: 1 }, receipts: [receipt] };
}

test('a receipt is saved once, with the doctor who was found and the amount to the cent', async () => {
  const steps = {
    ReceiptRegister: { Screen: ReceiptRegister },
    SendDocumentsRegister: { Screen: () => <Text>Files</Text> },
  };
  render(
    <QueryClientProvider client={queryClient}>
      <OverlayProvider>
        <ToastProvider>
          <NavigationContainer>
            <Flow steps={steps} known={begun} />
          </NavigationContainer>
        </ToastProvider>
      </OverlayProvider>
    </QueryClientProvider>,
  );
  const press = async (name: string) => {
    const button = await screen.findByRole('button', { name });
    await act(async () => fireEvent.press(button));
  };
  fireEvent.changeText(await screen.findByLabelText('CPF do profissional'), '00450560562');
  await press('Buscar');
  fireEvent.press(await screen.findByText('Rui Bastos'));
  await press('Continuar');
  await press('Continuar');
  await press('Continuar para anexos');
  expect(await screen.findByText('Digite um valor maior que R$ 0,02.')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Valor total'), '1.234,56');
  const button = screen.getByRole('button', { name: 'Continuar para anexos' });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(screen.getByText('Files')).toBeOnTheScreen());
  expect(mockService.createReimbursementRequest).toHaveBeenCalledTimes(1);
  expect(mockService.createReimbursementRequest.mock.calls[0]?.[0]).toMatchObject({
    requestData: {
      treatmentData: { modality: 'CONSULTA', date: '05-03-2026', beneficiary: { code: '77' } },
      professionalData: { providerName: 'RUI BASTOS', professionalDocument: '00450560562', councilNumber: '4505' },
      financialData: { invoiceType: '1', invoiceNumber: '12', invoiceAmount: '1234,56' },
    },
  });
});
