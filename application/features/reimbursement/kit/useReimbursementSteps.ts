import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { useStepMove } from '@/navigation/moves';

/** The ways between the steps of the open request. */
export function useReimbursementSteps() {
  const navigation = useNavigation();
  const move = useStepMove();
  return useMemo(
    () => ({
      /** Opens a step; one that is open already is returned to. */
      next: (step: string, params?: object) => move(CommonActions.navigate(step, params, { pop: true })),
      /** Nobody comes back to the present step. */
      replace: (step: string) =>
        move(
          navigation.getState()?.routes.some(({ name }) => name === step)
            ? StackActions.popTo(step)
            : StackActions.replace(step),
        ),
      /** Opens a step with nothing to go back to. */
      startWith: (step: string) => move(CommonActions.reset({ index: 0, routes: [{ name: step }] })),
    }),
    [navigation, move],
  );
}
