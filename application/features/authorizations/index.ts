import { showUnexpectedError } from '@/core/feedback';

import type { RequestOrigin } from './request/start';

/** Loaded together with the screens, when it is first needed. */
const loadArea = () => import('./navigation');

/** Begins a request for an authorization from anywhere. */
export async function startRequest(from: RequestOrigin): Promise<void> {
  try {
    await (await loadArea()).startRequest(from);
  } catch {
    showUnexpectedError();
  }
}
