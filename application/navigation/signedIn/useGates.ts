import { useEffect, useState } from 'react';

import { firstAccessStates, getRealm, onboardingStates } from '@/core/database';
import { useNetworkStatus } from '@/core/platform/network';
import { SendError } from '@/core/reporting';

import { useElapsed } from '../useElapsed';

interface Gates {
  isConnected: boolean;
  isOnboardingDone: boolean;
  isFirstAccessDone: boolean;
}

async function readFirstUse(): Promise<Omit<Gates, 'isConnected'> | undefined> {
  try {
    const realm = await getRealm();
    return {
      isOnboardingDone: realm.first('Onboarding')?.onboarding === onboardingStates.DONE,
      isFirstAccessDone: realm.first('FirstAccess')?.firstAccess === firstAccessStates.DONE,
    };
  } catch (error) {
    SendError(error);
    return undefined;
  }
}

const nothingDone = { isOnboardingDone: false, isFirstAccessDone: false };

/**
 * What decides which screens a member has. Network and flags change together: a return of the network never shows
 * a first-use screen that is done by now. Nothing until all of it is known, or after a second without a word of the network.
 */
export function useGates(): Gates | undefined {
  const network = useNetworkStatus();
  const isLate = useElapsed(1000);
  const [gates, setGates] = useState<Gates>();
  const isConnected = network ?? (isLate ? false : undefined);

  useEffect(() => {
    if (isConnected === undefined) return undefined;
    let isCurrent = true;
    void (async () => {
      const firstUse = await readFirstUse();
      if (isCurrent) setGates((former) => ({ ...nothingDone, ...former, ...firstUse, isConnected }));
    })();
    return () => {
      isCurrent = false;
    };
  }, [isConnected]);
  return gates;
}
