/**
 * The services leave some forms of their replies open, and different people wrote them. Here they answer
 * otherwise than our stand-in does.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { AccountProfile } from '@/components/account';
import { AssignmentTabs } from '@/components/classroom';
import { TimeTableWidget } from '@/components/classroom/timetable/TimeTableWidget';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { ClassListScreen, HomeworkListScreen } from '@/components/homework';
import { ListPracticeIeltsSkill } from '@/components/ielts/practice/ListPracticeIeltsSkill';
import { CourseTopics, useTopics } from '@/components/lectures/CourseTopics';
import { sendComment } from '@/components/lectures/discussion/sendComment';
import { TopicDiscussionModal } from '@/components/lectures/discussion/TopicDiscussionModal';
import { OnlineClassHistory, OnlineScreen } from '@/components/live-classes';
import { MissionDetailScreen, MissionScreen } from '@/components/missions';
import { PlusMyCoursesTab } from '@/components/plus';
import {
  LearningChartScreen,
  ProcessHistoryScreen,
  StudyActivityScreen,
} from '@/components/progress';
import { ExamProblemScreen, ExamSchoolScreen } from '@/components/school-exams';
import {
  BookScreen,
  CompetitionTestList,
  ExamsCategoryNew,
  VideoAndTheoryPlayer,
  VideoSubjectsScreen,
} from '@/components/self-study';
import { VideoLessonCore } from '@/modules';
import type { ScreenProps } from '@/shared/navigation/screen';
import { tokenWith } from '@/shared/testing/token';
import { delay } from '@/shared/time';
import { doing, submitAssigmentDoneRequest } from '@/store/assigment-playing/slice';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/web-view', () => ({ WebView: () => null }));

const Stack = createNativeStackNavigator();

const now = Math.floor(Date.now() / 1000);
const token = tokenWith({ userId: '7' });
const topic = { id: '3', title: 'Ôn thi' };
const Discussion = () => <TopicDiscussionModal topic={topic} closeModal={() => {}} />;
const comment = { id: 5, owner: 7, content: 'Chào lớp', created: now, childCount: 0 };

const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const periods = [{ index: 1, session: 0, classSubjectName: 'Toán' }];
const week = Object.fromEntries(DAYS.map(day => [day, periods]));

test.each([
  [
    'the week of a class',
    TimeTableWidget,
    {},
    { 'class/student': [{ classId: 4 }], 'timeUsing=': { dataTimetable: { 4: week } } },
    /Toán/,
  ],
  [
    'a lesson',
    VideoLessonCore,
    { id: 4 },
    { 'content-media/4': { title: 'Phim', typeContent: 1 } },
    'Phim',
  ],
  [
    'the pupil’s own comment',
    Discussion,
    {},
    { 'comments/list': { status: 1, data: [comment], totalRecords: 1 } },
    '...',
  ],
])('%s is found by an id that is a number', async (_what, Screen, params, replies, seen) => {
  playServer({ 'schedule/list': null, ...replies });
  await renderScreen(Screen, { token, params });
  expect(await screen.findByText(seen)).toBeTruthy();
});

test('a comment whose reply was lost is found by its owner, and goes out once', async () => {
  const asked = playServer({
    'comments/list': { status: 1, data: [comment], totalRecords: 1 },
    comments: 500,
  });
  const place = { topicId: topic.id, content: comment.content };
  await expect(sendComment(place, '7', new Map())).resolves.toEqual({ data: comment });
  expect(asked.filter(call => call.startsWith('POST'))).toHaveLength(1);
});

const List = (props: ScreenProps<'ListHomeWork'>) => (
  <>
    <Text onPress={() => props.navigation.navigate('SupportCenter')}>Làm bài</Text>
    <HomeworkListScreen {...props} />
  </>
);
const Player = ({ navigation }: ScreenProps<'SupportCenter'>) => (
  <Text onPress={() => navigation.goBack()}>Nộp bài</Text>
);
/** Messages name their homework with a text. */
const message = { idClass: 'a', goFrom: 'notification', assignId: '5' };
const Road = () => (
  <Stack.Navigator>
    <Stack.Screen name="ListHomeWork" component={List as never} initialParams={message} />
    <Stack.Screen name="SupportCenter" component={Player as never} />
  </Stack.Navigator>
);

test('the homework of a message opens again once it is handed in', async () => {
  const homework = { assignId: 5, name: 'Căn', status: 2, timeEnd: now };
  playServer({ 'assign/class/a': { status: 1, data: [homework] } });
  const { store } = await renderScreen(Road, { token });
  const notice = 'Bài làm đang được chấm điểm.';
  await screen.findByText(notice);
  await fireEvent.press(screen.getByText('Làm bài'));
  expect(screen.queryByText(notice)).toBeNull();
  await act(async () => {
    store.dispatch(doing.success({ data: { ...homework, data: [] } } as never));
    store.dispatch(submitAssigmentDoneRequest({} as never));
  });
  await fireEvent.press(screen.getByText('Nộp bài'));
  expect(await screen.findByText(notice)).toBeTruthy();
});

const FAILURES = /Không tải được|Có lỗi xảy ra|Unknown Error/;
const course = { courseId: 'c' };
const Topics = () => <CourseTopics {...useTopics(course)} />;
const maths = { gradeId: 'C9', subjectId: 'TOAN', subjectName: 'Toán' };
const lesson = { topicId: 't', subTopicId: 's', idDataTopic: 'd', dataTopics: [] };
const contest = { itemData: { testCategoryId: 'amc' }, title: 'AMC' };
const NO_CONTENT = { status: 16, message: 'Không có nội dung' };
const NO_TESTS = /^Không có bài kiểm tra nào/;
const NO_DATA = 'Hiện tại không có dữ liệu';

type Case = [
  what: string,
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own properties.
  screen: ComponentType<any>,
  params: object,
  replies: Replies,
  seen: string | RegExp,
];
const NOTHING_THERE: Case[] = [
  [
    'a school without a timetable',
    TimeTableWidget,
    {},
    { 'class/student': [{ classId: 'a' }], 'timeUsing=': { dataTimetable: null } },
    'Bạn chưa có lịch học',
  ],
  [
    'a pupil of no class',
    TimeTableWidget,
    {},
    { 'class/student': null, 'timeUsing=': { dataTimetable: { a: week } } },
    'Bạn chưa có lịch học',
  ],
  ['no missions', MissionScreen, {}, { listmission: null }, 'Không có nhiệm vụ'],
  ['home without homework', AssignmentTabs, {}, { 'student-suggest': { status: 14 } }, NO_DATA],
  ['no classes', ClassListScreen, {}, { 'class/student': null }, NO_DATA],
  [
    'a video without comments',
    VideoAndTheoryPlayer,
    lesson,
    { 'list-comment': { comments: null }, 'video-course': { data: { title: 'Căn', url: 'a' } } },
    'Căn',
  ],
  ['a contest without tests', CompetitionTestList, contest, { amc: { data: null } }, NO_TESTS],
  ['no school exams', ExamSchoolScreen, {}, { 'exam/list': null }, NO_DATA],
  [
    'a school exam without tests',
    ExamProblemScreen,
    { examId: 'e' },
    { 'exam/detail': { data: null } },
    /^Hiện tại chưa có bài thi/,
  ],
  [
    'a new pupil’s history',
    ProcessHistoryScreen,
    {},
    { 'account/statistic': null, activity: null },
    'Luyện tập',
  ],
  ['a new pupil’s profile', AccountProfile, {}, { 'account/statistic': null }, '0 câu/giờ'],
  ['a new pupil’s chart', LearningChartScreen, {}, { chart: { data: null } }, 'Không có dữ liệu'],
  ['a new pupil’s diary', StudyActivityScreen, {}, { account: { scoreLogs: null } }, 'Học ít'],
  [
    'a class without homework',
    HomeworkListScreen,
    { idClass: 'a' },
    { 'assign/class/a': NO_CONTENT },
    'Không có bài tập được giao',
  ],
  ['a subject without tests', ExamsCategoryNew, maths, { 'pageIndex=0': NO_CONTENT }, NO_TESTS],
  [
    'a subject without textbooks',
    BookScreen,
    { id: 'TOAN', item: { id: 'TOAN', text: 'Toán' } },
    { 'book-group': { status: 1, data: [] } },
    'Không có bộ sách nào.',
  ],
  ['no subjects with lessons', VideoSubjectsScreen, {}, { 'list-subject': NO_CONTENT }, NO_DATA],
  [
    'no IELTS practices',
    ListPracticeIeltsSkill,
    { id: '1' },
    { listPractice: { status: 1, data: null } },
    'No data found',
  ],
  [
    'a pupil without live classes',
    OnlineScreen,
    {},
    { classroom: { classList: null } },
    /^Giới thiệu lớp/,
  ],
  ['a course without topics', Topics, {}, { 'topics/list': { data: [] } }, 'Chưa có chủ đề nào'],
];
const holdsNothing = (reply: unknown) =>
  Object.values(reply ?? {}).every(
    value => typeof value !== 'object' || Object.keys(value ?? {}).length === 0,
  );
/** The same in HTTP's own words. */
const in204 = (replies: Replies): Replies =>
  Object.fromEntries(
    Object.entries(replies).map(([part, reply]) => [
      part,
      holdsNothing(reply) ? new Response(null, { status: 204 }) : reply,
    ]),
  );

test.each([
  [
    'a mission without tasks',
    MissionDetailScreen,
    { item: { _id: 'm' } },
    { missiondetail: { listProblem: null, listTest: null } },
    'Nhiệm vụ được giao',
  ] as Case,
  ...NOTHING_THERE,
  ...NOTHING_THERE.map(
    ([what, Screen, params, replies, seen]): Case => [
      `HTTP 204: ${what}`,
      Screen,
      params,
      in204(replies),
      seen,
    ],
  ),
])('%s is no outage', async (_what, Screen, params, replies, seen) => {
  playServer({ 'schedule/list': null, ...replies });
  await renderScreen(Screen, { token, params });
  expect((await screen.findAllByText(seen))[0]).toBeTruthy();
  await act(() => delay(50));
  expect(screen.queryByText(FAILURES)).toBeNull();
});

test.each([
  [
    'live classes joined',
    OnlineClassHistory,
    { item: { classId: 'a' } },
    'Không tìm thấy lịch sử!',
  ],
  ['Plus courses', PlusMyCoursesTab, {}, 'Không có dữ liệu'],
])('HTTP 204 for %s offers nothing to load again', async (_what, Screen, params, seen) => {
  playServer({ '': new Response(null, { status: 204 }) });
  await renderScreen(Screen, { token, params });
  await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());
  expect(screen.getByText(seen)).toBeTruthy();
  expect(screen.queryByText('Tải lại dữ liệu')).toBeNull();
});

test.each([
  ['a contest', CompetitionTestList, contest, 'amc'],
  ['a school exam', ExamProblemScreen, { examId: 'e' }, 'exam/detail'],
  ['a pupil’s chart', LearningChartScreen, {}, 'chart'],
])(
  'an error record with null for its data is no empty list of %s',
  async (_what, Screen, params, list) => {
    playServer({ [list]: { status: 0, message: 'Không tải được: hệ thống bận', data: null } });
    await renderScreen(Screen, { token, params });
    expect(await screen.findByText(FAILURES)).toBeTruthy();
  },
);

test.each(
  ['class/student', 'schedule/list'].flatMap((list): [string, string, unknown, boolean][] => [
    [list, 'an error record', { status: 0, message: 'Hệ thống bận' }, true],
    [list, 'a page of the gateway', new Response('<html>'), true],
    [list, 'a school that has none', { status: 14, message: 'Không được truy cập' }, false],
    [list, 'null', null, false],
  ]),
)('the week takes for an outage, as %s: %s, %j, %s', async (list, _what, reply, isOutage) => {
  playServer({ 'class/student': [], 'timeUsing=': null, 'schedule/list': null, [list]: reply });
  await renderScreen(TimeTableWidget, { token });
  const seen = isOutage ? FAILURES : 'Bạn chưa có lịch học';
  expect((await screen.findAllByText(seen))[0]).toBeTruthy();
  expect(screen.queryAllByText(FAILURES)).toHaveLength(isOutage ? 1 : 0);
});

const time = String(now);
const CLOCK = /\d\d:\d\d/;

test.each([
  [
    'a school exam',
    ExamSchoolScreen,
    {},
    { 'exam/list': [{ id: 'e', title: 'Thi thử', timeStart: time, timeEnd: time }] },
    CLOCK,
  ],
  [
    'a live class',
    OnlineClassHistory,
    { item: { classId: 'a' } },
    { getjoinschedule: { listSchedule: [{ start_time: time, joinedDate: time }] } },
    CLOCK,
  ],
  [
    'a comment',
    Discussion,
    {},
    { 'comments/list': { status: 1, data: [{ ...comment, created: time }], totalRecords: 1 } },
    /trước$/,
  ],
])('the time of %s may come as a text', async (_what, Screen, params, replies, seen) => {
  playServer(replies);
  await renderScreen(Screen, { token, params });
  expect((await screen.findAllByText(seen))[0]).toBeTruthy();
});
