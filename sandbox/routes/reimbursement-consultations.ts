// What became of requests for reimbursement and of estimates, with their papers.
import { brazilianDay, brazilianTime, isoDay } from '../frame/dates';
import { documentAddress } from '../frame/pages';
import { answer, area, listed, needs, refuse, type MemberCall } from '../frame/route';
import { estimates } from '../members/estimates';
import { refunds, type Refund, type Situation } from '../members/refunds';

const day = 24 * 60 * 60 * 1000;
const after = (date: Date, days: number) => new Date(date.getTime() + days * day);

/** Each situation with those before it, the newest first. */
const trails: Record<Situation, Situation[]> = {
  1: [1],
  4: [4, 1],
  5: [5, 6, 1],
  6: [6, 1],
  7: [7, 6, 1],
  8: [8, 7, 1],
};

/** A holder sees all of the contract, a dependant what is their own. */
const mayOpen = ({ member }: MemberCall, { patient }: { patient: string }) => member.holder || patient === member.code;

/** Who asks with the codes of others has a fault in the app. Some dependants don't know the holder's. */
function isAskedRightly({ member, query }: MemberCall) {
  const holder = member.plan.members.find((one) => one.holder)?.code;
  const isTheirs = query.userCode === holder || (!member.holder && query.userCode === '');
  return isTheirs && (query.patientCode ?? '') === (member.holder ? '' : member.code);
}

/** A page of what was asked for in the period, the newest first; 204 without any. */
function found<Item extends { patient: string }>(call: MemberCall, items: Item[], dayOf: (item: Item) => Date) {
  const { startDate = '', endDate = '9999', page = '1', limit = '20' } = call.query;
  const all = items
    .filter((item) => mayOpen(call, item) && isoDay(dayOf(item)) >= startDate && isoDay(dayOf(item)) <= endDate)
    .reverse();
  const first = (Number(page) - 1) * Number(limit);
  return { all, page: all.slice(first, first + Number(limit)), size: Number(limit) };
}

const sent = ({ member }: MemberCall) =>
  refunds(member.plan).filter((refund): refund is Refund & { sentOn: Date } =>
    Boolean(refund.sentOn && !refund.supplementOf),
  );

/** The address of a paper of one request; dependants name themselves. */
const paper = (title: string, situations: Situation[]) =>
  needs('protocol', (call: MemberCall) => {
    const { query, member, headers } = call;
    if ((query['patient-code'] ?? '') !== (member.holder ? '' : member.code)) return answer(400);
    const refund = sent(call).find((one) => one.protocol === query.protocol && mayOpen(call, one));
    if (!refund || !situations.includes(refund.situation ?? 1)) return refuse(422, 'Documento não encontrado.');
    const lines = [
      `Protocolo ${refund.protocol}`,
      ...refund.receipts.map(({ number }) => `Número do reembolso ${number}`),
      `Solicitado em ${brazilianDay(refund.sentOn)}`,
    ];
    return { content: { url: documentAddress(headers.host, title, ...lines) } };
  });

export default area({
  access: {
    'GET /v1/refund-flow/consult-refunds': needs('userCode limit page', (call: MemberCall) => {
      if (!isAskedRightly(call)) return answer(400);
      const { protocol } = call.query;
      const { all, page, size } = found(
        call,
        sent(call).filter((one) => !protocol || one.protocol === protocol),
        ({ sentOn }) => sentOn,
      );
      return listed(page, (items) => ({
        content: {
          consults: items.map(({ sentOn, situation = 1, source = 'Aplicativo', ...one }) => ({
            startDate: isoDay(sentOn),
            estimatedPaymentDate: situation === 7 ? isoDay(after(sentOn, 20)) : null,
            paymentDate: situation === 8 ? isoDay(after(sentOn, 12)) : null,
            protocol: one.protocol,
            protocolCode: one.code,
            situationCode: situation,
            requestSource: source || null,
            userCode: one.patient,
          })),
          total: all.length,
          totalPerPage: size,
        },
      }));
    }),
    'GET /v1/refund-flow/protocol/status': needs('protocolCode', (call: MemberCall) => {
      const refund = sent(call).find((one) => one.code === call.query.protocolCode && mayOpen(call, one));
      if (!refund) return undefined;
      const trail = trails[refund.situation ?? 1];
      return {
        situationHistories: trail.map((situationCode, place) => ({
          situationCode,
          situationAt: brazilianTime(after(refund.sentOn, (trail.length - 1 - place) * 2)),
        })),
      };
    }),
    'GET /v1/refund-flow/request-protocol-pdf': paper('Solicitação de reembolso', [1, 6, 4]),
    'GET /v1/refund-flow/check-request': paper('Demonstrativo de reembolso', [7, 8, 5]),

    'GET /v1/refund-flow/consult-preview-refunds': needs(
      'userCode startDate endDate limit page',
      (call: MemberCall) => {
        if (!isAskedRightly(call)) return answer(400);
        const { all, page, size } = found(call, estimates(call.member.plan), ({ askedOn }) => askedOn);
        return listed(page, (items) => ({
          content: {
            consultRefunds: items.map((one) => ({
              protocol: one.protocol,
              emissionDate: isoDay(one.askedOn),
              requestDetails: [{ request: one.request }],
              ansProtocol: one.serviceProtocol ?? '',
              protocolSituationCode: one.situation,
              patientCode: one.patient,
            })),
            total: all.length,
            totalPerPage: size,
          },
        }));
      },
    ),
    'GET /v1/refund-flow/request-preview-protocol-pdf': needs('protocol request', (call: MemberCall) => {
      const { query, member, headers } = call;
      const estimate = estimates(member.plan).find(
        (one) => one.protocol === query.protocol && one.request === query.request && mayOpen(call, one),
      );
      // Holders may leave the patient out.
      if (!estimate || (query['patient-code'] ?? (member.holder ? estimate.patient : '')) !== estimate.patient) {
        return refuse(422, 'Prévia não encontrada.');
      }
      const lines = [`Prévia nº ${estimate.request}`, `Solicitada em ${brazilianDay(estimate.askedOn)}`];
      return { content: { url: documentAddress(headers.host, 'Demonstrativo da prévia', ...lines) } };
    }),
  },
});
