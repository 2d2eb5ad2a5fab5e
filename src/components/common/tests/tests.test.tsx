/*
 * Plays taps on a test through a small list built on `useTestOpener`, with `playServer` giving the
 * replies and `renderScreen` recording the routes opened. Several cases change `replies` between
 * two presses, so that the server tells another state than the one the sheet was opened with. The
 * requests collected in `asked` then show whether a start was sent. The last two tables check
 * `accuracyOf` and `figuresOf` without any screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { tokenWith } from '@/shared/testing/token';
import { ToastHost } from '@/shared/widgets/Toast';
import { playServer, renderScreen } from '../testing/renderScreen';
import { MARKING_TEXT } from './beginTest';
import { accuracyOf, figuresOf } from './TestResultSummaryModal';
import { useTestOpener } from './useTestOpener';

// Jest hoists this above the imports, so the components get the library's own mock and need no
// native insets.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Also undoes `jest.replaceProperty`, so the slow modals of the iPhone case don't reach the tests
// after it.
afterEach(() => jest.restoreAllMocks());

const token = tokenWith();
/**
 * Draws `testModals` and the toast host next to the buttons, since the tests look for text in
 * both.
 */
const List = () => {
  const { askAndOpenTest, testModals } = useTestOpener();
  return (
    <>
      {['a', 'b'].map(testId => (
        <Text key={testId} role="button" onPress={() => askAndOpenTest({ testId })}>
          {testId}
        </Text>
      ))}
      {testModals}
      <ToastHost />
    </>
  );
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * `toEqual` treats an undefined property as absent, so `player('a')` also matches a route without
 * `isBegun`.
 */
const player = (testId: string, isBegun?: boolean) => [
  'TestCorePlaying',
  { testId, typeApp: 'Velmora', isBegun },
];
const GUIDE = 'HƯỚNG DẪN LÀM BÀI KIỂM TRA';

describe('a tap on a test', () => {
  // None of these states leads to a route: they end in a modal or a toast, hence the empty
  // `opened`.
  test.each([
    ['not started', { status: 0 }, GUIDE],
    ['finished', { status: 2, title: 'Đề số 1' }, 'Đề số 1'],
    ['finished, told as text', { status: '2', title: 'Đề số 2' }, 'Đề số 2'],
    ['being marked', { status: 4 }, MARKING_TEXT],
  ])('that is %s', async (_case, info, text) => {
    playServer({ 'tests/info': info });
    const { opened } = await renderScreen(List, { token });
    await press('a');
    expect(await screen.findByText(text)).toBeTruthy();
    expect(opened).toEqual([]);
  });

  // State 3 matches no case in `openTest`, and 500 stands for a failed request. Both end in
  // callbacks that the list doesn't pass, so nothing shows.
  test.each([
    ['under way opens the player', { status: 1 }, [player('a')]],
    ['in a state that nobody knows does nothing', { status: 3 }, []],
    ['whose state the server keeps to itself does nothing', 500, []],
  ])('that is %s', async (_case, info, routes) => {
    playServer({ 'tests/info': info });
    const { opened } = await renderScreen(List, { token });
    await press('a');
    expect(opened).toEqual(routes);
    expect(screen.queryByText(GUIDE)).toBeNull();
  });

  test('is forgotten when another test is tapped before the server answers', async () => {
    // The resolver is taken out of the promise so that the test can decide when 'a' answers.
    let answerA = (_info: object) => {};
    const slow = new Promise(resolve => {
      answerA = resolve;
    });
    playServer({ 'info/a': slow, 'info/b': { status: 1 } });
    const { opened } = await renderScreen(List, { token });
    await press('a');
    await press('b');
    // The answer for 'a' comes last and says that it is under way, which would open a second
    // player if the earlier tap still counted.
    await act(async () => answerA({ status: 1 }));
    expect(opened).toEqual([player('b')]);
  });
});

test('the guide stays until the server has started the test, then leads to the player', async () => {
  // The state stays 0 throughout, so each press on the button goes as far as the start request;
  // only that reply changes, from a failure to a success.
  const replies: Record<string, unknown> = { 'tests/info': { status: 0 }, 'tests/start': 500 };
  const asked = playServer(replies);
  const { opened } = await renderScreen(List, { token });
  await press('a');
  const starts = () => asked.filter(line => line.includes('start/a?time='));
  await press('Bắt đầu');
  // Exactly one request: a failed start isn't repeated until the pupil presses again.
  await waitFor(() => expect(starts()).toHaveLength(1));
  expect(opened).toEqual([]);
  replies['tests/start'] = { testId: 'a' };
  await press('Bắt đầu');
  await waitFor(() => expect(opened).toEqual([player('a', true)]));
  expect(screen.queryByText(GUIDE)).toBeNull();
});

// The second trouble has status 0 as well, like a test not yet started, but comes with a message
// and is taken as a refusal. With status 1 `beginTest` skips the start request and still reports
// `isBegun`.
test('the guide goes on with a test that was begun elsewhere since', async () => {
  const replies: Record<string, unknown> = { 'tests/info': { status: 0 }, 'tests/start': {} };
  const asked = playServer(replies);
  const { opened } = await renderScreen(List, { token });
  await press('a');
  // Not knowing is no reason to begin anew.
  for (const trouble of [500, { status: 0, message: 'Hệ thống đang bận' }]) {
    replies['tests/info'] = trouble;
    await press('Bắt đầu');
    expect(await screen.findByText('BẮT ĐẦU')).toBeTruthy();
  }
  replies['tests/info'] = { status: 1 };
  await press('Bắt đầu');
  await waitFor(() => expect(opened).toEqual([player('a', true)]));
  expect(asked.filter(line => line.includes('start/'))).toEqual([]);
});

// Each row holds the sheet, the state it was opened with, the button, what happened elsewhere, the
// state told on the press, and the text to expect. No text means that the player opens.
test.each([
  ['the guide', 0, 'Bắt đầu', 'handed in', 2, 'Làm lại'],
  ['the guide', 0, 'Bắt đầu', 'handed in and is being marked', 4, MARKING_TEXT],
  ['a result', 2, 'Làm lại', 'begun anew', 1, undefined],
  ['a result', 2, 'Làm lại', 'handed in anew and is being marked', 4, MARKING_TEXT],
])('%s (state %i, "%s") starts no test that another device has %s', async (...row) => {
  const [, seen, name, , status, text] = row;
  const replies: Record<string, unknown> = { 'tests/info': { status: seen }, 'tests/start': {} };
  const asked = playServer(replies);
  const { opened } = await renderScreen(List, { token });
  await press('a');
  replies['tests/info'] = { status };
  await press(name);
  if (text) expect(await screen.findByText(text)).toBeTruthy();
  // Where `opened` should stay empty this would pass at once, so the text awaited above is what
  // shows that the press has run its course.
  await waitFor(() => expect(opened).toEqual(text ? [] : [player('a', true)]));
  expect(asked.filter(line => line.includes('start/'))).toEqual([]);
});

test('on an iPhone the result waits until the guide has gone', async () => {
  // Makes modals count as slow to leave, so that `afterModal` waits for `onDismiss`.
  jest.replaceProperty(jest.requireMock('@/shared/widgets/anchor'), 'leavesSlowly', true);
  const replies: Record<string, unknown> = { 'tests/info': { status: 0 } };
  playServer(replies);
  await renderScreen(List, { token });
  await press('a');
  // The guide's Modal is picked up while it is still shown, because its `onDismiss` has to be
  // called by hand after it has been hidden.
  const [guide] = screen.root?.queryAll(({ type }) => type === 'Modal') ?? [];
  replies['tests/info'] = { status: 2 };
  await press('Bắt đầu');
  await waitFor(() => expect(screen.queryByText(GUIDE)).toBeNull());
  expect(screen.queryByText('Làm lại')).toBeNull();
  await act(async () => guide?.props.onDismiss());
  expect(await screen.findByText('Làm lại')).toBeTruthy();
});

// The texts are matched whole, so '7' finds the count of correct answers and not the "70%" of the
// accuracy.
test('a result never shows the figures of the test before it', async () => {
  const done = { status: 2, countQuestion: 10 };
  const replies: Record<string, unknown> = {
    'info/a': { ...done, countCorrects: 7 },
    'info/b': { ...done, countCorrects: 3 },
  };
  playServer(replies);
  const { opened } = await renderScreen(List, { token });
  await press('a');
  expect(await screen.findByText('7')).toBeTruthy();
  await press('Đóng');

  let answer = (_info: object) => {};
  await press('b');
  expect(await screen.findByText('3')).toBeTruthy();
  expect(screen.queryByText('7')).toBeNull();
  await press('Đóng');
  replies['info/a'] = Promise.resolve({ ...done, countCorrects: 7 });
  await press('a');
  // From here on a question about 'a' stays open until `answer` is called, which leaves room to
  // check that the figures of 'b' are gone.
  replies['info/a'] = new Promise(resolve => {
    answer = resolve;
  });
  expect(screen.queryByText('3')).toBeNull();
  await act(async () => answer({}));
  await press('Xem chi tiết');
  // The route needs only the id of the tapped test, so the details open even after an empty reply.
  expect(opened).toEqual([['TestCoreResult', { testId: 'a', typeApp: 'Velmora' }]]);
});

test.each([
  [{ countCorrects: 2, countQuestion: 3 }, '66%'],
  [{ countCorrects: 0, countQuestion: 0 }, 0],
  [{}, 0],
])('accuracy of %j is %s', (info, accuracy) => expect(accuracyOf(info)).toBe(accuracy));

// In the second row the counts for "False" and "Skip" and the duration are missing, so only three
// of the six rows remain.
test.each([
  [
    'a test under way shows its time alone',
    { status: 1, countQuestion: 5, duration: 45 },
    ['Time'],
  ],
  [
    'figures that are 0 stand, missing ones do not',
    { status: 2, countCorrects: 0, countQuestion: 5 },
    ['Total', 'True', 'Acur'],
  ],
])('%s', (_case, info, keys) => {
  expect(figuresOf(info).map(([key]) => key)).toEqual(keys);
});
