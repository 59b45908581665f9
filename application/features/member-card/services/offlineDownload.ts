import { getRealm, memberCards, type Beneficiary, type UserCard } from '@/core/database';
import { BeneficiaryHttpService } from '@/core/services';
import { readTokenOwner, session } from '@/core/session';
import { isSameCode, plainCode, readToken, TypeToken } from '@/core/storage';
import { HttpStatusCode } from '@/core/vocabulary';

import { UserCardService } from './UserCardService';

/** Returns a token for requests about this beneficiary. For the chosen one, the session's own token serves. */
export async function getAccessToken(beneficiary: Beneficiary): Promise<{ access_token?: string } | undefined> {
  const realm = await getRealm();
  const selected = realm.objects('Beneficiary').find((one) => one.selected);
  const own =
    selected && isSameCode(selected.cdUsuarioC, beneficiary.cdUsuarioC) && realm.first('AccessToken')?.accessToken;
  return own ? { access_token: own } : new BeneficiaryHttpService().getAccessToken(beneficiary, true);
}

export async function getUserCard(answer: { access_token?: string } | undefined): Promise<UserCard[] | undefined> {
  const { token } = session();
  if (!token || !answer?.access_token) return undefined;
  const { cdPessoa } = readTokenOwner(token);
  const service = new UserCardService();
  // The session's token may have run out, and only its own client renews it.
  const isOwn = answer.access_token === (await readToken(TypeToken.ACCESS_TOKEN));
  const { statusCode, body } = await (isOwn
    ? service.getUserCards(cdPessoa)
    : service.getUserCardsOf(answer.access_token, cdPessoa));
  return statusCode === HttpStatusCode.ok ? memberCards.read(body, 'cards') : [];
}

const codesOf = ({ cards }: { cards: UserCard[] }) => cards.map(({ cdUsuarioC }) => plainCode(cdUsuarioC));

/**
 * Puts these cards in the place of the stored ones, or leaves all as it is. Whoever is still on the plans and could not be
 * fetched this time keeps the cards of last time. One person's cards alone only renew what is there.
 */
export async function saveCards(
  fetched: { nmUsuarioC?: string; cards: UserCard[] }[],
  isOneAlone = false,
): Promise<void> {
  await (
    await getRealm()
  ).write((writer) => {
    const former = writer.first('userCardOffline');
    if (isOneAlone && !former) return;
    const isFetched = new Set(fetched.flatMap(codesOf));
    const isOnPlans = new Set(writer.objects('Beneficiary').map(({ cdUsuarioC }) => plainCode(cdUsuarioC)));
    const missed = (former?.beneficiaries ?? []).filter((entry) => {
      const codes = codesOf(entry);
      return codes.some((code) => isOnPlans.has(code)) && !codes.some((code) => isFetched.has(code));
    });
    writer.deleteAll('userCardOffline');
    writer.create('userCardOffline', {
      id: (isOneAlone && former?.id) || Date.now(),
      beneficiaries: [...fetched, ...missed],
    });
  });
}
