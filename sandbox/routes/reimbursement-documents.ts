// More documents for a refund that was asked for before.
import { isoTime } from '../frame/dates';
import { answer, area, listed, needs, refuse, text, type MemberCall } from '../frame/route';
import { addReceipt, addRefund, refunds, type Receipt } from '../members/refunds';

/** The app sends the last seven digits of a request's number as its code. */
const codeOf = (request: string) => Number(request.slice(-7));

/** All requests that were sent, with their refunds. */
const sent = ({ member }: MemberCall) =>
  refunds(member.plan).flatMap((refund) =>
    refund.sentOn && !refund.supplementOf ? refund.receipts.map((receipt) => ({ refund, receipt })) : [],
  );

/** Only as long as nobody has looked at them. */
const takesDocuments = ({ refund }: ReturnType<typeof sent>[number]) => (refund.situation ?? 1) === 1;

function listedRequest({ number, data }: Receipt, registeredOn: Date) {
  const { professionalData, financialData } = data as Record<string, Record<string, unknown> | undefined>;
  return {
    request: number,
    totalReportedAmount: Number(text(financialData?.invoiceAmount).replace(',', '.')),
    registeredDate: isoTime(registeredOn),
    executorName: text(professionalData?.providerName),
    document: text(financialData?.invoiceNumber),
  };
}

export default area({
  access: {
    'GET /v1/refund-flow/additional-documents/search': needs('request', (call: MemberCall) => {
      const request = sent(call).find(({ receipt }) => receipt.number === call.query.request);
      return (
        request && { content: { canSendDocs: takesDocuments(request), requestCode: codeOf(request.receipt.number) } }
      );
    }),
    'GET /v1/refund-flow/additional-documents/requests': needs('page limit userCode reference', (call: MemberCall) => {
      const { page, limit, userCode, reference } = call.query;
      if (userCode !== call.member.code) return answer(400);
      const all = sent(call).filter(
        (one) => takesDocuments(one) && [one.receipt.number, one.refund.protocol].includes(reference ?? ''),
      );
      const first = (Number(page) - 1) * Number(limit);
      return listed(all.slice(first, first + Number(limit)), (items) => ({
        content: {
          requests: items.map(({ receipt, refund }) => listedRequest(receipt, refund.sentOn ?? new Date())),
          total: all.length,
          totalPerPage: Number(limit),
        },
      }));
    }),
    'POST /v1/refund-flow/additional-documents': needs('request observations requestCode', (call: MemberCall) => {
      const { body, member } = call;
      const observations = text(body.observations);
      const request = sent(call).find(({ receipt }) => receipt.number === text(body.request));
      if (!request || !takesDocuments(request)) return refuse(422, 'Reembolso não encontrado.');
      if (body.requestCode !== codeOf(request.receipt.number)) return answer(400, { detail: 'Inválido: requestCode.' });
      if (observations.length < 10 || observations.length > 1000) return refuse(422, 'Descreva os documentos.');
      const { protocol, patient } = request.refund;
      const supplementOf = { request: request.receipt.number, observations };
      const refund = addRefund(member.plan, { protocol, patient, supplementOf });
      const receipt = addReceipt(member.plan, refund, {});
      return answer(201, {
        content: { requestCode: Number(receipt.code), protocolCode: Number(refund.code), request: receipt.number },
      });
    }),
  },
});
