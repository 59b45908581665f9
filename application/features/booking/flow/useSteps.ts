import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { goBack, leaveFlow, useStepMove } from '@/navigation/moves';

import type { Step } from './steps';
import { useBooking, useBookingOperations } from './store';

/** A teleconsultation taken in place of a visit has these alone: whoever goes elsewhere books a visit again. */
const behindUnits: readonly Step[] = ['hours', 'review', 'confirmation'];

/** Who goes here leaves behind what a triage led to: the place may not even be the member's. */
const beforeTriage: readonly Step[] = ['banner', 'initialOptions', 'place', 'choice'];

/** The ways between the steps of the open flow. */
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
      if (!behindUnits.includes(step)) goInPerson();
      if (beforeTriage.includes(step)) leaveTriage();
    };
    /** Opens a step; one that is open already is returned to, and what lies above it goes. */
    const next = (step: Step, params?: object) => {
      prepare(step);
      move(CommonActions.navigate(nameOf(step), params, { pop: true }));
    };
    /** Opens a step in the place of the present one. */
    const replace = (step: Step, params?: object) => move(StackActions.replace(nameOf(step), params));
    /** Opens a step with nothing to go back to, or another one with only this beneath. */
    const endWith = (step: Step, above?: { step: Step; params?: object }) => {
      prepare(step);
      const routes = [{ name: nameOf(step) }, ...(above ? [{ name: nameOf(above.step), params: above.params }] : [])];
      navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    };
    // From behind a triage back to before it: its answers are gone.
    const back = cameByScript ? () => next('choice') : goBack;
    return { next, replace, endWith, cameByScript, back, leave: leaveFlow };
  }, [navigation, move, routes, cameByScript, leaveTriage, goInPerson]);
}

/** Which step shows the caller. */
export function useStep(): Step {
  const { name } = useRoute();
  const { routes } = useBooking(({ flow }) => flow);
  return (Object.keys(routes) as Step[]).find((step) => routes[step] === name) ?? 'choice';
}
