/** Kilometres around the place, at first. */
export const DEFAULT_DISTANCE = 25;
export const DISTANCES = [25, 50, 75, 100];
