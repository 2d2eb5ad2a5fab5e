/*
 * Checks the overlay side of `ScreenGuard`: a failing card leaves the screens beneath it alone, is
 * reported once, and is drawn again after the pause.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setCrashSink } from '@/platform/crash-reporting';
import { ScreenGuard } from './ScreenGuard';

/**
 * React can't draw a plain object as a child, so `Card` throws until the test puts text here.
 */
let title: unknown = { vi: 'Đề 7' };
const Card = () => <Text>{title as string}</Text>;

test('a card over the screens that fails is gone, reported, and there for the next time', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const reported = jest.fn();
  setCrashSink(reported);
  await render(
    <>
      <Text>Trang chủ</Text>
      <ScreenGuard name="Link" isOverlay>
        <Card />
      </ScreenGuard>
    </>,
  );
  expect(screen.getByText('Trang chủ')).toBeOnTheScreen();
  expect(reported).toHaveBeenCalledTimes(1);
  title = 'Đề 7';
  // Matches `PAUSE` in ScreenGuard.tsx; a longer pause there needs a longer step here.
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.getByText('Đề 7')).toBeOnTheScreen();
});
