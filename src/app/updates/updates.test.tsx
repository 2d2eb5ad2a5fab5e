import { act, render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { type AlertButton, showAlert } from '@/platform/alert';
import { become } from '@/platform/app-state/fake';
import * as updates from '@/platform/updates';
import { images } from '@/shared/images';
import { CodePush } from './CodePush';
import { formatBytes } from './progress';

jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/updates', () => ({
  __esModule: true,
  ...require('@/platform/updates/index.web'),
}));
jest.mock('../store', () => ({ persistor: { flush: jest.fn(async () => {}) } }));

const service = (
  globalThis as unknown as {
    __velmora: {
      offerUpdate(totalBytes?: number): void;
      updateProgress(fraction: number): void;
      endUpdate(error?: string): void;
    };
  }
).__velmora;

const offers = () => jest.mocked(showAlert).mock.calls;
const answer = (text: string) =>
  act(async () => {
    const buttons = offers().at(-1)?.[2] as AlertButton[];
    buttons.find(button => button.text === text)?.onPress?.();
  });
const comeBackAfter = (time: number) =>
  act(async () => {
    become('background');
    await jest.advanceTimersByTimeAsync(time);
    become('active');
  });
const MINUTES = 60_000;
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  service.offerUpdate(4_194_304);
  await render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <CodePush image={images.icon_app} />
    </SafeAreaProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test.each([
  [0, '0 Bytes'],
  [Number.NaN, '0 Bytes'],
  [500, '500 Bytes'],
  [1_536, '1.5 KiB'],
  [1_048_576, '1 MiB'],
  [1_234_567_890, '1.15 GiB'],
])('%d bytes read "%s"', (count, text) => expect(formatBytes(count)).toBe(text));

test('a refused offer comes back with the next check, more than five minutes later', async () => {
  expect(offers()).toHaveLength(1);
  await answer('Cancel');
  await comeBackAfter(5 * MINUTES);
  expect(offers()).toHaveLength(1);
  await comeBackAfter(1);
  expect(offers()).toHaveLength(2);
  await comeBackAfter(6 * MINUTES);
  expect(offers()).toHaveLength(2);
});

test('the sheet tells how far the update is, and restarts the app only when told to', async () => {
  const restart = jest.spyOn(updates, 'restartApp').mockResolvedValue();
  await answer('OK');
  expect(screen.getByText('0 Bytes/0 Bytes')).toBeOnTheScreen();
  expect(screen.getByText('0%')).toBeOnTheScreen();
  await act(async () => service.updateProgress(0.123));
  expect(screen.getByText('13%')).toBeOnTheScreen();
  expect(screen.getByText('Đang cập nhật...')).toBeOnTheScreen();
  await act(async () => service.updateProgress(1));
  expect(screen.getByText('4 MiB/4 MiB')).toBeOnTheScreen();
  expect(screen.getByText('Vui lòng chờ trong giây lát...')).toBeOnTheScreen();
  await act(async () => service.endUpdate());
  expect(restart).not.toHaveBeenCalled();
  jest.useRealTimers();
  await userEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(restart).toHaveBeenCalledTimes(1);
});

test('a failed download leaves quietly and is not offered again', async () => {
  await answer('OK');
  await act(async () => service.endUpdate('broken off'));
  expect(screen.queryByText('Cập nhật')).toBeNull();
  await comeBackAfter(6 * MINUTES);
  expect(offers()).toHaveLength(1);
});

test('a download of unknown size still moves', async () => {
  await answer('Cancel');
  service.offerUpdate();
  await comeBackAfter(6 * MINUTES);
  await answer('OK');
  await act(async () => service.updateProgress(0.5));
  expect(screen.getByText('0 Bytes/0 Bytes')).toBeOnTheScreen();
  expect(screen.getByText('50%')).toBeOnTheScreen();
});
