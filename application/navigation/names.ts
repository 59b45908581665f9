// The names of all routes. This file imports nothing, so everybody may use it.

export const Navigators = {
  TAB_SCHEDULE_NAVIGATOR: 'TabScheduleNavigator',
  SIGNED_OFF_NAVIGATOR: 'SignedOffNavigator',
  USER_CARD_NAVIGATOR: 'UserCardNavigator',
  SIGNED_IN_NAVIGATOR: 'SignedInNavigator',
  SERVICES_NAVIGATOR: 'ServicesNavigator',
  SCHEDULE_NAVIGATOR: 'ScheduleNavigator',
  SCHEDULE_EXAM_NAVIGATOR: 'ScheduleExamNavigator',
  SCHEDULE_NAVIGATOR_V2: 'ScheduleNavigatorV2',
  START_NAVIGATOR: 'StartNavigator',
  RATING_APP_NAVIGATOR: 'RatingAppNavigator',
  HELP_NAVIGATOR: 'HelpNavigator',
  TAB_NAVIGATOR: 'TabNavigator',
  MY_FINANCIAL_NAVIGATOR: 'MyFinancialNavigator',
  MY_SCHEDULES_NAVIGATOR: 'My_Schedules_Navigator',
  MEDICAL_GUIDE_NAVIGATOR: 'MedicalGuideNavigator',
  DENTAL_GUIDE_NAVIGATOR: 'Dental_Guide_Navigator',
  LOCATION_SELECTION_NAVIGATOR: 'LocationSelectionNavigator',
  CONTRACT_SELECTION_NAVIGATOR: 'ContractSelectionNavigator',
  LOCATION_NAVIGATOR: 'LocationNavigator',
  OUT_OF_DATE_SCREEN: 'OutOfDateScreen',
  CHANGE_PASSWORD: 'ProfileChangePasswordNavigator',
  EXAM_RESULTS: 'ExamResults',
  BENEFITS_NAVIGATOR: 'BenefitsNavigator',
  REIMBURSEMENT_NAVIGATOR: 'ReimbursementNavigator',
  SOLICITATION_AUTHORIZATION_NAVIGATOR: 'SolicitationAuthorizationNavigator',
  SOLICITATION_AUTHORIZATION_NAVIGATOR_LIST: 'SolicitationAuthorizationNavigatorList',
  MAINTENANCE_SCREEN: 'MaintenanceScreen',
  TOKEN_SCREEN: 'TokenScreen',
  CONSULTING_PROTOCOLS_NAVIGATOR: 'ConsultingProtocolsNavigator',
  MY_HOSPITALIZATION: 'MyHospitalizationNavigator',
  MY_REFERRALS: 'MyReferralsNavigator',
  MY_PROFILE_V2_NAVIGATOR: 'MyProfileV2Navigator',
  NOTIFICATIONS_SCREEN: 'NotificationsScreen',
} as const;

export const Screens = {
  ACCESS_PERMISSION: 'AccessPermission',
  CONTRACT_SELECTION_INITIAL: 'PlanBeneficiaryInitial',
  CONTRACT_SELECTION: 'PlanBeneficiary',
  INITIAL_PROFILE: 'InitialProfile',
  ACCOUNT_OPTIONS: 'AccountOptions',
  ONBOARDING: 'Onboarding',
  SERVICES: 'Serviços',
  SCHEDULE: 'Agendar',
  REPORT_BUG: 'ReportBug',
  USER_CARD: 'UserCard',
  EMBED: 'Embed',
  ADDITIONAL_COVERAGES: 'AddtionalCoverages',
  HOME: 'Home',
  HELP: 'Help',
  LOCATION_SELECT: 'LocationSelect',
  STATE_SELECTION: 'StateSelection',
  CITY_SELECTION: 'CitySelection',
  LOCATION_CONFIRMATION: 'LocationConfirmation',
  CONTACT_US: 'ContactUs',
  PERKS_CLUB: 'perks-club',
  CHAT_OPTIONS: 'ChatOptions',
  CHAT_OPTIONS_PCD: 'ChatOptionsPcd',
  ACTIVE_FINGERPRINT: 'ActiveFingerprint',
  CHANGE_DATA_VERIFICATION_OTP_CODE: 'ChangeDataVerificationOtpCode',
  NOTICES: 'Notices',
  AVAILABLE_FEATURES: 'AvailableFeatures',
  DEFICIENCY_DETAILS: 'DeficiencyDetails',
  PREVIEW_PDF_FILE: 'PreviewPdfFile',
} as const;

export const StartScreens = {
  AWAIT_PERIOD: 'AwaitPeriod',
  SEARCH: 'Search',
  START: 'Start',
  RATING: 'Rating',
} as const;

export const RatingAppScreens = {
  RATING_APP: 'RatingApp',
  RATING: 'Rating',
  REPRESENTATIVE_REVIEWS: 'RepresentativeReviews',
  REVIEW_SUBMISSION_RESULT: 'ReviewSubmissionScreen',
} as const;

export const ServicesScreens = {
  START: 'Start',
  OPERATIONAL_COST_BLOCKED: 'OperationalCostBlocked',
} as const;

export const UserCardScreens = {
  START: 'StartUserCard',
  CONTRACT_SELECTION: 'PlanBeneficiaryUserCard',
} as const;

export const HelpScreens = {
  START: 'Start',
  CONTACT_US: 'ContactUs',
  CHAT_OPTIONS: 'ChatOptions',
} as const;

export const BenefitsScreens = {
  START: 'Start',
} as const;

export const ConsultingProtocolsScreens = {
  LIST: 'List',
} as const;

export const ExamResultsScreens = {
  EXAM_RESULTS_LIST: 'ExamResultsList',
  EXAM_PARTIAL_RESULTS_LIST: 'ExamPartialResults',
  EXAM_RESULTS_DETAILS: 'ExamResultsDetails',
  EXAM_REPORT_RESULTS: 'ExamReportResults',
} as const;

export const MyHospitalizationScreensEnum = {
  HOME: 'HOME',
  PRESCRIPTION: 'PRESCRIPTION',
  PROCEDURE: 'PROCEDURE',
  EXAMS: 'EXAMS',
  OPINION: 'OPINION',
  INFORMATION: 'INFORMATION',
  GENERAL_INSTRUCTIONS: 'GENERAL_INSTRUCTIONS',
  PATIENT_DATA: 'PATIENT_DATA',
  MEDICAL_VISITS: 'MEDICAL_VISITS',
  RESULTS_RELEASED: 'RESULTS_RELEASED',
  REQUESTED_EXAMS: 'REQUESTED_EXAMS',
  EXAMS_SEE_REPORT: 'EXAMS_SEE_REPORT',
} as const;

export const MyFinancialScreens = {
  COPARTICIPATION_EXTRACT: 'CoparticipationExtract',
  COPARTICIPATION_EXTRACT_V2: 'CoparticipationExtractV2',
  SELECT_PLAN_BENEFICIARY_MY_FINANCIAL: 'SelectPlanBeneciaryMyFinancial',
  INVOICE_DETAILS: 'InvoiceDetails',
  INVOICE_PREVIEW: 'InvoicePreview',
  INVOICE_HISTORY: 'InvoiceHistory',
  INCOME_TAX: 'IncomeTax',
  INVOICES_PAID: 'InvoicesPaid',
} as const;

/** The steps of a booking. The steps for exams stand further below. */
export const ScheduleScreens = {
  SELECT_LOCATION: 'SelectLocation',
  HEALTH_BANNER: 'HealthBanner',
  SCHEDULE_INITIAL_OPTIONS: 'ScheduleInitialOptions',
  SPECIALTY: 'Specialty',
  REVIEW: 'Review',
  DEFAULTING_USER: 'DefaultingUser',
  RESCHEDULE: 'Reschedule',
  SELECT_DISTRICT: 'SelectDistrict',
  SELECT_PLAN_BENEFICIARY: 'SelectPlanBeneficiarySchedule',
  SELECT_PROFESSIONAL: 'SelectProfessional',
  EXAM_PASSWORD: 'ExamPassword',
  SELECT_PHONE: 'SelectPhone',
  SELECT_PROVIDER: 'SelectProvider',
  LOCATION_SELECT: 'LocationSelect',
  APPOINTMENT_CONFIRMATION: 'AppointmentConfirmation',
  OPERATIONAL_COST_PASSWORD: 'OperationalCostPassword',
  OPERATIONAL_COST_BLOCKED_ACCESS: 'OperationalCostBlockedAccess',
  EMAIL_SELECTION: 'SelectEmail',
  REQUEST_SCHEDULE: 'RequestSchedule',
  SCHEDULE_SCRIPT: 'ScheduleScript',
  SCHEDULE_SCRIPT_V2: 'ScheduleScriptV2',
  PREGNANCY: 'Pregnancy',
  SELECT_NEIGHBORHOOD: 'SelectNeighborhood',
} as const;

export const ScheduleExamScreens = {
  SELECT_LOCATION_R: 'SelectLocationR',
  SELECT_PROFESSIONAL_R: 'SelectProfessionalR',
  SELECT_PROVIDER_R: 'SelectProviderR',
  REQUEST_SCHEDULE: 'RequestSchedule',
  SPECIALTY_R: 'SpecialtyR',
  DEFAULTING_USER_R: 'DefaultingUserR',
  SELECT_NEIGHBORHOOD_R: 'SelectNeighborhoodR',
  REVIEW_R: 'ReviewR',
  EXAM_PASSWORD_R: 'ExamPasswordR',
  APPOINTMENT_CONFIRMATION_R: 'AppointmentConfirmationR',
  SELECT_PLAN_BENEFICIARY: 'SelectPlanBeneficiarySchedule',
  LOCATION_SELECT: 'LocationSelect',
  RESCHEDULE_R: 'RescheduleR',
  SELECT_PHONE: 'SelectPhone',
  EMAIL_SELECTION: 'EmailSelection',
  OPERATIONAL_COST_PASSWORD_R: 'OperationalCostPassword',
  OPERATIONAL_COST_BLOCKED_ACCESS_R: 'OperationalCostBlockedAccessR',
  SELECTED_PROCEDURE: 'SelectedProcedure',
} as const;

export const MyScheduleNavigator = { MY_SCHEDULES_HOME_TAB: 'MySchedulesHomeTab' } as const;

export const MyScheduleScreens = {
  MY_SCHEDULES: 'My_Schedules',
  SCHEDULE_DETAILS: 'Schedule_Details',
  CONFIRM_PRESENCE: 'Confirm_Presence',
  CANCEL_SCHEDULE: 'Cancel_Schedule',
  RESCHEDULE_SCHEDULE: 'Reschedule_Schedule',
  SCHEDULE_HISTORY: 'Schedule_History',
  SCHEDULE_HISTORY_DETAILS: 'Schedule_History_Details',
  SCHEDULE_HISTORY_PREVIEW: 'Schedule_History_Preview',
  EXCLUSIVE_SCHEDULE: 'Exclusive_Schedule',
} as const;

export const MedicalGuideScreens = {
  CONFIRM_PLAN_LOCATION: 'ConfirmPlanLocation',
  SELECT_SERVICE: 'SelectService',
  SELECT_SPECIALTY: 'SelectSpecialty',
  SELECT_PROCEDURE: 'SelectProcedure',
  SELECT_UNIT_TYPE: 'SelectUnitType',
  SELECT_PROFESSIONAL: 'SelectProfessional',
  RESULT_SCREEN: 'ResultScreen',
  SELECT_PLAN_BENEFICIARY_MEDICAL_GUIDE: 'SelectPlanBeneciaryMedicalGuide',
  SELECT_LOCATION_MEDICAL_GUIDE: 'SelectLocationMadicalGuide',
  SELECT_LOCATION: 'SelectLocation',
  SELECT_NEIGHBORHOOD: 'SelectNeighborhood',
  FAVORITE_LOCATIONS: 'FavoriteLocations',
  NEW_ADDRESS: 'NewAddress',
} as const;

export const DentalGuideScreens = {
  SELECT_LOCATION_DENTAL_GUIDE: 'SELECT_LOCATION_DENTAL_GUIDE',
  DENTAL_GUIDE: 'DENTAL_GUIDE',
  SELECT_SERVICE_TYPE: 'SELECT_SERVICE_TYPE',
  SELECT_SPECIALITY: 'SELECT_SPECIALITY',
  SELECT_DISTRICT: 'SELECT_DISTRICT',
  RESULTS: 'RESULTS',
  SELECT_BENEFICIARY_AND_PLAN: 'SELECT_BENEFICIARY',
  SELECT_LOCATION: 'LOCATION_SELECT',
  FRANCHISE_TABLE: 'FRANCHISE_TABLE',
  SELECT_NEIGHBORHOOD: 'SELECT_NEIGHBORHOOD',
} as const;

export const ContractSelectionScreens = {
  CONTRACT_SELECTION_INITIAL: 'ContractSelectionInicial',
  CONTRACT_SELECTION_INITIAL_EMPTY: 'ContractSelectionInicialEmpty',
  CONTRACT_SELECTION_INITIAL_SELECTED: 'ContractSelectionInicialSelected',
  LOCATION_SELECT: 'ContractSelectionLocationSelect',
  STATE_SELECTION: 'ContractSelectionStateSelection',
  CITY_SELECTION: 'ContractSelectionCitySelection',
  LOCATION_CONFIRMATION: 'ContractSelectionLocationConfirmation',
  CONFIRM_PLAN_BENEFICIARY: 'ConfirmPlanBeneficiary',
} as const;

export const SolicitationAuthorizationScreens = {
  AUTHORIZATIONS_LIST: 'AuthorizationsList',
  AUTHORIZATIONS_HISTORY: 'AuthorizationsHistory',
  AUTHORIZATIONS_ON_GOING: 'AuthorizationsOnGoing',
  AUTHORIZATIONS_HISTORY_ODONTO: 'AuthorizationsHistoryOdonto',
  AUTHORIZATIONS_DETAILS: 'AuthorizationsDetails',
  FILE_PREVIEW: 'FilePreview',
  CONFIRM_DATA: 'ConfirmData',
  CHANGE_PHONE: 'ChangePhone',
  CHANGE_EMAIL: 'ChangeEmail',
  SOLICITATION_FORM: 'SolicitationForm',
  ADD_PHOTO: 'AddPhoto',
  SOLICITATION_CONFIRMATION: 'SolicitationConfirmation',
  SELECT_LOCATION_DATA: 'SelectLocationData',
  SELECT_LOCATION: 'SelectLocation',
  PROVIDER_OR_LOCATION_PREFERENCE: 'ProviderOrLocationPreference',
  SELECT_PROVIDERS: 'SelectProviders',
  ATTACH_MEDICAL_SOLICITATION: 'AttachMedicalSolicitation',
  OPERATIONAL_COST_PASSWORD: 'OperationalCostPassword',
  OPERATIONAL_COST_BLOCKED: 'OperationalCostBlocked',
  EXCLUSIVE_INSTRUCTIONS: 'ExclusiveInstructions',
  PDF_VIEW: 'PDFView',
  SELECT_PLAN_BENEFICIARY_SOLICITATION_AUTHORIZATION: 'SelectPlanBeneficiarySolicitationAuthorization',
} as const;

export const MyReferralsScreensEnum = { HOME: 'HOME', ON_GOING: 'ON_GOING', HISTORY: 'HISTORY' } as const;

export const ReimbursementScreens = {
  SERVICES_SELECTION: 'ServicesSelection',
} as const;

/** The flows of reimbursement. Each is a stack of its own above the menu. */
export const ReimbursementNavigatorsEnum = {
  REIMBURSEMENT_REQUEST_NAVIGATOR: 'ReimbursementRequestNavigator',
  REIMBURSEMENT_PREVIEW_REQUEST_NAVIGATOR: 'ReimbursementPreviewRequestNavigator',
  REIMBURSEMENT_CONSULT_NAVIGATOR: 'ReimbursementConsultNavigator',
  REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR: 'ReimbursementPreviewConsultNavigator',
  REIMBURSEMENT_SEND_COMPLEMENTARY_DOCUMENTS_NAVIGATOR: 'ReimbursementSendComplementaryDocumentsNavigator',
} as const;

/** The screens of the reimbursement flows. Some names are used in several flows. */
export const ReimbursementScreensEnum = {
  SEARCH_CONSULT_REIMBURSEMENT: 'SearchConsultReimbursement',
  RESULT_CONSULT_REIMBURSEMENT: 'ResultConsultReimbursement',
  PREVIEW_PDF_REFUND_REIMBURSEMENT: 'PreviewPDFRefundReimbursement',
  SEARCH_PREVIEW_CONSULT_REIMBURSEMENT: 'SearchPreviewConsultReimbursement',
  RESULT_PREVIEW_CONSULT_REIMBURSEMENT: 'ResultPreviewConsultReimbursement',
  REIMBURSEMENT_TERMS: 'ReimbursementTerms',
  BENEFICIARY_DATA: 'BeneficiaryData',
  HOLDER_DATA: 'HolderData',
  SELECT_SERVICE: 'SelectService',
  THERAPY_PROCEDURES: 'TherapyProcedures',
  THERAPY_FORM: 'TherapyForm',
  TYPE_REQUEST_FORM: 'TypeRequestForm',
  SEND_DOCUMENTS: 'SendDocuments',
  SEND_DOCUMENTS_REGISTER: 'SendDocumentsRegister',
  RECEIPT_REGISTER: 'ReceiptRegister',
  CONFERENCE: 'Conference',
  COMPLETED_PREVIEW: 'CompletedPreview',
  CONCLUSION: 'Conclusion',
  THERAPY_REVIEW: 'TherapyReview',
  REIMBURSEMENT_PREVIEW_SELECT_TYPE: 'ReimbursementPreviewSelectType',
  TYPE_REQUEST_SELECT: 'TypeRequestSelect',
} as const;

export const SignedOffScreens = {
  LOGIN: 'Login',
  FORGOT_PASSWORD: 'ForgotPassword',
  RECOVER_PASSWORD: 'RecoverPassword',
  FIRST_ACCESS: 'FirstAccess',
  REGISTER: 'Register',
  OUT_OF_DATE: 'OutOfDate',
  TERMS_CONDITIONS: 'TermsConditions',
} as const;

export const SignedOffFlows = {
  FORGOT_PASSWORD: 'ForgotPassword',
  RECOVER_PASSWORD: 'ResetPassword',
  FIRST_ACCESS: 'FirstAccess',
  REGISTER: 'Register',
} as const;

export const MyProfileV2Screens = {
  REGISTRATION_DATA: 'RegistrationData',
  REGISTRATION_DATA_LIST: 'RegistrationDataList',
  LOGIN_AND_PRIVACY: 'LoginAndPrivacy',
  SETTINGS: 'Settings',
  PHONE: 'Phone',
  EMAIL: 'Email',
  ADDRESS: 'Address',
  BANK_DATA: 'BankData',
} as const;

/** What the member chooses a plan and a beneficiary for. It is the route parameter `typePlanBeneficiaryFlow`. */
export const TypePlanBeneficiaryFlow = {
  /** For the whole app, after the sign-in. */
  Global: 0,
  /** For the whole app, from inside a feature that goes on with the chosen person. */
  Flow: 1,
  /** Only for the member card that is shown without a network. */
  UserCardOffline: 2,
  SolicitationAuthorization: 3,
  Financial: 4,
} as const;
export type TypePlanBeneficiaryFlow = (typeof TypePlanBeneficiaryFlow)[keyof typeof TypePlanBeneficiaryFlow];
