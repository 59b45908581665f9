import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAuth } from '@/core/session';

import type { GuideDefinition, Search } from './definition';
import { useGuide } from './store';

/** Something that the back end tells the member of a guide. It is asked for each time that a step opens. */
export function useGuideQuery<Result>(
  name: string,
  parts: readonly unknown[],
  ask: (guide: GuideDefinition, registration?: string) => Promise<Result>,
) {
  const guide = useGuide();
  const { cdUsuarioC, nuRegistroPlano } = useAuth().selectedBeneficiary ?? {};
  return useQuery({
    queryKey: ['provider-guide', guide.name, name, cdUsuarioC, ...parts],
    queryFn: () => ask(guide, nuRegistroPlano),
  });
}

/** The units that a search finds: each search has an answer of its own, so that none shows under another. */
export const unitsQuery = (guide: GuideDefinition, member: string | undefined, search: Search, distance: number) =>
  queryOptions({
    queryKey: ['provider-guide', guide.name, 'units', member, search, distance],
    queryFn: () => guide.getUnits(search, distance),
  });
