import type { ReactElement } from 'react';

export type Photo = { uri: string; width: number; height: number };

/** One photo, or nothing when the user took none. Callers ask for the camera's permission before. */
export type TakePhoto = () => Promise<Photo | undefined>;

/** As if the user took none: what asked for the photo no longer shows. */
export type CloseCamera = () => void;

/** Stands once above the navigator: Android's camera opens in it. */
export type PhotoCameraHostComponent = () => ReactElement | null;
