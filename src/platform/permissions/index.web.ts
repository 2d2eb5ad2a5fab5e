import { oneByOne } from './oneByOne';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus, Rationale } from './types';

// A browser asks by itself when the camera opens, and for picked files never.
const statusOf = async (permission: Permission): Promise<PermissionStatus> => {
  if (permission === 'photos' || permission === 'photosAdd') return 'granted';
  return permission !== 'tracking' && navigator.mediaDevices ? 'granted' : 'unavailable';
};

const lookUpMicrophone = async (): Promise<PermissionStatus> => {
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    const { state } = await navigator.permissions.query({ name: 'microphone' as PermissionName });
    return ({ granted: 'granted', denied: 'blocked', prompt: 'denied' } as const)[state];
  } catch {
    // Not every browser lets itself be asked.
    return 'denied';
  }
};

/** Only opening the microphone brings up the browser's question. */
const askForMicrophone = async (): Promise<PermissionStatus> => {
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    const { name } = error as DOMException;
    // A computer without one refuses nothing. Whoever records is told.
    if (name === 'NotFoundError') return 'granted';
    return name === 'NotAllowedError' ? 'blocked' : 'unavailable';
  }
};

const requestOne = async (permission: Permission) =>
  permission === 'microphone' ? askForMicrophone() : statusOf(permission);

export const {
  checkPermission,
  requestPermission,
  requestPermissions,
  requestMicrophoneAndStorage,
  requestPhotosWith,
}: Permissions = {
  checkPermission: async permission =>
    permission === 'microphone' ? lookUpMicrophone() : statusOf(permission),
  requestPermission: requestOne,
  requestPermissions: oneByOne(requestOne),
  // A missing microphone is no refusal: the recorder says so.
  requestMicrophoneAndStorage: async () => (await askForMicrophone()) !== 'blocked',
  requestPhotosWith: async () => {},
};
