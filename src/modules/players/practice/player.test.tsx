/** The practice player over the real store; the page and the server are played by the test. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { TypeApp } from '@/shared/constants/playerEnums';
import { VIDEO_EMBED } from '@/shared/settings';
import { resetPracticePlaying } from '@/store/practice-playing/slice';
import { pages, say } from '../testing/fakePage';
import { renderInPlayer } from '../testing/renderInPlayer';
import { PracticeCorePlaying } from './PracticeCorePlaying';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ goBack: mockGoBack }),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => require('../testing/fakePage'));
jest.mock('@/platform/recorder', () => ({
  ...jest.requireActual('@/platform/recorder/types'),
  createRecorder: () => ({
    start: async () => 'take.m4a',
    stop: async () => 'take.m4a',
    stopPlaying: () => {},
  }),
}));
jest.mock('../shared/useCustomeApi', () => ({
  useCustomeApi: () => ({ uploadImage: async () => undefined }),
}));
jest.mock('@/shared/files', () => ({
  ...jest.requireActual('@/shared/files'),
  getFileProperties: async ({ type }: { type: string }) => ({ blob: 'speech', fileType: type }),
}));

const question = (stepId: number) => ({
  typeData: 0,
  dataStandard: { stepId, typeAnswer: 0, questionNumber: stepId, question: `Câu ${stepId}` },
});
const answered = { isAnswer: true, status: 1, nextStepId: 2 };

/** What the server answers, by a part of the address; a number is a status. */
let replies: Record<string, unknown>;
let sent: { address: string; body: Record<string, unknown> }[];

beforeEach(() => {
  jest.useFakeTimers();
  pages.length = 0;
  sent = [];
  replies = {
    'practice/info': { status: 1, stepIdNow: 1 },
    'detail/p/1': question(1),
    'detail/p/2': question(2),
    sendanswer: answered,
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const address = String(input);
    sent.push({ address, body: options?.body ? JSON.parse(String(options.body)) : {} });
    const [, reply] = Object.entries(replies).find(([part]) => address.includes(part)) ?? [];
    return typeof reply === 'number'
      ? new Response('{"message":"Lỗi"}', { status: reply })
      : new Response(JSON.stringify(reply));
  });
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
const open = async (params?: object) => {
  const route = { params: { problemCode: 'p', typeApp: TypeApp.Velmora, ...params } };
  const store = await renderInPlayer(<PracticeCorePlaying route={route} />);
  await pass(1500);
  return store;
};
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass(2500);
};
const answers = () => sent.filter(({ address }) => address.includes('sendanswer'));

test.each([
  ['under way', { status: 1, stepIdNow: 2 }, []],
  ['new', { status: 0, stepIdNow: 9 }, ['start']],
  ['finished', { status: 2, stepIdNow: 9 }, ['start']],
])('a practice that is %s opens at its step', async (_case, info, started) => {
  Object.assign(replies, { 'practice/info': info, 'practice/start': { stepIdNow: 2 } });
  await open();
  expect(pages.map(({ html }) => html.includes('Câu 2'))).toEqual([true]);
  expect(sent.flatMap(({ address }) => address.match(/start/) ?? [])).toEqual(started);
});

test('an error record has nothing begin anew: its status reads like that of a new practice', async () => {
  Object.assign(replies, {
    'practice/info': { status: 0, message: 'Hệ thống đang bận' },
    'practice/start': { stepIdNow: 2 },
  });
  await open();
  expect(sent.filter(({ address }) => address.includes('practice/start'))).toEqual([]);
  replies['practice/info'] = { status: 1, stepIdNow: 2 };
  await press('Tải lại');
  expect(pages).toHaveLength(1);
});

test.each([
  ['Quay lại', 'stays', false, [0, 1]],
  ['Làm lại', 'begins anew', false, [1, 0]],
  ['Làm lại', 'stays, once the player is gone,', true, [0, 0]],
])('a finished practice that a link opens asks: with "%s" it %s', async (...row) => {
  const [choice, , isGone, expected] = row;
  Object.assign(replies, { 'practice/info': { status: 2 }, 'practice/start': { stepIdNow: 2 } });
  mockGoBack.mockClear();
  const starts = () => sent.filter(({ address }) => address.includes('practice/start')).length;
  await open({ isLinked: true });
  expect([starts(), pages.length]).toEqual([0, 0]);
  if (isGone) await screen.unmount();
  const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons.find(({ text }) => text === choice)?.onPress?.();
  await pass(1500);
  expect([starts(), mockGoBack.mock.calls.length]).toEqual(expected);
  expect(pages).toHaveLength(starts());
});

test.each([
  [{ dataOptionId: ['a'] }, 'TRẢ LỜI'],
  [{ dataOptionText: [''] }, 'TRẢ LỜI'],
  [{ dataOptionText: [] }, 'BỎ QUA'],
  [{ textAnswer: '' }, 'BỎ QUA'],
  [undefined, 'BỎ QUA'],
])('%j makes the button say %s', async (answer, label) => {
  await open();
  await say(pages[0], 'SendAnswer', answer);
  expect(screen.getByRole('button', { name: label })).toBeTruthy();
});

test('what an old page still reports is no answer to the next question', async () => {
  await open();
  await press('BỎ QUA');
  expect(pages).toHaveLength(2);
  await say(pages[0], 'SendAnswer', { dataOptionId: ['a'] });
  await press('BỎ QUA');
  expect(answers().map(({ body }) => [body.stepId, body.isSkip, body.dataOptionId])).toEqual([
    [1, true, []],
    [2, true, []],
  ]);
});

test('a page is drawn once, whatever is answered on it', async () => {
  await open();
  await say(pages[0], 'SendAnswer', { dataOptionId: ['a'] });
  await press('TRẢ LỜI');
  expect(screen.getByRole('button', { name: 'CÂU TIẾP THEO' })).toBeTruthy();
  expect(pages).toHaveLength(1);
  expect(pages[0]?.posted.map(text => text.split('---')[0])).toContain('ShowAnswer');
  // A page that the phone had to begin again knows nothing of the result.
  await say(pages[0], 'SendAnswer', { dataOptionId: ['b'] });
  expect(screen.getByRole('button', { name: 'CÂU TIẾP THEO' })).toBeTruthy();
});

test('a film of an explanation that comes with the result is framed as those of questions are', async () => {
  const explain = `<iframe src="${VIDEO_EMBED}abc"></iframe>`;
  replies.sendanswer = { ...answered, explain };
  await open();
  await say(pages[0], 'SendAnswer', { dataOptionId: ['a'] });
  await press('TRẢ LỜI');
  expect(pages[0]?.posted.join()).toContain(`player.html#${VIDEO_EMBED}abc`);
});

test.each([
  ['in the edition that sends recordings', TypeApp.Kids, 7, 'TRẢ LỜI', 'said'],
  ['in the others', TypeApp.Velmora, 7, 'TRẢ LỜI', undefined],
  ['beside choices that are still open', TypeApp.Velmora, 0, 'BỎ QUA', undefined],
])('who speaks and presses at once, %s', async (_case, typeApp, typeAnswer, name, urlAudio) => {
  const spoken = question(1);
  Object.assign(spoken.dataStandard, { typeAnswer });
  Object.assign(replies, {
    'detail/p/1': spoken,
    'speaking/pre-signed-url': { status: 1, data: { preSignedUrl: 'put', urlFile: 'said' } },
  });
  await open({ typeApp });
  await say(pages[0], 'RECORD-SPEAKING', '1');
  await press(name);
  expect(answers().map(({ body }) => [body.stepId, body.isSkip, body.urlAudio])).toEqual([
    [1, name === 'BỎ QUA', urlAudio],
  ]);
});

test('a second press on a page that hangs doesn’t count for what comes next', async () => {
  await open();
  await say(pages[0], 'SendAnswer', { dataOptionId: ['a'] });
  const page = pages[0];
  if (page) page.report = () => new Promise(() => {});
  for (const _ of [1, 2]) {
    await fireEvent.press(screen.getByRole('button', { name: 'TRẢ LỜI' }));
    await pass(2_000);
  }
  await pass(8_000);
  expect(screen.getByRole('button', { name: 'CÂU TIẾP THEO' })).toBeTruthy();
  expect(answers()).toHaveLength(1);
});

test('a question that comes again begins anew', async () => {
  replies.sendanswer = { ...answered, nextStepId: 1 };
  await open();
  await press('BỎ QUA');
  expect(pages).toHaveLength(2);
});

test.each([
  ['the mark of the last question', { status: 1 }],
  ['a mark that says so', { status: 2, nextStepId: 2 }],
])('%s ends the practice', async (_case, result) => {
  const own = question(1);
  Object.assign(own.dataStandard, { typeAnswer: 3 });
  Object.assign(replies, {
    'noanswer/detail': { status: 1, explain: 'Mẫu' },
    'detail/p/1': own,
    studentCheckAnswer: result,
  });
  await open();
  await press('BỎ QUA');
  await press('LÀM ĐÚNG');
  expect(screen.getByRole('button', { name: 'KẾT THÚC' })).toBeTruthy();
});

test('a practice that could not be opened opens at the next try', async () => {
  replies['practice/info'] = 503;
  await open();
  replies['practice/info'] = { status: 1, stepIdNow: 1 };
  await press('Tải lại');
  expect(pages).toHaveLength(1);
});

test('a finished practice that could not be restarted is restarted by loading again', async () => {
  replies.sendanswer = { isAnswer: true, status: 2 };
  await open({ typeApp: TypeApp.Kids });
  await press('BỎ QUA');
  replies['practice/start'] = 503;
  replies['practice/info'] = { status: 2, stepIdNow: 1 };
  await press('KẾT THÚC');
  await press('Làm lại');
  expect(screen.getByRole('button', { name: 'KẾT THÚC' })).toBeTruthy();
  replies['practice/start'] = { stepIdNow: 2 };
  await fireEvent.press(screen.getByRole('button', { name: 'Tải lại' }));
  // Not at one go: the loading picture turns, and its turns would never end.
  for (const _ of [1, 2]) await pass(1_500);
  expect(pages.at(-1)?.html).toContain('Câu 2');
  expect(screen.getByRole('button', { name: 'BỎ QUA' })).toBeTruthy();
});

test('what arrives after the player was left changes nothing', async () => {
  const store = await open();
  await fireEvent.press(screen.getByRole('button', { name: 'BỎ QUA' }));
  await act(async () => screen.unmount());
  store.dispatch(resetPracticePlaying(''));
  await pass(5000);
  expect(store.getState().practicePlaying.currentQuestion).toBeNull();
  expect(sent.filter(({ address }) => address.includes('detail/p/2'))).toEqual([]);
});

test('one step alone is looked at, and its answers are not the practice’s', async () => {
  replies = {
    'testview/sendanswer/7/p': answered,
    'testview/7/p': question(7).dataStandard,
    'detail/p/7': question(7),
  };
  await open({ stepIdForTest: '7' });
  await say(pages[0], 'SendAnswer', { dataOptionId: ['a'] });
  await press('TRẢ LỜI');
  await press('CÂU TIẾP THEO');
  expect(sent.map(({ address }) => address.split('questions/')[1])).toEqual([
    'testview/7/p',
    'testview/sendanswer/7/p',
    'detail/p/7',
  ]);
});
