import { useState } from 'react';

/** What a list says of a record whose details are open. */
interface Listed<T> {
  /** As the list has it now; what it no longer holds, as it had it last. */
  record: T;
  /** The list held it, and holds it no longer. */
  isGone: boolean;
}

/** Follows a record through the renewals of its list. One that is not `isWhole` takes nothing away. */
export function useListed<T>(
  given: T,
  list: readonly T[],
  isSame: (one: T, other: T) => boolean,
  isWhole: boolean,
): Listed<T> {
  const listed = list.find((one) => isSame(one, given));
  const [latest, setLatest] = useState(listed);
  if (listed !== undefined && listed !== latest) setLatest(listed);
  // The screen may have been given another record since.
  const last = latest !== undefined && isSame(latest, given) ? latest : undefined;
  return { record: listed ?? last ?? given, isGone: isWhole && listed === undefined && last !== undefined };
}
