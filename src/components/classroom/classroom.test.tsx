import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { become } from '@/platform/app-state/fake';
import * as alerts from '@/shared/alerts';
import { Globals } from '@/shared/globals';
import { tokenWith } from '@/shared/testing/token';
import { delay } from '@/shared/time';
import { updateDigitalClassroomScreen } from '@/store/digital-classroom/slice';
import { AssignmentTabs, DigitalClassroom } from '.';
import { IeltsMissionList } from './IeltsMissionList';
import { TimeTableWidget } from './timetable/TimeTableWidget';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));

const token = tokenWith();
const now = Math.floor(Date.now() / 1000);
const press = async (name: string | RegExp) =>
  userEvent.press(await screen.findByRole('button', { name }));

const homework = (name: string, rest: object = {}) => ({
  assignId: name,
  name,
  status: 0,
  assignmentType: 0,
  startTime: now,
  timeEnd: now + 1000,
  className: 'Toán 9A1',
  subjectCode: ['TOAN'],
  ...rest,
});
const mission = (title: string) => ({
  _id: title,
  title,
  endTime: now + 1000,
  subjectCode: 'TOAN',
});

test('the home widget sorts the first five that are open, and no others', async () => {
  const names = ['A', 'B', 'C', 'D', 'E', 'F', 'G'];
  const data = [
    homework('Đã hết hạn', { timeEnd: now - 1 }),
    ...names.map((name, place) => homework(`Bài ${name}`, { timeEnd: now + 1000 + place })),
  ];
  const asked = playServer({
    'assign-student-suggest': { data },
    listmission: [mission('Ôn tập')],
  });
  const { opened } = await renderScreen(AssignmentTabs, { token });
  await screen.findByText('Bài A');
  expect(asked).toEqual([expect.stringContaining('pageSize=20')]);
  expect(screen.getAllByText(/^Bài .$|hết hạn/).map(node => node.props.children)).toEqual([
    'Bài E',
    'Bài D',
    'Bài C',
    'Bài B',
    'Bài A',
  ]);
  await userEvent.press(screen.getByRole('tab', { name: 'Nhiệm vụ tự học' }));
  await press(/^Ôn tập/);
  expect(opened).toMatchObject([['MissonDetail', { subjectId: 'TOAN' }]]);
});

test.each([425, 70])(
  'whoever waits for the tasks keeps the %i points that they took at the last start',
  async height => {
    playServer({ 'assign-student-suggest': { data: [homework('Bài A')] } });
    await renderScreen(AssignmentTabs, { token });
    await screen.findByText('Bài A');
    const [list] = screen.container.queryAll(
      host => host.props.onLayout && within(host).queryByText('Bài A') !== null,
    );
    // A browser takes what is under another screen out of the layout.
    for (const measured of [height, 0])
      if (list) await fireEvent(list, 'layout', { nativeEvent: { layout: { height: measured } } });
    await screen.unmount();

    playServer({ 'assign-student-suggest': new Promise(() => {}) });
    await renderScreen(AssignmentTabs, { token });
    const rooms = () =>
      screen.container.queryAll(
        ({ props }) => StyleSheet.flatten(props.style)?.minHeight === height,
      );
    await waitFor(() => expect(rooms()).toHaveLength(1));
    // One bar is 40 high, with 8 between two of them.
    expect((rooms()[0]?.children.length ?? 9) * 48 - 8).toBeLessThanOrEqual(height);
  },
);

test('of two IELTS rows the one tapped last opens, whichever reply comes first', async () => {
  const [first, second] = ['a', 'b'].map(id => ({
    _id: id,
    typeMission: 0,
    startTime: 0,
    endTime: now + 1000,
    info: { configId: 'c', groupId: 'g', name: `Mock ${id}`, status: 0 },
  }));
  let answer = () => {};
  const slow = new Promise(resolve => {
    answer = () => resolve({});
  });
  playServer({ 'list-assign': { data: [first, second] }, 'c/a': {}, 'c/b': slow });
  const data = [first, second] as never;
  const { opened } = await renderScreen(() => <IeltsMissionList data={data} />, { token });
  await act(async () => {
    for (const name of ['Làm bài Mock a', 'Làm bài Mock b'])
      void fireEvent.press(screen.getByRole('button', { name }));
  });
  await act(async () => answer());
  await waitFor(() => expect(opened).toMatchObject([['IeltsSchoolDetail', { id: 'b' }]]));
  expect(screen.queryByLabelText('Đang tải')).toBeNull();
});

test('each section of the tab stands or fails by itself', async () => {
  const replies: Replies = {
    'assign-student-suggest': { data: [homework('Bài cũ', { startTime: 1 }), homework('Bài mới')] },
    listmission: [],
    'list-assign': { message: 'wrong' },
    'assigned/all': { data: null },
  };
  const asked = playServer(replies);
  const { store } = await renderScreen(DigitalClassroom, { token });
  await screen.findByText('Bài mới');
  expect(screen.getAllByText(/^Bài (mới|cũ)$/).map(node => node.props.children)).toEqual([
    'Bài mới',
    'Bài cũ',
  ]);
  await waitFor(() => expect(screen.getAllByText('Bạn chưa có nhiệm vụ nào')).toHaveLength(2));

  for (const list of ['assign-student-suggest', 'listmission', 'list-assign']) replies[list] = 500;
  await act(async () => void store.dispatch(updateDigitalClassroomScreen()));
  // The timetable has had no answer either.
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: 'Tải lại dữ liệu' })).toHaveLength(3),
  );
  const reload = screen.getAllByRole('button', { name: 'Tải lại dữ liệu' });
  expect(screen.getByText('Bài mới')).toBeTruthy();
  // Nor has the tab begun anew, with its week: two watchers have served that once.
  expect(asked.filter(call => call.includes('class/student'))).toHaveLength(2);
  replies.listmission = [mission('Ôn tập')];
  for (const button of reload) await userEvent.press(button);
  expect(await screen.findByText('Ôn tập')).toBeTruthy();
});

test.each([
  [2, 'Bài làm đang được chấm điểm.'],
  [4, 'Bài tập chưa được mở.'],
  [6, 'Hết thời gian làm bài.'],
  [7, undefined],
])('a homework of status %s says %s', async (status, notice) => {
  playServer({
    'assign-student-suggest': { data: [homework('Bài', { status })] },
    'assignment/info': { data: { name: 'Bài', status: 0, totalQuestion: 3 } },
  });
  await renderScreen(DigitalClassroom, { token });
  await press(/Bài, |Bài tự luyện/);
  expect(await screen.findByText(notice ?? 'Bắt đầu')).toBeTruthy();
  expect(Globals.timeEndInListHomeWork).toBe(now + 1000);
});

const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const weekOf = (classSubjectName: string, classSubjectId?: string) => ({
  dataTimetable: {
    a: Object.fromEntries(
      DAYS.map(day => [day, [{ index: 1, session: 0, classSubjectName, classSubjectId }]]),
    ),
  },
});

test('a week that does not come leaves nothing of the one before', async () => {
  const replies: Replies = {
    'class/student': [{ classId: 'a' }],
    'timeUsing=': weekOf('Toán', 'toan'),
    'schedule/list': null,
    'timetable-date': { data: { listAssignLMS: [{ name: 'Hình thang' }] } },
  };
  playServer(replies);
  const complain = jest.spyOn(alerts, 'alertErrApi').mockReturnValue();
  await renderScreen(TimeTableWidget, { token });
  await press(/Tiết 1/);
  expect(await screen.findByText('Hình thang')).toBeTruthy();
  await userEvent.press(screen.getByLabelText('Đóng'));
  // Its online class must stay within reach.
  replies['timetable-date'] = 404;
  await press(/Tiết 1/);
  await userEvent.press(await screen.findByLabelText('Đóng'));
  delete replies['timetable-date'];
  await press(/Tiết 1/);
  await waitFor(() => expect(complain).toHaveBeenCalledTimes(1));

  delete replies['timeUsing='];
  replies['schedule/list'] = 500;
  await press('Tuần sau');
  await screen.findByText('Không tải được dữ liệu');
  expect(screen.queryByText('Toán')).toBeNull();
  expect(screen.getByRole('tab', { name: 'Thứ 2', selected: true })).toBeTruthy();
  replies['timeUsing='] = weekOf('Ngữ văn');
  await press('Tải lại dữ liệu');
  expect(await screen.findByText('Ngữ văn')).toBeTruthy();

  // What is held online may be missing alone.
  replies['schedule/list'] = null;
  await press(/^Không tải được lớp học tương tác/);
  await waitFor(() => expect(screen.queryByText(/lớp học tương tác/)).toBeNull());
});

test('at midnight the week goes on by itself', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 26, 23, 59, 50) });
  const asked = playServer({
    'class/student': [{ classId: 'a' }],
    'timeUsing=': weekOf('Toán'),
    'schedule/list': null,
  });
  await renderScreen(TimeTableWidget, { token });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const now = () => screen.getByRole('button', { name: 'Hôm nay' });
  await wait(15);
  expect(screen.getByText('Chủ nhật | 27/12/2026')).toBeTruthy();
  jest.setSystemTime(new Date(2026, 11, 27, 23, 59, 50));
  await wait(15);
  expect(screen.getByText('Thứ 2 | 28/12/2026')).toBeTruthy();
  expect(now()).toBeDisabled();
  const monday = new Date(2026, 11, 28).getTime() / 1000;
  expect(asked.some(call => call.includes(`schedule/list/student/${monday}/`))).toBe(true);

  await userEvent.press(screen.getByRole('button', { name: 'Tuần sau' }));
  await wait(86_400);
  expect(screen.getByText('Thứ 2 | 04/01/2027')).toBeTruthy();
  jest.useRealTimers();
});

test('whoever turns to another week as soon as they are back stays there', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 27, 21) });
  playServer({
    'class/student': [{ classId: 'a' }],
    'timeUsing=': weekOf('Toán'),
    'schedule/list': null,
  });
  await renderScreen(TimeTableWidget, { token });
  await act(async () => become('background'));
  jest.setSystemTime(new Date(2026, 11, 28, 7));
  await act(async () => become('active'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await userEvent.press(screen.getByRole('button', { name: 'Tuần sau' }));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Thứ 2 | 04/01/2027')).toBeTruthy();
  jest.useRealTimers();
});

test('a Monday that is asked for with a lapsed token is asked for again with the renewed one', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 27, 21) });
  const replies: Replies = {
    'class/student': [{ classId: 'a' }],
    'timeUsing=': weekOf('Toán'),
    'schedule/list': null,
  };
  const asked = playServer(replies);
  await renderScreen(TimeTableWidget, { token });
  await act(async () => become('background'));
  jest.setSystemTime(new Date(2026, 11, 28, 7));
  replies['timeUsing='] = 401;
  // The clock that all screens share wakes first.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Không tải được dữ liệu')).toBeTruthy();
  replies['timeUsing='] = weekOf('Ngữ văn');
  // A fast line renews the token within the same second.
  jest.setSystemTime(
    Number(asked.findLast(call => call.includes('timeUsing='))?.slice(-10)) * 1000,
  );
  await act(async () => become('active'));
  expect(await screen.findByText('Ngữ văn')).toBeTruthy();
  jest.useRealTimers();
});

test.each([
  ['null for a timetable', { dataTimetable: null }, 'Bạn chưa có lịch học'],
  ['an empty record', {}, 'Bạn chưa có lịch học'],
  ['null', null, 'Bạn chưa có lịch học'],
  ['a failure', { status: 0, message: 'Lỗi' }, 'Không tải được dữ liệu'],
])('a school that replies %s', async (_name, reply, seen) => {
  playServer({ 'class/student': [{ classId: 'a' }], 'timeUsing=': reply, 'schedule/list': null });
  await renderScreen(TimeTableWidget, { token });
  expect((await screen.findAllByText(seen)).length).toBeGreaterThan(0);
});

test.each([
  ['a failure, then the classes', 500, [{ classId: 'a' }], 'Toán'],
  ['other classes, then these', [{ classId: 'b' }], [{ classId: 'a' }], 'Toán'],
  ['the classes, then a failure', [{ classId: 'a' }], 500, 'Toán'],
  ['two failures', 500, 500, 'Không tải được dữ liệu'],
])('the week after %s', async (_name, first, second, seen) => {
  let land = () => {};
  const later = new Promise(resolve => {
    land = () => resolve(second);
  });
  const replies: Replies = { 'timeUsing=': weekOf('Toán'), 'schedule/list': null };
  const asked = playServer(replies);
  Object.defineProperty(replies, 'class/student', {
    enumerable: true,
    get: () => (asked.filter(call => call.includes('class/student')).length > 1 ? later : first),
  });
  await renderScreen(TimeTableWidget, { token });
  await act(() => delay(50));
  expect(screen.queryByText('Không tải được dữ liệu')).toBeNull();
  land();
  await act(() => delay(50));
  expect(screen.getByText(seen)).toBeTruthy();
});
