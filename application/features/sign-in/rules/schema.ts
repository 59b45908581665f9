import { object, string, type InferType } from 'yup';

import type { TextKey } from '@/core/translations';
import { checkCpfIsValid, Mask } from '@/core/utils';

/** A CPF or a member card without its signs; an e-mail address as typed. */
const cleanIdentifier = (text: string) => Mask.unmask(text.includes('@') ? text : Mask.noSpecialChars(text));

const isCpfLong = (text: string) => text.length === 11 && !/[A-Za-z]/.test(text);

// The messages are keys of texts.
const says = (key: TextKey) => key;

const credentials = (passwordLength: number, tooShort: TextKey) =>
  object({
    usuario: string()
      .transform(cleanIdentifier)
      .required(says('COMMON.FIELD_REQUIRED'))
      .test('cpf', says('COMMON.INVALID_CPF'), (text) => !isCpfLong(text) || checkCpfIsValid(text) === true)
      .min(8, says('COMMON.MIN_EIGHT_CHARACTERS'))
      .max(256),
    senha: string().required(says('COMMON.FIELD_REQUIRED')).min(passwordLength, tooShort),
  });

/** Passwords from before the present rules have to pass. */
export const schema = credentials(4, 'COMMON.MIN_FOUR_CHARACTERS');
export const activationSchema = credentials(6, 'COMMON.MIN_SIX_CHARACTERS');

export type LoginValues = InferType<typeof schema>;
