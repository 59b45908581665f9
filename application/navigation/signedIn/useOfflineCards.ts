import { useEffect, useState } from 'react';

import { getRealm, type Beneficiary } from '@/core/database';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';

import { areCardsCurrent, fetchCards, type CardOperations } from './offlineCards';

interface Options {
  operations?: CardOperations;
  /** Stores the cards without telling the member. */
  isSilent: boolean;
}

/**
 * Stores the cards of everybody on the member's plans on the phone, for times without a network. Returns the text that
 * tells the member about it.
 */
export function useOfflineCards({ operations, isSilent }: Options): string | undefined {
  const { separateBeneficiaries: people, selectedBeneficiary } = useAuth();
  // While a person is being chosen, their token is being fetched anyway. Asking earlier would ask twice.
  const isDue = operations !== undefined && people.length > 0 && selectedBeneficiary !== undefined;
  const [last, setLast] = useState<{ people: Beneficiary[]; isSaved: boolean }>();
  // The member is told only the first time. Later the cards are renewed silently.
  const [isFirst, setIsFirst] = useState(false);

  useEffect(() => {
    if (!operations || !isDue) return undefined;
    let isLatest = true;
    const download = async () => {
      const kept = (await getRealm()).first('userCardOffline');
      if (isLatest) setIsFirst(!kept);
      if (kept && areCardsCurrent(kept, people)) return;
      const list = await fetchCards(people, operations);
      if (isLatest && list.length > 0) await operations.saveCards(list);
      if (isLatest) setLast({ people, isSaved: list.length > 0 });
    };
    download().catch((error: unknown) => {
      SendError(error);
      if (isLatest) setLast({ people, isSaved: false });
    });
    return () => {
      isLatest = false;
    };
  }, [operations, isDue, people]);

  const isRunning = isDue && last?.people !== people;
  if (isSilent || !isFirst) return undefined;
  if (isRunning) return 'Baixando carteirinhas...';
  return last?.isSaved ? 'Carteirinhas salvas com sucesso' : undefined;
}
