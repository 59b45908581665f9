/** What a plan covers. This is `tipoPlanoC` of plans and beneficiaries, and `planType` of the session. */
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

/** The kinds of contract. `tipoContratacao` contains one of these words, and may say more. */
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
