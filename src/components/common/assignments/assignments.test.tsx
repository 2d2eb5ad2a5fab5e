/*
 * Checks the assignment card from its pure rules up to whole presses. The first tables feed
 * numbers to `panelOf`, `rowsOf` and the score helpers. The later ones render a small list around
 * `useAssignmentOpener`, give `playServer` the replies, and then look at the screens opened, the
 * addresses asked and the alerts shown. Several tests change a reply or hold it back halfway,
 * since the order of server answers and presses is what they are about.
 */
import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { showAlert } from '@/platform/alert';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { tokenWith } from '@/shared/testing/token';
import { playServer, renderScreen } from '../testing/renderScreen';
import { panelOf, rowsOf, scoreBadge, scoreText } from './panels';
import { SchoolPause } from './SchoolPause';
import { useAssignmentOpener } from './useAssignmentOpener';
import { useMayViewResult } from './viewRule';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const token = tokenWith();
const { ToDo, Doing, Submit, Done, NotOpen, TimeOut, TimeOutDontDo } = AssigmentInfoStatus;
/**
 * Waits for the button to appear, so a test can press straight after a step that still has a
 * request under way.
 */
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

/**
 * The common reply: 6 of 8 right in 2700 seconds. Tests spread it and override just the fields
 * they are about.
 */
const info = {
  name: 'Đề số 1',
  status: Done as number,
  assignmentType: 1 as const,
  assignmentContentType: 0 as 0 | 1 | 2 | 3 | 14,
  duration: 2700,
  totalQuestion: 8,
  totalCorrect: 6,
  accuracy: 75,
  permissionViewResult: 0 as 0 | 1 | 2,
};

test.each([
  // status, permission, deadline passed, panel
  [Done, 0, false, 3],
  [Done, 1, false, 8],
  [Done, 1, true, 3],
  [Done, 2, true, 9],
  [ToDo, 1, false, 0],
  [5, 0, true, 5],
  [TimeOut, 0, true, 6],
] as const)('status %d with permission %d, deadline passed %s: panel %d', (...row) => {
  // Permission 1 has to wait for the deadline and the others don't: with Done, 1 and false
  // `mayView` is false and panel 8 comes out. Permission 2 may view, yet `panelOf` still turns it
  // into 9.
  const [status, permissionViewResult, isOver, panel] = row;
  expect(
    panelOf({ status, permissionViewResult }, { mayView: permissionViewResult !== 1 || isOver }),
  ).toBe(panel);
});

test.each([
  ['questions done', {}, 3, 'Time 45, Total 8, True 6, FalseAndSkip 2, Acur 75'],
  ['photos done', { assignmentContentType: 3 }, 3, 'Time 45'],
  ['files done', { assignmentContentType: 14 }, 3, ''],
  ['files to do', { assignmentContentType: 14 }, 0, ''],
  ['photos under way', { assignmentContentType: 3 }, 1, 'Time 45'],
  ['nothing right', { totalCorrect: 0 }, 3, 'Time 45, Total 8, True 0, FalseAndSkip 8, Acur 75'],
  ['no duration', { duration: undefined }, 9, 'Total 8'],
] as const)('figures of %s', (_case, changes, panel, rows) => {
  // Worked from `info`: 2700 / 60 gives Time 45 and 8 - 6 gives FalseAndSkip 2. With nothing right
  // the True row stays as 0, and Acur keeps its 75 because accuracy is passed on as the server
  // gave it.
  const content = { info: { ...info, ...changes } as typeof info, assignmentType: 1 };
  const shown = rowsOf(panel, { ...content, allAnswered: false });
  expect(shown.map(row => row.join(' ')).join(', ')).toBe(rows);
});

test.each([
  [9.5, 'score_10', '9.5'],
  [9, 'score_9', '9'],
  [5, 'score_5', '5'],
  [3, 'score_3', '3'],
  [7.456, 'score_9', '7.46'],
  [10, 'score_10', '10'],
])('a score of %d', (score, badge, text) => {
  expect([scoreBadge(score), scoreText(score)]).toEqual([badge, text]);
});

const assignment = { assignId: 'a', name: 'Đề số 1', assignmentType: 1, timeEnd: 0 } as const;
/**
 * Plays the part of a list that hands over the status it was loaded with, which may differ from
 * what the server says by now. The hook's modals have to be rendered here, or pressing would show
 * nothing.
 */
const List = ({ status, timeStart }: { status: number; timeStart?: number }) => {
  const { openAssignment, assignmentModals } = useAssignmentOpener('list');
  return (
    <>
      <Text
        role="button"
        onPress={() => openAssignment({ ...assignment, timeStart, status, subjectId: 'TOAN' })}
      >
        Mở
      </Text>
      {assignmentModals}
    </>
  );
};

test.each([
  [0, 'AssigmentCorePlaying', 'AssigmentCoreResult'],
  [1, 'HomeWorkPdf', 'SchoolResultPDF'],
  [2, 'AssigmentCorePlaying', 'SchoolResultPmg'],
  [3, 'HomeWorkCamera', 'SchoolResultPmg'],
  [12, 'HomeWorkPDF2025', 'SchoolResultPDF2025'],
  [14, 'HomeWorkShareFile', 'SchoolTabResultSharedFile'],
])('content of kind %d is played in %s and looked at in %s', async (kind, player, result) => {
  // Kept in a variable because the test changes its status later: the reply holds this same
  // object, so the next request for the info sees the change.
  const reply = { ...info, assignmentContentType: kind, status: ToDo as number };
  const asked = playServer({
    'assignment/info': { data: reply },
    'assignment/start': { data: { assignId: 'a1', questionId: 'q', status: Doing } },
    'assignment/doing': { data: { logId: 'log' } },
  });
  const { opened } = await renderScreen(() => <List status={reply.status} />, { token });
  await press('Mở');
  await press('Bắt đầu');
  // The whole list is compared, so a second navigation after one press would fail here.
  expect(opened).toEqual([[player, expect.anything()]]);
  // `itemData` is gathered from several places: assignId from the start reply ('a1', not the
  // list's 'a'), logId from the doing reply and subjectCode from the subjectId of the list.
  if (player !== 'AssigmentCorePlaying') {
    expect(opened[0]?.[1]).toMatchObject({
      itemData: { assignId: 'a1', logId: 'log', subjectCode: 'TOAN', title: 'Đề số 1' },
    });
  }
  // The address spells it "assigment-start", unlike the key of the reply above. One press may ask
  // for one start only.
  expect(asked.filter(address => address.includes('assigment-start'))).toHaveLength(1);

  // From here on the server reports the work as done, so opening the same card again has to offer
  // the result.
  reply.status = Done;
  await press('Mở');
  await press('Chi tiết');
  // Index 0 is the player opened before. The result is opened with the list's own id 'a', not with
  // the 'a1' of the start reply.
  expect(opened[1]?.[0]).toBe(result);
  expect(opened[1]?.[1]).toMatchObject({ assignId: 'a' });
});

test.each([
  [Doing, 'Tiếp tục', Done, 'Chi tiết'],
  [ToDo, 'Bắt đầu', Submit, 'Bài làm đang được chấm điểm.'],
  [Doing, 'Tiếp tục', TimeOut, /^Bạn chưa nhấn nút nộp bài/],
  [ToDo, 'Bắt đầu', TimeOutDontDo, 'Bạn đã quá giờ hạn làm bài.'],
] as const)(
  'with status %d "%s" on an old card begins nothing that is by now %d',
  async (...row) => {
    const [status, name, next, text] = row;
    const reply = { ...info, status: status as number };
    const asked = playServer({
      'assignment/info': { data: reply },
      'assignment/start': { data: { assignId: 'a1', questionId: 'q', status: Doing } },
    });
    // Gets `status` and not `reply.status`, so that the list keeps its old value after the reply
    // changes.
    const { opened } = await renderScreen(() => <List status={status} />, { token });
    await press('Mở');
    // The button must be on the screen before the reply changes, or the card would load the new
    // status right away and never be an old one.
    await screen.findByRole('button', { name });
    reply.status = next;
    await press(name);
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name })).toBeNull();
    // Neither a screen nor a request with "start" in its address: the press may only bring the
    // card up to date.
    expect([opened, asked.filter(address => address.includes('start'))]).toEqual([[], []]);
  },
);

test.each([
  ['once the player has opened', undefined, ['AssigmentCorePlaying']],
  ['at once if the card closes before the server knows', 'assignment/start', []],
  ['at once if the card closes before the player opens', 'assignment/doing', []],
])('the lists of the classroom hear of a start %s', async (_case, slow, players) => {
  const replies: Record<string, unknown> = {
    'assignment/info': { data: { ...info, status: ToDo } },
    'assignment/start': { data: { assignId: 'a1', questionId: 'q', status: Doing } },
    'assignment/doing': { data: { logId: 'log' } },
  };
  // Does nothing until a slow reply replaces it, so the last steps can call it in every case.
  let answer = () => {};
  // Swaps the chosen reply for a promise that gives the same reply once `answer` is called, which
  // leaves time to close the card in between.
  if (slow) {
    const reply = replies[slow];
    replies[slow] = new Promise(resolve => {
      answer = () => resolve(reply);
    });
  }
  playServer(replies);
  const { opened, store } = await renderScreen(() => <List status={ToDo} />, { token });
  // Notes how many screens were open at each change of `isUpdate`: [1] means the player came
  // first, [0] that the lists heard without one.
  const heard: number[] = [];
  let { isUpdate } = store.getState().digitalReducer;
  store.subscribe(() => {
    const next = store.getState().digitalReducer.isUpdate;
    // Subscribers run after any dispatch, so only a changed value counts as news.
    if (next !== isUpdate) heard.push(opened.length);
    isUpdate = next;
  });
  await press('Mở');
  await press('Bắt đầu');
  if (slow) {
    expect(heard).toEqual([]);
    // More than one element may answer to this name; the first is enough to close the card.
    await userEvent.press(screen.getAllByRole('button', { name: 'Đóng' })[0] as never);
    // With a slow start nobody knows of it until the answer comes. With a slow "doing" the start
    // is already known, so the lists must hear on closing, before that answer.
    if (slow === 'assignment/start') await act(async () => answer());
  }
  await waitFor(() => expect(heard).toEqual([players.length]));
  // Lets the late "doing" reply in after the card has closed: it must open no player and cause no
  // second change. Where the promise has been resolved before, calling again has no effect.
  await act(async () => answer());
  expect(opened.map(([name]) => name)).toEqual(players);
  expect(heard).toHaveLength(1);
});

test.each([
  ['opens in an hour', 3_600, 'Chưa đến giờ làm bài'],
  ['has opened since the list was loaded', -1, 'Bắt đầu'],
])('homework that %s', async (_case, seconds, text) => {
  playServer({ 'assignment/info': { data: { ...info, status: ToDo } } });
  const timeStart = Date.now() / 1000 + seconds;
  await renderScreen(() => <List status={NotOpen} timeStart={timeStart} />, { token });
  await press('Mở');
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a refused start says why and leaves the button free', async () => {
  playServer({
    'assignment/info': { data: { ...info, status: ToDo } },
    'assignment/start': { status: 10, message: 'Hết giờ rồi', data: null },
  });
  const { opened } = await renderScreen(() => <List status={ToDo} />, { token });
  await press('Mở');
  await press('Bắt đầu');
  // The second argument of `showAlert` is the message, which has to be the server's own words.
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe('Hết giờ rồi');
  expect(screen.getByRole('button', { name: 'Bắt đầu' })).not.toBeBusy();
  expect(opened).toEqual([]);
});

test.each([[null], [{}], [{ status: 5, data: null }]])(
  'an assignment of which the server only says %j closes again',
  async reply => {
    playServer({ 'assignment/info': reply });
    // Calls left by an earlier test would otherwise end the `waitFor` below at once.
    jest.mocked(showAlert).mockClear();
    await renderScreen(() => <List status={ToDo} />, { token });
    await press('Mở');
    await waitFor(() => expect(showAlert).toHaveBeenCalled());
    const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect(title).toBe('Không tồn tại data');
    // The mocked alert draws no button, so its handler is called by hand; that is what closes the
    // card.
    await act(async () => buttons?.[0]?.onPress?.());
    expect(screen.queryByRole('button', { name: 'Đóng' })).toBeNull();
  },
);

const submit = jest.fn();
/**
 * One question has status 1, one has 0 and one has none, so the sheet is only partly answered.
 */
const Player = () => (
  <SchoolPause
    modalVisible
    pauseModal
    assignId="a"
    title="Đề số 1"
    assignmentContentType={12}
    dataQuestion={{ totalQuestion: 3, dataList: [{ status: 1 }, { status: 0 }, {}] }}
    gotoDetailPDF2025={submit}
  />
);

test('a player that rests can hand in although the line is down', async () => {
  // No reply is given for the info, so what the card shows has to come from the props.
  playServer({});
  jest.mocked(showAlert).mockClear();
  await renderScreen(Player, { token });
  expect(await screen.findByText('Số câu đã trả lời')).toBeOnTheScreen();
  await press('Nộp bài');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a result goes by the assignment it was opened for, whatever is tapped behind it', async () => {
  Object.assign(Globals, {
    permissionViewResult: 1,
    timeEndInListHomeWork: Date.now() / 1000 + 60,
  });
  const { result, rerender } = await renderHook(useMayViewResult);
  // Stands for a tap on another assignment, which overwrites the shared globals. The first one
  // ended 60 seconds from now under permission 1, so its answer must stay false after the
  // rerender.
  Object.assign(Globals, { permissionViewResult: 0 });
  await rerender(undefined);
  expect(result.current).toBe(false);
});
