import {
  escapeRegex,
  getSpecialityBySearch,
  normalizeString,
  searchFor,
  SearchTermsEnum,
  termsBySearch,
} from '@/core/utils';
import { ConvertTitleSpacialty, isExam, type BookingKind, type Choice } from '@/features/booking-core';

import type { FlowRules } from '../../flow';

/** A row of the list. */
export interface Option {
  name: string;
  choice: Choice;
}

/**
 * The name of a specialty or exam in the list. It contains the sub-specialty. For dentists it may consist of that
 * alone.
 */
export function nameOf(choice: Choice, kind: BookingKind): string {
  if (isExam(choice)) return choice.dsTipoExame;
  const { dsEspecialidade, cdEspecialidade, subEspecialidades } = choice;
  const part = subEspecialidades?.dsSubEspecialidade;
  if (kind === 'ODONTO') return ConvertTitleSpacialty(dsEspecialidade, cdEspecialidade, part);
  return [dsEspecialidade, part].filter(Boolean).join(' - ');
}

const PAEDIATRICIAN = 10;
const HEADACHE = 800;
const suggestions = { adults: [1, 222, HEADACHE], dentist: 522, dentistForChildren: 528 };

/** Returns the specialties that most members look for. */
export function suggestedOf(options: readonly Option[], kind: BookingKind, rules: FlowRules): Option[] {
  const find = (code: number) => options.find(({ choice }) => !isExam(choice) && choice.cdEspecialidade === code);
  const findAll = (codes: readonly number[]) => codes.flatMap((code) => find(code) ?? []);
  if (kind === 'EXAM') return [];
  if (kind === 'ODONTO') return findAll([suggestions.dentistForChildren, suggestions.dentist]).slice(0, 1);
  return findAll(find(PAEDIATRICIAN) ? rules.suggestedForChildren : suggestions.adults);
}

const isHeadache = ({ choice }: Option) => !isExam(choice) && choice.cdEspecialidade === HEADACHE;
const neurologist: readonly string[] = termsBySearch[SearchTermsEnum.DOR_DE_CABECA];

/** Members who search for a neurologist are also shown the clinic for headaches. */
const withHeadache = (found: Option[], suggested: readonly Option[]) => [
  ...found,
  ...suggested.filter((option) => isHeadache(option) && !found.includes(option)),
];

/** Searches by the words that members use: "ultrassom" finds what the back end calls "US". */
export function searchOptions(options: readonly Option[], text: string, { findsUsAnywhere }: FlowRules): Option[] {
  const term = getSpecialityBySearch(text);
  const fits = searchFor(text);
  const isWord = term === SearchTermsEnum.US && !findsUsAnywhere;
  const pattern = new RegExp(isWord ? '\\bus\\b' : escapeRegex(normalizeString(term)));
  return options.filter(({ name }) => {
    const own = normalizeString(name);
    return pattern.test(own) || fits(own);
  });
}

export function searchSuggested(suggested: readonly Option[], text: string): Option[] {
  const fits = searchFor(text);
  const found = suggested.filter(({ name }) => fits(normalizeString(name)));
  return neurologist.includes(normalizeString(text)) ? withHeadache(found, suggested) : found;
}

const initialOf = ({ name }: Option) => normalizeString(name.trim().charAt(0));

export const initialsOf = (options: readonly Option[]) => [...new Set(options.map(initialOf))].sort();
export const withInitial = (options: readonly Option[], letter: string) =>
  options.filter((option) => initialOf(option) === letter);
export const suggestedWithInitial = (suggested: readonly Option[], letter: string) => {
  const found = withInitial(suggested, letter);
  return letter === 'n' ? withHeadache(found, suggested) : found;
};
