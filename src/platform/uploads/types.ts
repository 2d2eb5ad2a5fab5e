export type Upload = {
  /** Of a file on this device. */
  file: string;
  to: string;
  headers: Record<string, string>;
  /** Milliseconds. */
  timeout: number;
};

/**
 * Puts a file to where it shall lie, straight from the device: a film wouldn't fit into an old
 * phone's memory. Resolves with the HTTP status; rejects when there is none, or no file.
 */
export type PutFile = (upload: Upload) => Promise<number>;

/** Whether this file of the device is still there. The system may clear some away. */
export type HasFile = (address: string) => Promise<boolean>;
