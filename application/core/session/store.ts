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
  hasLeft: false,
  selectedPlan: undefined,
  separateBeneficiaries: [],
  everybody: [],
  token: null,
} satisfies Partial<SessionState>;

/** The one place where the session lives; screens see it through `useAuth`. */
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
  // What was under way was the former member's.
  changeSession({ ...signedOff, loading: loadingStatesEnum.DONE });
}

/** What changes the session after a wait goes through here: it is dropped once somebody else has signed in, or nobody is. */
export function holdAccount() {
  const isSame = account.hold();
  return {
    isSame,
    change: (change: Partial<SessionState>) => {
      if (isSame()) changeSession(change);
    },
  };
}
