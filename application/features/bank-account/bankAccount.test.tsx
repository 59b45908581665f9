import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { queryClient } from '@/core/query';
import { OverlayProvider } from '@/design-system';

import { readBankAccount } from './bankAccount';
import { BankAccountService } from './BankAccountService';
import { RegistrationBankData } from './components/RegistrationBankData';

const Stack = createNativeStackNavigator();
const service = BankAccountService.prototype;
const read = jest.spyOn(service, 'getBeneficiaryBankData');
const create = jest.spyOn(service, 'createBeneficiaryBankData');
const change = jest.spyOn(service, 'putBeneficiaryBankData');

const onFile = (account: string) => ({
  statusCode: 200,
  body: {
    content: {
      bank: { code: '001', description: 'BANCO IPÊ' },
      agency: 1042,
      agencyDigit: null,
      account,
      accountDigit: '7',
    },
  },
});
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

beforeEach(() => {
  jest.clearAllMocks();
  queryClient.clear();
  render(
    <QueryClientProvider client={queryClient}>
      <OverlayProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Profile">{() => <RegistrationBankData />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </OverlayProvider>
    </QueryClientProvider>,
  );
});

read.mockResolvedValue(onFile('20451'));

test('above the account stands what became of the last change; the one on file tells it after a lost answer', async () => {
  const changeIt = async () => {
    await press('Alterar');
    fireEvent.changeText(screen.getByLabelText('Conta'), '99.888-7');
    await press('Salvar');
    await press('Confirmar');
  };
  change.mockResolvedValueOnce({ statusCode: 412, body: { detail: 'Só daqui a 30 dias.' } });
  await changeIt();
  expect(await screen.findByText('Só daqui a 30 dias.')).toBeOnTheScreen();
  change.mockResolvedValueOnce({ statusCode: 500 });
  await changeIt();
  expect(await screen.findByText(/Não conseguimos salvar/)).toBeOnTheScreen();
  expect(screen.queryByText('Só daqui a 30 dias.')).toBeNull();
  expect(screen.getByText('20451')).toBeOnTheScreen();

  change.mockResolvedValueOnce({ statusCode: 0 });
  read.mockResolvedValueOnce(onFile('99888'));
  await changeIt();
  expect(await screen.findByText('Dados bancários salvos com sucesso.')).toBeOnTheScreen();
  expect(screen.getByText('99888')).toBeOnTheScreen();
  const sent = { bank: '001', agency: '1042', agencyDigit: '', account: '99888', accountDigit: '7' };
  expect(change.mock.calls).toEqual([[sent], [sent], [sent]]);
  expect(create).not.toHaveBeenCalled();
});

test('a form follows an account that is changed elsewhere, until something is typed', async () => {
  await press('Alterar');
  const changeElsewhere = async (account: string) => {
    read.mockResolvedValueOnce(onFile(account));
    await act(async () => {
      await queryClient.refetchQueries();
      await new Promise((resolve) => setTimeout(resolve));
    });
  };
  await changeElsewhere('777');
  expect(screen.getByLabelText('Conta')).toHaveProp('value', '777');
  fireEvent.changeText(screen.getByLabelText('Conta'), '99888');
  await changeElsewhere('666');
  expect(screen.getByLabelText('Conta')).toHaveProp('value', '99888');
});

test('a record without any account is none, one without its bank is not', async () => {
  const nothing = { agency: null, agencyDigit: null, accountDigit: null };
  const answer = (content: object) => read.mockResolvedValueOnce({ statusCode: 200, body: { content } });
  answer({ ...nothing, bank: null, account: null });
  expect(await readBankAccount()).toBeNull();
  answer({ ...nothing, bank: { code: null, description: null }, account: '20451' });
  await expect(readBankAccount()).rejects.toThrow('bank');
});
