import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';
import * as alerts from '@/shared/alerts';
import { playServer, type Replies, renderScreen } from '../testing/renderScreen';
import { useIeltsAssignmentOpener } from './useIeltsAssignmentOpener';

const assignment = (id: string, status = 1) => ({
  _id: id,
  typeMission: 0,
  startTime: 0,
  endTime: 0,
  info: { configId: 'c1', groupId: 'g1', name: 'Mock test 1', status },
});

const Buttons = () => {
  const openIeltsAssignment = useIeltsAssignmentOpener();
  const first = assignment('a');
  const second = assignment('b');
  return (
    <>
      <Button title="a" onPress={() => openIeltsAssignment(first, 'start')} />
      <Button title="b" onPress={() => openIeltsAssignment(second, 'start')} />
      <Button title="again" onPress={() => openIeltsAssignment(assignment('a', 2), 'start')} />
      <Button title="result" onPress={() => openIeltsAssignment(first, 'result')} />
    </>
  );
};
const list = { data: [assignment('a'), assignment('b')] };
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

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
  await act(async () => answer({ data: { typeSectionNow: 3 } }));
  expect(opened).toEqual([
    ['IeltsSchoolDetail', expect.objectContaining({ id: 'b', typeSectionNow: 2, start: true })],
  ]);
});

test('a result opens at once; a start that fails says so', async () => {
  const replies: Replies = { list };
  const asked = playServer(replies);
  const complain = jest.spyOn(alerts, 'alertErrApi').mockReturnValue();
  const { opened } = await renderScreen(Buttons);
  await press('result');
  expect(opened).toEqual([
    ['IeltsSchoolDetail', expect.objectContaining({ start: false, result: true })],
  ]);
  expect(asked).toEqual([]);
  await press('a');
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(1));
  replies['config/c1/a'] = 500;
  await press('a');
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(2));
  replies['config/c1/a'] = { message: 'none' };
  await press('a');
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]).toMatchObject(['IeltsSchoolDetail', { typeSectionNow: null, start: true }]);
});

test.each([
  ['goes on', 'a', 1, { start: true, result: false }],
  ['was handed in since', 'a', 2, { start: false, result: true }],
  ['is to be done again', 'again', 2, { start: true, result: false }],
])('work that %s opens accordingly', async (_, button, status, way) => {
  playServer({ list: { data: [assignment('a', status)] }, 'config/c1/a': {} });
  const { opened } = await renderScreen(Buttons);
  await press(button);
  await waitFor(() => expect(opened).toMatchObject([['IeltsSchoolDetail', way]]));
});
