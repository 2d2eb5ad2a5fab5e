import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

type Answer = { granted: boolean; canAskAgain: boolean };

const check = { camera: getCameraPermissionsAsync, tracking: getTrackingPermissionsAsync };
const request = {
  camera: requestCameraPermissionsAsync,
  tracking: requestTrackingPermissionsAsync,
};

const statusBy =
  (ask: Record<Permission, () => Promise<Answer>>) =>
  async (permission: Permission): Promise<PermissionStatus> => {
    if (permission === 'tracking' && Platform.OS !== 'ios') return 'unavailable';
    const { granted, canAskAgain } = await ask[permission]();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  };

export const { checkPermission, requestPermission }: Permissions = {
  checkPermission: statusBy(check),
  requestPermission: statusBy(request),
};
