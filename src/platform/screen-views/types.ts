export type ScreenViewSink = (name: string) => void;

export type ScreenViews = {
  /** Never throws. */
  logScreenView(name: string): void;
  /** Sends the names elsewhere, for tests and the browser; null sends them home again. */
  setScreenViewSink(sink: ScreenViewSink | null): void;
};
