export type StatusBarLook = {
  style: 'light-content' | 'dark-content';
  /** Ignored where the system draws the app behind the bar. */
  background?: string;
};

export type SetStatusBar = (look: StatusBarLook) => void;
