/*
 * Tests the drawer menu as a whole, with its header, rows and dialogs, through what a user sees
 * and presses. The store version, alerts and opening of addresses are mocked, while the Redux
 * store is real and can be read after a press. Each test calls open first, which saves a token,
 * starts a play server and renders the menu; press and isThere then look for buttons by their
 * accessible name.
 */
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import type { ScreenProps } from '@/shared/navigation/screen';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { tokenWith } from '@/shared/testing/token';
import { checkStoreVersion } from '@/store/app-version/api';
import { DrawerMenu } from './DrawerMenu';

// No alert is drawn; the tests read the texts and buttons from the recorded calls.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/store/app-version/api', () => ({ checkStoreVersion: jest.fn() }));
// Must return a promise, since the callers chain a catch to it.
jest.mock('@/platform/open-outside', () => ({ openAddress: jest.fn(async () => {}) }));
jest.mock('@/shared/settings', () => ({
  ...jest.requireActual('@/shared/settings'),
  ADMIN_USER_IDS: ['admin'],
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const closeDrawer = jest.fn();
/**
 * Adds the closeDrawer spy to the navigation of renderScreen, which lacks the drawer's own call.
 */
const Menu = ({ navigation }: ScreenProps) => (
  <DrawerMenu
    {...({
      navigation: { ...navigation, closeDrawer },
    } as unknown as DrawerContentComponentProps)}
  />
);

/**
 * The installed version is fixed at 1.0.0, so any other value counts as needed: 1.10.0 gives
 * isNeeded true, 1.0.0 gives false.
 */
const storeHolds = (latestVersion: string) =>
  jest.mocked(checkStoreVersion).mockResolvedValue({
    currentVersion: '1.0.0',
    latestVersion,
    isNeeded: latestVersion !== '1.0.0',
    storeUrl: 'https://store.example/velmora',
  });

/**
 * Without claims there is no token, and an empty one is saved, which makes the signed-out case.
 */
const open = async (claims?: object) => {
  const token = claims && tokenWith(claims);
  await deviceStorage.saveToken(token ?? '');
  const asked = playServer({});
  const view = await renderScreen(Menu, { token });
  return { ...view, asked };
};
beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks empties the records of calls but keeps the mocked results, so a newer version or
  // a rejection set by one test would otherwise reach the next.
  storeHolds('1.0.0');
});

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Uses queryByRole, which gives null for a missing button where getByRole would throw.
 */
const isThere = (name: string) => screen.queryByRole('button', { name }) !== null;

const school = { createBySchool: 12, codeApp: 'SCHOOL' };

// The expected titles must stand in the order of the list called some below, since filter keeps
// that order and toEqual compares it.
test.each<[who: string, claims: object | undefined, shown: string[]]>([
  ['nobody', undefined, []],
  ['a pupil who learns alone', { userId: '1' }, ['Đổi mật khẩu', 'Đổi lớp học']],
  ['a pupil of a school', school, ['Lớp học trực tuyến', 'Đổi mật khẩu']],
  [
    'a pupil of a school with every right',
    { ...school, isGodMode: 'True' },
    ['Lớp học trực tuyến', 'Đổi mật khẩu', 'Đổi lớp học'],
  ],
  [
    'an administrator',
    { ...school, userId: 'admin' },
    ['Dash Board', 'Lớp học trực tuyến', 'Đổi mật khẩu', 'Đổi lớp học'],
  ],
])('the menu of %s', async (_who, claims, shown) => {
  await open(claims);
  const some = ['Dash Board', 'Lớp học trực tuyến', 'Đổi mật khẩu', 'Đổi lớp học'];
  expect(some.filter(isThere)).toEqual(shown);
  // Signing out is offered to everybody, even with no claims.
  expect(isThere('Đăng xuất')).toBe(true);
});

test('rows close the menu and open their screen; two leave it open', async () => {
  const { opened } = await open({ ...school, userId: 'admin', email: 'a@example.com' });
  // These claims have no displayName, so the header falls back to the email.
  expect(screen.getByText('a@example.com')).toBeTruthy();
  await press('Dash Board');
  await press('Lớp học trực tuyến');
  // Checked before the next presses, as those do close the drawer.
  expect(closeDrawer).not.toHaveBeenCalled();
  await press('Cài đặt');
  await press('Đổi lớp học');
  expect(closeDrawer).toHaveBeenCalledTimes(2);
  // The status bar style differs by route: the two direct rows pass dark-content, the others take
  // theirs from the SCREENS table.
  expect(opened).toEqual([
    ['Administrator', { statusbar: 'dark-content' }],
    ['OnlineScreen', { statusbar: 'dark-content' }],
    ['SettingScreen', { statusbar: 'light-content' }],
    ['ChangeGrade', { statusbar: 'dark-content' }],
  ]);
});

test('signing out needs no network, and a no leaves everything', async () => {
  const view = await open({ userId: '1' });
  await press('Đăng xuất');
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  // The alert takes title, question and buttons, with no before yes. The empty defaults let a
  // missing call fail at the expectation and not in the destructuring.
  const [, question, [no, yes] = []] = jest.mocked(showAlert).mock.calls[0] ?? [];
  expect(question).toBe('Bạn có chắc chắn muốn đăng xuất không ?');
  no?.onPress?.();
  expect(view.store.getState().auth.isSignIn).toBe(true);
  yes?.onPress?.();
  // Needs no waiting: the local session ends within the press on yes.
  expect(view.store.getState().auth).toMatchObject({ isSignIn: false, token: '' });
  // The request waits for the device id first, so it can arrive after the session has ended.
  await waitFor(() => expect(view.asked.at(-1)).toContain('api/account/sign-out-byid'));
  expect(await deviceStorage.getToken()).toEqual({ token: '' });
});

describe('a check for updates', () => {
  const UP_TO_DATE = 'Bạn đã cập nhật';

  test('offers what the store has', async () => {
    storeHolds('1.10.0');
    await open({ userId: '1' });
    // The dot comes from the row's own check when it is drawn, before the press starts another.
    expect(await screen.findByLabelText('Có phiên bản mới')).toBeTruthy();
    await press('Kiểm tra cập nhật');
    expect(await screen.findByText('Cập nhật Velmora')).toBeTruthy();
    expect(screen.getByText(/Phiên bản mới/)).toHaveTextContent(/1\.10\.0/);
    expect(screen.queryByText(UP_TO_DATE)).toBeNull();
    await press('Cập nhật');
    expect(openAddress).toHaveBeenCalledWith('https://store.example/velmora');
    expect(screen.queryByText('Cập nhật Velmora')).toBeNull();
  });

  test('says that there is nothing newer', async () => {
    await open({ userId: '1' });
    await press('Kiểm tra cập nhật');
    expect(await screen.findByText(UP_TO_DATE)).toBeTruthy();
    await press('Đóng');
    expect(screen.queryByText(UP_TO_DATE)).toBeNull();
  });

  test('tells why it failed, and leaves nothing in the way', async () => {
    await open({ userId: '1' });
    // Set after open, so the row's first check has been made with the normal answer and the
    // rejection meets the one started by the press.
    jest.mocked(checkStoreVersion).mockRejectedValue(new Error('timeout'));
    await press('Kiểm tra cập nhật');
    await waitFor(() => expect(showAlert).toHaveBeenCalledWith('', 'timeout'));
    // Neither the spinner nor the up-to-date dialog may stay behind the alert.
    expect(screen.queryByText(/Đang kiểm tra phiên bản/)).toBeNull();
    expect(screen.queryByText(UP_TO_DATE)).toBeNull();
  });
});
