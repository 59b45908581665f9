const MINUTE = 60_000;

/** How far this phone's clock is behind the back end's. */
let behind = 0;

/**
 * Learns the back end's time from the date of an answer, which every engine reads. Those to reads may have been kept by
 * the phone, and say when that was.
 */
export function followClock(method = 'get', date?: unknown): void {
  const difference = typeof date === 'string' ? Date.parse(date) - Date.now() : NaN;
  if (method.toLowerCase() === 'get' || Number.isNaN(difference)) return;
  // The answer was on its way for a moment.
  behind = Math.abs(difference) < MINUTE ? 0 : difference;
}

/** Now, also on a phone whose clock was set by hand: for what begins or ends for the back end at the same moment. */
export const sharedNow = (): number => Date.now() + behind;
