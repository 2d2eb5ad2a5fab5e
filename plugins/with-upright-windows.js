const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android 16 heeds no orientation on tablets without it. */
const HEEDED = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/**
 * Every window of the Android app begins upright. The scripts' own lock comes too late for the first
 * one, and never for a second: the system makes one when the font size changes, or after a push
 * message has loaded the scripts without any.
 */
module.exports = config =>
  withAndroidManifest(config, mod => {
    const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    getMainActivityOrThrow(mod.modResults).$['android:screenOrientation'] = 'portrait';
    getMainApplicationOrThrow(mod.modResults).property = [
      { $: { 'android:name': HEEDED, 'android:value': 'true' } },
    ];
    return mod;
  });
