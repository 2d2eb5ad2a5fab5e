/** The test player over the real store; the page and the server are played by the test. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { tokenWith } from '@/shared/testing/token';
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
jest.mock('@/platform/web-view', () => require('../testing/fakePage'));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');

const question = (stepId: number) => {
  const serverTime = Math.floor(Date.now() / 1000);
  const times = { serverTime, endTimeByTest: serverTime + 600 };
  return { typeData: 0, dataStandard: { stepId, typeAnswer: 0, ...times } };
};

/** Statuses of the next answers; 200 when there is none. */
let troubles: number[];
/** Milliseconds until the server answers an answer. */
let delay: number;
let sent: unknown[];
let tokens: unknown[];
let isDone: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  pages.length = 0;
  [troubles, delay, sent, tokens, isDone] = [[], 0, [], [], false];
  const reply = async (address: string, body: string) => {
    if (address.includes('/detail/')) return question(Number(address.at(-1)));
    if (address.includes('/questions/')) {
      return [1, 2].map(stepId => ({ stepId, status: sent.includes(`${stepId}:7`) ? 1 : 0 }));
    }
    if (address.includes('/done/')) {
      isDone = true;
      return { status: 1 };
    }
    const { stepId, dataOptionId } = JSON.parse(body);
    sent.push(`${stepId}:${dataOptionId}`);
    await new Promise(resolve => setTimeout(resolve, delay));
    return { stepid: stepId + 1 };
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const body = JSON.stringify(await reply(String(input), String(options?.body)));
    if (options?.body) tokens.push(new Headers(options.headers).get('Authorization'));
    const status = (options?.body && troubles.shift()) || 200;
    return new Response(body, { status });
  });
});
afterEach(async () => {
  // What was left behind finds its way before the next test.
  await pass(20_000);
  jest.useRealTimers();
});

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
const open = async () => {
  const route = { params: { testId: 'a', typeApp: TypeApp.Velmora } };
  const store = await renderInPlayer(<TestCorePlaying route={route} />);
  await pass(4_000);
  return store;
};
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass(600);
};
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

test('a server in trouble gets another chance before the test ends without an answer', async () => {
  troubles = Array(6).fill(503);
  await open();
  await choose(7);
  await press('Nộp bài');
  await press('Nộp bài');
  await pass(10_000);
  expect([sent.length, isDone]).toEqual([3, false]);
  await press('Nộp bài');
  await pass(10_000);
  expect(isDone).toBe(true);
});

test('what is chosen sets out when the app is left: the phone may end it', async () => {
  await open();
  await choose(7);
  await act(async () => become('background'));
  await pass(1_500);
  expect(sent).toEqual(['1:7']);
  await act(async () => become('active'));
});

test('who comes back finds the answer that could not be sent, and it is sent', async () => {
  await open();
  await choose(7);
  troubles = Array(3).fill(503);
  await screen.unmount();
  await pass(5_000);
  pages.length = 0;
  await open();
  expect(screen.getByRole('button', { name: 'TRẢ LỜI' })).toBeOnTheScreen();
  await pass(10_000);
  expect(sent).toHaveLength(4);
});

test('an answer that was left behind goes under its own pupil, with the newest token', async () => {
  const store = await open();
  await choose(7);
  troubles = Array(3).fill(503);
  await screen.unmount();
  await pass(1_500);
  const renewed = tokenWith({}, 9_999);
  store.dispatch(signIn(renewed));
  await pass(3_000);
  store.dispatch(signIn(tokenWith({ userId: 'another' })));
  await pass(15_000);
  expect(new Set(tokens.slice(2))).toEqual(new Set([`Bearer ${renewed}`]));
  expect(tokens).toHaveLength(4);
});
