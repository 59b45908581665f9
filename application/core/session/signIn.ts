import { getRealm } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { dismissMessages } from '@/core/platform/push';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig, saveLoginToken } from '@/core/storage';

import { endSession } from './signOff';
import { changeSession } from './store';
import { readTokenOwner } from './tokenPayload';

const { locationRecently, requestedLocation, userCard } = FlowStorageConfig;
const keysOfOther = [locationRecently.paths.key, requestedLocation.paths.key, userCard.paths.key];

/**
 * Stores the login token after a sign-in with a password. Everything that is stored about the former member goes in the
 * same step, because this may be somebody else. The member counts as signed in once `changeTokenState` is called.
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
  // Nobody else may see the former member's card and messages, or where they looked for care.
  if (isOther) {
    dismissMessages().catch(SendError);
    await keyValue.multiRemove(keysOfOther).catch(SendError);
    changeSession({ infoLocation: undefined });
  }
  endSession();
  changeSession({ infoFirstAccess: [] });
}
