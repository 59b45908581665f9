import { useState } from 'react';

import { code, integer, object, optional } from '@/core/fields';
import { failureOf, type HttpResponse } from '@/core/http';
import { formatDateStringBR } from '@/core/utils';

import { reimbursementService } from '../../kit/ReimbursementService';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { sentAmount } from '../receipt/amounts';
import type { CreatedProtocol } from '../../kit/createdProtocol';
import { currentReceipt, useRequestOperations } from '../store';
import type { TherapyFormValues } from './records';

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
    serviceDate: formatDateStringBR(date),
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

function storedIn(body: unknown) {
  try {
    return stored.read(body, 'session').content;
  } catch {
    return {};
  }
}

/**
 * Sessions are sent one by one. Where no answer came, nobody knows what the back end holds: such a session is removed before
 * anything else is sent, and one that is refused as unknown at the second try is gone.
 */
export function useSessionRequests() {
  const { now, takeSessionNumber } = useRequestOperations();
  const showError = useUnexpectedErrorModalReimbursement();
  const [unsure] = useState(() => new Map<string, { procedureCode: string; sequence?: number }>());
  const keyOf = (procedureCode: string, sequence?: number) => `${procedureCode}/${sequence}`;
  const service = reimbursementService();
  const created = () => currentReceipt(now()).created as CreatedProtocol;

  /** Whether it went well; tells the member otherwise. */
  const judge = (answer: HttpResponse, procedureCode: string, sequence?: number) => {
    const key = keyOf(procedureCode, sequence);
    if (failureOf(answer) === 'noAnswer') unsure.set(key, { procedureCode, sequence });
    else unsure.delete(key);
    if (answer.statusCode !== 200) showError();
    return answer.statusCode === 200;
  };
  /** One session, or without a number the whole therapy. */
  const remove = async (procedureCode: string, sequence?: number) => {
    const { protocolCode, requestCode } = created();
    const of = { protocolCode, requestCode, procedureCode };
    const answer = await (sequence === undefined
      ? service.deleteFullProcedureTherapy(of)
      : service.deleteSessionProcedureTherapy({ ...of, sequentialProcedure: sequence }));
    const isGone =
      ['refused', 'notFound'].includes(failureOf(answer) ?? '') && unsure.has(keyOf(procedureCode, sequence));
    return judge(isGone ? { statusCode: 200 } : answer, procedureCode, sequence);
  };
  return {
    remove,
    /** Removes what may have been stored without the app's knowledge. */
    settle: async (known: readonly { procedureCode: string; sequence: number }[]) => {
      const keys = new Set(known.map((one) => keyOf(one.procedureCode, one.sequence)));
      for (const [key, { procedureCode, sequence }] of [...unsure]) {
        if (sequence !== undefined && !keys.has(key) && !(await remove(procedureCode, sequence))) return false;
      }
      return true;
    },
    /** The numbers under which it is stored. */
    create: async (therapy: TherapyFormValues) => {
      const sequence = now().nextSession;
      const procedureCode = therapy.typeTherapy?.value ?? '';
      const answer = await service.postProcedureTherapy(
        sessionBody(therapy, { ...therapy.sessionFields, sequence }, created()),
      );
      if (!judge(answer, procedureCode, sequence)) return undefined;
      const numbers = storedIn(answer.body);
      const given = {
        sequence: numbers.sequentialProcedure ?? sequence,
        procedureCode: String(numbers.procedureCode ?? procedureCode),
      };
      takeSessionNumber(given.sequence);
      return given;
    },
    update: async (therapy: TherapyFormValues, session: Session & { procedureCode: string }) =>
      judge(
        await service.putProcedureTherapy(sessionBody(therapy, session, created())),
        session.procedureCode,
        session.sequence,
      ),
    isUnsure: (procedureCode: string, sequence: number) => unsure.has(keyOf(procedureCode, sequence)),
  };
}
