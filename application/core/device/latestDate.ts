import { sharedNow } from '@/core/http';

/** Minutes by which the back end's clock is behind Greenwich. */
const BACK_END = 180;

/**
 * The present time, by the phone's zone or by the back end's where that is ahead. Lists that reach up to today end with
 * it: in the west of Brazil, what a member asks for in the evening has the next day's date.
 */
export function latestDate(now = new Date(sharedNow())): Date {
  const ahead = Math.max(0, now.getTimezoneOffset() - BACK_END);
  return new Date(now.getTime() + ahead * 60_000);
}
