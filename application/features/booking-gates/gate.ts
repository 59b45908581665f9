import { session } from '@/core/session';
import { SchedulingType, TypePlanContract } from '@/core/vocabulary';

import { getOperationalCosts, TypeOperationalCosts } from './getOperationalCosts';

/** What stands before a booking or a request. */
export type Gate = 'open' | 'defaulting' | 'companyPassword' | 'companyBlocked';

/** Members whose company or administrator pays for the plan, and has not. */
export function isDefaultUser(): boolean {
  const { sideBar, beneficiary } = session().infosBeneficiary ?? {};
  return Boolean(
    sideBar?.flUsuarioInadimplente &&
    (sideBar.flAdministradora || beneficiary?.tipoContratacao?.includes(TypePlanContract.BUSINESS)),
  );
}

const gates: Record<TypeOperationalCosts, Gate> = {
  [TypeOperationalCosts.AllowedAccess]: 'open',
  [TypeOperationalCosts.RequirePassword]: 'companyPassword',
  [TypeOperationalCosts.BlockedAccess]: 'companyBlocked',
};

/** What the member's company lets them do. Fails when its setting cannot be read. */
export const checkCompany = async (): Promise<Gate> => gates[(await getOperationalCosts()).typeOperationalCosts];

/** Dental plans know no company's password. */
export async function checkBooking(kind: SchedulingType): Promise<Gate> {
  if (isDefaultUser()) return 'defaulting';
  return kind === SchedulingType.odonto ? 'open' : checkCompany();
}
