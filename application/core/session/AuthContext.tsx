import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';

import { useToday } from '@/core/device/useToday';

import { operations } from './operations';
import { startSession } from './start';
import { session, sessionStore } from './store';
import type { AuthContext, SessionState } from './types';

const Context = createContext('');

/**
 * Gives the session to the screens. The session itself lives outside React, in `store.ts`. The context holds today: with
 * a new day contracts end, though nothing of the session changes, so all who use it are drawn anew.
 */
export function AuthContextProvider({ children }: { children?: ReactNode }) {
  useEffect(startSession, []);
  return <Context.Provider value={useToday()}>{children}</Context.Provider>;
}

/** What rules such as `isDefaultUser` read by themselves: each component that uses the session follows these. */
const facts = ['selectedBeneficiary', 'selectedPlan', 'infosBeneficiary'] as const;

/** The session as one component sees it. It remembers which fields the component reads. */
function createView() {
  const fields = new Set<keyof SessionState>(facts);
  let seen = session();
  return {
    /** Stays the same while none of these fields changes. */
    getSeen: () => {
      const now = session();
      if ([...fields].some((field) => now[field] !== seen[field])) seen = now;
      return seen;
    },
    auth: new Proxy({ ...session(), ...operations } as AuthContext, {
      get(all, name: keyof AuthContext) {
        if (name in operations) return all[name];
        fields.add(name as keyof SessionState);
        return session()[name as keyof SessionState];
      },
    }),
  };
}

const outside = {} as AuthContext;

/**
 * The session and its operations. A component is drawn again only when a field changes that it reads, or the chosen person,
 * their plan, their side bar or the day: the session changes ten times while the app starts, and nearly every screen uses
 * it. Empty outside `AuthContextProvider`.
 */
export function useAuth(): AuthContext {
  const isInside = useContext(Context) !== '';
  const [{ auth, getSeen }] = useState(createView);
  useSyncExternalStore(sessionStore.subscribe, getSeen, getSeen);
  return isInside ? auth : outside;
}
