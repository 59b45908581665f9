/**
 * - `denied`: refused for now, or never asked
 * - `blocked`: only the phone's settings can still allow it
 */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Milliseconds until a position that does not come is given up, and for which a known one still counts as current. */
export const POSITION_TIMEOUT = 20_000;
export const POSITION_AGE = 1000;
