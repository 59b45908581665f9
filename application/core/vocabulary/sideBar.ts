import { day, flag, object, oneOf, optional, text, withDefault, word, type ValueOf } from '@/core/fields';

import { PlanTypes, TypePlanContract } from './plans';

/** The chosen beneficiary, as the side bar describes them. */
const beneficiary = object({
  nuContrato: withDefault(text, ''),
  nmUsuarioC: withDefault(text, ''),
  nuCpfC: withDefault(text, ''),
  cdUsuarioC: withDefault(text, ''),
  nmSocialUsuarioC: optional(text),
  flSexoUsuarioC: optional(word),
  dtNascimentoUsuarioC: optional(day),
  dtAdesaoC: optional(day),
  tipoContratacao: withDefault(word, ''),
  tipoPlanoC: withDefault(oneOf(PlanTypes), ''),
  nmPlano: withDefault(word, ''),
  dtCarenciaC: optional(day),
  dtCarenciaOdontoC: optional(day),
  flTitularSemDireito: optional(flag),
  dataCancelamento: optional(day),
  dsStatusUsuario: optional(word),
});

const sideBar = object({
  /** The member owes payments. */
  flUsuarioInadimplente: optional(flag),
  flPlanoSomenteHospitalar: optional(flag),
  ctOperacional: optional(
    object({
      cdEmpresa: optional(text),
      ativo: optional(flag),
      exigeSenha: optional(flag),
      mensagem: optional(text),
      permitirMarcacao: optional(flag),
    }),
  ),
  nmTitularContrato: optional(text),
  /** The member is in the programme for newborns. */
  flAlbenira: optional(flag),
  /** The member is in the programme for wellness. */
  flTessaly: optional(flag),
  flMedicoFamilia: optional(flag),
  /** The member is in the programme for retired and former employees, which counts as an individual contract. */
  flPad: optional(flag),
  /** The contract runs through a company that administers benefits. */
  flAdministradora: optional(flag),
});

/** What the member may open. */
const accesses = object({
  odonto: optional(flag),
  exame: optional(flag),
  health: optional(flag),
  financial: optional(flag),
  refund: optional(flag),
  authorizationRequest: optional(flag),
  incomeTaxEmploy: optional(flag),
  accessElectronicBill: optional(flag),
  ppoProduct: optional(flag),
  flQuillarn: optional(flag),
  flTavernioSaude: optional(flag),
  credentialCodeTavernio: optional(text),
  hasBenefits: optional(flag),
  hasFranchise: optional(flag),
  dotareProductBeneficiary: optional(flag),
  accessConcierge: optional(flag),
});

export const sideBarAnswer = object({ beneficiary, sideBar, accesses });
export type SideBarResponse = ValueOf<typeof sideBarAnswer>;
export type SideBarAccesses = SideBarResponse['accesses'];

/** The menu types. They decide which services and shortcuts a member sees. */
export enum PlansTypes {
  HEALTH_INDIVIDUAL_PAD = 1,
  HEALTH_BUSINESS_ADMIN = 2,
  HEALTH_HOSPITAL_INDIVIDUAL_PAD = 3,
  HEALTH_HOSPITAL_BUSINESS_ADMIN = 4,
  HEALTH_DENTAL_INDIVIDUAL_PAD = 5,
  HEALTH_DENTAL_BUSINESS_ADMIN = 6,
  HEALTH_HOSPITAL_DENTA_INDIVIDUAL_PAD = 7,
  HEALTH_HOSPITAL_DENTA_BUSINESS_ADMIN = 8,
  DENTAL_INDIVIDUAL_PAD = 9,
  DENTAL_BUSINESS_ADMIN = 10,
}

/** The titles of the sections in the services menu. Services are grouped by them, and can be found by them. */
export const SESSIONS = {
  CONSULTATION_AND_HEALTH: 'Consultas saúde',
  EXAMS: 'Exames',
  AUTHORIZATION: 'Autorizações',
  ODONTO: 'Consultas odonto',
  FINANCIAL: 'Financeiro e documentação',
  BENEFITS: 'Benefícios',
  PORTABILY_AND_PERMANENCE: 'Portabilidade e permanência',
  SERVICE: 'Atendimento',
  MANAGEMENTS: 'Gestão de plano',
} as const;

interface MenuTypes {
  whole: PlansTypes;
  hospitalOnly: PlansTypes;
}

const individual: Record<string, MenuTypes> = {
  [PlanTypes.HEALTH_ODONTO]: {
    whole: PlansTypes.HEALTH_DENTAL_INDIVIDUAL_PAD,
    hospitalOnly: PlansTypes.HEALTH_HOSPITAL_DENTA_INDIVIDUAL_PAD,
  },
  [PlanTypes.HEALTH]: {
    whole: PlansTypes.HEALTH_INDIVIDUAL_PAD,
    hospitalOnly: PlansTypes.HEALTH_HOSPITAL_INDIVIDUAL_PAD,
  },
  [PlanTypes.ODONTO]: { whole: PlansTypes.DENTAL_INDIVIDUAL_PAD, hospitalOnly: PlansTypes.DENTAL_INDIVIDUAL_PAD },
};

const business: Record<string, MenuTypes> = {
  [PlanTypes.HEALTH_ODONTO]: {
    whole: PlansTypes.HEALTH_DENTAL_BUSINESS_ADMIN,
    hospitalOnly: PlansTypes.HEALTH_HOSPITAL_DENTA_BUSINESS_ADMIN,
  },
  [PlanTypes.HEALTH]: {
    whole: PlansTypes.HEALTH_BUSINESS_ADMIN,
    hospitalOnly: PlansTypes.HEALTH_HOSPITAL_BUSINESS_ADMIN,
  },
  [PlanTypes.ODONTO]: { whole: PlansTypes.DENTAL_BUSINESS_ADMIN, hospitalOnly: PlansTypes.DENTAL_BUSINESS_ADMIN },
};

/** The menu type of the chosen beneficiary. Undefined if no menu fits their side bar. */
export function FormatMenuType({ beneficiary, sideBar }: SideBarResponse): PlansTypes | undefined {
  const { tipoContratacao, tipoPlanoC } = beneficiary;
  const extent = sideBar.flPlanoSomenteHospitalar ? 'hospitalOnly' : 'whole';
  // The individual contract is checked first, because former employees keep a company's contract and still see the
  // individual menu.
  if ((sideBar.flPad || tipoContratacao.includes(TypePlanContract.INDIVIDUAL)) && individual[tipoPlanoC]) {
    return individual[tipoPlanoC][extent];
  }
  if (sideBar.flAdministradora || tipoContratacao.includes(TypePlanContract.BUSINESS)) {
    return business[tipoPlanoC]?.[extent];
  }
  return undefined;
}
