/** The classes of a school account and the homework of each: every kind of content once or more. */
import type { Account } from '../account/accounts.ts';
import { HttpError } from '../core/reply.ts';

/**
 * Accounts with another createBySchool, or without a gradeId, have no home class and therefore no
 * classes or homework.
 */
const SAMPLE_SCHOOL = 12;

/**
 * Every pupil of the school gets these four classes in this order. A subjectCode has to be a key
 * of `works` as well, or its class has no homework.
 */
const teachers = [
  { subjectCode: 'TOAN', subject: 'Toán', teacherName: 'Cô Thu Hà' },
  { subjectCode: 'NGUVAN', subject: 'Ngữ văn', teacherName: 'Thầy Quang Minh' },
  { subjectCode: 'TIENGANH', subject: 'Tiếng Anh', teacherName: 'Cô Lan Chi' },
  { subjectCode: 'VATLY', subject: 'Vật lí', teacherName: 'Thầy Đức Long' },
];

/** "9A1" for a pupil of grade 9. */
export const homeClassOf = ({ createBySchool, gradeId }: Account) =>
  createBySchool === SAMPLE_SCHOOL && gradeId ? `${gradeId.slice(1)}A1` : undefined;

/**
 * For the home class "9A1" the first classId is "TOAN-9A1". Pupils of one grade share their class
 * ids, so whatever is stored per pupil needs the user id in its key too. The list is built anew on
 * each call; compare classes by classId and not as objects.
 */
export const classesOf = (account: Account) => {
  const home = homeClassOf(account);
  return home
    ? teachers.map(({ subjectCode, subject, teacherName }) => ({
        classId: `${subjectCode}-${home}`,
        name: `${subject} ${home}`,
        subCode: home,
        subjectCode,
        subjectName: subject,
        teacherName,
        listTeacher: [{ name: teacherName }],
      }))
    : [];
};

/**
 * Follows from what classesOf returns, so a field added there shows up here by itself.
 */
export type SchoolClass = ReturnType<typeof classesOf>[number];

/** Codes of the app's `AssignmentContentType`. */
export const Content = {
  regular: 0,
  pdf: 1,
  image: 2,
  camera: 3,
  docx: 4,
  pdf2: 6,
  docx2025: 11,
  pdf2025: 12,
  sharefile: 14,
} as const;

/**
 * One piece of homework before it belongs to a class. `done`, `waits` and `begun` each make
 * attemptOf invent an earlier attempt: the first two have a submit time, the last has none.
 * Without any of them there is no attempt until the pupil starts one.
 */
interface Work {
  /**
   * Ends the assignId, so it must be unique within its subject; of two equal ones findAssignment
   * would only ever find the first. Changing it also cuts the homework off from attempts stored
   * under the old id.
   */
  slug: string;
  name: string;
  /**
   * One of the codes in `Content`. It decides, among other things, whether the work is handed in
   * as photos or shared files, and so how it gets marked.
   */
  content: number;
  /** Minutes; such homework is timed like an exam. */
  exam?: number;
  /** Days from now. */
  opens: number;
  /**
   * Counted like `opens`, but the day itself still belongs to the window: opens 0 and closes 2
   * makes three days, and closes -1 means that it ended yesterday.
   */
  closes: number;
  /** Handed in before the pupil came here. */
  done?: true;
  /** The same, and the teacher hasn't marked it yet. */
  waits?: true;
  /** Begun before the pupil came here, with half of the answers. */
  begun?: true;
  /** 0 the result is open, 1 after the deadline, 2 never */
  result?: number;
  /** A PDF with a sheet of 40 questions, not 7. */
  isLong?: true;
  /** Asks questions of every kind. */
  mixed?: true;
}

/** Homework on answer sheets: a long one, and results of both kinds. */
const sheetWorks: Work[] = [
  {
    slug: 'khao-sat',
    name: 'Khảo sát giữa kì: 40 câu',
    content: Content.pdf2025,
    opens: -1,
    closes: 8,
    isLong: true,
  },
  {
    slug: 'on-tap-he',
    name: 'Đề ôn tập hè',
    content: Content.pdf2025,
    opens: -15,
    closes: -8,
    done: true,
  },
  {
    slug: 'khao-sat-0',
    name: 'Khảo sát đầu năm: 40 câu',
    content: Content.pdf,
    opens: -20,
    closes: -14,
    done: true,
    isLong: true,
  },
  {
    slug: 'cho-cham',
    name: 'Bài tự luận chờ chấm',
    content: Content.pdf2025,
    opens: -3,
    closes: -1,
    waits: true,
  },
  {
    slug: 'cho-cham-cu',
    name: 'Đề kiểm tra chờ chấm',
    content: Content.pdf,
    opens: -3,
    closes: -1,
    waits: true,
  },
];

/** Homework done on paper: against the clock, and pages that a teacher has marked. */
const photoWorks: Work[] = [
  {
    slug: 'viet-15',
    name: 'Writing: My best friend (15 phút)',
    content: Content.camera,
    exam: 15,
    opens: -1,
    closes: 4,
  },
  {
    slug: 'unit-2',
    name: 'Unit 2: City life',
    content: Content.image,
    opens: -11,
    closes: -4,
    done: true,
  },
];

/**
 * Homework by subjectCode, the same for every grade. For a new pupil the list for TOAN covers each
 * status: "thi-thu" isn't open yet, "on-tap-1" is to do, "ham-so" is under way, "tu-giac" waits
 * for its mark, "he-phuong-trinh" is done, "on-tap-0" ran out half finished and "can-thuc" ran out
 * untouched. Before changing days or flags of an entry, see that its status is still shown by
 * another one.
 */
const works: Record<string, Work[]> = {
  TOAN: [
    { slug: 'on-tap-1', name: 'Đề ôn tập số 1', content: Content.pdf2025, opens: -1, closes: 6 },
    {
      slug: 'can-bac-hai',
      name: 'Kiểm tra 45 phút: Căn bậc hai',
      content: Content.pdf,
      exam: 45,
      opens: -1,
      closes: 1,
      result: 1,
    },
    {
      slug: 'duong-tron',
      name: 'Bài tập vở: Đường tròn',
      content: Content.camera,
      opens: -2,
      closes: 3,
    },
    {
      slug: 'do-cao',
      name: 'Dự án: Đo chiều cao cây trong sân trường',
      content: Content.sharefile,
      opens: -3,
      closes: 12,
    },
    {
      slug: 'he-phuong-trinh',
      name: 'Luyện tập: Hệ phương trình',
      content: Content.regular,
      opens: -9,
      closes: -2,
      done: true,
    },
    {
      slug: 'bac-hai',
      name: 'Bài tập về nhà: Phương trình bậc hai',
      content: Content.regular,
      opens: -1,
      closes: 5,
      mixed: true,
    },
    {
      slug: 'bac-hai-1',
      name: 'Ôn tập: Phương trình bậc hai',
      content: Content.docx,
      opens: -14,
      closes: -7,
      done: true,
      mixed: true,
    },
    {
      slug: 'duong-tron-1',
      name: 'Bài tập vở: Dây và khoảng cách đến tâm',
      content: Content.camera,
      opens: -12,
      closes: -5,
      done: true,
    },
    {
      slug: 'thi-thu',
      name: 'Thi thử vào lớp 10, lần 1',
      content: Content.pdf2025,
      exam: 120,
      opens: 4,
      closes: 5,
    },
    ...sheetWorks,
    {
      slug: 'ham-so',
      name: 'Luyện tập: Hàm số bậc nhất',
      content: Content.regular,
      opens: -2,
      closes: 4,
      begun: true,
    },
    {
      slug: 'tu-giac',
      name: 'Bài tập vở: Tứ giác nội tiếp',
      content: Content.camera,
      opens: -2,
      closes: 2,
      waits: true,
    },
    {
      slug: 'do-thi',
      name: 'Kiểm tra 15 phút: Đồ thị hàm số',
      content: Content.pdf2025,
      exam: 15,
      opens: -1,
      closes: 2,
      done: true,
      result: 1,
    },
    {
      slug: 'on-tap-0',
      name: 'Đề ôn tập đầu năm',
      content: Content.pdf2025,
      opens: -9,
      closes: -1,
      begun: true,
    },
    {
      slug: 'can-thuc',
      name: 'Luyện tập: Rút gọn căn thức',
      content: Content.regular,
      opens: -8,
      closes: -1,
    },
  ],
  NGUVAN: [
    {
      slug: 'nghi-luan',
      name: 'Đọc hiểu văn bản nghị luận',
      content: Content.docx2025,
      opens: -1,
      closes: 4,
    },
    { slug: 'kieu', name: 'Truyện thơ Nôm', content: Content.docx, opens: -6, closes: -1 },
    {
      slug: 'ke-chuyen',
      name: 'Ghi âm: Kể lại một truyện ngắn',
      content: Content.sharefile,
      opens: -10,
      closes: -3,
      done: true,
    },
  ],
  TIENGANH: [
    ...photoWorks,
    { slug: 'unit-3', name: 'Unit 3: Healthy living', content: Content.image, opens: 0, closes: 5 },
    {
      slug: 'reported-speech',
      name: 'Reported speech',
      content: Content.pdf2,
      opens: -8,
      closes: 2,
      done: true,
      result: 2,
    },
  ],
  VATLY: [
    {
      slug: 'thau-kinh',
      name: 'Kiểm tra 15 phút: Thấu kính hội tụ',
      content: Content.regular,
      exam: 15,
      opens: 0,
      closes: 2,
    },
    {
      slug: 'thi-nghiem',
      name: 'Video thí nghiệm: Khúc xạ ánh sáng',
      content: Content.sharefile,
      opens: -4,
      closes: 3,
      waits: true,
    },
  ],
};

/** Handed in as photos, for the teacher to mark. */
export const isPhotographed = ({ content }: Work) =>
  content === Content.camera || content === Content.image;

/**
 * A work within one class. The days stay relative here; windowOf in attempts.ts turns them into
 * times.
 */
export interface Assignment extends Work {
  /**
   * Class and slug, as in "TOAN-9A1-on-tap-1". Together with the user id it is the key of the
   * attempt.
   */
  assignId: string;
  schoolClass: SchoolClass;
}

/**
 * Copies each work, so the shared lists above stay as they are when a caller changes a field. A
 * subject without an entry gives an empty list.
 */
export const assignmentsOf = (schoolClass: SchoolClass): Assignment[] =>
  (works[schoolClass.subjectCode] ?? []).map(work => ({
    ...work,
    assignId: `${schoolClass.classId}-${work.slug}`,
    schoolClass,
  }));

/**
 * Looks only through the pupil's own classes, so a class of another grade gets the same 404 as one
 * that doesn't exist.
 */
export const findClass = (account: Account, classId: string): SchoolClass => {
  const found = classesOf(account).find(one => one.classId === classId);
  if (!found) throw new HttpError(404, `Không có lớp "${classId}"`);
  return found;
};

export const findAssignment = (account: Account, assignId: string): Assignment => {
  // Compares whole ids instead of taking them apart, because class ids and slugs both contain
  // hyphens. As above, only the pupil's own homework can be found.
  const found = classesOf(account)
    .flatMap(assignmentsOf)
    .find(assignment => assignment.assignId === assignId);
  if (!found) throw new HttpError(404, `Không có bài tập "${assignId}"`);
  return found;
};
