import {
  day,
  flag,
  integer,
  list,
  object,
  optional,
  text,
  withDefault,
  word,
  type InputOf,
  type ObjectOf,
} from '../fields';

export const DATABASE_NAME = 'corvane-beneficiary';
export const SCHEMA_VERSION = 34;

export const onboardingStates = { PENDING: 0, DONE: 1 } as const;
export const firstAccessStates = { PENDING: 0, DONE: 1 } as const;
export const RatedTypes = { app: 'app' } as const;

const optionalText = optional(text);
const optionalWord = optional(word);
const optionalDay = optional(day);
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
  tipoUsuarioC: optionalWord,
  nuContratoC: optionalText,
  tipoPlanoC: optionalWord,
  nmPlano: optionalWord,
  nuRegistroPlano: optionalText,
  tipoContratacao: optionalWord,
  dtCarenciaC: optionalDay,
  dtCarenciaOdontoC: optionalDay,
  dtAdesao: optionalDay,
};

/** What the back end tells of a beneficiary. */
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
/** Who has no name cannot be chosen. */
export const listedBeneficiary = object({ ...beneficiary, nmUsuarioC: text });

/** What it tells of a contract. */
const plan = {
  nmPlano: optionalWord,
  nmUsuario: optionalText,
  nuContrato: optionalText,
  nmUsuarioC: optionalText,
  tipoPlanoC: optionalWord,
  dtCancelamento: optionalDay,
  titularSemDireito: optionalFlag,
  acessoSuspenso: optionalFlag,
};
/** Everything else is asked for by the contract's number. */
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
  tipoUsuarioC: optionalWord,
  nmSocialUsuario: optionalText,
  nmSocialUsuarioC: optionalText,
  cdModeloCarteira: optionalText,
  dsModelo: optionalText,
  corModelo: optionalText,
  registroAnsSemMascara: optionalText,
  redeCarteirinha: optionalText,
  statusBeneficiario: optionalWord,
};
/** Somebody's cards over all plans, as the back end sends them. */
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

/** The object types, in their order, with the fields of each. */
export const schema = {
  AccountData: { id: integer, cdPessoa: text, cdUsuario: text },
  AccessToken: { accessToken: text },
  Beneficiary: { id: integer, selected: yesOrNo, ...beneficiary },
  BeneficiarySchedule: { id: integer, ...insured },
  Onboarding: { onboarding: withDefault(integer, onboardingStates.PENDING) },
  Plan: { beneficiariesCount: withDefault(integer, 0), selected: yesOrNo, ...plan },
  /** The login token: while there is one, a member is signed in. */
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
/** An object of a type as it is read, and what it takes to create one. */
export type Stored<T extends TypeName> = StoredTypes[T];
export type Input<T extends TypeName> = InputTypes[T];

/** One beneficiary of one plan, as the back end sends it and the database keeps it. */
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
