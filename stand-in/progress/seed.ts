import { seedAccounts } from '../account/accounts.ts';
import { topicsOf } from './topics.ts';

export interface StudyDay {
  /** "DD/MM/YYYY" */
  dateTime: string;
  /** Seconds. */
  totalDurationDoing: number;
  totalQuestion: number;
  totalSkip: number;
  totalCorrects: number;
  totalIncorrects: number;
}

/** One practised problem or one taken test. */
export interface Activity {
  timeLine: number;
  dataProblem?: {
    problemName: string;
    percentComplete: number;
    totalCorrect: number;
    totalInCorrect: number;
    totalQuestion: number;
  };
  dataTest?: {
    startTime: number;
    testName: string;
    /** Minutes. */
    duration: number;
    totalQuestion: number;
    subjectId: string;
    subjectName: string;
  };
}

export interface Progress {
  days: StudyDay[];
  /** Newest first. */
  activities: Activity[];
}

const DAY = 86_400_000;

/** A number from 0 up to 1 that is always the same for the same text. */
export function steady(text: string): number {
  let hash = 2_166_136_261;
  for (const character of text) {
    hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 16_777_619);
  }
  hash = Math.imul(hash ^ (hash >>> 15), 2_246_822_519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

const calendar = new Intl.DateTimeFormat('en-GB', { timeZone: 'Asia/Ho_Chi_Minh' });
const dayText = (time: number) => calendar.format(time);

function studyDay(userId: string, time: number): StudyDay {
  const dateTime = dayText(time);
  const totalQuestion = 5 + Math.floor(steady(`${userId} count ${dateTime}`) * 40);
  const accuracy = 0.6 + steady(`${userId} accuracy ${dateTime}`) * 0.35;
  const totalCorrects = Math.round(totalQuestion * accuracy);
  return {
    dateTime,
    totalDurationDoing: Math.round(
      totalQuestion * (25 + steady(`${userId} pace ${dateTime}`) * 40),
    ),
    totalQuestion,
    totalSkip: Math.floor(steady(`${userId} skip ${dateTime}`) * 4),
    totalCorrects,
    totalIncorrects: totalQuestion - totalCorrects,
  };
}

const subjects = [
  ['TOAN', 'Toán'],
  ['NGUVAN', 'Ngữ văn'],
  ['TIENGANH', 'Tiếng Anh'],
] as const;

function activity(gradeId: string, index: number, now: number): Activity {
  const time = now - (index * 0.7 + 0.2) * DAY;
  const [subjectId, subjectName] = subjects[index % subjects.length] ?? subjects[0];
  const topics = topicsOf(subjectId, gradeId);
  const topic = topics[index % topics.length] ?? subjectName;
  const totalQuestion = 10 + (index % 4) * 5;
  const timeLine = Math.floor(time / 1000);
  if (index % 3 === 2) {
    return {
      timeLine,
      dataTest: {
        startTime: timeLine,
        testName: `Kiểm tra 15 phút: ${topic}`,
        duration: 15,
        totalQuestion,
        subjectId,
        subjectName,
      },
    };
  }
  const totalCorrect = Math.round(totalQuestion * (0.6 + steady(topic) * 0.3));
  return {
    timeLine,
    dataProblem: {
      problemName: topic,
      percentComplete: 40 + Math.round(steady(`${topic} ${index}`) * 600) / 10,
      totalCorrect,
      totalInCorrect: totalQuestion - totalCorrect,
      totalQuestion,
    },
  };
}

/** A year of study for every pupil with a grade; the new pupil and the teacher start empty. */
export function seedProgress(now = Date.now()): Map<string, Progress> {
  const pupils = seedAccounts().filter(account => account.gradeId);
  return new Map(
    pupils.map(({ userId, gradeId = '' }) => [
      userId,
      {
        days: Array.from({ length: 365 }, (_, ago) => now - ago * DAY)
          .filter(time => steady(`${userId} studies ${dayText(time)}`) < 0.55)
          .map(time => studyDay(userId, time)),
        activities: Array.from({ length: 20 }, (_, index) => activity(gradeId, index, now)),
      },
    ]),
  );
}
