const MINUTE = 60_000;

/** How many milliseconds this phone's clock is behind that of the back end. */
let behind = 0;

/**
 * Learns the back end's time from the date in the header of an answer. An answer to a read may be an old one that the
 * phone has kept, so its date proves no difference. But if it is the phone's own time, the clocks agree: then somebody
 * has corrected the phone's clock while the app was running, and the former difference no longer holds.
 */
export function followClock(method = 'get', date?: unknown): void {
  const difference = typeof date === 'string' ? Date.parse(date) - Date.now() : NaN;
  // A difference of less than a minute is the time that the answer took.
  if (Math.abs(difference) < MINUTE) behind = 0;
  else if (method.toLowerCase() !== 'get' && !Number.isNaN(difference)) behind = difference;
}

/**
 * The present time by the back end's clock. Use it for what begins or ends for the member and the back end at the same
 * moment, since some phones' clocks are set by hand.
 */
export const sharedNow = (): number => Date.now() + behind;
