import type { Beneficiary } from '@/core/database';
import { PlanTypes } from '@/core/vocabulary';

/**
 * Whether a beneficiary's plan covers health, dental or both. The back end's text may contain more than that; if there
 * is none, both count as covered.
 */
export function getTypePlan({ tipoPlanoC }: Beneficiary): PlanTypes {
  if (!tipoPlanoC || tipoPlanoC.includes(PlanTypes.HEALTH_ODONTO)) return PlanTypes.HEALTH_ODONTO;
  return tipoPlanoC.includes(PlanTypes.HEALTH) ? PlanTypes.HEALTH : PlanTypes.ODONTO;
}
