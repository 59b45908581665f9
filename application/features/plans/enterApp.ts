import { SendError } from '@/core/reporting';
import { finishFirstAccess } from '@/core/session';
import { deepLinking } from '@/navigation/deepLinking';
import { replaceWith } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

/** Plan and beneficiary are chosen: the tabs take the place of the choice, and an address that waited for them opens. */
export async function enterApp(): Promise<void> {
  await finishFirstAccess().catch(SendError);
  replaceWith(Navigators.START_NAVIGATOR);
  await deepLinking.onOpenDeepLinkingUrl();
}
