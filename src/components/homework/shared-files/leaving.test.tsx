/** Whoever leaves while something is being made finds it again, or is asked. */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { capture as mockNewFile } from '@/platform/uploads/fakeDevice';
import type { ScreenProps } from '@/shared/navigation/screen';
import { tokenWith } from '@/shared/testing/token';
import { HomeWorkShareFileByType } from './HomeWorkShareFileByType';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/recorder', () => ({
  createRecorder: () => {
    let isRunning = false;
    return {
      start: async () => {
        isRunning = true;
      },
      stop: async () => {
        const file = isRunning ? mockNewFile('speech.m4a') : undefined;
        isRunning = false;
        // A phone takes a moment to close it.
        await new Promise(resolve => setTimeout(resolve, 100));
        return file;
      },
      elapsed: () => 0,
    };
  },
}));
/** What the camera waits for before it gives a film. */
const mockClosing = jest.fn(async () => {});
const mockHandle = (ref?: Ref<object>) => {
  useImperativeHandle(ref, () => ({
    start: async () => {},
    stop: async () => {
      const film = { address: mockNewFile('film.mp4'), type: 'video/mp4' };
      await mockClosing();
      return film;
    },
  }));
};
jest.mock('@/platform/film-camera', () => ({
  FilmCamera: ({ ref }: { ref?: Ref<object> }) => {
    mockHandle(ref);
    return null;
  },
}));
jest.mock('@/platform/video', () => ({ VideoView: () => null }));
jest.mock('@/shared/permissions/media', () => ({ requirePerAndroid: async () => true }));
jest.mock('@/shared/permissions/requests', () => ({
  requestPermisionCamera: async () => true,
  checkPermissionCamera: async () => true,
}));
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  default: { View: jest.requireActual('react-native').View },
}));

const Stack = createNativeStackNavigator();

const Task = ({ navigation, route }: ScreenProps<'HomeWorkShareFile'>) => (
  <Text
    onPress={() => navigation.navigate('HomeWorkShareFileByType', route.params as never)}
    // As a message's screen is opened, which then lies over the editor.
    onLongPress={() => navigation.dispatch(StackActions.popToTop())}
  >
    Đề bài
  </Text>
);
const Homework = ({ route: { params } }: { route: { params: object } }) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="HomeWorkShareFile" component={Task as never} initialParams={params} />
    <Stack.Screen name="HomeWorkShareFileByType" component={HomeWorkShareFileByType as never} />
  </Stack.Navigator>
);
/** The task with the editor over it. */
const open = async (type: number, assignId = 'b1') => {
  playServer({});
  const params = { type, itemData: { assignId } };
  await renderScreen(Homework, { token: tokenWith(), params });
  await fireEvent.press(screen.getByText('Đề bài'));
};
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const goBack = async () => {
  await press('Quay lại');
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
};

describe.each([
  ['recording', 1, 'Ghi âm', 'Dừng ghi âm', 'Ghi âm lại'],
  ['film', 2, 'Quay', 'Dừng quay', 'Ghi lại video'],
])('a %s that runs', (_kind, type, start, stop, again) => {
  test('is kept when the session ends', async () => {
    await open(type);
    await press(start);
    await screen.findByRole('button', { name: stop });
    await screen.unmount();
    await open(type);
    await screen.findByText(again);
  });

  test('is ended by the way back, and stays', async () => {
    await open(type, 'b2');
    await press(start);
    await screen.findByRole('button', { name: stop });
    await goBack();
    await screen.findByText(again);
    await goBack();
    await waitFor(() => expect(screen.queryByText(again)).toBeNull());
  });
});

test('“Nộp bài” ends a recording that still runs', async () => {
  await open(1, 'b4');
  await press('Ghi âm');
  await screen.findByRole('button', { name: 'Dừng ghi âm' });
  await press('Nộp bài');
  await screen.findByText('Ghi âm lại');
});

test('the way back waits for a film that is being closed: iPhones lose one whose camera goes', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  mockClosing.mockReturnValueOnce(new Promise(() => {}));
  await open(2, 'b3');
  await press('Quay');
  await press('Dừng quay');
  await goBack();
  expect(screen.getByRole('button', { name: 'Quay' })).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await goBack();
  expect(screen.queryByRole('button', { name: 'Quay' })).toBeNull();
  jest.useRealTimers();
});

test('a drawing isn’t left unasked, and stays under the screen of a message', async () => {
  await open(6);
  const sheet = await screen.findByTestId('canvas');
  const touch = { nativeEvent: { locationX: 1, locationY: 9, touches: [], changedTouches: [] } };
  const touchHistory = { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: 0 };
  await fireEvent(sheet, 'responderGrant', { ...touch, touchHistory });
  jest.mocked(showAlert).mockClear();
  await fireEvent(screen.getByText('Đề bài', { includeHiddenElements: true }), 'longPress');
  expect(showAlert).not.toHaveBeenCalled();
  await goBack();
  expect(screen.getByTestId('canvas')).toBeOnTheScreen();
  const [, text, buttons] = jest.mocked(showAlert).mock.calls.at(-1) ?? [];
  expect(text).toContain('Hình vẽ chưa được lưu');
  await act(async () => buttons?.at(-1)?.onPress?.());
  expect(screen.queryByTestId('canvas')).toBeNull();
});
