import Constants from 'expo-constants';
import { modelName } from 'expo-device';
import { Platform } from 'react-native';

/** The facts about the phone and the app that a bug report contains. */
export const deviceInfo = () => ({
  deviceModel: modelName ?? '',
  os: Platform.OS as string,
  appVersion: Constants.expoConfig?.version ?? '',
});
