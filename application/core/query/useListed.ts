import { useState } from 'react';

/** What a list says of a record whose details are open. */
interface Listed<T> {
  /** As the list has it now; what it no longer holds, as it had it last. */
  record: T;
  /** The list held it, and holds it no longer. */
  isGone: boolean;
}

/**
 * Follows a record through the renewals of its list. `provesGone` says whether the list would hold it if it were still there:
 * else it takes nothing away, and gives nothing back.
 */
export function useListed<T>(
  given: T,
  list: readonly T[],
  isSame: (one: T, other: T) => boolean,
  provesGone: (missing: T) => boolean,
): Listed<T> {
  const listed = list.find((one) => isSame(one, given));
  const [latest, setLatest] = useState(listed);
  if (listed !== undefined && listed !== latest) setLatest(listed);
  // The screen may have been given another record since.
  const last = latest !== undefined && isSame(latest, given) ? latest : undefined;
  const [wasGone, setWasGone] = useState(false);
  const isGone = listed === undefined && last !== undefined && (wasGone || provesGone(last));
  if (isGone !== wasGone) setWasGone(isGone);
  return { record: listed ?? last ?? given, isGone };
}
