import { FeatureNameEnum as Name } from './FeatureNameEnum';

/**
 * The toggles that say what stands where on screens that members open again and again. What they said last holds from the
 * next start on, or things would change places just as the member reaches for them. No others belong here: what shuts
 * members out, or leads them somewhere, counts only as it is now.
 */
export const placingToggles: ReadonlySet<unknown> = new Set<Name>([
  // headers
  Name.ADD__APP_FEATURE_NEW_PROFILE,
  Name.NOTIFICATIONS,
  // home and services
  Name.MY_REFERRALS,
  Name.AUTHORIZATION_ODONTO,
  Name.IR_STATEMENT,
  Name.CONCIERGE_BUTTON_VISIBILITY,
  Name.MY_HOSPITALIZATION,
  Name.CONCIERGE,
  Name.VISIBLE_BANNERS,
  Name.BANNERS_V2,
  Name.CONTENT_MANAGER,
  Name.ACCORDION_SERVICES,
  // the other tabs
  Name.WALLET_ANDROID,
  Name.WALLET_IOS,
  Name.KELVARO,
  Name.KELVARO_BANNER,
  // lists and forms
  Name.MY_REFERRALS_SEARCH_ENABLED,
  Name.RN_623_AUTOSOL_TRAIL,
  Name.TIMELINE_CONSULT_REIMBURSEMENT,
  Name.TIMELINE_CONSULT_PROTOCOL,
  Name.INVOICES_TAVERNIO,
  Name.COPART_TAVERNIO,
  Name.TAVERNIO_SAUDE,
  Name.ADD__APP_FEATURE_ALERTA_QUILLARN,
  Name.ADD__APP_FEATURE_DOWNLOAD_BILLS_TAVERNIO,
  Name.ADD__APP_FEATURE_DOWNLOAD_COPART_TAVERNIO,
  Name.SPECIALTY_DETAILS,
  Name.FAVORITE_PLACES,
  Name.MEDICAL_GUIDE_DISTANCE,
  Name.OPENING_HOURS,
]);

/** What has turned while something stood on the screen by it. It counts once the member has gone on. */
export const turned = new Map<unknown, boolean>();

/** Those that count as off only because nobody has answered. */
export const unheard = new Set<unknown>();
