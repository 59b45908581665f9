import { getRealm } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig, saveLoginToken } from '@/core/storage';

import { endSession } from './signOff';
import { changeSession } from './store';
import { readTokenOwner } from './tokenPayload';

const { locationRecently, requestedLocation, userCard } = FlowStorageConfig;
const keysOfOther = [locationRecently.paths.key, requestedLocation.paths.key, userCard.paths.key];

/**
 * Stores the login token of a sign-in that does not resume the stored choice. Everything stored about the member before,
 * who may be somebody else, goes in the same step. The member counts as signed in from `changeTokenState` on.
 */
export async function storeFreshSignIn(loginToken: string): Promise<void> {
  const owner = readTokenOwner(loginToken);
  const realm = await getRealm();
  const isOther = realm.first('AccountData')?.cdPessoa !== owner.cdPessoa;
  await realm.write((writer) => {
    writer.deleteAll('Beneficiary', 'BeneficiarySchedule', 'FirstAccess', 'Plan', 'userCardOffline');
    writer.deleteAll('TypeMenu', 'BeneficiaryDetail', 'RateApp');
    if (isOther) writer.deleteAll('Location');
    saveLoginToken(writer, loginToken);
    writer.save('FingerPrint', { FingerPrint: false });
    writer.save('AccountData', { id: 1, ...owner });
  });
  // Somebody's card, and where they looked for care, are nobody else's business.
  if (isOther) {
    await keyValue.multiRemove(keysOfOther).catch(SendError);
    changeSession({ infoLocation: undefined });
  }
  endSession();
  changeSession({ infoFirstAccess: [] });
}
