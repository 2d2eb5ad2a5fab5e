import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { showAlert } from '@/platform/alert';
import { PhotoRow } from './PhotoRow';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

test('a photo that arrives while the pupil takes another away stays', async () => {
  jest.spyOn(Image, 'getSize').mockImplementation(async () => ({ width: 3, height: 4 }));
  const onChange = jest.fn();
  const row = (photos: string[]) => (
    <PhotoRow photos={photos} onChange={onChange} addPhoto={async () => undefined} />
  );
  const { rerender } = await render(row(['one', 'two']));
  await fireEvent.press(screen.getAllByRole('button', { name: 'Xóa ảnh' })[0]);
  await rerender(row(['new', 'one', 'two']));
  jest
    .mocked(showAlert)
    .mock.lastCall?.[2]?.find(({ text }) => text === 'Xóa')
    ?.onPress?.();
  expect(onChange).toHaveBeenCalledWith(['new', 'two']);
});
