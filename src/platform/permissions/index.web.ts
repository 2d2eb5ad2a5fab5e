import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

// A browser asks by itself when the camera or the microphone opens, and for picked files never.
const statusOf = async (permission: Permission): Promise<PermissionStatus> => {
  if (permission === 'photos') return 'granted';
  return permission !== 'tracking' && navigator.mediaDevices ? 'granted' : 'unavailable';
};

export const { checkPermission, requestPermission }: Permissions = {
  checkPermission: statusOf,
  requestPermission: statusOf,
};
