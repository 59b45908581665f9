import { CommonActions } from '@react-navigation/native';
import { useMemo } from 'react';

import { useStepMove, useWayBack } from '@/navigation/moves';

import type { GuideStep } from './definition';
import { useGuide } from './store';

/** Leads from step to step in a guide. A second press on a screen that is already closing does nothing. */
export function useGuideSteps() {
  const move = useStepMove();
  const back = useWayBack();
  const { routes } = useGuide();
  return useMemo(() => {
    const go = (step: GuideStep, params?: object, pop = false) => {
      const route = routes[step];
      if (route) move(CommonActions.navigate(route, params, { pop }));
    };
    return {
      /** Opens a step above the current one. */
      next: (step: GuideStep, params?: object) => go(step, params),
      /** Goes to a step. If it is already open, the member returns to it. */
      goOnAt: (step: GuideStep) => go(step, undefined, true),
      back,
    };
  }, [move, back, routes]);
}
