/** The areas in which this device keeps tokens and small flags. */
export const FlowStorage = {
  GLOBAL: 'global',
  RATING_FIVE_STARS: 'ratingFiveStars',
  FINGER_PRINT: 'fingerPrint',
  FIRST_ACCESS: 'firstAccess',
  GENERAL_MAINTENANCE: 'generalMaintenance',
  USER_CARD: 'userCard',
  LOCATION_RECENTLY: 'locationRecently',
  REQUESTED_LOCATION: 'requestedLocation',
  STORE_NOTIFICATIONS: 'storeNotifications',
} as const;
export type FlowStorage = (typeof FlowStorage)[keyof typeof FlowStorage];

/** Where an area is kept: in the key-value store or in the database. */
export const TypeStorage = { ASYNC_STORAGE: 'asyncStorage', DB: 'db' } as const;
export type TypeStorage = (typeof TypeStorage)[keyof typeof TypeStorage];

export const TypeToken = {
  /** The token of the chosen beneficiary. */
  ACCESS_TOKEN: 'accessToken',
  REFRESH_TOKEN: 'refreshToken',
  /** The token that is given at sign-in. */
  TOKEN: 'token',
} as const;
export type TypeToken = (typeof TypeToken)[keyof typeof TypeToken];

/**
 * For each area its kind of store and its paths. In the database a path is an object type, whose first object holds the
 * value; in the key-value store it is a key.
 */
export const FlowStorageConfig = {
  global: {
    type: TypeStorage.DB,
    paths: { accessToken: 'AccessToken', token: 'Token', refreshToken: 'RefreshToken', fingerPrint: 'FingerPrint' },
  },
  firstAccess: {
    type: TypeStorage.ASYNC_STORAGE,
    paths: {
      accessToken: '@Storage:FirstAccess:access_token',
      token: '@Storage:FirstAccess:token',
      refreshToken: '@Storage:FirstAccess:refresh_token',
    },
  },
  ratingFiveStars: { type: TypeStorage.ASYNC_STORAGE, paths: { status: '@Storage:RatingFiveStars:rate_status' } },
  fingerPrint: { type: TypeStorage.ASYNC_STORAGE, paths: { showAlert: '@Storage:FingerPrint:showAlert' } },
  generalMaintenance: { type: TypeStorage.ASYNC_STORAGE, paths: { show: '@Storage:GeneralMaintenance:show' } },
  userCard: { type: TypeStorage.ASYNC_STORAGE, paths: { key: '@Storage:UserCard' } },
  locationRecently: { type: TypeStorage.ASYNC_STORAGE, paths: { key: '@Storage:LocationRecently' } },
  requestedLocation: { type: TypeStorage.ASYNC_STORAGE, paths: { key: 'requestedLocation' } },
  storeNotifications: { type: TypeStorage.ASYNC_STORAGE, paths: { key: 'storeNotifications' } },
} as const;

/** The areas that can hold the tokens of a session. */
export type TokenArea = typeof FlowStorage.GLOBAL | typeof FlowStorage.FIRST_ACCESS;
