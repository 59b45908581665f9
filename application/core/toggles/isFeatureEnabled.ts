import { flag, optional } from '@/core/fields';
import { badStatusOf, FailedAnswer } from '@/core/http';
import { within } from '@/core/utils';

import { FeatureFlagService } from './FeatureFlagService';
import { PATIENCE } from './patience';

/** Asks the back end for a toggle each time. Returns undefined for an unknown toggle, and fails if no answer comes. */
export async function readFeature(name: string): Promise<boolean | undefined> {
  const { statusCode, body } = await new FeatureFlagService().isLatestVersion(name);
  if (![undefined, 'notFound'].includes(badStatusOf({ statusCode }))) throw new FailedAnswer(name, statusCode);
  return body ? optional(flag).read(body.enabled, name) : false;
}

/**
 * Asks for a toggle where somebody waits for it. If no answer comes within three seconds, the toggle counts as off.
 * Never fails.
 */
export async function isFeatureEnabled(name: string): Promise<boolean | undefined> {
  const answer = await within(
    PATIENCE,
    readFeature(name).then(
      (isOn) => ({ isOn }),
      () => undefined,
    ),
  );
  return answer ? answer.isOn : false;
}
