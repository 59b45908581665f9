import { flag, optional } from '@/core/fields';

import { FeatureFlagService } from './FeatureFlagService';

/** Asks the back end each time. A toggle that cannot be read counts as off: it gives false, or no value. Never fails. */
export async function isFeatureEnabled(name: string): Promise<boolean | undefined> {
  try {
    const { body } = await new FeatureFlagService().isLatestVersion(name);
    return body ? optional(flag).read(body.enabled, name) : false;
  } catch {
    return false;
  }
}
