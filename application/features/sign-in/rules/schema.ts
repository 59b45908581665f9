import { object, string, type InferType } from 'yup';

import type { TextKey } from '@/core/translations';
import { cleanIdentifier, isWrongCpf } from '@/core/utils';

// The messages are keys of texts.
const says = (key: TextKey) => key;

const credentials = (passwordLength: number, tooShort: TextKey) =>
  object({
    usuario: string()
      .transform(cleanIdentifier)
      .required(says('COMMON.FIELD_REQUIRED'))
      .test('cpf', says('COMMON.INVALID_CPF'), (text) => !isWrongCpf(text))
      .min(8, says('COMMON.MIN_EIGHT_CHARACTERS'))
      .max(256),
    senha: string().required(says('COMMON.FIELD_REQUIRED')).min(passwordLength, tooShort),
  });

/** Passwords from before the present rules have to pass. */
export const schema = credentials(4, 'COMMON.MIN_FOUR_CHARACTERS');
export const activationSchema = credentials(6, 'COMMON.MIN_SIX_CHARACTERS');

export type LoginValues = InferType<typeof schema>;
