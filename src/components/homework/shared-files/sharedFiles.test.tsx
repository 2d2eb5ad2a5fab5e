import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { tokenWith } from '@/shared/testing/token';
import { showToast } from '@/shared/widgets/Toast';
import { playServer, renderScreen } from '../../common/testing/renderScreen';
import { documentTypeOf } from './kinds';
import { LinkEditor } from './LinkEditors';
import { isLink, openable } from './links';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/shared/widgets/Toast', () => ({ showToast: jest.fn() }));
// Its animations need the phone's own half.
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  default: { View: jest.requireActual('react-native').View },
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

test.each([
  ['accepted', { status: 1 }, 'success'],
  ['refused, since another device was quicker', { status: 6 }, 'error'],
  ['an error page', 500, 'error'],
  // The server has it all the same.
  ['unanswered', Promise.reject(new Error('Network request failed')), 'success'],
])('%s: the pupil is told the truth', async (_name, reply, told) => {
  if (reply instanceof Promise) reply.catch(() => undefined);
  const asked = playServer({ 'file-share/submit': reply, 'assignment/info': HANDED_IN });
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

test('work changed after a lost reply is not called sent when the server has the earlier one', async () => {
  jest.mocked(showToast).mockClear();
  const replies: Record<string, unknown> = {};
  playServer(replies);
  await renderScreen(() => <LinkEditor assignId="b1" />, { token: tokenWith() });
  await addLink('a.vn');
  await press('Nộp bài');
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  await addLink('b.vn');
  Object.assign(replies, { 'file-share/submit': { status: 6 }, 'assignment/info': HANDED_IN });
  await press('Nộp bài');
  await waitFor(() =>
    expect(showAlert).toHaveBeenLastCalledWith('', expect.stringContaining('ở lần gửi trước')),
  );
  expect(jest.mocked(showToast).mock.calls.map(([kind]) => kind)).toEqual(['error']);
});
