import type { Account } from '../account/accounts.ts';
import { HttpError } from '../core/reply.ts';
import { classesOf } from '../homework/catalogue.ts';

const DAY = 86_400;
const HOUR = 3_600;

/** What a school decides about a test. Left out: watched, 45 minutes, everything to be seen. */
export interface ExamRules {
  /** Minutes. */
  duration?: number;
  isMonitor?: boolean;
  /** 0: only after two thirds of the time. */
  canSubmitAnytime?: 0 | 1;
  /** 3: the pupil may only look. */
  typeMarking?: number;
  /** 0 nothing, 1 the score, 2 all at once, 3 all after the exam */
  viewAnswer?: 0 | 1 | 2 | 3;
  /** What has come of it before the pupil came here; 2 has a marked result. */
  outcome?: number;
  /** Asks every kind of question, in three sections. */
  hasAllKinds?: boolean;
}

interface TestSeed extends ExamRules {
  /** Of one of the pupil's classes. */
  subjectCode: string;
  slug?: string;
  name?: string;
  platform?: string[];
}

interface Exam {
  id: string;
  title: string;
  subjectCode?: string;
  /** Days from today, and how many it lasts. */
  opens: number;
  days: number;
  tests?: TestSeed[];
}

const PHONES = ['ANDROID', 'IOS'];

const general: TestSeed[] = [
  { subjectCode: 'TOAN' },
  { subjectCode: 'NGUVAN', canSubmitAnytime: 0, viewAnswer: 3 },
  { subjectCode: 'TIENGANH', platform: ['WEB'] },
  { subjectCode: 'VATLY', isMonitor: false, duration: 15, viewAnswer: 1 },
];

const outcomes: [outcome: number, name: string, viewAnswer?: ExamRules['viewAnswer']][] = [
  [2, 'xem ngay đáp án', 2],
  [2, 'xem đáp án sau kì thi', 3],
  [2, 'chỉ xem điểm', 1],
  [2, 'không xem điểm', 0],
  [4, 'đang chấm'],
  [6, 'chờ chấm tự luận'],
  [7, 'chờ kết thúc'],
  [9, 'chấm lại'],
  [10, 'giáo viên đang chấm'],
  [11, 'đã khóa'],
  [12, 'không gửi đáp án'],
];

const earlier = outcomes.map(
  ([outcome, name, viewAnswer], place): TestSeed => ({
    subjectCode: 'TOAN',
    slug: `de-${place + 1}`,
    name: `Đề số ${place + 1}: ${name}`,
    outcome,
    viewAnswer,
    hasAllKinds: place === 0,
  }),
);

const all = { subjectCode: 'TOAN', hasAllKinds: true } as const;

const onPhones: TestSeed[] = [
  { ...all, slug: 'tong-hop', name: 'Toán: đủ các dạng câu hỏi' },
  { ...all, slug: 'tu-do', name: 'Toán: không giám sát', isMonitor: false },
  {
    subjectCode: 'TOAN',
    slug: 'hai-phan-ba',
    name: 'Toán: nộp bài sau 2/3 thời gian',
    duration: 15,
    canSubmitAnytime: 0,
  },
  { ...all, slug: 'xem-de', name: 'Toán: chỉ xem đề', typeMarking: 3 },
];

const english: TestSeed[] = [{ subjectCode: 'TIENGANH' }];

const exams: Exam[] = [
  {
    id: 'giua-ki-1',
    title: 'Khảo sát chất lượng giữa học kì I',
    opens: -1,
    days: 4,
    tests: general,
  },
  { id: 'thi-thu-thang', title: 'Thi thử hằng tháng', opens: -6, days: 8, tests: earlier },
  { id: 'van-chung', title: 'Kiểm tra chung Ngữ văn', subjectCode: 'NGUVAN', opens: 0, days: 1 },
  { id: 'tren-may', title: 'Ngày hội thi trên máy', opens: -2, days: 12, tests: onPhones },
  { id: 'hsg-toan', title: 'Thi học sinh giỏi Toán cấp trường', opens: 2, days: 1 },
  {
    id: 'anh-noi',
    title: 'Thi nói Tiếng Anh',
    subjectCode: 'ANH',
    opens: 5,
    days: 3,
    tests: english,
  },
  { id: 'thi-thu-10', title: 'Thi thử vào lớp 10 lần 1', opens: 9, days: 2, tests: general },
  { id: 'cuoi-ki-1', title: 'Khảo sát cuối học kì I', opens: 21, days: 5, tests: [] },
  { id: 'toan-chung', title: 'Kiểm tra chung Toán', opens: -12, days: 2 },
  {
    id: 'anh-chung',
    title: 'Kiểm tra chung Tiếng Anh',
    subjectCode: 'ANH',
    opens: -20,
    days: 2,
    tests: english,
  },
  { id: 'tin-chung', title: 'Ngày hội Tin học', subjectCode: 'TINHOCTHPT', opens: -31, days: 1 },
  { id: 'dau-nam', title: 'Khảo sát đầu năm học', opens: -40, days: 3, tests: general },
];

export interface ExamTest extends ExamRules {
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
  return exams.map(({ id, title, subjectCode = 'TOAN', opens, days, tests }) => {
    const timeStart = today + opens * DAY;
    const timeEnd = timeStart + days * DAY;
    const subjectOf = (code: string) =>
      classes.find(one => one.subjectCode === code)?.subjectName ?? 'Tin học';
    return {
      id,
      title,
      subjectCode,
      timeStart,
      timeEnd,
      tests: (tests ?? [{ subjectCode }]).map(
        ({ slug, ...test }): ExamTest => ({
          name: `Bài thi môn ${subjectOf(test.subjectCode)}`,
          platform: PHONES,
          ...test,
          id: `${id}.${slug ?? test.subjectCode}`,
          examId: id,
          timeStart: timeStart + HOUR,
          timeEnd,
        }),
      ),
    };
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
