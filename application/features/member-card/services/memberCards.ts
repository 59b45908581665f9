import { memberCards } from '@/core/database';
import { readAnswer } from '@/core/http';
import { queryClient } from '@/core/query';
import { SendError } from '@/core/reporting';
import { keepActiveCard, session } from '@/core/session';

import type { UserCardRecord } from '../types';
import { UserCardService } from './UserCardService';

/** The selected beneficiary's cards over all plans; fails when they cannot be read. */
export async function fetchMemberCards(): Promise<UserCardRecord[]> {
  return readAnswer(await new UserCardService().getUserCards('1'), memberCards, 'cards') ?? [];
}

/** The same, and the card in force is kept on the device for the searches that need its registration. */
export async function fetchAndKeepMemberCards(): Promise<UserCardRecord[]> {
  const { selectedBeneficiary } = session();
  const cards = await fetchMemberCards();
  // Somebody else may have been chosen meanwhile.
  const isSamePerson = session().selectedBeneficiary?.cdUsuarioC === selectedBeneficiary?.cdUsuarioC;
  if (selectedBeneficiary && isSamePerson) await keepActiveCard(cards, selectedBeneficiary).catch(SendError);
  return isSamePerson ? cards : [];
}

export const memberCardsQuery = (cdUsuarioC = session().selectedBeneficiary?.cdUsuarioC) => ({
  queryKey: ['getUserCards', cdUsuarioC],
  queryFn: fetchAndKeepMemberCards,
});

/** For session and drawer, which ask at the same moment and share one answer: no cards when they cannot be read. */
export const getMemberCards = () =>
  queryClient.fetchQuery({ ...memberCardsQuery(), staleTime: 60_000 }).catch((): UserCardRecord[] => []);
