/** Milliseconds for which anybody waits for a toggle. */
export const PATIENCE = 3000;
