/** Mock exams and contest rounds: one under way, one to come, one over. */
import { HttpError } from '../core/reply.ts';

const DAY = 86_400;

interface ExamTest {
  id: string;
  name: string;
  /** Minutes. */
  duration: number;
}

const exam = (id: string, title: string, opensIn: number, subjects: [string, string][]) => ({
  id,
  title,
  /** Days from today. */
  opensIn,
  subjectId: subjects.map(([code]) => code),
  tests: subjects.map(([code, name]): ExamTest => ({ id: `${id}-${code}`, name, duration: 90 })),
});

const all = [
  exam('thi-thu-vao-10', 'Thi thử vào lớp 10 lần 1', -1, [
    ['TOAN', 'Toán'],
    ['NGUVAN', 'Ngữ văn'],
    ['TIENGANH', 'Tiếng Anh'],
  ]),
  exam('thi-thu-hoc-ki', 'Thi thử học kì II', 4, [
    ['TOAN', 'Toán'],
    ['VATLY', 'Vật lí'],
  ]),
  exam('khao-sat-dau-nam', 'Khảo sát đầu năm học', -30, [['TOAN', 'Toán']]),
];

const contests: Record<string, string[]> = {
  amc: ['AMC vòng sơ loại', 'AMC vòng quốc gia'],
  bebras: ['Bebras thử thách tư duy 1', 'Bebras thử thách tư duy 2'],
};

/** A window of six days, and where the present stands in it: 0 before, 2 inside, 6 after. */
function windowOf(opensIn: number, now: number) {
  const timeStart = Math.floor(now / 1000) + opensIn * DAY;
  const timeEnd = timeStart + 6 * DAY;
  const time = now / 1000;
  return { timeStart, timeEnd, status: time < timeStart ? 0 : time < timeEnd ? 2 : 6 };
}

export const mockExams = (now = Date.now()) =>
  all.map(({ opensIn, ...rest }) => ({ ...rest, typeContent: 0, ...windowOf(opensIn, now) }));

export const findExam = (id: string, now: number) => {
  const found = mockExams(now).find(one => one.id === id);
  if (!found) throw new HttpError(404, `Không có kì thi "${id}"`);
  return found;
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
    ...windowOf(index === 0 ? -2 : 20, now),
  }));
};
