import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { tokenWith } from '@/shared/testing/token';
import { GradesScreen } from './GradesScreen';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const claims = { userId: 'u1', GradeId: 'C7' };
const cell = (name: string) => screen.getByRole('radio', { name });
const button = () => screen.getByRole('button', { name: 'CẬP NHẬT' });

const open = async (params?: object) => {
  const token = tokenWith(claims);
  await deviceStorage.saveToken(token);
  const { store } = await renderScreen(GradesScreen, { token, params });
  return store;
};

test('a grade is chosen, refused, and sent again', async () => {
  const server: Record<string, unknown> = { 'profile/grade': { status: 500 } };
  const asked = playServer(server);
  const store = await open();
  expect(screen.getByText('Lớp học hiện tại C7')).toBeTruthy();
  expect(button()).toBeDisabled();
  await userEvent.press(cell('Lớp 7'));
  expect(button()).toBeDisabled();
  await userEvent.press(cell('Lớp 10'));
  await userEvent.press(cell('Lớp 7'));
  await userEvent.press(button());
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Woops', 'Error update grade'));
  expect(cell('Lớp 10')).toBeChecked();

  const access_token = tokenWith({ ...claims, GradeId: 'C10' });
  server['profile/grade'] = { status: 200, access_token };
  await userEvent.press(button());
  await waitFor(() => expect(store.getState().auth.token).toBe(access_token));
  expect(screen.getByText('Lớp học hiện tại C10')).toBeTruthy();
  expect(asked).toEqual(Array(2).fill('PUT api/account/profile/grade?gradeId=C10'));
});

test.each([
  ['modal', 0],
  [undefined, 1],
])('opened as %s it has %i ways back', async (type, count) => {
  await open({ type });
  expect(screen.queryAllByRole('button', { name: 'Quay lại' })).toHaveLength(count);
});
