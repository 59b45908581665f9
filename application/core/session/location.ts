import { firstAccessStates, getRealm } from '@/core/database';
import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';

import { changeSession } from './store';
import type { InfoLocation } from './types';

export async function getInfoLocation(): Promise<void> {
  try {
    changeSession({ infoLocation: (await getRealm()).first('Location') });
  } catch (error) {
    SendError(error);
  }
}

export async function handleSaveLocation(location?: InfoLocation, isFirstAccess = false): Promise<void> {
  if (!location) return showUnexpectedError();
  const { city, state, uf } = location;
  try {
    await (
      await getRealm()
    ).write((writer) => {
      writer.save('Location', { city, state, uf });
      if (isFirstAccess) writer.create('FirstAccess', { firstAccess: firstAccessStates.DONE });
    });
    changeSession({ infoLocation: { city, state, uf } });
  } catch (error) {
    SendError(error);
    showUnexpectedError();
  }
}
