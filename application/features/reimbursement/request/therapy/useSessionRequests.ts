import { code, integer, object, optional } from '@/core/fields';
import { isRefusal, type HttpResponse } from '@/core/http';
import { dayFirst } from '@/core/utils';

import { reimbursementService } from '../../kit/ReimbursementService';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { sentAmount } from '../receipt/amounts';
import type { CreatedProtocol } from '../../kit/createdProtocol';
import { currentReceipt, useRequestOperations } from '../store';
import {
  activeOf,
  isSession,
  type SessionKey,
  type TherapyFormValues,
  type TherapySession,
  type UnsureSession,
} from './records';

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
 * The requests about the sessions of a therapy, each of which is sent by itself. If no answer comes, nobody knows what
 * the back end has stored, and `settle` tries to find out before the next change.
 */
export function useSessionRequests() {
  const { now, takeSessionNumber, markUnsure, keepHolder } = useRequestOperations();
  const showError = useUnexpectedErrorModalReimbursement();
  const service = reimbursementService();
  const created = () => currentReceipt(now()).created as CreatedProtocol;

  /** The receipt is sent anew before the protocol is finished, with the sessions that the page shows. */
  const sendAnewLater = () => keepHolder(currentReceipt(now()), undefined);

  /** Returns whether the change was saved. If not, the member reads it. */
  const judge = (answer: HttpResponse, touched: readonly UnsureSession[]) => {
    const isDone = answer.statusCode === 200;
    // Any other answer than a refusal or a proper success proves nothing.
    if (!isRefusal(answer)) markUnsure(touched, !isDone);
    if (!isDone) showError();
    return isDone;
  };
  const judgeRemoval = (answer: HttpResponse, sessions: readonly SessionKey[]) => {
    const isGone = isRefusal(answer) && now().unsure.some((one) => one.mayBeGone && sessions.some(isSession(one)));
    const touched = sessions.map(({ procedureCode, sequence }) => ({ procedureCode, sequence, mayBeGone: true }));
    return judge(isGone ? { statusCode: 200 } : answer, touched);
  };

  const put = (therapy: TherapyFormValues, session: Session) =>
    service.putProcedureTherapy(sessionBody(therapy, session, created()));
  const remove = ({ procedureCode, sequence }: SessionKey) => {
    const { protocolCode, requestCode } = created();
    const of = { protocolCode, requestCode, procedureCode, sequentialProcedure: sequence };
    return service.deleteSessionProcedureTherapy(of);
  };
  return {
    remove: async (session: SessionKey) => judgeRemoval(await remove(session), [session]),
    /** Deletes all sessions of a therapy at once. */
    removeAll: async (sessions: readonly TherapySession[]) => {
      const { protocolCode, requestCode } = created();
      const procedureCode = sessions[0]?.procedureCode ?? '';
      const lost = now().unsure.filter((one) => one.procedureCode === procedureCode);
      const answer = await service.deleteFullProcedureTherapy({ protocolCode, requestCode, procedureCode });
      const isGone = judgeRemoval(answer, [...activeOf(sessions), ...lost]);
      if (!isGone) sendAnewLater();
      return isGone;
    },
    /**
     * Sends or deletes all sessions whose answer got lost, so that the back end has them as the page shows them. What
     * fails once more is left for the next time. Returns the sessions, with those marked as deleted that the back end
     * doesn't know any more.
     */
    settle: async (therapy: TherapyFormValues): Promise<TherapySession[]> => {
      let { sessions } = therapy;
      const elsewhere = activeOf(now().therapies).flatMap(({ formData }) => activeOf(formData.sessions));
      for (const unsure of now().unsure) {
        const shown = activeOf(sessions).find(isSession(unsure));
        if (!shown && elsewhere.some(isSession(unsure))) continue;
        const answer = await (shown ? put(therapy, shown) : remove(unsure));
        const isRefused = isRefusal(answer);
        if (isRefused || answer.statusCode === 200) markUnsure([unsure], false);
        else sendAnewLater();
        if (isRefused && unsure.mayBeGone)
          sessions = sessions.map((one) => (one === shown ? { ...one, deleted: true, editing: undefined } : one));
      }
      return sessions;
    },
    /** Adds the session that the member has entered. Returns the numbers under which it is stored. */
    create: async (therapy: TherapyFormValues) => {
      const sequence = now().nextSession;
      const procedureCode = therapy.typeTherapy?.value ?? '';
      const answer = await service.postProcedureTherapy(
        sessionBody(therapy, { ...therapy.sessionFields, sequence }, created()),
      );
      if (!judge(answer, [{ procedureCode, sequence }])) return undefined;
      const given = storedIn(answer.body, { sequence, procedureCode });
      takeSessionNumber(given.sequence);
      return given;
    },
    update: async (therapy: TherapyFormValues, session: Session & SessionKey) =>
      judge(await put(therapy, session), [session]),
  };
}
