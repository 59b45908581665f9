const { dependencies } = require('./package.json');

// The native parts of Firebase need the settings of a Firebase project; without them they stay out of the build.
const hasFirebase = process.env.GOOGLE_SERVICES_JSON && process.env.GOOGLE_SERVICES_PLIST;
const firebase = Object.keys(dependencies).filter((name) => !hasFirebase && name.startsWith('@react-native-firebase/'));

module.exports = {
  dependencies: {
    ...Object.fromEntries(firebase.map((name) => [name, { platforms: { android: null, ios: null } }])),
    // Only iPhones use it, and its Android part doesn't build with this React Native.
    'react-native-wallet-manager': { platforms: { android: null } },
  },
};
