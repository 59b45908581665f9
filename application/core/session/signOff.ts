import { getRealm } from '@/core/database';
import { refreshTokens } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import { forgetMemberData } from '@/core/query';
import { SendError, setReportUser } from '@/core/reporting';
import { deleteTokens, FlowStorage, FlowStorageConfig, readToken, TypeToken } from '@/core/storage';

import { outside } from './outside';
import { changeSession, resetAuthStates, session } from './store';
import { account, choice, person } from './turns';

const { ratingFiveStars, fingerPrint, userCard, firstAccess } = FlowStorageConfig;
const keysOfMember = [
  ratingFiveStars.paths.status,
  fingerPrint.paths.showAlert,
  userCard.paths.key,
  ...Object.values(firstAccess.paths),
];

/** Removes the member from the session, the cache and the screens. */
export function endSession(): void {
  account.next();
  person.next();
  choice.next();
  resetAuthStates();
  outside.setTheme();
  forgetMemberData().catch(SendError);
  setReportUser({ name: '', cdUsuario: '', cdPessoa: '', plan: '' }).catch(SendError);
}

/** Removes names, plans and cards from the phone, unless the member can come back by biometrics. */
async function forgetPeople(): Promise<void> {
  const realm = await getRealm();
  await realm.write((writer) => {
    if (writer.first('Token') || writer.first('FingerPrint')?.FingerPrint === true) return;
    writer.deleteAll('Beneficiary', 'BeneficiarySchedule', 'BeneficiaryDetail', 'Plan', 'userCardOffline');
  });
}

/**
 * Follows the login token in the database. Deleting it ends the session, wherever that happens; a renewed token goes to
 * the session.
 */
export async function watchLoginToken(): Promise<() => void> {
  const realm = await getRealm();
  return realm.addListener('Token', ({ deletions }) => {
    if (deletions > 0) {
      endSession();
      forgetPeople().catch(SendError);
    } else if (session().token) changeSession({ token: realm.first('Token')?.token });
  });
}

export async function handleSignOff(): Promise<void> {
  try {
    // If these can't be removed, the member must still be signed off.
    await keyValue.multiRemove(keysOfMember).catch(SendError);
    await (await getRealm()).write(deleteTokens);
    endSession();
  } catch (error) {
    SendError(error);
  }
}

/** Returns the new access token. If none comes, the session stays as it is, because it may still work for a while. */
export async function handleRefreshToken(): Promise<string | undefined> {
  try {
    const used = (await readToken(TypeToken.REFRESH_TOKEN)) ?? null;
    const outcome = await refreshTokens(FlowStorage.GLOBAL, used);
    if (outcome === 'renewed') return await readToken(TypeToken.ACCESS_TOKEN);
  } catch (error) {
    SendError(error);
  }
  return undefined;
}
