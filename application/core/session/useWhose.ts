import { useMemo } from 'react';

import type { Beneficiary } from '@/core/database';
import { t, type TextKey } from '@/core/translations';
import { formatPersonName, memberName } from '@/core/utils';

import { useAuth } from './AuthContext';
import { holderOf } from './contract';

/** Texts that have a twin, ending in `_NAMED`, for somebody whose name has to be said. */
export type NamedKey = Extract<TextKey, `${string}_NAMED`> extends `${infer Key}_NAMED` ? Key & TextKey : never;

const personCode = ({ cdPessoaC, cdUsuarioC }: Beneficiary) => String(cdPessoaC || cdUsuarioC);
const isSamePerson = (one: Beneficiary, other?: Beneficiary) =>
  other !== undefined && personCode(one) === personCode(other);
const areSeveralPlans = (people: readonly Beneficiary[]) => new Set(people.map((one) => one.nuContrato)).size > 1;
const isJoining = (word = '') => word.charAt(0) === word.charAt(0).toLowerCase();

/** As few names as tell somebody from the others: "Maria Clara" beside a Maria Alice, "Antônio (dependente)" beside his father. */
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

/**
 * Whose data the app shows. Where several people are on the member's plans nobody can tell that by themselves, as the choice
 * outlives a restart: then there is a name, and `say` takes the text that says it.
 */
export function useWhose() {
  const { selectedBeneficiary: chosen, everybody = [] } = useAuth();
  return useMemo(() => {
    const holder = holderOf(everybody.filter(({ nuContrato }) => nuContrato === chosen?.nuContrato));
    const hasFamily = chosen !== undefined && everybody.some((one) => !isSamePerson(one, chosen));
    const name = hasFamily ? shortNameAmong(chosen, everybody) : undefined;
    return {
      name,
      /** Of the chosen plan, as far as it is somebody else. */
      holder: holder && !isSamePerson(holder, chosen) ? shortNameAmong(holder, everybody) : undefined,
      /** The same person has other data on another plan. */
      isOnSeveralPlans: areSeveralPlans(everybody.filter((one) => isSamePerson(one, chosen))),
      hasSeveralPlans: areSeveralPlans(everybody),
      say: (key: NamedKey, values?: Record<string, string>) =>
        t(name ? (`${key}_NAMED` as TextKey) : key, { ...values, person: name }),
    };
  }, [chosen, everybody]);
}
