import { flag, list, object, optional } from '@/core/fields';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';
import { loadUpcoming, tellFailure, type ScheduleItem } from '@/features/schedules';

import { getMostPriorityBill, pendingBill, toObligation, type Obligation } from './bills';

/** What the home, the notifications and today's urgent care know of the member. */
export interface HomeDetailsRecord {
  /** Appointments of all kinds, the next one first. */
  schedules: ScheduleItem[];
  /** The most urgent pending bill. */
  obligation?: Obligation;
  /** The member has referrals to follow. */
  flMeusEncaminhamentos?: boolean;
}

/** What the home endpoint tells besides the appointments. */
const homeAnswer = object({
  obrigacoesPendentes: list(pendingBill),
  flMeusEncaminhamentos: optional(flag),
});

/** Loads the record. After a failure there is none: whoever shows it says so, and only an ended session is told over all. */
export async function getHomeDetails(): Promise<HomeDetailsRecord | undefined> {
  const isSamePerson = person.hold();
  try {
    const answer = await loadUpcoming();
    // The member signed off or chose somebody else meanwhile: nobody waits for this any more. That the session ran out is told.
    if (!isSamePerson() && answer.statusCode !== HttpStatusCode.unauthorized) return undefined;
    if (!answer.home) {
      if (answer.statusCode === HttpStatusCode.unauthorized) await tellFailure(answer);
      return undefined;
    }
    const { obrigacoesPendentes, flMeusEncaminhamentos } = homeAnswer.read(answer.home.body, 'home');
    return {
      schedules: answer.home.schedules,
      obligation: getMostPriorityBill(obrigacoesPendentes.map(toObligation)),
      flMeusEncaminhamentos,
    };
  } catch (error) {
    SendError(error);
    throw error;
  }
}
