import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { cancellationDateOf, getTypePlan, session } from '@/core/session';
import type { TextKey } from '@/core/translations';
import { PlanTypes, SchedulingType, TypePlanContract } from '@/core/vocabulary';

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

/** Whether the plan covers this care. What is not known yet counts as covered. */
function isCovered(kind: SchedulingType): boolean {
  const { selectedBeneficiary, infosBeneficiary } = session();
  const plan = getTypePlan(selectedBeneficiary ?? {});
  if (kind === SchedulingType.odonto) return plan !== PlanTypes.HEALTH;
  if (plan === PlanTypes.ODONTO) return false;
  if (!infosBeneficiary?.sideBar.flPlanoSomenteHospitalar || appBrand === BrandsTypeEnum.CORVANE) return true;
  // Hospital plans have exams where they have dentists.
  return kind === SchedulingType.exam && plan === PlanTypes.HEALTH_ODONTO;
}

/** Why nobody can book this on their contract, if that is so. Few buttons offer it then, but a link may lead here, too. */
export function whyNoBooking(kind: SchedulingType): TextKey | undefined {
  const { selectedBeneficiary, selectedPlan, infosBeneficiary } = session();
  if (cancellationDateOf(selectedBeneficiary)) return 'BOOKING_GATES.CANCELLED';
  if (selectedPlan?.acessoSuspenso) return 'BOOKING_GATES.SUSPENDED';
  if (infosBeneficiary?.beneficiary.flTitularSemDireito) return 'BOOKING_GATES.WITHOUT_RIGHT';
  return isCovered(kind) ? undefined : 'BOOKING_GATES.NOT_COVERED';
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
