import {
  Config,
  CustomSignedOffNavigators,
  disabledModules,
  disabledModulesSignedOff,
  filteredModules,
  FrameConfig,
  SignedInConfig,
  SignedOffConfig,
  SignedOffRoutes,
} from './config';
import { readPath } from './links';
import * as names from './names';

// Other systems know these texts: analytics, stored links, the marketing's messages.
const signedIn = `LocationNavigator ReportBug AccountOptions ProfileChangePasswordNavigator ScheduleNavigator
  ScheduleExamNavigator ScheduleNavigatorV2 My_Schedules_Navigator PlanBeneficiary MedicalGuideNavigator
  Dental_Guide_Navigator MyFinancialNavigator ContactUs ChatOptions ChatOptionsPcd Embed AddtionalCoverages Notices
  RatingAppNavigator ExamResults BenefitsNavigator HelpNavigator InitialProfile ActiveFingerprint ReimbursementNavigator
  ChangeDataVerificationOtpCode SolicitationAuthorizationNavigator TokenScreen ConsultingProtocolsNavigator
  AvailableFeatures AccessPermission DeficiencyDetails PreviewPdfFile MyHospitalizationNavigator MyReferralsNavigator
  MyProfileV2Navigator NotificationsScreen`.split(/\s+/);
const signedOff = ['Login', 'ForgotPassword', 'RecoverPassword', 'Register', 'FirstAccess', 'TermsConditions'];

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
    'embed/https%3A%2F%2Fa.example%2Fb/Meu%20plano',
    { route: 'Embed', params: { url: 'https://a.example/b', title: 'Meu plano' } },
  ],
  ['schedule/ODONTO', { route: 'ScheduleNavigator', params: { schedulingType: 'ODONTO' } }],
];

test('the navigators register the known routes, in order, each under a name of the tables', () => {
  expect(Object.keys(Config)).toEqual(signedIn);
  expect(Object.keys(SignedOffConfig)).toEqual(signedOff);
  expect(Object.keys(SignedInConfig)).toEqual(signedIn);

  const known = new Set(Object.values(names).flatMap((table) => Object.values<string>(table)));
  const used = [...signedIn, ...signedOff, ...Object.keys(FrameConfig), ...links.map(([, { route }]) => route)];
  expect(used.filter((name) => !known.has(name))).toEqual([]);
});

test('only the login has the header of its stack, and the brand replaces the recovery of the password', () => {
  expect(signedOff.filter((name) => SignedOffConfig[name]?.showHeader)).toEqual(['Login']);
  expect(Object.keys(SignedOffRoutes)).toContain(CustomSignedOffNavigators.RECOVER_PASSWORD);
});

test('what is disabled is left out and the rest keeps its order', () => {
  expect(Object.keys(filteredModules(Config, ['ReportBug', 'Unknown']))).toEqual(
    signedIn.filter((n) => n !== 'ReportBug'),
  );
  expect([...disabledModules, ...disabledModulesSignedOff].filter((name) => name === 'Embed')).toEqual([]);
});

test.each(links)('the address %s opens its screen', (path, target) => {
  expect(readPath(path)).toMatchObject(target);
  expect(Config).toHaveProperty(target.route);
});

test.each([
  'embed/javascript%3Aalert(1)/Oi',
  'embed/https://a.example/b/Oi',
  'embed/%E0%A4%A/Oi',
  'schedule/3',
  'schedule/health',
  'servicos',
  '',
])('the address "%s" opens nothing', (path) => {
  expect(readPath(path)).toBeUndefined();
});
