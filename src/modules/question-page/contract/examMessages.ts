/**
 * What the pages of mock exams, their results and bookmarks tell their screens and hear from them.
 * A frame is a key, "---" and plain text, which may hold the separator itself. Page scripts use this
 * file too.
 */
import { jsonField, readJsonField, splitFrame } from '@/shared/messages/codec';
import type { Id } from './question';

type Texts = (string | null)[];
/** How many places a question has, and what stands in them; the last ones may be missing. */
type Places<T = string | null> = { count: number; answers: T[] };

/** Page to app. */
export type ExamPageEvents = {
  /** Id of the tapped option; one that was chosen already is taken back. */
  chonseEventTest: string;
  /** Plain text of a short answer, HTML of an essay. It replaces the one before. */
  changeText9: string;
  /** A picture is to be added. */
  myfileImage: string;
  /** The place that the removed picture had. */
  closeImage: number;
  /** Busy until an empty text follows. */
  myfileImageLoading: string;
  myfileImageTimeOut: string;
  playVideoYoutube: string;
  reviewResult: { flashcardId: string; stepId: string };
  /** Number of the question with the error. */
  warningWeb: string;
  postImage: string;
  /** Id of the concept's flashcard. */
  rv: string;
  /** Code of the lecture. */
  vd: string;
  myLoadmoreWeb: string;
  /** "true" and "false" by statement; also of the true-or-false rows. */
  selectMulti: Places;
  changeText: Places;
  /** Numbers of the zones in which the items lie. */
  dragular: Places<number | null>;
  changeOneText: Texts;
  selectOne: Texts;
  findWords: Texts;
  dataJsplumb: Texts;
  canvasPoint: Texts;
  canvasColor: Texts;
  dagularOrder: Texts;
};

/** App to page. Lists travel as their items joined by ",". */
export type ExamPageCommands = {
  /** The options that count as chosen: all others don't. */
  displayAnswer: Id[];
  /** All pictures of the question. */
  putImage: string[];
  scrollTo: Id;
  /** HTML of the next page of a list. */
  updateAjax: string;
  updateAjaxEnd: string;
};

const places = (payload: string) => {
  const [count, answers] = splitFrame(payload);
  return { count: Number(count), answers: readJsonField(answers) ?? [] };
};

/** Whatever isn't here is plain text. */
const READERS: Partial<Record<string, (payload: string) => unknown>> = {
  closeImage: Number,
  reviewResult: payload => {
    const [flashcardId = '', stepId = ''] = splitFrame(payload);
    return { flashcardId, stepId };
  },
  selectMulti: places,
  changeText: places,
  dragular: places,
  changeOneText: readJsonField,
  selectOne: readJsonField,
  findWords: readJsonField,
  dataJsplumb: readJsonField,
  canvasPoint: readJsonField,
  canvasColor: readJsonField,
  dagularOrder: readJsonField,
};

/** The value is of its key's type in `ExamPageEvents`, or undefined where it can't be read. */
export const decodeExamEvent = (frame: string): { key: string; value: unknown } => {
  const [key = '', payload = ''] = splitFrame(frame);
  return { key, value: (READERS[key] ?? String)(payload) };
};

/** Lists as JSON, all else as text. */
export const encodeExamEvent = (
  key: keyof ExamPageEvents,
  ...fields: (string | number | unknown[])[]
): string =>
  [key, ...(fields.length > 0 ? fields : [''])]
    .map(field => (Array.isArray(field) ? jsonField(field) : field))
    .join('---');

export const encodeExamCommand = <K extends keyof ExamPageCommands>(
  key: K,
  value: ExamPageCommands[K],
): string => `${key}---${value}`;
