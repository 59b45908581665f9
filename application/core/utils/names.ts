import { convertFirstLetterToUpperCase } from './strings';

type MaybeText = string | null | undefined;

export function formatPersonName(name: MaybeText) {
  return convertFirstLetterToUpperCase(name?.trim().toLowerCase());
}

export function getFirstName(name: MaybeText) {
  return name?.trim().split(' ')[0] ?? '';
}

/** The first letters of the first two names. */
export function getInitials(name: MaybeText) {
  const [first = '', second = ''] = (name ?? '').trim().split(' ');
  return (first.charAt(0) + second.charAt(0)).toUpperCase();
}
