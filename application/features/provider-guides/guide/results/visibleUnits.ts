import { normalizeString, searchFor } from '@/core/utils';
import { OrdersEnum } from '@/core/vocabulary/providers';

import type { GuidePlace, GuideUnit, Neighborhood, Section, SectionKind } from '../records';

export interface Filter {
  /** Without it the nearest come first, or what the back end put first. */
  sort?: OrdersEnum;
  neighborhood?: string;
}

/** What a unit is called in the lists. */
const unitNames = ({ nmFantasia, nmLocal, nmPrestador }: GuideUnit) =>
  [nmFantasia, nmLocal, nmPrestador].map((name) => name?.trim()).filter((name): name is string => Boolean(name));

/** What a unit's card is headed with. */
export const unitTitle = ({ nmFantasia, nmLocal, nmPrestador }: GuideUnit, isDental: boolean) =>
  nmFantasia?.trim() || (isDental ? nmPrestador : nmLocal)?.trim();

// Everything that the list compares, worked out once for each unit: typing must not wait for it.
interface Known {
  searched: string;
  /** Letters and digits alone, so that phones and browsers agree on the order. */
  sorted: string;
  neighborhood: string;
}
const known = new WeakMap<GuideUnit, Known>();

function knownOf(unit: GuideUnit): Known {
  const before = known.get(unit);
  if (before) return before;
  const names = unitNames(unit);
  const news = {
    searched: names.map(normalizeString).join('\n'),
    sorted: normalizeString(names[0]).replace(/[^a-z0-9]/g, ''),
    neighborhood: normalizeString(unit.nmBairro),
  };
  known.set(unit, news);
  return news;
}

/** The label by which the filter names a neighbourhood: around a position there may be two of one name. */
export const neighborhoodLabel = ({ district, city }: Neighborhood, { isByManual }: GuidePlace) =>
  isByManual ? district : `${district} - ${city}`;

const comparisons = {
  [OrdersEnum.ASC]: (one: GuideUnit, other: GuideUnit) => compare(knownOf(one).sorted, knownOf(other).sorted),
  [OrdersEnum.DESC]: (one: GuideUnit, other: GuideUnit) => compare(knownOf(other).sorted, knownOf(one).sorted),
  distance: (one: GuideUnit, other: GuideUnit) => compare(one.distancia ?? Infinity, other.distancia ?? Infinity),
};
const compare = <Value extends string | number>(one: Value, other: Value) => (one === other ? 0 : one < other ? -1 : 1);

interface Search {
  text: string;
  filter: Filter;
  place: GuidePlace;
  /** Without a sort: the nearest first. */
  hasDistanceOrder: boolean;
}

/** What is left of the answer, in order. Units of the reference network stand first, as the back end ranks them. */
export function visibleSections(sections: readonly Section[], { text, filter, place, hasDistanceOrder }: Search) {
  const fits = searchFor(text);
  const neighborhood = normalizeString(filter.neighborhood);
  const allowed = new Set(place.neighborhoods.map(({ district }) => normalizeString(district)));
  const isShown = (unit: GuideUnit) =>
    fits(knownOf(unit).searched) &&
    (!neighborhood ||
      normalizeString(neighborhoodLabel({ district: unit.nmBairro ?? '', city: unit.nmCidade }, place)).includes(
        neighborhood,
      ));
  // The back end has looked for the others in these neighbourhoods only, however their addresses write them.
  const isAllowed = (unit: GuideUnit, kind: SectionKind) =>
    allowed.size === 0 || kind === 'remote' || kind === 'all' || allowed.has(knownOf(unit).neighborhood);

  const order = comparisons[filter.sort ?? 'distance'];
  const isSorted = filter.sort !== undefined || hasDistanceOrder;
  return sections
    .map(({ kind, data }) => {
      const shown = data.filter((unit) => isShown(unit) && isAllowed(unit, kind));
      const others = shown.filter(({ ordemRR }) => !ordemRR);
      if (isSorted) others.sort(order);
      return { kind, data: [...shown.filter(({ ordemRR }) => ordemRR), ...others] };
    })
    .filter(({ data }) => data.length > 0);
}
