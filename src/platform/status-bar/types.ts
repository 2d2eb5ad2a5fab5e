export type StatusBarLook = {
  style: 'light-content' | 'dark-content';
  /** Ignored where the system draws the app behind the bar. */
  background?: string;
};

export type SetStatusBar = (look: StatusBarLook) => void;

/** What screens of the native stack must be told: on iPhones each of them dresses the bar itself. */
export type UseScreenBarStyle = () => 'light' | 'dark' | undefined;
