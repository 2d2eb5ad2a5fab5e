/*
 * Tests both result screens against a played server, and the conversion of answers and durations
 * directly. The screens are opened through open, which sets up the server before rendering, and
 * alerts are a mock whose buttons the tests press themselves. A later playServer call changes what
 * the following requests get. beforeEach restores the globals that single tests alter.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { TypePermissionViewResult } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { tokenWith } from '@/shared/testing/token';
import { decryptAnswers } from '@/store/answers/answerCipher';
import { addPdfAnswerCached } from '@/store/pdf-answers/slice';
import type { AssignmentResult, ResultQuestion } from '@/store/school-online/types';
import { answerLines } from './answers';
import { toTime } from './figures';
import { SchoolResultPDF } from './SchoolResultPDF';
import { SchoolResultPDF2025 } from './SchoolResultPDF2025';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Shows the content of the code as text, so that a test can read it. Jest lifts this call above
// the imports, hence the require inside.
jest.mock('@/shared/widgets/QrCode', () => ({
  QrCode: ({ value }: { value?: string }) => {
    const { Text } = require('react-native');
    return <Text testID="code">{value}</Text>;
  },
}));
const alerts = jest.mocked(showAlert);

/**
 * A typed answer that is fully right. Tests spread it and override only what matters to them.
 */
const question: ResultQuestion = {
  stepIndex: 0,
  typeAnswer: 5,
  userOptionText: ['60'],
  rightAnswer: true,
  percentRight: 100,
  score: 2,
  maxScore: 2,
  status: 1,
};
/**
 * There are no files in it, so no document is mounted in these tests.
 */
const report: AssignmentResult = {
  name: 'Đề ôn tập',
  totalQuestion: 4,
  totalCorrect: 3,
  totalIncorrect: 1,
  totalScore: 7.25,
  accuracy: 87.5,
  speed: 0.26,
  duration: 3_725,
  assignmentType: 0,
  listFile: [],
  data: [{ dataStandard: question }],
};
const marked = { status: 1, data: report };
const WAITING = 'Bài làm đang đợi chấm điểm';

// Without this the permission set by one test would decide what the next one sees.
beforeEach(() => {
  jest.clearAllMocks();
  Globals.updateListHomework = jest.fn();
  Globals.permissionViewResult = TypePermissionViewResult.view;
});

const open = (result: typeof SchoolResultPDF | typeof SchoolResultPDF2025, replies: Replies) => {
  playServer(replies);
  const params = { assignId: 'a1', title: 'Đề ôn tập' };
  return renderScreen(result, { token: tokenWith({ userId: '17' }), params });
};
/**
 * Presses a button of the latest alert by its label. If there is no such button nothing happens,
 * and the expectation that follows has to notice it.
 */
const answerAlert = (label: string) =>
  act(async () => alerts.mock.lastCall?.[2]?.find(({ text }) => text === label)?.onPress?.());
const lastAlert = () => alerts.mock.lastCall?.[1];
/**
 * For replies with a status other than success. The body of a Response can be read only once, so
 * each opening of a screen needs a new one.
 */
const replying = (status: number, body: object) => ({
  '/detail/': new Response(JSON.stringify(body), { status }),
});

// Wording alone doesn't make a reply a waiting one: the third case carries the waiting message but
// comes with status 500, and must be told as a failure.
test.each([
  ['no connection', {}],
  ['an error page', { '/detail/': 500 }],
  ['an error that words itself as waiting', replying(500, { status: 0, message: WAITING })],
  ['another refusal', replying(400, { status: 3 })],
  ['a reply without its result', { '/detail/': { status: 1 } }],
])('%s is told, and the result can be loaded again', async (_, replies: Replies) => {
  await open(SchoolResultPDF2025, replies);
  await waitFor(() => expect(lastAlert()).toMatch(/^Không tải được kết quả/));
  // Replaced before the button is pressed, so that the second load succeeds.
  playServer({ '/detail/': marked });
  await answerAlert('Tải lại');
  expect(await screen.findByText('7.25')).toBeOnTheScreen();
});

// The last case comes with a complete report and still has to lead back.
test.each([{ status: 4 }, { status: 0 }, { status: 1, message: WAITING, data: report }])(
  'work that waits for its marks leads back to the list: %j',
  async reply => {
    const { opened } = await open(SchoolResultPDF, { '/detail/': reply });
    await waitFor(() => expect(lastAlert()).toBe('Bài thi đang chờ được chấm điểm!!'));
    await answerAlert('Đồng ý');
    expect(opened).toEqual([['GO_BACK']]);
    // One of the two updates comes from the button of the alert.
    expect(Globals.updateListHomework).toHaveBeenCalledTimes(2);
  },
);

// The same refusals go to both screens: one words the waiting in its page without an alert, the
// other alerts.
test.each([
  { status: 4 },
  { status: 0 },
  { status: 'Chờ chấm điểm tự luận' },
  { status: 1, message: WAITING },
  { message: WAITING },
])('a refusal that says %j is no dead line', async reply => {
  await open(SchoolResultPDF2025, replying(400, reply));
  await screen.findByText(/đang chờ được chấm điểm/);
  expect(alerts).not.toHaveBeenCalled();
  await screen.unmount();
  // Built anew, as the first screen has already read the other body.
  await open(SchoolResultPDF, replying(400, reply));
  await waitFor(() => expect(lastAlert()).toBe('Bài thi đang chờ được chấm điểm!!'));
});

test('before the deadline there is a result to wait for, not to see', async () => {
  Globals.permissionViewResult = TypePermissionViewResult.viewExp;
  // In seconds, so the deadline lies one minute ahead.
  Globals.timeEndInListHomeWork = Date.now() / 1000 + 60;
  await open(SchoolResultPDF2025, { '/detail/': marked });
  expect(screen.getByText('Bạn chỉ có thể xem lại sau khi hết hạn nộp bài')).toBeOnTheScreen();
  // The list behind has moved on to another homework.
  Globals.permissionViewResult = TypePermissionViewResult.view;
  // Lets a possible new render happen first; the permission found on opening has to hold, and no
  // tab may appear.
  await act(async () => undefined);
  expect(screen.queryByRole('tab')).toBeNull();
});

test('the success of another marking is told once the new marks are there', async () => {
  jest.useFakeTimers();
  await open(SchoolResultPDF, { '/detail/': marked, '/retry/': marked });
  // Enough for the first load, without which there is no report to mark again.
  await act(async () => jest.advanceTimersByTimeAsync(100));
  await fireEvent.press(screen.getByRole('button', { name: 'Yêu cầu chấm lại' }));
  await answerAlert('Đồng ý');
  // Still within the pause of 4 seconds, so the only alert so far is the question whether to go
  // on.
  await act(async () => jest.advanceTimersByTimeAsync(3_000));
  expect(alerts).toHaveBeenCalledTimes(1);
  // Makes 5 seconds in all: the pause ends, the result is loaded again, and its reply brings the
  // message.
  await act(async () => jest.advanceTimersByTimeAsync(2_000));
  expect(lastAlert()).toBe('Bài tập đã được chấm lại thành công!');
  jest.useRealTimers();
});

test('a result that can’t be loaded again after another marking stays in sight', async () => {
  jest.useFakeTimers();
  await open(SchoolResultPDF, { '/detail/': marked, '/retry/': marked });
  await act(async () => jest.advanceTimersByTimeAsync(100));
  await fireEvent.press(screen.getByRole('button', { name: 'Yêu cầu chấm lại' }));
  await answerAlert('Đồng ý');
  // From here on no request finds a reply, so the reload after the pause fails.
  playServer({});
  await act(async () => jest.advanceTimersByTimeAsync(3_000));
  // The overlay covers the whole pause, not just the request.
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTimeAsync(2_000));
  expect(lastAlert()).toMatch(/^Không tải được kết quả/);
  // A failed reload must not leave the overlay standing.
  expect(screen.queryByRole('progressbar')).toBeNull();
  jest.useRealTimers();
});

test('a server may say null where it has nothing', async () => {
  // Parsed from text because the result is untyped, which lets null stand in fields whose types
  // don't allow it.
  const empty = JSON.parse(
    '{"userImageAnswer":null,"userOptionId":null,"userOptionText":null,"answerFreeText":null,"score":null}',
  );
  // At 50 percent neither the full nor the zero mark applies, so the marks of single statements
  // are reached with a null key as well.
  const data = [0, 1, 3, 5].map(typeAnswer => ({
    dataStandard: { ...question, typeAnswer, percentRight: 50, ...empty },
  }));
  const reply = { '/detail/': { status: 1, data: { ...report, data } } };
  await open(SchoolResultPDF2025, reply);
  // The list of answers is not the active tab, and its page is hidden from accessibility queries
  // by default.
  expect(await screen.findAllByText('Chưa trả lời', { includeHiddenElements: true })).toHaveLength(
    4,
  );
  await screen.unmount();
  await open(SchoolResultPDF, reply);
  await fireEvent.press(screen.getByRole('tab', { name: 'Bài làm' }));
  expect(await screen.findAllByText(/0\/2 điểm/)).toHaveLength(4);
});

test('the code holds who answered what', async () => {
  const { store } = await open(SchoolResultPDF, { '/detail/': marked });
  // The stringQr comes from the store and not from the result, so it has to be put there first.
  await act(async () =>
    store.dispatch(addPdfAnswerCached({ assignId: 'a1', stringQr: 'a1.027', answers: [] })),
  );
  await fireEvent.press(screen.getByRole('tab', { name: 'Qr Code' }));
  const { children } = await screen.findByTestId('code');
  // User, assignment and stringQr, joined by dots.
  expect(decryptAnswers(String(children[0]))).toBe('17.a1.a1.027');
});

// A tick stands for isRight. Option 2 is the third letter, C. The blank third statement gets no
// tick although its key is false, and the essay keeps its own "<" while the paragraph tags go.
test.each<[string, Partial<ResultQuestion>, string[]]>([
  ['a letter', { typeAnswer: 0, userOptionId: [2], userOptionText: [] }, ['C ✓']],
  [
    'statements',
    {
      typeAnswer: 1,
      userOptionText: ['true', 'false', '', 'true'],
      answerFreeText: ['true', 'true', 'false', 'true'],
    },
    ['A: Đúng ✓', 'B: Sai', 'C: --------', 'D: Đúng ✓'],
  ],
  ['a number', {}, ['60 ✓']],
  [
    'an essay',
    { typeAnswer: 3, userOptionText: ['<p>a < b &amp; b < c</p>'] },
    ['a < b & b < c ✓'],
  ],
  ['nothing', { userOptionText: [] }, []],
])('shows %s as it was given', (_, given, lines) => {
  // Fields not given come from the base question, which is where "60" and the ticks of single
  // answers come from.
  const shown = answerLines({ ...question, ...given });
  expect(shown.map(({ text, isRight }) => (isRight ? `${text} ✓` : text))).toEqual(lines);
});

// At most two units are shown, and the rest is dropped, not rounded: 3725 seconds are 1 hour, 2
// minutes and 5 seconds, of which the 5 are left out. A unit of zero is omitted, as in exactly one
// day.
test.each([
  [0, '0 giây'],
  [59, '59 giây'],
  [3_725, '1 giờ 2 phút'],
  [86_400, '1 ngày'],
  [90_000, '1 ngày 1 giờ'],
])('%i seconds are %s', (seconds, text) => expect(toTime(seconds)).toBe(text));
