export type DeviceInfo = {
  /** What the services are told. They know no browsers: one counts as 'android'. */
  platformName: 'ios' | 'android';
  isBrowser: boolean;
  isPad: boolean;
  isTablet(): boolean;
  /** It neither swipes nor spreads what is small. */
  hasMouse: boolean;
  getDeviceId(): Promise<string>;
  appVersionName: string;
  appBuildNumber: string;
  systemVersion: string;
};
