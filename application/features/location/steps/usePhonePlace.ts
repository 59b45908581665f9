import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { keyValue } from '@/core/platform/keyValue';
import { readLocationPermission, type LocationPermission, type Position } from '@/core/platform/location';
import { useOneAtATime } from '@/core/query';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig } from '@/core/storage';
import { holdPlace } from '@/navigation/place';

import { useLocationPermission } from '../device/useLocationPermission';
import { findCityAt } from '../places/findCityAt';
import { getCoords, type NearbyAnswer } from '../places/geolocation';

/** The place where the phone is, as the back end names it. */
export interface PhonePlace extends Position {
  /** "CE" */
  uf: string;
  state: string;
  city: string;
}

/** What a search around the phone may end in besides a place. */
export type NoPlace =
  /** Only the phone's settings can still let the app know the position. */
  | 'blocked'
  /** The member has just said no. */
  | 'refused'
  /** There is nothing to offer near the phone. */
  | 'nothingNear'
  /** The phone gave no position. */
  | 'noPosition'
  /** The position lies in no city. */
  | 'noCity'
  | 'failed';

const { key } = FlowStorageConfig.requestedLocation.paths;

/** Finds out where the phone is. `locate` may also ask whether there is anything near it. */
export function usePhonePlace(locate: () => Promise<NearbyAnswer> = getCoords) {
  const { permission, requestPermission } = useLocationPermission();
  const [wasAsked, setWasAsked] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const { run } = useOneAtATime();

  useEffect(() => {
    keyValue.getItem(key).then((asked) => setWasAsked(asked !== null), SendError);
  }, []);

  // Android asks a second time, and then never again: the settings are the surer way.
  const isBlocked = (given?: LocationPermission) =>
    given === 'blocked' || (Platform.OS === 'android' && given === 'denied' && wasAsked);

  const look = async (): Promise<PhonePlace | NoPlace> => {
    if (isBlocked(await readLocationPermission().catch(() => permission))) return 'blocked';
    const given = await requestPermission();
    setWasAsked(true);
    void keyValue.setItem(key, 'true').catch(SendError);
    if (given === 'denied' || given === 'blocked') return 'refused';

    setIsSearching(true);
    const near = await locate().catch(() => undefined);
    if (!near) return 'noPosition';
    const { success, latitude, longitude } = near;
    if (!success) return 'nothingNear';
    const found = await findCityAt({ latitude, longitude });
    return found ? { uf: found.uf, state: found.state, city: found.name, latitude, longitude } : 'noCity';
  };

  /** One search at a time. Nothing comes of it once somebody else has been chosen, or the member has gone on. */
  const search = async (): Promise<PhonePlace | NoPlace | undefined> => {
    const isHere = holdPlace();
    const found = await run(() =>
      look()
        .catch((error: unknown): NoPlace => {
          SendError(error);
          return 'failed';
        })
        .finally(() => setIsSearching(false)),
    );
    return isHere() ? found : undefined;
  };
  return { search, isSearching, isBlocked: isBlocked(permission) };
}
