import type { TextKey } from '@/core/translations';
import { normalizeString, searchFor } from '@/core/utils';
import type { BookingKind, BookingProviderUnit, PartnerUnits } from '@/features/booking-core';

import { FARTHEST, isOwn, type Found } from './search';

/** One row of the step, from top to bottom. */
export type Block =
  | { is: 'title' | 'notice'; text: TextKey }
  /** How many units lie within the distance. */
  | { is: 'count'; count: number }
  /** How many partners there are, and that they are called. */
  | { is: 'called'; count: number }
  | { is: 'noneWithin' }
  | { is: 'own' | 'partner' | 'remote'; unit: BookingProviderUnit }
  /** Other channels book this specialty. */
  | { is: 'closed' }
  /** It is offered from afar only. */
  | { is: 'noVisits' }
  /** The ways to another distance or neighbourhood, and to another place. */
  | { is: 'filter' | 'changePlace' }
  | { is: 'divider' }
  /** Nobody knows who the partners are. */
  | { is: 'partnersMissing' }
  /** Nothing at all, or nothing of the name that the member typed. */
  | { is: 'empty' | 'unnamed' };

export interface View {
  kind: BookingKind;
  found: Found;
  /** Of the flow that asks for them apart, and may have got no answer. */
  partners?: PartnerUnits | 'missing';
  /** What the member typed. */
  search: string;
  /** The place is that of the phone. */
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

/** What stands in the step. */
export function blocksOf(view: View): Block[] {
  const blocks = view.partners ? grouped(view, view.partners) : listed(view);
  // There are units, though none of this name.
  const isUnnamed =
    blocks[0]?.is === 'empty' && view.search !== '' && blocksOf({ ...view, search: '' })[0]?.is !== 'empty';
  return isUnnamed ? [{ is: 'unnamed' }] : blocks;
}

/** Own units, those within the distance, and partners, each with a title of its own. */
function grouped({ found, search, isAroundPhone }: View, partners: PartnerUnits | 'missing'): Block[] {
  const isMissing = partners === 'missing';
  const { support, accredited } = isMissing ? { support: [], accredited: [] } : partners;
  const { distance, isClosedSpecialty } = found;
  const fits = named(search);
  const here = found.place.filter(fits);
  const near = distance > 0 || isAroundPhone ? found.near.filter(fits) : [];
  const called = [...support, ...accredited].filter(fits);
  const isAll = search.trim() === '';
  if (here.length === 0 && (near.length + called.length === 0 || (isAll && isClosedSpecialty)))
    return [{ is: isMissing && !isClosedSpecialty ? 'partnersMissing' : 'empty' }];

  const remote = here.find(({ telemedicine }) => telemedicine);
  const visits = here.filter(({ telemedicine }) => !telemedicine);
  const hasVisits = visits.length + near.length > 0;
  const isBlocked = !hasVisits && remote?.especialidadeBloqueada === true;
  const isFarthest = distance === FARTHEST;
  const isStuck = isFarthest && visits.length > 0 && near.length === 0;
  const missing =
    distance > 0 ? 'SCHEDULE.ALERTS.NO_UNITS_FOUND_IN_SELECTED_DISTANCE' : 'SCHEDULE.EMPTY_OWNER_PROVIDER';
  return [
    ...when(!isAll, title('COMMON.FOUND_RESULT')),
    ...(remote ? [title('COMMON.TELECONSULTATION_DIGITAL'), { is: 'remote', unit: remote } as const] : []),
    ...when(hasVisits || isAll, title('SCHEDULE.OWNER_PROVIDER_TITLE')),
    ...when(hasVisits, notice('SCHEDULE.OWNER_PROVIDER')),
    ...when(!hasVisits && isAll && !isBlocked && (called.length > 0 || isMissing), notice(missing)),
    ...when(!hasVisits && isAll && !isBlocked && called.length === 0 && !isMissing, { is: 'noVisits' }),
    ...when(isAll && isBlocked, { is: 'closed' }),
    ...cards(visits),
    ...when(near.length > 0 && distance > 0, { is: 'count', count: near.length }),
    ...cards(near),
    ...when(!isBlocked && (!isFarthest || (near.length > 0 && called.length > 0)), filter),
    ...when(isStuck, changePlace),
    ...when(called.length > 0 || isAll || isMissing, { is: 'divider' }, title('SCHEDULE.CREDENTIAL_TITLE')),
    ...when(isMissing, { is: 'partnersMissing' }),
    ...when(called.length > 0, notice('SCHEDULE.CREDENTIAL_PROVIDER'), ...cards(called)),
    ...when(called.length === 0 && isAll && !isMissing, notice('SCHEDULE.EMPTY_CREDENTIAL_PROVIDER')),
    ...when(called.length === 0 && isAll && !isMissing && !isStuck, changePlace),
  ];
}

/** The nearest first; by name where that says nothing. */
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

/** One list, of own units or of partners; at a distance a second one. */
function listed({ kind, found, search, isAroundPhone }: View): Block[] {
  const { distance, isWithoutOwn } = found;
  const fits = named(search);
  const here = inOrder(found.place.filter(fits));
  const near = inOrder(found.near.filter(fits));
  if (here.length + near.length === 0) return [{ is: 'empty' }];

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
      ...when(hasFilter && !isDental, filter),
      ...when(isDental, title('SCHEDULE.CREDENTIAL_TITLE'), notice('SCHEDULE.ACCREDITED_PROVIDER')),
      ...when(!isDental && here.length > 0, { is: 'called', count: here.length }),
      ...cards(here),
    ];
  }
  const ofPlace = () => {
    // At a distance a place chosen by hand still shows what lies in it.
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
