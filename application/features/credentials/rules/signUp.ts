import { object } from 'yup';

import { checkCpfIsValid, checkUserRequestType, cleanIdentifier } from '@/core/utils';

import type { Beneficiary } from '../services/RegisterService';
import { emptyContacts, ownRepetitions, setNewDataSchema } from './contacts';
import { field } from './forms';
import { birthDate } from './identity';

export const personalDataSchema = object({
  usuario: field((id) => {
    const isRight = /\d/.test(id) && (id.length === 14 || (id.length === 11 && checkCpfIsValid(id)));
    return !isRight && 'REGISTER.CPF_USER_CARD_INVALID';
  }, cleanIdentifier),
});

export const emptyContact = { birthDate: '', ...emptyContacts };
export type ContactForm = typeof emptyContact;

export const contactSchema = setNewDataSchema.shape({ birthDate, ...ownRepetitions });

/** A typed identifier as CPF or member card. */
export function beneficiaryOf(usuario: string): Beneficiary {
  const kind = checkUserRequestType(usuario);
  return { cpf: kind === 1 ? usuario : '', cdUsuario: kind === 2 ? usuario : '' };
}
