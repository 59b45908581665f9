import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';

import { useAuth, useUserCardOffline } from '@/core/session';
import { loadingStatesEnum } from '@/core/vocabulary';

import { findStoredCard } from '../../rules/storedCards';
import { fetchAndKeepMemberCards } from '../../services/memberCards';
import { UserCardOfflineService } from '../../services/UserCardOfflineService';
import type { OfflineCard, UserCardRecord } from '../../types';

interface MemberCards {
  data?: UserCardRecord[];
  loading: loadingStatesEnum;
  reload: () => void;
}

/** The selected beneficiary's cards, asked for each time the screen is looked at. */
export function useOnlineCards(isConnected: boolean): MemberCards {
  const { selectedBeneficiary } = useAuth();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['getUserCards', code],
    queryFn: fetchAndKeepMemberCards,
    enabled: isConnected && code !== undefined,
    retry: false,
    select: (cards) => cards.filter(({ cdUsuarioC }) => cdUsuarioC === code),
  });
  const reload = useCallback(() => void refetch(), [refetch]);
  useFocusEffect(
    useCallback(() => {
      if (isConnected && code !== undefined) reload();
    }, [isConnected, code, reload]),
  );

  if (data) return { data, loading: loadingStatesEnum.DONE, reload };
  return { loading: isFetching ? loadingStatesEnum.PENDING : loadingStatesEnum.ERROR, reload };
}

/** The stored card of whoever is chosen for the time without network. */
export function useStoredCards(): MemberCards {
  const { selectedBeneficiary: beneficiary, loading } = useUserCardOffline();
  const [stored, setStored] = useState<{ of: typeof beneficiary; cards: OfflineCard[] }>();

  const load = useCallback(async () => {
    const card = findStoredCard(await new UserCardOfflineService().getUserCards(), beneficiary);
    setStored({ of: beneficiary, cards: card ? [{ ...beneficiary, ...card } as OfflineCard] : [] });
  }, [beneficiary]);
  useEffect(() => void load(), [load]);

  const isOwn = stored !== undefined && stored.of === beneficiary;
  const isChosen =
    beneficiary !== undefined || loading === loadingStatesEnum.DONE || loading === loadingStatesEnum.ERROR;
  return {
    // never the card of whoever was chosen before
    data: isOwn ? stored.cards : undefined,
    loading: isOwn && isChosen ? loadingStatesEnum.DONE : loadingStatesEnum.PENDING,
    reload: () => void load(),
  };
}
