/** What browser journeys may use of the app, as `app` in the page. */
export function offerToJourneys(handle: Record<string, unknown>): void {
  (globalThis as unknown as { app?: Record<string, unknown> }).app = handle;
}
