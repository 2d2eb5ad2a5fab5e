import { act, screen, userEvent } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { keyValueStore } from '@/platform/key-value-store';
import { renderAdvicePage } from '@/shared/pages/renderAdvicePage';
import { tokenWith } from '@/shared/testing/token';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { playServer, type Replies, renderScreen } from '../testing/renderScreen';
import { useMockExamOpener } from './useMockExamOpener';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => ({ WebView: () => null }));

let openTest: ReturnType<typeof useMockExamOpener>['openMockExam'] = () => {};
const Screen = () => {
  const { openMockExam, mockExamModal } = useMockExamOpener();
  openTest = openMockExam;
  return mockExamModal;
};

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const pressOk = async () => {
  const ok = jest.mocked(showAlert).mock.lastCall?.[2]?.[0];
  await act(async () => ok?.onPress?.());
};
const open = async (replies: Replies, userId = 'u1', known?: object) => {
  jest.mocked(showAlert).mockClear();
  playServer(replies);
  const { opened } = await renderScreen(Screen, { token: tokenWith({ userId }) });
  await act(async () => openTest('t1', known as MockExamTestInfo));
  return opened;
};

const attempt = { idFile: 'de-1', logId: 'l1' };
const answered = { testId: 't1', ...attempt, data: [{ stepId: 's1', dataOptionId: ['2'] }] };
const NOW = Date.UTC(2026, 4, 4);

test.each<[string, string, Record<string, string>, number, object | undefined, number?]>([
  ['begins now', 'Bắt đầu', {}, NOW, undefined],
  ['goes on with its answers and its clock', 'Tiếp tục', { u1: 'l1' }, 1_000, answered],
  ['begins now after an older attempt', 'Bắt đầu', { u1: 'l0' }, NOW, undefined],
  ["begins now beside another pupil's", 'Tiếp tục', { u2: 'l1' }, NOW, undefined],
  ['goes on from now if it began in the future', 'Tiếp tục', { u1: 'l1' }, NOW, answered, 2 * NOW],
])('a test %s', async (_what, button, kept, timeBegin, dataCompetiton, start = 1_000) => {
  await keyValueStore.removeItem('@competition+t1u1');
  await keyValueStore.removeItem('Competition_t1u1');
  await keyValueStore.setItem('Competition_t1', String(start));
  for (const [pupil, logId] of Object.entries(kept)) {
    await keyValueStore.setItem(`@competition+t1${pupil}`, JSON.stringify({ ...answered, logId }));
  }
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const status = button === 'Bắt đầu' ? 0 : 1;
  const opened = await open({ 'test/info': { status }, 'test/start': attempt });
  await press(button);
  const url = expect.stringMatching(/\/t1\/config\/de-1\.json$/);
  expect(opened).toEqual([
    [
      'ExamOnlinePlaying',
      expect.objectContaining({ url, testId: 't1', ...attempt, timeBegin, dataCompetiton }),
    ],
  ]);
  expect(await keyValueStore.getItem('Competition_t1')).toBe(String(timeBegin));
  jest.restoreAllMocks();
});

test('a test begun by another pupil leaves the clock of the first one alone', async () => {
  const replies = { 'test/info': { status: 0 }, 'test/start': attempt };
  const begin = async (userId: string, now: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(now);
    const opened = await open(replies, userId);
    await press('Bắt đầu');
    await keyValueStore.setItem(`@competition+t1${userId}`, JSON.stringify(answered));
    return opened[0]?.[1];
  };
  await keyValueStore.removeItem('@competition+t1u3');
  await keyValueStore.removeItem('@competition+t1u4');
  expect(await begin('u3', NOW)).toMatchObject({ timeBegin: NOW });
  expect(await begin('u4', NOW + 60_000)).toMatchObject({ timeBegin: NOW + 60_000 });
  expect(await begin('u3', NOW + 90_000)).toMatchObject({ timeBegin: NOW });
  jest.restoreAllMocks();
});

const done = { status: 2, logId: 'l1', score: 7.5 };

test.each([
  ['Bắt đầu', { status: 0 }, done],
  ['Tiếp tục', { status: 1, logId: 'l1' }, done],
  ['Làm lại', done, { ...done, logId: 'l2', score: 9 }],
])('"%s" on an old card shows what another device has handed in since', async (name, old, news) => {
  const replies: Replies = { 'test/info': old, 'test/start': attempt };
  const opened = await open(replies);
  if (old === done) await press('Đóng');
  replies['test/info'] = news;
  await press(name);
  expect(screen.getByText(String(news.score))).toBeOnTheScreen();
  expect(opened).toEqual([]);
  // Whoever has seen the result may begin again.
  await press('Đóng');
  await press('Làm lại');
  expect(opened).toEqual([['ExamOnlinePlaying', expect.objectContaining(attempt)]]);
});

test.each([{ msg: 'x' }, { message: 'x' }])(
  'a lesson code’s error record %j is no test',
  async word => {
    await open({ 'test/info': done }, 'u1', { status: 0, ...word });
    expect(screen.getByText('7.5')).toBeOnTheScreen();
  },
);

test.each<[what: string, replies: Replies, start: boolean]>([
  ['no line', {}, false],
  ['an error record', { 'test/info': { status: 500, message: 'x' } }, false],
  ['a refusal', { 'test/info': { status: 0, msg: 'x' } }, false],
  ['a refusal in other words', { 'test/info': { status: 0, message: 'x' } }, false],
  ['an empty reply', { 'test/info': null }, false],
  ['a start that the server refuses', { 'test/info': { status: 0 }, 'test/start': {} }, true],
  ['a start without a line', { 'test/info': { status: 1 } }, true],
])('%s ends in a word and closes the card', async (_what, replies, starts) => {
  const opened = await open(replies);
  if (starts) await press(replies['test/start'] ? 'Bắt đầu' : 'Tiếp tục');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe('Có lỗi xảy ra xin vui lòng thử lại');
  await pressOk();
  expect(screen.queryByRole('button')).toBeNull();
  expect(opened).toEqual([]);
});

test('a done test shows its score first, then its figures and its answers', async () => {
  const info = { status: 2, logId: 'l1', title: 'Toán', score: 7.5, scoreByQuestion: [] };
  const opened = await open({ 'test/info': { ...info, totalQuestion: 11, totalIncorrect: 0 } });
  expect(screen.getByText('7.5')).toBeOnTheScreen();
  await press('Đóng');
  expect(screen.getByText('8')).toBeOnTheScreen();
  expect(screen.getByText('Số câu sai')).toBeOnTheScreen();
  expect(screen.queryByText('Số câu đúng')).toBeNull();
  await press('Xem đáp án');
  expect(opened).toEqual([
    ['ExamOnlineResult', expect.objectContaining({ payload: { testId: 't1', logId: 'l1' } })],
  ]);
});

test('an advice names the test and its score as texts, where it has a place for them', () => {
  const page = renderAdvicePage(
    '<b>Chào</b><p><b style="x">{{title}}</b><strong><i>Điểm</i> {{totalScore}}</strong></p>',
    'A<B $& ',
    7.5,
  );
  expect(page).toContain(
    '<b>Chào</b><p><b style="x">Chúc mừng em đã hoàn thành bài A&lt;B $&amp; </b>',
  );
  expect(page).toContain('<strong>Điểm số bài thi của em là: 7.5</strong>');
  expect(renderAdvicePage('<b>{{totalScore}}</b>', 'A', 0)).toContain('em là: 0</b>');
});
