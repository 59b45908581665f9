import { createStore } from 'zustand/vanilla';

import { loadingStatesEnum, PlanTypes } from '@/core/vocabulary';

import type { SessionState } from './types';

const signedOff = {
  infosBeneficiary: undefined,
  plans: [],
  beneficiaries: [],
  selectedBeneficiary: undefined,
  selectedPlan: undefined,
  separateBeneficiaries: [],
  token: null,
} satisfies Partial<SessionState>;

/** The one place where the session lives; screens see it through `useAuth`. */
export const sessionStore = createStore<SessionState>(() => ({
  ...signedOff,
  user: null,
  loading: loadingStatesEnum.STAND_BY,
  planType: PlanTypes.HEALTH,
  isBiometryAuthentication: false,
  infoFirstAccess: [],
  selectedPlanTypeId: null,
}));

export const session = sessionStore.getState;
export const changeSession = (change: Partial<SessionState>) => sessionStore.setState(change);

export function resetAuthStates(): void {
  changeSession(signedOff);
}
