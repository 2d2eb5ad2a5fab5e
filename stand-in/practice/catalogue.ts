/** Subjects, their chapters and the practices of each. Ids say where they belong. */
import { HttpError } from '../core/reply.ts';
import { subjectCodesOf, topicsOf } from '../progress/topics.ts';

const names: Record<string, string> = {
  TOAN: 'Toán',
  VATLY: 'Vật lí',
  HOAHOC: 'Hóa học',
  NGUVAN: 'Ngữ văn',
  TIENGANH: 'Tiếng Anh',
  SINH: 'Sinh học',
  LICHSU: 'Lịch sử',
  DIALY: 'Địa lí',
  GDCD: 'GDCD',
  TINHOC: 'Tin học',
};

const isPrimary = (gradeId: string) => Number(gradeId.slice(1)) < 6;

export const subjectName = (code: string, gradeId: string) =>
  code === 'NGUVAN' && isPrimary(gradeId) ? 'Tiếng Việt' : (names[code] ?? code);

export const subjectsOf = (gradeId = '') =>
  subjectCodesOf(gradeId).map(id => ({ id, name: subjectName(id, gradeId), gradeId }));

export interface Chapter {
  /** "TOAN-C9-1": subject, grade, place. */
  id: string;
  name: string;
  subjectId: string;
  gradeId: string;
}

export const chaptersOf = (subjectId: string, gradeId = ''): Chapter[] =>
  topicsOf(subjectId, gradeId).map((name, index) => ({
    id: `${subjectId}-${gradeId}-${index + 1}`,
    name,
    subjectId,
    gradeId,
  }));

export function findChapter(id: string): Chapter {
  const [subjectId = '', gradeId = ''] = id.split('-');
  const found = chaptersOf(subjectId, gradeId).find(chapter => chapter.id === id);
  if (!found) throw new HttpError(404, `Không có chương "${id}"`);
  return found;
}

/** They begin the ids of videos whose lecturers the app knows; it knows those of three chapters. */
const VIDEOS: Record<string, string> = {
  TOAN: 'vmToan09A0',
  VATLY: 'vmVatLi9A0',
  HOAHOC: 'vmHoaHoc90',
  TIENGANH: 'vmTiengA90',
};

/** The lecture on a chapter, at the video service. */
export const videoOf = ({ id, subjectId }: Chapter): string =>
  (VIDEOS[subjectId] ?? `vm-${subjectId.toLowerCase()}-`) + id.split('-')[2];

const LEVELS = ['Nhận biết', 'Thông hiểu', 'Vận dụng'];

export interface Problem {
  /** "TOAN-C9-1-2": the chapter's id and the practice's place in it. */
  code: string;
  name: string;
  chapter: Chapter;
}

export const problemsOf = (chapter: Chapter): Problem[] =>
  LEVELS.map((level, index) => ({
    code: `${chapter.id}-${index + 1}`,
    name: `${chapter.name}: ${level.toLowerCase()}`,
    chapter,
  }));

export function findProblem(code: string): Problem {
  const chapter = findChapter(code.split('-').slice(0, 3).join('-'));
  const found = problemsOf(chapter).find(problem => problem.code === code);
  if (!found) throw new HttpError(404, `Không có bài luyện "${code}"`);
  return found;
}

export const bookSeries = [
  { id: 'KNTT', name: 'Kết nối tri thức' },
  { id: 'CTST', name: 'Chân trời sáng tạo' },
  { id: 'CD', name: 'Cánh diều' },
];
