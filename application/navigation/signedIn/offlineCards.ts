import type { Beneficiary, UserCard } from '@/core/database';

export interface SavedCards {
  nmUsuarioC?: string;
  cards: UserCard[];
}

/** What the member-card feature does for the background download. */
export interface CardOperations {
  getAccessToken(beneficiary: Beneficiary): Promise<{ access_token?: string } | undefined>;
  getUserCard(answer: { access_token?: string } | undefined): Promise<UserCard[] | undefined>;
  /** Puts these cards in the place of the stored ones; fails as a whole. */
  saveCards(list: SavedCards[]): Promise<void>;
}

/** Everybody's cards, each fetched with that person's own token; who cannot be fetched is left out. */
export async function fetchCards(beneficiaries: Beneficiary[], operations: CardOperations): Promise<SavedCards[]> {
  const lists = await Promise.all(
    beneficiaries.map(async (beneficiary) => {
      const answer = await operations.getAccessToken(beneficiary).catch(() => undefined);
      return (answer?.access_token && (await operations.getUserCard(answer).catch(() => undefined))) || [];
    }),
  );
  return lists.filter((cards) => cards.length > 0).map((cards) => ({ nmUsuarioC: cards[0]?.nmUsuarioC, cards }));
}
