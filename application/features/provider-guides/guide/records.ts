import type { ValueOf } from '@/core/fields';
import { list, number, object, oneOf, optional, text } from '@/core/fields';

/** A neighbourhood by its name. */
export interface Neighborhood {
  district: string;
  city?: string;
  uf?: string;
  /** What the dental back end calls it besides. */
  code?: string;
}

/** Where a guide looks. A new place replaces it whole. */
export interface GuidePlace {
  city: string;
  state: string;
  uf: string;
  /** Chosen from lists or from the favourites, not taken from the phone. */
  isByManual: boolean;
  /** Handed over by a booking. */
  isBySchedule?: boolean;
  lat?: number;
  long?: number;
  /** None: the whole city. */
  neighborhoods: readonly Neighborhood[];
}

export interface Specialty {
  name: string;
  /** What the dental search asks for. */
  code?: string;
}

export interface UnitType {
  codigo: string;
  descricao: string;
}

/**
 * The kinds of service that a guide knows. The back end may write them with blanks or otherwise, and is asked with what it
 * wrote.
 */
export function serviceKinds(known: Readonly<Record<string, string>>) {
  const kind = oneOf(known);
  const written = new Map<string, string>();
  return {
    kind,
    read: (name: string): string => {
      const one = kind.read(name, 'service');
      written.set(one, name);
      return one;
    },
    asWritten: (one = '') => written.get(one) ?? one,
  };
}

const name = optional(text);
const day = object({
  nmDiaSemana: name,
  hrInicialPrimeiroTurno: name,
  hrFinalPrimeiroTurno: name,
  hrInicialSegundoTurno: name,
  hrFinalSegundoTurno: name,
});
export type OpeningHoursDay = ValueOf<typeof day>;

export const openingHours = optional(list(day));
export const marks = optional(list(object({ cdTipoQualificacao: number })));

export const notice = object({
  titulo: name,
  descricao: name,
  prestadoresSubstitutos: optional(list(object({ nome: text }))),
});
export const specialtyNames = optional(list(object({ descricao: text })));

/** A doctor, clinic, laboratory, hospital or dentist, as both guides show them. */
export interface GuideUnit {
  codigo: string;
  /** The legal name. */
  nmPrestador?: string;
  /** The trade name. */
  nmFantasia?: string;
  nmLocal?: string;
  tipo?: string;
  logradouro?: string;
  numero?: string;
  dsComplEndereco?: string;
  pontoReferencia?: string;
  nmBairro?: string;
  nmCidade?: string;
  cdUf?: string;
  cep?: string;
  nuTelefone: readonly string[];
  qualificacoes: readonly number[];
  crmcnes?: string;
  cgccpf?: string;
  tipoPessoa?: number;
  site?: string;
  tipoConsulta?: string;
  modalidade?: { consulta?: string; internacao?: string; maternidade?: string };
  horariosAtendimento?: readonly OpeningHoursDay[];
  /** Its place in the reference network. */
  ordemRR?: number;
  distancia?: number;
}

/** What only a request of its own tells about a unit. */
export interface UnitDetails {
  especialidades: readonly string[];
  informativo?: ValueOf<typeof notice>;
}

export type SectionKind = 'remote' | 'own' | 'accredited' | 'all';
export interface Section {
  kind: SectionKind;
  data: readonly GuideUnit[];
}
