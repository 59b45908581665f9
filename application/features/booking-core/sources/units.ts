import { code, flag, listOrNone, number, object, optional, text, word, type ValueOf } from '@/core/fields';

import { refusalIn, type HttpResponse } from '@/core/http';

import { isDigitalUnit } from '../digitalUnit';
import type { ScheduleTypeError } from '../events';
import type { Booking, BookingProviderUnit } from '../records';
import type { FoundUnits } from '../source';
import { NetworkType } from '../vocabulary';
import { ask, quietly, type Statuses } from './ask';
import { logHalt, logUnits } from './halts';

export const noUnits: FoundUnits = { location: [], radius: [], isClosedSpecialty: false };

export const answeredUnit = object({
  codigo: optional(code),
  cdPessoa: optional(code),
  nome: optional(text),
  nmPrestador: optional(text),
  nmFantasia: optional(text),
  nomeMedico: optional(text),
  telefone: optional(text),
  nuTelefone: optional(text),
  ramal: optional(text),
  logradouro: optional(text),
  enderecoComercial: optional(text),
  dsEndereco: optional(text),
  numero: optional(text),
  nuEnderecoComercial: optional(text),
  complemento: optional(text),
  complementoEnderecoComercial: optional(text),
  bairro: optional(text),
  nmBairro: optional(text),
  nmCidade: optional(text),
  cdUf: optional(text),
  cep: optional(text),
  latitude: optional(number),
  longitude: optional(number),
  telemedicina: optional(word),
  especialidadeBloqueada: optional(flag),
  distancia: optional(number),
  /** The neighbourhood and city from which the distance is measured. */
  nmBairroOrigem: optional(text),
  nmCidadeOrigem: optional(text),
});
type AnsweredUnit = ValueOf<typeof answeredUnit>;

const unitsAnswer = object({
  /** "propria" if the units belong to the group. */
  rede: optional(word),
  unidadesPorLocal: listOrNone(answeredUnit),
  unidadesPorRaio: listOrNone(answeredUnit),
});
/** The units that offer teleconsultations, in the first version of the back end. */
export const remoteUnitsAnswer = object({ rede: optional(word), unidades: listOrNone(answeredUnit) });

/** One text may contain several numbers. */
export const phonesIn = (written = '') => written.split('/').filter(Boolean);

function phonesOf({ telefone, nuTelefone = '' }: AnsweredUnit): string[] {
  return nuTelefone.includes('/') ? phonesIn(nuTelefone) : [...phonesIn(telefone), ...phonesIn(nuTelefone)];
}

export const networkOf = (rede?: string) =>
  rede === 'propria' ? NetworkType.InternalizedNetwork : NetworkType.SupportNetwork;

export function toHealthUnit(from: AnsweredUnit, networkType: NetworkType): BookingProviderUnit {
  return {
    code: Number(from.codigo) || Number(from.cdPessoa),
    name: from.nome || from.nmPrestador || from.nmFantasia || from.nomeMedico || '',
    phone: phonesOf(from),
    city: from.nmCidade,
    street: from.logradouro || from.enderecoComercial || from.dsEndereco,
    number: from.numero || from.nuEnderecoComercial,
    complement: from.complemento || from.complementoEnderecoComercial,
    district: from.bairro || from.nmBairro,
    stateCode: from.cdUf,
    latitude: from.latitude,
    longitude: from.longitude,
    telemedicine: from.telemedicina === 'S' || isDigitalUnit({ code: from.codigo ?? '' }),
    networkType,
    especialidadeBloqueada: from.especialidadeBloqueada,
    ramal: from.ramal,
    distance: from.distancia,
    referencePoint: from.nmBairroOrigem,
    originCity: from.nmCidadeOrigem,
  };
}

export function toExamUnit(from: AnsweredUnit): BookingProviderUnit {
  return {
    code: from.codigo ?? '',
    name: from.nome ?? '',
    street: from.logradouro,
    number: from.numero,
    complement: from.complemento,
    district: from.bairro,
    city: from.nmCidade,
    stateCode: from.cdUf,
    zipCode: from.cep,
    latitude: from.latitude,
    longitude: from.longitude,
    telemedicine: false,
    networkType: NetworkType.InternalizedNetwork,
    distance: from.distancia ?? 0,
    referencePoint: from.nmBairroOrigem ?? '',
    originCity: from.nmCidadeOrigem,
  };
}

const byDistance = <Unit extends { distancia?: number }>(units: Unit[]): Unit[] =>
  [...units].sort((a, b) => (a.distancia ?? 0) - (b.distancia ?? 0));

/** Some units have no code. Their name and address identify them. */
const keyOf = ({ code: given, name, street, number: house }: BookingProviderUnit) =>
  given ? String(given) : [name, street, house].join('-');

export function withoutRepeats(units: BookingProviderUnit[], others: BookingProviderUnit[] = []) {
  const seen = new Set(others.map(keyOf));
  return units.filter((one) => !seen.has(keyOf(one)) && seen.add(keyOf(one)));
}

/**
 * Returns each unit once. A unit may be both in the place and within the distance: `isPlaceWanted` decides that it is
 * returned as one of the place, and then it still has its distance.
 */
export function sortedOut({ radius, location }: FoundUnits, isPlaceWanted: boolean) {
  const near = withoutRepeats(radius);
  if (!isPlaceWanted) return { radius: near, location: withoutRepeats(location, near) };
  const here = withoutRepeats(location).map((unit) => {
    const { distance, referencePoint, originCity } = near.find((one) => keyOf(one) === keyOf(unit)) ?? unit;
    return { ...unit, distance, referencePoint, originCity };
  });
  return { radius: withoutRepeats(near, here), location: here };
}

/** Whether this specialty can't be booked in the app in this place, but by other channels. */
export const isClosedSpecialty = (body: unknown): boolean => refusalIn(body) === 'NotAllowedForSpecialty.';

interface UnitSearchPlan {
  /** What the event for a failed search names as missing. */
  missing: keyof typeof ScheduleTypeError;
  toUnit: (from: AnsweredUnit, network: NetworkType) => BookingProviderUnit;
  /** How to read the statuses that mean something else in this search than in the others. */
  statuses?: Statuses<FoundUnits>;
}

/** Searches the units in a place and around it, the nearest first. */
export function findUnits(
  booking: Booking,
  request: Promise<HttpResponse>,
  { missing, toUnit, statuses }: UnitSearchPlan,
): Promise<FoundUnits> {
  const onFailed = () => logHalt(booking, missing);
  const none = ({ statusCode, body }: HttpResponse): FoundUnits => {
    if (statusCode < 400) logUnits('NO_CLINIC_AVAILABLE', booking);
    onFailed();
    return { ...noUnits, isClosedSpecialty: isClosedSpecialty(body) };
  };
  const read = ({ body }: HttpResponse): FoundUnits => {
    const { rede, unidadesPorLocal, unidadesPorRaio } = unitsAnswer.read(body, 'units');
    return {
      radius: byDistance(unidadesPorRaio).map((unit) => toUnit(unit, NetworkType.InternalizedNetwork)),
      location: unidadesPorLocal.map((unit) => toUnit(unit, networkOf(rede))),
      isClosedSpecialty: false,
    };
  };
  return ask(request, { 200: read, 204: none, 400: none, 401: quietly, 422: none, ...statuses }, { onFailed });
}
