import type { HttpResponse } from '@/core/http';
import { sortArray } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';

import {
  type CitiesAnswer,
  type CitiesAnswerV2,
  type LocalitiesAnswer,
  locationSelectionService,
  type StatesAnswer,
  type StatesAnswerV2,
} from './LocationSelectionService';
import type { LocationOption } from './options';

interface Registrations {
  health: string;
  dental: () => Promise<string>;
}

/** Brings the newer answers into the form of the older ones. */
export const statesAdapter = ({ content }: StatesAnswerV2): StatesAnswer => ({
  estados: content.map(({ code, name }) => ({ cdUf: code, nmUf: name })),
});
export const citiesAdapter = ({ content }: CitiesAnswerV2): CitiesAnswer => ({
  cidades: content.map(({ city }) => ({ nmCidade: city })),
});

type Entry = Partial<LocationOption>;

const states = ({ estados }: StatesAnswer): Entry[] => estados.map(({ nmUf, cdUf }) => ({ name: nmUf, value: cdUf }));
const cities = ({ cidades }: CitiesAnswer): Entry[] =>
  cidades.map(({ nmCidade }) => ({ name: nmCidade, value: nmCidade }));
const zones = ({ localidades }: LocalitiesAnswer): Entry[] =>
  localidades.map(({ nmLocal, nmTipoLocal }) => ({ name: nmLocal, value: nmLocal, type: nmTipoLocal }));
const neighborhoods = ({ localidades }: LocalitiesAnswer): Entry[] =>
  localidades.map(({ nmLocal, nmTipoLocal, nmBairro }) => ({
    name: nmLocal,
    value: nmLocal,
    type: nmTipoLocal,
    neighborhood: nmBairro,
  }));

/** The entries in order. Only a 204 says that there are none: whatever else is no list fails, so that members can try again. */
async function list<Body>(
  request: Promise<HttpResponse<Body>>,
  read: (body: Body) => Entry[],
): Promise<LocationOption[]> {
  const { statusCode, body } = await request;
  if (statusCode === HttpStatusCode.noContent) return [];
  if (statusCode !== HttpStatusCode.ok || !body) throw new Error(`The list of places was answered with ${statusCode}.`);
  const named = read(body).filter((entry): entry is LocationOption => Boolean(entry.name && entry.value));
  return sortArray({ array: named, propForSorting: 'name' });
}

/** Every list of places by name. Those of the provider guides depend on the registration of the member's plan. */
export function createPlaceLists(registrations: Registrations, service = locationSelectionService()) {
  return {
    odontoStates: async () => list(service.odontoStates(await registrations.dental()), states),
    odontoCities: async (uf: string) => list(service.odontoCities(uf, await registrations.dental()), cities),
    healthStates: () => list(service.healthStates(registrations.health), states),
    healthCities: (uf: string) => list(service.healthCities(uf, registrations.health), cities),
    odontoStatesBookingFlow: () => list(service.odontoStatesBookingFlow(), states),
    odontoCitiesBookingFlow: (uf: string) => list(service.odontoCitiesBookingFlow(uf), cities),
    healthStatesBookingFlow: () => list(service.healthStatesBookingFlow(), states),
    healthCitiesBookingFlow: (uf: string) => list(service.healthCitiesBookingFlow(uf), cities),
    healthStatesBookingFlowV2: () => list(service.healthStatesBookingFlowV2(), (body) => states(statesAdapter(body))),
    healthCitiesBookingFlowV2: (uf: string) =>
      list(service.healthCitiesBookingFlowV2(uf), (body) => cities(citiesAdapter(body))),
    healthCitiesRegionsBookingFlowV2: (uf: string) => list(service.healthCitiesBookingRegionFlowV2(uf), neighborhoods),
    healthCitiesRegionsBookingFlow: (uf: string) => list(service.healthCitiesRegions(uf), neighborhoods),
    examStatesBookingFlow: () => list(service.examStates(), states),
    examCitiesBookingFlow: (uf: string) => list(service.examsCitiesRegions(uf), zones),
    examCitiesRegionsBookingFlow: (uf: string) => list(service.examsCitiesRegions(uf), neighborhoods),
  };
}
export type PlaceLists = ReturnType<typeof createPlaceLists>;
