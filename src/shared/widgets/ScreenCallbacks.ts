/** What a screen wants to be told about by widgets of other screens. Nothing resets it. */
export const ScreenCallbacks = {
  /** Runs before each back step of a `HeaderMenu`. */
  updateCategory: () => {},
};
