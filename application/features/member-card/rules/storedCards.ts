import type { Beneficiary, UserCard, UserCardOffline } from '@/core/database';
import { isSameCode } from '@/core/storage';

const cardsIn = (stored?: UserCardOffline[]): UserCard[] =>
  stored?.[0]?.beneficiaries.flatMap(({ cards }) => cards) ?? [];

/** Whether the phone has another card than this person's. */
export const hasOtherCards = (stored: UserCardOffline[] | undefined, beneficiary?: Beneficiary): boolean =>
  cardsIn(stored).some(({ cdUsuarioC }) => !isSameCode(cdUsuarioC, beneficiary?.cdUsuarioC));

/** A card is known by its number: names repeat within a family. */
export function findStoredCard(stored: UserCardOffline[] | undefined, beneficiary?: Beneficiary): UserCard | undefined {
  if (!beneficiary?.cdUsuarioC) return undefined;
  return cardsIn(stored).find(({ cdUsuarioC }) => isSameCode(cdUsuarioC, beneficiary.cdUsuarioC));
}
