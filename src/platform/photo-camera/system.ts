// The package serves phones and browsers alike.
import { launchCameraAsync } from 'expo-image-picker';
import type { TakePhoto } from './types';

export const takeWithSystem: TakePhoto = async () =>
  (await launchCameraAsync({ mediaTypes: 'images' })).assets?.[0];
