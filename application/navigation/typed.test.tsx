import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import type { ComponentType } from 'react';

import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { queryClient } from '@/core/query';
import { InApp } from '@/design-system/__fixtures__/InApp';
import { BankDataScreen } from '@/features/profile/bank/BankDataScreen';
import { PasswordForm } from '@/features/booking-gates';
import { ContactUs } from '@/features/contact-us/ContactUs';
import { ForgotPasswordNavigator, RegisterNavigator } from '@/features/credentials';
import { AddressScreen } from '@/features/profile/address/AddressScreen';
import { PhoneScreen } from '@/features/profile/contacts/ContactScreens';
import { ReceiptRegister } from '@/features/reimbursement/request/receipt/ReceiptRegister';
import { emptyInvoice, emptyPerson, newReceipt, type Entries } from '@/features/reimbursement/request/receipt/records';
import { providerRecordOf } from '@/features/reimbursement/request/receipt/wire';
import { newRequest, requestFlow } from '@/features/reimbursement/request/store';
import { TermsStorage } from '@/features/sign-in';
import { ContactChoice } from '@/features/start-booking/ContactChoice';

import { textField } from '../../scripts/phones/textField';
import { navigationRef } from './place';

// What people type and paste: the back end gets what they meant, or else they are told beside the field.

const answers: Record<string, unknown> = {
  '/v1/refund-flow/beneficiary-bank': {
    content: { bank: { code: '001', description: 'BANCO IPÊ' }, agency: '1042', account: '20451', accountDigit: '7' },
  },
  '/v2/beneficiary/contacts': { contato: {} },
  '/v2/beneficiary/address': {
    nmTipoLogradouro: 'RUA',
    nmRua: 'A',
    nmBairro: 'B',
    nmCidade: 'FORTALEZA',
    nmUf: 'CE',
  },
};
const request = jest.spyOn(transport, 'request').mockImplementation(async (config) => {
  const { url = '', method } = config as AxiosRequestConfig;
  // What is sent fails: the form stays.
  return method === 'get' ? { status: 200, data: answers[url] ?? {} } : { status: 500 };
});

const press = async (name: string | RegExp) => {
  const find = () => screen.getAllByRole('button', { name }).at(-1)!;
  await waitFor(() => expect(find()).toBeEnabled());
  await act(async () => fireEvent.press(find()));
};
const type = async (label: string, text: string) => {
  // A heading above it may say the same, and be there before it.
  const find = () => screen.getAllByLabelText(label).at(-1)!;
  await waitFor(() => expect(find()).toHaveProp('onChangeText'));
  await act(async () => fireEvent.changeText(find(), text));
};

const option = { text: 'CE', value: 'CE' };
const person = { ...emptyPerson, document: '40150160178', name: 'RUI', council: option, state: option, number: '1' };
const receipt = (entered: Partial<Entries>, section = 0) => {
  const { Flow } = requestFlow;
  return () => (
    <Flow
      steps={{ ReceiptRegister: { Screen: ReceiptRegister } }}
      known={() => {
        const first = newReceipt();
        const entries: Entries = {
          ...first.entries,
          patient: {
            beneficiary: { text: 'ANA', value: { name: 'ANA', code: '77' } },
            date: '2026-03-05',
            specialty: { text: 'X', value: { specialtyCode: 1, specialtyCodeCbo: '', description: 'X' } },
          },
          invoice: { ...emptyInvoice, invoiceType: '1', invoiceNumber: '12', invoiceAmount: '1,00', acceptAware: true },
          ...entered,
        };
        if (section > 0) entries.providerRecord = providerRecordOf(entries);
        return {
          ...newRequest(),
          service: { modality: 'EXAMES', modalityCode: 2 },
          receipts: [{ ...first, entries }],
          section,
        };
      }}
    />
  );
};
const paper = receipt({ provider: person }, 2);

type Sent = Partial<Record<string, string>> & { requestData?: { financialData: Record<string, string> } };

interface Form {
  Screen: ComponentType;
  /** Fills what else the form needs. */
  prepare?: () => Promise<void>;
  /** The buttons that send it. */
  send: string[];
  /** What the back end reads of a request. */
  read: (sent: Sent) => unknown;
  /** As typed: a text is what is sent, an expression what the member is told. */
  typed: [label: string, text: string, expected: string | RegExp][];
}

const identifier = 'Digite seu CPF, Carteirinha ou E-mail';

const phones = (sent: string, told: RegExp, label = 'Celular'): Form['typed'] => [
  [label, '(85) 98765-4321', sent],
  [label, '+55 85 98765-4321', sent],
  [label, '\u202a+55 85 98765\u20114321\u202c', sent],
  [label, 'Cel.: 085 98765 4321', sent],
  [label, '98765-4321', told],
  [label, '85 98765-43210', told],
  [label, '85 98765-4321 / 3232-1010', told],
];

const forms: Record<string, Form> = {
  'a bank account': {
    Screen: BankDataScreen,
    send: ['Salvar', 'Confirmar'],
    read: ({ agency, agencyDigit, account, accountDigit }) =>
      account && `${agency}-${agencyDigit} ${account}-${accountDigit}`,
    typed: [
      ['Agência', '1042-3', '1042-3 20451-7'],
      ['Agência', ' Ag. 1042 ', '1042- 20451-7'],
      ['Agência', '1042–0', '1042-0 20451-7'],
      ['Agência', '001042', /Informe a agência, sem o dígito/],
      ['Conta', '20452', '1042- 20452-7'],
      ['Conta', '98765', '1042- 98765-7'],
      ['Conta', '98765-4', '1042- 98765-4'],
      ['Conta', '013 00012345-6', '1042- 01300012345-6'],
      ['Conta', 'Op. 013 00012345 6', '1042- 01300012345-6'],
      ['Conta', '98765 4', '1042- 98765-4'],
      ['Conta', 'CC 12.345.678-9', '1042- 12345678-9'],
      ['Conta', '98765 - x', '1042- 98765-X'],
      ['Conta', '98765X', '1042- 98765-X'],
      ['Conta', '1234567890123', /Informe a conta, sem o dígito/],
      ['Conta', '98765-432', /O dígito tem no máximo 2 números/],
      ['Conta', 'Ag 1042 CC 98765-4', /Informe a conta/],
      ['Conta', '1042 98765-4', /Digite só um número/],
    ],
  },
  'the paper of a receipt': {
    Screen: paper,
    send: ['Continuar para anexos'],
    read: ({ requestData: { financialData } = { financialData: {} } }) =>
      financialData.invoiceNumber && `${financialData.invoiceNumber} ${financialData.invoiceAmount}`,
    typed: [
      ['Valor total', '350', '12 350,00'],
      ['Valor total', 'R$ 1.234,56', '12 1234,56'],
      ['Valor total', '1234.56', '12 1234,56'],
      ['Valor total', '1.234', '12 1234,00'],
      ['Valor total', ' 350 reais', '12 350,00'],
      ['Valor total', 'Consulta 10/05: R$ 350,00.', '12 350,00'],
      ['Valor total', '2x 175,00', /Digite um valor/],
      ['Valor total', 'a combinar', /Digite um valor/],
      ['Número do documento fiscal', ' 000.123.456 ', '000123456 1,00'],
      ['Número do documento fiscal', 'NF-e nº 1234', '1234 1,00'],
      ['Número do documento fiscal', 'NF 1234 série 1', /Digite só um número/],
      ['Número do documento fiscal', '1234/2026', /Digite só um número/],
    ],
  },
  'the CPF of a doctor': {
    Screen: receipt({}),
    send: ['Buscar'],
    read: ({ document }) => document,
    typed: [
      ['CPF do profissional', '401.501.601-78', '40150160178'],
      ['CPF do profissional', 'CPF: 401 501 601 78 ', '40150160178'],
      ['CPF do profissional', '401.501.601-789', /Digite um CPF válido/],
      ['CPF do profissional', '11.222.333/0001-81', /Digite um CPF válido/],
    ],
  },
  'the CNPJ of a clinic': {
    Screen: receipt({ isCompany: true }),
    send: ['Buscar'],
    read: ({ document }) => document,
    typed: [
      ['CNPJ do prestador', '11.222.333/0001-81', '11222333000181'],
      ['CNPJ do prestador', 'CNPJ 11 222 333 / 0001 - 81', '11222333000181'],
      ['CNPJ do prestador', '11.222.333/0001-812', /Digite um CNPJ válido/],
      ['CNPJ do prestador', '401.501.601-78', /Digite um CNPJ válido/],
    ],
  },
  'the council number of a doctor': {
    Screen: receipt({ provider: { ...person, by: '1', document: '', name: '', number: '' } }),
    send: ['Buscar'],
    read: (params) => params['council-number'],
    typed: [
      ['Número do conselho', '4.505', '4505'],
      ['Número do conselho', 'CRM/CE 4505', '4505'],
      ['Número do conselho', 'CRM 4505 RQE 812', /Digite só um número/],
      ['Número do conselho', 'CRN-3 12345', /Digite só um número/],
    ],
  },
  'an address': {
    Screen: AddressScreen,
    prepare: async () => {
      await type('CEP', '60165121');
      await type('Número', '1');
    },
    send: ['Salvar'],
    read: ({ nuCep, nuEndereco }) => nuCep && `${nuCep} ${nuEndereco}`,
    typed: [
      ['CEP', '60165-1210', '60165121 1'],
      ['CEP', ' CEP 60.165-121', '60165121 1'],
      ['CEP', '60165-0001', /CEP inválido/],
      ['Número', 'nº 1.200', '60165121 1200'],
      ['Número', '45 apto 302', /Digite só o número. O resto vai no complemento./],
      ['Número', 's/n', /Informe o número ou marque “Sem número”/],
    ],
  },
  'a phone on file': {
    Screen: PhoneScreen,
    send: ['Salvar'],
    read: ({ celular }) => celular,
    typed: phones('85987654321', /Digite um celular válido, com DDD/),
  },
  'a phone for an answer': {
    Screen: ContactUs,
    prepare: async () => {
      await type('Digite seu e-mail', 'ana@example.com');
      await type('Digite sua mensagem', 'Gostaria de marcar exames também aos domingos.');
      await press(/^Motivo da mensagem/);
      await press('Sugestões');
    },
    send: ['Enviar mensagem'],
    read: ({ phone }) => phone,
    typed: phones('(85) 98765-4321', /Digite um celular válido/, 'Digite seu celular'),
  },
  'a phone for a booking': {
    Screen: () => (
      <ContactChoice
        type="phone"
        intro=""
        onClose={jest.fn()}
        onChosen={(phone) => void transport.request({ data: { phone } })}
      />
    ),
    send: ['Confirmar celular', 'Confirmar'],
    read: ({ phone }) => phone,
    typed: phones('85987654321', /Digite o DDD e o número/, 'Celular de contato'),
  },
  'an e-mail for a booking': {
    Screen: () => (
      <ContactChoice
        type="email"
        intro=""
        onClose={jest.fn()}
        onChosen={(email) => void transport.request({ data: { email } })}
      />
    ),
    send: ['Confirmar e-mail', 'Confirmar'],
    read: ({ email }) => email,
    typed: [['E-mail de contato', 'ana@example.com ', 'ana@example.com']],
  },
  'the password of an exam': {
    Screen: () => (
      <PasswordForm
        title=""
        heading=""
        label=""
        placeholder="Senha"
        minLength={6}
        isSending={false}
        onSubmit={(password) => void transport.request({ data: { password } })}
        onEdit={jest.fn()}
        onClose={jest.fn()}
      />
    ),
    send: ['Validar senha'],
    read: ({ password }) => password,
    typed: [['Senha', ' 1234567\n', '1234567']],
  },
  'who signs up': {
    Screen: RegisterNavigator,
    send: ['Continuar'],
    read: ({ cpf, cd_usuario: card }) => cpf || card,
    typed: [
      ['Digite seu CPF ou carteirinha', '107.203.311-96', '10720331196'],
      ['Digite seu CPF ou carteirinha', '00k7k.000123/00-8', '00K7K000123008'],
    ],
  },
  'who forgot the password': {
    Screen: ForgotPasswordNavigator,
    prepare: async () => {
      await type(identifier, '107.203.311-96');
      await type('Digite sua data de nascimento', '10/05/1980');
    },
    send: ['Recuperar senha'],
    read: ({ id, dtNascimento }) => id && `${id} ${dtNascimento}`,
    typed: [
      [identifier, '00k7k000123008', '00K7K000123008 10/05/1980'],
      [identifier, 'Ana@Example.com', 'Ana@Example.com 10/05/1980'],
    ],
  },
};

const Stack = createNativeStackNavigator<ParamListBase>();

beforeEach(async () => {
  queryClient.clear();
  request.mockClear();
  await keyValue.setItem(TermsStorage, 'true');
});

const rows = Object.entries(forms).flatMap(([name, form]) =>
  form.typed.map(([label, text, expected]) => [name, label, text, expected, form] as const),
);

async function open({ Screen, prepare }: Form) {
  render(
    <InApp>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Form" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </InApp>,
  );
  // What the session reads at its start.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  await prepare?.();
}

const sentBy = ({ read }: Form) =>
  request.mock.calls
    .map(([config]) => config as AxiosRequestConfig<Sent>)
    .map(({ params, data }) => read({ ...params, ...data }))
    .find(Boolean);

/** What the back end gets, or else what the member is told beside the field. */
async function outcomeOf(form: Form, label: string, expected: string | RegExp) {
  if (typeof expected === 'string') {
    for (const button of form.send) await press(button);
    await waitFor(() => expect(sentBy(form)).toBeTruthy());
    return sentBy(form);
  }
  await act(async () => fireEvent(screen.getByLabelText(label), 'blur'));
  for (const button of screen.queryAllByRole('button', { name: form.send[0] })) {
    await act(async () => fireEvent.press(button));
  }
  // An error is read out with the name of its field; a hint is not.
  await screen.findByLabelText(new RegExp(`.: ${expected.source}`));
  return sentBy(form) ?? expected;
}

test.each(rows)('%s: %s "%s" is %s', async (_name, label, text, expected, form) => {
  await open(form);
  await type(label, text);
  expect(await outcomeOf(form, label, expected)).toBe(expected);
});

/** A field on a phone or in a browser, in which the member taps, and presses one key after the other. */
async function openField(os: 'web' | 'android' | 'ios', label: string) {
  const input = await screen.findByLabelText(label);
  const field = textField(os, input.props.value);
  const tell = async (event: 'onChange' | 'onSelectionChange') => {
    const { text, selection } = field.state();
    const wishes: [number, number][] = [];
    const wish = (start: number, end: number) => void wishes.push([start, end]);
    const currentTarget =
      os === 'web' ? { selectionEnd: selection.end, setSelectionRange: wish } : { setSelection: wish };
    await act(async () => {
      const { props } = screen.getByLabelText(label);
      props[event]({
        currentTarget,
        nativeEvent: os === 'web' && event === 'onChange' ? { text } : { text, selection },
      });
      if (event === 'onChange') props.onChangeText(text);
    });
    field.setText(screen.getByLabelText(label).props.value);
    wishes.forEach((place) => field.setSelection(...place));
  };
  return {
    async press(keys: string) {
      for (const key of keys) {
        field.press(key);
        await tell('onChange');
        await tell('onSelectionChange');
      }
    },
    async tapBefore(part: string) {
      const place = field.state().text.lastIndexOf(part);
      expect(place).toBeGreaterThan(-1);
      field.setSelection(place, place);
      await tell('onSelectionChange');
    },
  };
}

/** A text of its own in the field, or the one on file. */
const corrections = [
  ['a bank account', 'Conta', null, '', '⌫2', '1042- 20452-7'],
  ['a bank account', 'Conta', null, '451', '⌫1', '1042- 21451-7'],
  ['the paper of a receipt', 'Valor total', '15075', ',75', '⌫⌫⌫20', '12 15,20'],
  ['the paper of a receipt', 'Valor total', '', '0,00', '350', '12 3,50'],
  ['the paper of a receipt', 'Número do documento fiscal', '1234', '34', '⌫/9', /Digite só um número/],
  ['the paper of a receipt', 'Número do documento fiscal', '1234/2026', '', '', /Digite só um número/],
  ['the CPF of a doctor', 'CPF do profissional', '40150230178', '01-78', '⌫⌫16', '40150160178'],
  ['a phone on file', 'Celular', '987654321', '987654321', '85', '85987654321'],
  ['a phone on file', 'Celular', '85987564321', '-4321', '⌫⌫65', '85987654321'],
  ['who forgot the password', 'Digite sua data de nascimento', '12061980', '/1980', '⌫⌫⌫005', '10720331196 10/05/1980'],
  ['who forgot the password', identifier, '10720411196', '11-96', '⌫⌫33', '10720331196 10/05/1980'],
] as const;

describe.each(['web', 'android', 'ios'] as const)('corrected on %s', (os) => {
  test.each(corrections)('%s: %s "%s", before "%s" %s, is %s', async (name, label, typed, before, keys, expected) => {
    const form = forms[name]!;
    await open(form);
    if (typed !== null) await type(label, '');
    const field = await openField(os, label);
    await field.press(typed ?? '');
    await field.tapBefore(before);
    await field.press(keys);
    expect(await outcomeOf(form, label, expected)).toBe(expected);
  });
});
