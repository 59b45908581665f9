import { flag, optional } from '@/core/fields';
import { badStatusOf, FailedAnswer } from '@/core/http';
import { within } from '@/core/utils';

import { FeatureFlagService } from './FeatureFlagService';
import { PATIENCE } from './patience';

/** What each toggle's latest answer was. */
const heard = new Map<string, boolean | undefined>();

/** Asks the back end for a toggle each time. Returns undefined for an unknown toggle, and fails if no answer comes. */
export async function readFeature(name: string): Promise<boolean | undefined> {
  const { statusCode, body } = await new FeatureFlagService().isLatestVersion(name);
  if (![undefined, 'notFound'].includes(badStatusOf({ statusCode }))) throw new FailedAnswer(name, statusCode);
  const isOn = body ? optional(flag).read(body.enabled, name) : false;
  heard.set(name, isOn);
  return isOn;
}

/**
 * Asks for a toggle after a press that shows that it waits. After three seconds the value heard last counts; where none
 * was ever heard, the answer is waited for. Without one the toggle is off. Never fails. Where nothing shows the wait, use
 * `featureQuery`: it never takes longer than three seconds.
 */
export async function isFeatureEnabled(name: string): Promise<boolean | undefined> {
  const answer = readFeature(name).catch(() => false);
  return heard.has(name) ? ((await within(PATIENCE, answer)) ?? heard.get(name)) : answer;
}
