/*
 * Works out a pupil's week from the classes by arithmetic on day and period, so the same classes
 * give the same week without any being stored. The timetable route returns two tables side by
 * side, one for the home class and one for the maths club. Periods carry the classId as
 * classSubjectId, the kind of id that the second route looks up to name the lecture course of that
 * lesson.
 */
import type { Account } from '../account/accounts.ts';
import { routes } from '../core/routes.ts';
import { classesOf, findClass, homeClassOf } from '../homework/catalogue.ts';

/**
 * The position feeds the formulas below, with Monday as 0. Sunday has no entry.
 */
const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const [MORNING, AFTERNOON] = [0, 1];

/** The maths club meets on Tuesdays, when the class has a lesson too, and after it. */
const clubOf = (account: Account) => {
  // May find nothing; the club then still meets, but with an undefined classSubjectId, which JSON
  // leaves out.
  const maths = classesOf(account).find(({ subjectCode }) => subjectCode === 'TOAN');
  const club = { session: AFTERNOON, classSubjectId: maths?.classId, classSubjectName: 'CLB Toán' };
  return { Tuesday: [1, 2].map(index => ({ index, ...club })) };
};

/** Four periods each morning, and one in the afternoon on Tuesdays and Thursdays. */
function weekOf(account: Account) {
  const subjects = classesOf(account);
  const period = (day: number, place: number, session: number, index: number) => {
    // Each day starts one subject further on and wraps round. Without subjects the remainder is
    // NaN, nothing is found, and the period gets empty strings.
    const found = subjects[(day + place) % subjects.length];
    return {
      index,
      session,
      classSubjectId: found?.classId ?? '',
      classSubjectName: found?.subjectName ?? '',
    };
  };
  // Halving the index gives places 0, 1, 1, 2, so periods two and three are a double lesson. With
  // five subjects the fourth period on Thursday takes (3 + 2) % 5 = 0, the first subject. The odd
  // days are Tuesday, Thursday and Saturday, and day < 5 takes Saturday out of the afternoons.
  return Object.fromEntries(
    days.map((name, day) => [
      name,
      [
        ...[1, 2, 3, 4].map(index => period(day, index >> 1, MORNING, index)),
        ...(day % 2 && day < 5 ? [period(day, 2, AFTERNOON, 1)] : []),
      ],
    ]),
  );
}

export const timetableRoutes = routes('school', {
  'GET api/timetable': {
    query: ['timeUsing'],
    handle: ({ account }) => {
      const home = homeClassOf(account);
      if (!home) return { dataTimetable: {} };
      // The part before the letter is the grade: "9A1" gives "9".
      const [grade] = home.split('A');
      return {
        dataTimetable: {
          [`lop-${home.toLowerCase()}`]: weekOf(account),
          [`clb-toan-${grade}`]: clubOf(account),
        },
      };
    },
  },
  'GET api/timetable/timetable-date/:timestamp/:classId/:session/:lessonIndex': {
    handle: ({ account, params }) => {
      const { subjectName } = findClass(account, params.classId);
      return { status: 1, data: { listAssignLMS: [`${subjectName}: bài giảng học kì I`] } };
    },
  },
});
