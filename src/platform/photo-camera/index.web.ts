import { takeWithSystem } from './system';
import type { CloseCamera, PhotoCameraHostComponent, TakePhoto } from './types';

export const takePhoto: TakePhoto = takeWithSystem;
export const closeCamera: CloseCamera = () => {};
export const PhotoCameraHost: PhotoCameraHostComponent = () => null;
