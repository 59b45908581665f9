import { convertFirstLetterToUpperCase, ConvertTitleCase } from './strings';

type MaybeText = string | null | undefined;

/** Writes each word of a name with a capital: "Maria Da Silva". */
export const formatPersonName = (name: MaybeText) => convertFirstLetterToUpperCase(name);

/**
 * The name by which a member is called, their social name if they have one: "Maria da Silva". Some cards want it written
 * by `formatPersonName`.
 */
export function memberName(
  member?: { nmSocialUsuarioC?: MaybeText; nmUsuarioC?: MaybeText },
  write = ConvertTitleCase,
) {
  return write(member?.nmSocialUsuarioC) || write(member?.nmUsuarioC);
}

export function getFirstName(name: MaybeText) {
  return name?.trim().split(' ')[0] ?? '';
}

/** The first letters of a person's first two names. */
export function getInitials(name: MaybeText) {
  const [first = '', second = ''] = (name ?? '').trim().split(' ');
  return (first.charAt(0) + second.charAt(0)).toUpperCase();
}
