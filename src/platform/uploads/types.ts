export type Upload = {
  /** Of a file on this device. */
  file: string;
  to: string;
  headers: Record<string, string>;
  /** Milliseconds, beside what the file's size takes on a slow line. */
  timeout: number;
};

export type Uploads = {
  /**
   * Puts a file to where it shall lie, straight from the device: a film wouldn't fit into an old
   * phone's memory. Resolves with the HTTP status; rejects when there is none, or no file.
   */
  putFile(upload: Upload): Promise<number>;
  /**
   * Takes a file of this run of the app to where neither the system nor an update clears it away. From
   * then on it has the address that this resolves with: the same one where there is no such place.
   */
  lastingAddress(address: string): Promise<string>;
  /** The address that a file of an earlier run has today, or nothing when it is gone. */
  findFile(address: string): Promise<string | undefined>;
  /** An address that shows a photo also when its file was dropped; nothing when it can't be read. */
  lookOf(address: string): Promise<string | undefined>;
  /** Nobody needs it any more. */
  dropFile(address: string): void;
};
