import { getRealm } from '@/core/database';

/** What the contracting company lets its employees do with the plan. */
export enum TypeOperationalCosts {
  RequirePassword = 0,
  BlockedAccess = 1,
  AllowedAccess = 2,
}

export interface OperationalCostsResult {
  typeOperationalCosts: TypeOperationalCosts;
  /** Only where a password is required. */
  cdEmpresa?: string;
}

/** Reads the company's setting from the stored details of the selected beneficiary. */
export async function getOperationalCosts(): Promise<OperationalCostsResult> {
  const detail = (await getRealm()).first('BeneficiaryDetail');
  if (!detail?.cdEmpresaCTO) return { typeOperationalCosts: TypeOperationalCosts.AllowedAccess };
  if (!detail.ativoCTO) return { typeOperationalCosts: TypeOperationalCosts.BlockedAccess };
  if (!detail.exigeSenhaCTO) return { typeOperationalCosts: TypeOperationalCosts.AllowedAccess };
  return { typeOperationalCosts: TypeOperationalCosts.RequirePassword, cdEmpresa: detail.cdEmpresaCTO };
}
