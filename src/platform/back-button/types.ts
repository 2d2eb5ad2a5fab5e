/** Returns false to leave the press to the listeners before it, and at last to the system. */
// biome-ignore lint/suspicious/noConfusingVoidType: most listeners take every press and say nothing.
export type BackListener = () => boolean | void;

/** The phone's own back button. */
export type BackButton = {
  /** The newest listener hears first. Returns the function that ends the subscription. */
  onBackPress(listener: BackListener): () => void;
  /** Leaves the app, as the button does on a first screen. */
  exitApp(): void;
  /** How many screens can be left one by one. A browser's own button needs to know. */
  followScreens(count: number): void;
};
