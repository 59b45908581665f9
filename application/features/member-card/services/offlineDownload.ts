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

const codesOf = ({ cards }: { cards: UserCard[] }) => cards.map(({ cdUsuarioC }) => cdUsuarioC);

/**
 * Puts these cards in the place of the stored ones, or leaves all as it is. Whoever is still on the plans and could not be
 * fetched this time keeps the cards of last time.
 */
export async function saveCards(fetched: { nmUsuarioC?: string; cards: UserCard[] }[]): Promise<void> {
  await (
    await getRealm()
  ).write((writer) => {
    const isFetched = new Set(fetched.flatMap(codesOf));
    const isOnPlans = new Set(writer.objects('Beneficiary').map(({ cdUsuarioC }) => cdUsuarioC));
    const missed = (writer.first('userCardOffline')?.beneficiaries ?? []).filter((entry) => {
      const codes = codesOf(entry);
      return codes.some((code) => isOnPlans.has(code)) && !codes.some((code) => isFetched.has(code));
    });
    writer.deleteAll('userCardOffline');
    writer.create('userCardOffline', { id: Date.now(), beneficiaries: [...fetched, ...missed] });
  });
}
