import { useEffect, useState } from 'react';

import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { useToast } from '@/design-system';

import { fetchCards, type CardOperations } from './offlineCards';

interface Options {
  operations?: CardOperations;
  /** Stores the cards without telling the member. */
  isSilent: boolean;
}

/** Stores the cards of everybody on the member's plans on the phone, for times without a network, and tells the member. */
export function useOfflineCards({ operations, isSilent }: Options): void {
  const { separateBeneficiaries: people, selectedBeneficiary } = useAuth();
  const { createToast } = useToast();
  // While a person is being chosen, their token is being fetched anyway. Asking earlier would ask twice.
  const isDue = operations !== undefined && people.length > 0 && selectedBeneficiary !== undefined;
  const [notice, setNotice] = useState<string>();

  useEffect(() => {
    if (!operations || !isDue) return undefined;
    let isLatest = true;
    const download = async () => {
      setNotice('Baixando carteirinhas...');
      const list = await fetchCards(people, operations);
      if (!isLatest) return;
      if (list.length > 0) await operations.saveCards(list);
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
  }, [operations, isDue, people]);

  useEffect(() => {
    if (notice && !isSilent) createToast({ title: notice, duration: 3000 });
  }, [notice, isSilent, createToast]);
}
