/*
 * Drives `SeekBar` through its responder props with made-up touches and checks what it shows and
 * what it reports. The mocks are shared by the tests and cleared before each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SeekBar } from './SeekBar';

const seek = jest.fn();
const slide = jest.fn();
const bar = () => screen.getByRole('slider');
/**
 * The value may sit under either prop; `??` keeps a 0 that `||` would skip.
 */
const shown = () => bar().props['aria-valuenow'] ?? bar().props.accessibilityValue?.now;

/** A finger at this place; React Native counts how far it has moved by itself. */
const touch = (locationX: number, timestamp: number) => {
  // The bar is taken to begin 50 points into the page, so page and bar places differ.
  const pageX = 50 + locationX;
  const point = { pageX, pageY: 0, startPageX: pageX, startPageY: 0, previousPageX: pageX };
  const record = { ...point, touchActive: true, currentPageX: pageX, currentPageY: 0 };
  return {
    nativeEvent: { locationX, ...point, touches: [point], timestamp },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: timestamp,
      touchBank: [
        { ...record, currentTimeStamp: timestamp, previousTimeStamp: 0, previousPageY: 0 },
      ],
    },
  };
};

beforeEach(() => jest.clearAllMocks());

test('a touch goes to its place, and the bar follows the finger, not the sound', async () => {
  const draw = (position: number) => (
    <SeekBar position={position} duration={125} onSeek={seek} onSlide={slide} />
  );
  await render(draw(0));
  // 100 of the default width of 200 is 50 per cent.
  await fireEvent(bar(), 'responderGrant', touch(100, 1));
  // The sound moves on to 3 of 125 seconds while the finger is down; the bar must stay at 50.
  await screen.rerender(draw(3));
  expect(shown()).toBe(50);
  expect(seek).not.toHaveBeenCalled();
  await fireEvent(bar(), 'responderRelease', touch(100, 2));
  // Half of 125 seconds is 62.5. The grant slides once, and only the release seeks.
  expect([slide.mock.calls, seek.mock.calls]).toEqual([[[62.5]], [[62.5]]]);
  // Released, the bar follows the sound again: 3 / 125 is 2.4 per cent, rounded to 2.
  expect(shown()).toBe(2);
});

test('a sound of unknown length takes no touch', async () => {
  await render(<SeekBar position={0} duration={0} onSeek={seek} />);
  // 0 / 0 would be NaN; a length of 0 counts as 0 per cent.
  expect(shown()).toBe(0);
  expect(bar().props.onStartShouldSetResponder(touch(100, 1))).toBe(false);
});
