import type { ValueOf } from '@/core/fields';
import { readAnswer, type HttpResponse } from '@/core/http';
import { sortArray } from '@/core/utils';

import {
  authorizationStatesAnswer,
  citiesAnswer,
  citiesAnswerV2,
  localitiesAnswer,
  locationSelectionService,
  statesAnswer,
  statesAnswerV2,
} from './LocationSelectionService';
import type { LocationOption } from './options';

interface Registrations {
  health: string;
  dental: () => Promise<string>;
}

/** Brings the newer answers into the form of the older ones. */
export const statesAdapter = ({ content }: ValueOf<typeof statesAnswerV2>): ValueOf<typeof statesAnswer> => ({
  estados: content.map(({ code, name }) => ({ cdUf: code, nmUf: name })),
});
export const citiesAdapter = ({ content }: ValueOf<typeof citiesAnswerV2>): ValueOf<typeof citiesAnswer> => ({
  cidades: content.map(({ city }) => ({ nmCidade: city })),
});

type Entry = Partial<LocationOption>;

const states = (body: unknown): Entry[] =>
  statesAnswer.read(body, 'states').estados.map(({ nmUf, cdUf }) => ({ name: nmUf, value: cdUf }));
const cities = (body: unknown): Entry[] =>
  citiesAnswer.read(body, 'cities').cidades.map(({ nmCidade }) => ({ name: nmCidade, value: nmCidade }));
const neighborhoods = (body: unknown): Entry[] =>
  localitiesAnswer.read(body, 'localities').localidades.map(({ nmLocal, nmTipoLocal, nmBairro }) => ({
    name: nmLocal,
    value: nmLocal,
    type: nmTipoLocal,
    neighborhood: nmBairro,
  }));
const zones = (body: unknown): Entry[] => neighborhoods(body).map(({ neighborhood: _, ...zone }) => zone);
const authorizationStates = (body: unknown) =>
  states({ estados: authorizationStatesAnswer.read(body, 'states').items });
/** The answer is the bare list. */
const authorizationCities = (body: unknown) => cities({ cidades: body });
const statesV2 = (body: unknown) => states(statesAdapter(statesAnswerV2.read(body, 'states')));
const citiesV2 = (body: unknown) => cities(citiesAdapter(citiesAnswerV2.read(body, 'cities')));

/** The entries in order. */
async function list(request: Promise<HttpResponse>, read: (body: unknown) => Entry[]): Promise<LocationOption[]> {
  const entries = readAnswer(await request, { missing: 'refused', read }, 'places') ?? [];
  const named = entries.filter((entry): entry is LocationOption => Boolean(entry.name && entry.value));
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
    healthStatesBookingFlowV2: () => list(service.healthStatesBookingFlowV2(), statesV2),
    healthCitiesBookingFlowV2: (uf: string) => list(service.healthCitiesBookingFlowV2(uf), citiesV2),
    healthCitiesRegionsBookingFlowV2: (uf: string) => list(service.healthCitiesBookingRegionFlowV2(uf), neighborhoods),
    healthCitiesRegionsBookingFlow: (uf: string) => list(service.healthCitiesRegions(uf), neighborhoods),
    examStatesBookingFlow: () => list(service.examStates(), states),
    examCitiesBookingFlow: (uf: string) => list(service.examsCitiesRegions(uf), zones),
    examCitiesRegionsBookingFlow: (uf: string) => list(service.examsCitiesRegions(uf), neighborhoods),
    authorizationStates: () => list(service.authorizationStates(), authorizationStates),
    authorizationCities: (uf: string) => list(service.authorizationCities(uf), authorizationCities),
  };
}
export type PlaceLists = ReturnType<typeof createPlaceLists>;
