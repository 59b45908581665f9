import type { Beneficiary, UserCard } from '@/core/database';

interface SavedCards {
  nmUsuarioC?: string;
  cards: UserCard[];
}

/** The functions of the member-card feature that load a card. */
interface CardOperations {
  getAccessToken(beneficiary: Beneficiary): Promise<{ access_token?: string } | undefined>;
  getUserCard(answer: { access_token?: string } | undefined): Promise<UserCard[] | undefined>;
}

/** Loads everybody's cards, each with that person's own token. People whose card can't be loaded are left out. */
export async function fetchCards(beneficiaries: Beneficiary[], operations: CardOperations): Promise<SavedCards[]> {
  const lists = await Promise.all(
    beneficiaries.map(async (beneficiary) => {
      const answer = await operations.getAccessToken(beneficiary).catch(() => undefined);
      return (answer?.access_token && (await operations.getUserCard(answer).catch(() => undefined))) || [];
    }),
  );
  return lists.filter((cards) => cards.length > 0).map((cards) => ({ nmUsuarioC: cards[0]?.nmUsuarioC, cards }));
}
