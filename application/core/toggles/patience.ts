/** Nobody waits longer for a switch, in milliseconds. */
export const PATIENCE = 3000;
