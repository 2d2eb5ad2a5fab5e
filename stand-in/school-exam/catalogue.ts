import type { Account } from '../account/accounts.ts';
import { HttpError } from '../core/reply.ts';
import { classesOf } from '../homework/catalogue.ts';

const DAY = 86_400;
const HOUR = 3_600;

interface Exam {
  id: string;
  title: string;
  /** Days from today. */
  opens: number;
  days: number;
}

/** One runs, one is still to come, one is over. */
const exams: Exam[] = [
  { id: 'giua-ki-1', title: 'Khảo sát chất lượng giữa học kì I', opens: -1, days: 4 },
  { id: 'thi-thu-10', title: 'Thi thử vào lớp 10 lần 1', opens: 9, days: 2 },
  { id: 'dau-nam', title: 'Khảo sát đầu năm học', opens: -40, days: 3 },
];

export interface ExamTest {
  /** "giua-ki-1.TOAN" */
  id: string;
  name: string;
  subjectCode: string;
  examId: string;
  timeStart: number;
  timeEnd: number;
  platform: string[];
}

export const examsOf = (account: Account, now: number) => {
  const today = Math.floor(now / 1000 / DAY) * DAY;
  const classes = classesOf(account);
  if (classes.length === 0) return [];
  return exams.map(({ id, title, opens, days }) => {
    const timeStart = today + opens * DAY;
    const timeEnd = timeStart + days * DAY;
    const tests = classes.slice(0, 3).map(
      ({ subjectCode, subjectName }): ExamTest => ({
        id: `${id}.${subjectCode}`,
        name: `Bài thi môn ${subjectName}`,
        subjectCode,
        examId: id,
        timeStart: timeStart + HOUR,
        timeEnd,
        platform: subjectCode === 'TIENGANH' ? ['WEB'] : ['ANDROID', 'IOS'],
      }),
    );
    return { id, title, subjectCode: classes[0]?.subjectCode, timeStart, timeEnd, tests };
  });
};

export const findExam = (account: Account, now: number, examId: string) => {
  const found = examsOf(account, now).find(({ id }) => id === examId);
  if (!found) throw new HttpError(404, `Không có kì thi "${examId}"`);
  return found;
};

export const findTest = (account: Account, now: number, testId: string): ExamTest => {
  const { tests } = findExam(account, now, testId.split('.')[0] ?? '');
  const found = tests.find(({ id }) => id === testId);
  if (!found) throw new HttpError(404, `Không có bài thi "${testId}"`);
  return found;
};
