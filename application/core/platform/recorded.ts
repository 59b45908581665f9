// A browser has none of the phone's services, and a build without their settings has no reports. What they would have
// been asked is written down here, for journeys to read.

export interface Recorded {
  service: 'analytics' | 'calendar' | 'crashReports' | 'files' | 'links';
  name: string;
  details?: unknown;
}

declare global {
  var __recorded: Recorded[] | undefined;
}

export function record(service: Recorded['service'], name: string, details?: unknown) {
  globalThis.__recorded ??= [];
  globalThis.__recorded.push({ service, name, details });
}
