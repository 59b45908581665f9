import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

/** The ways between the steps of the open request. */
export function useMoves() {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      /** Opens a step; one that is open already is returned to. */
      next: (step: string) => navigation.dispatch(CommonActions.navigate(step, undefined, { pop: true })),
      replace: (step: string) => navigation.dispatch(StackActions.replace(step)),
      /** Opens a step with nothing to go back to. */
      startWith: (step: string) => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: step }] })),
    }),
    [navigation],
  );
}
