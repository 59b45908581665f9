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
const save = async () => {
  await press('Salvar');
  await press('Confirmar');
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

test('what was typed stays until the account is saved, and the account on file tells what became of a lost answer', async () => {
  await press('Alterar');
  fireEvent.changeText(screen.getByLabelText('Conta'), '99.888-7');

  change.mockResolvedValueOnce({ statusCode: 412, body: { detail: 'Só daqui a 30 dias.' } });
  await save();
  expect(await screen.findByText('Só daqui a 30 dias.')).toBeOnTheScreen();
  change.mockResolvedValueOnce({ statusCode: 500 });
  await save();
  expect(await screen.findByText(/Não conseguimos salvar/)).toBeOnTheScreen();
  expect(screen.queryByText('Só daqui a 30 dias.')).toBeNull();
  expect(screen.getByLabelText('Conta')).toHaveProp('value', '99888');

  change.mockResolvedValueOnce({ statusCode: 0 });
  read.mockResolvedValueOnce(onFile('99888'));
  await save();
  expect(await screen.findByText('Dados bancários salvos com sucesso.')).toBeOnTheScreen();
  expect(screen.getByText('99888')).toBeOnTheScreen();
  const sent = { bank: '001', agency: '1042', agencyDigit: '', account: '99888', accountDigit: '7' };
  expect(change.mock.calls).toEqual([[sent], [sent], [sent]]);
  expect(create).not.toHaveBeenCalled();
});

const shown = (label: string) => screen.getByLabelText(label).props.value as string;

test.each([
  ['98765-4', '98765-4'],
  ['98765 4', '98765-4'],
  ['98765', '98765-'],
  ['20451', '20451-7'],
  ['013 00012345-6', '01300012345-6'],
])('typed key by key, "%s" is %s, however quick', async (keys, expected) => {
  await press('Alterar');
  fireEvent.changeText(screen.getByLabelText('Conta'), '');
  for (const key of keys) fireEvent.changeText(screen.getByLabelText('Conta'), shown('Conta') + key);
  expect(`${shown('Conta')}-${shown('Conta: Dígito')}`).toBe(expected);
  // The digit that was typed outlives a correction.
  if (!/\D/.test(keys)) return;
  fireEvent.changeText(screen.getByLabelText('Conta'), '98665');
  expect(shown('Conta: Dígito')).toBe(expected.at(-1));
});

test.each([
  ['one digit corrected', ['2045', '20452'], '20452-7'],
  ['one in the middle', ['2051', '20551'], '20551-7'],
  ['two, one after the other', ['2045', '204', '2043', '20435'], '20435-7'],
  ['two, at once', ['2091'], '2091-7'],
  ['emptied and typed anew', ['2045', '204', '20', '2', '', '2', '20', '204', '2045', '20452'], '20452-'],
  ['selected and typed anew', ['2', '20', '209'], '209-'],
  ['another one pasted over it', ['20998'], '20998-'],
  ['typed anew as it was', ['', '2', '20', '204', '2045', '20451'], '20451-7'],
])('the check digit of an account: %s', async (_, texts, expected) => {
  await press('Alterar');
  for (const text of texts) fireEvent.changeText(screen.getByLabelText('Conta'), text);
  expect(`${shown('Conta')}-${shown('Conta: Dígito')}`).toBe(expected);
});

test('another bank begins with empty fields, and the former one has its own again', async () => {
  const banks = [
    { code: '001', description: 'BANCO IPÊ' },
    { code: '002', description: 'BANCO JATOBÁ' },
  ];
  jest
    .spyOn(service, 'getBankingInstitutions')
    .mockResolvedValue({ statusCode: 200, body: { content: { banks, total: 2 } } });
  await press('Alterar');
  const numbers = () => ['Agência', 'Conta', 'Conta: Dígito'].map(shown).join(' ');
  const choose = async (name: RegExp) => {
    await act(async () => fireEvent.press(screen.getByRole('button', { name: /^Banco/ })));
    await act(async () => fireEvent.press(await screen.findByRole('button', { name })));
  };
  await choose(/Jatobá/);
  expect(numbers()).toBe('  ');
  fireEvent.changeText(screen.getByLabelText('Agência'), '2233');
  await choose(/001/);
  expect(numbers()).toBe('2233 20451 7');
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
