import { flag, optional } from '@/core/fields';
import { within } from '@/core/utils';

import { FeatureFlagService } from './FeatureFlagService';
import { PATIENCE } from './patience';

/** Asks the back end each time. A toggle that cannot be read counts as off: it gives false, or no value. Never fails. */
export async function readFeature(name: string): Promise<boolean | undefined> {
  try {
    const { body } = await new FeatureFlagService().isLatestVersion(name);
    return body ? optional(flag).read(body.enabled, name) : false;
  } catch {
    return false;
  }
}

/** The same for whoever waits for the answer: one that takes too long counts as off. */
export async function isFeatureEnabled(name: string): Promise<boolean | undefined> {
  const answer = await within(
    PATIENCE,
    readFeature(name).then((isOn) => ({ isOn })),
  );
  return answer ? answer.isOn : false;
}
