const { dependencies } = require('./package.json');

// The native parts of real services enter a build only with their settings: Firebase's don't build without them, and
// Datadog's bring build tools of their own.
const settings = {
  '@react-native-firebase/': process.env.GOOGLE_SERVICES_JSON && process.env.GOOGLE_SERVICES_PLIST,
  '@datadog/': process.env.EXPO_PUBLIC_DD_CLIENT_TOKEN && process.env.EXPO_PUBLIC_DD_APPLICATION_ID,
};
const leftOut = Object.keys(dependencies).filter((name) =>
  Object.entries(settings).some(([maker, isSet]) => !isSet && name.startsWith(maker)),
);

module.exports = {
  dependencies: {
    ...Object.fromEntries(leftOut.map((name) => [name, { platforms: { android: null, ios: null } }])),
    // Only iPhones use it, and its Android part is made for an older Android than React Native's.
    'react-native-wallet-manager': { platforms: { android: null } },
  },
};
