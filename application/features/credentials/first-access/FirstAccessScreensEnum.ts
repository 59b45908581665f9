export const FirstAccessScreensEnum = {
  BANNER: 'FirstAccessBanner',
  SET_NEW_DATA_AND_PASSWORD: 'FirstAccessSetNewDataAndPassword',
  SET_PASSWORD_SUCCESS: 'FirstAccessSetPasswordSuccess',
} as const;
