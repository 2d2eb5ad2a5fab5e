/** What the school sets for self-study: practices to finish and tests to pass. */
import type { Account } from '../account/accounts.ts';
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { classesOf } from '../homework/catalogue.ts';
import { figuresOf } from '../practice/attempts.ts';
import { chaptersOf, problemsOf, subjectName } from '../practice/catalogue.ts';
import { hashtags, type Test, testsOf } from '../test/catalogue.ts';

/**
 * In seconds, like the times of the missions.
 */
const DAY = 86_400;
/**
 * The status of figuresOf at which a practice or a test counts as finished.
 */
const DONE = 2;

/** Of two categories in the first mission of a subject, none in the second of literature. */
const testsFor = (subjectCode: string, gradeId: string, index: number): Test[] => {
  // The second literature mission has practices alone, so it shows a mission without tests.
  if (index > 0 && subjectCode === 'NGUVAN') return [];
  const all = testsOf(subjectCode, gradeId);
  // Found by the words in its title, so rewording the titles of the tests would make it disappear
  // from the first mission.
  const midterm = all.find(({ title }) => title.includes('giữa học kì'));
  // For a later mission the second item is false, and a test that doesn't exist is undefined; the
  // filter takes both out.
  return [all[index], index === 0 && midterm].filter(test => test !== undefined && test !== false);
};

/** Two chapters of each subject, one after the other. */
const missionsOf = (account: Account) =>
  classesOf(account).flatMap(({ subjectCode, name }, place) => {
    const gradeId = account.gradeId ?? '';
    // The chapter's id serves as the mission's id too. opens counts days from today: the first
    // subject's missions open 5 days ago and 1 day ago, and each further subject's a day earlier.
    // With 10 days each, the first mission of the sixth subject ends at the start of today and so
    // is over.
    return chaptersOf(subjectCode, gradeId)
      .slice(0, 2)
      .map((chapter, index) => ({
        _id: chapter.id,
        chapter,
        gradeId,
        className: name,
        problems: problemsOf(chapter),
        tests: testsFor(subjectCode, gradeId, index),
        opens: index * 4 - 5 - place,
        days: 10,
        /** Finished before the pupil came here. */
        wasDone: index > 0 && subjectCode === 'NGUVAN',
      }));
  });

/**
 * Derived from missionsOf, so a field added there is known here at once.
 */
type Mission = ReturnType<typeof missionsOf>[number];

/**
 * Serves practices and tests alike, as figuresOf takes the code of either. wasDone is asked first
 * and makes every task of such a mission finished without any attempt.
 */
const isDone = (context: Context, { wasDone }: Mission, code: string) =>
  wasDone || figuresOf(context, code).status === DONE;

/**
 * Works out the state of a mission from the pupil's attempts at each call; nothing about it is
 * stored, so finishing a task shows in the next list.
 */
const recordOf = (context: Context, mission: Mission) => {
  const { _id, chapter, gradeId, className, problems, tests, opens, days } = mission;
  const listProblem = problems.map(({ code }) => ({
    problemId: code,
    problemHierachy: { problemHierarchyId: chapter.id },
    isDone: isDone(context, mission, code),
  }));
  const listTest = tests.map(({ testId }) => ({ isDone: isDone(context, mission, testId) }));
  const done = [...listProblem, ...listTest].filter(task => task.isDone).length;
  // Practices and tests both have to be done. An empty list of tests adds 0 and doesn't hold the
  // mission back.
  const isFinished = done === listProblem.length + listTest.length;
  // Rounds down to midnight UTC before adding the days, so the times stay the same through a day.
  // They move along with the clock: tomorrow each mission opens and ends a day later.
  const startTime = Math.floor(context.now() / 1000 / DAY) * DAY + opens * DAY;
  const endTime = startTime + days * DAY;
  const isOver = context.now() / 1000 > endTime;
  // In statusMission finished goes before over, and over before begun. Two of five tasks done give
  // 1 while the time runs and 6 after it, while five of five give 3 even when it is over.
  return {
    _id,
    title: `Chinh phục: ${chapter.name}`,
    subjectCode: chapter.subjectId,
    subjectName: subjectName(chapter.subjectId, gradeId),
    classSubjectName: className,
    startTime,
    endTime,
    status: isFinished,
    typeMission: 0,
    statusMission: isFinished ? 3 : isOver ? 6 : done > 0 ? 1 : 0,
    listProblem,
    listTest,
  };
};

/**
 * The fuller view of the same tasks. totalDoing is 1 for a finished task and 0 otherwise, against
 * a countDone of 1, so it agrees with isDone in the list. The second category of a test comes from
 * its first hashtag, with a general name if that is unknown.
 */
const detailOf = (context: Context, mission: Mission) => ({
  description: `<p>Luyện hết các bài của phần <b>${mission.chapter.name}</b>, rồi làm bài kiểm tra để nhận huy hiệu của lớp.</p>`,
  listProblem: mission.problems.map(({ code, name }) => ({
    problemId: code,
    problemName: name,
    problemHierachy: {
      problemHierarchyId: mission.chapter.id,
      problemHierarchyName: mission.chapter.name,
    },
    percentDone: 80,
    countDone: 1,
    totalDoing: isDone(context, mission, code) ? 1 : 0,
  })),
  listTest: mission.tests.map(({ testId, title, hashtags: [kind = ''] }) => ({
    testId,
    testName: title,
    countDone: 1,
    totalDoing: isDone(context, mission, testId) ? 1 : 0,
    markDone: 7,
    testCategory: [
      { testCategoryId: mission.chapter.subjectId, testCategoryName: 'Kiểm tra' },
      {
        testCategoryId: kind,
        testCategoryName: hashtags.find(({ code }) => code === kind)?.name ?? 'Kiểm tra',
      },
    ],
  })),
});

export const missionRoutes = routes('main', {
  'GET api/school-online/mission/listmission': {
    handle: context => {
      // A missing maxSize, 0 or text that isn't a number becomes undefined, and slice then returns
      // all missions. Cutting before the mapping saves working out records that aren't sent.
      const size = Number(context.query.get('maxSize')) || undefined;
      return missionsOf(context.account)
        .slice(0, size)
        .map(mission => recordOf(context, mission));
    },
  },
  'GET api/school-online/mission/missiondetail/:missionId': {
    handle: context => {
      const { missionId } = context.params;
      // Searches the pupil's own missions, so the id of a mission for another grade or subject
      // ends in the 404.
      const found = missionsOf(context.account).find(({ _id }) => _id === missionId);
      if (!found) throw new HttpError(404, `Không có nhiệm vụ "${missionId}"`);
      return detailOf(context, found);
    },
  },
});
