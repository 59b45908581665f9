import { object } from 'yup';

import { isWholeEmail, Mask } from '@/core/utils';

import { field, sameAs } from './forms';

export const emptyContacts = { email: '', emailConfirmation: '', phone: '', phoneConfirmation: '' };

export const emailField = field((email) => !isWholeEmail(email) && 'COMMON.INVALID_EMAIL', Mask.email);

const digits = (phone: string) => Mask.unMaskPhone(Mask.phone(phone));
export const phoneField = field((phone) => phone.length !== 11 && 'COMMON.INVALID_PHONE', digits);

export const setNewDataSchema = object({
  email: emailField,
  emailConfirmation: field(sameAs('email', 'COMMON.EMAILS_NOT_SAME'), Mask.email),
  phone: phoneField,
  phoneConfirmation: field(sameAs('phone', 'COMMON.NUMBERS_NOT_SAME'), digits),
});
