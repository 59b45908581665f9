import { SchedulingType } from '@/core/vocabulary';

import { RatedTypes, type RateApp } from './schema';

const fieldOfKind: Record<string, keyof RateApp> = {
  [SchedulingType.health]: 'wasRatedHealth',
  [SchedulingType.teleconsultation]: 'wasRatedTeleconsultation',
  [SchedulingType.odonto]: 'wasRatedDental',
  [SchedulingType.exam]: 'wasRatedExam',
  [RatedTypes.app]: 'wasRatedApp',
};

/**
 * The field of the stored ratings that records at which app version a kind of service was rated. Empty for kinds that
 * nobody rates.
 */
export function createRatedTypes(kind: string = RatedTypes.app, version = ''): Partial<RateApp> | undefined {
  const field = fieldOfKind[kind];
  return field && { [field]: { versionRated: version } };
}
