import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { BookScreen, CourseListScreen, TextbookCourseScreen, VideoSubjectsScreen } from '..';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const maths = { id: 'TOAN', text: 'Toán' };
const [kntt, cd] = [
  { id: 'KNTT', text: 'Kết nối', icon: '' },
  { id: 'CD', text: 'Cánh diều', icon: '' },
];
const course = (...titles: string[]) => ({
  status: 1,
  data: { name: titles[0], chapters: titles.map(title => ({ title, lessons: [] })) },
});
const base = { 'book-group': { status: 1, data: [kntt, cd] } };

/** A reply that comes when it is told to. */
const late = () => {
  let send = (_reply: unknown) => {};
  const reply = new Promise(resolve => {
    send = resolve;
  });
  return { reply, send: (body: unknown) => act(async () => send(body)) };
};
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
const openCourse = (replies: Replies, nameBook?: string) => {
  playServer(replies);
  const params = { subjectId: 'TOAN', nameBook };
  return renderScreen(TextbookCourseScreen, { token: tokenWith(), params });
};

test.each([
  ['subjects', VideoSubjectsScreen, {}, 'list-subject', { status: 1, data: [maths] }, 'Toán'],
  ['series', BookScreen, { item: maths, id: 'TOAN' }, 'book-group', base['book-group'], 'Kết nối'],
  ['chapters', TextbookCourseScreen, { subjectId: 'TOAN' }, 'doing/TOAN', course('Căn'), 'Căn'],
  [
    'courses',
    CourseListScreen,
    { subjectId: 'TOAN' },
    'doing/TOAN',
    [{ courseId: '1', courseName: 'Khóa 1', courseIntro: '' }],
    'Khóa 1',
  ],
])('%s: an outage reads as one, as does an error record', async (...row) => {
  const [, Screen, params, path, reply, text] = row;
  const server: Replies = {};
  playServer(server);
  await renderScreen(Screen, { token: tokenWith(), params });
  await screen.findByText('Không tải được dữ liệu');
  server[path] = { status: 0, message: 'Lỗi' };
  await press('Tải lại dữ liệu');
  await screen.findByText('Không tải được dữ liệu');
  server[path] = reply;
  await press('Tải lại dữ liệu');
  expect((await screen.findAllByText(text))[0]).toBeTruthy();
});

test.each([
  [
    'taken',
    { success: true },
    [['LessonProblem', { subjectId: 'TOAN', bgBook: '#42C9A0', nameBook: 'Cánh diều' }]],
  ],
  ['refused', { success: false }, []],
  ['lost', 503, []],
])('a series that the server has %s', async (_what, reply, expected) => {
  const asked = playServer({ ...base, 'select/TOAN/CD': reply });
  const { opened } = await renderScreen(BookScreen, {
    token: tokenWith(),
    params: { item: maths, id: 'TOAN' },
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Cánh diều' }));
  await press('Xác nhận');
  await waitFor(() => expect(asked).toContain('POST api/lesson-video/select/TOAN/CD'));
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(opened).toEqual(expected);
  expect(screen.queryByText('Bạn đã chọn bộ sách') === null).toBe(expected.length > 0);
});

test('who takes the choice back isn’t led on by the late reply', async () => {
  const slow = late();
  playServer({ ...base, 'select/TOAN/CD': slow.reply });
  const { opened } = await renderScreen(BookScreen, {
    token: tokenWith(),
    params: { item: maths, id: 'TOAN' },
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Cánh diều' }));
  await press('Xác nhận');
  await press('Chọn lại');
  await slow.send({ success: true });
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(opened).toEqual([]);
});

const switchTo = async (name: string) => {
  await press(/Đổi bộ sách/);
  await userEvent.press(await screen.findByRole('radio', { name }));
  await press('Xác nhận');
};
const follows = (name: string) =>
  screen.getByLabelText(`Đổi bộ sách: ${name}`, { includeHiddenElements: true });

test('another series: its name comes with its chapters, or not at all', async () => {
  const server: Replies = {
    ...base,
    'doing/TOAN': course('Căn'),
    'select/TOAN/CD': { success: true },
  };
  await openCourse(server, 'Kết nối');
  await screen.findAllByText('Căn');
  delete server['doing/TOAN'];
  await switchTo('Cánh diều');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Xác nhận' })).toBeEnabled());
  follows('Kết nối');
  expect(screen.getAllByText('Căn', { includeHiddenElements: true })[0]).toBeTruthy();
  server['doing/TOAN'] = course('Tam giác');
  await press('Xác nhận');
  await screen.findAllByText('Tam giác');
  follows('Cánh diều');
  expect(screen.queryByText('Căn')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Xác nhận' })).toBeNull();
});

test('the first course comes too late for a series that was left', async () => {
  const slow = late();
  const server: Replies = {
    ...base,
    'doing/TOAN': slow.reply,
    'select/TOAN/CD': { success: true },
  };
  await openCourse(server, 'Kết nối');
  await screen.findByRole('button', { name: /Đổi bộ sách/ });
  server['doing/TOAN'] = course('Tam giác');
  await switchTo('Cánh diều');
  await screen.findAllByText('Tam giác');
  await slow.send(course('Căn'));
  expect(screen.queryByText('Căn')).toBeNull();
});

test('each activity opens its player, and an unknown one nothing', async () => {
  const activities = [
    { activityType: 0, title: 'Bài 1', idNumbrook: 'p' },
    { activityType: 2, title: 'Phim', idVideo: 'v' },
    { activityType: 3, title: 'Đề 1', idTest: 't' },
    { activityType: 3, title: 'Đề không có' },
    { activityType: 4, title: 'Phiếu' },
  ];
  const lessons = [{ title: 'Bài học', status: 2, activities }];
  const { opened } = await openCourse({
    ...base,
    'doing/TOAN': { status: 1, data: { chapters: [{ title: 'Căn', lessons }] } },
    'practice/info/p': { status: 0 },
  });
  await userEvent.press(await screen.findByText('Căn'));
  for (const { title } of activities) {
    await userEvent.press(await screen.findByRole('button', { name: new RegExp(`${title}$`) }));
  }
  expect(opened).toEqual([
    ['PracticeCorePlaying', { problemCode: 'p', typeApp: 'Velmora', statusbar: 'dark-content' }],
    ['VideoLessonCore', { id: 'v' }],
    ['TestCorePlaying', { testId: 't', typeApp: 'Velmora' }],
  ]);
});

test.each([
  ['finished', { title: 'Bài 1', status: 2 }, 'Bài luyện đã kết thúc', 'Làm lại'],
  ['anybody’s guess', 500, 'Không tải được dữ liệu', 'Tải lại dữ liệu'],
  [
    'told by an error record',
    { status: 0, message: 'Lỗi' },
    'Không tải được dữ liệu',
    'Tải lại dữ liệu',
  ],
])('a practice that is %s never begins anew at one tap', async (_case, info, told, button) => {
  const activities = [{ activityType: 0, title: 'Bài 1', idNumbrook: 'p' }];
  const chapters = [{ title: 'Căn', lessons: [{ title: 'Bài học', status: 0, activities }] }];
  const { opened } = await openCourse({
    ...base,
    'doing/TOAN': { status: 1, data: { chapters } },
    'practice/info/p': info,
  });
  await userEvent.press(await screen.findByText('Căn'));
  await userEvent.press(await screen.findByRole('button', { name: /Bài 1$/ }));
  await screen.findByText(told);
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Bắt đầu' })).toBeNull();
  expect(opened).toEqual([]);
});

test('the choice of a series waits for the figures of a practice: an iPhone would show only one', async () => {
  const slow = late();
  const activities = [{ activityType: 0, title: 'Bài 1', idNumbrook: 'p' }];
  const chapters = [{ title: 'Căn', lessons: [{ title: 'Bài học', status: 0, activities }] }];
  await openCourse({
    ...base,
    'doing/TOAN': { status: 1, data: { chapters } },
    'practice/info/p': slow.reply,
  });
  await userEvent.press(await screen.findByText('Căn'));
  await press(/Bài 1$/);
  await press(/Đổi bộ sách/);
  expect(screen.queryByRole('button', { name: 'Xác nhận' })).toBeNull();
  await slow.send({ status: 2 });
  await screen.findByText('Bài luyện đã kết thúc');
});

test('the list of courses stays empty for a subject that has one textbook course', async () => {
  playServer({ 'doing/ANHTHPT2': course('Unit 1') });
  await renderScreen(CourseListScreen, { token: tokenWith(), params: { subjectId: 'ANHTHPT2' } });
  await screen.findByText(/Hãy chọn một khóa/);
  await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());
  expect(screen.queryByText('Unit 1')).toBeNull();
});
