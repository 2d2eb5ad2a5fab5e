import { seedAccounts } from './account/accounts.ts';
import type { Session } from './account/tokens.ts';
import { seedBookmarks } from './bookmark/seed.ts';
import type { HomeworkAttempt } from './homework/attempts.ts';
import { homeworkFiles } from './homework/files.ts';
import type { IeltsAttempt } from './ielts/attempts.ts';
import type { CourseWork } from './lectures/courses.ts';
import { seedForum } from './lectures/forum.ts';
import type { ExamAttempt } from './mock-exam/attempts.ts';
import { seedLinks } from './outside/links.ts';
import type { Attempt } from './practice/attempts.ts';
import { seedProgress } from './progress/seed.ts';
import type { SchoolExamAttempt } from './school-exam/attempts.ts';
import { seedFiles } from './storage/seed.ts';
import type { TestAttempt } from './test/attempts.ts';
import type { Comment } from './video/comments.ts';

/** Everything the services remember. One line per domain, each seeded by its own folder. */
export const createDb = () => ({
  /** Some tests open a while later, so that a pupil can wait for them. */
  startedAt: Date.now(),
  accounts: seedAccounts(),
  sessions: new Map<string, Session>(),
  /** Object storage: key → file. */
  files: new Map([...seedFiles(), ...homeworkFiles]),
  /** What each pupil did, by user id. */
  progress: seedProgress(),
  /** Practices and tests under way or done, by user id and code. */
  attempts: new Map<string, Attempt>(),
  /** What pupils answered in tests, by user id and test. */
  tests: new Map<string, TestAttempt>(),
  /** Marked questions of each pupil, by practice. */
  bookmarks: seedBookmarks(),
  /** Textbook series that pupils chose, by user id and subject. */
  series: new Map<string, string>(),
  /** What pupils said under a video lesson. */
  comments: new Map<string, Comment[]>(),
  /** Homework under way or handed in, by user id and assignment. */
  homework: new Map<string, HomeworkAttempt>(),
  schoolExams: new Map<string, SchoolExamAttempt>(),
  /** Lecture courses, by user id and course. */
  lectures: new Map<string, CourseWork>(),
  forum: seedForum(),
  examAttempts: new Map<string, ExamAttempt>(),
  ieltsAttempts: new Map<string, IeltsAttempt>(),
  /** Addresses of recordings. */
  spokenAnswers: new Map<string, string>(),
  /** What the analytics collectors were sent. */
  events: [] as unknown[],
  /** Shared links by their address. */
  links: seedLinks(),
  /** The newest version of the app in both stores. */
  storeVersion: '1.0.0',
});

export type Db = ReturnType<typeof createDb>;
