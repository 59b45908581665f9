import Constants from 'expo-constants';

export const deviceInfo = () => ({
  deviceModel: 'browser',
  os: 'web',
  appVersion: Constants.expoConfig?.version ?? '',
});
