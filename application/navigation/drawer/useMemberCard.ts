import { useQuery } from '@tanstack/react-query';

import { getRealm, type UserCard } from '@/core/database';
import { networkStatus } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { isSameCode } from '@/core/storage';

async function readCard(code?: string): Promise<Partial<UserCard> | null> {
  const isOwn = (card: Partial<UserCard>) => isSameCode(card.cdUsuarioC, code);
  try {
    if (networkStatus()) {
      const { getMemberCards } = await import('@/features/member-card');
      return (await getMemberCards()).find(isOwn) ?? null;
    }
    const stored = (await getRealm()).first('userCardOffline')?.beneficiaries ?? [];
    return stored.flatMap(({ cards }) => cards).find(isOwn) ?? null;
  } catch (error) {
    SendError(error);
    return null;
  }
}

/** The member card of the chosen beneficiary, loaded once for each. Without a network it is the stored one. */
export function useMemberCard(): Partial<UserCard> | undefined {
  const { selectedBeneficiary } = useAuth();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data } = useQuery({
    queryKey: ['drawerMemberCard', code],
    // If no answer comes, the last one still counts.
    queryFn: async ({ client, queryKey }) =>
      (await readCard(code)) ?? client.getQueryData<Partial<UserCard>>(queryKey) ?? null,
    staleTime: Infinity,
    enabled: Boolean(code),
  });
  return data ?? undefined;
}
