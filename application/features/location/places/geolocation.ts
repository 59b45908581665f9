import { currentPosition, isLocationServiceOn, type Position } from '@/core/platform/location';
import { SendError } from '@/core/reporting';
import { HttpStatusCode } from '@/core/vocabulary';

import { locationSelectionService } from './LocationSelectionService';

/** Gives the position or, in its place, what went wrong. */
async function requestGeolocation(): Promise<{ coords: Position } | { error: string }> {
  try {
    return { coords: await currentPosition() };
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) };
  }
}

/** Whether the phone's location service is on. */
async function validateLocationStatus(): Promise<boolean> {
  try {
    return await isLocationServiceOn();
  } catch (error) {
    SendError(error);
    return false;
  }
}

const operations = { requestGeolocation, validateLocationStatus };
/** Always the same functions. */
export const useGeolocation = () => operations;

export type NearbyAnswer = Position & { success: boolean };

async function reported<Result>(work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    SendError(error);
    throw error;
  }
}

export const getCoords = (): Promise<NearbyAnswer> =>
  reported(async () => ({ ...(await currentPosition()), success: true }));

/** Whether the health network has anything near the phone. */
export const checkProximityNetworksHealth = (): Promise<NearbyAnswer> =>
  reported(async () => {
    const position = await currentPosition();
    const { latitude, longitude } = position;
    const { statusCode, body } = await locationSelectionService().verifyNearbyHealth(latitude, longitude);
    if (statusCode === HttpStatusCode.unprocessableEntity) return { ...position, success: false };
    if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to fetch location data');
    return { ...position, success: body?.success === true };
  });
