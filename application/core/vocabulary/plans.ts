/** The segment of a plan: `tipoPlanoC` of plans and beneficiaries, `planType` of the session. */
export const PlanTypes = {
  HEALTH: 'SAUDE',
  HEALTH_ODONTO: 'SAUDE+ODONTO',
  ODONTO: 'ODONTO',
} as const;
export type PlanTypes = (typeof PlanTypes)[keyof typeof PlanTypes];

export const PlanStatusEnum = {
  CANCELED: 'CANCELADO',
  ACTIVE: 'ATIVO',
} as const;
export type PlanStatusEnum = (typeof PlanStatusEnum)[keyof typeof PlanStatusEnum];

/** Words to look for inside `tipoContratacao`, which may say more than the kind of contract. */
export const TypePlanContract = {
  BUSINESS: 'EMPRESARIAL',
  INDIVIDUAL: 'INDIVIDUAL',
} as const;

export const BeneficiaryTypesEnum = {
  HOLDER: 'TITULAR',
  DEPENDENT: 'DEPENDENTE',
} as const;
export type BeneficiaryTypesEnum = (typeof BeneficiaryTypesEnum)[keyof typeof BeneficiaryTypesEnum];

export const BeneficiarySituationEnum = {
  CANCELED: 'CANCELADO',
  ACTIVE: 'ATIVO',
} as const;
export type BeneficiarySituationEnum = (typeof BeneficiarySituationEnum)[keyof typeof BeneficiarySituationEnum];
