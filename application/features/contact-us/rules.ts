import type { ContactsRecord } from '@/core/services';
import type { TextKey } from '@/core/translations';
import { isWholeEmail, Mask } from '@/core/utils';
import type { NewMessage } from '@/features/help';

export const MIN_CHARACTERS = 20;
export const MAX_CHARACTERS = 4000;

export const emptyMessage: NewMessage = { subject: '', email: '', phone: '', message: '' };

/** What members write about, by the code that the customer service knows. */
export const subjects: { code: string; label: TextKey }[] = [
  { code: '140', label: 'CONTACT_US.COMPLIMENTS' },
  { code: '138', label: 'CONTACT_US.INFORMATION' },
  { code: '139', label: 'COMMON.SUGGESTIONS' },
  { code: '131', label: 'CONTACT_US.CLAIMS' },
];

export const isMobile = (phone: string) => /^(\([1-9]{2}\) |[1-9]{2}[- ]?)9\d{4}[- ]?\d{4}$/.test(phone);

/** What the fields show, which is more than they hold while somebody types. */
export const asShown = ({ email, phone, ...others }: NewMessage): NewMessage => ({
  ...others,
  email: Mask.email(email),
  phone: Mask.phone(phone),
});

type Judge = (text: string) => TextKey | undefined;

/** The first thing wrong with each field. */
export const faults: Record<keyof NewMessage, Judge> = {
  subject: (code) => (code ? undefined : 'CONTACT_US.REQUIRED_FIELD'),
  email: (text) => {
    const email = Mask.email(text);
    if (!email) return 'CONTACT_US.REQUIRED_FIELD';
    return isWholeEmail(email) ? undefined : 'COMMON.INVALID_EMAIL';
  },
  phone: (text) => (!text || isMobile(Mask.phone(text)) ? undefined : 'COMMON.TYPE_VALID_PHONE'),
  message: ({ length }) => {
    if (length < MIN_CHARACTERS) return 'CONTACT_US.MESSAGE_REQUIRED_FIELD';
    return length > MAX_CHARACTERS ? 'CONTACT_US.MAX_4000_CHARACTERS' : undefined;
  },
};

/** The contacts on file; of the phones only a mobile fits the form. */
export function contactsOnFile({ email = '', telefone = '' }: ContactsRecord = {}) {
  return { email, phone: isMobile(Mask.phone(telefone)) ? telefone : '' };
}
