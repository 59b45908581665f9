import { object, optional, text, type ValueOf } from '@/core/fields';

/** A person for whom the member can ask for a refund or an estimate. */
export const listedPerson = object({ userCode: text, fullName: text, fullSocialName: optional(text) });
type ListedPerson = ValueOf<typeof listedPerson>;

export const nameOf = ({ fullName, fullSocialName }: ListedPerson) => fullSocialName || fullName;

/**
 * The name by which members recognize a person in the list. If two people have the same name, it also contains the
 * number of the card.
 */
export const nameAmong = (all: readonly ListedPerson[], one: ListedPerson) =>
  all.some((other) => other.userCode !== one.userCode && nameOf(other) === nameOf(one))
    ? `${nameOf(one)} - ${one.userCode}`
    : nameOf(one);
