import { CommonActions, useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import { goBack } from '@/navigation/moves';

import type { GuideStep } from './definition';
import { useGuide } from './store';

/** The ways between a guide's steps. A second tap, on a screen that is leaving already, moves nothing. */
export function useGuideSteps() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { routes } = useGuide();
  return useMemo(() => {
    const go = (step: GuideStep, params?: object, pop = false) => {
      const route = routes[step];
      if (route && navigation.isFocused()) navigation.dispatch(CommonActions.navigate(route, params, { pop }));
    };
    return {
      /** Opens a step above this one. */
      next: (step: GuideStep, params?: object) => go(step, params),
      /** Goes to a step, back to it where it is open. */
      goOnAt: (step: GuideStep) => go(step, undefined, true),
      back: () => {
        if (navigation.isFocused()) goBack();
      },
    };
  }, [navigation, routes]);
}
