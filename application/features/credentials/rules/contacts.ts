import { object } from 'yup';

import { isWholeEmail, Mask } from '@/core/utils';

import { field, sameAs, type Judge } from './forms';

export const emptyContacts = { email: '', emailConfirmation: '', phone: '', phoneConfirmation: '' };

const judgeEmail: Judge = (email) => !isWholeEmail(email) && 'COMMON.INVALID_EMAIL';
export const emailField = field(judgeEmail, Mask.email);

const digits = (phone: string) => Mask.unMaskPhone(Mask.phone(phone));
const judgePhone: Judge = (phone) => phone.length !== 11 && 'COMMON.INVALID_PHONE';
export const phoneField = field(judgePhone, digits);

const sameEmail = sameAs('email', 'COMMON.EMAILS_NOT_SAME');
const samePhone = sameAs('phone', 'COMMON.NUMBERS_NOT_SAME');

export const setNewDataSchema = object({
  email: emailField,
  emailConfirmation: field(sameEmail, Mask.email),
  phone: phoneField,
  phoneConfirmation: field(samePhone, digits),
});

/** For the sign-up: each repetition is judged like a contact of its own first. */
export const ownRepetitions = {
  emailConfirmation: field((text, form) => judgeEmail(text, form) || sameEmail(text, form), Mask.email),
  phoneConfirmation: field((text, form) => judgePhone(text, form) || samePhone(text, form), digits),
};
