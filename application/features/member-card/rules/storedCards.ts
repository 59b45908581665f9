import type { Beneficiary, UserCard, UserCardOffline } from '@/core/database';
import { isSameCode } from '@/core/storage';

/** Cards are known by their number: names repeat within a family. */
export const findStoredCards = (stored: UserCardOffline[] | undefined, beneficiary?: Beneficiary): UserCard[] =>
  (beneficiary?.cdUsuarioC &&
    stored?.[0]?.beneficiaries
      .flatMap(({ cards }) => cards)
      .filter(({ cdUsuarioC }) => isSameCode(cdUsuarioC, beneficiary.cdUsuarioC))) ||
  [];

export const findStoredCard = (...of: Parameters<typeof findStoredCards>): UserCard | undefined =>
  findStoredCards(...of)[0];
