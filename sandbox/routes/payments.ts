/*
 * Answers for a member's bills: the open ones, the paid ones by year, their PDFs, and the lists
 * that partners keep. Nearly everything is derived from the bills of the member's plan, where a
 * bill counts as open while its status is not 'Pago'. Bills of a migrated contract have their own
 * pair of routes, which find them by the partner's code and bill number. Switching to the
 * electronic bill is the one route here that changes the member.
 */
import { brazilianDay, inDays, isoDay } from '../frame/dates';
import { documentAddress } from '../frame/pages';
import { answer, area } from '../frame/route';
import { bills, billRecord } from '../members/bills';
import { makePdf } from '../data/pdf';
import { openProtocol } from '../members/protocols';

/**
 * Takes the year from the end of the Brazilian day, so it follows the same calendar day as the
 * dates shown.
 */
const year = () => Number(brazilianDay(new Date()).slice(-4));

/**
 * The history compares the year with the end of the due date, not of the payment date, so a bill
 * due in December and paid in January belongs to the earlier year. The month is cut from the same
 * text: 05/03/2024 gives 03.
 */
export default area({
  access: {
    'GET /v1/my-payments-flow/payments': ({ member, headers }) =>
      bills(member.plan)
        .filter(({ status }) => status !== 'Pago')
        .map((bill) => billRecord(bill, headers.host)),

    'GET /v1/my-payments-flow/payments/pdf': ({ member, query }) => {
      // A migrated bill is not found here even if its code matches; its PDF comes from the
      // financial flow.
      const bill = bills(member.plan).find(({ code, migrated }) => code === query.obrigacao && !migrated);
      return bill ? makePdf(`Boleto ${bill.code}`, [`Vencimento ${brazilianDay(bill.due)}`]) : answer(404);
    },

    'GET /v1/my-payments-flow/payments/history': ({ member, query }) =>
      bills(member.plan)
        .filter(({ status, due }) => status === 'Pago' && brazilianDay(due).endsWith(String(query.exercicio)))
        .map(({ due, amount, paidOn }) => ({
          dtVencimento: brazilianDay(due),
          vlObrigacao: amount.toLocaleString('pt-BR', { minimumFractionDigits: 2 }),
          mes: brazilianDay(due).slice(3, 5),
          dtPagamento: paidOn && brazilianDay(paidOn),
        })),

    // The years with a statement, oldest first.
    'GET /v1/my-payments-flow/payments/history/years': ({ member, query }) => {
      if (member.account.key === 'nothingYet') return [];
      // Without the current year, a call in 2024 gives 2021, 2022 and 2023; with it, the three
      // years move up by one.
      const latest = query.showCurrentYear === 'true' ? year() : year() - 1;
      return [latest - 2, latest - 1, latest].map((ano) => ({ ano }));
    },

    'GET /v1/my-payments-flow/payments/tavernio': ({ member: { plan, person }, query, headers }) => {
      const isMember = plan.accesses.flTavernioSaude && plan.accesses.credentialCodeTavernio === query.userCode;
      // A wrong user code or birth date gives an empty list, not an error.
      if (!isMember || person.birthDate !== query.birthDate) return { data: [] };
      return {
        data: [
          { days: -3, status: 'Vencido', valor: 312.4 },
          { days: 27, status: 'À Vencer', valor: 312.4 },
        ].map(({ days, status, valor }) => ({
          vencimento: isoDay(inDays(days)),
          vencimentoOriginal: isoDay(inDays(days)),
          valor,
          linhaDigitavel: `23793.38128 60000.${String(days + 100000).slice(1)}3 75000.063305 1 99120000031240`,
          status,
          downloadLink: documentAddress(headers.host, 'Boleto regional', `Vencimento ${brazilianDay(inDays(days))}`),
        })),
      };
    },

    // The partner's own list of a migrated contract's bills: it knows the first one, and one that is not hers.
    'POST /v1/financial-flow/invoices/recover': ({ member, body }) => {
      // The partner code must be present before it is compared, or a bill without one would match
      // a body without a card number.
      const known = bills(member.plan).find(
        ({ migrated }) => migrated?.partnerCode && migrated.partnerCode === body.carteirinha,
      );
      if (!known) return { boletos: [] };
      // Both entries take their period from the bill that was found: a due date of 15/03/2024
      // gives 03/2024.
      return {
        boletos: ['990001', known.migrated?.partnerBill].map((number) => ({
          idBoleto: number,
          numeroDocumento: number,
          competencia: brazilianDay(known.due).slice(3),
        })),
      };
    },

    'GET /v1/financial-flow/invoice/pdf': ({ member, query }) => {
      // The bill number and the partner code have to match on the same bill, so knowing one of
      // them is not enough.
      const isOwn = bills(member.plan).some(
        ({ migrated }) => migrated?.partnerBill === query.idBoleto && migrated?.partnerCode === query.carteirinha,
      );
      return isOwn ? makePdf(`Boleto ${query.idBoleto}`, [`Competência ${query.mesReferencia}`]) : answer(404);
    },

    'POST /v1/my-payments-flow/set-electronic-bill': ({ member }) => {
      // The flag is set without a look at its old value, and each call asks for a protocol again.
      member.person.hasDigitalInvoice = true;
      return { protocolo: openProtocol(member, 'FINANCEIRO', [3, 'Boleto digital']) };
    },
  },
});
