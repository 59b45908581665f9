import type { EventParams } from './analytics';
import { record } from './recorded';

export type { EventParams };

export async function logEvent(name: string, params?: EventParams): Promise<void> {
  record('analytics', name, params);
}
