import { CommonActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { carry } from '@/navigation/carried';
import { useStepMove } from '@/navigation/moves';
import { SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

/** What the details of a request are opened with. */
export interface OpenedRequest {
  nuControle: string | number;
  /** It has just been sent. */
  isNewRequest?: boolean;
}

/** The ways between the steps of a request, and out of it. Nobody comes back into one that is finished or given up. */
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
