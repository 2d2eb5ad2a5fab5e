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
  /** Android's question for both at once. Tells whether the microphone was granted. */
  requestMicrophoneAndStorage(): Promise<boolean>;
  /** Android's question for the photos, with an explanation where it helps. */
  requestPhotosWith(rationale: Rationale): Promise<void>;
};
