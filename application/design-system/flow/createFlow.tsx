import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createContext, useCallback, useContext, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';

import { useHalfDone } from '@/navigation/unsaved';

export interface FlowStep<Known> {
  Screen: ComponentType;
  /** What the steps before must have found out. */
  needs?: keyof Known;
  options?: NativeStackNavigationOptions;
  initialParams?: object;
  /** With a new id the step opens once more, above the one that is open already. */
  getId?: (options: { params?: object }) => string | undefined;
}

export interface FlowProps<Known> {
  /** Route names with their screens. */
  steps: Record<string, FlowStep<Known>>;
  /** The step that begins; without it the first one of the list. */
  first?: string;
  /** What is known at the start. */
  known: () => Known;
  /** Works beside the steps, with the same store. */
  children?: ReactNode;
}

/**
 * A stack of steps with a store that all of them share. What the member enters stays in memory, as long as the flow is open:
 * never in a route, an address or a store of the phone. A step that finds it gone after a reload leads to the first one.
 * From the first change on it counts as half-done, unless `hasWork` finds nothing in it that would be missed.
 */
export function createFlow<Known extends object>(hasWork: (known: Known) => boolean = () => true) {
  const Stack = createNativeStackNavigator();
  const FlowContext = createContext<StoreApi<Known> | null>(null);

  function useFlowStore(): StoreApi<Known> {
    const store = useContext(FlowContext);
    if (!store) throw new Error('Only the steps of a flow know about it.');
    return store;
  }
  const useKnown = <Part,>(choose: (known: Known) => Part): Part => useStore(useFlowStore(), choose);

  function Flow({ steps, first = Object.keys(steps)[0] ?? '', known, children: others }: FlowProps<Known>) {
    const [store] = useState(() => createStore<Known>(known));
    useHalfDone(useCallback(() => store.getState() !== store.getInitialState() && hasWork(store.getState()), [store]));
    return (
      <FlowContext value={store}>
        <Stack.Navigator
          initialRouteName={first}
          screenOptions={{ headerShown: false }}
          screenLayout={({ children, route, navigation }) => (
            <Guard first={first} navigation={navigation} needs={steps[route.name]?.needs}>
              {children}
            </Guard>
          )}
        >
          {Object.entries(steps).map(([name, { Screen, ...step }]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={Screen}
              options={step.options}
              initialParams={step.initialParams}
              getId={step.getId}
            />
          ))}
        </Stack.Navigator>
        {others}
      </FlowContext>
    );
  }

  interface GuardProps {
    first: string;
    navigation: NavigationProp<ParamListBase>;
    needs?: keyof Known;
    children: ReactNode;
  }

  function Guard({ first, navigation, needs, children }: GuardProps) {
    const isReady = useKnown((known) => !needs || known[needs] !== undefined);
    useEffect(() => {
      if (!isReady) navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: first }] }));
    }, [isReady, first, navigation]);
    return isReady ? children : null;
  }

  return {
    Flow,
    useFlowStore,
    useKnown,
    useKeep: () => useFlowStore().setState as (news: Partial<Known>) => void,
    /** What the step needs: it is not drawn without. */
    useNeeded: <Name extends keyof Known>(name: Name) => useKnown((known) => known[name]) as NonNullable<Known[Name]>,
  };
}
