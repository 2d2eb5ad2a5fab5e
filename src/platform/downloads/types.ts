export type Download = {
  address: string;
  /** The file's name on the device. Titles such as "Đề 1/2" name no folder. */
  name: string;
  /** Its MIME type. Android opens a file as what the storage calls it, unless told better. */
  type?: string;
  headers?: Record<string, string>;
  /** The user refused the storage that an old Android asks for. The download goes on where it can. */
  onRefused?: () => void;
};

/** Rejects when the download couldn't even begin. */
export type DownloadFile = (what: Download) => Promise<'saved' | 'cancelled' | 'failed'>;
