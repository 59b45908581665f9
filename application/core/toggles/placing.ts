import { FeatureNameEnum as Name } from './FeatureNameEnum';

/**
 * The toggles that decide what stands where on screens that members open again and again. Their last values are kept
 * for the next start: otherwise things would change places just as the member reaches for them. No other toggles belong
 * here. One that shuts members out, or leads them elsewhere, must count as it is now.
 */
export const placingToggles: ReadonlySet<unknown> = new Set<Name>([
  // the headers
  Name.ADD__APP_FEATURE_NEW_PROFILE,
  Name.NOTIFICATIONS,
  // the home and the services
  Name.MY_REFERRALS,
  Name.AUTHORIZATION_ODONTO,
  Name.IR_STATEMENT,
  Name.CONCIERGE_BUTTON_VISIBILITY,
  Name.MY_HOSPITALIZATION,
  Name.CONCIERGE,
  Name.VISIBLE_BANNERS,
  Name.BANNERS_V2,
  Name.CONTENT_MANAGER,
  Name.MY_SCHEDULES_SURGERY,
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
  Name.SCHEDULE_GEOLOC,
  Name.SCHEDULE_GEOLOC_ODONTO,
  Name.MEDICAL_GUIDE_GEOLOC,
  Name.ADD__APP_FEATURE_GEOLOC_GUIA_ODONTO,
]);

/** Toggles that count as off only because no answer has come. */
export const unheard = new Set<unknown>();
