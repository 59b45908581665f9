import type { TextKey } from '@/core/translations';
import type { IconName } from '@/design-system';
import type { LocationRequest } from '@/features/location';
import type { ChatRoomFlow } from '@/features/online-chat';
import type { Procedure } from '@/features/procedure-search';

import type { GuidePlace, GuideUnit, Neighborhood, Section, Specialty, UnitDetails, UnitType } from './records';

export type GuideStep =
  | 'place'
  | 'favorites'
  | 'newAddress'
  | 'cities'
  | 'neighborhoods'
  | 'service'
  | 'specialty'
  | 'procedure'
  | 'unitType'
  | 'results'
  | 'person'
  | 'entry'
  | 'district'
  | 'coPayment';

/** What a search is made of. */
export interface Search {
  place: GuidePlace;
  /** The kind of service, as the back end names it. */
  service?: string;
  specialty?: Specialty;
  procedure?: Procedure;
  unitType?: UnitType;
}

type Room = (typeof ChatRoomFlow)[keyof typeof ChatRoomFlow];

/**
 * Everything in which the two guides differ. The functions return an empty list if the back end has none of the kind,
 * and fail if the request does.
 */
export interface GuideDefinition {
  name: 'medical' | 'dental';
  navigator: string;
  routes: Partial<Record<GuideStep, string>>;
  texts: Record<'title' | 'place' | 'results' | 'specificNeighborhood' | 'specificNeighborhoodDescription', TextKey>;
  /** The toggle for places from the phone's position. */
  nearMeToggle: string;
  location: Pick<LocationRequest, 'source' | 'typeLocationFlow'>;
  /** Where members are helped who miss something in a list. */
  helpRoom: Room;
  specialtiesHaveLetters: boolean;
  /** The nearest unit first; otherwise the order is the back end's. */
  hasDistanceOrder: boolean;

  serviceTile: (name: string) => { label?: string; icon?: IconName };
  getServices: (place: GuidePlace) => Promise<string[]>;
  getSpecialties: (search: Search, registration?: string) => Promise<Specialty[]>;
  getNeighborhoods: (search: Search, registration?: string) => Promise<Neighborhood[]>;
  /** Null if the back end says that there is none at all. */
  getUnits: (search: Search, distance: number) => Promise<Section[] | null>;
  getDetails: (unit: GuideUnit) => Promise<UnitDetails>;
}

/** "latitude,longitude" of a place that the phone found. */
export const positionOf = ({ isByManual, lat, long }: GuidePlace) =>
  !isByManual && lat !== undefined && long !== undefined ? `${lat},${long}` : undefined;
