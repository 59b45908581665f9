import { useEffect, useState } from 'react';

import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { useToast } from '@/design-system';

import { fetchCards } from './offlineCards';

interface Options {
  /** Stores the cards without telling the member. */
  isSilent: boolean;
}

/** Stores the cards of everybody on the member's plans on the phone, for times without a network, and tells the member. */
export function useOfflineCards({ isSilent }: Options): void {
  const { separateBeneficiaries: people, selectedBeneficiary } = useAuth();
  const { createToast } = useToast();
  // While a person is being chosen, their token is being fetched anyway. Asking earlier would ask twice.
  const isDue = people.length > 0 && selectedBeneficiary !== undefined;
  const [notice, setNotice] = useState<string>();

  useEffect(() => {
    if (!isDue) return undefined;
    let isLatest = true;
    const download = async () => {
      setNotice('Baixando carteirinhas...');
      const memberCard = await import('@/features/member-card');
      const list = await fetchCards(people, memberCard);
      if (!isLatest) return;
      if (list.length > 0) await memberCard.saveCards(list);
      setNotice(list.length > 0 ? 'Carteirinhas salvas com sucesso' : undefined);
      // Who comes to the tabs later reads nothing of it.
      setTimeout(setNotice, 3000);
    };
    download().catch((error: unknown) => {
      SendError(error);
      setNotice(undefined);
    });
    return () => {
      isLatest = false;
    };
  }, [isDue, people]);

  useEffect(() => {
    if (notice && !isSilent) createToast({ title: notice, duration: 3000 });
  }, [notice, isSilent, createToast]);
}
