import { useMemo } from 'react';

import { getRealm } from '@/core/database';
import { session } from '@/core/session';
import { settings } from '@/core/settings';

import { checkProximityNetworksHealth, getCoords } from './geolocation';
import { createPlaceLists } from './placeLists';

/** The dental plan has a registration of its own, which only the member cards name. */
async function dentalRegistration(planRegistration?: string): Promise<string> {
  const { getRegisterAnsDental } = await import('@/features/member-card');
  const { selectedBeneficiary, selectedPlan } = session();
  const { ansRegisterDental, ansRegisterDentalRealm } = await getRegisterAnsDental({
    selectedBeneficiary,
    selectedPlan,
    getInfosBeneficiariesUserCardOffline: async () => (await getRealm()).objects('userCardOffline'),
  });
  const known = [ansRegisterDental, ansRegisterDentalRealm, planRegistration].map((code) => code?.trim());
  return known.find(Boolean) ?? settings.DEFAULT_DENTAL_PLAN_REGISTRATION;
}

/** The lists of places for the plan with this registration (`nuRegistroPlano`), and what lies near the phone. */
export function useLocationSelection(planRegistration?: string) {
  return useMemo(
    () => ({
      ...createPlaceLists({
        health: planRegistration || settings.DEFAULT_HEALTH_PLAN_REGISTRATION,
        dental: () => dentalRegistration(planRegistration),
      }),
      getCoords,
      checkProximityNetworksHealth,
    }),
    [planRegistration],
  );
}
