import type { Account, Address, Member, Person, Plan } from './types';

type Someone = Partial<Omit<Member, 'person' | 'plan' | 'account'>> & { person?: Partial<Person> };

interface PlanDifferences extends Partial<Omit<Plan, 'members'>> {
  /** What sets the account's own person apart on this plan. */
  holder?: Someone;
  dependants?: Someone[];
}

interface Differences extends Partial<Omit<Account, 'person' | 'plans'>> {
  person?: Partial<Person>;
  plans?: PlanDifferences[];
}

const home: Address = {
  kind: 'RUA',
  street: 'CARLOS VASCONCELOS',
  number: '482',
  complement: 'APTO 301',
  neighbourhood: 'ALDEOTA',
  city: 'FORTALEZA',
  state: 'CE',
  postalCode: '60115171',
};

/**
 * An account out of its differences from the default: one individual health and dental plan, holder only.
 * `name` is also the beginning of the e-mail address.
 */
export function build(
  key: string,
  number: number,
  name: string,
  cpf: string,
  fullName: string,
  differences: Differences = {},
): Account {
  const code = 5100000 + number * 10;
  const person: Person = {
    code: String(code),
    name: fullName,
    socialName: '',
    cpf,
    birthDate: '10/05/1980',
    sex: 'FEMININO',
    email: `${name}@example.com`,
    phone: `859${String(81230000 + number * 37)}`,
    hasDigitalInvoice: false,
    address: { ...home },
    bank: { bank: '001', branch: '1042', account: String(20450 + number), digit: '7' },
    ...differences.person,
  };
  const account: Account = {
    key,
    login: `${name}@example.com`,
    password: 'Demo1!',
    mustSetPassword: false,
    firstAccessCode: '',
    otherApp: '',
    ...differences,
    person,
    plans: [],
  };

  // A dependant is one person too, on however many plans.
  const dependantsByCpf = new Map<string, Person>();
  const dependant = (own: Partial<Person> = {}): Person => {
    const known = dependantsByCpf.get(own.cpf ?? '');
    if (known) return known;
    const place = dependantsByCpf.size + 1;
    const made = { ...person, code: String(code + place), cpf: '', email: '', socialName: '', ...own };
    dependantsByCpf.set(made.cpf, made);
    return made;
  };

  account.plans = (differences.plans ?? [{}]).map(({ holder, dependants = [], ...own }, index) => {
    const plan: Plan = {
      contract: String(70000000 + number * 100 + index + 1),
      name: 'PLANO ESSENCIAL COMPLETO',
      segment: 'SAUDE+ODONTO',
      hiring: 'INDIVIDUAL OU FAMILIAR',
      company: '',
      cancelledOn: '',
      suspended: false,
      holderHasRights: true,
      inDefault: false,
      hospitalOnly: false,
      viaAdministrator: false,
      familyDoctor: false,
      accesses: {},
      line: '',
      ...own,
      members: [],
    };
    plan.members = [holder ?? {}, ...dependants].map((own, place) => {
      return {
        code: `${cpf}${String(index * 100 + place + 1).padStart(3, '0')}`,
        holder: place === 0,
        hasCard: true,
        cancelledOn: '',
        companyAccess: true,
        ...own,
        person: place === 0 ? person : dependant(own.person),
        plan,
        account,
      };
    });
    return plan;
  });
  return account;
}
