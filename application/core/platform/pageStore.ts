// What web pages inside the app keep on a phone, such as cookies, outlives them, and a sign-off too. Without care, a
// page would still know the person before.
import { Networking, Platform } from 'react-native';

import { keyValue } from './keyValue';

const KEY = '@Storage:PageVisitor';

/**
 * - `own`: whatever the page has kept belongs to this person
 * - `foreign`: on Android, somebody else may have left something there; `emptied` takes it away
 * - `private`: the page must not see what is there, nor add to it
 */
export type PageStore = 'own' | 'foreign' | 'private';

interface Visitor {
  person: string;
  /** Where nobody else's data are left. */
  origins: string[];
}

/** Finds out in which way a page may be opened for this person. */
export async function openPageStore(url: string, person: string): Promise<PageStore> {
  const former = JSON.parse((await keyValue.getItem(KEY)) ?? 'null') as Visitor | null;
  const isOther = former?.person !== person;
  // An iPhone offers no way to delete cookies. So they stay the first person's, and everybody else does without.
  if (Platform.OS === 'ios' && former) return isOther ? 'private' : 'own';
  const { origin } = new URL(url);
  const origins = isOther ? [] : former.origins;
  if (origins.includes(origin)) return 'own';
  // Nobody waits for it: the `emptied` page comes first, and a phone that never told the end would show no page at all.
  if (isOther && former) Networking.clearCookies(() => undefined);
  await keyValue.setItem(KEY, JSON.stringify({ person, origins: [...origins, origin] }));
  return Platform.OS === 'ios' ? 'own' : 'foreign';
}

/** An empty page at the same address, which deletes what was kept there. */
export const emptied = (url: string) => ({
  baseUrl: url,
  html: `<script>
    localStorage.clear();
    indexedDB.databases().then((all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name)));
  </script>`,
});
