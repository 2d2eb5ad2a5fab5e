import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TypeApp } from '@/shared/constants/playerEnums';
import { TestHeader } from './TestHeader';

jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');

const NOW = 1_800_000_000;
const onEndTime = jest.fn();

const header = (currentQuestion: object | null) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, right: 0, bottom: 0, left: 0 },
    }}
  >
    <TestHeader
      typeApp={TypeApp.Velmora}
      goBack={jest.fn()}
      loading={false}
      confirmPress={jest.fn()}
      currentQuestion={currentQuestion}
      onEndTime={onEndTime}
    />
  </SafeAreaProvider>
);

const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
const left = () => screen.getByRole('timer').props.children;

/** Whatever the device says, the server's clock reads NOW. */
const open = async (deviceAhead: number, seconds: number) => {
  jest.setSystemTime((NOW + deviceAhead) * 1000);
  await render(header({ serverTime: NOW, endTimeByTest: NOW + seconds }));
};

beforeEach(() => {
  jest.useFakeTimers();
  onEndTime.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([0, 600, -86_400])('a clock that is %i s ahead ends no test early', async ahead => {
  await open(ahead, 300);
  await pass(10);
  expect(left()).toBe('04:50');
  await act(async () => become('background'));
  jest.setSystemTime((NOW + ahead + 70) * 1000);
  await act(async () => become('active'));
  expect(left()).toBe('03:50');
  expect(onEndTime).not.toHaveBeenCalled();
});

test('the time runs on without a question, and ends one tick after 00:00', async () => {
  await open(0, 3);
  await screen.rerender(header(null));
  await pass(3);
  expect([left(), onEndTime.mock.calls.length]).toEqual(['00:00', 0]);
  await pass(5);
  expect(onEndTime).toHaveBeenCalledTimes(1);
});
