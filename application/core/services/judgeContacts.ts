import { failureOf } from '@/core/http';
import { validateEmailSync, validatePhone } from '@/core/utils';

import type { Contacts } from './contactsQuery';

/**
 * - `missing`: the back end says that there is none
 * - `empty`: it sent an empty text, or no such field
 * - `unreadable`: the contacts did not come, so nothing is known
 */
export type ContactVerdict = 'good' | 'missing' | 'empty' | 'malformed' | 'unreadable';

export function judgeContacts(answer?: Contacts): Record<'email' | 'phone', ContactVerdict> {
  const contacts = answer && !failureOf(answer) ? answer.body?.contato : undefined;
  if (!contacts) return { email: 'unreadable', phone: 'unreadable' };
  const judge = (name: 'email' | 'telefone', isValid: (text: string) => boolean): ContactVerdict => {
    const text = contacts[name];
    // What was null keeps its name without a value.
    if (text === undefined) return name in contacts ? 'missing' : 'empty';
    if (!text) return 'empty';
    return isValid(text) ? 'good' : 'malformed';
  };
  return { email: judge('email', validateEmailSync), phone: judge('telefone', (text) => validatePhone(text)) };
}
