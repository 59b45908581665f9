import { createStore, type StoreApi } from 'zustand/vanilla';

import type { SchedulingType } from '@/core/vocabulary';
import type { TypeLocationFlow } from '@/features/plans';
import { carried, carry } from '@/navigation/carried';

import type { LocationOption } from './places/options';
import type { RecentLocation } from './places/recentLocation';
import type { LocationSource } from './places/sources';

/** A way on that the opener offers when the member's state or city is missing. */
export interface LocationAction {
  /** The label of its button. */
  name: string;
  /** May give whether it has opened: the offer stays until then. */
  onPress: () => void | Promise<boolean>;
}

/** What a feature says when it asks the member for a place. */
export interface LocationRequest {
  typeLocationFlow: TypeLocationFlow;
  /** The lists to choose from; without it those of the member's plan. */
  source?: LocationSource;
  /** What was chosen before: offered first, and the member is asked before another state takes its place. */
  present?: RecentLocation;
  /** The registration of the plan whose network counts, where it is not the selected beneficiary's (`nuRegistroPlano`). */
  planRegistration?: string;
  /** The kind of booking that needs the place. */
  scheduleType?: SchedulingType;
  /** Speaks as the provider guides do. */
  guideFlow?: boolean;
  /** Says that there is nothing near the member's position. */
  noUnitsNearYou?: boolean;
  drawerInfoNotFound?: {
    descriptionEmptySearchState?: string;
    descriptionEmptySearchCity?: string;
    primaryButton?: LocationAction;
    secondButton?: LocationAction;
  };
  /** The route that goes on with the place, as a `LocationAnswer`; without it the member comes back to the opener. */
  routeBack?: string;
  /** Told of the choice just before `routeBack` opens. */
  onUpdateLocation?: (city: LocationOption, state: LocationOption) => void;
  /** The chosen state: while there is one, its cities show. */
  state?: LocationOption;
}

/** The chosen place, as `routeBack` gets it. */
export interface LocationData {
  city: string;
  state: string;
  uf: string;
  /** `TypeLocalEnum`, where the list has zones besides cities. */
  typeCity?: string;
  neighborhood?: string;
}

/** The parameters of the location navigator: the request itself stays in memory, under this id. */
export type LocationRequestParams = { placeRequest: string };
/** The parameters of `routeBack`. */
export type LocationAnswer = LocationRequestParams & { locationData: LocationData };

export type OpenRequest = StoreApi<LocationRequest> & LocationRequestParams;

/** `navigation.navigate(Screens.LOCATION_SELECT, requestLocation({ ... }))` asks the member for a place. */
export function requestLocation(request: LocationRequest): LocationRequestParams {
  const open = createStore(() => request) as OpenRequest;
  open.placeRequest = carry(open);
  return { placeRequest: open.placeRequest };
}

/** The request behind the parameters of a route; nothing when it is gone. */
export const openRequest = ({ placeRequest }: LocationRequestParams) => carried<OpenRequest>({ carried: placeRequest });

/** Puts the cities of a state before the member again; the screen that got the answer then goes back to them. */
export function reopenCities(answer: LocationRequestParams, state: LocationOption): void {
  openRequest(answer)?.setState({ state });
}
