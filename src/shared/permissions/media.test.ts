import type { PermissionStatus } from '@/platform/permissions';

const mockDevice = {
  platformName: 'android',
  found: 'denied' as PermissionStatus,
  answered: 'denied' as PermissionStatus,
  together: async () => true,
  photos: jest.fn(async () => {}),
};
jest.mock('@/platform/device-info', () => ({
  get platformName() {
    return mockDevice.platformName;
  },
}));
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => mockDevice.found,
  requestPermission: async () => mockDevice.answered,
  requestMicrophoneAndStorage: () => mockDevice.together(),
  requestPhotosWith: () => mockDevice.photos(),
}));

import {
  checkAndRequestPermissionCamera as camera,
  checkAndRequestPermissionRecordAudio as microphone,
  checkAndRequestPermissionImage as photos,
  requestCameraPermission,
  requirePerAndroid,
} from './media';

const ask = { microphone, photos, camera };

test.each<[keyof typeof ask, PermissionStatus, PermissionStatus, boolean]>([
  ['microphone', 'unavailable', 'blocked', true],
  ['microphone', 'denied', 'granted', true],
  ['microphone', 'denied', 'unavailable', false],
  ['photos', 'limited', 'blocked', true],
  ['photos', 'denied', 'limited', true],
  ['photos', 'unavailable', 'blocked', false],
  ['camera', 'limited', 'limited', false],
  ['camera', 'granted', 'blocked', true],
])('%s: found %s, answered %s: %s', async (name, found, answered, allowed) => {
  Object.assign(mockDevice, { found, answered });
  expect(await ask[name]()).toBe(allowed);
});

test('only Android asks ahead, and a fault is a no', async () => {
  mockDevice.together = async () => Promise.reject(new Error('no dialog'));
  mockDevice.photos.mockRejectedValue(new Error('no dialog'));
  expect(await requirePerAndroid()).toBe(false);
  await requestCameraPermission();
  mockDevice.platformName = 'ios';
  expect(await requirePerAndroid()).toBeUndefined();
  await requestCameraPermission();
  expect(mockDevice.photos).toHaveBeenCalledTimes(1);
});
