// What a reimbursement would pay: worked out at once, or by an analysis of what the member sends.
import { priceOf, procedures } from '../data/procedures';
import { brazilianDay } from '../frame/dates';
import { answer, area, listed, needs, refuse, text, type MemberCall } from '../frame/route';
import { addEstimate, estimates, type Estimate } from '../members/estimates';
import { areContacts } from '../members/refunds';

type Fields = Record<string, unknown>;
const record = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});

const unknown = () => refuse(422, 'Prévia não encontrada.');
const told = ({ protocol, protocolCode, request, requestCode }: Estimate) => ({
  content: { protocol, protocolCode, request, requestCode },
});

const listOf = ({ member }: MemberCall) => estimates(member.plan);

/** An estimate by the codes that were given out. */
const find = (call: MemberCall, protocolCode: unknown, requestCode?: unknown) =>
  listOf(call).find(
    (one) =>
      String(one.protocolCode) === text(protocolCode) &&
      (requestCode === undefined || String(one.requestCode) === text(requestCode)),
  );

const fields = ['patientName', 'modality', 'modalityCode', 'description', 'email', 'phoneNumber'] as const;

/** What is asked for, or nothing when it is malformed. */
function askedIn({ body, member }: MemberCall) {
  const patient = text(body.patientCode);
  const asked = Object.fromEntries(fields.map((name) => [name, text(body[name])])) as NonNullable<Estimate['asked']>;
  const isGood =
    member.plan.members.some(({ code }) => code === patient) &&
    ['1', '3', '4', '6'].includes(asked.modalityCode) &&
    asked.modality !== '' &&
    areContacts(asked.email, asked.phoneNumber);
  return isGood ? { patient, asked } : undefined;
}

const malformed = () => answer(400, { detail: 'Dados inválidos.' });

export default area({
  access: {
    'GET /v1/refund-flow/list-eligible-procedures': ({ query }) => {
      const size = Number(query.limit) || procedures.length;
      const first = (Number(query.page || 1) - 1) * size;
      return listed(procedures.slice(first, first + size), (page) => ({
        content: { procedure: page.map(({ code, description }) => ({ code, description })), total: procedures.length },
      }));
    },
    'GET /v1/refund-flow/calculate-reimbursement-preview': needs(
      'userCode partnerCompany procedureCode typeService procedureServiceQuantity',
      ({ member, query }: MemberCall) => {
        const { userCode = '', partnerCompany, procedureCode = '' } = query;
        const price = priceOf(procedureCode);
        const isMember = member.plan.members.some(({ code }) => code === userCode);
        if (!isMember || partnerCompany !== userCode.slice(0, 5) || !price) return unknown();
        return { content: { value: price.value } };
      },
    ),

    'POST /v1/refund-flow/request-preview': (call) => {
      const found = askedIn(call);
      return found ? told(addEstimate(call.member.plan, found.patient, found.asked)) : malformed();
    },
    'PUT /v1/refund-flow/request-preview': (call) => {
      const { protocol, protocolCode, requestCode, request, preview, OriginRequestCode } = call.body;
      const found = askedIn(call);
      if (!found || preview !== 'P' || OriginRequestCode !== '9') return malformed();
      const estimate = find(call, protocolCode, requestCode);
      if (estimate?.protocol !== text(protocol) || estimate.request !== text(request)) return unknown();
      if (estimate.situation !== 1) return refuse(422, 'A prévia já foi enviada.');
      Object.assign(estimate, found);
      return told(estimate);
    },
    'POST /v1/refund-flow/previews-procedure': (call) => {
      const { procedureCode, serviceDate, procedureAmount, protocolDetail } = call.body;
      const { protocolCode, requestCode } = record(protocolDetail);
      const price = priceOf(text(procedureCode));
      if (!price || serviceDate !== brazilianDay(new Date()) || procedureAmount !== String(price.value)) {
        return malformed();
      }
      const estimate = find(call, protocolCode, requestCode);
      if (!estimate) return unknown();
      estimate.procedure = { code: String(price.code), cents: price.cents };
      return {};
    },
    'PATCH /v1/refund-flow/request-preview/:code': (call) => {
      const estimate = find(call, call.params.code);
      if (!estimate) return unknown();
      if (!estimate.procedure && estimate.files.length === 0) return refuse(422, 'Falta um anexo.');
      if (estimate.situation === 1) estimate.situation = 6;
      return { content: { protocol: estimate.protocol } };
    },
    'POST /v1/refund-flow/previews-analysis': (call) => {
      const { protocolCode, requestCode } = call.body;
      if (typeof protocolCode !== 'number' || typeof requestCode !== 'number') return malformed();
      const estimate = find(call, protocolCode, requestCode);
      if (!estimate?.procedure || estimate.situation === 1) return unknown();
      estimate.situation = 7;
      const { request, protocol, procedure } = estimate;
      return { content: { totalReimbursedAmount: procedure.cents / 100, request, protocol } };
    },

    'POST /v1/refund-flow/request-preview/attachment': (call) => {
      const { file } = call.body;
      if (!(file instanceof File)) return answer(400, { detail: 'Falta o arquivo.' });
      const estimate = find(call, call.body['protocol-code'], call.body['request-code']);
      if (!estimate) return unknown();
      const codes = listOf(call).flatMap(({ files }) => files.map((one) => one.code));
      const code = Math.max(750_000, ...codes) + 1;
      estimate.files = [
        ...estimate.files.filter(({ name }) => name !== file.name),
        { code, name: file.name, size: file.size },
      ];
      return { content: { attachmentCode: code } };
    },
    'DELETE /v1/refund-flow/request-preview/attachment/:code': (call) => {
      const estimate = listOf(call).find(({ files }) => files.some(({ code }) => String(code) === call.params.code));
      if (!estimate) return unknown();
      estimate.files = estimate.files.filter(({ code }) => String(code) !== call.params.code);
      return {};
    },
  },
});
