import { takeWithSystem } from './system';
import type { PhotoCameraHostComponent, TakePhoto } from './types';

export const takePhoto: TakePhoto = takeWithSystem;
export const PhotoCameraHost: PhotoCameraHostComponent = () => null;
