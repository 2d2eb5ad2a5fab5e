import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../common/testing/renderScreen';
import { QrHomeWork } from './QrHomeWork';

jest.mock('@/platform/pictures', () => ({
  pickPicture: async () => ({ uri: 'file:///code.jpg' }),
}));
jest.mock('@/platform/qr-scanner', () => ({
  QrScanner: ({ children }: { children: object }) => children,
  readQrPicture: async () => 'u1.bt1.017',
}));
jest.mock('@/shared/permissions/prompts', () => ({
  checkPermissionCamera: async (then: () => void) => then(),
}));

/** An iPhone drops a dialog for good that comes while the photo library closes, for half a second. */
test('a code in a photo is told once the photo library has gone', async () => {
  await renderScreen(QrHomeWork);
  const choose = await screen.findByRole('button', { name: 'Hình có sẵn' });
  const chosen = Date.now();
  await fireEvent.press(choose);
  await screen.findByText('Id học sinh: u1');
  expect(Date.now() - chosen).toBeGreaterThan(500);
});
