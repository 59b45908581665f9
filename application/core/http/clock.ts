const MINUTE = 60_000;

/** How many milliseconds this phone's clock is behind that of the back end. */
let behind = 0;

/**
 * Learns the back end's time from the date in the header of an answer. Answers to reads don't count: the phone may have
 * kept them, and their date is older.
 */
export function followClock(method = 'get', date?: unknown): void {
  const difference = typeof date === 'string' ? Date.parse(date) - Date.now() : NaN;
  if (method.toLowerCase() === 'get' || Number.isNaN(difference)) return;
  // A difference of less than a minute is the time that the answer took.
  behind = Math.abs(difference) < MINUTE ? 0 : difference;
}

/**
 * The present time by the back end's clock. Use it for what begins or ends for the member and the back end at the same
 * moment, since some phones' clocks are set by hand.
 */
export const sharedNow = (): number => Date.now() + behind;
