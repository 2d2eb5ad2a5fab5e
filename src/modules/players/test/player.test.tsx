/** The test player over the real store; the page and the server are played by the test. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { TypeApp } from '@/shared/constants/playerEnums';
import { tokenWith } from '@/shared/testing/token';
import { answersToTest, sendLeftAnswers } from '@/store/answers/testAnswers';
import { postSendAnswerTestRequest } from '@/store/test-playing/slice';
import { pages, say } from '../testing/fakePage';
import { renderInPlayer, signIn } from '../testing/renderInPlayer';
import { TestCorePlaying } from './TestCorePlaying';

const mockNavigation = { goBack: jest.fn(), replace: jest.fn(), isFocused: () => true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => mockNavigation,
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => require('../testing/fakePage'));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');

const question = (stepId: number) => {
  const serverTime = Math.floor(Date.now() / 1000) - ahead;
  const times = { serverTime, endTimeByTest: serverTime + 600 };
  const options = [7, 8].map(idOption => ({ idOption, content: `Đáp án ${idOption}` }));
  const userOptionId = elsewhere[stepId];
  return { typeData: 0, dataStandard: { stepId, typeAnswer: 0, options, userOptionId, ...times } };
};

/** One for each test here: what the device keeps outlives its players. */
let testId = 0;

/** Statuses of the next answers; 200 when there is none. */
let troubles: number[];
/** Seconds by which the phone's clock is ahead of the server's. */
let ahead: number;
/** What another device has answered, by step. */
let elsewhere: Record<number, number[]>;
/** The server keeps its questions to itself. */
let isClosed: boolean;
/** What it refuses with where its status is 200; else that is 400. */
let refusal: object | undefined;
/** What it says to "Nộp bài" in place of closing the test. */
let replyToDone: object | undefined;
/** Milliseconds until the server answers an answer. */
let delay: number;
/** The same for the questions. */
let readDelay: number;
/** There is no next question to tell. */
let replyToLast: object | null | undefined;
let sent: unknown[];
let tokens: unknown[];
let isDone: boolean;
/** How often "Nộp bài" itself gets lost, and how often the reply to it. */
let lostRequests: number;
let lostReplies: number;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  pages.length = 0;
  [troubles, delay, sent, tokens, isDone] = [[], 0, [], [], false];
  [lostRequests, lostReplies, readDelay] = [0, 0, 0];
  [elsewhere, isClosed, ahead, replyToLast] = [{}, false, 0, {}];
  [refusal, replyToDone] = [undefined, undefined];
  testId += 1;
  const reply = async (address: string, body: string) => {
    if (address.includes('/questions/')) await new Promise(come => setTimeout(come, readDelay));
    if (address.includes('/detail/'))
      return isClosed ? { message: 'Đã đóng' } : question(Number(address.at(-1)));
    if (address.includes('/questions/'))
      return [1, 2].map(stepId => ({ stepId, status: sent.includes(`${stepId}:7`) ? 1 : 0 }));
    if (address.includes('/info/')) return { testId, status: isDone ? 2 : 1 };
    if (address.includes('/done/')) {
      if (replyToDone) return replyToDone;
      lostRequests -= 1;
      if (lostRequests >= 0) throw new TypeError('offline');
      isDone = true;
      lostReplies -= 1;
      if (lostReplies >= 0) throw new TypeError('offline');
      return { status: 1 };
    }
    const { stepId, dataOptionId } = JSON.parse(body);
    sent.push(`${stepId}:${dataOptionId}`);
    await new Promise(resolve => setTimeout(resolve, delay));
    return stepId === 2 ? replyToLast : { stepid: stepId + 1 };
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const accepted = await reply(String(input), String(options?.body));
    if (options?.body || String(input).includes('/done/'))
      tokens.push(new Headers(options?.headers).get('Authorization'));
    const isRefused = options?.body ? isDone : isClosed && String(input).includes('/detail/');
    if (isRefused) return new Response(JSON.stringify(refusal), { status: refusal ? 200 : 400 });
    const status = (options?.body && troubles.shift()) || 200;
    return new Response(JSON.stringify(accepted), { status });
  });
});
afterEach(async () => {
  // What was left behind finds its way before the next test.
  await pass(20_000);
  jest.useRealTimers();
});

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
type Store = Awaited<ReturnType<typeof renderInPlayer>>;

const player = (key = '', isBegun = false) => {
  const route = { params: { testId: String(testId), typeApp: TypeApp.Velmora, isBegun } };
  return <TestCorePlaying key={key} route={route} />;
};
const open = async (app?: Store, isBegun = false) => {
  const store = await renderInPlayer(player('', isBegun), app);
  await pass(4_000);
  return store;
};
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass(600);
};
const shownChoice = () => pages.at(-1)?.html.match(/option-container-select" value="(\d+)"/)?.[1];
const choose = (option: number) => say(pages.at(-1), 'SendAnswer', { dataOptionId: [option] });

test('who stays while the last answer is on its way has not handed in', async () => {
  delay = 3_000;
  await open();
  await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  await press('Ở lại');
  await pass(10_000);
  expect([sent, isDone]).toEqual([['1:7'], false]);
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(2_000);
  expect([sent.length, isDone]).toEqual([1, true]);
  expect(mockNavigation.replace).toHaveBeenCalledTimes(1);
});

test('who jumps to another question sees that the answer to the last one has arrived', async () => {
  await open();
  await choose(7);
  await press('Câu 2');
  await pass(2_000);
  expect(screen.getByRole('button', { name: 'Câu 1' })).toHaveStyle({ backgroundColor: '#2B4182' });
});

const answerLast = async (reply: typeof replyToLast) => {
  replyToLast = reply;
  await open();
  await press('Câu 2');
  await pass(4_000);
  await choose(7);
  await press('TRẢ LỜI');
  await pass(1_000);
};

// The last one has no body.
test.each([{ stepid: '' }, {}, null, undefined])(
  'the last answer has arrived, and "Nộp bài" is next, where the reply is %j',
  async reply => {
    await answerLast(reply);
    expect(screen.getByRole('button', { name: 'Ở lại' })).toBeOnTheScreen();
    await press('Nộp bài');
    await pass(5_000);
    expect([sent, isDone]).toEqual([['2:7'], true]);
  },
);

const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
const NOT_TAKEN = expect.stringMatching(/^Hệ thống không nhận câu trả lời này/);

test.each([
  [{ status: 0, message: 'Hệ thống đang bận' }, 'Hệ thống đang bận'],
  [{ status: 0 }, NOT_TAKEN],
])(
  '%j is no receipt, whatever its status: the pupil reads it, the answer goes again',
  async (...row) => {
    const [reply, told] = row;
    await answerLast(reply);
    expect(screen.queryByRole('button', { name: 'Ở lại' })).toBeNull();
    expect(alerts()).toEqual([told]);
    replyToLast = {};
    await pass(15_000);
    expect(sent).toEqual(['2:7', '2:7']);
    await press('Nộp bài');
    await press('Nộp bài');
    await pass(5_000);
    expect([sent.length, isDone]).toEqual([2, true]);
  },
);

test('an answer to a test that was left locks no button of this one', async () => {
  const store = await open();
  const body = { stepId: 9, dataOptionId: [], dataOptionText: [], isSkip: true };
  delay = 60_000;
  await act(async () => store.dispatch(postSendAnswerTestRequest({ token: '', body })));
  await pass(1_500);
  await choose(7);
  await press('TRẢ LỜI');
  await pass(1_500);
  expect(sent).toEqual(['9:', '1:7']);
  await pass(60_000);
});

test('a test is not handed in without its answers, unless the pupil says so', async () => {
  troubles = Array(6).fill(503);
  await open();
  await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  expect(screen.getByText('Đang gửi câu trả lời của bạn…')).toBeOnTheScreen();
  await pass(10_000);
  expect([sent.length, isDone]).toEqual([3, false]);
  expect(screen.getByText(/^Chưa gửi được câu 1\./)).toBeOnTheScreen();
  await press('Thử lại');
  await pass(10_000);
  expect([sent.length, isDone]).toEqual([6, false]);
  await press('Thử lại');
  await pass(10_000);
  expect([sent.length, isDone]).toEqual([7, true]);
  expect(mockNavigation.replace).toHaveBeenCalledTimes(1);
});

test('a test that could not be closed says so, and no longer misses answers that came in', async () => {
  troubles = Array(3).fill(503);
  lostRequests = 1;
  await open();
  await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(10_000);
  await press('Thử lại');
  await pass(5_000);
  expect([sent.length, isDone]).toEqual([4, false]);
  expect(screen.queryByText(/^Chưa gửi được/)).toBeNull();
  expect(screen.getByText('Chưa nộp được bài. Bạn hãy thử lại nhé.')).toBeOnTheScreen();
  await press('Nộp bài');
  await pass(5_000);
  expect(isDone).toBe(true);
});

test.each([
  ['answers are missing', true, 30_000, /^Chưa gửi được câu 1\./],
  ['nothing but the end is', false, 70_000, 'Chưa nộp được bài. Bạn hãy thử lại nhé.'],
])('a line that has died soon says so where %s', async (_case, hasChosen, time, told) => {
  await open();
  const live = jest.mocked(fetch).getMockImplementation();
  const hang = (end?: AbortSignal | null) =>
    new Promise<never>((_, reject) => end?.addEventListener('abort', reject));
  jest.mocked(fetch).mockImplementation((_, options) => hang(options?.signal));
  if (hasChosen) await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(time);
  const isTold = screen.queryByText(told) !== null;
  jest.mocked(fetch).mockImplementation(live);
  // What hangs ends before the next test.
  await pass(60_000);
  expect(isTold).toBe(true);
});

test('an answer that the server never takes keeps nobody in a test', async () => {
  troubles = Array(99).fill(400);
  await open();
  await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(5_000);
  expect(isDone).toBe(false);
  await press('Vẫn nộp');
  await pass(5_000);
  expect(isDone).toBe(true);
});

test('a lost reply to "Nộp bài" leads to the result', async () => {
  lostReplies = 1;
  await open();
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(3_000);
  expect(mockNavigation.replace).toHaveBeenCalledTimes(1);
});

const IS_IN = { status: 0, message: 'Bài kiểm tra đã được nộp' };
test.each([
  ['TRẢ LỜI', undefined, []],
  ['Câu 2', undefined, []],
  ['TRẢ LỜI', IS_IN, [IS_IN.message]],
  ['TRẢ LỜI', { status: 0 }, [NOT_TAKEN]],
  ['Câu 2', IS_IN, []],
])(
  'a test that was closed elsewhere shows its result at "%s", not a refusal of each answer: %j',
  async (name, refusedWith, told) => {
    await open();
    [isDone, refusal] = [true, refusedWith];
    await choose(7);
    await press(name);
    await pass(3_000);
    expect([mockNavigation.replace.mock.calls.length, alerts()]).toEqual([1, told]);
    await pass(30_000);
    expect(sent).toEqual(['1:7']);
  },
);

test.each([undefined, IS_IN, { status: 0 }])(
  '"Nộp bài" shows the result of a test that was closed elsewhere, and closes none: %j',
  async refusedWith => {
    await open();
    [isDone, refusal] = [true, refusedWith];
    await choose(7);
    await press('Nộp bài');
    await press('Nộp bài');
    await pass(8_000);
    expect(mockNavigation.replace).toHaveBeenCalledTimes(1);
    const closings = jest.mocked(fetch).mock.calls.filter(([to]) => String(to).includes('/done/'));
    expect(closings).toEqual([]);
  },
);

test.each([
  [
    { status: 0, message: 'Cần làm tối thiểu 3 phút' },
    'Chưa nộp được bài. Cần làm tối thiểu 3 phút',
  ],
  [{ status: 0 }, 'Chưa nộp được bài. Bạn hãy thử lại nhé.'],
])('"Nộp bài" that is refused with %j leaves the test open, and says why', async (reply, told) => {
  replyToDone = reply;
  await open();
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(8_000);
  expect(mockNavigation.replace).not.toHaveBeenCalled();
  expect(screen.getByText(told)).toBeOnTheScreen();
});

test('a test that is in already, as an old list may not know, opens its result', async () => {
  isDone = true;
  await open();
  expect(screen.queryByRole('timer')).toBeNull();
  expect(mockNavigation.replace.mock.calls).toEqual([
    ['TestCoreResult', { testId: String(testId), typeApp: TypeApp.Velmora }],
  ]);
});

test('a test just begun anew stays open though the server still tells the old result', async () => {
  isDone = true;
  await open(undefined, true);
  expect(screen.getByRole('timer')).toBeOnTheScreen();
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});

test('a test opened over itself keeps one set of answers', async () => {
  await open();
  await choose(7);
  troubles = Array(2).fill(503);
  // As by a link: the new player is drawn before the old one is gone.
  await screen.rerender(player('link'));
  await pass(4_000);
  expect(shownChoice()).toBe('7');
  await choose(8);
  await screen.unmount();
  await pass(30_000);
  expect(sent.at(-1)).toBe('1:8');
});

test('what is chosen sets out when the app is left: the phone may end it', async () => {
  await open();
  await choose(7);
  await act(async () => become('background'));
  await pass(1_500);
  expect(sent).toEqual(['1:7']);
  await act(async () => become('active'));
});

test.each([
  ['at once', 0],
  ['only after the end was told', 3_000],
])(
  'a clock that was put forward while the pupil was away ends no test: the server answers %s',
  async (_case, time) => {
    await open();
    await act(async () => become('background'));
    [ahead, readDelay] = [3_600, time];
    jest.setSystemTime(Date.now() + ahead * 1000);
    await act(async () => become('active'));
    for (const moment of [100, 1_500]) await pass(moment);
    expect(screen.queryAllByText('Thời gian làm bài đã hết')).toHaveLength(time && 1);
    for (const moment of [time, 1_000]) await pass(moment);
    expect(screen.queryByText('Thời gian làm bài đã hết')).toBeNull();
    expect(screen.getByRole('timer')).toHaveTextContent(/^09:5\d$/);
    await press('Nộp bài');
    expect(screen.getByRole('button', { name: 'Ở lại' })).toBeOnTheScreen();
  },
);

test.each(['in the same run of the app', 'after a restart'])(
  'who comes back %s finds the answer that could not be sent, and it is sent',
  async when => {
    const store = await open();
    await choose(7);
    troubles = Array(2).fill(503);
    await screen.unmount();
    await pass(1_500);
    pages.length = 0;
    await open(when === 'after a restart' ? undefined : store);
    expect(shownChoice()).toBe('7');
    expect(screen.getByRole('button', { name: 'TRẢ LỜI' })).toBeOnTheScreen();
    await pass(30_000);
    expect(sent).toEqual(Array(3).fill('1:7'));
  },
);

test('an answer that arrives while its test is opened again keeps nobody out of it', async () => {
  const store = await open();
  await choose(7);
  [delay, readDelay] = [500, 3_000];
  await screen.unmount();
  await open(store);
  await pass(4_000);
  expect(sent).toEqual(['1:7']);
  expect(shownChoice()).toBe('7');
  expect(screen.getByRole('button', { name: 'BỎ QUA' })).toBeOnTheScreen();
});

test('an answer that was left behind goes under its own pupil, with the newest token', async () => {
  const store = await open();
  await choose(7);
  troubles = Array(2).fill(503);
  await screen.unmount();
  await pass(1_500);
  const renewed = tokenWith({}, 9_999);
  store.dispatch(signIn(renewed));
  await pass(11_000);
  store.dispatch(signIn(tokenWith({ userId: 'another' })));
  await pass(15_000);
  expect(tokens.slice(1)).toEqual([`Bearer ${renewed}`, `Bearer ${renewed}`]);
});

test('an answer right before a sign-out arrives beside the next pupil’s', async () => {
  const store = await open();
  await choose(7);
  await screen.unmount();
  await pass(300);
  store.dispatch(signIn(tokenWith({ userId: 'another' })));
  const next = answersToTest(store as never, testId);
  next.keep({ stepId: 2, dataOptionId: [8], dataOptionText: [null], isSkip: false });
  void next.sendAll();
  await pass(5_000);
  expect(sent).toEqual(['1:7', '2:8']);
});

test('"Nộp bài" that still waits hands in the work of the pupil who pressed it', async () => {
  delay = 3_000;
  const store = await open();
  const { token } = store.getState().auth;
  await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  await screen.unmount();
  store.dispatch(signIn(tokenWith({ userId: 'another' })));
  await pass(10_000);
  expect([isDone, tokens]).toEqual([true, Array(2).fill(`Bearer ${token}`)]);
});

describe('what another device has answered meanwhile', () => {
  const goAway = () => act(async () => become('background'));
  const comeBack = async () => {
    await act(async () => become('active'));
    await pass(1_000);
  };
  const answerFirst = async () => {
    await open();
    await choose(7);
    await press('Câu 2');
    await pass(4_000);
    expect(sent).toEqual(['1:7']);
  };

  test.each([
    ['is on screen', ['Câu 1'], []],
    ['was left before', [], ['Câu 1']],
    ['is left after a look in vain', ['Câu 1'], ['Câu 2', 'Câu 1']],
  ])('counts for the question that %s', async (_case, before, after) => {
    const visit = async (numbers: string[]) => {
      for (const number of numbers) {
        await press(number);
        await pass(4_000);
      }
    };
    await answerFirst();
    await visit(before);
    await goAway();
    [elsewhere[1], isClosed] = [[8], after.length > 1];
    await comeBack();
    isClosed = false;
    await visit(after);
    expect(shownChoice()).toBe('8');
    await press('BỎ QUA');
    await pass(2_000);
    expect(sent).toEqual(['1:7', '1:8']);
  });

  test('is not passed by while nobody can ask for it', async () => {
    await answerFirst();
    await press('Câu 1');
    await pass(4_000);
    await goAway();
    [elsewhere[1], isClosed] = [[8], true];
    await comeBack();
    await press('BỎ QUA');
    await pass(2_000);
    expect(sent).toEqual(['1:7']);
    isClosed = false;
    await press('BỎ QUA');
    await pass(2_000);
    expect(sent).toEqual(['1:7', '1:8']);
  });

  test('is not what the server tells while an answer from here is on its way', async () => {
    await open();
    await choose(7);
    await goAway();
    readDelay = 3_000;
    const drawn = pages.length;
    await comeBack();
    await pass(4_000);
    expect([sent, pages.length]).toEqual([['1:7'], drawn]);
    await press('TRẢ LỜI');
    await pass(5_000);
    expect(sent).toEqual(['1:7', '1:7']);
  });

  test('interrupts nobody who is typing, unless there is news', async () => {
    await open();
    const report = jest.fn(async () => {});
    await goAway();
    Object.assign(pages.at(-1) ?? {}, { report });
    await comeBack();
    expect(report).not.toHaveBeenCalled();
  });

  test('takes no place of what was chosen here since, and draws no page anew for nothing', async () => {
    await open();
    elsewhere[1] = [];
    await goAway();
    const drawn = pages.length;
    await comeBack();
    expect(pages).toHaveLength(drawn);
    await goAway();
    [elsewhere[1], readDelay] = [[8], 500];
    await act(async () => become('active'));
    await choose(7);
    await pass(1_000);
    expect(pages).toHaveLength(drawn);
    await press('TRẢ LỜI');
    await pass(2_000);
    expect(sent).toEqual(['1:7']);
  });
});

test.each([
  ['status 400', undefined],
  ['status 200', IS_IN],
])(
  'what its server refuses of a closed test with %s is sent no more once its time is out',
  async (...row) => {
    [, refusal] = row;
    await open();
    await choose(7);
    troubles = Array(99).fill(503);
    await screen.unmount();
    await pass(620_000);
    [isClosed, isDone] = [true, true];
    const asked = [];
    for (let start = 0; start < 2; start += 1) {
      const store = await renderInPlayer(<View />);
      jest.mocked(fetch).mockClear();
      await sendLeftAnswers(store as never);
      await pass(2_000);
      const { calls } = jest.mocked(fetch).mock;
      asked.push(calls.filter(([address]) => String(address).includes(`/${testId}/`)).length);
    }
    expect(asked).toEqual([1, 0]);
  },
);
