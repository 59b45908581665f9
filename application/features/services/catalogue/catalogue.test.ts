import type { PlansTypes } from '@/core/vocabulary';

import { servicesFor, withoutRightMenuItems } from './servicesFor';
import { MenuItemTitles, type ServiceId } from './titles';
import type { ServiceItem, Situation } from './types';

const everything: Situation = {
  brand: 'RIRUDIVIR',
  isSuspended: false,
  isCancelled: false,
  daysCancelled: 0,
  isWithoutRight: false,
  isHolder: true,
  isIndividual: true,
  isBusiness: false,
  isPad: false,
  segment: 'SAUDE+ODONTO',
  accesses: { refund: true, hasFranchise: true, hasBenefits: true },
  hasReferrals: true,
  hasDentalAuthorizations: true,
  hasConcierge: true,
  hasHospitalStay: true,
  hasIncomeTaxShortcut: true,
};
const titles = (items: ServiceItem[]) => items.filter(({ disabled }) => !disabled).map(({ title }) => title);
const withMember = (plan: PlansTypes, member: Partial<Situation> = {}, isRestricted = false) =>
  servicesFor(plan, { ...everything, ...member }, isRestricted);

const [tele, visit, urgent, network] = [
  'Agendar teleconsulta',
  'Agendar consulta',
  'Pronto atendimento digital',
  'Rede de atendimento',
];
const [exam, dentist, tax, refund] = ['Agendar exame', 'Agendar dentista', 'Demonstrativo de IR', 'Reembolso saúde'];
const mine = ['Meus agendamentos', 'Meus encaminhamentos'];
const dentalPermits = 'Autorizações odonto';
const results = ['Resultados de exames', 'Autorizações saúde', dentalPermits];
const health = [tele, visit, urgent, network, exam, ...mine, tax, ...results, refund, 'Concierge'];
const hospitalAndDental = [exam, ...mine, tax, ...results, refund, dentist];

const always = [
  'Consultas saúde',
  'Financeiro e documentação',
  'Benefícios',
  'Portabilidade e permanência',
  'Atendimento',
];
const management = 'Gestão de plano';
const odonto = 'Consultas odonto';

test.each<[PlansTypes, (string | undefined)[], string[]]>([
  [1, health, [management]],
  [2, health, []],
  [3, [...results, refund], [management]],
  [4, [...results, refund], []],
  [
    5,
    [tele, visit, urgent, network, exam, ...mine, dentist, tax, refund, ...results, 'Concierge'],
    [odonto, management],
  ],
  [6, [tele, visit, urgent, network, exam, ...mine, dentist, tax, ...results, refund, 'Concierge'], [odonto]],
  [7, hospitalAndDental, [odonto, management]],
  [8, hospitalAndDental, [odonto]],
  [9, [dentist, dentalPermits, ...mine, tax], [odonto, management]],
  [10, [dentist, dentalPermits, ...mine, tax], [odonto]],
])('menu type %s: the shortcuts in their order, the rest by sections', (plan, shortcuts, sections) => {
  const services = withMember(plan);
  expect(titles(services.shortcuts)).toEqual(shortcuts);
  expect(new Set(services.menu.map(({ session }) => session))).toEqual(new Set([...always, ...sections]));
});

test('every service is offered to somebody', () => {
  const offered = ([1, 5, 9] as PlansTypes[]).flatMap((plan) =>
    [true, false].flatMap((isHolder) => {
      const { shortcuts, menu } = withMember(plan, { isHolder });
      return [...shortcuts, ...menu].filter(({ disabled }) => !disabled).map(({ id }) => id);
    }),
  );
  expect(Object.keys(MenuItemTitles).filter((id) => !offered.includes(id as ServiceId))).toEqual([]);
});

test.each<[string, PlansTypes, Partial<Situation>, ServiceId[]]>([
  [
    'a suspended plan books nothing',
    5,
    { isSuspended: true, hasReferrals: false },
    ['AGENDAR_TELECONSULTA', 'AGENDAR_CONSULTA', 'AGENDAR_EXAME', 'AGENDAR_DENTISTA', 'MEUS_ENCAMINHAMENTOS'],
  ],
  ['a company pays the bills', 6, { isIndividual: false, isBusiness: true }, ['BOLETOS', 'DEMONSTRATIVO_DE_IR']],
  [
    'what the plan does not open',
    5,
    { accesses: {}, hasConcierge: false, hasDentalAuthorizations: false },
    ['AUTORIZACOES_ODONTO', 'TABELA_DE_FRANQUIAS', 'REEMBOLSO_SAUDE', 'COBERTURAS_ADICIONAIS', 'CONCIERGE'],
  ],
  ['a dental plan', 9, { segment: 'ODONTO' }, ['REEMBOLSO_SAUDE']],
  [
    'another brand',
    9,
    { brand: 'other' },
    [
      'REDE_PROPRIA_DE_ATENDIMENTO',
      'TOKEN',
      'REEMBOLSO_ODONTO',
      'REEMBOLSO_SAUDE',
      'COBERTURAS_ADICIONAIS',
      'OUVIDORIA',
      'DOCUMENTOS_E_FORMULARIOS',
      'CONCIERGE',
    ],
  ],
])('%s', (_, plan, member, missing) => {
  const ids = ({ menu, shortcuts }: ReturnType<typeof servicesFor>) =>
    [...shortcuts, ...menu].filter(({ disabled }) => !disabled).map(({ id }) => id);
  const left = ids(withMember(plan, member));
  const usual = ids(withMember(plan, { segment: plan === 9 ? 'SAUDE+ODONTO' : everything.segment }));
  expect(usual.filter((id) => !left.includes(id)).sort()).toEqual([...missing].sort());
});

test('a dependant consults refunds; the tax statement leaves the shortcuts with its toggle', () => {
  const { menu, shortcuts } = withMember(5, { isHolder: false, hasIncomeTaxShortcut: false });
  expect(titles(shortcuts)).toContain('Consulta de reembolso');
  expect(titles(menu)).toContain(tax);
});

const dependant = { isHolder: false, isIndividual: false, isBusiness: true, isCancelled: true };
const holder = { isWithoutRight: true };

test.each<[string, PlansTypes, Partial<Situation>, string[]]>([
  [
    'a holder without rights',
    1,
    holder,
    ['Reembolso Saúde', 'Boletos', 'Extrato de coparticipação', tax!, 'Consulta de protocolos', 'Precisa de ajuda?'],
  ],
  [
    'cancelled 45 days ago',
    5,
    { isCancelled: true, daysCancelled: 45 },
    [
      'Reembolso Saúde',
      'Reembolso odonto',
      'Meus agendamentos',
      'Resultados de exames',
      tax!,
      'Consulta de protocolos',
      'Precisa de ajuda?',
    ],
  ],
  [
    'cancelled 100 days ago',
    8,
    { ...dependant, daysCancelled: 100 },
    ['Consulta de reembolso', 'Reembolso odonto', 'Resultados de exames', 'Precisa de ajuda?'],
  ],
  ['cancelled 500 days ago', 8, { ...dependant, daysCancelled: 500 }, ['Resultados de exames']],
  [
    'without rights, cancelled 2000 days ago',
    8,
    { ...holder, isCancelled: true, daysCancelled: 2000 },
    ['Extrato de coparticipação', tax!],
  ],
])('what remains: %s', (_, plan, member, remaining) => {
  expect(titles(withMember(plan, member, true).shortcuts)).toEqual(remaining);
});

test('holders without rights keep the management of the plan', () => {
  const left = withMember(5, holder, true).menu.map(({ id }) => id);
  expect(left.sort()).toEqual([...withoutRightMenuItems].sort());
  expect(titles(withMember(6, holder, true).menu)).toEqual(['Demonstrativo de quitação de débitos']);
});
