import {
  isDigitalUnit,
  NetworkType,
  type Booking,
  type BookingProviderUnit,
  type FoundUnits,
  type Source,
} from '@/features/booking-core';
import type { RadiusFilter } from '@/features/location';

/** Kilometres to choose from; the first is no distance. */
export const DISTANCES = [0, 25, 35, 45, 50] as const;
export const FARTHEST = 50;
/** How far is looked where the place itself has nothing to book. */
const WIDER = 25;

export interface Found {
  /** In the place. */
  place: BookingProviderUnit[];
  /** Within the distance. */
  near: BookingProviderUnit[];
  /** The distance of the answer: that of the member's filter, or the one it was widened to. */
  distance: number;
  /** The place has none of the group's own units, and wider was looked for them. */
  isWithoutOwn: boolean;
  isClosedSpecialty: boolean;
}

export const isOwn = (unit?: BookingProviderUnit) => unit?.networkType === NetworkType.InternalizedNetwork;

/** The units for a filter. Without one it looks around where the place has nothing. A search that fails widens nothing. */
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
    const wider = await ask(WIDER);
    const isClosedSpecialty = first.isClosedSpecialty || wider.isClosedSpecialty;
    return toFound(wider, { place: ownOnly(wider.location), distance: WIDER, isWithoutOwn, isClosedSpecialty });
  };
  if (!source.getPartners) {
    const isBound = neighborhood !== undefined || district?.neighborhoods !== undefined;
    return isBound && !isCalledOnly ? toFound(first, { place: [], near: [], isWithoutOwn }) : widen();
  }
  if (isRemoteOnly) return widen();
  if (neighborhood) return toFound(first, { place: [], isWithoutOwn });
  // Unknown is no "none": then the wider search tells.
  const hasFarther = await source.hasUnitsFarther?.(booking, { radius: WIDER });
  return hasFarther === false ? toFound(first, { place: [], distance: FARTHEST, isWithoutOwn }) : widen();
}
