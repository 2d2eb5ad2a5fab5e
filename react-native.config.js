// Firebase stops an app at start when its account files are missing, so builds without them leave
// its native half out. app.config.ts reads the same setting.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = process.env;
const leftOut = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies:
    GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST
      ? {}
      : {
          '@react-native-firebase/app': leftOut,
          '@react-native-firebase/analytics': leftOut,
          '@react-native-firebase/crashlytics': leftOut,
        },
};
