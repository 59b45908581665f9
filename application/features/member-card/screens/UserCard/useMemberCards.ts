import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { useAuth, useUserCardOffline } from '@/core/session';
import { isSameCode } from '@/core/storage';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useWaiting } from '@/design-system';

import { findStoredCard, hasOtherCards } from '../../rules/storedCards';
import { memberCardsQuery } from '../../services/memberCards';
import { UserCardOfflineService } from '../../services/UserCardOfflineService';
import type { OfflineCard, UserCardRecord } from '../../types';

const ended: string[] = [loadingStatesEnum.DONE, loadingStatesEnum.ERROR];

interface MemberCards {
  data?: UserCardRecord[];
  /** Without network: the phone has other cards too. */
  hasOthers?: boolean;
  loading: loadingStatesEnum;
  reload: () => void;
}

/** The selected beneficiary's cards, asked for each time the screen is looked at. After `patience` they count as failed. */
function useOnlineCards(isConnected: boolean, patience: number): MemberCards {
  const { selectedBeneficiary } = useAuth();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data, isFetching, refetch } = useQuery({
    ...memberCardsQuery(code),
    enabled: isConnected && code !== undefined,
    select: (cards) => cards.filter(({ cdUsuarioC }) => isSameCode(cdUsuarioC, code)),
  });
  const [attempt, setAttempt] = useState(0);
  const isWaiting = useWaiting(isFetching, patience, attempt);
  useFocusEffect(
    useCallback(() => {
      if (isConnected && code !== undefined) void refetch({ cancelRefetch: false });
    }, [isConnected, code, refetch]),
  );

  const reload = () => {
    setAttempt(attempt + 1);
    void refetch();
  };
  if (data) return { data, loading: loadingStatesEnum.DONE, reload };
  return { loading: isWaiting ? loadingStatesEnum.PENDING : loadingStatesEnum.ERROR, reload };
}

async function readStoredCard(beneficiary?: Beneficiary) {
  const stored = await new UserCardOfflineService().getUserCards();
  const card = findStoredCard(stored, beneficiary);
  return {
    data: card ? [{ ...beneficiary, ...card } as OfflineCard] : [],
    hasOthers: hasOtherCards(stored, beneficiary),
  };
}

/** The stored card of whoever is chosen for the time without network; no list while nobody is. */
function useStoredCards(): Omit<MemberCards, 'reload'> {
  const { selectedBeneficiary: beneficiary, loading } = useUserCardOffline();
  const [stored, setStored] = useState<{ of?: Beneficiary } & Awaited<ReturnType<typeof readStoredCard>>>();

  useEffect(() => {
    let isCurrent = true;
    void (async () => {
      const cards = await readStoredCard(beneficiary);
      if (isCurrent) setStored({ of: beneficiary, ...cards });
    })();
    return () => {
      isCurrent = false;
    };
  }, [beneficiary]);

  // never the card of whoever was chosen before
  if (!stored || stored.of !== beneficiary) return { loading: loadingStatesEnum.PENDING };
  const { data, hasOthers } = stored;
  if (beneficiary) return { data, hasOthers, loading: loadingStatesEnum.DONE };
  return { loading: ended.includes(loading) ? loadingStatesEnum.DONE : loadingStatesEnum.PENDING };
}

/** The cards to show: with network those of the back end or, when it fails or keeps silent, what the phone has of them. */
export function useMemberCards(isConnected: boolean): MemberCards {
  const { selectedBeneficiary } = useAuth();
  const stored = useStoredCards();
  const hasStored =
    stored.data?.[0] !== undefined && isSameCode(stored.data[0].cdUsuarioC, selectedBeneficiary?.cdUsuarioC);
  const online = useOnlineCards(isConnected, hasStored ? 3000 : 9000);
  const hasFailed = online.loading === loadingStatesEnum.ERROR;
  const { reload } = online;
  return !isConnected || (hasFailed && hasStored) ? { data: undefined, ...stored, reload } : online;
}
