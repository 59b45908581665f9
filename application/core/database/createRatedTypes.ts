import { SchedulingType } from '@/core/vocabulary';

import { RatedTypes, type RateApp } from './schema';

const fieldOfKind: Record<string, keyof RateApp> = {
  [SchedulingType.health]: 'wasRatedHealth',
  [SchedulingType.teleconsultation]: 'wasRatedTeleconsultation',
  [SchedulingType.odonto]: 'wasRatedDental',
  [SchedulingType.exam]: 'wasRatedExam',
  [RatedTypes.app]: 'wasRatedApp',
};

/** The field that records at which app version a kind of service was rated; nothing for kinds that are not rated. */
export function createRatedTypes(kind: string = RatedTypes.app, version = ''): Partial<RateApp> | undefined {
  const field = fieldOfKind[kind];
  return field && { [field]: { versionRated: version } };
}
