import { useFocusEffect } from '@react-navigation/native';
import type { Query } from '@tanstack/react-query';
import { useEffect } from 'react';

import { firstAccessStates, getRealm } from '@/core/database';
import { queryClient, QueryKeys } from '@/core/query';
import { SendError } from '@/core/reporting';
import { finishFirstAccess } from '@/core/session';

import { useArrival, type HomeParams } from '../../arrival/useArrival';

/** What is loaded again each time the member comes home. */
const refreshed = [QueryKeys.GET_HOME_SCHEDULES, 'get-pending-reviews-home'];

function refresh() {
  for (const name of refreshed) {
    // What is on its way or has just come is not asked for again.
    const predicate = ({ state }: Query) => Date.now() - state.dataUpdatedAt > 500;
    void queryClient.invalidateQueries({ queryKey: [name], predicate }, { cancelRefetch: false });
  }
}

/** Whoever has reached the home has chosen plan and beneficiary: the app need not ask for them at its next start. */
async function closeFirstAccess() {
  const isDone = (await getRealm()).first('FirstAccess')?.firstAccess === firstAccessStates.DONE;
  if (!isDone) await finishFirstAccess();
}

export function useHomeViewModel(params?: HomeParams) {
  useEffect(() => {
    closeFirstAccess().catch(SendError);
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
  return { welcome, handleGotItWelcomeMessage, handleCloseWelcomeMessage };
}
