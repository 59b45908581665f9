import { badStatusOf } from '@/core/http';
import { Mask, validateEmailSync, validatePhone } from '@/core/utils';

import type { ContactsRecord } from './ChangeDataService';
import type { Contacts } from './contactsQuery';

/**
 * - `missing`: the back end says that there is none
 * - `empty`: the back end sent an empty text, or left the field out
 * - `unreadable`: the contacts did not come, so nothing is known about them
 */
export type ContactVerdict = 'good' | 'missing' | 'empty' | 'malformed' | 'unreadable';

type Verdicts = Record<'email' | 'phone', ContactVerdict>;

/**
 * Judges contacts in the form in which members see them. The back end stores some with blanks, with a mask or with the
 * country's code.
 */
export function judgeRecord(contacts: ContactsRecord): Verdicts {
  const judge = (name: 'email' | 'telefone', isValid: (text: string) => boolean): ContactVerdict => {
    const text = contacts[name];
    // A field that came as null is still there, without a value.
    if (text === undefined) return name in contacts ? 'missing' : 'empty';
    if (!text.trim()) return 'empty';
    return isValid(text) ? 'good' : 'malformed';
  };
  return {
    email: judge('email', (text) => validateEmailSync(Mask.email(text))),
    phone: judge('telefone', (text) => validatePhone(Mask.phone(text), true)),
  };
}

export function judgeContacts(answer?: Contacts): Verdicts {
  const contacts = answer && !badStatusOf(answer) ? answer.body?.contato : undefined;
  return contacts ? judgeRecord(contacts) : { email: 'unreadable', phone: 'unreadable' };
}
