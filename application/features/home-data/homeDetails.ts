import { flag, shownAsOne, object, optional } from '@/core/fields';
import { showUnexpectedError } from '@/core/feedback';
import { ToldFailure } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';
import { loadUpcoming, tellFailure, type ScheduleItem } from '@/features/schedules';
import { Navigators } from '@/navigation/names';
import { areaAt } from '@/navigation/place';

import { getMostPriorityBill, pendingBills, toObligation, type Obligation } from './bills';

/** What the home, the notifications and today's urgent care know of the member. */
export interface HomeDetailsRecord {
  /** Appointments of all kinds, the next one first. */
  schedules: ScheduleItem[];
  /** Appointments of at least one kind could not be read. */
  areSchedulesMissing?: boolean;
  /** A toggle hides the surgeries. So a surgery that is missing here may still take place. */
  areSurgeriesHidden?: boolean;
  /** The most urgent pending bill. */
  obligation?: Obligation;
  /** The bills could not be read: nobody knows whether there is one. */
  isBillMissing?: boolean;
  /** The member has referrals to follow. */
  flMeusEncaminhamentos?: boolean;
}

/** What the home endpoint tells besides the appointments. */
const homeBills = shownAsOne({ obrigacoesPendentes: pendingBills });
const homeFlags = object({ flMeusEncaminhamentos: optional(flag) });

/** Other screens that read the record say themselves what it means for them. */
function tellAtHome(): void {
  if (areaAt() === Navigators.START_NAVIGATOR) showUnexpectedError();
}

/**
 * Loads the record. Nothing comes where the session has ended, which the member is told of, or belongs to somebody else by
 * now.
 */
export async function getHomeDetails(): Promise<HomeDetailsRecord | undefined> {
  const isSamePerson = person.hold();
  try {
    const answer = await loadUpcoming();
    // The member signed off or chose somebody else meanwhile: nobody waits for this any more. That the session ran out is told.
    if (!isSamePerson() && answer.statusCode !== HttpStatusCode.unauthorized) return undefined;
    if (!answer.home) {
      if (answer.statusCode !== HttpStatusCode.unauthorized)
        throw new ToldFailure(`Home: ${answer.statusCode}`, tellAtHome);
      await tellFailure(answer);
      return undefined;
    }
    const { body, schedules, isWhole, withSurgeries } = answer.home;
    const bills = homeBills.read(body, 'home');
    if (!isWhole && !bills.isWhole && schedules.length === 0)
      throw new Error('The home holds nothing that can be read.');
    return {
      schedules,
      areSchedulesMissing: !isWhole,
      areSurgeriesHidden: !withSurgeries,
      obligation: getMostPriorityBill(bills.obrigacoesPendentes.map(toObligation)),
      isBillMissing: !bills.isWhole,
      ...homeFlags.read(body, 'home'),
    };
  } catch (error) {
    SendError(error);
    throw error;
  }
}
