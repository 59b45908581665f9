import { nameInFamily } from '@/core/session';
import { t, type TextKey } from '@/core/translations';

import type { ContactKind } from './contactKinds';

/** The title of a screen that changes a contact. In a family it says whose contact that is. */
export function contactTitle(type: ContactKind, title: TextKey): string {
  const person = nameInFamily();
  if (!person) return t(title);
  return t(type === 'email' ? 'PROFILE_CHANGE_DATA.EMAIL_OF' : 'PROFILE_CHANGE_DATA.CELLPHONE_OF', { person });
}
