import type { HttpResponse } from '@/core/http';
import { ChangeDataService, type ContactsRecord } from '@/core/services';
import { isWholeEmail, Mask, validateEmailSync } from '@/core/utils';

/** The member's mobile phone and e-mail: both change by a code that goes to the new one. */
export type ContactKind = 'cellphone' | 'email';

interface Contact {
  /** The name of the field in the record of contacts. */
  name: 'telefone' | 'email';
  /** What is sent: the characters that the field shows, and no others. */
  sent: (typed: string) => string;
  shown: (contact: string) => string;
  isValid: (contact: string) => boolean;
  /** The rules of the older profile. */
  isValidStrictly: (contact: string) => boolean;
  /** Sends a code to it; `sucess` tells whether one went out. */
  askForCode: (contact: string) => Promise<HttpResponse<{ sucess?: boolean }>>;
  askForCodeAgain: (contact: string) => Promise<HttpResponse>;
  save: (contact: string, token: string) => Promise<HttpResponse>;
}

const service = () => new ChangeDataService();
const digits = (typed: string) => Mask.unMaskPhone(Mask.phone(typed));

export const contactKinds: Record<ContactKind, Contact> = {
  cellphone: {
    name: 'telefone',
    sent: digits,
    shown: Mask.phone,
    isValid: ({ length }) => length === 11,
    isValidStrictly: (phone) => /^\d\d9\d{8}$/.test(phone),
    askForCode: (celular) => service().changePhones({ celular }),
    askForCodeAgain: (celular) => service().resendCodePhones({ celular }),
    save: (celular, token) => service().savePhones({ celular, token }),
  },
  email: {
    name: 'email',
    sent: Mask.email,
    shown: Mask.email,
    isValid: isWholeEmail,
    isValidStrictly: (email) =>
      validateEmailSync(email) && /^[a-zA-Z0-9._-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,4}$/.test(email),
    askForCode: (email) => service().changeEmail({ email }),
    askForCodeAgain: (email) => service().resendCodeEmail({ email }),
    save: (email, token) => service().saveEmail({ email, token }),
  },
};

export const storedContact = (type: ContactKind, contacts?: ContactsRecord) =>
  contacts?.[contactKinds[type].name] ?? '';
