import type { Beneficiary } from '@/core/database';
import { convertDateToBR } from '@/core/utils';

import type { ListedPlan } from './types';
import { UserTypeEnum } from './vocabulary';

const byText = (one = '', other = '') => (one === other ? 0 : one < other ? -1 : 1);

/** By name, the running contracts before the cancelled ones, and of those the last cancelled first. */
export function sortPlans<One extends ListedPlan>(plans: readonly One[]): One[] {
  const byCancellation = ({ dtCancelamento: one }: ListedPlan, { dtCancelamento: other }: ListedPlan) => {
    if (!one || !other) return Number(Boolean(one)) - Number(Boolean(other));
    return convertDateToBR(other).getTime() - convertDateToBR(one).getTime() || 0;
  };
  return [...plans].sort((one, other) => byText(one.nmPlano, other.nmPlano)).sort(byCancellation);
}

/** The holder, and everybody else in the order given. */
export function splitBeneficiaries(beneficiaries: Beneficiary[]) {
  const isHolder = ({ tipoUsuarioC }: Beneficiary) => tipoUsuarioC === UserTypeEnum.HOLDER;
  return { holder: beneficiaries.find(isHolder), dependents: beneficiaries.filter((one) => !isHolder(one)) };
}

/** Dates of cancellation are told where people differ in them; what holds for all stands on the plan. */
export function hasOwnCancellations(beneficiaries: Beneficiary[]): boolean {
  const dateOf = ({ dtCancelamentoC }: Beneficiary) => dtCancelamentoC || '';
  return beneficiaries.some((one) => dateOf(one) !== dateOf(beneficiaries[0]!));
}
