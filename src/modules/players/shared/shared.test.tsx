import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { become } from '@/platform/app-state/fake';
import { createWorkerStore } from '@/store/testing/workerStore';
import { OutlineButton } from './OutlineButton';
import { useOwnSlice } from './playerHooks';
import { TimeView, type TimeViewHandle } from './TimeView';
import { useMissing } from './useMissing';
import { useServerCountdown } from './useServerCountdown';
import { PlaceContext } from './useSettled';

jest.unmock('./useSettled');
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000_000_000 });
});
afterEach(() => jest.useRealTimers());

const NOW = 1_000_000_000;
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

test('the cover of a button counts 2, 1, 0, and begins anew', async () => {
  const cover = createRef<TimeViewHandle>();
  await render(<TimeView ref={cover} />);
  const digit = () => screen.queryByText(/\d/)?.props.children;
  await act(async () => cover.current?.start());
  expect(digit()).toBe(2);
  await pass(1);
  await act(async () => cover.current?.start());
  expect(digit()).toBe(2);
  await pass(2);
  expect(digit()).toBe(0);
  await pass(1);
  expect(digit()).toBeUndefined();
});

test('a second tap never hits what has just come under the finger', async () => {
  const press = jest.fn();
  const draw = (place: string) => (
    <PlaceContext value={place}>
      <OutlineButton title="BỎ QUA" onPress={press} />
    </PlaceContext>
  );
  const tap = () => fireEvent.press(screen.getByRole('button'));
  await render(draw('câu 1'));
  await pass(0.6);
  await tap();
  expect(press).toHaveBeenCalledTimes(1);
  // The next question comes later than the button's own lock lasts.
  await pass(0.8);
  await screen.rerender(draw('câu 2'));
  await pass(0.4);
  await tap();
  expect(press).toHaveBeenCalledTimes(1);
  await pass(0.2);
  await tap();
  expect(press).toHaveBeenCalledTimes(2);
});

type HandInProps = { isTimeEnd: boolean; wait: () => Promise<boolean>; onDecided: () => void };

const HandIn = ({ isTimeEnd, wait, onDecided }: HandInProps) => {
  const { askMissing, dialog } = useMissing({ isTimeEnd, onStay: () => {} });
  const submit = () => askMissing('photos', wait).then(onDecided);
  return dialog ?? <OutlineButton title="Nộp bài" onPress={submit} />;
};

test('the end of the time leaves a pupil waiting, and moves no other button under the finger', async () => {
  let arrive: (hasAll: boolean) => void = () => {};
  const wait = () => new Promise<boolean>(resolve => (arrive = resolve));
  const onDecided = jest.fn();
  const draw = (isTimeEnd: boolean) => <HandIn {...{ isTimeEnd, wait, onDecided }} />;
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  await render(draw(false));
  for (const name of ['Nộp bài', 'Chờ xong rồi nộp']) {
    await pass(0.6);
    await press(name);
  }
  await screen.rerender(draw(true));
  expect(screen.getByText(/^Đang gửi ảnh/)).toBeOnTheScreen();
  expect(screen.queryByText('Làm tiếp')).toBeNull();
  await press('Nộp thiếu ảnh');
  expect(onDecided).not.toHaveBeenCalled();
  await act(async () => arrive(true));
  await pass(1);
  expect(onDecided).toHaveBeenCalledWith(true);
});

describe('a countdown', () => {
  const start = async (server: number) => {
    const onEnd = jest.fn();
    const times = { endTime: server + 600, serverTime: server };
    const hook = await renderHook(() => useServerCountdown({ ...times, isRunning: true, onEnd }));
    return { left: () => hook.result.current, onEnd };
  };

  test.each([
    ['right', NOW, 0],
    ['a minute and a half fast', NOW - 90, 0],
    ['ten minutes fast', NOW - 600, 0],
    ['a year slow', NOW + 31_536_000, 0],
    ['set back meanwhile', NOW, 300],
  ])('counts the time away from the app on a phone whose clock is %s', async (...row) => {
    const [, server, setBack] = row;
    const { left, onEnd } = await start(server);
    expect(left()).toBe(600);
    await act(async () => become('background'));
    // No stopwatch runs while a phone sleeps; whoever sets the clock keeps it awake.
    if (setBack) await pass(120);
    else jest.setSystemTime(Date.now() + 120_000);
    jest.setSystemTime(Date.now() - setBack * 1000);
    await act(async () => become('active'));
    expect(left()).toBe(480);
    await pass(481);
    expect(left()).toBe(0);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  test.each([1, 1.02, 1.2])('ends a tick after zero where each tick takes %d s', async tick => {
    const watch = performance.now.bind(performance);
    const slowTicks = jest.spyOn(performance, 'now').mockImplementation(() => watch() * tick);
    const { left, onEnd } = await start(NOW);
    await pass(Math.floor(300 / tick));
    expect(Math.abs(left() - 300)).toBeLessThan(2);
    await pass(Math.floor(300 / tick) - 1);
    expect(onEnd).not.toHaveBeenCalled();
    await pass(3);
    expect(onEnd).toHaveBeenCalledTimes(1);
    slowTicks.mockRestore();
  });
});

const Player = () => {
  useOwnSlice('practice', () => ({ type: 'reset' }));
  return null;
};

test('a player that closes late leaves the next one its question', async () => {
  const { store, types } = createWorkerStore(
    (state: object = {}) => state,
    function* nothing() {},
  );
  const shown = (...keys: string[]) => (
    <Provider store={store}>
      {keys.map(key => (
        <Player key={key} />
      ))}
    </Provider>
  );
  const resets = () => types.filter(type => type === 'reset').length;
  const { rerender } = await render(shown('old'));
  expect(resets()).toBe(0);
  await rerender(shown('old', 'new'));
  expect(resets()).toBe(1);
  await rerender(shown('new'));
  expect(resets()).toBe(1);
  await rerender(shown());
  expect(resets()).toBe(2);
});
