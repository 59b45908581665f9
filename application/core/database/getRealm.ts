import { createDriver } from '@/core/platform/objectDatabase';

import { openRealm } from './openRealm';
import { DATABASE_NAME } from './schema';
import type { Realm } from './types';

let opened: Realm | undefined;
let opening: Promise<Realm> | undefined;

/**
 * Opens the database once, and gives it to everybody. Callers that come while it is opening wait for the same opening.
 * If opening fails, the next call tries again.
 */
export async function getRealm(): Promise<Realm> {
  if (opened && !opened.isClosed()) return opened;
  opening ??= openRealm(createDriver(DATABASE_NAME)).finally(() => {
    opening = undefined;
  });
  opened = await opening;
  return opened;
}
