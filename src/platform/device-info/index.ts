import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { DeviceType, deviceType, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceInfo } from './types';

const isIos = Platform.OS === 'ios';
const pad = Platform.OS === 'ios' && Platform.isPad;

export const {
  platformName,
  isBrowser,
  isPad,
  isTablet,
  hasMouse,
  getDeviceId,
  appVersionName,
  appBuildNumber,
  systemVersion,
}: DeviceInfo = {
  platformName: isIos ? 'ios' : 'android',
  isBrowser: false,
  isPad: pad,
  isTablet: () => pad || deviceType === DeviceType.TABLET,
  hasMouse: false,
  getDeviceId: async () => (isIos ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId()),
  appVersionName: nativeApplicationVersion ?? '',
  appBuildNumber: nativeBuildVersion ?? '',
  systemVersion: osVersion ?? '',
};
