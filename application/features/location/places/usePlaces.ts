import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient } from '@/core/query';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';

import type { LocationOption } from './options';
import { readRecentLocation } from './recentLocation';
import { sourceOf, type SourceName } from './sources';
import { useLocationSelection } from './useLocationSelection';

export interface PlacesOptions {
  source: SourceName;
  planRegistration?: string;
  /** The state whose cities are wanted. */
  state?: LocationOption;
  /** Looks for the place chosen last among these. */
  withRecent?: boolean;
}

/**
 * The states, or the cities of the chosen one. What was loaded before shows at once and is asked for again whenever the
 * screen comes into view.
 */
export function usePlaces({ source, planRegistration, state, withRecent = false }: PlacesOptions) {
  const { selectedBeneficiary } = useAuth();
  const registration = planRegistration ?? selectedBeneficiary?.nuRegistroPlano;
  const lists = useLocationSelection(registration);
  const subscribed = useIsFocused();

  const options = useMemo(() => {
    const places = sourceOf(source, lists);
    const key = ['places', selectedBeneficiary?.cdUsuarioC, registration, source];
    const request = (name: string, load: () => Promise<LocationOption[]>) =>
      queryOptions({
        queryKey: [...key, name],
        // The client has tried again by itself where that helps.
        queryFn: () =>
          load().catch((error: unknown) => {
            SendError(error);
            throw error;
          }),
      });
    return {
      states: request('states', places.states),
      citiesOf: (uf: string) => request(uf, () => places.cities(uf)),
    };
  }, [source, lists, registration, selectedBeneficiary?.cdUsuarioC]);

  const states = useQuery({ ...options.states, subscribed });
  const cities = useQuery({ ...options.citiesOf(state?.value ?? ''), enabled: state !== undefined, subscribed });
  const recent = useQuery({
    queryKey: [...options.states.queryKey, 'recent'],
    enabled: withRecent && states.data !== undefined,
    subscribed,
    queryFn: async () => {
      const stored = await readRecentLocation();
      if (!stored || !states.data?.some(({ name }) => name === stored.state.name)) return null;
      const found = await queryClient.fetchQuery(options.citiesOf(stored.state.value));
      return found.some(({ name }) => name === stored.city.name) ? stored : null;
    },
  });

  const { data, isError } = state ? cities : states;
  return {
    data,
    isError: isError && data === undefined,
    // A card that came after the list would push it away from under the member's finger.
    isReady: data !== undefined && (state !== undefined || !withRecent || !recent.isPending),
    recentLocation: recent.data ?? undefined,
  };
}
