import { transport } from '@/core/http';
import type { Obligation } from '@/features/home-data';

import { documentOf } from './billDocument';
import { offersOf, olderBill } from './billRules';

const linhaDigitavel = { cdBarra: '34191' };
const regional = { status: 'Aberto', flTavernio: true, linhaDigitavel, downloadLink: 'https://boletos.example/1' };

test.each<[string, Obligation, boolean, string]>([
  ['open', { cdObrigacao: 1, status: 'Aberto', linhaDigitavel }, false, 'hasDocument'],
  ['without a payment code', { cdObrigacao: 1, status: 'Vencido', linhaDigitavel: {} }, false, 'isUnavailable'],
  ['in negotiation', { cdObrigacao: 1, status: 'Em Negociação', linhaDigitavel }, false, ''],
  ['paid', { status: 'Pago' }, false, ''],
  ['migrated', { status: 'Pago', flMigracao: true }, false, 'hasDocument'],
  ['cancelled', { cdObrigacao: 1, status: 'Cancelado', linhaDigitavel }, false, ''],
  ['regional', regional, true, 'hasPaymentCode hasDocument'],
  ['regional, in the portal only', regional, false, 'hasPaymentCode'],
  ['regional, without a link', { ...regional, downloadLink: undefined }, true, 'hasPaymentCode'],
  ['regional, cancelled', { ...regional, status: 'Cancelado', downloadLink: undefined }, true, ''],
])('what the details of a bill offer: %s', (_name, bill, canDownload, expected) => {
  const offers = Object.entries(offersOf(bill, canDownload));
  expect(offers.flatMap(([name, isOffered]) => (isOffered ? [name] : [])).join(' ')).toBe(expected);
});

test('only a bill that is due earlier comes first', () => {
  const [older, shown] = [{ dtVencimento: '31/12/2025' }, { dtVencimento: '01/02/2026' }];
  expect(olderBill(shown, [older, shown])).toBe(older);
  expect(olderBill(older, [shown])).toBeUndefined();
  expect(olderBill(shown, [{ ...shown }])).toBeUndefined();
  expect(olderBill({}, [shown])).toBe(shown);
});

test("a migrated bill is the partner's own one or none; a failure is neither", async () => {
  const bill: Obligation = { cdObrigacao: 7, flMigracao: true, cdEmpresaParceira: 'P1', cdObrigacaoOrigem: 88 };
  const answer = jest.spyOn(transport, 'request');
  const boletos = [{ idBoleto: 99 }, { idBoleto: '0088 ', numeroDocumento: 'N', competencia: '03/2026' }];
  answer.mockResolvedValueOnce({ status: 200, data: { boletos } });
  expect(await documentOf(bill)).toMatchObject({
    params: { idBoleto: '0088 ', carteirinha: 'P1', numeroDocumento: 'N' },
  });
  answer.mockResolvedValueOnce({ status: 200, data: { boletos: [boletos[0]] } });
  expect(await documentOf(bill)).toBeUndefined();
  for (const data of [{ detail: 'erro' }, '<html>Sessão encerrada</html>']) {
    answer.mockResolvedValueOnce({ status: 200, data });
    await expect(documentOf(bill)).rejects.toThrow();
  }
});
