import { createDriver } from '@/core/platform/objectDatabase';

import { openRealm } from './openRealm';
import { DATABASE_NAME, SCHEMA_VERSION } from './schema';
import type { Realm } from './types';

let opened: Realm | undefined;
let opening: Promise<Realm> | undefined;

/** The one open database. Who asks while it opens waits for the same opening; a failed one is tried again by the next call. */
export async function getRealm(): Promise<Realm> {
  if (opened && !opened.isClosed()) return opened;
  opening ??= openRealm(createDriver(DATABASE_NAME), SCHEMA_VERSION).finally(() => {
    opening = undefined;
  });
  opened = await opening;
  return opened;
}
