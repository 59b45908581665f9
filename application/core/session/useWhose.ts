import { useMemo } from 'react';

import type { Beneficiary } from '@/core/database';
import { isSameCode } from '@/core/storage';
import { t, type TextKey, type TextValues } from '@/core/translations';
import { formatPersonName, memberName } from '@/core/utils';

import { useAuth } from './AuthContext';
import { holderOf } from './contract';
import { session } from './store';

/** The texts that exist twice: as they are, and ending in `_NAMED` with the name of the person they speak of. */
export type NamedKey = Extract<TextKey, `${string}_NAMED`> extends `${infer Key}_NAMED` ? Key & TextKey : never;

const personCode = ({ cdPessoaC, cdUsuarioC }: Beneficiary) => cdPessoaC || cdUsuarioC;
const isSamePerson = (one: Beneficiary, other?: Beneficiary) =>
  other !== undefined && isSameCode(personCode(one), personCode(other));
const areSeveralPlans = (people: readonly Beneficiary[]) =>
  people.some((one) => !isSameCode(one.nuContrato, people[0]?.nuContrato));
const isJoining = (word = '') => word.charAt(0) === word.charAt(0).toLowerCase();

/**
 * The shortest name that tells a person from the other people on the plans: "Maria Clara" if there is also a Maria Alice.
 * If a father and son have the same name, the son is "Antônio (dependente)".
 */
export function shortNameAmong(one: Beneficiary, people: readonly Beneficiary[]): string {
  const kind = formatPersonName(one.tipoUsuarioC);
  const words = memberName(one).split(' ');
  if (!words[0]) return kind;
  const others = people.filter((other) => !isSamePerson(other, one)).map((other) => `${memberName(other)} `);
  const names = words.map((_, last) => words.slice(0, last + 1).join(' '));
  const own = names.find(
    (name, last) => !isJoining(words[last]) && !others.some((other) => other.startsWith(`${name} `)),
  );
  return own ?? `${words[0]} (${kind.toLowerCase()})`;
}

function tellWhose(chosen: Beneficiary | undefined, everybody: readonly Beneficiary[]) {
  const holder = holderOf(everybody.filter((one) => isSameCode(one.nuContrato, chosen?.nuContrato)));
  const hasFamily = chosen !== undefined && everybody.some((one) => !isSamePerson(one, chosen));
  const name = hasFamily ? shortNameAmong(chosen, everybody) : undefined;
  /** The key of the text for `Trans`, which needs `person` among its values. */
  const keyOf = (key: NamedKey): TextKey => (name ? (`${key}_NAMED` as TextKey) : key);
  return {
    name,
    /** The name of the chosen plan's holder. Undefined if the chosen person is the holder. */
    holder: holder && !isSamePerson(holder, chosen) ? shortNameAmong(holder, everybody) : undefined,
    /** Whether the chosen person is on several plans, and so has other data on each of them. */
    isOnSeveralPlans: areSeveralPlans(everybody.filter((one) => isSamePerson(one, chosen))),
    hasSeveralPlans: areSeveralPlans(everybody),
    keyOf,
    say: (key: NamedKey, values?: TextValues) => t(keyOf(key), { ...values, person: name }),
  };
}

/**
 * Tells whose data the app shows. The app remembers the chosen person after a restart, so members may no longer know
 * whom they chose. If there are several people on the member's plans, `name` is the chosen one's, and `say` gives the
 * text with that name. Otherwise `name` is undefined, and `say` gives the text without it.
 */
export function useWhose() {
  const { selectedBeneficiary: chosen, everybody = [] } = useAuth();
  return useMemo(() => tellWhose(chosen, everybody), [chosen, everybody]);
}

/** The same outside of components, at this moment. */
export const whose = () => tellWhose(session().selectedBeneficiary, session().everybody);
