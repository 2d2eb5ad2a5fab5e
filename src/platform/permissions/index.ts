import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

/** Of the photos a user may give away some only. */
type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: string };

const check = {
  camera: getCameraPermissionsAsync,
  microphone: getRecordingPermissionsAsync,
  photos: () => getMediaLibraryPermissionsAsync(),
  tracking: getTrackingPermissionsAsync,
};
const request = {
  camera: requestCameraPermissionsAsync,
  microphone: requestRecordingPermissionsAsync,
  photos: () => requestMediaLibraryPermissionsAsync(),
  tracking: requestTrackingPermissionsAsync,
};

const statusBy =
  (ask: Record<Permission, () => Promise<Answer>>) =>
  async (permission: Permission): Promise<PermissionStatus> => {
    if (permission === 'tracking' && Platform.OS !== 'ios') return 'unavailable';
    const { granted, canAskAgain, accessPrivileges } = await ask[permission]();
    if (accessPrivileges === 'limited') return 'limited';
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  };

export const { checkPermission, requestPermission }: Permissions = {
  checkPermission: statusBy(check),
  requestPermission: statusBy(request),
};
