import { createStore } from 'zustand/vanilla';

import { loadingStatesEnum, PlanTypes } from '@/core/vocabulary';

import { account } from './turns';
import type { SessionState } from './types';

const signedOff = {
  infosBeneficiary: undefined,
  sideBarState: loadingStatesEnum.STAND_BY,
  plans: [],
  beneficiaries: [],
  selectedBeneficiary: undefined,
  selectedPlan: undefined,
  separateBeneficiaries: [],
  everybody: [],
  token: null,
} satisfies Partial<SessionState>;

/** Holds the session. Screens read it through `useAuth`, other code through `session()`. */
export const sessionStore = createStore<SessionState>(() => ({
  ...signedOff,
  user: null,
  loading: loadingStatesEnum.STAND_BY,
  planType: PlanTypes.HEALTH,
  infoFirstAccess: [],
  selectedPlanTypeId: null,
}));

export const session = sessionStore.getState;
export const changeSession = (change: Partial<SessionState>) => sessionStore.setState(change);

export function resetAuthStates(): void {
  // If something was loading, it belonged to the former member.
  changeSession({ ...signedOff, loading: loadingStatesEnum.DONE });
}

/**
 * For functions that change the session after a wait: `change` does nothing once the member has signed off or somebody
 * else has signed in.
 */
export function holdAccount() {
  const isSame = account.hold();
  return {
    isSame,
    change: (change: Partial<SessionState>) => {
      if (isSame()) changeSession(change);
    },
  };
}
