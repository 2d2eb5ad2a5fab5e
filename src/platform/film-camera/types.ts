import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Film = { address: string; type: string };

export type FilmCameraHandle = {
  /** Rejects when the camera can't film. Without effect until the last film has been fetched. */
  start(): Promise<void>;
  /**
   * Ends the film and resolves with it, or with undefined when there is none. Until then the camera
   * must stay on the screen. A camera that turns to its other side ends the film itself: it is still
   * told here.
   */
  stop(): Promise<Film | undefined>;
};

export type FilmCameraProps = {
  ref?: Ref<FilmCameraHandle>;
  /** The back by default. */
  side?: 'back' | 'front';
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Callers ask for the camera's permission before; for the microphone's it asks itself. */
export type FilmCameraComponent = (props: FilmCameraProps) => ReactElement;
