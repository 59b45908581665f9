export interface Address {
  kind: string; // RUA, AVENIDA ...
  street: string;
  number: string;
  complement: string;
  neighbourhood: string;
  city: string;
  state: string;
  postalCode: string;
}

/** A human being, the same on every plan. */
export interface Person {
  /** cdPessoa */
  code: string;
  name: string;
  socialName: string;
  cpf: string;
  birthDate: string; // dd/MM/yyyy
  sex: 'FEMININO' | 'MASCULINO';
  email: string;
  phone: string;
  hasDigitalInvoice: boolean;
  address?: Address;
  bank?: { bank: string; branch: string; branchDigit?: string; account: string; digit: string };
}

/** One person on one plan: whom an access token is given for. */
export interface Member {
  /** cdUsuarioC, the member-card number: 14 digits, different on each plan. */
  code: string;
  /** Card numbers before this one: tokens given for them go on working. */
  formerCodes?: string[];
  person: Person;
  plan: Plan;
  account: Account;
  holder: boolean;
  hasCard: boolean;
  /** dd/MM/yyyy, or nothing: this member left, though the plan goes on. */
  cancelledOn: string;
  /** Whether the contracting company may see this member's data. */
  companyAccess: boolean;
}

/** A company whose members pay part of the costs. */
interface OperationalCosts {
  company: string;
  password: string;
  message: string;
  mayBook: boolean;
}

/** The switches of the side bar, under the names that the app reads. */
export interface Accesses {
  odonto: boolean;
  exame: boolean;
  health: boolean;
  financial: boolean;
  refund: boolean;
  authorizationRequest: boolean;
  incomeTaxEmploy: boolean;
  accessElectronicBill: boolean;
  ppoProduct: boolean;
  flQuillarn: boolean;
  flTavernioSaude: boolean;
  credentialCodeTavernio: string;
  hasBenefits: boolean;
  hasFranchise: boolean;
  dotareProductBeneficiary: boolean;
  accessConcierge: boolean;
}

/** One contract with all who are on it. */
export interface Plan {
  contract: string;
  name: string;
  segment: 'SAUDE' | 'ODONTO' | 'SAUDE+ODONTO';
  hiring: 'INDIVIDUAL OU FAMILIAR' | 'COLETIVO EMPRESARIAL' | 'COLETIVO POR ADESAO';
  company: string;
  /** dd/MM/yyyy, or nothing while the contract runs. */
  cancelledOn: string;
  suspended: boolean;
  holderHasRights: boolean;
  inDefault: boolean;
  hospitalOnly: boolean;
  viaAdministrator: boolean;
  familyDoctor: boolean;
  operationalCosts?: OperationalCosts;
  accesses: Partial<Accesses>;
  /** The plan line, which gives the card and the app their colours. */
  line: '' | 'ZANTORA' | 'ORBELLE' | 'VELMIRIA';
  members: Member[];
}

/** Who signs in, with the plans of that person. */
export interface Account {
  /** The situation that this demo member stands for, such as `severalPlans`. */
  key: string;
  person: Person;
  /** The e-mail address to sign in with, whatever the contacts on file say. */
  login: string;
  /** Nothing while the person has not signed up. */
  password: string;
  mustSetPassword: boolean;
  /** The migrated member's code for the first access. */
  firstAccessCode: string;
  /** Another app's address, where this account belongs to that app. */
  otherApp: string;
  plans: Plan[];
}
