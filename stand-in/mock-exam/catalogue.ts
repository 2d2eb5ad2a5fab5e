/** Mock exams and contest rounds: under way, to come, over, and one with a test in every state. */
import { HttpError } from '../core/reply.ts';

const MINUTE = 60;
const DAY = 86_400;

export interface ExamTest {
  id: string;
  name: string;
  /** Minutes. */
  duration: number;
  /** What became of the pupil's attempt, where it isn't for them to begin one. */
  earlier?: 'doing' | 'marked' | 'unpublished';
  /** Instead of what its window says. */
  status?: number;
  /** Seconds from when the stand-in was started, where the exam's window isn't the test's. */
  opensIn?: number;
}

type Subject = [code: string, name: string, more?: Partial<ExamTest>];

const exam = (id: string, title: string, opensIn: number, subjects: Subject[]) => ({
  id,
  title,
  /** Days from today. */
  opensIn,
  subjectId: subjects.map(([code]) => code),
  tests: subjects.map(
    ([code, name, more]): ExamTest => ({ id: `${id}-${code}`, name, duration: 90, ...more }),
  ),
});

/** Comes before the rules of its window: begun, being marked, done. */
const [DOING, MARKING, DONE] = [3, 4, 5];

const all = [
  // Its first test asks every kind of question.
  exam('thi-thu-vao-10', 'Thi thử vào lớp 10 lần 1', -1, [
    ['TOAN', 'Toán'],
    ['NGUVAN', 'Ngữ văn'],
    ['TIENGANH', 'Tiếng Anh', { duration: 5 }],
  ]),
  exam('thi-thu-hoc-ki', 'Thi thử học kì II', 4, [
    ['TOAN', 'Toán'],
    ['VATLY', 'Vật lí'],
  ]),
  exam('khao-sat-dau-nam', 'Khảo sát đầu năm học', -30, [['TOAN', 'Toán']]),
  exam('thi-thu-cuoi-ki', 'Thi thử cuối học kì I', -2, [
    ['TOAN', 'Toán'],
    ['NGUVAN', 'Ngữ văn', { earlier: 'doing', status: DOING }],
    ['TIENGANH', 'Tiếng Anh', { earlier: 'marked', status: DONE }],
    ['VATLY', 'Vật lí', { status: MARKING }],
    ['HOAHOC', 'Hóa học', { opensIn: 4 * MINUTE }],
    ['SINH', 'Sinh học', { opensIn: 2 * DAY }],
    ['LICHSU', 'Lịch sử', { opensIn: -7 * DAY }],
    ['DIALY', 'Địa lí', { earlier: 'unpublished', status: DONE }],
  ]),
];

const contests: Record<string, string[]> = {
  amc: ['AMC vòng sơ loại', 'AMC vòng quốc gia'],
  bebras: ['Bebras thử thách tư duy 1', 'Bebras thử thách tư duy 2'],
};

const [TO_COME, SOON, OPEN, OVER] = [0, 1, 2, 6];

/** A window of six days, and where the present stands in it. */
function windowOf(timeStart: number, now: number) {
  const timeEnd = timeStart + 6 * DAY;
  const time = now / 1000;
  const early = timeStart - time < 60 * MINUTE ? SOON : TO_COME;
  return { timeStart, timeEnd, status: time < timeStart ? early : time < timeEnd ? OPEN : OVER };
}
const inDays = (days: number, now: number) => windowOf(Math.floor(now / 1000) + days * DAY, now);

export const mockExams = (now = Date.now()) =>
  all.map(({ opensIn, ...rest }) => ({ ...rest, typeContent: 0, ...inDays(opensIn, now) }));

export const findExam = (id: string, now: number, startedAt: number) => {
  const found = mockExams(now).find(one => one.id === id);
  if (!found) throw new HttpError(404, `Không có kì thi "${id}"`);
  const { timeStart, timeEnd, status, tests, ...exam } = found;
  return {
    ...exam,
    tests: tests.map(({ opensIn, earlier: _, ...test }) => ({
      timeStart,
      timeEnd,
      status,
      ...(opensIn !== undefined && windowOf(Math.floor(startedAt / 1000) + opensIn, now)),
      ...test,
    })),
  };
};

export const findExamTest = (id: string, now: number): ExamTest => {
  const found = mockExams(now)
    .flatMap(({ tests }) => tests)
    .find(test => test.id === id);
  if (!found) throw new HttpError(404, `Không có bài thi "${id}"`);
  return found;
};

export const roundsOf = (type: string, now: number) => {
  const titles = contests[type];
  if (!titles) throw new HttpError(404, `Không có cuộc thi "${type}"`);
  return titles.map((title, index) => ({
    id: `${type}-${index + 1}`,
    title,
    ...inDays(index === 0 ? -2 : 20, now),
  }));
};
