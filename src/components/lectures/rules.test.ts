import type { LectureChapter, LectureLesson } from '@/store/digital-classroom/types';
import { getReadableTimeDifference } from './discussion/getReadableTimeDifference';
import { addPage, addWritten, dropComment, emptyThread, nextPage } from './discussion/thread';
import { percentText } from './LessonCardList';
import { lessonAddress } from './lessonAddress';
import { isUnlocked, nextLesson } from './lessonOrder';
import { keepAnswer, readQuizFrame } from './quiz/answers';
import { LectureQuizResultTemplate, LectureQuizTemplate } from './quiz/templates';

jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  platformName: 'android',
}));

const lesson = (fields: Partial<LectureLesson>): LectureLesson => ({
  _id: 'l',
  lessonId: 'l',
  index: 0,
  title: '',
  name: '',
  status: 0,
  ...fields,
});

describe('which lesson may be opened', () => {
  /** A chapter for each text, a lesson for each figure in it: its status. */
  const courseOf = (...statuses: string[]): LectureChapter[] =>
    statuses.map((text, index) => ({
      chapterId: `${index}`,
      index,
      title: '',
      lessons: [...text].map((status, place) =>
        lesson({ lessonId: `${index}.${place}`, status: Number(status) }),
      ),
    }));

  test.each([
    ['the very first', ['00'], 0, 0, true],
    ['one after a begun one', ['10'], 0, 1, false],
    ['one after a done one', ['20'], 0, 1, true],
    ['a chapter after a done last lesson, whatever is open before', ['002', '0'], 1, 0, true],
    ['a chapter after an open last lesson', ['220', '0'], 1, 0, false],
    ['a chapter after an empty one', ['22', '', '0'], 2, 0, true],
    ['the same, with work left before', ['20', '', '0'], 2, 0, false],
    ['the first chapter with lessons', ['', '0'], 1, 0, true],
  ])('%s', (_what, statuses, chapter, place, expected) => {
    const course = courseOf(...statuses);
    const found = course[chapter];
    expect(found && isUnlocked(course, found, place)).toBe(expected);
  });

  test.each([
    [['220', '0'], '0.2'],
    [['222', '', '10'], '2.0'],
    [['22'], undefined],
    [[], undefined],
  ])('a pupil goes on at %j', (statuses, expected) => {
    expect(nextLesson(courseOf(...statuses))?.lessonId).toBe(expected);
  });
});

describe('the page of a lesson', () => {
  afterEach(() => jest.restoreAllMocks());
  const place = { courseId: 'k 1', chapterId: 'c1', token: 'T' };
  const FILM = 'http://localhost:4010/frames/embed/abc?rel=0&autoplay=1&showinfo=0';
  const FILE = 'https://files.example/a.pdf?x=1&sig=a%2Bb';
  const VIEWED =
    'http://localhost:4010/frames/viewer?embedded=true&url=files.example/a.pdf?x=1%26sig=a%252Bb';
  const LINKED = 'http://localhost:4010/frames/viewer?embedded=true&url=https://kho.vn/a.docx';

  test.each<[string, Partial<LectureLesson>, string | undefined]>([
    ['a document', { typeLesson: 0, urlFile: FILE }, VIEWED],
    ['a document of no kind', { url: FILE }, VIEWED],
    [
      'a page',
      { typeLesson: 1, urlFile: '', urlRef: 'https://a.example/b' },
      'https://a.example/b',
    ],
    ['a document behind a link', { typeLesson: 7, urlRef: 'kho.vn/a.docx' }, LINKED],
    [
      'one of ours',
      { typeLesson: 3, urlRef: 'http://localhost:4010/web/a?b=1' },
      'http://localhost:4010/web/a?b=1&token=T',
    ],
    [
      'one of others',
      { typeLesson: 3, urlRef: 'https://a.example/?b=1' },
      'https://a.example/?b=1',
    ],
    [
      'one that looks like ours',
      { typeLesson: 3, urlRef: 'http://localhost:4010@a.example/' },
      'http://localhost:4010@a.example/',
    ],
    ['a film', { typeLesson: 4, urlRef: 'https://film.example/watch?v=abc&t=5' }, FILM],
    [
      'a film, its id further on',
      { typeLesson: 4, urlRef: 'https://film.example/watch?t=5&v=abc#x' },
      FILM,
    ],
    ['a film by a short link', { typeLesson: 4, urlRef: 'https://film.example/abc?si=x=y' }, FILM],
    ['a film by its id', { typeLesson: 4, urlRef: 'abc' }, FILM],
    [
      'a package',
      { typeLesson: 5 },
      'http://localhost:4010/frames/scorm?courseId=k%201&chapterId=c1&lessonId=l&token=T',
    ],
    [
      'slides',
      { typeLesson: 6, urlRef: 'https://a.example/creditX/edit' },
      'https://a.example/creditX/view?embed',
    ],
    ['a page without an address', { typeLesson: 7, urlFile: FILE }, undefined],
    ['a script', { typeLesson: 7, urlRef: 'javascript:alert(1)' }, undefined],
  ])('%s', (_what, fields, expected) => {
    expect(lessonAddress(lesson(fields), place)).toBe(expected);
  });

  test('iPhones show documents by themselves', () => {
    jest.replaceProperty(jest.requireMock('@/platform/device-info'), 'platformName', 'ios');
    expect(lessonAddress(lesson({ typeLesson: 0, urlFile: FILE }), place)).toBe(FILE);
  });
});

describe('a quiz', () => {
  test('keeps one answer a question, in the order of the first choices', () => {
    const frames = ['questionValue---1---b', 'questionValue---0---a---x', 'questionValue---2---b'];
    const answers = frames.reduce<ReturnType<typeof keepAnswer>>((held, frame) => {
      const said = readQuizFrame(frame);
      return typeof said === 'object' ? keepAnswer(held, said) : held;
    }, []);
    expect(answers.map(({ stepId, dataOptionId }) => [stepId, dataOptionId])).toEqual([
      ['b', ['2']],
      ['a---x', ['0']],
    ]);
    expect(readQuizFrame('ModalOpen---true')).toBe('submit');
    expect(readQuizFrame('velmora-page-shown')).toBeUndefined();
  });

  const options = [3, 4].map(index => ({ index, content: `<b>o${index}</b>` }));

  test('shows questions with what was answered, and ids that can’t break out', () => {
    const stepId = '"><i>';
    const page = LectureQuizTemplate(
      {
        status: 1,
        dataQuestion: [
          { dataStandard: { stepId, content: '<p>Q</p>', options } },
          { dataMaterial: { contentHtml: '<p>M</p>', data: [] } },
          {},
        ],
      },
      keepAnswer([], { index: '3', stepId }),
    );
    expect(page).toContain('data-stepid="&quot;&gt;&lt;i&gt;"');
    expect(page).toContain('<span class="answer selected">D</span>');
    expect(page.match(/class="answer/g)).toHaveLength(1);
    expect(page).toContain('<b>o4</b>');
    expect(page).toContain('Nộp bài');
    expect(LectureQuizTemplate({ status: 2 })).not.toContain('Nộp bài');
  });

  test('marks by place: the right option green, a wrong choice red', () => {
    const marked = (isAnswer: boolean | number, userSelected: boolean) => ({
      index: 9,
      content: '',
      isAnswer,
      userSelected,
    });
    const question = { stepIndex: 1, rightAnswer: 0, question: 'Q' };
    const page = LectureQuizResultTemplate({
      listQuestion: [
        {
          dataQuestionStandard: {
            ...question,
            options: [marked(1, true), marked(false, true), marked(0, false)],
          },
        },
      ],
    });
    expect(page.match(/class="answer[^"]*">./g)).toEqual([
      'class="answer correct">A',
      'class="answer wrongs">B',
      'class="answer">C',
    ]);
    expect(page).toContain('Câu 2');
    expect(page).toContain('Trả lời sai');
  });
});

test.each([
  [0, '0 giây'],
  [90, '1 phút'],
  [86_399, '23 giờ'],
  [40 * 86_400, '1 tháng'],
  [400 * 86_400, '1 năm'],
])('%i seconds are %s', (seconds, expected) => {
  expect(getReadableTimeDifference(seconds * 1000, 0)).toBe(expected);
});

test.each([
  [40, '40%'],
  [33.333, '33.3%'],
  [undefined, ''],
])('a progress of %s reads "%s"', (progress, expected) => {
  expect(percentText(progress)).toBe(expected);
});

test('comments stay complete while the pupil writes and deletes between two pages', () => {
  const all = Array.from({ length: 45 }, (_, index) => ({
    id: `${index}`,
    content: '',
    owner: '',
    childCount: 0,
    hasEdit: false,
    created: 0,
    displayName: '',
    avatarUrl: '',
  }));
  const pageOf = (list: typeof all, page: number) => list.slice(page * 20, page * 20 + 20);
  const own = all[44];
  let thread = addPage(emptyThread, pageOf(all, 0));
  // The second time a page has been faster than the reply.
  for (let step = 0; own && step < 2; step += 1) thread = addWritten(thread, own);
  // The server's list has moved up by one.
  thread = dropComment(thread, '3');
  const rest = all.filter(({ id }) => id !== '3');
  for (let step = 0; step < 4; step += 1) thread = addPage(thread, pageOf(rest, nextPage(thread)));
  expect(thread.written).toEqual([]);
  // The pupil's own stays where it was written.
  expect(thread.comments.map(({ id }) => id)).toEqual(
    [...rest.slice(0, 19), own, ...rest.slice(19, -1)].map(comment => comment?.id),
  );
});
