import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { useAuth, useUserCardOffline } from '@/core/session';
import { isSameCode } from '@/core/storage';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useWaiting } from '@/design-system';

import { findStoredCards } from '../../rules/storedCards';
import { memberCardsQuery } from '../../services/memberCards';
import { UserCardOfflineService } from '../../services/UserCardOfflineService';
import type { OfflineCard, UserCardRecord } from '../../types';

const ended: string[] = [loadingStatesEnum.DONE, loadingStatesEnum.ERROR];

interface MemberCards {
  data?: UserCardRecord[];
  loading: loadingStatesEnum;
  reload: () => void;
}

/** The selected beneficiary's cards, asked for each time the screen is looked at. After nine seconds they count as failed. */
function useOnlineCards(isConnected: boolean): MemberCards {
  const { selectedBeneficiary } = useAuth();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data, isFetching, refetch } = useQuery({
    ...memberCardsQuery(code),
    enabled: isConnected && code !== undefined,
    select: (cards) => cards.filter(({ cdUsuarioC }) => isSameCode(cdUsuarioC, code)),
  });
  const [attempt, setAttempt] = useState(0);
  const isWaiting = useWaiting(isFetching, 9000, attempt);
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
  const cards = findStoredCards(stored, beneficiary);
  const [card] = cards;
  return { cards, data: card ? [{ ...beneficiary, ...card } as OfflineCard] : [] };
}

/** The stored card of whoever is chosen for the time without network; no list while nobody is. */
function useStoredCards(): Omit<MemberCards, 'reload'> & { cards?: UserCardRecord[] } {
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
  const { cards, data } = stored;
  if (beneficiary) return { cards, data, loading: loadingStatesEnum.DONE };
  return { loading: ended.includes(loading) ? loadingStatesEnum.DONE : loadingStatesEnum.PENDING };
}

/** The cards to show. Where the back end fails, these are the ones that the phone keeps. */
export function useMemberCards(isConnected: boolean): MemberCards {
  const { selectedBeneficiary } = useAuth();
  const { cards = [], ...stored } = useStoredCards();
  const { reload, ...online } = useOnlineCards(isConnected);
  if (!isConnected) return { data: undefined, ...stored, reload };
  const hasOwn = cards.length > 0 && isSameCode(cards[0]?.cdUsuarioC, selectedBeneficiary?.cdUsuarioC);
  return online.loading === loadingStatesEnum.ERROR && hasOwn
    ? { data: cards, loading: loadingStatesEnum.DONE, reload }
    : { ...online, reload };
}
