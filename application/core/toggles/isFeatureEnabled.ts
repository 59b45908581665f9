import { flag, optional } from '@/core/fields';
import { within } from '@/core/utils';

import { FeatureFlagService } from './FeatureFlagService';

/** Nobody waits longer for a switch. */
const PATIENCE = 3000;

/** Asks the back end each time. A toggle that cannot be read in time counts as off: it gives false, or no value. Never fails. */
export async function isFeatureEnabled(name: string): Promise<boolean | undefined> {
  try {
    const answer = await within(PATIENCE, new FeatureFlagService().isLatestVersion(name));
    const body = answer?.body;
    return body ? optional(flag).read(body.enabled, name) : false;
  } catch {
    return false;
  }
}
