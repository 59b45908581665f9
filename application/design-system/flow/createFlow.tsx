import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createContext, useContext, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';

export interface FlowStep<Known> {
  Screen: ComponentType;
  /** The field of the store that an earlier step has to fill. Without it, the member is led to the first step. */
  needs?: keyof Known;
  options?: NativeStackNavigationOptions;
  initialParams?: object;
  /**
   * Returns an id for the step's parameters. With another id the step is opened once more, above the one that is open.
   */
  getId?: (options: { params?: object }) => string | undefined;
}

export interface FlowProps<Known> {
  /** For each route name its screen. */
  steps: Record<string, FlowStep<Known>>;
  /** The route name of the first step. Without it, the first one of `steps` is taken. */
  first?: string;
  /** Returns the content of the store at the start of the flow. */
  known: () => Known;
  /** Components that work beside the steps and use the same store. */
  children?: ReactNode;
}

/**
 * Makes a flow: a stack of steps that share a store. The store lasts as long as the flow is open, and what the member
 * enters stays only there, never in a route, an address or the phone's storage. After a reload it is gone, so a step
 * that needs it leads to the first one.
 */
export function createFlow<Known extends object>() {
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
      // If the flow's code has just been loaded, its navigator writes its first state after this effect, and over it.
      if (!isReady)
        queueMicrotask(() => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: first }] })));
    }, [isReady, first, navigation]);
    return isReady ? children : null;
  }

  return {
    Flow,
    useFlowStore,
    useKnown,
    useKeep: () => useFlowStore().setState as (news: Partial<Known>) => void,
    /** For a step that needs this field: returns it, and can rely on it, since the step isn't drawn without it. */
    useNeeded: <Name extends keyof Known>(name: Name) => useKnown((known) => known[name]) as NonNullable<Known[Name]>,
  };
}
