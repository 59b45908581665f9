import { cancellationDateOf, session } from '@/core/session';
import type { TextKey } from '@/core/translations';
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

/** Why nobody can book on this contract, if that is so. No button offers it then, but a link may lead here. */
export function whyNoBooking(): TextKey | undefined {
  const { selectedBeneficiary, selectedPlan, infosBeneficiary } = session();
  if (cancellationDateOf(selectedBeneficiary)) return 'BOOKING_GATES.CANCELLED';
  if (selectedPlan?.acessoSuspenso) return 'BOOKING_GATES.SUSPENDED';
  return infosBeneficiary?.beneficiary.flTitularSemDireito ? 'BOOKING_GATES.WITHOUT_RIGHT' : undefined;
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
  if (whyNoBooking() || isDefaultUser()) return 'defaulting';
  return kind === SchedulingType.odonto ? 'open' : checkCompany();
}
