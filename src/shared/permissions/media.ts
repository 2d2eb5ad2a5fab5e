import { platformName } from '@/platform/device-info';
import {
  checkPermission,
  type Permission,
  type PermissionStatus,
  requestMicrophoneAndStorage,
  requestPermission,
  requestPhotosWith,
} from '@/platform/permissions';

/** Callers show their own text when the answer is no. */
const checkAndRequest =
  (permission: Permission, found: PermissionStatus[], answered: PermissionStatus[] = ['granted']) =>
  async (): Promise<boolean> => {
    try {
      if (found.includes(await checkPermission(permission))) return true;
      return answered.includes(await requestPermission(permission));
    } catch {
      return false;
    }
  };

/** Also true without a microphone: the recorder then says that it can't start. */
export const checkAndRequestPermissionRecordAudio = checkAndRequest('microphone', [
  'granted',
  'unavailable',
]);

/** Some photos are enough. */
export const checkAndRequestPermissionImage = checkAndRequest(
  'photos',
  ['granted', 'limited'],
  ['granted', 'limited'],
);

export const checkAndRequestPermissionCamera = checkAndRequest('camera', ['granted']);

/** Android's question before a recording; undefined elsewhere. */
export const requirePerAndroid = async (): Promise<boolean | undefined> => {
  if (platformName !== 'android') return undefined;
  return requestMicrophoneAndStorage().catch(() => false);
};

/** Android's question before the camera. Callers go on whatever the answer. */
export const requestCameraPermission = async (): Promise<void> => {
  if (platformName !== 'android') return;
  await requestPhotosWith({
    title: 'Velmora kids Camera Permission',
    message: 'Velmora kids needs access to your camera so you can take awesome pictures.',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  }).catch(() => undefined);
};
