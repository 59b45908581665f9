import { getRealm } from '@/core/database';
import { forgetMemberData } from '@/core/query';
import { saveLoginToken } from '@/core/storage';

import { changeSession, resetAuthStates } from './store';
import { readTokenOwner } from './tokenPayload';
import { choice, person } from './turns';

/**
 * Stores the login token of a sign-in that does not resume the stored choice. Everything stored about the member before,
 * who may be somebody else, goes in the same step. The member counts as signed in from `changeTokenState` on.
 */
export async function storeFreshSignIn(loginToken: string): Promise<void> {
  const owner = readTokenOwner(loginToken);
  await (
    await getRealm()
  ).write((writer) => {
    writer.deleteAll('Beneficiary', 'BeneficiarySchedule', 'FirstAccess', 'Plan', 'userCardOffline');
    writer.deleteAll('TypeMenu', 'BeneficiaryDetail', 'RateApp');
    saveLoginToken(writer, loginToken);
    writer.save('FingerPrint', { FingerPrint: false });
    writer.save('AccountData', { id: 1, ...owner });
  });
  person.next();
  choice.next();
  resetAuthStates();
  changeSession({ infoFirstAccess: [] });
  await forgetMemberData();
}
