import { createContext, type ReactNode, useContext, useEffect, useMemo, useSyncExternalStore } from 'react';

import { operations } from './operations';
import { startSession } from './start';
import { sessionStore } from './store';
import type { AuthContext } from './types';

const Context = createContext({} as AuthContext);

/** Publishes the session to the screens; the session itself lives outside React. */
export function AuthContextProvider({ children }: { children?: ReactNode }) {
  const state = useSyncExternalStore(sessionStore.subscribe, sessionStore.getState, sessionStore.getState);
  useEffect(startSession, []);
  const value = useMemo(() => ({ ...state, ...operations }), [state]);
  return <Context.Provider value={value}>{children}</Context.Provider>;
}

/** The session's record; outside the provider an empty one. */
export const useAuth = () => useContext(Context);
