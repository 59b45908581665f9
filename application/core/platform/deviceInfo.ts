import Constants from 'expo-constants';
import { modelName } from 'expo-device';
import { Platform } from 'react-native';

/** What a report tells about the phone and the app on it. */
export const deviceInfo = () => ({
  deviceModel: modelName ?? '',
  os: Platform.OS as string,
  appVersion: Constants.expoConfig?.version ?? '',
});
