export type Permission =
  | 'camera'
  | 'microphone'
  | 'photos'
  /** Adding pictures to the user's photos. Android has one permission for both. */
  | 'photosAdd'
  | 'tracking';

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

/** Android's dialog before its own question, for those who refused once. */
export type Rationale = {
  title: string;
  message: string;
  buttonNeutral?: string;
  buttonNegative?: string;
  buttonPositive: string;
};

export type Permissions = {
  checkPermission(permission: Permission): Promise<PermissionStatus>;
  requestPermission(permission: Permission): Promise<PermissionStatus>;
  /** Asks for one after the other, since systems ask one question at a time. */
  requestPermissions<Asked extends Permission>(
    permissions: readonly Asked[],
  ): Promise<Record<Asked, PermissionStatus>>;
  /** Android's question for both at once. Tells whether the microphone was granted. */
  requestMicrophoneAndStorage(): Promise<boolean>;
  /** Android's question for the photos, with an explanation where it helps. */
  requestPhotosWith(rationale: Rationale): Promise<void>;
};
