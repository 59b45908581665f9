import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { AuthContextProvider } from '@/core/session';
import { changeSession } from '@/core/session/store';
import { twoDigits } from '@/core/utils';
import { OverlayProvider, ToastProvider } from '@/design-system';

import { InvoicesPaidScreen } from './bills/InvoicesPaidScreen';
import { useRegional, type RegionalPiece } from './components/useRegional';
import { CoparticipationExtractV2 } from './extract/CoparticipationExtractV2';
import { firstAnswer, firstExtract, ownAnswer, ownExtract, regionalAnswer, regionalExtract } from './extract/extract';
import { IncomeTax } from './statement/IncomeTax';
import { payerOf, statementAnswer, yearsSince } from './statement/statement';
import './texts';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
notifyManager.setScheduler(queueMicrotask);

type Request = { url?: string; params?: { name?: string } };
const respond = jest.spyOn(transport, 'request');
const answerWith = (answer: (request: Request) => unknown) =>
  respond.mockImplementation(async (request) => answer(request as Request) as never);

const Around = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <AuthContextProvider>
      <OverlayProvider>
        <ToastProvider>{children}</ToastProvider>
      </OverlayProvider>
    </AuthContextProvider>
  </QueryClientProvider>
);
async function signIn(accesses: object) {
  await act(async () => {});
  const selectedBeneficiary = { cdUsuarioC: 'ana' };
  const infosBeneficiary = { accesses, beneficiary: { dtAdesaoC: '10/03/2019' }, sideBar: {} };
  await act(async () => changeSession({ token: 'login', selectedBeneficiary, infosBeneficiary } as never));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
}
beforeEach(() => {
  queryClient.clear();
  changeSession({ token: null, selectedBeneficiary: undefined, infosBeneficiary: undefined });
});

test.each<[RegionalPiece, string, string]>([
  ['bills', '', 'ADD__APP_FEATURE_BILLS_TAVERNIO'],
  ['billDocuments', 'flTavernioSaude', 'ADD__APP_FEATURE_DOWNLOAD_BILLS_TAVERNIO'],
  ['extract', 'flTavernioSaude', 'ADD__APP_FEATURE_COPART_TAVERNIO'],
  ['extractDocuments', 'flTavernioSaude', 'ADD__APP_FEATURE_DOWNLOAD_COPART_TAVERNIO'],
  ['statementNotice', 'flTavernioSaude', 'ADD__APP_TAVERNIO_ALERT'],
  ['quillarnNotice', 'flQuillarn', 'ADD__APP_FEATURE_ALERTA_QUILLARN'],
])('members of a regional operator see %s by their access and its own switch', async (piece, access, toggle) => {
  let isOn = true;
  answerWith(({ params }) => ({ status: 200, data: { enabled: params?.name === toggle ? isOn : !isOn } }));
  const { result } = renderHook(() => useRegional(piece).isOn, { wrapper: Around });
  await signIn({});
  expect(result.current).toBe(access === '');
  await signIn({ [access]: true });
  expect(result.current).toBe(true);
  isOn = false;
  await act(() => queryClient.refetchQueries());
  expect(result.current).toBe(false);
});

test('paid bills open on the last year of all bills, and clearing leads there', async () => {
  const open = { cdObrigacao: 1, status: 'Aberto', linhaDigitavel: { dtVencimento: '04/01/2027', vlObrigacao: 10 } };
  const paid = { dtVencimento: '05/12/2025', vlObrigacao: '10,00', dtPagamento: '04/12/2025' };
  answerWith(({ url = '', params }) => {
    if (url.endsWith('/years')) return { status: 200, data: [{ ano: 2024 }, { ano: 2025 }] };
    if (!url.endsWith('/history')) return { status: 200, data: [open] };
    return { status: 200, data: (params as { exercicio?: string }).exercicio === '2025' ? [paid] : [] };
  });
  render(<InvoicesPaidScreen />, { wrapper: Around });
  await signIn({});
  fireEvent.press(await screen.findByRole('button', { name: 'Ano de 2027' }));
  fireEvent.press(screen.getByRole('button', { name: '2025' }));
  fireEvent.press(screen.getByRole('button', { name: 'Aplicar' }));
  expect(await screen.findByText('04/12/2025')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Ano de 2025' }));
  fireEvent.press(screen.getByRole('button', { name: 'Limpar' }));
  expect(await screen.findByRole('button', { name: 'Ano de 2027' })).toBeTruthy();
});

describe('an extract', () => {
  const use = { servico: 'EXAME', procedimentoRealizado: 'HEMOGRAMA', qtAutorizado: '2', valorParticipacao: 8.2 };
  const days = { dataEvento: '01/03/2026', dataEventoFim: '02/03/2026' };
  const uses = (...extratos: unknown[]) => [{ extratos }];

  test('begins with the holder, and one odd record does not take the others down', () => {
    const beneficiarios = [
      { cdUsuario: '3', nmUsuario: 'CAIO' },
      {
        cdUsuario: '2',
        nmUsuario: 'BIA',
        vencimentos: uses({ ...use, ...days }, { ...use, servico: 'ODONTO', ...days }),
      },
      null,
      { cdUsuario: '1', nmUsuario: 'ANA LIMA', nmSocialUsuario: 'ANNE LIMA', vencimentos: 'x' },
    ];
    const read = ownAnswer.read({ cpf: 12, titular: 'ANA LIMA', beneficiarios }, 'extract');
    const names = (card?: string) => ownExtract(read, card).members.map(({ name }) => name);
    expect(names('2')).toEqual(['Bia', 'Anne Lima', 'Caio']);
    expect(names()).toEqual(['Anne Lima', 'Caio', 'Bia']);
    expect(ownExtract(read, '2').members[0]?.uses.map(({ price, details }) => [price, ...details])).toEqual([
      ['R$\u00a08,20', 'Quantidade: 2', 'Data inicial: 01/03/2026', 'Data final: 02/03/2026'],
      ['R$\u00a08,20', '01/03/2026'],
    ]);
  });

  test('of the regional operator holds the uses of its month, by card', () => {
    const one = (data: string, carteirinha: string, valor: number) => ({ data, carteirinha, valor });
    const data = [
      one('2026-03-31T22:30:00', '1', 10.5),
      one('2026-02-28', '1', 5),
      one('2026-03-01', '2', 1),
      one('2026-03-02', '1', 0.25),
    ];
    const extract = regionalExtract(regionalAnswer.read({ data }, 'extract'), '03/2026');
    expect(extract.members.map(({ card, total }) => [card, total])).toEqual([
      ['1', 'R$\u00a010,75'],
      ['2', 'R$\u00a01,00'],
    ]);
    expect(extract.total).toBe('R$\u00a011,75');
  });

  test('that comes late never stands under another month', async () => {
    const waiting: (() => void)[] = [];
    const today = new Date();
    const [shown, other, label] =
      today.getMonth() === 9 ? ['10', '11', 'Nov'] : [twoDigits(today.getMonth() + 1), '10', 'Out'];
    const year = today.getFullYear();
    answerWith(({ url = '', params }) => {
      if (!url.endsWith('/co-participation')) return { status: 200, data: { enabled: false } };
      const { mes } = params as { mes?: string };
      const data = { titular: 'ANA', beneficiarios: [{ nmUsuario: `ANA ${mes}`, vencimentos: uses(use) }] };
      return new Promise((resolve) => waiting.push(() => resolve({ status: 200, data })));
    });
    render(<CoparticipationExtractV2 />, { wrapper: Around });
    await act(async () => {});
    await act(async () => changeSession({ token: 'login', selectedBeneficiary: { cdUsuarioC: 'ana' } } as never));
    await waitFor(() => expect(waiting).toHaveLength(1));
    fireEvent.press(screen.getByRole('button', { name: `${shown}/${year}` }));
    fireEvent.press(screen.getByRole('button', { name: label }));
    fireEvent.press(screen.getByRole('button', { name: 'Aplicar' }));
    await waitFor(() => expect(waiting).toHaveLength(2));
    await act(async () => waiting[1]!());
    await act(async () => waiting[0]!());
    expect(screen.getByRole('button', { name: `${other}/${year}` })).toBeTruthy();
    expect(await screen.findByText(`Ana ${other}`)).toBeTruthy();
    expect(screen.queryByText(`Ana ${shown}`)).toBeNull();

    // Clearing leaves the month on show, and the next choice starts from today's.
    fireEvent.press(screen.getByRole('button', { name: `${other}/${year}` }));
    fireEvent.press(screen.getByRole('button', { name: 'Limpar' }));
    fireEvent.press(screen.getByRole('button', { name: `${other}/${year}` }));
    fireEvent.press(screen.getByRole('button', { name: 'Aplicar' }));
    expect(screen.getByRole('button', { name: `${shown}/${year}` })).toBeTruthy();
  });

  test('of the first generation names the kinds of services', () => {
    const contratos = [
      { nmUsuario: 'ANA', vencimentos: uses(use, { servico: 'OUTRO', procedimentoRealizado: 'RETORNO' }) },
    ];
    const { members } = firstExtract(firstAnswer.read({ contratos }, 'extract'));
    expect(members[0]?.uses.map(({ name }) => name)).toEqual(['Exame', 'Consulta']);
  });
});

describe('a statement', () => {
  const record = { nuValorTotalPago: '1234.50', nmFontePagadora: 'ANA LIMA', nuCpfCnpjFontePagadora: ' 123 ' };
  const read = (fields: object) => statementAnswer.read({ impostoDeRenda: [fields] }, 'statement').impostoDeRenda[0]!;

  test('names who paid, with a civil name beside the social one', () => {
    expect(payerOf(read(record))).toBe('ANA LIMA\n123');
    expect(payerOf(read({ ...record, nmSocial: 'ANNE' }))).toBe('ANNE\n123\nNome civil: ANA LIMA');
    expect(yearsSince('10/03/2024', 2026)).toEqual(['2024', '2025']);
  });

  test('is there though the back end names no year', async () => {
    answerWith(({ url = '' }) =>
      url.endsWith('/history/years') ? { status: 204 } : { status: 200, data: { impostoDeRenda: [record] } },
    );
    render(<IncomeTax />, { wrapper: Around });
    await signIn({});
    expect(await screen.findByText(`Ano base ${new Date().getFullYear() - 1}`)).toBeTruthy();
  });

  test('that failed is not "none", and its year can be applied again', async () => {
    let status = 500;
    answerWith(({ url = '' }) => {
      if (url.endsWith('/history/years')) return { status: 200, data: [{ ano: 2024 }, { ano: '2025' }] };
      return { status, data: { impostoDeRenda: [record] } };
    });
    render(<IncomeTax />, { wrapper: Around });
    await signIn({});
    expect(screen.getByText('Não foi possível carregar o demonstrativo')).toBeTruthy();
    expect(screen.queryByText('Nenhum resultado encontrado')).toBeNull();
    status = 200;
    fireEvent.press(screen.getByRole('button', { name: 'Ano de 2025' }));
    fireEvent.press(screen.getByRole('button', { name: 'Aplicar' }));
    expect(await screen.findByText('Ano base 2025')).toBeTruthy();
  });
});
