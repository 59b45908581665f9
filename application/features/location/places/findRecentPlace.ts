import { settings } from '@/core/settings';

import { isOffered } from '../device/deviceRegion';
import { createPlaceLists } from './placeLists';
import { readRecentLocation, type RecentLocation } from './recentLocation';
import { sourceOf } from './sources';

/** The place that was chosen last on this phone, where authorizations can be asked for there. */
export async function findRecentPlace(): Promise<RecentLocation | undefined> {
  const stored = await readRecentLocation();
  if (!stored) return undefined;
  const registration = settings.DEFAULT_HEALTH_PLAN_REGISTRATION;
  const lists = createPlaceLists({ health: registration, dental: async () => registration });
  const place = { state: stored.state.name, stateCode: stored.state.value, city: stored.city.value };
  // Without the lists the member chooses anew.
  const isKnown = await isOffered(place, sourceOf('authorization', lists)).catch(() => false);
  return isKnown ? stored : undefined;
}
