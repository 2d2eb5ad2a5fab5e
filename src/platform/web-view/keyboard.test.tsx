import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, View } from 'react-native';
import { WebView } from '.';

jest.mock('react-native-webview', () => {
  const { View: Page } = jest.requireActual('react-native');
  return { WebView: () => <Page testID="page" /> };
});

const tell = (name: string, screenY: number) =>
  act(async () => {
    DeviceEventEmitter.emit(name, { duration: 0, easing: 'keyboard', endCoordinates: { screenY } });
  });

test.each([
  [28, 200],
  [29, undefined],
])('on Android %d a page under a keyboard ends higher by %s', async (version, room) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  View.prototype.measureInWindow = (tellPlace: (...place: number[]) => void) =>
    tellPlace(0, 100, 360, 540);
  const roomBelow = () => screen.getByTestId('page').parent?.props.style?.[1]?.paddingBottom;
  await render(<WebView source={{ html: '' }} />);
  await tell('keyboardDidShow', 440);
  expect(roomBelow()).toBe(room);
  await tell('keyboardDidHide', 640);
  expect(roomBelow()).toBe(room && 0);
});
