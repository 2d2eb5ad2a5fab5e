import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

// A browser asks by itself when the camera opens.
const statusOf = async (permission: Permission): Promise<PermissionStatus> =>
  permission === 'camera' && navigator.mediaDevices ? 'granted' : 'unavailable';

export const { checkPermission, requestPermission }: Permissions = {
  checkPermission: statusOf,
  requestPermission: statusOf,
};
