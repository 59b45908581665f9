import type { LocationOption } from './options';
import type { PlaceLists } from './placeLists';

export interface PlaceSource {
  states: () => Promise<LocationOption[]>;
  cities: (uf: string) => Promise<LocationOption[]>;
}

/** Which lists belong together, by who asks. */
const named = {
  dental: (lists: PlaceLists) => ({ states: lists.odontoStates, cities: lists.odontoCities }),
  medicalGuide: (lists: PlaceLists) => ({ states: lists.healthStates, cities: lists.healthCities }),
  health: (lists: PlaceLists) => ({ states: lists.healthStatesBookingFlow, cities: lists.healthCitiesBookingFlow }),
  healthRegions: (lists: PlaceLists) => ({
    states: lists.healthStatesBookingFlow,
    cities: lists.healthCitiesRegionsBookingFlow,
  }),
  healthV2: (lists: PlaceLists) => ({
    states: lists.healthStatesBookingFlowV2,
    cities: lists.healthCitiesRegionsBookingFlowV2,
  }),
  teleconsultationV2: (lists: PlaceLists) => ({
    states: lists.healthStatesBookingFlowV2,
    cities: lists.healthCitiesBookingFlowV2,
  }),
  exam: (lists: PlaceLists) => ({ states: lists.examStatesBookingFlow, cities: lists.examCitiesBookingFlow }),
  examRegions: (lists: PlaceLists) => ({
    states: lists.examStatesBookingFlow,
    cities: lists.examCitiesRegionsBookingFlow,
  }),
  authorization: (lists: PlaceLists) => ({ states: lists.authorizationStates, cities: lists.authorizationCities }),
} satisfies Record<string, (lists: PlaceLists) => PlaceSource>;

export type LocationSource = keyof typeof named;

const orElse =
  <Args extends string[]>(first: (...args: Args) => Promise<LocationOption[]>, second: typeof first) =>
  async (...args: Args) => {
    const found = await first(...args);
    return found.length > 0 ? found : second(...args);
  };

/** The lists of the member's own plan: what the guide does not know may still be open for booking. */
const ofPlan = {
  planHealth: (lists: PlaceLists): PlaceSource => ({
    states: orElse(lists.healthStates, lists.healthStatesBookingFlow),
    cities: orElse(lists.healthCities, lists.healthCitiesBookingFlow),
  }),
  planDental: named.dental,
  planDentalFirstAccess: (lists: PlaceLists): PlaceSource => ({
    states: orElse(lists.odontoStates, lists.odontoStatesBookingFlow),
    cities: orElse(lists.odontoCities, lists.odontoCitiesBookingFlow),
  }),
};

export type SourceName = LocationSource | keyof typeof ofPlan;
export const sourceOf = (name: SourceName, lists: PlaceLists): PlaceSource => ({ ...named, ...ofPlan })[name](lists);
