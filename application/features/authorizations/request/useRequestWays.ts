import { CommonActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { carry } from '@/navigation/carried';
import { useStepMove } from '@/navigation/moves';
import { SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

/** What is handed to the details of a request. */
export interface OpenedRequest {
  nuControle: string | number;
  /** The request has just been sent. */
  isNewRequest?: boolean;
}

/** Leads from step to step in a request, and out of it. Nobody gets back into a request that has ended. */
export function useRequestWays() {
  const navigation = useNavigation();
  const move = useStepMove();
  return useMemo(() => {
    const restart = (...routes: { name: string; params?: object }[]) =>
      navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    const list = (tab?: string) => ({ name: Screens.AUTHORIZATIONS_LIST, params: tab ? { screen: tab } : undefined });
    return {
      next: (screen: string, params?: object) => move(CommonActions.navigate(screen, params, { pop: true })),
      toList: () => restart(list()),
      toListInProgress: () => restart(list(Screens.AUTHORIZATIONS_ON_GOING)),
      toDetails: (nuControle: string | number) => {
        const opened: OpenedRequest = { nuControle, isNewRequest: true };
        restart(list(Screens.AUTHORIZATIONS_ON_GOING), {
          name: Screens.AUTHORIZATIONS_DETAILS,
          params: { carried: carry(opened) },
        });
      },
    };
  }, [navigation, move]);
}
