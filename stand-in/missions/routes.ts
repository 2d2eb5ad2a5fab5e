/** What the school sets for self-study: practices to finish and tests to pass. */
import type { Account } from '../account/accounts.ts';
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { classesOf } from '../homework/catalogue.ts';
import { figuresOf } from '../practice/attempts.ts';
import { chaptersOf, problemsOf, subjectName } from '../practice/catalogue.ts';
import { testsOf } from '../test/catalogue.ts';

const DAY = 86_400;
const DONE = 2;

/** Two chapters of each subject, one after the other. */
const missionsOf = (account: Account) =>
  classesOf(account).flatMap(({ subjectCode, name }, place) => {
    const gradeId = account.gradeId ?? '';
    return chaptersOf(subjectCode, gradeId)
      .slice(0, 2)
      .map((chapter, index) => ({
        _id: chapter.id,
        chapter,
        gradeId,
        className: name,
        problems: problemsOf(chapter),
        test: testsOf(subjectCode, gradeId)[index],
        opens: index * 4 - 5 - place,
        days: 10,
      }));
  });

type Mission = ReturnType<typeof missionsOf>[number];

const isDone = (context: Context, code: string) => figuresOf(context, code).status === DONE;

const recordOf = (context: Context, mission: Mission) => {
  const { _id, chapter, gradeId, className, problems, test, opens, days } = mission;
  const listProblem = problems.map(({ code }) => ({
    problemId: code,
    problemHierachy: { problemHierarchyId: chapter.id },
    isDone: isDone(context, code),
  }));
  const listTest = test ? [{ isDone: isDone(context, test.testId) }] : [];
  const done = [...listProblem, ...listTest].filter(task => task.isDone).length;
  const isFinished = done === listProblem.length + listTest.length;
  const startTime = Math.floor(context.now() / 1000 / DAY) * DAY + opens * DAY;
  const endTime = startTime + days * DAY;
  const isOver = context.now() / 1000 > endTime;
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

const detailOf = (context: Context, { chapter, problems, test }: Mission) => ({
  description: `<p>Luyện hết các bài của phần <b>${chapter.name}</b>, rồi làm bài kiểm tra để nhận huy hiệu của lớp.</p>`,
  listProblem: problems.map(({ code, name }) => ({
    problemId: code,
    problemName: name,
    problemHierachy: { problemHierarchyId: chapter.id, problemHierarchyName: chapter.name },
    percentDone: 80,
    countDone: 1,
    totalDoing: isDone(context, code) ? 1 : 0,
  })),
  listTest: test
    ? [
        {
          testId: test.testId,
          testName: test.title,
          countDone: 1,
          totalDoing: isDone(context, test.testId) ? 1 : 0,
          markDone: 7,
          testCategory: [
            { testCategoryId: chapter.subjectId, testCategoryName: 'Kiểm tra' },
            { testCategoryId: test.hashtags[0] ?? '', testCategoryName: 'Kiểm tra 15 phút' },
          ],
        },
      ]
    : [],
});

export const missionRoutes = routes('main', {
  'GET api/school-online/mission/listmission': {
    handle: context => {
      const size = Number(context.query.get('maxSize')) || undefined;
      return missionsOf(context.account)
        .slice(0, size)
        .map(mission => recordOf(context, mission));
    },
  },
  'GET api/school-online/mission/missiondetail/:missionId': {
    handle: context => {
      const { missionId } = context.params;
      const found = missionsOf(context.account).find(({ _id }) => _id === missionId);
      if (!found) throw new HttpError(404, `Không có nhiệm vụ "${missionId}"`);
      return detailOf(context, found);
    },
  },
});
