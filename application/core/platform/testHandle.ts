/**
 * Gives journeys access to the app, as `app` in the browser's page and on the stand-in for a phone. On real phones
 * nobody can reach it.
 */
export function offerToJourneys(handle: Record<string, unknown>): void {
  (globalThis as unknown as { app?: Record<string, unknown> }).app = handle;
}
