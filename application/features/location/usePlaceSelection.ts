import { useCallback, useMemo, useState } from 'react';
import { useStore } from 'zustand';

import { normalizeString, searchFor } from '@/core/utils';

import type { LocationPlace } from './device/deviceRegion';
import type { LocationOption } from './places/options';
import { usePlaces, type PlacesOptions } from './places/usePlaces';
import type { OpenRequest } from './request';

interface Options extends Omit<PlacesOptions, 'state'> {
  /** Contains the chosen state. As soon as there is one, the list shows its cities. */
  request: OpenRequest;
  /**
   * Where the phone is, or the place chosen before. If the member chooses another state or city, they are asked once
   * more. Without a city, only the state counts.
   */
  device?: LocationPlace;
  // `onPick` and `onCity` have to stay the same functions, or every row of the list is drawn again.
  onPick?: (option: LocationOption, isCity: boolean) => void;
  onCity: (city: LocationOption, state: LocationOption, wasAsked: boolean) => void;
}

/** First the state, then one of its cities, on one screen. */
export function usePlaceSelection({ request, device, onPick, onCity, ...places }: Options) {
  const state = useStore(request, (asked) => asked.state);
  const { data, ...list } = usePlaces({ ...places, state });
  const [search, setSearch] = useState('');
  const [pending, setPending] = useState<LocationOption>();
  const [isAsking, setIsAsking] = useState(false);

  const options = useMemo(() => {
    const fits = searchFor(search);
    return (data ?? []).filter(({ name }) => fits(normalizeString(name)));
  }, [data, search]);

  const chooseState = useCallback(
    (next?: LocationOption) => {
      setSearch('');
      request.setState({ state: next });
    },
    [request],
  );
  const backToStates = useCallback(() => {
    setPending(undefined);
    chooseState();
  }, [chooseState]);

  const take = useCallback(
    (option: LocationOption, wasAsked = false) => {
      if (!state) return chooseState(option);
      onCity(option, state, wasAsked);
      backToStates();
    },
    [state, onCity, chooseState, backToStates],
  );
  const choose = useCallback(
    (option: LocationOption) => {
      onPick?.(option, state !== undefined);
      const here = state ? device?.city : device?.stateCode;
      const isHere = !here || here === option.value;
      if (isHere || pending) return take(option);
      setPending(option);
      setIsAsking(true);
    },
    [state, device, pending, onPick, take],
  );

  return {
    ...list,
    state,
    options,
    search,
    setSearch,
    choose,
    backToStates,
    pending,
    isAsking,
    /** Keeps `pending`, so that the member isn't asked again for each city of a state that they have confirmed. */
    confirm() {
      setIsAsking(false);
      if (pending) take(pending, true);
    },
    cancel() {
      setIsAsking(false);
      setPending(undefined);
    },
  };
}
export type PlaceSelection = ReturnType<typeof usePlaceSelection>;
