export type OpenOutside = {
  /** Opens an address in the browser, or in the app that it belongs to. Rejects when no app takes it. */
  openAddress(address: string): Promise<void>;
  /** This app's page of the system settings. */
  openAppSettings(): Promise<void>;
};
