/** Neither ever throws: a launch screen must not keep a pupil out. */
export type LaunchScreen = {
  /** Keeps it up past the first drawing. To be called before that, at start. */
  keepLaunchScreen(): void;
  hideLaunchScreen(): void;
};
