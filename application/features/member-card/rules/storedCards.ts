import type { Beneficiary, UserCard, UserCardOffline } from '@/core/database';

/** A card is known by its number: names repeat within a family. */
export function findStoredCard(stored: UserCardOffline[] | undefined, beneficiary?: Beneficiary): UserCard | undefined {
  if (!beneficiary?.cdUsuarioC) return undefined;
  return stored?.[0]?.beneficiaries
    .flatMap(({ cards }) => cards)
    .find(({ cdUsuarioC }) => cdUsuarioC === beneficiary.cdUsuarioC);
}
