import { CommonActions } from '@react-navigation/native';
import { useMemo } from 'react';

import { useStepMove, useWayBack } from '@/navigation/moves';

import type { GuideStep } from './definition';
import { useGuide } from './store';

/** The ways between a guide's steps. A second tap, on a screen that is leaving already, moves nothing. */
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
      /** Opens a step above this one. */
      next: (step: GuideStep, params?: object) => go(step, params),
      /** Goes to a step, back to it where it is open. */
      goOnAt: (step: GuideStep) => go(step, undefined, true),
      back,
    };
  }, [move, back, routes]);
}
