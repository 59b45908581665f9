/** The named places where tokens and small flags of this device are kept. */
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

/** The key-value store or the object database. */
export const TypeStorage = { ASYNC_STORAGE: 'asyncStorage', DB: 'db' } as const;
export type TypeStorage = (typeof TypeStorage)[keyof typeof TypeStorage];

export const TypeToken = {
  /** The bearer token of the selected beneficiary. */
  ACCESS_TOKEN: 'accessToken',
  REFRESH_TOKEN: 'refreshToken',
  /** The login token, given at sign-in. */
  TOKEN: 'token',
} as const;
export type TypeToken = (typeof TypeToken)[keyof typeof TypeToken];

/** In the database a path is an object type, whose first object holds the value; elsewhere it is a key. */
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

/** The areas that hold a session's tokens. */
export type TokenArea = typeof FlowStorage.GLOBAL | typeof FlowStorage.FIRST_ACCESS;
