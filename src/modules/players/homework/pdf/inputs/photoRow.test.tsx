import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { showAlert } from '@/platform/alert';
import { PhotoRow } from './PhotoRow';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const onChange = jest.fn();
const unsent = {
  waiting: [],
  add: async () => undefined,
  isSending: () => false,
  sendAgain: async () => undefined,
  remove: () => undefined,
};
const row = (photos: string[], isOpen = true) => (
  <PhotoRow photos={photos} isOpen={isOpen} onChange={onChange} unsent={unsent} />
);
beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation(async () => ({ width: 3, height: 4 }));
});

test('a photo that arrives while the pupil takes another away stays', async () => {
  const { rerender } = await render(row(['old']));
  await fireEvent.press(screen.getByRole('button', { name: 'Xóa ảnh' }));
  await rerender(row(['new', 'old']));
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  buttons?.find(({ text }) => text === 'Xóa')?.onPress?.();
  expect(onChange).toHaveBeenCalledWith(['new']);
});

test('the list of sources goes with the sheet: nothing may cover the end of the time', async () => {
  const { rerender } = await render(row([]));
  await fireEvent.press(screen.getByRole('button', { name: 'Thêm ảnh' }));
  await screen.findByText('Từ thư viện');
  await rerender(row([], false));
  await waitFor(() => expect(screen.queryByText('Từ thư viện')).toBeNull());
});
