import { PlanTypes, TypePlanContract } from './plans';

/** The selected beneficiary as the back end's side bar describes it. Dates are "dd/MM/yyyy". */
export interface SideBarBeneficiary {
  nuContrato: string;
  nmUsuarioC: string;
  nuCpfC: string;
  cdUsuarioC: string;
  nmSocialUsuarioC?: string;
  flSexoUsuarioC?: string;
  dtNascimentoUsuarioC?: string;
  dtAdesaoC?: string;
  tipoContratacao: string;
  tipoPlanoC: string;
  nmPlano: string;
  dtCarenciaC?: string;
  dtCarenciaOdontoC?: string;
  flTitularSemDireito?: boolean;
  dataCancelamento?: string;
  dsStatusUsuario?: string;
}

export interface OperationalCost {
  cdEmpresa?: string;
  ativo?: boolean;
  exigeSenha?: boolean;
  mensagem?: string;
  permitirMarcacao?: boolean;
}

export interface SideBarRecord {
  /** The member is in default. */
  flUsuarioInadimplente?: boolean;
  flPlanoSomenteHospitalar?: boolean;
  ctOperacional?: OperationalCost;
  nmTitularContrato?: string;
  /** Newborn-care programme. */
  flAlbenira?: boolean;
  /** Wellness programme. */
  flTessaly?: boolean;
  flMedicoFamilia?: boolean;
  /** Programme of retirees and former employees, which counts as an individual contract. */
  flPad?: boolean;
  /** The contract runs through a benefits administrator. */
  flAdministradora?: boolean;
}

/** What the member may open. */
export interface SideBarAccesses {
  odonto?: boolean;
  exame?: boolean;
  health?: boolean;
  financial?: boolean;
  refund?: boolean;
  authorizationRequest?: boolean;
  incomeTaxEmploy?: boolean;
  accessElectronicBill?: boolean;
  ppoProduct?: boolean;
  flQuillarn?: boolean;
  flTavernioSaude?: boolean;
  credentialCodeTavernio?: string;
  hasBenefits?: boolean;
  hasFranchise?: boolean;
  dotareProductBeneficiary?: boolean;
  accessConcierge?: boolean;
}

export interface SideBarResponse {
  beneficiary: SideBarBeneficiary;
  sideBar: SideBarRecord;
  accesses: SideBarAccesses;
}

/** The menu type: it decides which services and shortcuts the member sees. */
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

/** The section titles of the services menu; its items are grouped and searched by them. */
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

/** The menu type of the selected beneficiary, or none when the side bar fits no menu. */
export function FormatMenuType({ beneficiary, sideBar }: SideBarResponse): PlansTypes | undefined {
  const { tipoContratacao, tipoPlanoC } = beneficiary;
  const extent = sideBar.flPlanoSomenteHospitalar ? 'hospitalOnly' : 'whole';
  // Individual comes first: former employees keep a company's contract and still see the individual menu.
  if ((sideBar.flPad || tipoContratacao.includes(TypePlanContract.INDIVIDUAL)) && individual[tipoPlanoC]) {
    return individual[tipoPlanoC][extent];
  }
  if (sideBar.flAdministradora || tipoContratacao.includes(TypePlanContract.BUSINESS)) {
    return business[tipoPlanoC]?.[extent];
  }
  return undefined;
}
