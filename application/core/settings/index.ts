// The settings that are put in when the app is built. Each name has to be written out in full, because the bundler
// replaces the whole expression by its value.

const packageName = process.env.EXPO_PUBLIC_PACKAGE_NAME_ANDROID || 'br.com.rirudivir.app';
const appleId = (process.env.EXPO_PUBLIC_APP_STORE_APP_ID || '').replace(/^id/, '');

/** Addresses that end in ".example" are stand-ins for the operator's own. */
export const settings = {
  /** Empty in browsers, where the back end has the same address as the page. */
  API_URL_V2: process.env.EXPO_PUBLIC_API_URL_V2 || '',
  /** The key of the gateway in front of the back end. The sandbox accepts any. */
  OCP_APIM_SUBSCRIPTION_KEY_V2: process.env.EXPO_PUBLIC_OCP_APIM_SUBSCRIPTION_KEY_V2 || 'sandbox',
  OCP_APIM_SUBSCRIPTION_KEY: process.env.EXPO_PUBLIC_OCP_APIM_SUBSCRIPTION_KEY || 'sandbox',
  /** After so many milliseconds in which no byte has moved, a request is given up. */
  HTTP_TIMEOUT: Number(process.env.EXPO_PUBLIC_HTTP_TIMEOUT || 90_000),

  /** "PRODUCTION" in the builds for the stores. */
  APP_MODE: process.env.EXPO_PUBLIC_APP_MODE || '',
  /** The password of the tester mode. If it is empty, there is no tester mode. */
  PASS_QA_MODE: process.env.EXPO_PUBLIC_PASS_QA_MODE || '',
  /** With "1" the stand-in for the document database is used, at the address below. */
  FIRESTORE_DEBUG_ON: process.env.EXPO_PUBLIC_FIRESTORE_DEBUG_ON || '',
  FIRESTORE_EMULATOR: process.env.EXPO_PUBLIC_FIRESTORE_EMULATOR || 'localhost:8080',
  FIRESTORE_PROJECT_ID: process.env.EXPO_PUBLIC_FIRESTORE_PROJECT_ID || '',
  FIRESTORE_API_KEY: process.env.EXPO_PUBLIC_FIRESTORE_API_KEY || 'sandbox',

  DD_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN || '',
  DD_ENVIRONMENT: process.env.EXPO_PUBLIC_DD_ENVIRONMENT || '',
  DD_APPLICATION_ID: process.env.EXPO_PUBLIC_DD_APPLICATION_ID || '',

  /** The address from which members get a newer app. Without it, that is the store's own page about the app. */
  URL_GOOGLE_PLAY:
    process.env.EXPO_PUBLIC_URL_GOOGLE_PLAY || `https://play.google.com/store/apps/details?id=${packageName}`,
  URL_APPLE_STORE: process.env.EXPO_PUBLIC_URL_APPLE_STORE || (appleId && `https://apps.apple.com/br/app/id${appleId}`),
  APP_STORE_HOST: process.env.EXPO_PUBLIC_APP_STORE_HOST || 'apps.apple.com',
  /** Only the digits of the id. */
  APP_STORE_APP_ID: appleId,
  PACKAGE_NAME_ANDROID: packageName,

  /** Addresses, separated by commas, that open the app on the phone instead of the member portal. */
  UNIVERSAL_LINKS:
    process.env.EXPO_PUBLIC_UNIVERSAL_LINKS || 'https://portal-hml.corvane.example,https://portal.corvane.example',
  URL_TELEHEALTH_APP: process.env.EXPO_PUBLIC_URL_TELEHEALTH_APP || '',
  URL_TELEHEALTH_BROWSER: process.env.EXPO_PUBLIC_URL_TELEHEALTH_BROWSER || 'https://telessaude.corvane.example',
  URL_BILLING_CHAT: process.env.EXPO_PUBLIC_URL_BILLING_CHAT || 'https://chat.corvane.example/financeiro',
  URL_CHAT: process.env.EXPO_PUBLIC_URL_CHAT || 'https://chat.corvane.example',
  /** The address of the cover pictures of videos. */
  URL_VIDEO_COVERS: process.env.EXPO_PUBLIC_URL_VIDEO_COVERS || 'https://capas.corvane.example',
  URL_REGULATOR: process.env.EXPO_PUBLIC_URL_REGULATOR || 'https://www.gov.br/ans',
  URL_AUTHORIZATION_PASSWORD_EXAMPLE:
    process.env.EXPO_PUBLIC_URL_AUTHORIZATION_PASSWORD_EXAMPLE ||
    'https://www.corvane.example/senha-de-autorizacao.jpg',
  /** The back end sends this text in place of a street for the unit that holds all teleconsultations. */
  TELECONSULTATION_STREET: process.env.EXPO_PUBLIC_TELECONSULTATION_STREET || 'SIT TELECONSULTA.EXAMPLE',
  /** The push service wants an e-mail address. Members without one get an address in this domain. */
  PLACEHOLDER_MAIL_DOMAIN: process.env.EXPO_PUBLIC_PLACEHOLDER_MAIL_DOMAIN || 'sem-email.example',

  /** The registrations that are used to search the network for members whose own plan names none. */
  DEFAULT_HEALTH_PLAN_REGISTRATION: process.env.EXPO_PUBLIC_DEFAULT_HEALTH_PLAN_REGISTRATION || '481250174',
  DEFAULT_DENTAL_PLAN_REGISTRATION: process.env.EXPO_PUBLIC_DEFAULT_DENTAL_PLAN_REGISTRATION || '455870064',

  mc_app_base_url: process.env.EXPO_PUBLIC_mc_app_base_url || '',
  mc_push_url: process.env.EXPO_PUBLIC_mc_push_url || '',
  mc_auth_server_url: process.env.EXPO_PUBLIC_mc_auth_server_url || '',
  mc_EVENT_DEFINITION_KEY: process.env.EXPO_PUBLIC_mc_EVENT_DEFINITION_KEY || '',
  mc_CLIENT_ID: process.env.EXPO_PUBLIC_mc_CLIENT_ID || '',
  mc_CLIENT_SECRET: process.env.EXPO_PUBLIC_mc_CLIENT_SECRET || '',
};
