import { showUnexpectedError } from '@/core/feedback';
import { hasOnlyReason, type HttpResponse } from '@/core/http';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { holdPlace } from '@/navigation/place';

/**
 * The back end gave no answer with which the booking can go on. Whoever catches this has to say so and offer another
 * try.
 */
export class BookingRequestError extends Error {
  constructor(readonly statusCode: number) {
    super(`The booking's back end answered ${statusCode}.`);
  }
}

type Reading<Result> = (answer: HttpResponse) => Result;

function fail({ statusCode }: HttpResponse): never {
  throw new BookingRequestError(statusCode);
}
/** For `other`: fails without the app's error dialog, because the screen itself tells the member. */
export const quietly: Reading<never> = fail;
function withDialog(answer: HttpResponse): never {
  showUnexpectedError();
  return fail(answer);
}

/**
 * How to read the answer for each status. For all other statuses `other` decides. Without `other` the request fails,
 * and the app's error dialog opens if the member is still in the same place.
 */
export interface Statuses<Result> {
  [status: number]: Reading<Result>;
  other?: Reading<Result>;
}

interface Wishes {
  signal?: AbortSignal;
  /** Called if the request fails. Not called if it was aborted, or if another person has been chosen meanwhile. */
  onFailed?: () => void;
}

export async function ask<Result>(
  request: Promise<HttpResponse>,
  statuses: Statuses<Result>,
  { signal, onFailed }: Wishes = {},
): Promise<Result> {
  const isSamePerson = person.hold();
  const isHere = holdPlace();
  const answer = await request;
  if (signal?.aborted || !isSamePerson()) return fail({ statusCode: 0 });
  try {
    // The back end may also refuse with status 200.
    const reading = answer.statusCode === 200 && hasOnlyReason(answer.body) ? undefined : statuses[answer.statusCode];
    return (reading ?? statuses.other ?? (isHere() ? withDialog : fail))(answer);
  } catch (error) {
    // A 200 without the body that is needed says the same as a 204.
    if (answer.statusCode === 200 && !answer.body && statuses[204]) return statuses[204](answer);
    onFailed?.();
    if (error instanceof BookingRequestError) throw error;
    // The status was good, but the answer can't be read.
    SendError(error);
    return fail(answer);
  }
}
