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
 * Decides which screens a member gets: the first-use screens, the tabs, or only the card without a network. All three
 * facts change together, so that a first-use screen that is done never shows up again. Undefined until everything is
 * known. If nothing is heard of the network within a second, there counts as none.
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
