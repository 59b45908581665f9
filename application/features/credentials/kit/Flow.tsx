import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createContext, useContext, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';

import type { RecoveryIdentity } from '@/features/password-operations';

import type { Beneficiary } from '../services/RegisterService';

/** What a flow has learnt from the member so far. */
export interface Known {
  startedAt: number;
  identity?: RecoveryIdentity;
  beneficiary?: Beneficiary;
  contacts?: { email: string; phone: string };
  cdPessoa?: string;
  /** The code that the back end accepted. */
  code?: string;
  /** From here the wait for another code counts. */
  codeSentAt?: number;
  /** Of a member who comes from the former app. */
  access?: { cdAcesso: string | number; usuario: string };
  password?: string;
}

interface Step {
  Screen: ComponentType;
  /** What the steps before must have found out. */
  needs?: keyof Known;
}

const FlowContext = createContext<StoreApi<Known> | null>(null);

function useFlowStore() {
  const store = useContext(FlowContext);
  if (!store) throw new Error('Only the steps of a flow know about it.');
  return store;
}

const useKnown = <Part,>(choose: (known: Known) => Part) => useStore(useFlowStore(), choose);
export const useKeep = () => useFlowStore().setState as (news: Partial<Known>) => void;

/** What the step needs: it is not drawn without. */
export function useNeeded<Name extends keyof Known>(name: Name) {
  return useKnown((known) => known[name]) as NonNullable<Known[Name]>;
}

const Stack = createNativeStackNavigator();

interface FlowProps {
  /** Route names with their screens; the first one begins. */
  steps: Record<string, Step>;
  known?: Partial<Known>;
}

/**
 * A stack of steps on the way to a password. What the member types stays in memory, as long as the flow is open: never in
 * a route, an address or a store of the phone. A step that the browser brings back without it leads to the first one.
 */
export function Flow({ steps, known }: FlowProps) {
  const [store] = useState(() => createStore<Known>(() => ({ startedAt: Date.now(), ...known })));
  const [first = ''] = Object.keys(steps);
  return (
    <FlowContext value={store}>
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children, route, navigation }) => (
          <Guard first={first} navigation={navigation} needs={steps[route.name]?.needs}>
            {children}
          </Guard>
        )}
      >
        {Object.entries(steps).map(([name, { Screen }]) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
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
