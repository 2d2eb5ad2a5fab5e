/** Tests by subject and grade, and those of contests. Ids say where they belong. */
import { HttpError } from '../core/reply.ts';
import { subjectName } from '../practice/catalogue.ts';
import { topicsOf } from '../progress/topics.ts';

export interface Test {
  /** "KT-TOAN-C9-1" */
  testId: string;
  title: string;
  subjectId: string;
  gradeId: string;
  /** Minutes. */
  duration: number;
  hashtags: string[];
}

/** Filters of the test lists. */
export const hashtags = [
  { code: 'PROV_HANOI', name: 'Hà Nội' },
  { code: 'PROV_DANANG', name: 'Đà Nẵng' },
  { code: 'EXAM_15PHUT', name: 'Kiểm tra 15 phút' },
  { code: 'EXAM_GIUAKI', name: 'Giữa học kì' },
  { code: 'EXAM_CUOIKI', name: 'Cuối học kì' },
  { code: 'EXAM_TONGHOP', name: 'Ôn tập tổng hợp' },
];

/**
 * Nothing is stored: the list is built afresh on each call, in a fixed order of one short test per
 * topic, four term tests and six reviews. Three topics therefore give 3 + 4 + 6 = 13 tests.
 */
export function testsOf(subjectId: string, gradeId = ''): Test[] {
  const topics = topicsOf(subjectId, gradeId);
  if (topics.length === 0) return [];
  const name = subjectName(subjectId, gradeId);
  const rows: [title: string, duration: number, hashtag: string][] = [
    ...topics.map((topic): [string, number, string] => [
      `Kiểm tra 15 phút: ${topic}`,
      15,
      'EXAM_15PHUT',
    ]),
    [`Kiểm tra giữa học kì I môn ${name}`, 45, 'EXAM_GIUAKI'],
    [`Kiểm tra cuối học kì I môn ${name}`, 60, 'EXAM_CUOIKI'],
    [`Kiểm tra giữa học kì II môn ${name}`, 45, 'EXAM_GIUAKI'],
    [`Kiểm tra cuối học kì II môn ${name}`, 60, 'EXAM_CUOIKI'],
    ...Array.from({ length: 6 }, (_, index): [string, number, string] => [
      `Ôn tập tổng hợp môn ${name}: đề số ${index + 1}`,
      90,
      'EXAM_TONGHOP',
    ]),
  ];
  // The number in an id is the place in the whole list, so a row put in the middle shifts every id
  // after it. With three topics, "KT-TOAN-C9-4" is the first mid-term test.
  return rows.map(([title, duration, hashtag], index) => ({
    testId: `KT-${subjectId}-${gradeId}-${index + 1}`,
    title,
    subjectId,
    gradeId,
    duration,
    hashtags: [hashtag, index % 2 ? 'PROV_HANOI' : 'PROV_DANANG'],
  }));
}

/** Self-practice for contests: every category has the same dozen. */
export const testsOfCategory = (categoryId: string): Test[] =>
  Array.from({ length: 12 }, (_, index) => ({
    testId: `LT-${categoryId}-${index + 1}`,
    title: `Luyện thi số ${index + 1}`,
    subjectId: 'TOAN',
    gradeId: '',
    duration: 45,
    hashtags: [],
  }));

/** Tests that the app knows by heart begin so. */
const CONTEST_TEST = /^5f9a[0-9a-f]{20}$/;

export function findTest(testId: string): Test {
  const [kind, subjectId = '', gradeId = ''] = testId.split('-');
  // Such an id has no dash to split at, so it is looked at first. It borrows a test of the contest
  // category and keeps the id that was asked for.
  if (CONTEST_TEST.test(testId)) {
    const [first] = testsOfCategory('cuoc-thi');
    if (first) return { ...first, testId, title: 'Luyện thi học sinh giỏi' };
  }
  // The pattern cuts the prefix and the number in one pass: "LT-cuoc-thi-3" leaves "cuoc-thi",
  // dash and all.
  const candidates =
    kind === 'KT'
      ? testsOf(subjectId, gradeId)
      : testsOfCategory(testId.replace(/^LT-|-\d+$/g, ''));
  // Comparing whole ids turns away numbers past the end and spellings such as "-01".
  const found = candidates.find(test => test.testId === testId);
  if (!found) throw new HttpError(404, `Không có đề kiểm tra "${testId}"`);
  return found;
}
