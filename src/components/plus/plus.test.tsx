import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { VIDEO_EMBED, VIMEO_EMBED } from '@/shared/settings';
import { tokenWith } from '@/shared/testing/token';
import { updateTokenAction } from '@/store/auth/slice';
import type { PlusCourse } from '@/store/plus/types';
import { ListMyLearns, PlusMyCoursesTab } from '.';
import { courseTarget } from './courseTarget';
import { lessonAddress, lessonPage } from './lessonPage';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

test.each<[change: Partial<PlusCourse>, route: string]>([
  [{ totalLesson: 5, hashtags: ['AMC10'] }, 'ListMyLearns'],
  [{ hashtags: ['Bebras', 'AMC'] }, 'InternalAmc'],
  [{ hashtags: ['Bebras 2027'] }, 'InternalBebrash'],
  [{ hashtags: ['IELTS'] }, 'Ielts'],
  [{ hashtags: ['QIB'] }, 'InternationalAmcBebrashCourse'],
  [{ hashtags: ['amc'] }, 'ListMyLearns'],
  [{ hashtags: null }, 'ListMyLearns'],
  [JSON.parse('{ "hashtags": [null, "AMC"] }'), 'InternalAmc'],
])('the course %j opens %s', (change, route) => {
  const course = { id: 'k', name: 'Khoá', totalLesson: 0, hashtags: [], urlThumbnail: '' };
  expect(courseTarget({ ...course, ...change }, 'C9')[0]).toBe(route);
});

test.each([
  ['https://vimeo.com/123/ab', `${VIMEO_EMBED}video/123?h=ab`],
  ['http://vimeo.com/123/ab', 'http://vimeo.com/123/ab'],
  ['https://player.vimeo.com/video/123', 'https://player.vimeo.com/video/123'],
  ['https://www.youtube.com/watch?v=abc', `${VIDEO_EMBED}abc`],
  ['http://m.youtube.com/shorts/aB3_-678901', `${VIDEO_EMBED}aB3_-678901`],
  [
    'https://www.youtube.com/embed/aB3_-678901?start=9',
    'https://www.youtube.com/embed/aB3_-678901?start=9',
  ],
  ['https://example.com/film?v=1', 'https://example.com/film?v=1'],
  ['abc-1', `${VIDEO_EMBED}abc-1`],
  ['javascript:alert("https://example.com")', ''],
  [undefined, ''],
])('the lesson %s frames %s', (url, address) => expect(lessonAddress(url)).toBe(address));

test('an address stays inside its attribute', () => {
  const { html } = lessonPage('https://example.com/"><script>alert(1)</script>', '#fff');
  expect(html).not.toContain('<script>alert');
});

const categories = (name: string) => ({
  status: 1,
  data: [{ id: 'a', categoryName: name, data: [{ id: 'c', name: `Khoá ${name}` }, null] }, null],
});

test('a new grade never shows the courses of the one before, even if its own do not come', async () => {
  const server: Record<string, unknown> = { 'category/C9': categories('lớp 9') };
  playServer(server);
  const { store } = await renderScreen(PlusMyCoursesTab, { token: tokenWith({ GradeId: 'C9' }) });
  expect(await screen.findByText('Khoá lớp 9')).toBeTruthy();
  await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());

  const next = tokenWith({ GradeId: 'C8' });
  await act(async () => void store.dispatch(updateTokenAction({ token: next })));
  await waitFor(() => expect(screen.queryByText('Khoá lớp 9')).toBeNull());
  expect(await screen.findByText('Không có dữ liệu')).toBeTruthy();
  await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());
});

test('a grade without courses offers nothing to load again', async () => {
  playServer({ 'category/C9': { status: 16, message: 'Không có nội dung' } });
  await renderScreen(PlusMyCoursesTab, { token: tokenWith({ GradeId: 'C9' }) });
  await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());
  expect(screen.getByText('Không có dữ liệu')).toBeTruthy();
  expect(screen.queryByText('Tải lại dữ liệu')).toBeNull();
});

test('a renewed sign-in brings the courses anew without moving them', async () => {
  const replies: Record<string, unknown> = { 'category/C9': categories('lớp 9') };
  playServer(replies);
  const rewind = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const { store } = await renderScreen(PlusMyCoursesTab, { token: tokenWith({ GradeId: 'C9' }) });
  await screen.findByText('Khoá lớp 9');
  await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());
  rewind.mockClear();
  const pulled = () =>
    screen.root
      ?.queryAll(({ props }) => props.refreshControl)
      .map(({ props }) => props.refreshControl.props.refreshing);

  let answer = (_reply: object) => {};
  replies['category/C9'] = new Promise(resolve => {
    answer = resolve;
  });
  const before = store.getState().newVelMoraPlusReducer.myCourseCategory;
  const next = tokenWith({ GradeId: 'C9', iat: 1 });
  await act(async () => void store.dispatch(updateTokenAction({ token: next })));
  expect(store.getState().newVelMoraPlusReducer.isLoadingCategory).toBe(true);
  // An iPhone's list makes room for a spinner, wherever it has been scrolled to.
  expect(pulled()).toEqual([false]);
  await act(async () => answer(categories('lớp 9')));
  await waitFor(() =>
    expect(store.getState().newVelMoraPlusReducer.myCourseCategory).not.toBe(before),
  );
  expect(rewind).not.toHaveBeenCalled();
});

test('hands the whole chapter to the player as it came, and draws lessons without their fields', async () => {
  const listLesson = [{ order: 2, lessonName: 'Hai' }, { order: 1, lessonName: 'Một' }, {}];
  playServer({ 'course/k': { status: 1, data: { listChapter: [{ order: 1, listLesson }, {}] } } });
  const params = { id: 'k', title: 'Khoá' };
  const { opened } = await renderScreen(ListMyLearns, { token: tokenWith(), params });
  await userEvent.press(await screen.findByRole('button', { name: /^1/ }));
  await userEvent.press(await screen.findByText('Một'));
  expect(opened).toEqual([
    ['VideoCourse1', { listLesson, lesson: listLesson[1], statusbar: 'dark-content' }],
  ]);
});
