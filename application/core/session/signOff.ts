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

/** Nothing of the member who was here stays in memory, on a screen or in the cache. */
export function endSession(): void {
  account.next();
  person.next();
  choice.next();
  resetAuthStates();
  outside.setTheme();
  forgetMemberData().catch(SendError);
  setReportUser({ name: '', cdUsuario: '', cdPessoa: '', plan: '' }).catch(SendError);
}

/** Names, plans and cards stay on the phone only for a return by biometrics. */
async function forgetPeople(): Promise<void> {
  const realm = await getRealm();
  await realm.write((writer) => {
    if (writer.first('Token') || writer.first('FingerPrint')?.FingerPrint === true) return;
    writer.deleteAll('Beneficiary', 'BeneficiarySchedule', 'BeneficiaryDetail', 'Plan', 'userCardOffline');
  });
}

/** Whoever deletes the stored login token ends the session; one that is changed in place stays the session's. */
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
    // What cannot be removed here must not keep the member signed in.
    await keyValue.multiRemove(keysOfMember).catch(SendError);
    await (await getRealm()).write(deleteTokens);
    endSession();
  } catch (error) {
    SendError(error);
  }
}

/** Gives the new access token. One that does not come leaves the session as it is: it may still work for a while. */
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
