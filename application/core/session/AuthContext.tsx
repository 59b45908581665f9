import { createContext, type ReactNode, useContext, useEffect, useMemo, useSyncExternalStore } from 'react';

import { operations } from './operations';
import { startSession } from './start';
import { sessionStore } from './store';
import type { AuthContext } from './types';

const Context = createContext({} as AuthContext);

/** Gives the session to the screens. The session itself lives outside React, in `store.ts`. */
export function AuthContextProvider({ children }: { children?: ReactNode }) {
  const state = useSyncExternalStore(sessionStore.subscribe, sessionStore.getState, sessionStore.getState);
  useEffect(startSession, []);
  const value = useMemo(() => ({ ...state, ...operations }), [state]);
  return <Context.Provider value={value}>{children}</Context.Provider>;
}

/** The session and its operations. Empty outside `AuthContextProvider`. */
export const useAuth = () => useContext(Context);
