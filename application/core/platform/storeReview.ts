import { Platform } from 'react-native';

import { settings } from '@/core/settings';

/** The address where members review the app in the phone's store. */
export const storeReviewAddress = () =>
  Platform.OS === 'ios'
    ? `itms-apps://${settings.APP_STORE_HOST}/app/id${settings.APP_STORE_APP_ID}?action=write-review`
    : `market://details?id=${settings.PACKAGE_NAME_ANDROID}`;
