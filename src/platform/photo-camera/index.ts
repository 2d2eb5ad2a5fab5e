import { Platform } from 'react-native';
import { askCamera } from './OwnCamera';
import { takeWithSystem } from './system';
import type { TakePhoto } from './types';

export { closeCamera, PhotoCameraHost } from './OwnCamera';

/**
 * Android opens its camera as another app, and ends ours behind it when memory is short: the photo and
 * the question it answers would be gone. On iPhones it opens within the app.
 */
export const takePhoto: TakePhoto = () =>
  Platform.OS === 'android' ? askCamera().catch(takeWithSystem) : takeWithSystem();
