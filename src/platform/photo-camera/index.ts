import { Platform } from 'react-native';
import { stayAwake } from '../keep-awake';
import { askCamera } from './OwnCamera';
import { takeWithSystem } from './system';
import type { TakePhoto } from './types';

export { closeCamera, PhotoCameraHost } from './OwnCamera';

/** An iPhone's camera tells of the photo as it begins to close, and lets the screen sleep once it has. */
const CLOSED = 2_000;

const takeOnIphone: TakePhoto = () => takeWithSystem().finally(() => setTimeout(stayAwake, CLOSED));

/**
 * Android opens its camera as another app, and ends ours behind it when memory is short: the photo and
 * the question it answers would be gone. On iPhones it opens within the app.
 */
export const takePhoto: TakePhoto = () =>
  Platform.OS === 'android' ? askCamera().catch(takeWithSystem) : takeOnIphone();
