import { object } from 'yup';

import type { TextKey } from '@/core/translations';

import { field, sameAs } from './forms';

export const defaultValuesWithoutEmailAndPhone = { novaSenha: '', contraSenha: '' };
export type PasswordForm = typeof defaultValuesWithoutEmailAndPhone;

export const PASSWORD_LENGTH = 6;
/** More can be typed: a password cut off in silence is not the one that the member remembers. */
export const LONGEST_TYPED = 32;

/** What a password must have, in the order in which the member reads it. Accented letters count as signs. */
export const criteria: { title: TextKey; isMet: (password: string) => boolean }[] = [
  { title: 'SET_PASSWORD.EXACTLY_6_CHARACTERS', isMet: ({ length }) => length === PASSWORD_LENGTH },
  { title: 'SET_PASSWORD.ONE_CAPITAL_LETTER', isMet: (password) => /[A-Z]/.test(password) },
  { title: 'SET_PASSWORD.ONE_LOWERCASE_LETTER', isMet: (password) => /[a-z]/.test(password) },
  { title: 'SET_PASSWORD.ONE_NUMBER', isMet: (password) => /\d/.test(password) },
  { title: 'SET_PASSWORD.ONE_SPECIAL_CHARACTER', isMet: (password) => /[^A-Za-z\d]/.test(password) },
];

export const isGoodPassword = (password: string) => criteria.every(({ isMet }) => isMet(password));

/** From 0 to 100. */
export const strengthOf = (password: string) =>
  criteria.filter(({ isMet }) => isMet(password)).length * (100 / criteria.length);

export const passwordFields = {
  novaSenha: field((password) => criteria.find(({ isMet }) => !isMet(password))?.title),
  contraSenha: field(sameAs('novaSenha', 'SET_PASSWORD.PASSWORDS_NOT_SAME')),
};

export const personalDataSchema = object(passwordFields);
