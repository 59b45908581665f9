/** What journeys may use of the app: `app` in a browser's page, and on the stand-in for a phone. Nobody else reaches it there. */
export function offerToJourneys(handle: Record<string, unknown>): void {
  (globalThis as unknown as { app?: Record<string, unknown> }).app = handle;
}
