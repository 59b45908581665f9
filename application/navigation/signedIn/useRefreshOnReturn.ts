import { useEffect, useRef } from 'react';

import { getRealm } from '@/core/database';
import { useNetworkStatus } from '@/core/platform/network';
import { renewShown } from '@/core/query';
import { SendError } from '@/core/reporting';
import { followChosen, useAuth } from '@/core/session';

/**
 * Renews the session when the network comes back: its tokens, and whom it is for. What failed without it and is still on show is
 * asked for anew. Before a beneficiary is chosen there is nothing to renew.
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
      await followChosen();
    };
    refresh().catch(SendError);
  }, [network, handleRefreshToken]);
}
