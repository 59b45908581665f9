import type { Beneficiary, UserCard, UserCardOffline } from '@/core/database';
import { cancellationDateOf } from '@/core/session';
import { isSameCode } from '@/core/storage';
import { BeneficiarySituationEnum } from '@/core/vocabulary';

export interface SavedCards {
  nmUsuarioC?: string;
  cards: UserCard[];
}

/** The functions of the member-card feature that the background download needs. */
export interface CardOperations {
  getAccessToken(beneficiary: Beneficiary): Promise<{ access_token?: string } | undefined>;
  getUserCard(answer: { access_token?: string } | undefined): Promise<UserCard[] | undefined>;
  /** Replaces the stored cards by these. If that fails, the former ones stay. */
  saveCards(list: SavedCards[]): Promise<void>;
}

const DAY = 86_400_000;

/**
 * Whether the stored cards are still good: they are at most a day old, and fit what is known about these people by now.
 */
export function areCardsCurrent(kept: UserCardOffline, people: Beneficiary[], now = Date.now()): boolean {
  const cards = kept.beneficiaries.flatMap((entry) => entry.cards);
  const fits = (one: Beneficiary) => {
    const card = cards.find(({ cdUsuarioC }) => isSameCode(cdUsuarioC, one.cdUsuarioC));
    // Some people have no card. But if somebody had one and it is missing now, they have got another one.
    if (!card) return !kept.beneficiaries.some(({ nmUsuarioC }) => nmUsuarioC === one.nmUsuarioC);
    return (card.statusBeneficiario === BeneficiarySituationEnum.CANCELED) === Boolean(cancellationDateOf(one));
  };
  // Cards from the future are from before the phone's clock was put back.
  return Math.abs(now - kept.id) < DAY && people.every(fits);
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
