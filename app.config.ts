import type { ExpoConfig } from 'expo/config';
import { withAppDelegate } from 'expo/config-plugins';
import release from './src/platform/device-info/release.json';

const BLUE = '#2B4182';
const WHITE = '#ffffff';
const icons = './src/asserts/appIcon';
// Two packages write the same entry: it must not depend on which comes last.
const MICROPHONE = 'Velmora cần micro để nghe và chấm phần nói của bạn.';

// Paths of the two account files that Firebase needs. Without them the app is built without it:
// react-native.config.js then leaves its native half out as well.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = process.env;
if (Boolean(GOOGLE_SERVICES_JSON) !== Boolean(GOOGLE_SERVICE_INFO_PLIST)) {
  throw new Error('Set both GOOGLE_SERVICES_JSON and GOOGLE_SERVICE_INFO_PLIST, or neither.');
}

const firebase: ExpoConfig['plugins'] = GOOGLE_SERVICES_JSON
  ? [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
      '@react-native-firebase/crashlytics',
      [
        'expo-build-properties',
        {
          ios: {
            useFrameworks: 'static',
            forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics'],
          },
        },
      ],
    ]
  : [];

const config: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  scheme: 'velmorav3',
  version: release.versionName,
  platforms: ['android', 'ios', 'web'],
  orientation: 'default',
  userInterfaceStyle: 'light',
  backgroundColor: WHITE,
  icon: `${icons}/icon.png`,
  android: {
    package: 'vn.velmora.app',
    versionCode: release.buildNumber,
    adaptiveIcon: {
      foregroundImage: `${icons}/adaptive-foreground.png`,
      monochromeImage: `${icons}/adaptive-monochrome.png`,
      backgroundColor: BLUE,
    },
    // Pupils are children: nothing here may follow them from app to app.
    blockedPermissions: ['com.google.android.gms.permission.AD_ID'],
    googleServicesFile: GOOGLE_SERVICES_JSON,
  },
  ios: {
    bundleIdentifier: 'vn.velmora.app',
    buildNumber: String(release.buildNumber),
    supportsTablet: true,
    config: { usesNonExemptEncryption: false },
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
  },
  web: {
    bundler: 'metro',
    output: 'single',
    lang: 'vi',
    themeColor: BLUE,
    favicon: `${icons}/favicon.png`,
  },
  plugins: [
    [
      'expo-splash-screen',
      { image: `${icons}/splash.png`, imageWidth: 200, backgroundColor: WHITE },
    ],
    ['expo-status-bar', { style: 'dark' }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    [
      'expo-image-picker',
      {
        cameraPermission: 'Velmora cần máy ảnh để bạn chụp bài làm và quét mã QR.',
        photosPermission: 'Velmora cần ảnh của bạn để gửi kèm bài làm.',
        microphonePermission: MICROPHONE,
      },
    ],
    ['expo-audio', { microphonePermission: MICROPHONE, enableBackgroundPlayback: false }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Velmora dùng dữ liệu này để biết bạn tìm thấy ứng dụng từ đâu.' },
    ],
    './plugins/with-web-assets',
    ...firebase,
  ],
};

// The Firebase package does not know the app delegate of this Expo version and leaves its start out.
const withFirebaseStart = (base: ExpoConfig) =>
  withAppDelegate(base, delegate => {
    const start = 'FirebaseApp.configure()';
    const firstLine = /^( *)let delegate = ReactNativeDelegate\(\)$/m;
    const { contents } = delegate.modResults;
    if (contents.includes(start)) return delegate;
    if (!firstLine.test(contents)) throw new Error(`AppDelegate.swift has no place for ${start}`);
    delegate.modResults.contents = contents.replace(firstLine, `$1${start}\n$&`);
    return delegate;
  });

export default GOOGLE_SERVICES_JSON ? withFirebaseStart(config) : config;
