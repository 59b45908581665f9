import { useEffect, useRef } from 'react';

import { getRealm } from '@/core/database';
import { useNetworkStatus } from '@/core/platform/network';
import { renewShown } from '@/core/query';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';

/**
 * When the network comes back, renews the tokens and asks again for what has failed on the screen. Does nothing before a
 * beneficiary is chosen.
 */
export function useRefreshOnReturn(): void {
  const network = useNetworkStatus();
  const { handleRefreshToken } = useAuth();
  const former = useRef<boolean>(null);

  useEffect(() => {
    const hasReturned = former.current === false && network === true;
    former.current = network ?? former.current;
    if (!hasReturned) return;
    const refresh = async () => {
      if ((await getRealm()).first('RefreshToken')) await handleRefreshToken();
      void renewShown({ predicate: ({ state }) => state.status === 'error' });
    };
    refresh().catch(SendError);
  }, [network, handleRefreshToken]);
}
