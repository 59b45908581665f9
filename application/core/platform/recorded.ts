// What the phone's services would have been asked. Browsers don't have these services, so it is written down here, and
// journeys can read it.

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
