import type { PlaceLists } from './placeLists';

type StateList = {
  [Name in keyof PlaceLists]: Parameters<PlaceLists[Name]> extends [] ? Name : never;
}[keyof PlaceLists];
interface Source {
  states: StateList;
  cities: keyof PlaceLists;
}

/** Which lists belong together, by who asks. */
export const locationSources = {
  dental: { states: 'odontoStates', cities: 'odontoCities' },
  medicalGuide: { states: 'healthStates', cities: 'healthCities' },
  health: { states: 'healthStatesBookingFlow', cities: 'healthCitiesBookingFlow' },
  healthRegions: { states: 'healthStatesBookingFlow', cities: 'healthCitiesRegionsBookingFlow' },
  healthV2: { states: 'healthStatesBookingFlowV2', cities: 'healthCitiesRegionsBookingFlowV2' },
  teleconsultationV2: { states: 'healthStatesBookingFlowV2', cities: 'healthCitiesBookingFlowV2' },
  exam: { states: 'examStatesBookingFlow', cities: 'examCitiesBookingFlow' },
  examRegions: { states: 'examStatesBookingFlow', cities: 'examCitiesRegionsBookingFlow' },
} satisfies Record<string, Source>;

export type LocationSource = keyof typeof locationSources;
