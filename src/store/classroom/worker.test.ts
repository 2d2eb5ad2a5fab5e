import { describeRequests } from '../testing/requests';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import {
  classes,
  classOnlineReducer,
  filtered,
  found,
  hashtags,
  highlights,
  history,
  join,
  recents,
  schedule,
  tube,
  tubeSubjects,
  virtualClasses,
} from './slice';
import type { OnlineClassSchedule } from './types';
import { watchClassRoomAsync } from './worker';

const FAILED = 'Có lỗi xảy ra!';
const LOADING = [0, 1, 2, 3, 4];
const math = { classId: 'c1' };
const lesson = (scheduleName: string) => ({ scheduleName }) as OnlineClassSchedule;

const listOf = (
  action: (typeof tube)['action'] | (typeof found)['action'],
  key: 'listTube' | 'subjectTube' | 'highLights' | 'listData' | 'listSearch' | 'hashTag',
) => ({
  action,
  reply: [{ id: 'v1' }],
  keeps: ({ classOnlineReducer: state }: { classOnlineReducer: Record<typeof key, unknown> }) =>
    state[key],
  success: [{ id: 'v1' }],
  failure: [],
  tells: 'nobody' as const,
});

describeRequests('live classes', {
  classes: {
    action: classes.action,
    payload: { isLoadingClass: true },
    reply: { count: 1, classList: [math] },
    keeps: ({ classOnlineReducer: { listClass, checkRegister, classErrors } }) => [
      listClass,
      checkRegister,
      classErrors,
    ],
    success: [[math], false, null],
    failure: [[], false, FAILED],
    tells: 'nobody',
    latest: true,
  },
  'lessons of a class': {
    action: schedule.action,
    payload: { classId: 'c1', isLoadingClassRoom: true },
    reply: { count: 9, listSchedule: [lesson('1')] },
    keeps: ({ classOnlineReducer: { scheduleList, isLoadingClassRoom, loadingMore } }) => [
      scheduleList,
      isLoadingClassRoom,
      loadingMore,
    ],
    success: [[lesson('1')], false, false],
    failure: [[], false, false],
    tells: 'nobody',
    latest: true,
  },
  'lessons that the pupil joined': {
    action: history.action,
    payload: { classId: 'c1', userId: 'u1' },
    reply: { listSchedule: [lesson('1')] },
    keeps: ({ classOnlineReducer: { studentId, isLoadingHistory } }) => [
      studentId,
      isLoadingHistory,
    ],
    success: [[lesson('1')], false],
    failure: [[], false],
    tells: 'nobody',
    latest: true,
  },
  'recent lessons': {
    action: recents.action,
    payload: { classId: 'c1', isLoadingClassRoom: true },
    reply: { listSchedule: [lesson('1')] },
    keeps: ({ classOnlineReducer: state }) => [state.recents, state.isLoadingRecents],
    success: [[lesson('1')], false],
    failure: [[], false],
    tells: 'nobody',
    latest: true,
  },
  'virtual classes': {
    action: virtualClasses.action,
    reply: { data: { listSchedule: [] } },
    keeps: ({ classOnlineReducer }) => classOnlineReducer.virtual,
    success: { listSchedule: [] },
    failure: [],
    tells: 'nobody',
    latest: true,
  },
  'login of a virtual class': {
    action: join.action,
    reply: { message: 'Chưa bắt đầu' },
    keeps: ({ classOnlineReducer }) => classOnlineReducer.joinClass,
    success: { message: 'Chưa bắt đầu' },
    failure: { error: FAILED },
    tells: 'res',
    rejected: FAILED,
    latest: true,
  },
  'video groups': listOf(tube.action, 'listTube'),
  'video subjects': listOf(tubeSubjects.action as never, 'subjectTube'),
  highlights: listOf(highlights.action as never, 'highLights'),
  'filtered videos': { ...listOf(filtered.action as never, 'listData'), latest: true },
  'found videos': { ...listOf(found.action, 'listSearch'), latest: true },
  hashtags: {
    ...listOf(hashtags.action as never, 'hashTag'),
    tells: undefined,
    rejected: FAILED,
  },
});

const after = (...actions: { type: string }[]) =>
  actions.reduce(
    classOnlineReducer,
    undefined as ReturnType<typeof classOnlineReducer> | undefined,
  );
const refresh = classes.action({ token: '', isLoadingClass: true });
const further = classes.action({ token: '' });
const listed = (count: number, ...classIds: string[]) =>
  classes.success({ count, classList: classIds.map(classId => ({ classId })) as never });

test.each([
  ['the first load draws placeholders', [refresh], { listClass: LOADING, isLoadingClass: true }],
  [
    'a pupil without classes is introduced to them',
    [refresh, listed(0)],
    { listClass: [], checkRegister: true, notMoreData: true, isLoadingClass: false },
  ],
  [
    'after a failure too',
    [refresh, classes.failure(new Error()), refresh, listed(0)],
    { listClass: [], checkRegister: true, classErrors: null, notMoreData: true },
  ],
  [
    'a later page adds to the classes, an empty one ends them',
    [refresh, listed(3, 'a', 'b'), further, listed(3, 'c'), further, listed(3)],
    {
      listClass: [{ classId: 'a' }, { classId: 'b' }, { classId: 'c' }],
      checkRegister: false,
      notMoreData: true,
      loadingMore: false,
    },
  ],
])('%s', (_case, actions, state) => {
  expect(after(...actions)).toMatchObject(state);
});

const page = (classId: string, number: number) => ({
  token: '',
  classId,
  page: number,
  isLoadingClassRoom: number === 0,
});
const lessons = (asked: ReturnType<typeof page>, ...names: string[]) =>
  schedule.success({ count: 9, listSchedule: names.map(lesson) }, asked);

test('the lessons of a class grow page by page', () => {
  const [first, second] = [page('c1', 0), page('c1', 1)];
  const state = after(
    schedule.action(first),
    lessons(first, '1', '2'),
    schedule.action(second),
    lessons(second, '3'),
  );
  expect(state).toMatchObject({
    scheduleList: [lesson('1'), lesson('2'), lesson('3')],
    notMoreData: false,
  });
});

test.each([
  ['', 'api/vidlune/listhashtag/C9'],
  ['TOAN', 'api/vidlune/hashtag/C9/TOAN'],
])('hashtags of the subject "%s"', (subjectCode, path) => {
  const { store } = createWorkerStore(classOnlineReducer, watchClassRoomAsync);
  const sent = serverAnswers([]);
  store.dispatch(hashtags.action({ gradeCode: 'C9', subjectCode }));
  expect(sent.mock.calls.at(-1)?.[0]).toContain(path);
});
