import { firstAccessStates, getRealm } from '@/core/database';

import { changeSession } from './store';

export async function getFirstAccess(): Promise<void> {
  changeSession({ infoFirstAccess: (await getRealm()).objects('FirstAccess') });
}

/**
 * Called when the member has chosen a plan and a beneficiary for the first time. From then on the app starts on its
 * tabs.
 */
export async function finishFirstAccess(): Promise<void> {
  await (await getRealm()).write((writer) => writer.save('FirstAccess', { firstAccess: firstAccessStates.DONE }));
  await getFirstAccess();
}
