import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { useStepMove } from '@/navigation/moves';

/** Leads from step to step in the flows of reimbursement. */
export function useReimbursementSteps() {
  const navigation = useNavigation();
  const move = useStepMove();
  return useMemo(
    () => ({
      /** Opens a step. If it is already open, the member returns to it. */
      next: (step: string, params?: object) => move(CommonActions.navigate(step, params, { pop: true })),
      /** Opens a step in place of the current one, so that nobody comes back to that. */
      replace: (step: string) =>
        move(
          navigation.getState()?.routes.some(({ name }) => name === step)
            ? StackActions.popTo(step)
            : StackActions.replace(step),
        ),
      /** Opens a step from which nobody can go back. */
      startWith: (step: string) => move(CommonActions.reset({ index: 0, routes: [{ name: step }] })),
    }),
    [navigation, move],
  );
}
