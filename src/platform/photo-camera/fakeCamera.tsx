import { type Ref, useEffect, useImperativeHandle } from 'react';
import { Platform } from 'react-native';

/** What `expo-image-picker` opens. An old Android phone ends the app behind it: nobody hears of the photo. */
export const launchCameraAsync = () =>
  Platform.OS === 'android'
    ? new Promise(() => {})
    : Promise.resolve({ assets: [{ uri: 'file:///system.jpg', width: 3, height: 4 }] });

type Props = { ref?: Ref<object>; onCameraReady?: () => void };

/** Stands in for the one of `expo-camera`, which the app shows itself. */
export const CameraView = ({ ref, onCameraReady }: Props) => {
  useImperativeHandle(ref, () => ({
    takePictureAsync: async () => ({ uri: 'file:///own.jpg', width: 3, height: 4 }),
  }));
  useEffect(() => onCameraReady?.(), [onCameraReady]);
  return null;
};
