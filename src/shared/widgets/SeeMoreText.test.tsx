/*
 * Checks when `SeeMoreText` offers its link. Tests have no real layout, so the heights are sent by
 * hand, first the folded one, then the whole.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { SeeMoreText } from './SeeMoreText';

const about = 'Kỳ thi kéo dài 75 phút';
const drawings = () => screen.getAllByText(about, { includeHiddenElements: true });

/** Both drawings of the text tell their height: the seen one, and the whole one behind it. */
const layOut = async (...heights: number[]) => {
  for (const [place, height] of heights.entries()) {
    const text = drawings()[place];
    if (text) await fireEvent(text, 'layout', { nativeEvent: { layout: { height } } });
  }
};
/**
 * Finds the seen text alone: the measuring copy is hidden, and this query skips hidden elements.
 */
const lines = () => screen.getByText(about).props.numberOfLines;

test('only a text with more lines can be opened, and folded again', async () => {
  await render(<SeeMoreText numberOfLines={5}>{about}</SeeMoreText>);
  // 100.4 is within the one point allowed for rounding, so no link appears.
  await layOut(100, 100.4);
  expect(screen.queryByRole('button')).toBeNull();

  // 160 is more than 100 + 1, so the text counts as long.
  await layOut(100, 160);
  await userEvent.press(screen.getByRole('button', { name: 'Xem thêm' }));
  expect(lines()).not.toBe(5);
  await userEvent.press(screen.getByRole('button', { name: 'Rút gọn' }));
  expect(lines()).toBe(5);
});
