/**
 * The first element of the keys that several features share. For member data the beneficiary's code (`cdUsuarioC`) comes
 * right behind it: [QueryKeys.GET_HOME_SCHEDULES, code].
 */
export const QueryKeys = {
  GENERAL_MAINTENANCE: 'generalMaintenance',
  /**
   * The home's appointments. They are also stored on the device, so that the next start can show them before any
   * answer.
   */
  GET_HOME_SCHEDULES: 'getHomeSchedules',
  GET_BANNERS: 'getBanners',
  GET_BANNERS_V2: 'getBannersV2',
  FLAG_CONTENTS_HOME: 'flag-contents-home',
  PATIENT_DATA_HOME: 'patient-data-home',
  GET_RATED_CURRENT_VERSION_APP: 'getRatedCurrentVersionApp',
  ELETRONIC_BILL_CONTACT_INFO_QUERY_KEY: 'ELETRONIC_BILL_CONTACT_INFO_QUERY_KEY',
  BENEFICIARY_BANK: 'get-beneficiary-bank',
  IS_ACCOUNT_LOGGED: 'isAccountLogged',
  GET_PROGRESS_MY_PROFILE: 'getProgressMyProfile',
  BOOKING: 'booking',
  GET_SCHEDULES_HISTORY: 'getSchedulesHistory',
  /** The heights that the parts of the home had when the member last saw them. They are also kept on the device. */
  HEIGHTS: 'heights',
} as const;
