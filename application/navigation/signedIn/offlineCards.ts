import type { Beneficiary, UserCard, UserCardOffline } from '@/core/database';
import { cancellationDateOf } from '@/core/session';
import { BeneficiarySituationEnum } from '@/core/vocabulary';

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

const DAY = 86_400_000;

/** Whether the cards on the phone may stay: they are a day old at most, and fit what is known of these people by now. */
export function areCardsCurrent(kept: UserCardOffline, people: Beneficiary[], now = Date.now()): boolean {
  const cards = kept.beneficiaries.flatMap((entry) => entry.cards);
  const fits = (one: Beneficiary) => {
    const card = cards.find(({ cdUsuarioC }) => cdUsuarioC === one.cdUsuarioC);
    // Not everybody has a card; who had one and has it no more has got another.
    if (!card) return !kept.beneficiaries.some(({ nmUsuarioC }) => nmUsuarioC === one.nmUsuarioC);
    return (card.statusBeneficiario === BeneficiarySituationEnum.CANCELED) === Boolean(cancellationDateOf(one));
  };
  return now - kept.id < DAY && people.every(fits);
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
