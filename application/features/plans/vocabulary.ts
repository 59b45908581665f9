import { BeneficiaryTypesEnum } from '@/core/vocabulary';

export { TypePlanBeneficiaryFlow } from '@/navigation/names';

/** Who opened the screens that choose a place: the route parameter `typeLocationFlow`. */
export const TypeLocationFlow = {
  Initial: 0,
  Global: 1,
  Schedule: 2,
  GuideMedical: 3,
  GuideOdonto: 4,
} as const;
export type TypeLocationFlow = (typeof TypeLocationFlow)[keyof typeof TypeLocationFlow];

/** The feature that asks for a beneficiary or a place. */
export const BeneficiarySelectionFlows = {
  Global: 0,
  BookingFlowHealth: 1,
  BookingFlowDental: 2,
  BookingFlowExam: 3,
  Guide: 4,
  AccountOptions: 5,
  DentalGuide: 6,
  BookingFlowTeleconsultation: 7,
} as const;
export type BeneficiarySelectionFlows = (typeof BeneficiarySelectionFlows)[keyof typeof BeneficiarySelectionFlows];

export const UserTypeEnum = BeneficiaryTypesEnum;

export const PlanBeneficiaryTaggingEnum = {
  PLAN_SELECTED: 'selecionou_plano',
  HOLDER_SELECTED: 'selecionou_titular',
  CITY_SELECTED: 'selecionou_cidade_atendimento',
  USER_AND_CITY_SELECTED: 'confirmou_usuario_e_cidade',
} as const;

export const PlanBeneficiaryTaggingVariables = { SELECTED_PLAN_NAME: 'plano_escolhido' } as const;
