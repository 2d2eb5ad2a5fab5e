import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { FRAMING_PAGES } from '@/shared/settings';
import { tokenWith } from '@/shared/testing/token';
import { getDataVideoFromCourseId } from '@/store/video/slice';
import { TheoryCourseScreen, VideoAndTheoryPlayer } from '..';
import { replaceCmt } from './comments/badKeywords';
import { timeAgo } from './comments/timeAgo';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Where the theory of iPhones and of Android once had different addresses.
jest.mock('react-native/Libraries/Utilities/Platform', () =>
  jest.requireActual('react-native/Libraries/Utilities/Platform.android'),
);
let mockShown = '';
let mockBase = '';
jest.mock('@/platform/web-view', () => ({
  WebView: ({ source }: { source: { html: string; baseUrl: string } }) => {
    mockShown = source.html;
    mockBase = source.baseUrl;
    return null;
  },
}));

const token = tokenWith();
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

describe('a course', () => {
  const topic = (topicId: string, topicName: string) => ({ topicId, topicName });
  const server = (): Record<string, unknown> => ({
    'video-course/video-course/ANH?': [{ courseId: 'anh', courseName: 'Tiếng Anh 9' }],
    'topic-v2/anh': { topics: [topic('t1', 'Mệnh đề'), topic('t2', 'Câu hỏi')] },
    'topic-v2/cu': { topics: [topic('x', 'Của khoá khác')] },
  });

  test('that can’t be loaded shows nothing of the one before, and can be asked for again', async () => {
    const replies = server();
    const course = replies['video-course/video-course/ANH?'];
    replies['video-course/video-course/ANH?'] = 500;
    playServer(replies);
    const { store } = await renderScreen(TheoryCourseScreen, {
      token,
      params: { subjectId: 'ANHTHPT2' },
    });
    store.dispatch(getDataVideoFromCourseId({ courseId: 'cu' }));
    await waitFor(() => expect(store.getState().videoReducer.data).toHaveLength(1));
    expect(screen.queryByText('Của khoá khác')).toBeNull();
    replies['video-course/video-course/ANH?'] = course;
    await userEvent.press(screen.getByText('Tải lại dữ liệu'));
    expect(await screen.findByText('Mệnh đề')).toBeTruthy();
    expect(screen.getByText('Tiếng Anh 9')).toBeTruthy();
  });

  test('keeps a topic closed whose content didn’t come, and asks again at the next tap', async () => {
    const replies = server();
    playServer(replies);
    const { opened } = await renderScreen(TheoryCourseScreen, {
      token,
      params: { subjectId: 'ANH' },
    });
    await screen.findByText('Mệnh đề');
    await press('Mệnh đề');
    await waitFor(() => expect(screen.queryByLabelText('Đang tải')).toBeNull());
    expect(screen.queryByText('Không có dữ liệu')).toBeNull();

    const lessons = [
      { id: 'l1', title: 'Bài 1' },
      { id: 'l2', title: 'Bài 2' },
    ];
    replies['sub-video-topic/t1'] = [topic('s1', 'Khái niệm')];
    replies['list-video-topic/t1/s1'] = lessons;
    await press('Mệnh đề');
    await userEvent.press(await screen.findByText('Khái niệm'));
    await userEvent.press(await screen.findByText('- Bài 2'));
    const place = { topicId: 't1', subTopicId: 's1', idDataTopic: 'l2' };
    expect(opened).toEqual([
      ['VideoAndTheoryPlayer', { ...place, dataTopics: lessons, statusbar: 'light-content' }],
    ]);
  });
});

describe('a lesson', () => {
  const params = {
    topicId: 't',
    subTopicId: 's',
    idDataTopic: 'a',
    dataTopics: ['a', 'b', 'c'].map(id => ({ id, title: `Bài ${id}` })),
  };
  const pick = async (title: string) => {
    await press('Mở danh sách');
    await userEvent.press(screen.getByRole('menuitem', { name: title }));
  };
  const said = (text: string) => ({
    comments: [[{ username: 'an', displayName: 'An', time: 0, comment: `<p>${text}</p>` }]],
  });
  const server = (): Record<string, unknown> => ({
    'detail-video-topic/t/s/a': { type: 1, data: { title: 'Video a', url: 'phimAAAAAAA' } },
    'detail-video-topic/t/s/b': { type: 1, data: { title: 'Video b', url: 'phimBBBBBBB' } },
    'detail-video-topic/t/s/c': { type: 5, data: { title: 'Bài đọc c', content: 'Nội dung c' } },
    'list-comment/t/s/a': said('Về bài a'),
    'list-comment/t/s/b': said('Về bài b'),
    'list-comment/t/s/c': said('Về bài c'),
  });

  test('is the last one picked, whichever comes first', async () => {
    const asked = playServer(server());
    await renderScreen(VideoAndTheoryPlayer, { token, params });
    expect(await screen.findByText('Về bài a')).toBeTruthy();
    await pick('Bài b');
    expect(screen.queryByText('Về bài a')).toBeNull();
    await pick('Bài c');
    expect(await screen.findByText('Bài đọc c')).toBeTruthy();
    expect(mockShown).toContain('Nội dung c');
    expect(screen.queryByText(/Về bài/)).toBeNull();
    const details = asked.filter(line => line.includes('detail-video-topic'));
    expect(details.at(-1)).toMatch(/c$/);
  });

  test('to read stays in sight until the next one comes, and has no comments', async () => {
    const next = { type: 5, data: { title: 'Bài đọc b', content: 'Nội dung b' } };
    const asked = playServer({ ...server(), 'detail-video-topic/t/s/b': next });
    await renderScreen(VideoAndTheoryPlayer, { token, params });
    await screen.findByText('Về bài a');
    await pick('Bài c');
    await screen.findByText('Bài đọc c');
    await pick('Bài b');
    expect(screen.queryByText('Xem trên Youtube')).toBeNull();
    await screen.findByText('Bài đọc b');
    expect(mockShown).toContain('Nội dung b');
    expect(asked.filter(line => line.includes('list-comment/t/s/b'))).toEqual([]);
  });

  test('with a film stands at a web address that has its libraries, too', async () => {
    const content = '<iframe src="https://phim.example/a"></iframe>';
    playServer({ ...server(), 'detail-video-topic/t/s/a': { type: 5, data: { content } } });
    await renderScreen(VideoAndTheoryPlayer, { token, params });
    await waitFor(() => expect(mockShown).toContain(content));
    expect(mockBase).toBe(FRAMING_PAGES);
  });

  test('gets back a comment that could not be sent, and nobody else’s lesson does', async () => {
    const replies = server();
    playServer(replies);
    await renderScreen(VideoAndTheoryPlayer, { token, params });
    await screen.findByText('Về bài a');
    const field = () => screen.getByLabelText('Bình luận');
    await userEvent.type(field(), 'Em cảm ơn cô');
    await press('Gửi bình luận');
    await waitFor(() => expect(field()).toHaveDisplayValue('Em cảm ơn cô'));

    await pick('Bài b');
    await screen.findByText('Về bài b');
    expect(field()).toHaveDisplayValue('');
    await pick('Bài a');
    await screen.findByText('Về bài a');
    expect(field()).toHaveDisplayValue('Em cảm ơn cô');

    replies['create-comment'] = { _id: '1' };
    replies['list-comment/t/s/a'] = said('Em cảm ơn cô');
    await press('Gửi bình luận');
    expect(await screen.findByText('Em cảm ơn cô')).toBeTruthy();
    expect(field()).toHaveDisplayValue('');
  });

  test('is told the same words once, and loses none that could not be sent', async () => {
    const replies = server();
    const asked = playServer(replies);
    await renderScreen(VideoAndTheoryPlayer, { token: tokenWith({ userName: 'an' }), params });
    await screen.findByText('Về bài a');
    const field = () => screen.getByLabelText('Bình luận');
    const posts = () => asked.filter(line => line.startsWith('POST')).length;

    // Nobody knows whether they arrived.
    await userEvent.type(field(), 'Em cảm ơn cô');
    let fail = (_status: number) => {};
    replies['list-comment/t/s/a'] = new Promise(resolve => {
      fail = resolve;
    });
    await press('Gửi bình luận');
    await userEvent.type(field(), 'Bài hay');
    fail(500);
    await waitFor(() => expect(field()).toHaveDisplayValue('Em cảm ơn cô\nBài hay'));

    // They had.
    await userEvent.clear(field());
    await userEvent.type(field(), 'Em cảm ơn cô');
    const [[own] = []] = said('Em cảm ơn cô').comments;
    replies['list-comment/t/s/a'] = { comments: [[{ ...own, time: Date.now() / 1000 }]] };
    await press('Gửi bình luận');
    expect(await screen.findByText('Em cảm ơn cô')).toBeTruthy();
    expect(field()).toHaveDisplayValue('');
    expect(posts()).toBe(1);
  });

  test('can be commented on before the others’ comments have come', async () => {
    playServer({ ...server(), 'list-comment/t/s/a': new Promise(() => {}) });
    await renderScreen(VideoAndTheoryPlayer, { token, params });
    expect(await screen.findByLabelText('Bình luận')).toBeTruthy();
  });

  test('without a video says so, and can be asked for again', async () => {
    const replies: Record<string, unknown> = { ...server(), 'detail-video-topic/t/s/a': {} };
    playServer(replies);
    const { opened } = await renderScreen(VideoAndTheoryPlayer, { token, params });
    expect(await screen.findByText('No data video')).toBeTruthy();
    await press('Xem trên Youtube');
    expect(opened).toEqual([]);
    replies['detail-video-topic/t/s/a'] = server()['detail-video-topic/t/s/a'];
    await press('Tải lại dữ liệu');
    await waitFor(() => expect(screen.queryByText('No data video')).toBeNull());
    await press('Xem trên Youtube');
    expect(opened).toEqual([
      ['LessonDetailIframe', { link: expect.stringMatching(/watch\?v=phimAAAAAAA$/) }],
    ]);
  });

  test.each(['youtu.be/phimAAAAAAA', 'https://www.youtube.com/embed/phimAAAAAAA'])(
    'whose film is named %s leads to the page of that film',
    async url => {
      playServer({ ...server(), 'detail-video-topic/t/s/a': { type: 1, data: { url } } });
      const { opened } = await renderScreen(VideoAndTheoryPlayer, { token, params });
      await screen.findByText('Về bài a');
      await press('Xem trên Youtube');
      expect(opened).toEqual([
        ['LessonDetailIframe', { link: expect.stringMatching(/watch\?v=phimAAAAAAA$/) }],
      ]);
    },
  );
});

test.each([
  ['<p>LOL cô giảng hay</p>', '<p>**** cô giảng hay</p>'],
  ['<p>lolly, dbase</p>', '<p>lolly, dbase</p>'],
  ['<p>Các bạn ơi</p>', '<p>**** bạn ơi</p>'],
  ['<p>độ dài</p>', '<p>độ dài</p>'],
  [undefined, ''],
])('%s is shown as %s', (comment, shown) => expect(replaceCmt(comment)).toBe(shown));

test.each([
  [-90, 'a few seconds ago'],
  [59, 'a few seconds ago'],
  [60, 'a minute ago'],
  [3_700, 'an hour ago'],
  [2 * 86_400, '2 days ago'],
  [400 * 86_400, 'a year ago'],
])('%d seconds back is %s', (seconds, text) => {
  expect(timeAgo(Date.now() / 1000 - seconds)).toBe(text);
});
