import { SendError } from '@/core/reporting';
import { AuthService, contactListsAnswer } from '@/core/services';
import { settings } from '@/core/settings';
import { readToken, TypeToken } from '@/core/storage';

import { outside } from './outside';
import { readTokenOwner } from './tokenPayload';
import { person } from './turns';

let lastPushUser: string | undefined;
let isRegistering = false;

async function register(isSamePerson: () => boolean): Promise<void> {
  const accessToken = await readToken(TypeToken.ACCESS_TOKEN);
  if (!accessToken) return;
  const { cdPessoa, cdUsuario } = readTokenOwner(accessToken);
  if (cdUsuario === lastPushUser) return;

  const { body } = await new AuthService().getBeneficiaryContacts();
  if (!isSamePerson()) return;
  const { emails, telefones } = contactListsAnswer.read(body, 'contacts').contato;
  lastPushUser = cdUsuario;
  outside
    .sendPushContact({
      cdPessoa,
      cdUsuario,
      email: emails?.[0]?.email || `${cdUsuario}@${settings.PLACEHOLDER_MAIL_DOMAIN}`,
      telefone: telefones?.[0]?.telefone || '',
    })
    .catch((error: unknown) => {
      SendError(error);
      // The push service still thinks that the phone belongs to somebody else. Forgetting the member here makes the
      // next start or return tell it again.
      if (lastPushUser === cdUsuario) lastPushUser = undefined;
    });
}

/**
 * Tells the push service who uses this phone. One registration runs at a time, and each member is registered once while
 * the app runs.
 */
export async function initSalesforcePush(): Promise<void> {
  if (isRegistering) return;
  isRegistering = true;
  const isSamePerson = person.hold();
  await register(isSamePerson).catch(SendError);
  isRegistering = false;
  // Another person was chosen while this one was being registered, and their registration was turned away.
  if (!isSamePerson()) await initSalesforcePush();
}
