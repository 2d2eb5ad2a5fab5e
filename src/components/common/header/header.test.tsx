/*
 * Types lesson codes into the header's sheet against a server with set replies, then checks the
 * alerts raised, the requests sent and the routes opened. `enter` walks from the closed sheet to
 * the sent code, and the tables run it with different replies. Where timing matters, a test keeps
 * a promise's resolver and answers by hand, so that a sheet or a screen can come in between.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen, userEvent } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import type { ScreenProps } from '@/shared/navigation/screen';
import { tokenWith } from '@/shared/testing/token';
import { playServer, renderScreen } from '../testing/renderScreen';
import { HomeHeader } from './HomeHeader';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/**
 * Each render of `Screen` puts its own navigation in here, so a test can push a screen from
 * outside the tree and take the focus from the one that asked.
 */
let leave = () => {};
const Screen = ({ navigation }: ScreenProps) => {
  leave = () => navigation.dispatch(StackActions.push('Screen'));
  return <HomeHeader navigation={navigation} />;
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const field = () => screen.queryByLabelText('Mã bài học');
/**
 * Keeps the second argument of each alert, its text; the title is dropped.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);

/**
 * The alert mock is cleared here because the table rows share it, and an alert of an earlier row
 * would be counted again. An empty code skips the typing, so the field is sent untouched.
 */
const enter = async (code: string, replies: Record<string, unknown>) => {
  jest.mocked(showAlert).mockClear();
  const asked = playServer(replies);
  const { opened } = await renderScreen(Screen, { token: tokenWith() });
  await press('Nhập mã bài học');
  if (code) await userEvent.type(screen.getByLabelText('Mã bài học'), code);
  await press('Vào học');
  return { asked, opened };
};

/**
 * The `configId` 'x' is what the follow-up paths end in, such as 'tests/info/x'.
 */
const names = (type: number) => ({ 'qrcode/info': { status: 1, data: { type, configId: 'x' } } });

/**
 * The body is the same for any HTTP status, so the 404 and 500 rows differ by that status alone:
 * the first is told as a wrong code, the second raises no alert here.
 */
const refused = (status: number) => new Response('{"status":0}', { status });

test.each([
  ['', {}, 'Mã code không được để trống'],
  ['sai', { 'qrcode/info': { status: 0 } }, 'Mã code không đúng bạn vui lòng nhập lại!'],
  ['sai', { 'qrcode/info': { status: '0' } }, 'Mã code không đúng bạn vui lòng nhập lại!'],
  ['sai', { 'qrcode/info': refused(404) }, 'Mã code không đúng bạn vui lòng nhập lại!'],
  ['KT9', { 'qrcode/info': refused(500) }, undefined],
  ['KT9', {}, undefined],
])('the code %j that opens nothing stays for another try', async (code, replies, text) => {
  const { opened } = await enter(code, replies);
  expect(alerts()).toEqual(text ? [text] : []);
  // The sheet is still open and holds what was typed, so the pupil needn't type it again.
  expect(field()?.props.value).toBe(code);
  expect(opened).toEqual([]);
});

test.each<[what: string, replies: object, routes: unknown[]]>([
  [
    'a test under way',
    { ...names(1), 'tests/info/x': { testId: 'x', status: 1 } },
    [['TestCorePlaying', { testId: 'x', typeApp: 'Velmora' }]],
  ],
  ['a media lesson', names(3), [['VideoLessonCore', { id: 'x', statusbar: 'light-content' }]]],
  ['nothing', names(0), []],
  ['nothing at all', { 'qrcode/info': { status: 1 } }, []],
])('a code of %s', async (_what, replies, routes) => {
  const { opened } = await enter('a/b?', replies as Record<string, unknown>);
  expect(opened).toEqual(routes);
  expect(field()).toBeNull();
  // Opening the sheet anew shows an empty field: the code that was accepted isn't kept.
  await press('Nhập mã bài học');
  expect(field()?.props.value).toBe('');
});

test('a code of an exam test opens its card, without asking for it twice', async () => {
  const info = { title: 'Bài thi môn Toán', status: 0, totalQuestion: 11 };
  const { asked } = await enter('a/b?', { ...names(2), 'exam/test/info/x': info });
  // The slash and the question mark are escaped, so 'a/b?' stays one path segment. A third entry
  // would mean that the card had asked again for the info it was given.
  expect(asked).toEqual(['GET api/qrcode/info/a%2Fb%3F', 'GET api/exam/test/info/x']);
  expect(screen.getByText('Bài thi môn Toán')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Bắt đầu' })).toBeOnTheScreen();
});

let opener: ReturnType<typeof useAskFirst> | undefined;
const Home = (props: ScreenProps) => {
  opener = useAskFirst();
  return <Screen {...props} />;
};

test('what was tapped on a slow line opens nothing over the sheet', async () => {
  await renderScreen(Home, { token: tokenWith() });
  const opened: string[] = [];
  // The `void` keeps `act` from waiting for the reply, which for a slow one would never end.
  const tap = (reply: Promise<string>) =>
    act(async () => void opener?.askFirst('test', () => reply, opened.push.bind(opened)));
  let answer = (_reply: string) => {};
  const slow = new Promise<string>(resolve => {
    answer = resolve;
  });
  await tap(slow);
  await press('Nhập mã bài học');
  await act(async () => answer('late'));
  // Opening the sheet has dropped the question: the late answer opens nothing, and `asked` is
  // empty again.
  expect([opened, opener?.asked]).toEqual([[], undefined]);
  await press('Thoát');
  // Once the sheet is closed, a new tap works as before.
  await tap(Promise.resolve('new'));
  expect(opened).toEqual(['new']);
});

test('a test whose code was entered never comes over what the pupil has begun since', async () => {
  let answer = (_reply: object) => {};
  const slow = new Promise(resolve => {
    answer = resolve;
  });
  const { opened } = await enter('KT9', { ...names(1), 'tests/info/x': slow });
  // The sheet is gone and the test's info still on its way when another screen takes the focus.
  await act(async () => leave());
  await act(async () => answer({ testId: 'x', status: 1 }));
  expect(opened).toEqual([]);
});
