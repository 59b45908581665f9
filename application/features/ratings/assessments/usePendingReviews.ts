import { useQuery } from '@tanstack/react-query';

import { readAnswer, type HttpResponse } from '@/core/http';
import { tellChange, withinTenSeconds } from '@/core/query';
import { useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import {
  AssessmentRequestEnum,
  fiveStarsService,
  pendingAssessments,
  type PendingAssessment,
} from './FiveStarsServiceHttp';

const LIST = AssessmentRequestEnum.GET_PENDING_REVIEWS_FIVE_STARS;

export const identity = ({ keys }: PendingAssessment) => [keys.cdatendimento, keys.cdusuario, keys.tipo].join('-');

async function listReviews(): Promise<PendingAssessment[]> {
  return readAnswer(await fiveStarsService().getStars(), pendingAssessments, 'assessments')?.items ?? [];
}

/** Sends what the member says about an attendance. Fails while the back end still waits for it. */
export async function settle(review: PendingAssessment, send: () => Promise<HttpResponse>): Promise<void> {
  const { statusCode } = await send();
  if (statusCode !== HttpStatusCode.ok) {
    // Its answer may have got lost on the way.
    const left = await withinTenSeconds(listReviews()).catch(() => [review]);
    if (left.some((one) => identity(one) === identity(review))) throw new Error(`Answered with ${statusCode}.`);
  }
  // Without this, the home would lead the member to the settled attendance again.
  void tellChange([AssessmentRequestEnum.GET_PENDING_REVIEWS_HOME]);
}

interface Options {
  /** What is known already; it counts until a good answer comes. */
  known?: PendingAssessment[];
  /** For screens that only ask for a new list. */
  enabled?: boolean;
}

/** The attendances to rate, one list for the screens that rate them, for as long as one of them is open. */
export function usePendingReviews({ known, enabled = true }: Options = {}) {
  const { selectedBeneficiary } = useAuth();
  return useQuery({
    queryKey: [LIST, selectedBeneficiary?.cdUsuarioC],
    queryFn: listReviews,
    initialData: known,
    initialDataUpdatedAt: 0,
    enabled,
    gcTime: 0,
    // A new list would take away the card that the member is looking at.
    refetchOnWindowFocus: false,
  });
}

/** The member has settled this one, whether or not the next list comes. */
export function dropReview(settled: PendingAssessment): void {
  void tellChange<PendingAssessment[]>([LIST], (items) =>
    items?.filter((item) => identity(item) !== identity(settled)),
  );
}

/** The back end lists an attendance twice now and then. */
export function withoutTwins(items: PendingAssessment[]): PendingAssessment[] {
  const seen = new Set<string>();
  return items.filter((item) => !seen.has(identity(item)) && seen.add(identity(item)));
}
