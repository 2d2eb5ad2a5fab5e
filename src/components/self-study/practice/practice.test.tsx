import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { practiceFigures } from '@/components/common/practice/practiceFigures';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { tokenWith } from '@/shared/testing/token';
import { getListExeciseStartAction, getListSubjectStartAction } from '@/store/practice/slice';
import { getPracticeBooksRequest } from '@/store/self-study-practice/slice';
import { PracticeChapterNew, PracticeProblemScreen, PracticeSubjectScreen } from '..';
import { formatK } from './questionCount';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const token = tokenWith();
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/** A reply that comes when it is told to. */
const later = () => {
  let answer = (_reply: unknown) => {};
  const reply = new Promise(resolve => {
    answer = resolve;
  });
  return { reply, answer: async (value: unknown) => act(async () => answer(value)) };
};

const subject = { gradeId: 'C9', subjectId: 'TOAN', subjectName: 'Toán' };
const books = [
  { id: 'A', name: 'Bộ A', title: 'Sách A' },
  { id: 'B', name: 'Bộ B', title: 'Sách B' },
];
const chapter = (name: string) => [{ id: `c-${name}`, name, subjectId: 'TOAN' }];
const server = (): Record<string, unknown> => ({
  'practice/recent': {},
  'practice/bookgroup': books,
  'bookgroup=A': chapter('Đường tròn'),
  'bookgroup=B': chapter('Xác suất'),
});

describe('chapters', () => {
  test('are those of the chosen book, and open their practices', async () => {
    playServer(server());
    const { opened } = await renderScreen(PracticeChapterNew, { token, params: subject });
    expect(await screen.findByText('Đường tròn')).toBeTruthy();
    await userEvent.press(screen.getByText('Sách A'));
    await userEvent.press(screen.getByText('Bộ B'));
    expect(await screen.findByText('Xác suất')).toBeTruthy();
    expect(screen.queryByText('Đường tròn')).toBeNull();
    expect(screen.getByText('Sách B')).toBeTruthy();
    await press('Xác suất');
    expect(opened).toEqual([
      [
        'PracticeProblem',
        {
          problemHiearchyId: 'c-Xác suất',
          title: 'Xác suất',
          statusbar: 'dark-content',
        },
      ],
    ]);
  });

  test.each([
    ['unfinished', { problemHiearchyName: 'Chương 1', process: 40 }, 1],
    ['finished', { problemHiearchyName: 'Chương 1', process: 100 }, 0],
    ['of no chapter', { process: 40 }, 0],
  ])('offer the last practice if it is %s', async (_case, recent, count) => {
    const last = { problemId: 'p', problemName: 'Bài dở', ...recent };
    playServer({ ...server(), 'practice/recent': last, 'info/p': { status: 1 } });
    const { opened } = await renderScreen(PracticeChapterNew, { token, params: subject });
    await screen.findByText('Đường tròn');
    expect(screen.queryAllByText('Bài dở')).toHaveLength(count);
    if (count === 0) return;
    await press('Làm tiếp: Bài dở');
    expect(opened).toEqual([['PracticeCorePlaying', { typeApp: 'Velmora', problemCode: 'p' }]]);
  });

  test.each([
    ['finished', { title: 'Bài dở', status: 2, correctAnswer: 9 }, 'Bài luyện đã kết thúc'],
    ['anybody’s guess', 500, 'Không tải được dữ liệu'],
  ])('never begin a last practice anew that is %s by now', async (_case, info, told) => {
    const last = { problemId: 'p', problemName: 'Bài dở', problemHiearchyName: 'C', process: 95 };
    playServer({ ...server(), 'practice/recent': last, 'info/p': info });
    const { opened } = await renderScreen(PracticeChapterNew, { token, params: subject });
    await press('Làm tiếp: Bài dở');
    await screen.findByText(told);
    expect(opened).toEqual([]);
  });

  test('of another subject never stand under a title whose own could not be loaded', async () => {
    const late = later();
    const replies: Record<string, unknown> = { ...server(), 'bookgroup=A': late.reply };
    playServer(replies);
    const { store } = await renderScreen(PracticeChapterNew, { token, params: subject });
    await waitFor(() =>
      expect(store.getState().selfStudyPracticeChapterReducer.isLoading).toBe(true),
    );
    replies['practice/bookgroup'] = 500;
    await act(async () => {
      store.dispatch(getPracticeBooksRequest({ token, subjectId: 'VATLY' }));
    });
    await late.answer(chapter('Đường tròn'));
    expect(store.getState().selfStudyPracticeChapterReducer).toMatchObject({
      bookContents: [],
      isLoading: false,
    });
  });
});

const practice = (code: string) => ({
  problemCode: code,
  name: `Bài ${code} `,
  percentComplete: 40,
});
const chapterOf = { problemHiearchyId: 'c1', title: 'Chương 1' };

describe('practices', () => {
  const replies = (): Record<string, unknown> => ({
    'listProblem/c1': { listProblem: [practice('a'), practice('b')] },
    'info/a': { title: 'Bài a', status: 1, correctAnswer: 7 },
    'info/b': { title: 'Bài b', status: 2, correctAnswer: 9 },
    'practice/start': { stepIdNow: '1' },
  });

  test('a running practice goes on, a finished one starts afresh', async () => {
    const asked = playServer(replies());
    const { opened } = await renderScreen(PracticeProblemScreen, { token, params: chapterOf });
    const player = (problemCode: string) => [
      'PracticeCorePlaying',
      { problemCode, typeApp: 'Velmora' },
    ];
    await screen.findByText('Bài a ');
    await press('Bài a');
    await press('Tiếp tục');
    expect(opened).toEqual([player('a')]);
    expect(asked.some(line => line.includes('practice/start'))).toBe(false);
    await press('Bài b');
    expect(await screen.findByText('Bài luyện đã kết thúc')).toBeTruthy();
    await press('Làm lại');
    await waitFor(() => expect(opened).toEqual([player('a'), player('b')]));
    expect(asked).toContain('GET api/practice/start/b');
  });

  test('late figures never fill the card of another practice', async () => {
    const late = later();
    playServer({ ...replies(), 'info/b': late.reply });
    const { opened } = await renderScreen(PracticeProblemScreen, { token, params: chapterOf });
    await screen.findByText('Bài b ');
    await press('Bài b');
    await press('Đóng');
    await press('Bài a');
    expect(await screen.findByText('7')).toBeTruthy();
    await late.answer({ title: 'Bài b', status: 2, correctAnswer: 9 });
    expect(screen.queryByText('9')).toBeNull();
    expect(screen.getByRole('button', { name: 'Tiếp tục' })).toBeTruthy();
    expect(opened).toEqual([]);
  });

  test('without its figures a practice offers to ask again, not to start', async () => {
    const server = { ...replies(), 'info/b': 500 as unknown };
    playServer(server);
    await renderScreen(PracticeProblemScreen, { token, params: chapterOf });
    await screen.findByText('Bài b ');
    await press('Bài b');
    await screen.findByText('Không tải được dữ liệu');
    expect(screen.queryByRole('button', { name: 'Bắt đầu' })).toBeNull();
    server['info/b'] = { title: 'Bài b', status: 2 };
    await press('Tải lại dữ liệu');
    expect(await screen.findByRole('button', { name: 'Làm lại' })).toBeTruthy();
  });

  test.each([
    ['start afresh', 'Bài b', 'Làm lại', 'practice/start'],
    ['be gone on with', 'Bài a', 'Tiếp tục', 'info/a'],
  ])('a practice that cannot %s stays where it was, and says so', async (...row) => {
    const [, name, button, broken] = row;
    const alert = jest.mocked(showAlert).mockClear();
    const server: Record<string, unknown> = replies();
    playServer(server);
    const { opened } = await renderScreen(PracticeProblemScreen, { token, params: chapterOf });
    await screen.findByText(`${name} `);
    await press(name);
    await screen.findByRole('button', { name: button });
    server[broken] = 500;
    await press(button);
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
    expect(await screen.findByRole('button', { name: button })).toBeEnabled();
    expect(opened).toEqual([]);
  });

  test.each([
    ['begun', 'Bắt đầu', { status: 0 }, { status: 1, correctAnswer: 5 }, 'Tiếp tục'],
    ['finished', 'Tiếp tục', { status: 1 }, { status: 2, correctAnswer: 5 }, 'Làm lại'],
    ['done again', 'Làm lại', { status: 2 }, { status: 2, correctAnswer: 5 }, 'Làm lại'],
  ])('one that another device has %s meanwhile is not begun anew', async (...row) => {
    const [, button, before, now, next] = row;
    const server = { ...replies(), 'info/b': before as object };
    const asked = playServer(server);
    const { opened } = await renderScreen(PracticeProblemScreen, { token, params: chapterOf });
    await screen.findByText('Bài b ');
    await press('Bài b');
    server['info/b'] = now;
    await press(button);
    await screen.findByText('5');
    await waitFor(() => expect(screen.getByRole('button', { name: next })).toBeEnabled());
    expect(opened).toEqual([]);
    expect(asked.some(line => line.includes('practice/start'))).toBe(false);
    await press(next);
    await waitFor(() => expect(opened).toHaveLength(1));
  });

  test('those of another chapter give way, even if the new ones do not come', async () => {
    const server = replies();
    playServer(server);
    const { store } = await renderScreen(PracticeProblemScreen, { token, params: chapterOf });
    await screen.findByText('Bài a ');
    await screen.unmount();
    server['listProblem/c2'] = 500;
    jest.restoreAllMocks();
    playServer(server);
    await act(async () => {
      store.dispatch(getListExeciseStartAction({ problemHiearchyId: 'c2' }));
    });
    expect(store.getState().practice.listProblem).toEqual([]);
  });
});

test('subjects of the home tab need no request, and appear once it has them', async () => {
  const asked = playServer({
    'practice/subject': [{ id: 'TOAN', name: 'Toán', gradeId: 'C8' }],
  });
  const { store, opened } = await renderScreen(PracticeSubjectScreen, { token });
  expect(asked).toEqual([]);
  await act(async () => void store.dispatch(getListSubjectStartAction({ token })));
  expect(await screen.findByText('0 Học phần')).toBeTruthy();
  await press('Toán');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toEqual([
    'PracticeChapter',
    { gradeId: 'C8', subjectId: 'TOAN', subjectName: 'Toán', statusbar: 'dark-content' },
  ]);
});

test('subjects of the pupil’s grade are all listed, also those that come from another one', async () => {
  playServer({ 'practice/subject/C9': [{ id: 'TINHOC', name: 'Tin học', gradeId: 'C10' }] });
  const params = { statusbar: 'dark-content' };
  const { opened } = await renderScreen(PracticeSubjectScreen, { token, params });
  await press('Tin học');
  await waitFor(() => expect(opened[0]?.[1]).toMatchObject({ gradeId: 'C10' }));
});

test.each([
  [0, '0'],
  [3, '864'],
  [4, '1.2k'],
  [30, '8.6k'],
  [31, '9.5k'],
])('%d sections have about %s questions', (sections, text) => expect(formatK(sections)).toBe(text));

test.each([
  [{}, ['0%', '0 Câu/phút']],
  [{ accuracy: 0, speed: 0.25 }, ['0.00%', '15 Câu/phút']],
  [{ accuracy: '66.666', speed: '0.26' }, ['66.67%', '16 Câu/phút']],
])('figures of %j', (info, [accuracy, speed]) => {
  expect(practiceFigures(info).map(([, , value]) => value)).toEqual([0, 0, accuracy, 0, speed]);
});
