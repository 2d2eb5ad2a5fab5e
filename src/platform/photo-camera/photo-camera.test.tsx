import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { keepAwake } from '../keep-awake';
import { closeCamera, PhotoCameraHost, takePhoto } from '.';

jest.mock('expo-camera', () => require('./fakeCamera'));
jest.mock('expo-image-picker', () => require('./fakeCamera'));

/** An iPhone hears of the first reason and of the last one's end. */
const mockPhone = { isAwake: false, reasons: new Set<string>() };
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (reason: string) => {
    if (mockPhone.reasons.size === 0) mockPhone.isAwake = true;
    mockPhone.reasons.add(reason);
  },
  deactivateKeepAwake: async (reason: string) => {
    mockPhone.reasons.delete(reason);
    if (mockPhone.reasons.size === 0) mockPhone.isAwake = false;
  },
}));

const initialMetrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
};
const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>
);
const on = async (os: 'android' | 'ios') => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(<PhotoCameraHost />, { wrapper: SafeArea });
};
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

test('Android’s photo is taken within the app, which the system could end behind another', async () => {
  await on('android');
  let photo: ReturnType<typeof takePhoto> = Promise.resolve(undefined);
  await act(async () => {
    photo = takePhoto();
  });
  for (const name of ['Chụp', 'Chụp lại', 'Chụp', 'Dùng ảnh']) await press(name);
  expect(await photo).toMatchObject({ uri: 'file:///own.jpg' });

  for (const end of [() => press('Hủy'), async () => act(closeCamera)]) {
    await act(async () => {
      photo = takePhoto();
    });
    await end();
    expect(await photo).toBeUndefined();
    expect(screen.queryByRole('dialog')).toBeNull();
  }
});

test('an iPhone’s own camera opens within the app, and an exam stays awake after it', async () => {
  await on('ios');
  await keepAwake('exam');
  await keepAwake('recording');
  jest.useFakeTimers();
  expect(await takePhoto()).toMatchObject({ uri: 'file:///system.jpg' });
  // The camera lets the screen sleep as it goes, which takes a moment longer than the photo.
  setTimeout(() => Object.assign(mockPhone, { isAwake: false }), 600);
  await jest.advanceTimersByTimeAsync(5_000);
  jest.useRealTimers();
  expect(mockPhone).toEqual({ isAwake: true, reasons: new Set(['exam', 'recording']) });
});
