import type { Beneficiary } from '@/core/database';
import { cancellationDateOf, endedOn, holderOf } from '@/core/session';
import { readDate } from '@/core/utils';

import type { ListedPlan } from './types';
import { UserTypeEnum } from './vocabulary';

const byText = (one = '', other = '') => (one === other ? 0 : one < other ? -1 : 1);

/** By name, the running contracts before the cancelled ones, and of those the last cancelled first. */
export function sortPlans<One extends ListedPlan>(plans: readonly One[]): One[] {
  const byCancellation = (...pair: [ListedPlan, ListedPlan]) => {
    const [one, other] = pair.map(({ dtCancelamento }) => endedOn(dtCancelamento));
    if (!one || !other) return Number(Boolean(one)) - Number(Boolean(other));
    return readDate(other).getTime() - readDate(one).getTime() || 0;
  };
  return [...plans].sort((one, other) => byText(one.nmPlano, other.nmPlano)).sort(byCancellation);
}

/** The holder, and everybody else in the order given. */
export function splitBeneficiaries(beneficiaries: Beneficiary[]) {
  const isHolder = ({ tipoUsuarioC }: Beneficiary) => tipoUsuarioC === UserTypeEnum.HOLDER;
  return { holder: holderOf(beneficiaries), dependents: beneficiaries.filter((one) => !isHolder(one)) };
}

/** Dates of cancellation are told where people differ in them; what holds for all stands on the plan. */
export function hasOwnCancellations(beneficiaries: Beneficiary[]): boolean {
  return beneficiaries.some((one) => cancellationDateOf(one) !== cancellationDateOf(beneficiaries[0]));
}
