import { badStatusOf } from '@/core/http';
import { Mask, validateEmailSync, validatePhone } from '@/core/utils';

import type { ContactsRecord } from './ChangeDataService';
import type { Contacts } from './contactsQuery';

/**
 * - `missing`: the back end says that there is none
 * - `empty`: it sent an empty text, or no such field
 * - `unreadable`: the contacts did not come, so nothing is known
 */
export type ContactVerdict = 'good' | 'missing' | 'empty' | 'malformed' | 'unreadable';

type Verdicts = Record<'email' | 'phone', ContactVerdict>;

/** As members see them: the back end keeps some with blanks, a mask or the code of Brazil, and gets them back so. */
export function judgeRecord(contacts: ContactsRecord): Verdicts {
  const judge = (name: 'email' | 'telefone', isValid: (text: string) => boolean): ContactVerdict => {
    const text = contacts[name];
    // What was null keeps its name without a value.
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
