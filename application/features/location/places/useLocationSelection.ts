import { useMemo } from 'react';

import { settings } from '@/core/settings';

import { checkProximityNetworksHealth, getCoords } from './geolocation';
import { createPlaceLists } from './placeLists';

/** The dental plan has a registration of its own, which only the member cards name. */
async function dentalRegistration(planRegistration?: string): Promise<string> {
  const { findDentalRegistration } = await import('@/features/member-card');
  return (await findDentalRegistration(planRegistration)) ?? settings.DEFAULT_DENTAL_PLAN_REGISTRATION;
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
