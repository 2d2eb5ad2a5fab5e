import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { become } from '@/platform/app-state/fake';
import { tokenWith } from '@/shared/testing/token';
import { OnlineClassRoom, OnlineScreen } from '.';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
// Runs on the native half of Reanimated.
jest.mock('react-native-reanimated-carousel', () => ({ Carousel: () => null }));

const token = tokenWith();
const lessons = (from: number) =>
  Array.from({ length: 2 }, (_, place) => ({ scheduleName: `Buổi ${from + place}` }));
const item = { classId: 'k', subjectName: 'Toán', className: 'Toán 9' };

test('a further page that never comes is asked for by hand in the end', async () => {
  const server: Record<string, unknown> = {
    'classschedule/k/0': { count: 4, listSchedule: lessons(1) },
    recentschedule: { listSchedule: [] },
  };
  const asked = playServer(server);
  await renderScreen(OnlineClassRoom, { token, params: { item } });
  const pages = () => asked.filter(line => line.includes('classschedule')).map(line => line.at(-1));
  for (const round of [1, 2, 3]) {
    await screen.findByText('Buổi 1');
    // As a list does that is shorter than the screen.
    await fireEvent(screen.getByTestId('lessons'), 'endReached');
    await waitFor(() => expect(pages()).toHaveLength(1 + 2 * round));
  }
  await screen.findByText('Buổi 1');
  await fireEvent(screen.getByTestId('lessons'), 'endReached');
  expect(pages()).toHaveLength(7);

  server['classschedule/k/1'] = { count: 4, listSchedule: lessons(3) };
  await fireEvent.press(screen.getByRole('button', { name: 'Xem thêm' }));
  expect(await screen.findByText('Buổi 3')).toBeTruthy();
});

test('a further page that fails brings the class back from its beginning', async () => {
  const server: Record<string, unknown> = {
    'classschedule/k/0': { count: 4, listSchedule: lessons(1) },
    recentschedule: { listSchedule: [] },
  };
  const asked = playServer(server);
  await renderScreen(OnlineClassRoom, { token, params: { item } });
  await screen.findByText('Buổi 1');
  const end = () => fireEvent(screen.getByTestId('lessons'), 'endReached');
  await end();
  const pages = () => asked.filter(line => line.includes('classschedule')).map(line => line.at(-1));
  await waitFor(() => expect(pages()).toEqual(['0', '1', '0']));
  expect(await screen.findByText('Buổi 2')).toBeTruthy();

  server['classschedule/k/1'] = { count: 4, listSchedule: lessons(3) };
  await end();
  expect(await screen.findByText('Buổi 3')).toBeTruthy();
  expect(screen.getByText('Buổi 1')).toBeTruthy();
});

test('whoever comes back from a lesson finds all that was shown, also on a dead line', async () => {
  const server: Record<string, unknown> = {
    'classschedule/k/0': { count: 4, listSchedule: lessons(1) },
    'classschedule/k/1': { count: 4, listSchedule: lessons(3) },
    recentschedule: { listSchedule: [{ scheduleName: 'Buổi này' }] },
  };
  const asked = playServer(server);
  await renderScreen(OnlineClassRoom, { token, params: { item } });
  await screen.findByText('Buổi 1');
  await fireEvent(screen.getByTestId('lessons'), 'endReached');
  await screen.findByText('Buổi 3');
  const comeBack = async () => {
    asked.length = 0;
    await act(async () => become('background'));
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 3_600_000);
    await act(async () => become('active'));
    clock.mockRestore();
    await waitFor(() => expect(asked.length).toBeGreaterThan(1));
  };
  const shown = () => screen.getAllByText(/^Buổi /).map(node => node.props.children);

  for (const outage of [500, { status: 0, message: 'Hệ thống bận' }]) {
    server['classschedule/k/1'] = outage;
    await comeBack();
    expect(shown()).toEqual(['Buổi này', 'Buổi 1', 'Buổi 2', 'Buổi 3', 'Buổi 4']);
  }

  server['classschedule/k/1'] = { count: 4, listSchedule: lessons(5) };
  await comeBack();
  await screen.findByText('Buổi 5');
  expect(shown()).toEqual(['Buổi này', 'Buổi 1', 'Buổi 2', 'Buổi 5', 'Buổi 6']);
});

test('whoever waits for a lesson can go in when it begins', async () => {
  const now = new Date(2026, 11, 28, 19, 59, 50).getTime();
  jest.useFakeTimers({ now });
  const at = (scheduleName: string, minutes: number) => ({
    scheduleName,
    scheduleStatus: 0,
    start_time: now / 1000 + 10 + minutes * 60,
  });
  playServer({
    'classschedule/k/0': {
      count: 3,
      listSchedule: [at('Hoãn', -60), at('Nay', 0), at('Mai', 1440)],
    },
    recentschedule: { listSchedule: [] },
  });
  await renderScreen(OnlineClassRoom, { token, params: { item } });
  const open = () =>
    ['Hoãn', 'Nay', 'Mai'].filter(name => {
      const row = within(screen.getByLabelText(name));
      return row.queryByRole('button', { name: 'Vào lớp', disabled: false });
    });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await wait(5);
  expect(open()).toEqual([]);
  await wait(10);
  expect(open()).toEqual(['Nay']);
  jest.useRealTimers();
});

test.each([
  ['no class', { count: 0, classList: [item] }, 'Giới thiệu lớp học trực tuyến'],
  ['a class without its fields', { count: 1, classList: [{ className: 'Lớp A' }] }, 'Lớp A'],
  ['an error record', { message: 'x' }, 'Có lỗi xảy ra'],
])('with %s the list says so', async (_, reply, text) => {
  playServer({ studentclass: reply });
  await renderScreen(OnlineScreen, { token, params: { statusbar: 'dark-content' } });
  expect(await screen.findByText(text)).toBeTruthy();
  expect(screen.getByText('Lớp học trực tuyến')).toBeTruthy();
});
