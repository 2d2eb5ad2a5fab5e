export type Shared =
  | 'shared'
  | 'cancelled'
  /** Nothing here shares: the text is in the clipboard, or the file among the downloads. */
  | 'kept';

export type Sharing = {
  /** Opens the system's share sheet. */
  share(what: { title: string; text: string; address?: string }): Promise<Shared>;
  /** The same for a file of this device, whose address ends with its name. iPhones only. */
  shareFile(address: string, title?: string): Promise<Shared>;
};
