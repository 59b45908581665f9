import type { TextKey } from '@/core/translations';
import { normalizeString, searchFor } from '@/core/utils';
import type { BookingKind, BookingProviderUnit, PartnerUnits } from '@/features/booking-core';

import { FARTHEST, isOwn, type Found } from './search';

/** A row of this step. `blocksOf` returns them from top to bottom. */
export type Block =
  | { is: 'title' | 'notice'; text: TextKey }
  /** Says how many units are within the distance. Only beside partners it has a singular. */
  | { is: 'count'; count: number; isSingular?: boolean }
  /** Says how many partners there are, and that the member has to call them. */
  | { is: 'called'; count: number }
  | { is: 'noneWithin' }
  | { is: 'own' | 'partner' | 'remote'; unit: BookingProviderUnit }
  /** Says that this specialty can't be booked in the app, but by other channels. */
  | { is: 'closed' }
  /** Says that the specialty is only offered as a teleconsultation. */
  | { is: 'noVisits' }
  /** The buttons for another distance or neighbourhood, and for another place. */
  | { is: 'filter' | 'changePlace' }
  | { is: 'divider' }
  /** Says that the units of the group, or the partners, couldn't be loaded, or that they are on their way. */
  | { is: 'ownMissing' | 'partnersMissing' }
  /** Says that there are no units. */
  | { is: 'empty' };

export interface View {
  kind: BookingKind;
  found: Found;
  /** The units of partners, in the flow that loads them separately; "missing" if that has failed. */
  partners?: PartnerUnits | 'awaited' | 'missing';
  /** What the member has typed to search a unit. */
  search: string;
  /** Whether units are searched around the phone's position. */
  isAroundPhone: boolean;
}

const title = (text: TextKey): Block => ({ is: 'title', text });
const notice = (text: TextKey): Block => ({ is: 'notice', text });
const filter: Block = { is: 'filter' };
const changePlace: Block = { is: 'changePlace' };

const cards = (units: BookingProviderUnit[]): Block[] =>
  units.map((unit) => ({ is: isOwn(unit) ? 'own' : 'partner', unit }));
const when = (applies: boolean, ...blocks: Block[]): Block[] => (applies ? blocks : []);

function named(search: string) {
  const fits = searchFor(search);
  return ({ name }: BookingProviderUnit) => fits(normalizeString(name));
}

/** Returns all rows of the step. */
export const blocksOf = (view: View): Block[] => (view.partners ? grouped(view, view.partners) : listed(view));

/**
 * The rows if partners are loaded separately: units of the group, those within the distance, and partners, each under a
 * title.
 */
function grouped({ found, search, isAroundPhone }: View, partners: NonNullable<View['partners']>): Block[] {
  const isMissing = typeof partners === 'string';
  const { support, accredited } = isMissing ? { support: [], accredited: [] } : partners;
  const { distance, isClosedSpecialty, isMissing: isOwnMissing } = found;
  const fits = named(search);
  const here = found.place.filter(fits);
  const isWide = distance > 0 || isAroundPhone;
  const near = isWide ? found.near.filter(fits) : [];
  const called = [...support, ...accredited].filter(fits);
  const isAll = search.trim() === '';
  const remote = here.find(({ telemedicine }) => telemedicine);
  const visits = here.filter(({ telemedicine }) => !telemedicine);
  const hasVisits = visits.length + near.length > 0;
  const fromAfar: Block[] = remote ? [title('COMMON.TELECONSULTATION_DIGITAL'), { is: 'remote', unit: remote }] : [];
  // Where nobody can be visited, the partners decide what is said. It must not change under the member's finger.
  if (partners === 'awaited' && !hasVisits && !isClosedSpecialty && !isOwnMissing)
    return [...fromAfar, { is: 'partnersMissing' }];
  if (here.length === 0 && (near.length + called.length === 0 || (isAll && isClosedSpecialty))) {
    // Their place doesn't change once the partners come.
    if (isOwnMissing) return [title('SCHEDULE.OWNER_PROVIDER_TITLE'), { is: 'ownMissing' }];
    return [{ is: isMissing && !isClosedSpecialty ? 'partnersMissing' : 'empty' }];
  }

  const isBlocked = !hasVisits && remote?.especialidadeBloqueada === true;
  const isFarthest = distance === FARTHEST;
  const isStuck = isFarthest && visits.length > 0 && near.length === 0;
  /** After a search within a distance, another one is only offered beside units that it has found, or partners. */
  const offersFilter = () => {
    if (isBlocked || !isWide) return !isBlocked;
    if (near.length > 0) return !isFarthest || called.length > 0;
    return visits.length > 0 ? found.isWithoutOwn : !isFarthest && called.length > 0;
  };
  const missing =
    distance > 0 ? 'SCHEDULE.ALERTS.NO_UNITS_FOUND_IN_SELECTED_DISTANCE' : 'SCHEDULE.EMPTY_OWNER_PROVIDER';
  return [
    ...when(!isAll, title('COMMON.FOUND_RESULT')),
    ...fromAfar,
    ...when(hasVisits || isAll, title('SCHEDULE.OWNER_PROVIDER_TITLE')),
    ...when(hasVisits, notice('SCHEDULE.OWNER_PROVIDER')),
    ...when(
      !hasVisits && isAll && !isBlocked && (called.length > 0 || isMissing),
      isOwnMissing ? { is: 'ownMissing' } : notice(missing),
    ),
    ...when(!hasVisits && isAll && !isBlocked && called.length === 0 && !isMissing, { is: 'noVisits' }),
    ...when(isAll && isBlocked, { is: 'closed' }),
    ...cards(visits),
    ...when(near.length > 0 && distance > 0, { is: 'count', count: near.length, isSingular: near.length === 1 }),
    ...cards(near),
    ...when(offersFilter(), filter),
    ...when(isStuck, changePlace),
    ...when(called.length > 0 || isAll || isMissing, { is: 'divider' }, title('SCHEDULE.CREDENTIAL_TITLE')),
    ...when(isMissing, { is: 'partnersMissing' }),
    ...when(called.length > 0, notice('SCHEDULE.CREDENTIAL_PROVIDER'), ...cards(called)),
    ...when(called.length === 0 && isAll && !isMissing, notice('SCHEDULE.EMPTY_CREDENTIAL_PROVIDER')),
    ...when(called.length === 0 && isAll && !isMissing && !isStuck, changePlace),
  ];
}

/** Sorts units by distance. If all have the same distance or some have none, they are sorted by name. */
function inOrder(units: BookingProviderUnit[]): BookingProviderUnit[] {
  const [first] = units;
  const isByDistance =
    units.every(({ distance }) => distance !== undefined) && units.some(({ distance }) => distance !== first?.distance);
  const name = (unit: BookingProviderUnit) => normalizeString(unit.name);
  return [...units].sort((a, b) =>
    isByDistance ? (a.distance ?? 0) - (b.distance ?? 0) : name(a).localeCompare(name(b)),
  );
}

const codes = (units: BookingProviderUnit[]) => units.map(({ code }) => code).join();

/**
 * The rows if there is only one list, either of the group's units or of partners. If the member has chosen a distance,
 * the units within it follow as a second list.
 */
function listed({ kind, found, search, isAroundPhone }: View): Block[] {
  const { distance, isWithoutOwn } = found;
  const fits = named(search);
  const here = inOrder(found.place.filter(fits));
  const near = inOrder(found.near.filter(fits));
  if (here.length + near.length === 0) return [{ is: found.isMissing ? 'ownMissing' : 'empty' }];

  const isDental = kind === 'ODONTO';
  const hasFilter = kind !== 'TELECONSULTATION';
  const isWide = distance > 0 && !isDental;
  const within = [
    ...when(near.length > 0, { is: 'count', count: near.length }, ...cards(near)),
    ...when(found.near.length === 0 && kind !== 'EXAM', { is: 'noneWithin' }),
  ];
  if ([found.place[0], found.near[0]].some((unit) => unit && !isOwn(unit))) {
    return [
      ...when(isWithoutOwn && !isDental, notice('SCHEDULE.ALERTS.NO_UNITS_FOUND')),
      ...when(isWide, ...within),
      ...when(isDental, ...cards(near)),
      ...when(hasFilter && (!isDental || near.length > 0), filter),
      ...when(isDental, title('SCHEDULE.CREDENTIAL_TITLE'), notice('SCHEDULE.ACCREDITED_PROVIDER')),
      ...when(!isDental && here.length > 0, { is: 'called', count: here.length }),
      ...cards(here),
    ];
  }
  const ofPlace = () => {
    // For exams, the units of a place that the member has chosen from a list are also shown if they have chosen a
    // distance.
    if (isWide) return kind === 'EXAM' && !isAroundPhone && codes(here) !== codes(near) ? here : [];
    const others = near.filter(({ code }) => !here.some((one) => one.code === code));
    return inOrder([...here, ...others]);
  };
  return [
    ...when(search.trim() !== '', title('COMMON.FOUND_RESULT')),
    ...when(kind === 'EXAM', title('SCHEDULE.OWNER_PROVIDER_TITLE'), notice('SCHEDULE.OWNER_PROVIDER_EXAM')),
    ...when(isDental, title('SCHEDULE.OWNER_PROVIDER_TITLE'), notice('SCHEDULE.OWNER_PROVIDER')),
    ...cards(ofPlace()),
    ...when(isWide, ...within),
    ...when(hasFilter && (distance > 0 || isAroundPhone || kind === 'EXAM'), filter),
  ];
}
