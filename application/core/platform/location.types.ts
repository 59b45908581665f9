/**
 * - `denied`: the member has refused for now, or was never asked
 * - `blocked`: only the phone's settings can still allow it
 */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface Position {
  latitude: number;
  longitude: number;
}

/**
 * After so many milliseconds the app stops waiting for a position. A known position counts as current for the same
 * time.
 */
export const POSITION_TIMEOUT = 20_000;
export const POSITION_AGE = 1000;
