/*
 * Renders the exam list and the screen of one exam against a played server, and taps through them
 * as a pupil would: from an exam to its test, through the readiness checks and the rules, to the
 * player or to a result. Alerts, outside addresses, permissions and the speed measurement are
 * mocks, so the tests decide what the device answers. `beforeEach` puts the shared switch and the
 * passing answers back before each test; a test that needs a failure sets it before it calls
 * `tapTest`.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { requestPermissions } from '@/platform/permissions';
import { measureConnectionSpeed } from '@/shared/files';
import { URL_APP } from '@/shared/settings';
import { tokenWith } from '@/shared/testing/token';
import { saveUserCacheAnswerAction } from '@/store/exam-playing/slice';
import { TestStatus } from '@/store/school-exam/status';
import { ExamProblemScreen, ExamSchoolScreen } from '.';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/open-outside', () => ({ openAddress: jest.fn(async () => {}) }));
jest.mock('@/platform/permissions', () => ({
  ...jest.requireActual('@/platform/permissions'),
  requestPermissions: jest.fn(),
}));
jest.mock('@/shared/files', () => ({
  ...jest.requireActual('@/shared/files'),
  measureConnectionSpeed: jest.fn(),
}));
/**
 * Jest lifts `jest.mock` calls above the other statements and lets their factories refer to
 * outside variables only where the name starts with `mock`, so the prefix must stay.
 */
const mockSwitch = { isOpen: true };
jest.mock('@/shared/settings', () =>
  Object.defineProperty({ ...jest.requireActual('@/shared/settings') }, 'OPEN_EXAM', {
    // A getter is read at each use, so a test can flip the switch while a screen is already drawn.
    // A plain value would be fixed when the module is first loaded.
    get: () => mockSwitch.isOpen,
  }),
);
// These are read once, when the readiness checks are loaded, so they are fixed for all tests here.
// Version 14 passes the system check, which asks for at least 5 on Android.
jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  platformName: 'android',
  systemVersion: '14',
}));

const token = tokenWith();
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
/**
 * Whole Unix seconds, as the exam times are. The exam below began 60 seconds earlier and has 600
 * left, so it is under way throughout the run.
 */
const now = Math.floor(Date.now() / 1_000);
const exam = { id: 'e1', title: 'Thi thử', timeStart: now - 60, timeEnd: now + 600 };
const params = { ...exam, examId: 'e1' };
const row = { id: 't1', name: 'Toán', timeStart: now, timeEnd: now + 600, platform: ['ANDROID'] };
const info = { testId: 't1', title: 'Toán', status: 0, logId: '', timeServer: now };

/**
 * Passes every permission row: `limited` counts as allowed. `tracking` is not among the
 * permissions the checks ask for, so its value blocks nothing.
 */
const allowed = {
  tracking: 'unavailable',
  camera: 'granted',
  microphone: 'granted',
  photos: 'limited',
  photosAdd: 'granted',
} as const;

/** Opens the exam and taps its test. */
const tapTest = async (
  replies: Replies,
  before?: Parameters<typeof saveUserCacheAnswerAction>[0],
) => {
  // `replies` is spread last, so a test can replace a default such as `test/config` as well as add
  // its own.
  playServer({
    'exam/detail': { data: [row] },
    'test/config': { examId: 'e1' },
    'event?token': {},
    ...replies,
  });
  const drawn = await renderScreen(ExamProblemScreen, { token, params });
  // The store comes into being with the screen, so an earlier record can only be put in after
  // drawing. It must be there before the tap, which is what reads it, and `act` lets the screen
  // take it in first.
  if (before) await act(async () => drawn.store.dispatch(saveUserCacheAnswerAction(before)));
  await press('Toán');
  return drawn;
};

beforeEach(() => {
  // This clears recorded calls but leaves implementations as they are. What an earlier test set,
  // such as a blocked microphone or a speed of 0, would live on without the lines below.
  jest.clearAllMocks();
  mockSwitch.isOpen = true;
  jest.mocked(requestPermissions).mockResolvedValue(allowed);
  jest.mocked(measureConnectionSpeed).mockResolvedValue({ metric: 'MBps', speed: 2.5 });
});

test('an exam opens its tests, or while the app has none the web app', async () => {
  playServer({ 'exam/list': [exam] });
  const { opened } = await renderScreen(ExamSchoolScreen, { token });
  await press('Thi thử');
  expect(opened).toEqual([['ExamSchoolProblem', expect.objectContaining({ examId: 'e1' })]]);

  // The list stays drawn, so the second tap shows that the switch is read at the tap. `opened`
  // keeps its length of 1 because this tap navigates nowhere.
  mockSwitch.isOpen = false;
  await press('Thi thử');
  expect(opened).toHaveLength(1);
  // The third argument of `showAlert` is its buttons, in the order agree, cancel.
  const [agree, cancel] = jest.mocked(showAlert).mock.calls[0]?.[2] ?? [];
  // Cancel comes first: once agree has been pressed, it could no longer be shown that cancelling
  // opens nothing.
  cancel?.onPress?.();
  expect(openAddress).not.toHaveBeenCalled();
  agree?.onPress?.();
  expect(openAddress).toHaveBeenCalledWith(
    `${URL_APP}login?access_token=${token}&back=${URL_APP}school/student/exam-school/exam/e1`,
  );
});

test('a list that does not come says why', async () => {
  playServer({ 'exam/list': 500 });
  await renderScreen(ExamSchoolScreen, { token });
  expect(await screen.findByText('Error with status: 500')).toBeTruthy();
});

test('an exam whose tests came garbled does not read as one without tests', async () => {
  // The reply arrives, but without the `data` that holds the tests. It has to read as an error,
  // not as an empty list.
  playServer({ 'exam/detail': {} });
  await renderScreen(ExamProblemScreen, { token, params });
  expect(await screen.findByText('Unknown Error')).toBeTruthy();
});

test('a new attempt is on record, without answers, before the player opens', async () => {
  const attempt = { testId: 't1', logId: 'l1', idFile: 'f1' };
  // A finished record of another attempt at the same test. It has to survive the new start with
  // its answers.
  const old = { logId: 'l0', testId: 't1', userId: 'u1', timeUpdate: 1, isDone: true };
  const answers = [{ stepId: 's1', isSkip: false, studentDoRight: null, timeUpdate: 1 }];
  const { store, opened } = await tapTest(
    { 'test/info': info, 'test/start': attempt },
    { ...old, data: answers },
  );
  // The button stays disabled until every readiness check has passed, and the checks answer
  // asynchronously, so pressing at once would do nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Tiếp tục' })).toBeEnabled());
  await press('Tiếp tục');
  await press('Bắt đầu');
  await waitFor(() =>
    expect(opened).toEqual([['SchoolCorePlaying', { testId: 't1', typeApp: 'Velmora' }]]),
  );
  // The order matters here: the old record stays first and untouched, and the new one follows with
  // empty `data`, though both belong to the same test and pupil.
  expect(store.getState().examPlaying.answerCaches).toEqual([
    expect.objectContaining({ logId: 'l0', data: answers }),
    expect.objectContaining({
      logId: 'l1',
      testId: 't1',
      userId: 'u1',
      name: 'Toán',
      data: [],
      isDone: false,
      startTime: expect.any(Number),
    }),
  ]);
});

test('a refused start says why, and can be tried again', async () => {
  // This start reply has no `logId`, unlike the good one in the test before, and is expected to be
  // treated as a refusal.
  const { store, opened } = await tapTest({ 'test/info': info, 'test/start': { testId: 't1' } });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Tiếp tục' })).toBeEnabled());
  await press('Tiếp tục');
  await press('Bắt đầu');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Woops', 'Test start woops', expect.anything()),
  );
  expect(opened).toEqual([]);
  // A failed start must leave no record behind, or the device would hold an attempt that never
  // began.
  expect(store.getState().examPlaying.answerCaches).toEqual([]);
  expect(screen.getByRole('button', { name: 'Bắt đầu' })).toBeEnabled();
});

test('what fails behind the rules disturbs nobody who has gone on into the exam', async () => {
  // The placeholder gives the variable a type and a value; the promise runs its executor at once,
  // so from then on `answer` is the resolver and the test chooses when the config arrives.
  let answer = (_reply: object) => {};
  const config = new Promise<object>(resolve => {
    answer = resolve;
  });
  const doing = { ...info, status: TestStatus.Doing };
  const { opened } = await tapTest({ 'test/info': doing, 'test/config': config });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Tiếp tục' })).toBeEnabled());
  await press('Tiếp tục');
  // The first press leaves the readiness checks, the second the rules. For a test under way the
  // second button also reads continue, where a new one reads start.
  await press('Tiếp tục');
  expect(opened).toHaveLength(1);
  // The late config lacks the `examId` of the default reply. By now the player has been opened, so
  // the failure must not raise an alert over it.
  await act(async () => answer({}));
  expect(showAlert).not.toHaveBeenCalled();
});

// Each row breaks just one condition: the microphone with a good line, then a speed of 0 with all
// permissions given.
test.each([
  ['a permission', { ...allowed, microphone: 'blocked' as const }, 2.5],
  ['a line', allowed, 0],
])('without %s no exam begins', async (_missing, answers, speed) => {
  jest.mocked(requestPermissions).mockResolvedValue(answers);
  jest.mocked(measureConnectionSpeed).mockResolvedValue({ metric: 'MBps', speed });
  await tapTest({ 'test/info': info });
  expect(await screen.findByLabelText('Chưa đạt')).toBeTruthy();
  // Waits until no row is still checking. A pending check disables the button too, so without this
  // the last line could pass for the wrong reason.
  await waitFor(() => expect(screen.queryByLabelText('Đang kiểm tra')).toBeNull());
  expect(screen.getByRole('button', { name: 'Tiếp tục' })).toBeDisabled();
});

const done = 'Bài làm đã được hoàn thành!';
const handedIn = { logId: 'l1', testId: 't1', userId: 'u1', timeUpdate: 1, data: [], isDone: true };
const { Doing, Finish, NotYet, NotAnswerUser } = TestStatus;

// The first three rows vary one field each. A submitted record counts only if attempt and pupil
// both match: `l1` of `u1` is done, while an open attempt `l2`, or a record of `u2`, leads to the
// readiness checks.
test.each([
  [{ status: Doing, logId: 'l1' }, handedIn, done],
  [{ status: Doing, logId: 'l2' }, handedIn, 'Điều kiện làm bài'],
  [{ status: Doing, logId: 'l1' }, { ...handedIn, userId: 'u2' }, 'Điều kiện làm bài'],
  [{ status: NotYet }, undefined, /^Hiện tại chưa đến giờ/],
  [{ status: NotAnswerUser }, undefined, 'Học sinh không gửi đáp án'],
  [{ status: 13 }, undefined, 'Quay lại'],
])('a test of %o leads on by its state', async (state, record, words) => {
  await tapTest({ 'test/info': { ...info, ...state } }, record);
  expect(await screen.findByText(words)).toBeTruthy();
});

// The last two rows stand on either side of the edge. With `viewAnswer` 3 the details are still
// hidden when the server's time equals `timeEnd`, and appear one second later.
test.each([
  ['nothing', { viewAnswer: 0 }, false, false],
  ['the score', { viewAnswer: 1 }, true, false],
  ['all', { viewAnswer: 2 }, true, true],
  ['the score until the exam ends', { viewAnswer: 3, timeServer: exam.timeEnd }, true, false],
  ['all after the exam', { viewAnswer: 3, timeServer: exam.timeEnd + 1 }, true, true],
])('a finished test shows %s', async (_what, rule, hasScore, hasDetail) => {
  const figures = { totalQuestion: 5, totalCorrect: 4, totalScore: 8.25, durationDoing: 61 };
  await tapTest({ 'test/info': { ...info, ...figures, status: Finish, ...rule } });
  // The duration, 61 seconds as 1 minute 1 second, shows under each rule, so it tells that the
  // result is drawn. Only then does the absence of a score or of details mean anything.
  expect(await screen.findByText('1 phút 1 giây')).toBeTruthy();
  expect(screen.queryAllByText('8.25')).toHaveLength(hasScore ? 1 : 0);
  expect(screen.queryAllByText('Chi tiết')).toHaveLength(hasDetail ? 1 : 0);
});
