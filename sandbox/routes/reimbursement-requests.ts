// Requests for reimbursement: a protocol with its receipts, their files and therapy sessions, until it is sent.
import { therapies } from '../data/refunds';
import { readDay } from '../frame/dates';
import { answer, area, digits, refuse, text, type MemberCall } from '../frame/route';
import { addReceipt, addRefund, areContacts, refunds, type Receipt, type Refund } from '../members/refunds';

type Fields = Record<string, unknown>;
const record = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});

/** "1234,56", as all amounts are sent. */
const centsOf = (value: unknown) => (/^\d+,\d{2}$/.test(text(value)) ? Number(digits(value)) : 0);
const isDay = (value: unknown) => readDay(text(value).replaceAll('-', '/')) !== undefined;

/** These fields as one text. */
const allOf = (data: unknown, names: string) =>
  names
    .split(' ')
    .map((name) => text(record(data)[name]))
    .filter(Boolean)
    .join(' ');

/** What is wrong with a receipt, or nothing. */
function faultOf(data: Fields, { member }: MemberCall) {
  const { protocolData, bankData, treatmentData, professionalData, financialData } = data;
  const [contacts, bank, treatment, professional, invoice] = [
    protocolData,
    bankData,
    treatmentData,
    professionalData,
    financialData,
  ].map(record) as [Fields, Fields, Fields, Fields, Fields];
  const patient = text(record(treatment.beneficiary).code);
  const checks: [string, boolean][] = [
    ['contatos', areContacts(text(contacts.email), text(contacts.phoneNumber))],
    ['conta', text(bank.bankCode) !== '' && text(bank.account) !== ''],
    ['serviço', text(treatment.modalityCode) !== ''],
    ['paciente', member.plan.members.some(({ code }) => code === patient)],
    ['data', isDay(treatment.date)],
    ['especialidade', text(record(treatment.specialty).specialtyCode) !== ''],
    ['prestador', text(professional.providerName) !== '' && ['F', 'J'].includes(text(professional.professionalType))],
    ['documento do prestador', /^\d{1,14}$/.test(text(professional.professionalDocument))],
    ['documento fiscal', /^\d+$/.test(text(invoice.invoiceNumber)) && centsOf(invoice.invoiceAmount) > 2],
    ['local de emissão', text(invoice.invoiceType) === '1' || text(invoice.ibgeDocumentCity) !== ''],
  ];
  return checks.find(([, isGood]) => !isGood)?.[0];
}

const told = (refund: Refund, receipt: Receipt) => ({
  content: {
    protocol: refund.protocol,
    protocolCode: Number(refund.code),
    request: receipt.number,
    requestCode: receipt.code,
    status: 'EM PREENCHIMENTO',
  },
});

const unknown = () => refuse(422, 'Solicitação não encontrada.');

/** An open protocol and one of its receipts, by the codes that were given out. */
function find({ member }: MemberCall, protocolCode: unknown, requestCode: unknown) {
  const refund = refunds(member.plan).find(({ code, sentOn }) => code === text(protocolCode) && !sentOn);
  const receipt = refund?.receipts.find(({ code }) => code === text(requestCode));
  return refund && receipt ? { refund, receipt } : undefined;
}

/** Takes a good receipt; a malformed one is refused. */
const withReceipt = (take: (call: MemberCall, data: Fields) => unknown) => (call: MemberCall) => {
  const data = record(call.body.requestData);
  const fault = faultOf(data, call);
  return fault ? answer(400, { detail: `Inválido: ${fault}.` }) : take(call, data);
};

/** A session of a therapy, as it is sent both new and changed. */
function sessionOf({ body }: MemberCall) {
  const { procedureCode, serviceDate, procedureInformationValue, specialty } = body;
  return {
    procedureCode: text(procedureCode),
    day: text(serviceDate),
    cents: centsOf(procedureInformationValue),
    specialty: text(record(specialty).code),
  };
}

function receiptOfSession(call: MemberCall) {
  const { protocolCode, requestCode } = record(call.body.protocolDetail);
  const { procedureCode, day, cents } = sessionOf(call);
  const isGood = therapies.some(([code]) => code === procedureCode) && isDay(day) && cents > 0;
  return isGood ? find(call, protocolCode, requestCode)?.receipt : undefined;
}

function deleteSessions(call: MemberCall) {
  const { protocolCode, requestCode, procedureCode, sequence } = call.params;
  const receipt = find(call, protocolCode, requestCode)?.receipt;
  const isMeant = (one: Receipt['sessions'][number]) =>
    one.procedureCode === procedureCode && (!sequence || String(one.sequence) === sequence);
  if (!receipt?.sessions.some(isMeant)) return unknown();
  receipt.sessions = receipt.sessions.filter((one) => !isMeant(one));
  return {};
}

export default area({
  access: {
    'POST /v1/refund-flow/protocol': withReceipt((call, data) => {
      const patient = text(record(record(data.treatmentData).beneficiary).code);
      const refund = addRefund(call.member.plan, { patient });
      return told(refund, addReceipt(call.member.plan, refund, data));
    }),
    'GET /v1/refund-flow/protocol': ({ member, query }) => {
      const refund = refunds(member.plan).find(({ protocol }) => protocol === query.protocol);
      if (!refund) return unknown();
      const requests = refund.receipts.map(({ number, code, data, files, sessions }) => ({
        request: number,
        requestCode: code,
        provider: allOf(data.professionalData, 'providerName professionalName'),
        invoiceAmount: text(record(data.financialData).invoiceAmount),
        account: allOf(data.bankData, 'bankCode agency agencyDigit account accountDigit'),
        attachments: files.map(({ name }) => name),
        procedures: sessions.map(({ day, cents }) => `${day} ${cents}`),
      }));
      return { content: { requests, total: requests.length, totalPerPage: requests.length } };
    },
    'PATCH /v1/refund-flow/protocol/:protocol': withReceipt((call, data) => {
      const { protocolCode, userCode } = record(call.body.refundData);
      const refund = refunds(call.member.plan).find(
        ({ protocol, code, sentOn }) => protocol === call.params.protocol && code === text(protocolCode) && !sentOn,
      );
      if (refund?.patient !== text(userCode)) return unknown();
      return told(refund, addReceipt(call.member.plan, refund, data));
    }),
    'PUT /v1/refund-flow/protocol': withReceipt((call, data) => {
      const found = find(call, call.body.protocolCode, call.body.requestCode);
      if (!found) return unknown();
      // Therapies belong to the receipt as it was.
      Object.assign(found.receipt, { data, sessions: [] });
      return told(found.refund, found.receipt);
    }),
    'PATCH /v1/refund-flow/:protocolCode/finish': ({ member, params, body }) => {
      const refund = refunds(member.plan).find(({ code }) => code === params.protocolCode);
      // What only brings more documents is finished by its code alone.
      if (!refund || (!refund.supplementOf && refund.protocol !== text(body.protocol))) return unknown();
      if (refund.receipts.some(({ files }) => files.length === 0)) return refuse(422, 'Falta um anexo.');
      refund.sentOn ??= new Date();
      return { content: { protocol: refund.protocol } };
    },

    'GET /v1/refund-flow/attachment': (call) => {
      const { 'protocol-code': protocolCode, 'request-code': requestCode } = call.query;
      const files = find(call, protocolCode, requestCode)?.receipt.files;
      if (!files) return unknown();
      const attachments = files.map(({ code, name }) => ({ attachmentCode: code, name }));
      return { content: { attachments, total: files.length, totalPerPage: files.length } };
    },
    'POST /v1/refund-flow/attachment': (call) => {
      const { file } = call.body;
      if (!(file instanceof File)) return answer(400, { detail: 'Falta o arquivo.' });
      const found = find(call, call.body['protocol-code'], call.body['request-code']);
      if (!found) return unknown();
      const { receipt, refund } = found;
      const codes = refunds(call.member.plan).flatMap(({ receipts }) => receipts.flatMap(({ files }) => files));
      const code = Math.max(700_000, ...codes.map((one) => one.code)) + 1;
      const others = refund.supplementOf ? receipt.files : receipt.files.filter(({ name }) => name !== file.name);
      receipt.files = [...others, { code, name: file.name, size: file.size }];
      return { content: { attachmentCode: code, protocolCode: Number(refund.code) } };
    },
    'DELETE /v1/refund-flow/attachment/:code': ({ member, params }) => {
      const receipt = refunds(member.plan)
        .filter(({ sentOn }) => !sentOn)
        .flatMap(({ receipts }) => receipts)
        .find(({ files }) => files.some(({ code }) => String(code) === params.code));
      if (!receipt) return unknown();
      receipt.files = receipt.files.filter(({ code }) => String(code) !== params.code);
      return {};
    },

    'POST /v1/refund-flow/procedure': (call) => {
      const receipt = receiptOfSession(call);
      if (!receipt) return unknown();
      const session = { ...sessionOf(call), sequence: Number(call.body.sequentialProcedure) };
      receipt.sessions.push(session);
      return { content: { sequentialProcedure: String(session.sequence), procedureCode: session.procedureCode } };
    },
    'PUT /v1/refund-flow/procedure': (call) => {
      const changed = sessionOf(call);
      const session = receiptOfSession(call)?.sessions.find(
        (one) =>
          one.procedureCode === changed.procedureCode && String(one.sequence) === text(call.body.sequentialProcedure),
      );
      if (!session) return unknown();
      Object.assign(session, changed);
      return {};
    },
    'DELETE /v1/refund-flow/protocols/:protocolCode/requests/:requestCode/procedure/:procedureCode': deleteSessions,
    'DELETE /v1/refund-flow/protocols/:protocolCode/requests/:requestCode/procedure/:procedureCode/:sequence':
      deleteSessions,
  },
});
