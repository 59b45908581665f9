import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { Config, FrameConfig, SignedOffConfig, SignedOffRoutes } from './config';
import { readPath } from './links';
import { Navigators, Screens } from './names';

const names: Record<string, Record<string, string>> = { Navigators, Screens };
const routes = { ...Config, ...FrameConfig };

const stay = { route: 'MyHospitalizationNavigator' };
const links: [path: string, target: { route: string; screen?: string; params?: object }][] = [
  ['servicos/minha-internacao', { ...stay, screen: 'HOME' }],
  ['servicos/minha-internacao/visitas-medicas', { ...stay, screen: 'MEDICAL_VISITS' }],
  ['servicos/minha-internacao/pareceres', { ...stay, screen: 'OPINION' }],
  ['servicos/minha-internacao/prescricoes', { ...stay, screen: 'PRESCRIPTION' }],
  ['servicos/minha-internacao/procedimentos', { ...stay, screen: 'PROCEDURE' }],
  ['servicos/minha-internacao/exames', { ...stay, screen: 'EXAMS', params: { screen: 'RESULTS_RELEASED' } }],
  ['servicos/minha-internacao/exames/solicitados', { ...stay, screen: 'EXAMS', params: { screen: 'REQUESTED_EXAMS' } }],
  ['servicos/minha-internacao/orientacoes-gerais', { ...stay, screen: 'GENERAL_INSTRUCTIONS' }],
  ['servicos/minha-internacao/dados-do-paciente', { ...stay, screen: 'PATIENT_DATA' }],
  ['my-profile', { route: 'AccountOptions' }],
  ['report-bug', { route: 'ReportBug' }],
  ['contact-us', { route: 'ContactUs' }],
  ['chat-options', { route: 'ChatOptions' }],
  ['perks-club', { route: 'BenefitsNavigator' }],
  [
    'embed/https%3A%2F%2Fmeuplano.example%40a.example%2Fb/Meu%20plano',
    { route: 'Embed', params: { url: 'https://meuplano.example@a.example/b', title: 'Meu plano' } },
  ],
  [
    'embed/https%3A%2F%2Fwww.corvane.example%5C%40a.example%2Fb/Oi',
    { route: 'Embed', params: { url: 'https://www.corvane.example/@a.example/b', title: 'Oi' } },
  ],
  ['schedule/ODONTO', { route: 'ScheduleNavigator', params: { schedulingType: 'ODONTO' } }],
];

// The router ignores a move to a route that nobody registered: the press would do nothing.
test('every route that the app opens by name is one of its routes', () => {
  const folder = join(__dirname, '..');
  const sources = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'));
  const opened = sources.flatMap((source) => [
    ...source.matchAll(/(?:\b(?:goTo|replaceWith)\(\s*|: \[)(Navigators|Screens)\.([A-Z_\d]+)/g),
  ]);
  expect(opened.length).toBeGreaterThan(30);
  const known = [...Object.keys(routes), Navigators.SIGNED_OFF_NAVIGATOR];
  // Features may have a table `Screens` of their own.
  const target = ([, table = '', key = '']: string[]) => names[table]?.[key] ?? [];
  expect(opened.flatMap(target).filter((name) => !known.includes(name))).toEqual([]);
});

test('signed off, the login comes first, and a brand only replaces what is there', () => {
  expect(Object.keys(SignedOffConfig)).toEqual(Object.keys(SignedOffRoutes));
  expect(Object.keys(SignedOffConfig)[0]).toBe('Login');
});

test.each(links)('the address %s opens its screen', (path, target) => {
  expect(readPath(path)).toMatchObject(target);
  expect(routes).toHaveProperty(target.route);
});

test('Android hands over what the app can show of the portals, and leaves the rest to the browser', () => {
  process.env.EXPO_PUBLIC_UNIVERSAL_LINKS = 'https://portal.example';
  const { default: app } = jest.requireActual<typeof import('../../app.config')>('../../app.config');
  const places = app.android!.intentFilters!.flatMap(({ data = [] }) => data) as Record<string, string>[];
  const isClaimed = (path: string) =>
    places.some((place) => (place.path ? path === place.path : path.startsWith(place.pathPrefix ?? '')));
  expect(links.filter(([path]) => !isClaimed(`/${path}`))).toEqual([]);
  expect(['/', '/servicos', '/servicos/boletos', '/entrar'].filter(isClaimed)).toEqual([]);
});

test.each([
  'embed/javascript%3Aalert(1)/Oi',
  'embed/https://a.example/b/Oi',
  'embed/%E0%A4%A/Oi',
  'schedule/3',
  'schedule/health',
  'schedule/URGENCY',
  'schedule/SCRIPT',
  'servicos',
  '',
])('the address "%s" opens nothing', (path) => {
  expect(readPath(path)).toBeUndefined();
});
