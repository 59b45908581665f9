import { showUnexpectedError } from '@/core/feedback';
import { refusalIn, type HttpResponse } from '@/core/http';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { holdPlace } from '@/navigation/place';

/** A request that brought no answer to go on with. Whoever asked says so and offers another try. */
export class BookingRequestError extends Error {
  constructor(readonly statusCode: number) {
    super(`The booking's back end answered ${statusCode}.`);
  }
}

type Reading<Result> = (answer: HttpResponse) => Result;

function fail({ statusCode }: HttpResponse): never {
  throw new BookingRequestError(statusCode);
}
/** The screen alone tells of the failure. */
export const quietly: Reading<never> = fail;
function withDialog(answer: HttpResponse): never {
  showUnexpectedError();
  return fail(answer);
}

/**
 * What each status means; those without an entry fail, with the app-wide dialog where `other` says nothing else and the
 * member has not moved on.
 */
export interface Statuses<Result> {
  [status: number]: Reading<Result>;
  other?: Reading<Result>;
}

interface Wishes {
  signal?: AbortSignal;
  /** Told of a failure that concerns the member: not of what was aborted, or asked for somebody else. */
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
    // A refusal also comes with a good status.
    const reading = answer.statusCode === 200 && refusalIn(answer.body) ? undefined : statuses[answer.statusCode];
    return (reading ?? statuses.other ?? (isHere() ? withDialog : fail))(answer);
  } catch (error) {
    onFailed?.();
    if (error instanceof BookingRequestError) throw error;
    // A good answer that cannot be read.
    SendError(error);
    return fail(answer);
  }
}

/** For questions on the side: a failure counts as "nothing known". */
export const aside = <Result>(asked: Promise<Result>): Promise<Result | undefined> => asked.catch(() => undefined);
