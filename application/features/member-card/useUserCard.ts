import { useCallback, useState } from 'react';

import type { UserCardOffline } from '@/core/database';
import { loadingStatesEnum } from '@/core/vocabulary';

import { fetchAndKeepMemberCards } from './services/memberCards';
import { UserCardOfflineService } from './services/UserCardOfflineService';
import type { UserCardRecord } from './types';

/** The selected beneficiary's cards from the back end, and everybody's cards from the device. */
export function useUserCard() {
  const [loading, setLoading] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const getInfosBeneficiariesUserCard = useCallback(async (): Promise<UserCardRecord[]> => {
    setLoading(loadingStatesEnum.PENDING);
    try {
      const cards = await fetchAndKeepMemberCards();
      setLoading(loadingStatesEnum.DONE);
      return cards;
    } catch {
      setLoading(loadingStatesEnum.ERROR);
      return [];
    }
  }, []);

  const getInfosBeneficiariesUserCardOffline = useCallback(async (): Promise<UserCardOffline[] | undefined> => {
    setLoading(loadingStatesEnum.PENDING);
    const stored = await new UserCardOfflineService().getUserCards();
    setLoading(loadingStatesEnum.DONE);
    return stored;
  }, []);

  return { loading, getInfosBeneficiariesUserCard, getInfosBeneficiariesUserCardOffline };
}
