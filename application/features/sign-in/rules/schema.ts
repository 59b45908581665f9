import { object, string, type InferType } from 'yup';

import type { TextKey } from '@/core/translations';
import { checkCpfIsValid, Mask } from '@/core/utils';

const message = (key: TextKey) => key;

/** A CPF or a member card without its signs; an e-mail address as typed. */
const cleanIdentifier = (text: string) => Mask.unmask(text.includes('@') ? text : Mask.noSpecialChars(text));

const isCpfLong = (text: string) => text.length === 11 && !/[A-Za-z]/.test(text);

/** What a member signs in with. The messages are keys of texts. */
export const schema = object({
  usuario: string()
    .transform(cleanIdentifier)
    .required(message('COMMON.FIELD_REQUIRED'))
    .test('cpf', message('COMMON.INVALID_CPF'), (text) => !isCpfLong(text) || checkCpfIsValid(text) === true)
    .min(8, message('COMMON.MIN_EIGHT_CHARACTERS'))
    .max(256),
  senha: string().required(message('COMMON.FIELD_REQUIRED')).min(4, message('COMMON.MIN_FOUR_CHARACTERS')),
});

export type LoginValues = InferType<typeof schema>;
