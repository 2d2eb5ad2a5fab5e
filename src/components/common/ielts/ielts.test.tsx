/*
 * Checks how an IELTS assignment is opened when taps overlap, replies are late or lost, or the
 * list on the screen is out of date. `Buttons` stands in for a list of cards, and `playServer` or
 * a spy on `ieltsApi` supplies the answers. A start sends two requests, the list and the config,
 * and both have to come in before anything opens.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { showAlert } from '@/platform/alert';
import * as alerts from '@/shared/alerts';
import { ieltsApi } from '@/store/ielts/api';
import { playServer, type Replies, renderScreen } from '../testing/renderScreen';
import { useIeltsAssignmentOpener } from './useIeltsAssignmentOpener';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// The mocks are shared by the whole file, and `choose` reads the last alert, which must not be one
// of an earlier test.
beforeEach(() => jest.clearAllMocks());

/**
 * With status 1 the work is begun but not in; 2 means it was handed in.
 */
const assignment = (id: string, status = 1) => ({
  _id: id,
  typeMission: 0,
  startTime: 0,
  endTime: 0,
  info: { configId: 'c1', groupId: 'g1', name: 'Mock test 1', status },
});

/**
 * 'a' and 'again' are the same assignment with different knowledge: the first card shows it as
 * going on, the second as handed in. 'waiting' is there as long as a question is out.
 */
const Buttons = () => {
  const { openIeltsAssignment, asked } = useIeltsAssignmentOpener();
  const first = assignment('a');
  const second = assignment('b');
  return (
    <>
      <Button title="a" onPress={() => openIeltsAssignment(first, 'start')} />
      <Button title="b" onPress={() => openIeltsAssignment(second, 'start')} />
      <Button title="again" onPress={() => openIeltsAssignment(assignment('a', 2), 'start')} />
      <Button title="result" onPress={() => openIeltsAssignment(first, 'result')} />
      {asked && <Text>waiting</Text>}
    </>
  );
};
const list = { data: [assignment('a'), assignment('b')] };
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/** Presses a button of the alert that was raised last. */
const choose = async (option: string) => {
  // The buttons are the third argument of `showAlert`. 'Cancel' has no `onPress`, so choosing it
  // does nothing.
  const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  await act(async () => buttons.find(({ text }) => text === option)?.onPress?.());
};

test('of two taps while the server is asked the later one opens its section', async () => {
  let answer = (_reply: object) => {};
  const slow = new Promise(resolve => {
    answer = resolve;
  });
  playServer({ list, 'config/c1/a': slow, 'config/c1/b': { data: { typeSectionNow: 2 } } });
  const { opened } = await renderScreen(Buttons);
  await press('a');
  await press('b');
  await waitFor(() => expect(opened).toHaveLength(1));
  // The answer for 'a' comes after 'b' has opened and must not add a second route.
  await act(async () => answer({ data: { typeSectionNow: 3 } }));
  expect(opened).toEqual([
    ['IeltsSchoolDetail', expect.objectContaining({ id: 'b', typeSectionNow: 2, start: true })],
  ]);
});

// The two replies are given in the order of the taps, and the number is how many routes are open
// at the end.
test.each([
  ['the first reply opens it', [{}, {}], 1],
  ['a lost one leaves it to the next', [500, {}], 1],
  ['only the last outage is told', [500, 500], 0],
])('of two taps on one card %s', async (_, replies, count) => {
  const answers: ((reply: unknown) => void)[] = [];
  const fetched = playServer({ list });
  // Each call leaves its own resolver in `answers`, so the test decides when and how each tap is
  // answered.
  const config = jest.spyOn(ieltsApi, 'getConfigAssignIelts').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answers.push(reply =>
          reply === 500 ? reject(new Error('lost')) : resolve(reply as never),
        );
      }),
  );
  const complain = jest.spyOn(alerts, 'alertErrApi').mockReturnValue();
  const { opened } = await renderScreen(Buttons);
  await press('a');
  await press('a');
  // Both taps went out: two list requests at the server and two config calls at the spy.
  expect([fetched.length, answers.length]).toEqual([2, 2]);
  expect(screen.getByText('waiting')).toBeOnTheScreen();
  const [first, last] = replies;
  await act(async () => answers[0]?.(first));
  // After the first reply nobody has been told of an outage yet, because the second tap may still
  // succeed.
  expect([opened.length, complain.mock.calls.length]).toEqual([first === 500 ? 0 : 1, 0]);
  await act(async () => answers[1]?.(last));
  // Either a route or a complaint, never both: with [500, {}] it is [1, 0], with [500, 500] it is
  // [0, 1].
  expect([opened.length, complain.mock.calls.length]).toEqual([count, 1 - count]);
  expect(screen.queryByText('waiting')).toBeNull();
  config.mockRestore();
});

test('an outage that ends the questions of two taps at one moment is told once', async () => {
  playServer({ list });
  let lose = () => {};
  const line = new Promise<never>((_, reject) => {
    lose = () => reject(new Error('lost'));
  });
  const config = jest.spyOn(ieltsApi, 'getConfigAssignIelts');
  // Both taps get the same promise, so a single `lose` rejects them together.
  config.mockReturnValueOnce(line).mockReturnValueOnce(line);
  const complain = jest.spyOn(alerts, 'alertErrApi').mockReturnValue();
  await renderScreen(Buttons);
  await press('a');
  await press('a');
  await act(async () => lose());
  expect(complain).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('waiting')).toBeNull();
});

test('a result opens at once; a start that fails says so', async () => {
  // The object is kept because the test changes it between presses, and each later press is
  // answered from the changed replies.
  const replies: Replies = { list };
  const asked = playServer(replies);
  const complain = jest.spyOn(alerts, 'alertErrApi').mockReturnValue();
  const { opened } = await renderScreen(Buttons);
  await press('result');
  expect(opened).toEqual([
    ['IeltsSchoolDetail', expect.objectContaining({ start: false, result: true })],
  ]);
  // The result needs no question to the server.
  expect(asked).toEqual([]);
  // No config reply is set yet, so this start fails; the next ones fail by a 500 and by a list
  // with status 0.
  await press('a');
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(1));
  replies['config/c1/a'] = 500;
  await press('a');
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(2));
  Object.assign(replies, { list: { status: 0, message: 'busy' }, 'config/c1/a': {} });
  await press('a');
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(3));
  // A config without `data` is no failure: the section is then null and the work starts.
  Object.assign(replies, { list, 'config/c1/a': { message: 'none' } });
  await press('a');
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]).toMatchObject(['IeltsSchoolDetail', { typeSectionNow: null, start: true }]);
});

test.each([
  ['goes on', 'a', 1, { start: true, result: false }],
  ['was handed in since', 'a', 2, { start: false, result: true }],
])('work that %s opens accordingly', async (_, button, status, way) => {
  // The card itself says status 1, so in the second row only the server's list knows that the work
  // is in.
  playServer({ list: { data: [assignment('a', status)] }, 'config/c1/a': {} });
  const { opened } = await renderScreen(Buttons);
  await press(button);
  await waitFor(() => expect(opened).toMatchObject([['IeltsSchoolDetail', way]]));
});

test('what the pupil knows to be in begins anew only once they have said so', async () => {
  const asked = playServer({ list: { data: [assignment('a', 2)] }, 'config/c1/a': {} });
  const { opened } = await renderScreen(Buttons);
  await press('again');
  await choose('Cancel');
  // Until the pupil agrees, neither a request nor a route goes out.
  expect([opened, asked]).toEqual([[], []]);
  await press('again');
  await choose('Redo');
  // The list says 2 as well, yet it starts: the card already showed the work as done, so that is
  // no news to the pupil.
  await waitFor(() =>
    expect(opened).toMatchObject([['IeltsSchoolDetail', { start: true, result: false }]]),
  );
});
