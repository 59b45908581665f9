/**
 * Tells an ad service that its ad appeared or was pressed. Outside the operator's back end: no key and no token goes
 * along, and nothing waits for it.
 */
export function sendBeacon(url?: string): void {
  if (url) fetch(url, { method: 'POST' }).catch(() => undefined);
}
