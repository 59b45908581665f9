import { memberCards } from '@/core/database';
import { readAnswer } from '@/core/http';
import { queryClient } from '@/core/query';
import { SendError } from '@/core/reporting';
import { keepActiveCard, session } from '@/core/session';

import type { UserCardRecord } from '../types';
import { saveCards } from './offlineDownload';
import { UserCardService } from './UserCardService';

/** The selected beneficiary's cards over all plans; fails when they cannot be read. */
export async function fetchMemberCards(): Promise<UserCardRecord[]> {
  return readAnswer(await new UserCardService().getUserCards('1'), memberCards, 'cards') ?? [];
}

/**
 * Like `fetchMemberCards`. The phone also keeps the cards for when there is no network, and the card in force for
 * searches that need its registration.
 */
export async function fetchAndKeepMemberCards(): Promise<UserCardRecord[]> {
  const { selectedBeneficiary } = session();
  const cards = await fetchMemberCards();
  // Somebody else may have been chosen meanwhile.
  const isSamePerson = session().selectedBeneficiary?.cdUsuarioC === selectedBeneficiary?.cdUsuarioC;
  if (selectedBeneficiary && isSamePerson) {
    await keepActiveCard(cards, selectedBeneficiary).catch(SendError);
    // What is shown without network must not be older than what was seen with it.
    if (cards.length > 0) await saveCards([{ nmUsuarioC: cards[0]?.nmUsuarioC, cards }], true).catch(SendError);
  }
  return isSamePerson ? cards : [];
}

const underWay = new Map<string | undefined, Promise<UserCardRecord[]>>();

/** Coming back to the app, card and drawer are renewed at the same moment: one request serves both. */
function shareMemberCards(cdUsuarioC?: string): Promise<UserCardRecord[]> {
  const cards = underWay.get(cdUsuarioC) ?? fetchAndKeepMemberCards().finally(() => underWay.delete(cdUsuarioC));
  underWay.set(cdUsuarioC, cards);
  return cards;
}

export const memberCardsQuery = (cdUsuarioC = session().selectedBeneficiary?.cdUsuarioC) => ({
  queryKey: ['getUserCards', cdUsuarioC],
  queryFn: () => shareMemberCards(cdUsuarioC),
});

/**
 * For the session and the profile drawer, which ask at the same moment and share one answer. Returns no cards if they
 * can't be read.
 */
export const getMemberCards = () =>
  queryClient.fetchQuery({ ...memberCardsQuery(), staleTime: 60_000 }).catch((): UserCardRecord[] => []);
