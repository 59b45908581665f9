import { useEffect, useState } from 'react';

import { getRealm, type Beneficiary } from '@/core/database';
import { useNetworkStatus } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';

import { fetchCards, type CardOperations } from './offlineCards';

/** Everybody on the member's plans, each person once. */
async function storedPeople(): Promise<Beneficiary[]> {
  const realm = await getRealm();
  if (realm.first('userCardOffline')) return [];
  return [...new Map(realm.objects('Beneficiary').map((one) => [one.cdPessoaC ?? one.nmUsuarioC, one])).values()];
}

interface Options {
  operations?: CardOperations;
  /** Stores the cards without a word. */
  isSilent: boolean;
}

/** Keeps the cards of everybody on the member's plans on the phone, for the days without network. Gives what to tell of it. */
export function useOfflineCards({ operations, isSilent }: Options): string | undefined {
  const { separateBeneficiaries: people, setSeparateBeneficiaries, selectedBeneficiary } = useAuth();
  const isConnected = useNetworkStatus() === true;
  // Who is being chosen gets tokens for that: asking beforehand would ask twice.
  const isDue = operations !== undefined && people.length > 0 && selectedBeneficiary !== undefined;
  const [last, setLast] = useState<{ people: Beneficiary[]; isSaved: boolean }>();

  // After a restart the session knows only the selected beneficiary; the others are stored.
  useEffect(() => {
    if (!operations || !isConnected) return;
    const start = (stored: Beneficiary[]) => stored.length > 0 && setSeparateBeneficiaries(stored);
    storedPeople().then(start).catch(SendError);
  }, [operations, isConnected, setSeparateBeneficiaries]);

  useEffect(() => {
    if (!operations || !isDue) return undefined;
    let isLatest = true;
    const download = async () => {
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
  if (isSilent) return undefined;
  if (isRunning) return 'Baixando carteirinhas...';
  return last?.isSaved ? 'Carteirinhas salvas com sucesso' : undefined;
}
