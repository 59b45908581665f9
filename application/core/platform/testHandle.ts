/** What browser journeys may use of the app; on phones there is nobody to use it. */
export function offerToJourneys(_handle: Record<string, unknown>): void {}
