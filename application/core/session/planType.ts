import type { Beneficiary } from '@/core/database';
import { PlanTypes } from '@/core/vocabulary';

/** The segment of a beneficiary's plan. Its text may say more than the segment; without a text both count as covered. */
export function getTypePlan({ tipoPlanoC }: Beneficiary): PlanTypes {
  if (!tipoPlanoC || tipoPlanoC.includes(PlanTypes.HEALTH_ODONTO)) return PlanTypes.HEALTH_ODONTO;
  return tipoPlanoC.includes(PlanTypes.HEALTH) ? PlanTypes.HEALTH : PlanTypes.ODONTO;
}
