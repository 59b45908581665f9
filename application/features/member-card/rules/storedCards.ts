import type { Beneficiary, UserCard, UserCardOffline } from '@/core/database';
import { isSameCode } from '@/core/storage';

const cardsIn = (stored?: UserCardOffline[]): UserCard[] =>
  stored?.[0]?.beneficiaries.flatMap(({ cards }) => cards) ?? [];

/** Whether the phone has another card than this person's. */
export const hasOtherCards = (stored: UserCardOffline[] | undefined, beneficiary?: Beneficiary): boolean =>
  cardsIn(stored).some(({ cdUsuarioC }) => !isSameCode(cdUsuarioC, beneficiary?.cdUsuarioC));

/** Cards are known by their number: names repeat within a family. */
export const findStoredCards = (stored: UserCardOffline[] | undefined, beneficiary?: Beneficiary): UserCard[] =>
  beneficiary?.cdUsuarioC
    ? cardsIn(stored).filter(({ cdUsuarioC }) => isSameCode(cdUsuarioC, beneficiary.cdUsuarioC))
    : [];

export const findStoredCard = (...of: Parameters<typeof findStoredCards>): UserCard | undefined =>
  findStoredCards(...of)[0];
