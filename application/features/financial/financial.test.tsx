import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import type { PropsWithChildren } from 'react';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { AuthContextProvider, person } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { Button, OverlayProvider, ToastProvider } from '@/design-system';
import type { Obligation } from '@/features/home-data';
import { goTo } from '@/navigation/moves';

import { EletronicBillModals, useEletronicBillService } from '.';
import { FinancialCard } from './components/FinancialCard';
import { getPaymentsHistory } from './services/myFinance';

jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

// Readers hear of an answer at once, not a moment later between two steps of a test.
notifyManager.setScheduler(queueMicrotask);

type Answer = { status: number; data?: unknown };
let answers: Record<string, Answer | (() => Promise<Answer>)>;
const sent: string[] = [];

beforeEach(() => {
  sent.length = 0;
  jest.spyOn(transport, 'request').mockImplementation(async ({ url = '' }) => {
    const path = url.replace(/^\/v\d\//, '');
    sent.push(path);
    const answer = answers[path] ?? { status: 404 };
    return typeof answer === 'function' ? answer() : answer;
  });
  queryClient.clear();
});

const Frame = ({ children }: PropsWithChildren) => (
  <OverlayProvider>
    <ToastProvider>{children}</ToastProvider>
  </OverlayProvider>
);

describe('a bill', () => {
  const code = '34191.70000 10101';
  const bill: Obligation = {
    cdObrigacao: 7,
    dtPrevista: '28/02/2026',
    dtVencimento: '05/03/2026',
    vlObrigacao: '1234.5',
    linhaDigitavel: { cdBarra: code },
  };
  const CHAT = 'Falar com atendimento online';
  const INTEREST = ' + juros e multa*';
  const offers = [
    code,
    CHAT,
    INTEREST,
    'Vencido',
    'Em aberto',
    'Em negociação',
    'Pago',
    'Fevereiro/2026',
    'Março/2026',
  ];

  test.each<[string, Obligation, string[]]>([
    ['open', { status: 'Aberto' }, [code, 'Em aberto', 'Fevereiro/2026']],
    ['overdue', { status: 'Vencido' }, [code, INTEREST, 'Vencido', 'Fevereiro/2026']],
    ['in negotiation', { status: 'Em Negociação' }, [CHAT, INTEREST, 'Em negociação', 'Fevereiro/2026']],
    ['of a migrated contract', { status: 'Aberto', flMigracao: true }, ['Em aberto', 'Fevereiro/2026']],
    ['paid', { status: 'Pago', dtPrevista: undefined, dtPagamento: '04/03/2026' }, ['Pago', 'Março/2026']],
    ['of another kind', { status: 'Suspenso', dtPrevista: '' }, [CHAT, INTEREST, 'Março/2026']],
  ])('%s says what it is and how to pay it', (_, others, expected) => {
    render(<FinancialCard item={{ ...bill, ...others }} />, { wrapper: Frame });
    expect(offers.filter((text) => screen.queryByText(text))).toEqual(expected);
    expect(screen.getByText('1234,50')).toBeTruthy();
  });

  test('says so when its date and amount are still missing', () => {
    render(<FinancialCard item={{ cdObrigacao: 7, status: 'Aberto' }} />, { wrapper: Frame });
    expect(screen.getByText('O vencimento e o valor ainda não estão disponíveis.')).toBeTruthy();
  });

  test('hands over its code, and tells so', async () => {
    render(<FinancialCard item={{ ...bill, status: 'Aberto' }} />, { wrapper: Frame });
    fireEvent.press(screen.getByRole('button', { name: /^Copiar/ }));
    expect(await screen.findByText('Código de pagamento copiado com sucesso')).toBeTruthy();
    expect(Clipboard.setStringAsync).toHaveBeenCalledWith(code);
  });

  test('leads to its details, unless an older one comes first', () => {
    const item = { ...bill, status: 'Aberto' };
    const ask = jest.fn();
    render(<FinancialCard item={item} isHome />, { wrapper: Frame });
    const details = () => screen.queryByRole('button', { name: 'Ver detalhes' });
    fireEvent.press(details()!);
    expect(goTo).toHaveBeenCalledWith('MyFinancialNavigator', 'InvoiceDetails', { home: true }, item);

    screen.rerender(<FinancialCard item={item} openOldestInvoiceAlertModal={ask} />);
    fireEvent.press(details()!);
    expect(ask).toHaveBeenCalledTimes(1);
    expect(goTo).toHaveBeenCalledTimes(1);
  });
});

test("a year's bills: the open ones and the paid ones, the latest first", async () => {
  const open = (cdObrigacao: number, dtPrevista: string | undefined, dtVencimento: string) => ({
    cdObrigacao,
    dtPrevista,
    linhaDigitavel: { dtVencimento, vlObrigacao: 10 },
  });
  answers = {
    'my-payments-flow/payments': {
      status: 200,
      data: [
        open(1, '20/12/2025', '04/01/2026'),
        open(2, '04/01/2026', '04/01/2026'),
        open(3, undefined, '01/11/2025'),
      ],
    },
    'my-payments-flow/payments/history': {
      status: 200,
      data: [
        { dtVencimento: '05/12/2025', vlObrigacao: '1.234.567,80', dtPagamento: '04/12/2025' },
        { dtVencimento: '05/10/2025', vlObrigacao: 486.9 },
      ],
    },
  };
  const history = await getPaymentsHistory({ exercicio: '2025' });
  expect(history.map(({ cdObrigacao, vlObrigacao }) => [cdObrigacao, vlObrigacao])).toEqual([
    [1, 10],
    [undefined, 1234567.8],
    [3, 10],
    [undefined, 486.9],
  ]);

  for (const status of [204, 404]) {
    answers['my-payments-flow/payments/history'] = { status };
    expect(await getPaymentsHistory({ exercicio: '2025' })).toHaveLength(2);
  }
  answers['my-payments-flow/payments/history'] = { status: 500 };
  await expect(getPaymentsHistory({ exercicio: '2025' })).rejects.toThrow();
  answers = {
    'my-payments-flow/payments': { status: 404 },
    'my-payments-flow/payments/history': { status: 200, data: [{ dtVencimento: '05/10/2025' }] },
  };
  expect(await getPaymentsHistory({ exercicio: '2025' })).toHaveLength(1);
  answers['my-payments-flow/payments'] = { status: 500 };
  await expect(getPaymentsHistory({ exercicio: '2025' })).rejects.toThrow();
});

describe('the digital invoice', () => {
  const SUBSCRIBE = 'my-payments-flow/set-electronic-bill';
  const CONTACTS = 'beneficiary/contacts';
  const SIDE_BAR = 'entry-flow/beneficiary/sidebar';
  const sideBar = (accessElectronicBill: boolean) => ({
    accesses: { financial: true, accessElectronicBill },
    beneficiary: { tipoContratacao: 'INDIVIDUAL', tipoPlanoC: 'SAUDE' },
    sideBar: {},
  });
  const contacts = (email: string | null): Answer => ({ status: 200, data: { contato: { email } } });
  const ACTIVE = 'Boleto digital ativado';
  const FAILED = 'Não foi possível ativar o boleto digital';

  function Offer() {
    const { showReminderInHome, onVerifyEmail } = useEletronicBillService();
    return (
      <>
        {showReminderInHome && <Button onPress={onVerifyEmail}>Ativar</Button>}
        <EletronicBillModals />
      </>
    );
  }
  const button = (name: string) => screen.queryByRole('button', { name });
  async function open(tipoUsuarioC = 'TITULAR') {
    changeSession({ token: null, selectedBeneficiary: undefined });
    render(
      <QueryClientProvider client={queryClient}>
        <AuthContextProvider>
          <Frame>
            <Offer />
          </Frame>
        </AuthContextProvider>
      </QueryClientProvider>,
    );
    await act(async () => {});
    const selectedBeneficiary = { cdUsuarioC: 'ana', tipoUsuarioC };
    act(() => changeSession({ token: 'login', selectedBeneficiary, infosBeneficiary: sideBar(false) } as never));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  }
  async function confirm() {
    fireEvent.press(button('Ativar')!);
    await waitFor(() => expect(button('Confirmar')).toBeTruthy());
    sent.length = 0;
    fireEvent.press(button('Confirmar')!);
    await waitFor(() => expect(sent).toContain(SUBSCRIBE));
  }

  beforeEach(() => {
    answers = {
      [CONTACTS]: contacts('ana@example.com'),
      [SUBSCRIBE]: { status: 201, data: { protocolo: '880' } },
      [SIDE_BAR]: { status: 200, data: sideBar(true) },
    };
  });

  test('is for holders alone, and offered until they have it', async () => {
    await open('DEPENDENTE');
    expect(button('Ativar')).toBeNull();
    screen.unmount();

    await open();
    await confirm();
    expect(await screen.findByText(ACTIVE)).toBeTruthy();
    expect(screen.getByText('880')).toBeTruthy();
    expect(screen.getByText('ana@example.com')).toBeTruthy();
    expect(button('Ativar')).toBeNull();
    expect(sent.filter((path) => path === SUBSCRIBE)).toHaveLength(1);
  });

  test.each<[string, Answer, Answer, string]>([
    ['refused', { status: 500 }, { status: 200, data: sideBar(false) }, FAILED],
    ['taken without a protocol', { status: 200, data: {} }, { status: 200, data: sideBar(false) }, FAILED],
    ['lost on its way', { status: 0 }, { status: 200, data: sideBar(false) }, FAILED],
    ['taken, but the answer got lost', { status: 0 }, { status: 200, data: sideBar(true) }, ACTIVE],
  ])('a subscription that was %s', async (_, answer, nextSideBar, expected) => {
    answers = { ...answers, [SUBSCRIBE]: answer, [SIDE_BAR]: nextSideBar };
    await open();
    await confirm();
    expect(await screen.findByText(expected)).toBeTruthy();
    fireEvent.press(button('Entendi')!);
    expect(screen.queryByText(expected)).toBeNull();
  });

  test.each<[string, Answer, string]>([
    ['none', contacts(null), 'Para prosseguir é necessário completar o perfil'],
    ['one that cannot be', contacts('ana@'), 'Para prosseguir é necessário completar o seu perfil'],
    ['nobody knows which', { status: 500 }, FAILED],
  ])('needs an e-mail address: %s', async (_, answer, expected) => {
    answers[CONTACTS] = answer;
    await open();
    fireEvent.press(button('Ativar')!);
    expect(await screen.findByText(expected)).toBeTruthy();
    expect(button('Confirmar')).toBeNull();
  });

  test('is not offered late to a member who stopped waiting for it', async () => {
    await open();
    queryClient.clear();
    let answer = (_: Answer) => {};
    answers[CONTACTS] = () => new Promise((resolve) => (answer = resolve));
    sent.length = 0;
    fireEvent.press(button('Ativar')!);
    await waitFor(() => expect(sent).toEqual([CONTACTS]));
    fireEvent.press(button('Fechar')!);
    await act(async () => answer(contacts('ana@example.com')));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(button('Confirmar')).toBeNull();
  });

  test('tells the outcome to the member who asked, also after the dialog was closed, and to nobody else', async () => {
    let answer = (_: Answer) => {};
    answers[SUBSCRIBE] = () => new Promise((resolve) => (answer = resolve));
    await open();
    await confirm();
    fireEvent.press(button('Cancelar')!);
    expect(button('Confirmar')).toBeNull();
    await act(async () => answer({ status: 201, data: { protocolo: '880' } }));
    expect(await screen.findByText(ACTIVE)).toBeTruthy();

    act(() => changeSession({ infosBeneficiary: sideBar(false) } as never));
    fireEvent.press(button('Entendi')!);
    await confirm();
    person.next();
    act(() => changeSession({ selectedBeneficiary: { cdUsuarioC: 'bia', tipoUsuarioC: 'TITULAR' } } as never));
    expect(button('Confirmar')).toBeNull();
    await act(async () => answer({ status: 201, data: { protocolo: '881' } }));
    expect(screen.queryByText(ACTIVE)).toBeNull();
  });
});
