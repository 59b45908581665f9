import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';
import { loadUpcoming, tellFailure, type HomeAppointmentsBody, type ScheduleItem } from '@/features/schedules';

import { getMostPriorityBill, toObligation, type Obligation, type PendingBill } from './bills';

/** What the home, the notifications and today's urgent care know of the member. */
export interface HomeDetailsRecord {
  /** Appointments of all kinds, the next one first. */
  schedules: ScheduleItem[];
  /** The most urgent pending bill. */
  obligation?: Obligation;
  /** The member has referrals to follow. */
  flMeusEncaminhamentos?: boolean;
}

interface HomeDetailsBody extends HomeAppointmentsBody {
  obrigacoesPendentes: PendingBill[];
  flMeusEncaminhamentos?: boolean;
}

/** Loads the record. After a failure, which the member is told of, there is none. */
export async function getHomeDetails(): Promise<HomeDetailsRecord | undefined> {
  const isSamePerson = person.hold();
  try {
    const answer = await loadUpcoming<HomeDetailsBody>();
    // The member signed off or chose somebody else meanwhile: nobody waits for this any more. That the session ran out is told.
    if (!isSamePerson() && answer.statusCode !== HttpStatusCode.unauthorized) return undefined;
    if (!answer.home) {
      await tellFailure(answer);
      return undefined;
    }
    const { body, schedules } = answer.home;
    return {
      schedules,
      obligation: getMostPriorityBill(body.obrigacoesPendentes.map(toObligation)),
      flMeusEncaminhamentos: body.flMeusEncaminhamentos,
    };
  } catch (error) {
    SendError(error);
    throw error;
  }
}
