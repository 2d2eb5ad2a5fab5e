/*
 * Keeps one current attempt per pupil and assignment, and derives the homework's status from it.
 * Attempts live in db.homework, but their answers are a JSON file in db.files, tied to the attempt
 * by its logId. Work that the catalogue calls done, waiting or begun is made up the first time
 * somebody asks for it, so other code should go through attemptOf and not read the map itself.
 */
import type { Context } from '../core/routes.ts';
import { recordingOf } from '../ielts/recording.ts';
import { steady } from '../progress/seed.ts';
import { presign } from '../storage/routes.ts';
import { earlierSheetAnswer } from './answerSheets.ts';
import { type Assignment, Content, isPhotographed } from './catalogue.ts';
import { earlierText } from './questionPages.ts';
import { hasSheet, type Question, questionsOf } from './questions.ts';

export interface SharedFile {
  typeFile: number;
  urlFile: string;
}

/** One pupil's work on one assignment. Times in Unix seconds. */
export interface HomeworkAttempt {
  /**
   * Names the answer file too, so two attempts must not share one.
   */
  logId: string;
  startTime: number;
  /**
   * Missing while the work is still under way; statusOf and startAttempt both go by this.
   */
  submitTime?: number;
  /** Addresses of photographed pages. */
  photos: string[];
  shared?: { descriptionAnswer: string; listFileAnswer: SharedFile[] };
  /** The teacher's, of shared files. */
  mark?: { totalScore: number; noteTeacher: string };
}

export interface Answer {
  /**
   * The stepId of the question.
   */
  id: string;
  optionId?: unknown[];
  optionText?: string[];
  imageAnswer?: string[];
  linkAnswer?: string;
}

export type Who = Pick<Context, 'db' | 'account' | 'now' | 'origin'>;

export const seconds = ({ now }: Pick<Context, 'now'>) => Math.floor(now() / 1000);
const DAY = 86_400;
/** In Hà Nội, seconds into the server's day. */
const MIDNIGHT = 17 * 3_600;

/**
 * Days are counted from the current UTC midnight, so the window moves along as days pass. With
 * opens -1 and closes 6 it starts yesterday at 00:00 UTC and ends in six days at 16:59 UTC, which
 * is 23:59 in Hà Nội.
 */
export const windowOf = (who: Who, { opens, closes }: Assignment) => {
  const today = Math.floor(seconds(who) / DAY) * DAY;
  return { timeStart: today + opens * DAY, timeEnd: today + closes * DAY + MIDNIGHT - 60 };
};

/**
 * Reading, writing and both addresses of the file go through this key, so they can't drift apart.
 */
const answerKey = (logId: string) => `answers/homework/${logId}.json`;

export const answerFile = ({ origin }: Who, { logId }: HomeworkAttempt) => ({
  answerUrlPremade: `${origin}/storage/${answerKey(logId)}`,
  preSignedUrlAnswer: presign(origin, answerKey(logId)),
});

/**
 * No file yet, or JSON that isn't a list, counts as no answers. Text that isn't JSON at all makes
 * this throw.
 */
export function answersOf({ db }: Who, { logId }: HomeworkAttempt): Answer[] {
  const file = db.files.get(answerKey(logId));
  const answers = file ? JSON.parse(file.bytes.toString()) : [];
  return Array.isArray(answers) ? answers : [];
}

/** Mostly right, and always the same. */
const earlierAnswer = (question: Question): Answer => {
  const { stepId, answerOptionId = 0, options } = question;
  // Questions without options, and those with a text key, are answered in words.
  if (!options || question.answerFreeText) return { id: stepId, ...earlierText(question) };
  const isRight = steady(`answer ${stepId}`) < 0.7;
  // The first option that isn't the right one.
  const other = options?.find(({ idOption }) => idOption !== answerOptionId)?.idOption ?? 0;
  return { id: stepId, optionId: [isRight ? answerOptionId : other] };
};

const photosOf = ({ origin }: Who, { content }: Assignment) => {
  const names = content === Content.image ? ['unit-2-trang-1', 'unit-2-trang-2'] : ['bai-lam'];
  return names.map(name => `${origin}/storage/homework/${name}.png`);
};

/**
 * Gives false for other kinds of content, and spreading that into the attempt adds nothing.
 */
const earlierFiles = ({ origin }: Who, { content, done }: Assignment) =>
  content === Content.sharefile && {
    shared: {
      descriptionAnswer: 'Em kể lại truyện "Chiếc lá cuối cùng", dài khoảng hai phút.',
      listFileAnswer: [{ typeFile: 6, urlFile: recordingOf(origin) }],
    },
    mark: done && {
      totalScore: 8.5,
      noteTeacher:
        '<p>Giọng kể truyền cảm, đúng trình tự.</p><p>Em nên kể chậm hơn ở đoạn cuối &amp; nêu cảm nghĩ của mình.</p>',
    },
  };

/**
 * Also writes the answer file, so it may run only once per pupil and assignment; a second run
 * would overwrite later changes. The work starts 40,000 seconds into the opening day and, unless
 * it is only begun, is handed in 1,260 seconds (21 minutes) later.
 */
const earlierAttempt = (who: Who, assignment: Assignment): HomeworkAttempt => {
  const { timeStart } = windowOf(who, assignment);
  const logId = `${who.account.userId}-${assignment.assignId}`;
  const photo = `${who.origin}/storage/homework/bai-lam.png`;
  const answerOf = hasSheet(assignment)
    ? (question: Question) => earlierSheetAnswer(question, photo)
    : earlierAnswer;
  const questions = questionsOf(assignment);
  // Without `begun` the end of the slice is undefined and all questions stay; with it, 7 questions
  // leave the first 4. Questions left open drop out in the flatMap.
  const answers = questions
    .slice(0, assignment.begun && Math.ceil(questions.length / 2))
    .flatMap(question => answerOf(question) ?? []);
  const bytes = Buffer.from(JSON.stringify(answers));
  who.db.files.set(answerKey(logId), { bytes, type: 'application/json' });
  return {
    logId,
    startTime: timeStart + 40_000,
    submitTime: assignment.begun ? undefined : timeStart + 41_260,
    photos: isPhotographed(assignment) ? photosOf(who, assignment) : [],
    ...earlierFiles(who, assignment),
  };
};

const keyOf = ({ account }: Who, { assignId }: Assignment) => `${account.userId} ${assignId}`;

/**
 * Undefined means that the pupil hasn't started.
 */
export function attemptOf(who: Who, assignment: Assignment): HomeworkAttempt | undefined {
  const key = keyOf(who, assignment);
  const isEarlier = assignment.done || assignment.waits || assignment.begun;
  if (isEarlier && !who.db.homework.has(key)) {
    who.db.homework.set(key, earlierAttempt(who, assignment));
  }
  return who.db.homework.get(key);
}

let started = 0;

/** Goes on with an attempt that isn't handed in; a practice may be done again. */
export function startAttempt(who: Who, assignment: Assignment): HomeworkAttempt {
  // Through attemptOf, so that work from before is in place and an exam already handed in isn't
  // started afresh.
  const running = attemptOf(who, assignment);
  if (running && (!running.submitTime || assignment.exam)) return running;
  const startTime = seconds(who);
  // Two starts within one second would otherwise get the same logId and share their answers.
  started += 1;
  const logId = `${who.account.userId}-${assignment.assignId}-${startTime}-${started}`;
  const attempt: HomeworkAttempt = { logId, startTime, photos: [] };
  // Takes the place of the finished attempt; the old answer file stays in db.files under its own
  // logId.
  who.db.homework.set(keyOf(who, assignment), attempt);
  return attempt;
}

export const Status = {
  ToDo: 0,
  Doing: 1,
  Submit: 2,
  Done: 3,
  NotOpen: 4,
  TimeOut: 6,
  TimeOutDontDo: 7,
} as const;

/** Photos and files wait for the teacher, except those handed in long ago. */
export const isMarked = (assignment: Assignment, attempt: HomeworkAttempt) =>
  assignment.content === Content.sharefile
    ? Boolean(attempt.mark)
    : !assignment.waits && (assignment.done || !isPhotographed(assignment));

/**
 * Work handed in is judged first, whatever the window says. After that the clock decides, and the
 * last second of the window still counts as open. Begun work past its deadline gives TimeOut,
 * untouched work TimeOutDontDo.
 */
export function statusOf(who: Who, assignment: Assignment): number {
  const attempt = attemptOf(who, assignment);
  if (attempt?.submitTime) return isMarked(assignment, attempt) ? Status.Done : Status.Submit;
  const { timeStart, timeEnd } = windowOf(who, assignment);
  if (seconds(who) < timeStart) return Status.NotOpen;
  if (seconds(who) > timeEnd) return attempt ? Status.TimeOut : Status.TimeOutDontDo;
  return attempt ? Status.Doing : Status.ToDo;
}
