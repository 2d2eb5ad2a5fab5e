import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library/legacy';
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked for these.
import { PermissionsAndroid, Platform } from 'react-native';
import { oneByOne } from './oneByOne';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus, Rationale } from './types';

/** Of the photos a user may give away some only. */
type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: string };

const addsOnly = Platform.OS === 'ios';

const check = {
  camera: getCameraPermissionsAsync,
  microphone: getRecordingPermissionsAsync,
  photos: () => getPermissionsAsync(false, ['photo']),
  photosAdd: () => getPermissionsAsync(addsOnly, ['photo']),
  tracking: getTrackingPermissionsAsync,
};
const request = {
  camera: requestCameraPermissionsAsync,
  microphone: requestRecordingPermissionsAsync,
  photos: () => requestPermissionsAsync(false, ['photo']),
  photosAdd: () => requestPermissionsAsync(addsOnly, ['photo']),
  tracking: requestTrackingPermissionsAsync,
};

const statusBy =
  (ask: Record<Permission, () => Promise<Answer>>) =>
  async (permission: Permission): Promise<PermissionStatus> => {
    if (permission === 'tracking' && Platform.OS !== 'ios') return 'unavailable';
    const { granted, canAskAgain, accessPrivileges } = await ask[permission]();
    if (accessPrivileges === 'limited') return 'limited';
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  };

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const READ_STORAGE = PERMISSIONS.READ_EXTERNAL_STORAGE;
const STORAGE = [PERMISSIONS.WRITE_EXTERNAL_STORAGE, READ_STORAGE];
/** From Android 13 on no app gets the storage. */
const hasStorage = () => Number(Platform.Version) < 33;

const requestOne = statusBy(request);

export const {
  checkPermission,
  requestPermission,
  requestPermissions,
  requestMicrophoneAndStorage,
  requestPhotosWith,
}: Permissions = {
  checkPermission: statusBy(check),
  requestPermission: requestOne,
  requestPermissions: oneByOne(async (permission, answers) => {
    // A second question for the same would let the user choose the photos anew.
    const known = permission === 'photosAdd' && !addsOnly ? answers.photos : undefined;
    return known ?? requestOne(permission);
  }),
  requestMicrophoneAndStorage: async () => {
    // Whoever refused the storage would be put aside before each recording.
    if (await PermissionsAndroid.check(PERMISSIONS.RECORD_AUDIO)) return true;
    const answers = await PermissionsAndroid.requestMultiple([
      ...(hasStorage() ? STORAGE : []),
      PERMISSIONS.RECORD_AUDIO,
    ]);
    return answers[PERMISSIONS.RECORD_AUDIO] === RESULTS.GRANTED;
  },
  requestPhotosWith: async rationale => {
    const photos = hasStorage() ? READ_STORAGE : PERMISSIONS.READ_MEDIA_IMAGES;
    await PermissionsAndroid.request(photos, rationale);
  },
};
