import type { Member } from '../members/types';
import { digits, text } from './route';
import type { State } from './state';

/** The code that every text message and e-mail of the sandbox would hold. */
export const rightCode = '1234567';

/** Finds who signs in, or forgot a password, by CPF, member-card number or e-mail address. */
export function identify(state: State, identifier: unknown): Member | undefined {
  const typed = text(identifier);
  if (typed.includes('@')) {
    return state.accounts.find(({ login }) => login.toLowerCase() === typed.toLowerCase())?.plans[0]?.members[0];
  }
  const number = digits(typed);
  if (!number) return undefined;
  // Account holders first: a dependant may hold an account too.
  return (
    state.accounts.find(({ person }) => person.cpf === number)?.plans[0]?.members[0] ??
    state.members.find(({ code, person }) => code === number || person.cpf === number)
  );
}

/** Whom a token was given for. */
export const byCardNumber = (state: State, number: string): Member | undefined =>
  state.members.find(({ code, formerCodes }) => code === number || formerCodes?.includes(number));

export const byPersonCode = (state: State, code: unknown): Member | undefined =>
  text(code) ? state.members.find(({ person }) => person.code === text(code)) : undefined;
