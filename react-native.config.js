// The native parts of Firebase need the settings of a Firebase project; without them they stay out of the build.
const hasFirebase = process.env.GOOGLE_SERVICES_JSON && process.env.GOOGLE_SERVICES_PLIST;
const absent = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: hasFirebase
    ? {}
    : {
        '@react-native-firebase/app': absent,
        '@react-native-firebase/analytics': absent,
        '@react-native-firebase/crashlytics': absent,
      },
};
