import { renderHook } from '@testing-library/react-native';
import { become } from '@/platform/app-state/fake';
import { useTrackingPermission } from './useTrackingPermission';

const mockDevice = { platformName: 'ios', status: 'denied', asked: 0 };
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
jest.mock('@/platform/device-info', () => ({
  get platformName() {
    return mockDevice.platformName;
  },
}));
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => mockDevice.status,
  requestPermission: async () => {
    mockDevice.asked += 1;
    return mockDevice.status;
  },
}));

const settle = () => new Promise(resolve => setImmediate(resolve));

test('iOS asks at the start, and at each return until there is an answer', async () => {
  await renderHook(useTrackingPermission);
  await settle();
  const atStart = mockDevice.asked;
  expect(atStart).toBeGreaterThan(0);
  become('active');
  await settle();
  expect(mockDevice.asked).toBe(atStart + 1);
  mockDevice.status = 'blocked';
  become('active');
  await settle();
  expect(mockDevice.asked).toBe(atStart + 1);
});

test('Android never asks', async () => {
  Object.assign(mockDevice, { platformName: 'android', status: 'denied', asked: 0 });
  await renderHook(useTrackingPermission);
  become('active');
  await settle();
  expect(mockDevice.asked).toBe(0);
});
