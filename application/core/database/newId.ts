let last = 0;

/** The time in milliseconds, or one more than the id before: ids rise and never repeat, however quickly they are asked for. */
export function newId(): number {
  last = Math.max(last + 1, Date.now());
  return last;
}

/** Ids from a run before this one count too, even when the phone's clock was put back since. */
export function startIdsAfter(id: number): void {
  last = Math.max(last, id);
}
