import { useFocusEffect } from '@react-navigation/native';
import type { Query } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { firstAccessStates, getRealm } from '@/core/database';
import { holdsFor, queryClient, QueryKeys, renewShown } from '@/core/query';
import { SendError } from '@/core/reporting';
import { finishFirstAccess } from '@/core/session';

import { useArrival, type HomeParams } from '../../arrival/useArrival';

/** What is loaded again each time the member comes home. */
const refreshed = [QueryKeys.GET_HOME_SCHEDULES, 'get-pending-reviews-home'];

let leftAt = 0;

function refresh() {
  // Nobody was told of what failed before the member came. What has come since they were last here holds for a minute.
  const predicate = ({ state }: Query) => state.dataUpdatedAt < leftAt || state.status === 'error';
  for (const name of refreshed) {
    void queryClient.invalidateQueries({ queryKey: [name], predicate }, { cancelRefetch: false });
    void renewShown({ queryKey: [name], predicate: holdsFor(60_000) });
  }
  return () => {
    leftAt = Date.now();
  };
}

/**
 * Whoever has reached the home has chosen plan and beneficiary: the app need not ask for them at its next start. Tells
 * whether this was the first access.
 */
async function closeFirstAccess(): Promise<boolean> {
  if ((await getRealm()).first('FirstAccess')?.firstAccess === firstAccessStates.DONE) return false;
  await finishFirstAccess();
  return true;
}

export function useHomeViewModel(params?: HomeParams) {
  const [isFirstAccess, setIsFirstAccess] = useState(false);
  useEffect(() => {
    closeFirstAccess().then(setIsFirstAccess, SendError);
  }, []);
  useFocusEffect(refresh);

  const { welcome, goOnToReviews } = useArrival(params);
  const handleGotItWelcomeMessage = (dontShowAgain: boolean) => {
    if (dontShowAgain) {
      welcome.handleGotItWelcomeMessageMutation.mutate(undefined, { onSuccess: goOnToReviews });
      return;
    }
    welcome.dotareWelcomeDrawerRef.current?.close();
    goOnToReviews();
  };
  const handleCloseWelcomeMessage = () => {
    goOnToReviews();
    welcome.dotareWelcomeDrawerRef.current?.close();
  };
  return { isFirstAccess, welcome, handleGotItWelcomeMessage, handleCloseWelcomeMessage };
}
