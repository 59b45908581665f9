import { showUnexpectedError } from '@/core/feedback';
import { canOpen } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import type { RequestOrigin } from './request/start';

/** Its code comes with the area's own. */
const loadArea = () => import('./navigation');

export const canRequestAuthorization = () => canOpen(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR);

/** Begins a request for an authorization from anywhere. */
export async function startRequest(from: RequestOrigin): Promise<void> {
  try {
    await (await loadArea()).startRequest(from);
  } catch {
    showUnexpectedError();
  }
}
