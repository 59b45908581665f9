import { object } from 'yup';

import { checkUserRequestType, cleanIdentifier, isWrongCpf, Mask, readDate, validateEmailSync } from '@/core/utils';
import type { RecoveryIdentity } from '@/features/password-operations';

import { field } from './forms';

export const emptyIdentity = { id: '', dtNascimento: '' };
export type IdentityForm = typeof emptyIdentity;

/** Whether "dd/MM/yyyy" names a day of the calendar. */
const checkValidDate = (text: string) => !Number.isNaN(readDate(text).getTime());

const hasLetters = (text: string) => /[A-Za-z]/.test(text);
const isTooShort = (id: string) => id.length < 8 && 'COMMON.MIN_EIGHT_CHARACTERS';

export const birthDate = field(
  (date) => !(date.length === 10 && checkValidDate(date)) && 'COMMON.INVALID_BIRTH',
  (text) => Mask.date(text).trim(),
);

const addressForm = /^[\w.-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,4}$/;

export const checkUserSchema = object({
  id: field((id) => {
    const { length } = id;
    if (id.includes('@')) {
      if (!validateEmailSync(id) || !addressForm.test(id)) return 'COMMON.VALIDATION_INVALID_EMAIL';
    } else if (length > 11 && length !== 14) return 'COMMON.INVALID_USER_CARD';
    else if (isWrongCpf(id) || (length >= 8 && length < 11 && !hasLetters(id))) return 'COMMON.INVALID_CPF';
    return isTooShort(id);
  }, cleanIdentifier),
  dtNascimento: birthDate,
});

/** For the flows that leave the rest to the back end. */
export const validation = object({
  id: field((id) => (isWrongCpf(id) ? 'COMMON.INVALID_CPF' : isTooShort(id)), cleanIdentifier),
  dtNascimento: birthDate,
});

export const identityOf = ({ id, dtNascimento }: IdentityForm): RecoveryIdentity => ({
  id,
  dtNascimento,
  tipoId: String(checkUserRequestType(id)),
});
