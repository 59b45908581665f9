import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { useAuth, useUserCardOffline } from '@/core/session';
import { loadingStatesEnum } from '@/core/vocabulary';

import { findStoredCard } from '../../rules/storedCards';
import { memberCardsQuery } from '../../services/memberCards';
import { UserCardOfflineService } from '../../services/UserCardOfflineService';
import type { OfflineCard, UserCardRecord } from '../../types';

const ended: string[] = [loadingStatesEnum.DONE, loadingStatesEnum.ERROR];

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
    ...memberCardsQuery(code),
    enabled: isConnected && code !== undefined,
    retry: false,
    select: (cards) => cards.filter(({ cdUsuarioC }) => cdUsuarioC === code),
  });
  const reload = useCallback(() => void refetch({ cancelRefetch: false }), [refetch]);
  useFocusEffect(
    useCallback(() => {
      if (isConnected && code !== undefined) reload();
    }, [isConnected, code, reload]),
  );

  if (data) return { data, loading: loadingStatesEnum.DONE, reload };
  return { loading: isFetching ? loadingStatesEnum.PENDING : loadingStatesEnum.ERROR, reload };
}

async function readStoredCard(beneficiary?: Beneficiary): Promise<OfflineCard[]> {
  const card = findStoredCard(await new UserCardOfflineService().getUserCards(), beneficiary);
  return card ? [{ ...beneficiary, ...card } as OfflineCard] : [];
}

/** The stored card of whoever is chosen for the time without network. */
export function useStoredCards(): Omit<MemberCards, 'reload'> {
  const { selectedBeneficiary: beneficiary, loading } = useUserCardOffline();
  const [stored, setStored] = useState<{ of?: Beneficiary; cards: OfflineCard[] }>();

  useEffect(() => {
    let isCurrent = true;
    void (async () => {
      const cards = await readStoredCard(beneficiary);
      if (isCurrent) setStored({ of: beneficiary, cards });
    })();
    return () => {
      isCurrent = false;
    };
  }, [beneficiary]);

  // never the card of whoever was chosen before
  if (!stored || stored.of !== beneficiary) return { loading: loadingStatesEnum.PENDING };
  const isChosen = beneficiary !== undefined || ended.includes(loading);
  return { data: stored.cards, loading: isChosen ? loadingStatesEnum.DONE : loadingStatesEnum.PENDING };
}
