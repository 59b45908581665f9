import { object, optional, text, type ValueOf } from '@/core/fields';

/** Somebody whom a refund or an estimate can be for. */
export const listedPerson = object({ userCode: text, fullName: text, fullSocialName: optional(text) });
type ListedPerson = ValueOf<typeof listedPerson>;

export const nameOf = ({ fullName, fullSocialName }: ListedPerson) => fullSocialName || fullName;

/** What tells somebody from all others of the list: of namesakes, like father and son, it is the card. */
export const nameAmong = (all: readonly ListedPerson[], one: ListedPerson) =>
  all.some((other) => other.userCode !== one.userCode && nameOf(other) === nameOf(one))
    ? `${nameOf(one)} - ${one.userCode}`
    : nameOf(one);
