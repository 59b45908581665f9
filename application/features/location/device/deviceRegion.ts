import { getRealm } from '@/core/database';
import { removeAccentMarks } from '@/core/utils';

import type { PlaceSource } from '../places/sources';

/** A place with its state. */
export interface LocationPlace {
  city: string;
  state: string;
  stateCode: string;
  /** Set for the phone's own region if nothing is offered there. */
  invalid?: boolean;
}

const plain = (text: string) => removeAccentMarks(text.toUpperCase());

/** The region in which the phone was last known to be, written as the back end writes places. */
export async function readDeviceRegion(): Promise<LocationPlace | undefined> {
  const stored = (await getRealm()).first('Geolocation');
  return stored && { city: plain(stored.city), state: plain(stored.state), stateCode: plain(stored.uf) };
}

export async function isOffered({ stateCode, city }: LocationPlace, places: PlaceSource): Promise<boolean> {
  const states = await places.states();
  if (!states.some(({ value }) => value === stateCode)) return false;
  return (await places.cities(stateCode)).some(({ value }) => value === city);
}
