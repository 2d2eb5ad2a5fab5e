export type Update = {
  /** How large the download is; 0 when its publisher didn't say. */
  totalBytes: number;
};

export type Updates = {
  /** Rejects without a connection, and where updates are off. */
  checkForUpdate(): Promise<Update | null>;
  /** Reports fractions from 0 to 1. */
  downloadUpdate(onProgress: (fraction: number) => void): Promise<void>;
  /** Makes the downloaded update the one that runs after a restart. */
  installUpdate(): Promise<void>;
  disallowRestart(): void;
  allowRestart(): void;
  /** Starts the app anew with the installed update, if that is allowed. */
  restartApp(): Promise<void>;
};
