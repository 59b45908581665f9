// For each route name its screen. The navigators register the routes in this order.
import { Navigators, Screens, SignedOffScreens } from './names';
import { screen, type RouteEntry } from './screen';

export type RouteConfig = Record<string, RouteEntry>;

/** The tab for bookings only opens a drawer, so it has no screen. */
const OpensDrawer = () => null;

/**
 * For flows that may be open twice, such as bookings and searches in a guide: a new one begins from the start, above
 * the one that is still open.
 */
const anewForEach = (flow: 'booking' | 'guide', entry: RouteEntry): RouteEntry => ({
  ...entry,
  getId: ({ params }) => (params as { [flow: string]: string } | undefined)?.[flow],
});

export const SignedInConfig: RouteConfig = {
  [Navigators.LOCATION_NAVIGATOR]: screen(() => import('@/features/location'), 'LocationNavigator'),
  [Screens.REPORT_BUG]: screen(() => import('@/features/bug-report'), 'ReportBugScreen'),
  [Screens.ACCOUNT_OPTIONS]: screen(() => import('@/features/profile/navigation'), 'AccountOptions'),
  [Navigators.CHANGE_PASSWORD]: screen(() => import('@/features/credentials'), 'ChangePasswordNavigator'),
  [Navigators.SCHEDULE_NAVIGATOR]: anewForEach(
    'booking',
    screen(() => import('@/features/booking'), 'ScheduleNavigator'),
  ),
  [Navigators.SCHEDULE_EXAM_NAVIGATOR]: anewForEach(
    'booking',
    screen(() => import('@/features/booking'), 'ScheduleExamNavigator'),
  ),
  [Navigators.SCHEDULE_NAVIGATOR_V2]: anewForEach(
    'booking',
    screen(() => import('@/features/booking'), 'ScheduleNavigatorV2'),
  ),
  [Navigators.MY_SCHEDULES_NAVIGATOR]: screen(
    () => import('@/features/my-schedules/navigation'),
    'MySchedulesNavigator',
  ),
  [Screens.CONTRACT_SELECTION]: screen(() => import('@/features/plans/navigation'), 'ContractSelectionNavigator'),
  [Navigators.MEDICAL_GUIDE_NAVIGATOR]: anewForEach(
    'guide',
    screen(() => import('@/features/provider-guides/navigation'), 'MedicalGuideNavigator'),
  ),
  [Navigators.DENTAL_GUIDE_NAVIGATOR]: anewForEach(
    'guide',
    screen(() => import('@/features/provider-guides/navigation'), 'DentalGuideNavigator'),
  ),
  [Navigators.MY_FINANCIAL_NAVIGATOR]: screen(() => import('@/features/financial/navigation'), 'MyFinancialNavigator'),
  [Screens.CONTACT_US]: screen(() => import('@/features/contact-us'), 'ContactUs'),
  [Screens.CHAT_OPTIONS]: screen(() => import('@/features/help/navigation'), 'ChatOptionsScreen'),
  [Screens.CHAT_OPTIONS_PCD]: screen(() => import('@/features/help/navigation'), 'ChatOptionsScreen'),
  [Screens.EMBED]: screen(() => import('@/features/embed'), 'EmbedScreen'),
  [Screens.ADDITIONAL_COVERAGES]: screen(() => import('@/features/services/navigation'), 'AddtionalCoveragesScreen'),
  [Screens.NOTICES]: screen(() => import('@/features/notices/navigation'), 'NoticesScreen'),
  [Navigators.RATING_APP_NAVIGATOR]: screen(() => import('@/features/ratings/navigation'), 'RatingAppNavigator'),
  [Navigators.EXAM_RESULTS]: screen(() => import('@/features/exam-results/navigation'), 'ExamResultsNavigator'),
  [Navigators.BENEFITS_NAVIGATOR]: screen(() => import('@/features/benefits/navigation'), 'BenefitsNavigator'),
  [Navigators.HELP_NAVIGATOR]: screen(() => import('@/features/help/navigation'), 'HelpNavigator'),
  [Screens.INITIAL_PROFILE]: screen(() => import('@/features/profile/navigation'), 'InitialProfile'),
  [Screens.ACTIVE_FINGERPRINT]: screen(() => import('@/features/sign-in'), 'ActiveFingerPrint'),
  [Navigators.REIMBURSEMENT_NAVIGATOR]: screen(
    () => import('@/features/reimbursement/navigation'),
    'ReimbursementNavigator',
  ),
  [Screens.CHANGE_DATA_VERIFICATION_OTP_CODE]: screen(
    () => import('@/features/profile/navigation'),
    'ChangeDataVerificationOtpCode',
  ),
  [Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR]: screen(
    () => import('@/features/authorizations/navigation'),
    'SolicitationAuthorizationNavigator',
  ),
  [Navigators.TOKEN_SCREEN]: screen(() => import('@/features/service-token'), 'TokenScreen'),
  [Navigators.CONSULTING_PROTOCOLS_NAVIGATOR]: screen(
    () => import('@/features/protocols/navigation'),
    'ConsultingProtocolsNavigator',
  ),
  [Screens.AVAILABLE_FEATURES]: screen(() => import('@/features/plans/navigation'), 'AvailableFeatures'),
  [Screens.ACCESS_PERMISSION]: screen(() => import('@/features/profile/navigation'), 'AccessPermissionScreen'),
  [Screens.DEFICIENCY_DETAILS]: screen(() => import('@/features/plans/navigation'), 'DeficiencyDetails'),
  [Screens.PREVIEW_PDF_FILE]: screen(() => import('@/features/pdf-preview'), 'PreviewPdfFile'),
  [Navigators.MY_HOSPITALIZATION]: screen(
    () => import('@/features/hospitalization/navigation'),
    'MyHospitalizationNavigator',
  ),
  [Navigators.MY_REFERRALS]: screen(() => import('@/features/referrals/navigation'), 'MyReferralsNavigator'),
  [Navigators.MY_PROFILE_V2_NAVIGATOR]: screen(() => import('@/features/profile/navigation'), 'MyProfileV2Navigator'),
  [Navigators.NOTIFICATIONS_SCREEN]: screen(() => import('@/features/notifications'), 'NotificationsScreen'),
};

/** The routes that are registered elsewhere: the first choice of plan and beneficiary, and the tabs. */
export const FrameConfig: RouteConfig = {
  [Screens.CONTRACT_SELECTION_INITIAL]: screen(
    () => import('@/features/plans/navigation'),
    'ContractSelectionNavigator',
  ),
  [Navigators.START_NAVIGATOR]: screen(() => import('@/features/home/navigation'), 'StartNavigator'),
  [Navigators.SERVICES_NAVIGATOR]: screen(() => import('@/features/services/navigation'), 'ServicesNavigator'),
  [Navigators.TAB_SCHEDULE_NAVIGATOR]: { component: OpensDrawer, enabled: true },
  [Navigators.USER_CARD_NAVIGATOR]: screen(() => import('@/features/member-card/navigation'), 'UserCardNavigator'),
};

export const SignedOffRoutes: RouteConfig = {
  [SignedOffScreens.LOGIN]: { ...screen(() => import('@/features/sign-in'), 'LoginScreen'), showHeader: true },
  [SignedOffScreens.FORGOT_PASSWORD]: screen(() => import('@/features/credentials'), 'ForgotPasswordNavigator'),
  [SignedOffScreens.RECOVER_PASSWORD]: screen(() => import('@/features/credentials'), 'BaseRecoverPasswordNavigator'),
  [SignedOffScreens.REGISTER]: screen(() => import('@/features/credentials'), 'RegisterNavigator'),
  [SignedOffScreens.FIRST_ACCESS]: screen(() => import('@/features/credentials'), 'FirstAccessNavigator'),
  [SignedOffScreens.TERMS_CONDITIONS]: screen(() => import('@/features/terms'), 'TermsConditions'),
};

/** The flows for signed-off members that a brand may replace by its own. */
export const CustomSignedOffNavigators = {
  REIMBURSEMENT_REQUEST: 'ReimbursementRequest',
  RECOVER_PASSWORD: 'RecoverPassword',
  FORGOT_PASSWORD: 'ForgotPassword',
  REGISTER: 'Register',
} as const;

export const Config: RouteConfig = { ...SignedInConfig };
export const SignedOffConfig: RouteConfig = {
  ...SignedOffRoutes,
  [CustomSignedOffNavigators.RECOVER_PASSWORD]: screen(
    () => import('@/features/credentials'),
    'RecoverPasswordNavigator',
  ),
};

/** Routes that this brand doesn't have. They are not registered, and `goTo` does nothing for them. */
export const disabledModules: readonly string[] = [];
export const disabledModulesSignedOff: readonly string[] = [];

export function filteredModules(config: RouteConfig, disabled: readonly string[]): RouteConfig {
  return Object.fromEntries(Object.entries(config).filter(([name]) => !disabled.includes(name)));
}
