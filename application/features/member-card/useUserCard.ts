import { useCallback } from 'react';

import type { UserCardOffline } from '@/core/database';
import { useRequestState } from '@/core/query';

import { fetchAndKeepMemberCards } from './services/memberCards';
import { UserCardOfflineService } from './services/UserCardOfflineService';
import type { UserCardRecord } from './types';

/** The selected beneficiary's cards from the back end, and everybody's cards from the device. */
export function useUserCard() {
  const [loading, follow] = useRequestState();

  const getInfosBeneficiariesUserCard = useCallback(
    (): Promise<UserCardRecord[]> => follow(fetchAndKeepMemberCards).catch(() => []),
    [follow],
  );
  const getInfosBeneficiariesUserCardOffline = useCallback(
    (): Promise<UserCardOffline[] | undefined> => follow(() => new UserCardOfflineService().getUserCards()),
    [follow],
  );

  return { loading, getInfosBeneficiariesUserCard, getInfosBeneficiariesUserCardOffline };
}
