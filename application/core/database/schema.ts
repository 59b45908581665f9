import {
  day,
  flag,
  integer,
  list,
  object,
  oneOf,
  optional,
  text,
  withDefault,
  word,
  type InputOf,
  type ObjectOf,
} from '../fields';
import { BeneficiarySituationEnum, BeneficiaryTypesEnum, PlanTypes } from '../vocabulary/plans';

export const DATABASE_NAME = 'corvane-beneficiary';
/** Stands in the file. It stays when a type changes, because each row is read by itself, whoever wrote it. */
export const SCHEMA_VERSION = 34;

export const onboardingStates = { PENDING: 0, DONE: 1 } as const;
export const firstAccessStates = { PENDING: 0, DONE: 1 } as const;
export const RatedTypes = { app: 'app' } as const;

const optionalText = optional(text);
const optionalWord = optional(word);
const optionalDay = optional(day);
const planType = optional(oneOf(PlanTypes));
const memberType = optional(oneOf(BeneficiaryTypesEnum));
const optionalInteger = optional(integer);
const optionalFlag = optional(flag);
const yesOrNo = withDefault(flag, false);

const insured = {
  nmUsuarioC: optionalText,
  nuContrato: optionalText,
  nmUsuario: optionalText,
  nuCpfC: optionalText,
  nuCNS: optionalInteger,
  idadeC: optionalInteger,
  flSexoUsuario: optionalWord,
  tipoUsuarioC: memberType,
  nuContratoC: optionalText,
  tipoPlanoC: planType,
  nmPlano: optionalWord,
  nuRegistroPlano: optionalText,
  tipoContratacao: optionalWord,
  dtCarenciaC: optionalDay,
  dtCarenciaOdontoC: optionalDay,
  dtAdesao: optionalDay,
};

/** The fields that the back end sends for a beneficiary. */
const beneficiary = {
  cdUsuarioC: optionalText,
  cdPessoaC: optionalText,
  nmSocialUsuarioC: optionalText,
  dtNascimentoUsuarioC: optionalDay,
  flTitularSemDireito: optionalFlag,
  dataCancelamento: optionalDay,
  dtCancelamento: optionalDay,
  dtCancelamentoC: optionalDay,
  dsStatusUsuario: optionalWord,
  ...insured,
};
export const beneficiaryForm = object(beneficiary);
/** A beneficiary of a list that the back end sends. Without a name nobody could choose them. */
export const listedBeneficiary = object({ ...beneficiary, nmUsuarioC: text });

/** The fields that the back end sends for a contract. */
const plan = {
  nmPlano: optionalWord,
  nmUsuario: optionalText,
  nuContrato: optionalText,
  nmUsuarioC: optionalText,
  tipoPlanoC: planType,
  dtCancelamento: optionalDay,
  titularSemDireito: optionalFlag,
  acessoSuspenso: optionalFlag,
};
/** A contract of a list that the back end sends. Its number is required, because everything else is asked for by it. */
export const listedPlan = object({ ...plan, nuContrato: text });

const card = {
  logoCarteirinha: optionalText,
  nmUsuarioC: optionalText,
  cdUsuarioC: optionalText,
  dtNascimentoUsuarioC: optionalDay,
  nuCNS: optionalText,
  dtAdesaoC: optionalDay,
  dtCpt: optionalWord,
  nomeEmpresa: optionalText,
  nuMatriculaEmpresa: optionalText,
  nmPlano: optionalWord,
  redePlano: optionalText,
  segmentacaoPlano: optionalText,
  tipoAcomodacaoPlano: optionalText,
  registroPlanoAns: optionalText,
  registroPlanoAnsOdonto: optionalText,
  cdOperadora: optionalText,
  nmOpeContratada: optionalText,
  flPlanoIntegrado: optionalFlag,
  nomePlano: optionalText,
  tipoUsuarioC: memberType,
  nmSocialUsuario: optionalText,
  nmSocialUsuarioC: optionalText,
  cdModeloCarteira: optionalText,
  dsModelo: optionalText,
  corModelo: optionalText,
  registroAnsSemMascara: optionalText,
  redeCarteirinha: optionalText,
  statusBeneficiario: optional(oneOf(BeneficiarySituationEnum)),
};
/** All cards of a person, over all their plans, as the back end sends them. */
export const memberCards = list(object(card));
const cardsOfOne = { nmUsuarioC: optionalText, cards: memberCards };

const accesses = {
  odonto: optionalFlag,
  exame: optionalFlag,
  health: optionalFlag,
  financial: optionalFlag,
  refund: optionalFlag,
  authorizationRequest: optionalFlag,
  incomeTaxEmploy: optionalFlag,
  accessElectronicBill: optionalFlag,
  ppoProduct: optionalFlag,
};
const noAccess = Object.fromEntries(Object.keys(accesses).map((name) => [name, false])) as ObjectOf<typeof accesses>;

const rating = { versionRated: withDefault(text, '') };
const notRated = withDefault(object(rating), { versionRated: '' });

/** The object types of the database and the fields of each. Their order is part of what is stored. */
export const schema = {
  AccountData: { id: integer, cdPessoa: text, cdUsuario: text },
  AccessToken: { accessToken: text },
  Beneficiary: { id: integer, selected: yesOrNo, ...beneficiary },
  BeneficiarySchedule: { id: integer, ...insured },
  Onboarding: { onboarding: withDefault(integer, onboardingStates.PENDING) },
  Plan: { beneficiariesCount: withDefault(integer, 0), selected: yesOrNo, ...plan },
  /** The login token. A member is signed in while there is one. */
  Token: { token: text },
  RefreshToken: { refreshToken: text },
  userCardOffline: { id: integer, beneficiaries: list(object(cardsOfOne)) },
  userCardOfflineSchema: card,
  userCardOfflineArraySchema: cardsOfOne,
  Location: { state: text, uf: text, city: text },
  Geolocation: { city: text, state: text, uf: text },
  FirstAccess: { firstAccess: withDefault(integer, firstAccessStates.PENDING) },
  TypeMenu: { typeMenu: withDefault(integer, 8) },
  BeneficiaryDetail: {
    id: integer,
    flUsuarioInadimplente: optionalFlag,
    flPlanoSomenteHospitalar: optionalFlag,
    cdEmpresaCTO: optionalText,
    ativoCTO: optionalFlag,
    exigeSenhaCTO: optionalFlag,
    mensagemCTO: optionalText,
    permitirMarcacaoCTO: optionalFlag,
    nmTitularContrato: optionalText,
    flAlbenira: optionalFlag,
    flTessaly: optionalFlag,
    flMedicoFamilia: optionalFlag,
    flPad: optionalFlag,
    flAdministradora: optionalFlag,
    accesses: withDefault(object(accesses), noAccess),
  },
  PerksClub: { wasViewed: yesOrNo },
  RateApp: {
    wasRatedApp: notRated,
    wasRatedDental: notRated,
    wasRatedHealth: notRated,
    wasRatedExam: notRated,
    wasRatedTeleconsultation: notRated,
    lastAppointment: withDefault(text, RatedTypes.app),
    currentAppVersion: withDefault(text, ''),
  },
  RateAppObjectSchema: rating,
  FingerPrint: { FingerPrint: yesOrNo },
  SidebarAccessesSchema: accesses,
  Walkthrough: { consultingProtocols: flag, invoicesPaid: flag },
};

export const primaryKeys: { [T in TypeName]?: string } = {
  Beneficiary: 'id',
  BeneficiarySchedule: 'id',
  Plan: 'nuContrato',
  userCardOffline: 'id',
  BeneficiaryDetail: 'id',
};

export type TypeName = keyof typeof schema;
type StoredTypes = { [T in TypeName]: ObjectOf<(typeof schema)[T]> };
type InputTypes = { [T in TypeName]: InputOf<(typeof schema)[T]> };
/** What the database gives for a type, and what it takes to create an object of that type. */
export type Stored<T extends TypeName> = StoredTypes[T];
export type Input<T extends TypeName> = InputTypes[T];

/** A beneficiary of one plan, as the back end sends them and the database stores them. */
export type Beneficiary = Partial<Stored<'Beneficiary'>>;
/** One contract. */
export type Plan = Partial<Stored<'Plan'>>;
export type BeneficiarySchedule = Stored<'BeneficiarySchedule'>;
export type BeneficiaryDetail = Stored<'BeneficiaryDetail'>;
export type FirstAccess = Stored<'FirstAccess'>;
export type Location = Stored<'Location'>;
export type AccountData = Stored<'AccountData'>;
export type RateApp = Stored<'RateApp'>;
export type UserCardOffline = Stored<'userCardOffline'>;
/** One member card. */
export type UserCard = Stored<'userCardOfflineSchema'>;
