import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';

import { firstAccessStates, getRealm } from '@/core/database';
import { queryClient, QueryKeys } from '@/core/query';
import { SendError } from '@/core/reporting';
import { finishFirstAccess } from '@/core/session';

import { useArrival, type HomeParams } from '../../arrival/useArrival';

/** What is loaded again each time the member comes home. */
const refreshed = [[QueryKeys.GET_HOME_SCHEDULES], ['get-pending-reviews-home', 'home']];

function refresh() {
  // What is already on its way is not asked for again.
  for (const queryKey of refreshed) void queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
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
