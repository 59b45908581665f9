import {
  isDigitalUnit,
  NetworkType,
  type Booking,
  type BookingProviderUnit,
  type FoundUnits,
  type Source,
} from '@/features/booking-core';
import type { RadiusFilter } from '@/features/location';

/** The distances in kilometres that the member can choose. 0 means that they choose none. */
export const DISTANCES = [0, 25, 35, 45, 50] as const;
export const FARTHEST = 50;
/** The distance of a second search, if the place itself has no units to book. */
const WIDER = 25;

export interface Found {
  /** The units in the place itself. */
  place: BookingProviderUnit[];
  /** The units within the distance. */
  near: BookingProviderUnit[];
  /** The distance of this search: either the one that the member has chosen, or that of the second search. */
  distance: number;
  /** Whether the place has no units of the group, so that they were searched farther away. */
  isWithoutOwn: boolean;
  isClosedSpecialty: boolean;
  /** The search has failed. */
  isMissing?: boolean;
}

export const isOwn = (unit?: BookingProviderUnit) => unit?.networkType === NetworkType.InternalizedNetwork;

/**
 * Searches units. If the member has chosen no distance and the place has no units to book, it searches farther away,
 * too. If the first search fails, there is no second one; if only the second one does, what the first one has found
 * stays.
 */
export async function searchUnits(source: Source, booking: Booking, filter: RadiusFilter): Promise<Found> {
  const { distance, neighborhood, isAdapted } = filter;
  const ask = (radius: number) => source.getUnits(booking, { radius, neighborhood, isAdapted });
  const toFound = ({ location, radius, isClosedSpecialty }: FoundUnits, more: Partial<Found> = {}): Found => ({
    place: location,
    near: radius,
    isClosedSpecialty,
    distance,
    isWithoutOwn: false,
    ...more,
  });
  const first = await ask(distance);
  const ownOnly = (units: BookingProviderUnit[]) => (source.getPartners && !isOwn(units[0]) ? [] : units);
  if (distance > 0 || booking.schedulingType === 'TELECONSULTATION') {
    return toFound(first, { place: ownOnly(first.location) });
  }

  const { district } = booking.scheduleData;
  const [one] = first.location;
  const isRemoteOnly = first.location.length === 1 && isDigitalUnit(one);
  const isCalledOnly = booking.schedulingType === 'HEALTH' && one !== undefined && !isOwn(one);
  const hasNear = first.radius.length > 0;
  const isWithoutOwn = one === undefined || isCalledOnly;
  if (!isWithoutOwn && !isRemoteOnly) return toFound(first);
  if (hasNear && !isCalledOnly && (!district?.byManual || !source.getPartners)) return toFound(first, { isWithoutOwn });

  const widen = async () => {
    const wider = await ask(WIDER).catch((error: unknown) => {
      if (!one && !hasNear) throw error;
    });
    if (!wider) return toFound(first, { place: ownOnly(first.location), isWithoutOwn });
    const isClosedSpecialty = first.isClosedSpecialty || wider.isClosedSpecialty;
    return toFound(wider, { place: ownOnly(wider.location), distance: WIDER, isWithoutOwn, isClosedSpecialty });
  };
  if (!source.getPartners) {
    const isBound = neighborhood !== undefined || district?.neighborhoods !== undefined;
    return isBound && !isCalledOnly ? toFound(first, { place: [], near: [], isWithoutOwn }) : widen();
  }
  if (isRemoteOnly) return widen();
  if (neighborhood) return toFound(first, { place: [], isWithoutOwn });
  // If nobody can tell whether there are units farther away, the second search shows it.
  const hasFarther = await source.hasUnitsFarther?.(booking, { radius: WIDER });
  return hasFarther === false ? toFound(first, { place: [], distance: FARTHEST, isWithoutOwn }) : widen();
}
