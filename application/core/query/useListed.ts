import { useState } from 'react';

/** What a list says about one of its records, whose details are open. */
interface Listed<T> {
  /** The record as the list has it now. If the list no longer has it, the last version that the list had. */
  record: T;
  /** The list had the record and has lost it, and `provesGone` confirms that the record no longer exists. */
  isGone: boolean;
}

/**
 * Keeps open details up to date: whenever their list is loaded again, they show the record as the list has it now.
 * `provesGone` tells whether a record that is missing from the list no longer exists. If it may only be hidden, by a
 * filter or a switch, the details stay as they are.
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
  // The screen may have been given another record since then.
  const last = latest !== undefined && isSame(latest, given) ? latest : undefined;
  const [wasGone, setWasGone] = useState(false);
  const isGone = listed === undefined && last !== undefined && (wasGone || provesGone(last));
  if (isGone !== wasGone) setWasGone(isGone);
  return { record: listed ?? last ?? given, isGone };
}
