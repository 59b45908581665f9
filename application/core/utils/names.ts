import { ConvertTitleCase } from './strings';

type MaybeText = string | null | undefined;

/** As people write their names: "Maria da Silva". */
export function formatPersonName(name: MaybeText) {
  return ConvertTitleCase(name?.trim().replace(/\s+/g, ' '));
}

/** What a member is called: by the social name where there is one. */
export function memberName(member?: { nmSocialUsuarioC?: MaybeText; nmUsuarioC?: MaybeText }) {
  return formatPersonName(member?.nmSocialUsuarioC) || formatPersonName(member?.nmUsuarioC);
}

export function getFirstName(name: MaybeText) {
  return name?.trim().split(' ')[0] ?? '';
}

/** The first letters of the first two names. */
export function getInitials(name: MaybeText) {
  const [first = '', second = ''] = (name ?? '').trim().split(' ');
  return (first.charAt(0) + second.charAt(0)).toUpperCase();
}
