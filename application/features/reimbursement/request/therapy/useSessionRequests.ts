import { code, integer, object, optional } from '@/core/fields';
import { isRefusal, type HttpResponse } from '@/core/http';
import { dayFirst } from '@/core/utils';

import { reimbursementService } from '../../kit/ReimbursementService';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { sentAmount } from '../receipt/amounts';
import type { CreatedProtocol } from '../../kit/createdProtocol';
import { currentReceipt, useRequestOperations } from '../store';
import type { SessionKey, TherapyFormValues, TherapySession } from './records';

interface Session {
  sequence: number;
  date: string;
  amount: string;
}

/** All fields that the back end wants, most of them empty for a therapy. */
export function sessionBody(
  { specialty, typeTherapy }: Pick<TherapyFormValues, 'specialty' | 'typeTherapy'>,
  { sequence, date, amount }: Session,
  created: CreatedProtocol,
) {
  return {
    sequentialProcedure: String(sequence),
    procedureCode: typeTherapy?.value ?? '',
    type: 'P',
    statisticsGroup: '',
    quantity: '1',
    serviceDate: dayFirst(date),
    startTime: '',
    endTime: '',
    serviceTypeCode: '',
    procedureInformationValue: sentAmount(amount),
    reimbursement: '',
    procedurePrincipal: '',
    procedureAmount: sentAmount(amount),
    access: '',
    protocolDetail: Object.fromEntries(Object.entries(created).map(([name, value]) => [name, String(value)])),
    specialty: { code: specialty?.value.specialtyCode ?? '', specialPercentage: '' },
    coparticipation: { franchiseAmount: '', amount: '', discount: '' },
    service: { emergency: '', statusUti: '' },
  };
}

const stored = object({ content: object({ sequentialProcedure: optional(integer), procedureCode: optional(code) }) });

/** The numbers under which a session is stored: those that it was sent with, unless the answer tells others. */
export function storedIn(body: unknown, { sequence, procedureCode }: SessionKey): SessionKey {
  try {
    const { content } = stored.read(body, 'session');
    return {
      sequence: content.sequentialProcedure ?? sequence,
      procedureCode: String(content.procedureCode ?? procedureCode),
    };
  } catch {
    return { sequence, procedureCode };
  }
}

/**
 * The requests about the sessions of a therapy, each of which is sent by itself. If one gets no answer, nobody knows what
 * the back end holds: before the protocol is finished it gets the sessions that the page shows.
 */
export function useSessionRequests() {
  const { now, takeSessionNumber, sendAnewLater } = useRequestOperations();
  const showError = useUnexpectedErrorModalReimbursement();
  const service = reimbursementService();
  const created = () => currentReceipt(now()).created as CreatedProtocol;

  /** Returns whether the change was saved. If not, the member reads it. */
  const judge = (answer: HttpResponse) => {
    const isDone = answer.statusCode === 200;
    if (!isDone && !isRefusal(answer)) sendAnewLater();
    if (!isDone) showError();
    return isDone;
  };
  /** What was deleted without an answer is unknown to the back end by the next try. */
  const judgeRemoval = (answer: HttpResponse) =>
    judge(isRefusal(answer) && !currentReceipt(now()).holder ? { statusCode: 200 } : answer);

  return {
    remove: async ({ procedureCode, sequence }: SessionKey) => {
      const { protocolCode, requestCode } = created();
      const of = { protocolCode, requestCode, procedureCode, sequentialProcedure: sequence };
      return judgeRemoval(await service.deleteSessionProcedureTherapy(of));
    },
    /** Deletes all sessions of a therapy at once. */
    removeAll: async ([first]: readonly TherapySession[]) => {
      const { protocolCode, requestCode } = created();
      const of = { protocolCode, requestCode, procedureCode: first?.procedureCode ?? '' };
      return judgeRemoval(await service.deleteFullProcedureTherapy(of));
    },
    /** Adds the session that the member has entered. Returns the numbers under which it is stored. */
    create: async (therapy: TherapyFormValues) => {
      const sequence = now().nextSession;
      const answer = await service.postProcedureTherapy(
        sessionBody(therapy, { ...therapy.sessionFields, sequence }, created()),
      );
      const given = storedIn(answer.body, { sequence, procedureCode: therapy.typeTherapy?.value ?? '' });
      // Without an answer, too, a session may be stored under its number.
      if (!isRefusal(answer)) takeSessionNumber(given.sequence);
      return judge(answer) ? given : undefined;
    },
    update: async (therapy: TherapyFormValues, session: Session) =>
      judge(await service.putProcedureTherapy(sessionBody(therapy, session, created()))),
  };
}
