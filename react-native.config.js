// These stop an app at start, or call home, when their account settings are missing. So builds
// without them leave their native half out. app.config.ts reads the same settings, for which Expo
// loads the .env files; Gradle and CocoaPods come here without them.
require('@expo/env').load(__dirname, { silent: true });
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST, EXPO_PUBLIC_BRANCH_KEY } = process.env;

const leftOut = [
  ...(GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST
    ? []
    : ['app', 'analytics', 'crashlytics', 'messaging'].map(
        name => `@react-native-firebase/${name}`,
      )),
  ...(EXPO_PUBLIC_BRANCH_KEY ? [] : ['react-native-branch']),
];

const ownPages = {
  packageImportPath: 'import vn.velmora.app.OwnPagesPackage;',
  packageInstance: 'new OwnPagesPackage()',
};

module.exports = {
  dependencies: {
    ...Object.fromEntries(leftOut.map(name => [name, { platforms: { android: null, ios: null } }])),
    // Written by plugins/with-own-pages.js.
    'react-native-webview': { platforms: { android: ownPages } },
  },
};
