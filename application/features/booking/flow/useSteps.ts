import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { goBack, leaveFlow, useStepMove } from '@/navigation/moves';

import type { BookingFlow } from './flows';
import { parts, type Step } from './steps';
import { useBooking, useBookingOperations } from './store';

/** Leads from step to step in the open flow. */
export function useSteps() {
  const navigation = useNavigation();
  const move = useStepMove();
  const { cameByScript } = (useRoute().params ?? {}) as { cameByScript?: boolean };
  const { routes } = useBooking(({ flow }) => flow);
  const { leaveTriage, goInPerson } = useBookingOperations();
  return useMemo(() => {
    const nameOf = (step: Step) => {
      const name = routes[step];
      if (!name) throw new Error(`This flow has no step "${step}".`);
      return name;
    };
    const prepare = (step: Step) => {
      if (!navigation.isFocused()) return;
      if (parts[step] !== 'hour') goInPerson();
      if (parts[step] === 'start') leaveTriage();
    };
    /** Opens a step. If it is already open, the member returns to it, and what lies above it is closed. */
    const next = (step: Step, params?: object) => {
      prepare(step);
      move(CommonActions.navigate(nameOf(step), params, { pop: true }));
    };
    /** Opens a step in place of the current one. */
    const replace = (step: Step, params?: object) => move(StackActions.replace(nameOf(step), params));
    /** Opens a step from which nobody can go back, or with only this one beneath another. */
    const endWith = (step: Step, above?: { step: Step; params?: object }) => {
      prepare(step);
      const routes = [{ name: nameOf(step) }, ...(above ? [{ name: nameOf(above.step), params: above.params }] : [])];
      navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    };
    // From the steps after a triage, the way back leads to before it, because its answers are gone.
    const back = cameByScript ? () => next('choice') : goBack;
    return { next, replace, endWith, cameByScript, back, leave: leaveFlow };
  }, [navigation, move, routes, cameByScript, leaveTriage, goInPerson]);
}

/** The step to which a route leads. */
export const stepAt = (routes: BookingFlow['routes'], name: string) =>
  (Object.keys(routes) as Step[]).find((step) => routes[step] === name) ?? 'choice';

/** The step in which the component is shown. */
export function useStep(): Step {
  const { name } = useRoute();
  const { routes } = useBooking(({ flow }) => flow);
  return stepAt(routes, name);
}
