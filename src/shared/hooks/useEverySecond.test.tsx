import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useCountdown, useEverySecond } from './useEverySecond';

const NOW = 1_800_000_000;
const drawn = jest.fn();
const ended = jest.fn();

const Left = ({ end }: { end: number }) => {
  const left = useCountdown(end, () => ended(end));
  drawn(end);
  return <Text>{left}</Text>;
};
const Clock = () => <Text>{useEverySecond()}</Text>;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

test('all cards count down by one clock, which rests when none is shown', async () => {
  const started = jest.spyOn(globalThis, 'setInterval');
  const stopped = jest.spyOn(globalThis, 'clearInterval');
  await render(
    <>
      <Left end={NOW + 2.5} />
      <Left end={NOW + 90} />
      <Clock />
    </>,
  );
  const clocks = started.mock.results.filter((_, call) => started.mock.calls[call]?.[1] === 1000);
  expect(clocks).toHaveLength(1);
  const texts = () => screen.getAllByText(/\d/).map(({ props }) => Number(props.children));
  expect(texts()).toEqual([3, 90, NOW]);

  await pass(2);
  expect(texts()).toEqual([1, 88, NOW + 2]);
  expect(ended).not.toHaveBeenCalled();
  await pass(5);
  expect(texts()).toEqual([0, 83, NOW + 7]);
  expect(ended.mock.calls).toEqual([[NOW + 2.5]]);
  // What is over isn't drawn any more.
  drawn.mockClear();
  await pass(3);
  expect(new Set(drawn.mock.calls.flat())).toEqual(new Set([NOW + 90]));

  await screen.unmount();
  expect(stopped).toHaveBeenCalledWith(clocks[0]?.value);
});

test('another end is told again', async () => {
  await render(<Left end={NOW - 5} />);
  await screen.rerender(<Left end={NOW + 1} />);
  expect(ended.mock.calls).toEqual([[NOW - 5]]);
  await pass(1);
  expect(ended.mock.calls).toEqual([[NOW - 5], [NOW + 1]]);
});
