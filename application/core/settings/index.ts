// The build settings. Each is written out in full: the bundler puts the values in where it finds the whole name.

const packageName = process.env.EXPO_PUBLIC_PACKAGE_NAME_ANDROID || 'br.com.rirudivir.app';
const appleId = (process.env.EXPO_PUBLIC_APP_STORE_APP_ID || '').replace(/^id/, '');

/** Addresses ending in ".example" stand in until the operator supplies its own. */
export const settings = {
  /** Empty in the browser: the back end is then reached under the page's own address. */
  API_URL_V2: process.env.EXPO_PUBLIC_API_URL_V2 || '',
  /** The keys of the gateway before the back end; the sandbox takes any. */
  OCP_APIM_SUBSCRIPTION_KEY_V2: process.env.EXPO_PUBLIC_OCP_APIM_SUBSCRIPTION_KEY_V2 || 'sandbox',
  OCP_APIM_SUBSCRIPTION_KEY: process.env.EXPO_PUBLIC_OCP_APIM_SUBSCRIPTION_KEY || 'sandbox',
  /** Milliseconds until a request without an answer is given up. */
  HTTP_TIMEOUT: Number(process.env.EXPO_PUBLIC_HTTP_TIMEOUT || 90_000),

  /** "PRODUCTION" in the builds that the stores get. */
  APP_MODE: process.env.EXPO_PUBLIC_APP_MODE || '',
  /** Opens the tester mode; there is none while it is empty. */
  PASS_QA_MODE: process.env.EXPO_PUBLIC_PASS_QA_MODE || '',
  /** "1" takes the stand-in for the document database, at the address below. */
  FIRESTORE_DEBUG_ON: process.env.EXPO_PUBLIC_FIRESTORE_DEBUG_ON || '',
  FIRESTORE_EMULATOR: process.env.EXPO_PUBLIC_FIRESTORE_EMULATOR || 'localhost:8080',
  FIRESTORE_PROJECT_ID: process.env.EXPO_PUBLIC_FIRESTORE_PROJECT_ID || '',
  FIRESTORE_API_KEY: process.env.EXPO_PUBLIC_FIRESTORE_API_KEY || 'sandbox',

  DD_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN || '',
  DD_ENVIRONMENT: process.env.EXPO_PUBLIC_DD_ENVIRONMENT || '',
  DD_APPLICATION_ID: process.env.EXPO_PUBLIC_DD_APPLICATION_ID || '',

  /** Where members get a newer app; without these the store's own page of it. */
  URL_GOOGLE_PLAY:
    process.env.EXPO_PUBLIC_URL_GOOGLE_PLAY || `https://play.google.com/store/apps/details?id=${packageName}`,
  URL_APPLE_STORE: process.env.EXPO_PUBLIC_URL_APPLE_STORE || (appleId && `https://apps.apple.com/br/app/id${appleId}`),
  APP_STORE_HOST: process.env.EXPO_PUBLIC_APP_STORE_HOST || 'apps.apple.com',
  /** Digits only. */
  APP_STORE_APP_ID: appleId,
  PACKAGE_NAME_ANDROID: packageName,

  /** The addresses, with commas between them, under which the phone opens the app instead of the member portal. */
  UNIVERSAL_LINKS:
    process.env.EXPO_PUBLIC_UNIVERSAL_LINKS || 'https://portal-hml.corvane.example,https://portal.corvane.example',
  URL_TELEHEALTH_APP: process.env.EXPO_PUBLIC_URL_TELEHEALTH_APP || '',
  URL_TELEHEALTH_BROWSER: process.env.EXPO_PUBLIC_URL_TELEHEALTH_BROWSER || 'https://telessaude.corvane.example',
  URL_BILLING_CHAT: process.env.EXPO_PUBLIC_URL_BILLING_CHAT || 'https://chat.corvane.example/financeiro',
  URL_CHAT: process.env.EXPO_PUBLIC_URL_CHAT || 'https://chat.corvane.example',
  /** Where the video service keeps the cover pictures. */
  URL_VIDEO_COVERS: process.env.EXPO_PUBLIC_URL_VIDEO_COVERS || 'https://capas.corvane.example',
  URL_REGULATOR: process.env.EXPO_PUBLIC_URL_REGULATOR || 'https://www.gov.br/ans',
  URL_AUTHORIZATION_PASSWORD_EXAMPLE:
    process.env.EXPO_PUBLIC_URL_AUTHORIZATION_PASSWORD_EXAMPLE ||
    'https://www.corvane.example/senha-de-autorizacao.jpg',
  /** In the place of a street the back end gives the unit of all teleconsultations this text. */
  TELECONSULTATION_STREET: process.env.EXPO_PUBLIC_TELECONSULTATION_STREET || 'SIT TELECONSULTA.EXAMPLE',
  /** Members without an e-mail address are known to the push service under one of this domain. */
  PLACEHOLDER_MAIL_DOMAIN: process.env.EXPO_PUBLIC_PLACEHOLDER_MAIL_DOMAIN || 'sem-email.example',

  /** The plans whose network counts for members whose own plan names no registration. */
  DEFAULT_HEALTH_PLAN_REGISTRATION: process.env.EXPO_PUBLIC_DEFAULT_HEALTH_PLAN_REGISTRATION || '481250174',
  DEFAULT_DENTAL_PLAN_REGISTRATION: process.env.EXPO_PUBLIC_DEFAULT_DENTAL_PLAN_REGISTRATION || '455870064',

  mc_app_base_url: process.env.EXPO_PUBLIC_mc_app_base_url || '',
  mc_push_url: process.env.EXPO_PUBLIC_mc_push_url || '',
  mc_auth_server_url: process.env.EXPO_PUBLIC_mc_auth_server_url || '',
  mc_EVENT_DEFINITION_KEY: process.env.EXPO_PUBLIC_mc_EVENT_DEFINITION_KEY || '',
  mc_CLIENT_ID: process.env.EXPO_PUBLIC_mc_CLIENT_ID || '',
  mc_CLIENT_SECRET: process.env.EXPO_PUBLIC_mc_CLIENT_SECRET || '',
};
