import { getRealm, type Beneficiary, type UserCard } from '@/core/database';
import { BeneficiaryHttpService } from '@/core/services';
import { readTokenOwner, session } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { UserCardService } from './UserCardService';

/** The tokens of one beneficiary, for the requests about this person alone: the session keeps its own. */
export const getAccessToken = (beneficiary: Beneficiary) => new BeneficiaryHttpService().getAccessToken(beneficiary);

export async function getUserCard(answer: { access_token?: string } | undefined): Promise<UserCard[] | undefined> {
  const { token } = session();
  if (!token || !answer?.access_token) return undefined;
  const { cdPessoa } = readTokenOwner(token);
  const { statusCode, body } = await new UserCardService().getUserCardsOf(answer.access_token, cdPessoa);
  return statusCode === HttpStatusCode.ok && body ? (body as UserCard[]) : [];
}

/** Puts these cards in the place of all stored ones, or leaves those as they are. */
export async function saveCards(beneficiaries: { nmUsuarioC?: string; cards: UserCard[] }[]): Promise<void> {
  await (
    await getRealm()
  ).write((writer) => {
    writer.deleteAll('userCardOffline');
    writer.create('userCardOffline', { id: Date.now(), beneficiaries });
  });
}
