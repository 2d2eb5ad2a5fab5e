import { relative } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  withAppDelegate,
  withEntitlementsPlist,
  withPodfile,
  withSettingsGradle,
} from 'expo/config-plugins';
import release from './src/platform/device-info/release.json';

const BLUE = '#2B4182';
const WHITE = '#ffffff';
const icons = './src/asserts/appIcon';
// Several packages write the same entries: they must not depend on which comes last.
const CAMERA = 'Velmora cần máy ảnh để bạn chụp, quay bài làm và quét mã QR.';
const MICROPHONE = 'Velmora cần micro để nghe và chấm phần nói của bạn.';
const PHOTOS = 'Velmora cần mở thư viện ảnh để bạn chọn ảnh gửi kèm bài làm.';

// Services that need an account are on only when their settings are given (docs/devices.md).
// react-native.config.js leaves out the native half of the others.
const {
  GOOGLE_SERVICES_JSON,
  GOOGLE_SERVICE_INFO_PLIST,
  EXPO_PUBLIC_BRANCH_KEY: LINK_KEY,
  EXPO_PUBLIC_LINK_DOMAIN: LINK_DOMAIN,
  EXPO_PUBLIC_WEB_CLIENT_ID,
  EXPO_PUBLIC_IOS_CLIENT_ID,
  EXPO_PUBLIC_APPLE_SIGN_IN,
  EXPO_PUBLIC_URL_APP = 'http://localhost:4010/web/',
  UPDATES_URL,
  UPDATES_CERTIFICATE,
  UPDATE_BYTES,
} = process.env;

const together = (settings: Record<string, string | undefined>) => {
  if (new Set(Object.values(settings).map(Boolean)).size > 1) {
    throw new Error(`Set all of ${Object.keys(settings).join(', ')}, or none.`);
  }
};
together({ GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST });
together({ EXPO_PUBLIC_WEB_CLIENT_ID, EXPO_PUBLIC_IOS_CLIENT_ID });
together({ EXPO_PUBLIC_BRANCH_KEY: LINK_KEY, EXPO_PUBLIC_LINK_DOMAIN: LINK_DOMAIN });
// An update is code: without a signature whoever holds the address could run theirs in the app.
together({ UPDATES_URL, UPDATES_CERTIFICATE });

const firebase: ExpoConfig['plugins'] = GOOGLE_SERVICES_JSON
  ? [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
      '@react-native-firebase/crashlytics',
      '@react-native-firebase/messaging',
    ]
  : [];

const build: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    {
      // The PDF view finds these by name, which release builds would shorten.
      android: { extraProguardRules: '-keep class io.legere.pdfiumandroid.** { *; }' },
      ios: GOOGLE_SERVICES_JSON
        ? {
            useFrameworks: 'static',
            forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'],
          }
        : undefined,
    },
  ],
];

const links: ExpoConfig['plugins'] = LINK_KEY
  ? [
      [
        '@config-plugins/react-native-branch',
        { apiKey: LINK_KEY, iosUniversalLinkDomains: [LINK_DOMAIN] },
      ],
      './plugins/with-shared-links',
    ]
  : [];

// Google's page comes back to the app by the client's own name, turned round.
const google: ExpoConfig['plugins'] = EXPO_PUBLIC_IOS_CLIENT_ID
  ? [
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: EXPO_PUBLIC_IOS_CLIENT_ID.split('.').reverse().join('.') },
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
  runtimeVersion: { policy: 'appVersion' },
  updates: UPDATES_URL
    ? {
        url: UPDATES_URL,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: relative('.', UPDATES_CERTIFICATE ?? ''),
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  extra: { updateBytes: Number(UPDATE_BYTES) || 0 },
  icon: `${icons}/icon.png`,
  android: {
    package: 'vn.velmora.app',
    versionCode: release.buildNumber,
    adaptiveIcon: {
      foregroundImage: `${icons}/adaptive-foreground.png`,
      monochromeImage: `${icons}/adaptive-monochrome.png`,
      backgroundColor: BLUE,
    },
    blockedPermissions: [
      // Pupils are children: nothing here may follow them from app to app.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      // Expo's own template asks for it.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    // It would hold the session, and answers that an old copy must not bring back over newer ones.
    allowBackup: false,
    googleServicesFile: GOOGLE_SERVICES_JSON,
    intentFilters: LINK_DOMAIN
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: LINK_DOMAIN }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : undefined,
  },
  ios: {
    bundleIdentifier: 'vn.velmora.app',
    buildNumber: String(release.buildNumber),
    supportsTablet: true,
    // Layouts keep the size of the start, and only a whole screen can be held upright.
    requireFullScreen: true,
    config: { usesNonExemptEncryption: false },
    // Else the app says that it speaks English, while it asks for permissions in Vietnamese.
    infoPlist: { CFBundleDevelopmentRegion: 'vi', CFBundleLocalizations: ['vi'] },
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
    associatedDomains: LINK_DOMAIN ? [`applinks:${LINK_DOMAIN}`] : undefined,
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
        cameraPermission: CAMERA,
        photosPermission: PHOTOS,
        microphonePermission: MICROPHONE,
      },
    ],
    ['expo-camera', { cameraPermission: CAMERA, microphonePermission: MICROPHONE }],
    [
      'expo-media-library',
      {
        photosPermission: PHOTOS,
        savePhotosPermission: 'Velmora cần quyền này để lưu ảnh và mã QR vào thư viện của bạn.',
        // Else the app could also read films and music.
        granularPermissions: ['photo'],
      },
    ],
    ['expo-audio', { microphonePermission: MICROPHONE, enableBackgroundPlayback: false }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Velmora dùng dữ liệu này để biết bạn tìm thấy ứng dụng từ đâu.' },
    ],
    './plugins/with-web-assets',
    './plugins/with-android-intents',
    './plugins/with-live-connections',
    './plugins/with-upright-windows',
    './plugins/with-own-colours',
    ['./plugins/with-own-pages', { origin: EXPO_PUBLIC_URL_APP }],
    [
      'expo-notifications',
      {
        icon: `${icons}/notification.png`,
        color: BLUE,
        enableRemoteNotifications: Boolean(GOOGLE_SERVICES_JSON),
      },
    ],
    ...firebase,
    ...build,
    ...links,
    ...google,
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

// The link service starts itself with the app, and react-native.config.js can't leave an Expo module
// out.
const withoutLinks = (base: ExpoConfig) => {
  const name = '@config-plugins/react-native-branch';
  const change = (contents: string, place: string, changed: string) => {
    if (contents.includes(changed)) return contents;
    if (!contents.includes(place)) throw new Error(`The native project has no ${place}`);
    return contents.replace(place, changed);
  };
  const android = withSettingsGradle(base, gradle => {
    const place = 'expoAutolinking.useExpoModules()';
    const changed = `expoAutolinking.exclude = ['${name}']\n${place}`;
    gradle.modResults.contents = change(gradle.modResults.contents, place, changed);
    return gradle;
  });
  return withPodfile(android, podfile => {
    const place = 'use_expo_modules!';
    const changed = `${place}(exclude: ['${name}'])`;
    podfile.modResults.contents = change(podfile.modResults.contents, place, changed);
    return podfile;
  });
};

// Expo asks for this right as soon as the package is there, and Apple signs no app that asks for
// more than its identifier may.
const withoutAppleSignIn = (base: ExpoConfig) =>
  withEntitlementsPlist(base, plist => {
    delete plist.modResults['com.apple.developer.applesignin'];
    return plist;
  });

const withServices = GOOGLE_SERVICES_JSON ? withFirebaseStart(config) : config;
const withSignIn = EXPO_PUBLIC_APPLE_SIGN_IN ? withServices : withoutAppleSignIn(withServices);
export default LINK_KEY ? withSignIn : withoutLinks(withSignIn);
