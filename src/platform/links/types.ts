/** What the deep-link service knows of a link; empty when there was none. */
export type LinkParams = Record<string, unknown>;

export type LinkListener = {
  /** A link begins to open. */
  onOpenStart(address: string): void;
  /** The service is done, with or without a link. */
  onOpenComplete(end: { error?: string; address?: string }): void;
};

export type LinkService = {
  /** May throw. */
  subscribeToLinks(listener: LinkListener): () => void;
  /** Of the link that opened the app last. */
  getLatestReferringParams(): Promise<LinkParams>;
  /** Of the link that the app was installed from. */
  getFirstReferringParams(): Promise<LinkParams>;
  openLink(address: string): void;
  /** Ends the service's own session. Never throws. */
  logOutOfLinks(): void;
};
