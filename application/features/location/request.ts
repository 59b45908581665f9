import { createStore, type StoreApi } from 'zustand/vanilla';

import type { SchedulingType } from '@/core/vocabulary';
import type { TypeLocationFlow } from '@/features/plans';
import { carried, carry } from '@/navigation/carried';

import type { LocationOption } from './places/options';
import type { RecentLocation } from './places/recentLocation';
import type { LocationSource } from './places/sources';

/** Something that the opener offers if the member doesn't find their state or city. */
export interface LocationAction {
  /** The text of its button. */
  name: string;
  onPress: () => void;
}

/** What a feature says when it asks the member for a place. */
export interface LocationRequest {
  typeLocationFlow: TypeLocationFlow;
  /** Where the lists of places come from. Without it, that is the member's plan. */
  source?: LocationSource;
  /** The place that was chosen before. It is offered first, and the member is asked before they change the state. */
  present?: RecentLocation;
  /** The registration of the plan whose network counts. Without it, that is the chosen beneficiary's own plan. */
  planRegistration?: string;
  /** The kind of booking for which the place is needed. */
  scheduleType?: SchedulingType;
  /** Whether the texts are those of the provider guides. */
  guideFlow?: boolean;
  /** Whether the member reads that there is nothing near their position. */
  noUnitsNearYou?: boolean;
  drawerInfoNotFound?: {
    descriptionEmptySearchState?: string;
    descriptionEmptySearchCity?: string;
    primaryButton?: LocationAction;
    secondButton?: LocationAction;
  };
  /**
   * The route that goes on with the place. It gets a `LocationAnswer`. Without it, the member comes back to the opener.
   */
  routeBack?: string;
  /** Called with the choice, right before `routeBack` opens. */
  onUpdateLocation?: (city: LocationOption, state: LocationOption) => void;
  /** The chosen state. Once there is one, its cities are shown. */
  state?: LocationOption;
}

/** The chosen place, in the form in which `routeBack` gets it. */
export interface LocationData {
  city: string;
  state: string;
  uf: string;
  /** One of `TypeLocalEnum`, if the list contains zones besides cities. */
  typeCity?: string;
  neighborhood?: string;
}

/** The parameters of the location navigator. The request itself is kept in memory under this id. */
export type LocationRequestParams = { placeRequest: string };
/** The parameters that `routeBack` gets. */
export type LocationAnswer = LocationRequestParams & { locationData: LocationData };

export type OpenRequest = StoreApi<LocationRequest> & LocationRequestParams;

/** Asks the member for a place: `navigation.navigate(Screens.LOCATION_SELECT, requestLocation({ ... }))`. */
export function requestLocation(request: LocationRequest): LocationRequestParams {
  const open = createStore(() => request) as OpenRequest;
  open.placeRequest = carry(open);
  return { placeRequest: open.placeRequest };
}

/** The request that belongs to a route's parameters. Undefined if it is gone, as after a reload. */
export const openRequest = ({ placeRequest }: LocationRequestParams) => carried<OpenRequest>({ carried: placeRequest });

/** Lets the member choose among the cities of a state again. The screen that got the answer goes back to them. */
export function reopenCities(answer: LocationRequestParams, state: LocationOption): void {
  openRequest(answer)?.setState({ state });
}
