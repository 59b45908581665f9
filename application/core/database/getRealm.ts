import type { Realm } from './types';

/** The one open database. A failed opening is tried again by the next call. */
export async function getRealm(): Promise<Realm> {
  throw new Error('not yet');
}
