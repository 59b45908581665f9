let last = 0;

/**
 * A new id: the time in milliseconds, or the last id plus one if that is not higher. So ids always rise and never
 * repeat.
 */
export function newId(): number {
  last = Math.max(last + 1, Date.now());
  return last;
}

/** Makes new ids higher than the highest one that is stored, even if the phone's clock has been put back since. */
export function startIdsAfter(id: number): void {
  last = Math.max(last, id);
}
