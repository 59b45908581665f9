const { dependencies } = require('./package.json');

const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICES_PLIST } = process.env;
const hasMonitoring = process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN && process.env.EXPO_PUBLIC_DD_APPLICATION_ID;

// The native parts of real services enter a build only with their settings: Firebase's don't build without them, and
// Datadog's bring build tools of their own.
const settings = {
  '@react-native-firebase/': { android: GOOGLE_SERVICES_JSON, ios: GOOGLE_SERVICES_PLIST },
  '@datadog/': { android: hasMonitoring, ios: hasMonitoring },
};
const leftOut = ([maker, given]) => {
  const platforms = Object.fromEntries(
    Object.keys(given)
      .filter((os) => !given[os])
      .map((os) => [os, null]),
  );
  const names = Object.keys(dependencies).filter((name) => name.startsWith(maker));
  return names.map((name) => [name, { platforms }]);
};

module.exports = {
  dependencies: {
    ...Object.fromEntries(Object.entries(settings).flatMap(leftOut)),
    // Only iPhones use it, and its Android part is made for an older Android than React Native's.
    'react-native-wallet-manager': { platforms: { android: null } },
  },
};
