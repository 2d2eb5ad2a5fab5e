import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { filesOfApp, capture as newFile, updateApp } from '@/platform/uploads/fakeDevice';
import { tokenWith } from '@/shared/testing/token';
import { showToast } from '@/shared/widgets/Toast';
import { logOut, signInSuccess } from '@/store/auth/slice';
import { DocumentEditor } from './FilesEditor';
import { HomeWorkShareFileByType } from './HomeWorkShareFileByType';
import { documentTypeOf } from './kinds';
import { LinkEditor } from './LinkEditors';
import { isLink, openable } from './links';
import { EditorForm } from './parts';
import { useCapture } from './useCapture';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/shared/widgets/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');
const mockPhone = {
  platform: { ask: jest.fn(async () => true), camera: 'denied' },
  film: jest.fn(() => null),
  pick: jest.fn(),
};
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => mockPhone.platform.camera,
  requestMicrophoneAndStorage: () => mockPhone.platform.ask(),
}));
jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  platformName: 'android',
}));
jest.mock('@/platform/documents', () => ({ pickDocuments: () => mockPhone.pick() }));
jest.mock('@/platform/film-camera', () => ({ FilmCamera: () => mockPhone.film() }));
// Its animations need the phone's own half.
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  default: { View: jest.requireActual('react-native').View },
  LinearTransition: { delay: () => undefined },
}));

test.each([
  ['velmora.vn', true],
  ['HTTPS://a-b.velmora.vn/bài?x=1&y=a b', true],
  ['velmora', false],
  ['velmora.v', false],
  [' velmora.vn', false],
  ['ftp://velmora.vn', false],
])('“%s” as a link: %s', (text, accepted) => {
  expect(isLink(text)).toBe(accepted);
});

test('a link opens as a web page or not at all', () => {
  expect(openable('velmora.vn/a')).toBe('https://velmora.vn/a');
  expect(openable('http://velmora.vn')).toBe('http://velmora.vn');
  expect(openable('javascript:alert(1)')).toBe('https://javascript:alert(1)');
});

test.each([
  ['PDF', 2],
  ['doc', 3],
  ['zip', 0],
])('a document that ends in %s has code %i', (extension, code) => {
  expect(documentTypeOf(extension)).toBe(code);
});

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const addLink = async (link: string) => {
  await userEvent.type(screen.getByPlaceholderText('Nhập link url'), link);
  await press('Thêm');
};

const HANDED_IN = { status: 1, data: { status: 2 } };
const OPEN = { status: 1, data: { status: 1 } };
const EARLIER = expect.stringContaining('từ lần trước');

test.each([
  ['accepted', { status: 1 }, OPEN, 'success'],
  ['refused', { status: 0 }, OPEN, 'error'],
  ['an error page', 500, OPEN, 'error'],
  // The server has it all the same.
  ['unanswered', Promise.reject(new Error('Network request failed')), HANDED_IN, 'success'],
])('%s: the pupil is told the truth', async (_name, reply, info, told) => {
  if (reply instanceof Promise) reply.catch(() => undefined);
  const asked = playServer({ 'file-share/submit': reply, 'assignment/info': info });
  await renderScreen(() => <LinkEditor assignId="b1" />, { token: tokenWith() });
  await press('Nộp bài');
  expect(showAlert).toHaveBeenLastCalledWith('', 'Vui lòng nhập ít nhất một link');
  for (let times = 0; times < 2; times += 1) {
    await addLink('a.vn');
  }
  expect(showAlert).toHaveBeenLastCalledWith('', 'Link đã tồn tại');
  await press('Nộp bài');
  await waitFor(() =>
    expect(showToast).toHaveBeenLastCalledWith(told, 'Thông báo', expect.any(String)),
  );
  expect(asked.filter(one => one.includes('submit'))).toHaveLength(1);
});

test.each([
  ['this editor', 1],
  ['an editor left since', 2],
  ['another device', 0],
])('work is not called sent when the server has that of %s', async (_name, editors) => {
  jest.mocked(showToast).mockClear();
  const replies: Record<string, unknown> = {};
  playServer(replies);
  const open = () => renderScreen(() => <LinkEditor assignId="b1" />, { token: tokenWith() });
  await open();
  if (editors > 0) {
    await addLink('a.vn');
    await press('Nộp bài');
    await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  }
  if (editors > 1) {
    await screen.unmount();
    await open();
  }
  await addLink('b.vn');
  Object.assign(replies, { 'file-share/submit': { status: 6 }, 'assignment/info': HANDED_IN });
  await press('Nộp bài');
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('', EARLIER));
  expect(jest.mocked(showToast).mock.calls.map(([kind]) => kind)).not.toContain('success');
});

test('a link that is typed is handed in, or the pupil hears why not', async () => {
  const asked = playServer({ 'file-share/submit': { status: 1 } });
  await renderScreen(() => <LinkEditor assignId="b3" />, { token: tokenWith() });
  await addLink('a.vn');
  const box = screen.getByPlaceholderText('Nhập link url');
  await userEvent.type(box, 'velmora');
  await press('Nộp bài');
  expect(showAlert).toHaveBeenLastCalledWith('', 'Vui lòng nhập vào link hợp lệ');
  expect(asked).toEqual([]);
  await userEvent.type(box, '.vn');
  await press('Nộp bài');
  await waitFor(() => expect(asked).toHaveLength(1));
  const [, options] = jest.mocked(fetch).mock.calls.at(-1) ?? [];
  const { listFileAnswer } = JSON.parse(String(options?.body));
  expect(listFileAnswer).toEqual([
    { typeFile: 1, urlFile: 'velmora.vn' },
    { typeFile: 1, urlFile: 'a.vn' },
  ]);
});

test('whether work is in is asked as the pupil who pressed', async () => {
  let reply: (value: object) => void = () => {};
  playServer({
    'file-share/submit': new Promise(resolve => (reply = resolve)),
    'assignment/info': HANDED_IN,
  });
  const token = tokenWith({ userId: '1' });
  const { store } = await renderScreen(() => <LinkEditor assignId="b1" />, { token });
  await addLink('a.vn');
  await press('Nộp bài');
  const accessToken = tokenWith({ userId: '2' });
  await act(async () => {
    store.dispatch(logOut());
    store.dispatch(signInSuccess({ accessToken, refreshToken: '', userName: '', password: '' }));
    reply({ status: 0 });
  });
  await waitFor(() => expect(screen.queryByLabelText('Đang gửi')).toBeNull());
  const [address, options] = jest.mocked(fetch).mock.calls.at(-1) ?? [];
  expect(address).toContain('assignment/info');
  expect(options?.headers).toMatchObject({ Authorization: `Bearer ${token}` });
});

test('whoever signs in meanwhile hears nothing of it', async () => {
  jest.mocked(showToast).mockClear();
  let reply: (value: object) => void = () => {};
  playServer({ 'file-share/submit': new Promise(resolve => (reply = resolve)) });
  const { store } = await renderScreen(() => <LinkEditor assignId="b1" />, {
    token: tokenWith({ userId: '1' }),
  });
  await addLink('a.vn');
  await press('Nộp bài');
  const accessToken = tokenWith({ userId: '2' });
  await act(async () => {
    store.dispatch(signInSuccess({ accessToken, refreshToken: '', userName: '', password: '' }));
    reply({ status: 1 });
  });
  await waitFor(() => expect(screen.queryByLabelText('Đang gửi')).toBeNull());
  expect(showToast).not.toHaveBeenCalled();
});

test('the camera waits until Android’s question is answered, and opens once it may', async () => {
  const { platform, film } = mockPhone;
  let answer: (isGranted: boolean) => void = () => {};
  platform.ask.mockReturnValue(new Promise(resolve => (answer = resolve)));
  await renderScreen(HomeWorkShareFileByType, {
    token: tokenWith(),
    params: { type: 2, itemData: { assignId: 'b1' } },
  });
  expect(screen.queryByText('Chưa cấp quyền Camera')).toBeNull();
  await act(async () => answer(true));
  expect(screen.getByText('Chưa cấp quyền Camera')).toBeOnTheScreen();
  expect(film).not.toHaveBeenCalled();
  platform.camera = 'granted';
  await act(async () => become('active'));
  expect(film).toHaveBeenCalled();
});

test('a paper that comes slowly out of a cloud brings no deleted one back, and is no news elsewhere', async () => {
  const paper = (name: string) => ({ name, type: 'application/pdf', address: `file:///${name}` });
  const add = () => press('Thêm file');
  await renderScreen(() => <DocumentEditor assignId="b4" />, { token: tokenWith() });
  mockPhone.pick.mockResolvedValueOnce([paper('1.pdf')]);
  await add();
  let arrive: (papers: object[]) => void = () => {};
  mockPhone.pick.mockImplementation(() => new Promise(resolve => (arrive = resolve)));
  await add();
  await press('Xóa 1.pdf');
  const [, , buttons] = jest.mocked(showAlert).mock.calls.at(-1) ?? [];
  await act(async () => buttons?.[1]?.onPress?.());
  await act(async () => arrive([paper('2.pdf')]));
  expect(screen.getByText('2.pdf')).toBeOnTheScreen();
  expect(screen.queryByText('1.pdf')).toBeNull();

  await add();
  await screen.unmount();
  jest.mocked(showToast).mockClear();
  await act(async () => arrive([paper('3.pdf')]));
  expect(showToast).not.toHaveBeenCalled();
});

const Capture = () => {
  const { capture, keep, form } = useCapture('b1', 9);
  const draw = () => keep({ address: newFile('canvas.png'), extension: 'png', type: 'image/png' });
  return (
    <EditorForm {...form}>
      <Text onPress={() => void draw()}>{capture ? 'Hình đã vẽ' : 'Vẽ'}</Text>
    </EditorForm>
  );
};

test('a drawing that another kind of work would delete is asked for first', async () => {
  const asked = playServer({ 'file-share/submit': { status: 1 } });
  const token = tokenWith({ userId: '7' });
  await renderScreen(Capture, { token });
  await userEvent.press(screen.getByText('Vẽ'));
  await screen.findByText('Hình đã vẽ');
  await screen.unmount();

  await renderScreen(() => <LinkEditor assignId="b1" />, { token });
  await addLink('a.vn');
  for (const [place, files] of [filesOfApp(), []].entries()) {
    await press('Nộp bài');
    await waitFor(() =>
      expect(showAlert).toHaveBeenLastCalledWith('', expect.stringContaining('hình vẽ'), [
        expect.anything(),
        expect.anything(),
      ]),
    );
    expect(asked.filter(one => one.includes('submit'))).toEqual([]);
    const [, , buttons] = jest.mocked(showAlert).mock.calls.at(-1) ?? [];
    jest.mocked(showAlert).mockClear();
    await act(async () => buttons?.[place]?.onPress?.());
    await waitFor(() => expect(filesOfApp()).toEqual(files));
  }
});

test('a drawing and the words to it outlast the app and its update, until it is handed in', async () => {
  const replies: Record<string, unknown> = {};
  const asked = playServer(replies);
  const open = () => renderScreen(Capture, { token: tokenWith() });
  await open();
  await userEvent.press(screen.getByText('Vẽ'));
  const FAILED = expect.stringContaining('gửi lại');
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('', FAILED));
  await userEvent.type(screen.getByPlaceholderText('Nhập nội dung'), 'Hình 1');
  await screen.unmount();
  updateApp();

  Object.assign(replies, {
    'presign-upload': { preSignedUrl: 'https://files.vn/put', urlFile: 'https://files.vn/1.png' },
    'files.vn/put': 200,
    'file-share/submit': { status: 1 },
  });
  await open();
  await screen.findByText('Hình đã vẽ');
  expect(screen.getByDisplayValue('Hình 1')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByLabelText('Đang gửi')).toBeNull());
  await press('Nộp bài');
  await waitFor(() => expect(filesOfApp()).toEqual([]));
  expect(asked.filter(one => one.includes('files.vn/put'))).toHaveLength(1);
});
