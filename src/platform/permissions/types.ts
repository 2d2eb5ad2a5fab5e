export type Permission = 'camera' | 'microphone' | 'photos' | 'tracking';

export type PermissionStatus =
  | 'granted'
  /** Not on this device. */
  | 'unavailable'
  /** Not granted yet, but the user may be asked. */
  | 'denied'
  /** Granted in part. */
  | 'limited'
  /** Refused for good: only the system settings can change it. */
  | 'blocked';

export type Permissions = {
  checkPermission(permission: Permission): Promise<PermissionStatus>;
  requestPermission(permission: Permission): Promise<PermissionStatus>;
};
