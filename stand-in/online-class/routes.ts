/** Live classes that pupils join by themselves, the school's virtual classes, the video library. */
import type { Account } from '../account/accounts.ts';
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { classesOf } from '../homework/catalogue.ts';
import { chaptersOf, subjectName, subjectsOf } from '../practice/catalogue.ts';

/**
 * Times in these routes are counted in seconds; the clock's milliseconds are divided before use.
 */
const HOUR = 3_600;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
const PAGE = 10;
const [ON_NOW, OVER] = [1, 2];

/**
 * Each entry makes one live class, so a subject added here appears for every grade above 5. Pupils
 * of grade C9 get the class ids TOAN-C9 and TIENGANH-C9.
 */
const teachers: Record<string, string> = { TOAN: 'Thầy Hoàng Nam', TIENGANH: 'Cô Mai Anh' };

/** Two classes for everyone from grade 6 on; the younger ones read what live classes are. */
const onlineClassesOf = ({ gradeId }: Account) =>
  gradeId && Number(gradeId.slice(1)) > 5
    ? Object.entries(teachers).map(([subjectCode, teacherName]) => ({
        classId: `${subjectCode}-${gradeId}`,
        className: `${subjectName(subjectCode, gradeId)} nâng cao ${gradeId.slice(1)}`,
        teacherName,
        gradeName: `Lớp ${gradeId.slice(1)}`,
        subjectCode,
        subjectName: subjectName(subjectCode, gradeId),
      }))
    : [];

/** What goes with a lesson, in turn: nothing, a sheet, a page, another sheet with a test. */
const extrasOf = (origin: string, index: number) => {
  const sheet = `${origin}/storage/homework/de-toan-9.pdf`;
  // The lesson's index picks the row, so the fifth lesson, index 4, starts again with nothing.
  return [
    { homework: '', homeworkLink: '' },
    { homework: sheet, homeworkLink: '' },
    { homework: `${origin}/web/tai-lieu/buoi-${index + 1}`, homeworkLink: '' },
    { homework: sheet, homeworkLink: 'KT-TOAN-C9-1' },
  ][index % 4];
};

/**
 * One lesson a day for four weeks; one of them is always on. The room of the next one is open already,
 * though nobody may come in yet.
 */
function lessonsOf(
  { account, now, origin }: Pick<Context, 'account' | 'now' | 'origin'>,
  classId: string,
) {
  // Searches only the pupil's own classes: the class of another grade is a 404, and so is any id
  // for a pupil of grade 5 or below.
  const found = onlineClassesOf(account).find(one => one.classId === classId);
  if (!found) throw new HttpError(404, `Không có lớp "${classId}"`);
  const time = Math.floor(now() / 1000);
  // Rounded down to the hour, so that a lesson is always under way: at 10:25 the one at index 12
  // runs from 10:00 to 11:00.
  const current = Math.floor(time / HOUR) * HOUR;
  const chapters = chaptersOf(found.subjectCode, account.gradeId);
  // Index 12 is the current lesson, with twelve before it and eleven after.
  return Array.from({ length: 24 }, (_, index) => {
    const start_time = current + (index - 12) * DAY;
    const end_time = start_time + HOUR;
    // A lesson is over from the very second it ends. The status then follows from the start: index
    // 13 starts at most a day from now and already counts as ON_NOW, while index 14 gets 0.
    const isOver = end_time <= time;
    return {
      scheduleName: `Buổi ${index + 1}: ${chapters[index % chapters.length]?.name}`,
      scheduleStatus: isOver ? OVER : start_time <= time + DAY ? ON_NOW : 0,
      start_time,
      end_time,
      liveStreamCode: `${8_200_000 + index}`,
      zoomId: `${9_100_000_000 + index}`,
      passwordZoom: '123456',
      teacherName: found.teacherName,
      youTubeCode: isOver && index % 3 ? `velmora-${index + 1}` : '',
      ...extrasOf(origin, index),
    };
  });
}

/** Of one in each meeting app, and one whose teacher hasn't opened it. */
const meetings = [
  // In a period of the timetable.
  { day: 1, hour: 14, session: 1, indexLesson: 1, app: { zoomData: {} } },
  { day: 3, hour: 20, session: 2, indexLesson: 2, app: { classinData: {} } },
  { day: 4, hour: 19, session: 2, indexLesson: 1, app: { zoomData: {} } },
];
/**
 * The beginning of a scheduleId, which virtualLessons forms from subject code and start time. The
 * login route refuses ids that begin with it.
 */
const CLOSED = 'TIENGANH';

/** Midnight in Việt Nam, wherever this runs, of the Monday before. */
const mondayOf = (time: number) => {
  // Unix time begins on a Thursday, so four days later is a Monday; seven hours less makes it
  // midnight in Việt Nam instead of UTC. Whole weeks are then counted from there, without asking
  // for the machine's time zone.
  const firstMonday = 4 * DAY - 7 * HOUR;
  return firstMonday + Math.floor((time - firstMonday) / WEEK) * WEEK;
};

/** The school's lessons over the net, each week anew. */
function virtualLessons({ account }: Context, start: number, end: number) {
  // Part of a week counts as a whole one: seven days give 1, eight give 2. An empty or reversed
  // range still gives 1.
  const weeks = Math.max(1, Math.ceil((end - start) / WEEK));
  return Array.from({ length: weeks }, (_, week) =>
    meetings.flatMap(({ day, hour, session, indexLesson, app }, place) => {
      // Meetings and the pupil's classes are paired by position. With only two classes the third
      // meeting is left out.
      const held = classesOf(account)[place];
      if (!held) return [];
      // Day 0 is Monday, so day 1 with hour 14 falls on Tuesday at 14:00 in Việt Nam.
      const startTime = mondayOf(start) + week * WEEK + day * DAY + hour * HOUR;
      return {
        scheduleId: `${held.subjectCode}-${startTime}`,
        scheduleName: `${held.subjectName}: Chữa bài tập (trực tuyến)`,
        className: held.name,
        gradeName: `Lớp ${account.gradeId?.slice(1)}`,
        subjectCode: held.subjectCode,
        startTime,
        endTime: startTime + HOUR,
        indexLesson,
        session,
        ...app,
      };
    }),
  ).flat();
}

/** Some callers give milliseconds. */
const inSeconds = (time: string) => Math.floor(Number(time) / (Number(time) > 1e11 ? 1000 : 1));

const classroomRoutes = routes('main', {
  'GET api/classroom/class/studentclass': {
    handle: ({ account }) => {
      const classList = onlineClassesOf(account);
      return { count: classList.length, classList };
    },
  },
  'GET api/classroom/schedule/classschedule/:classId/:page': {
    handle: context => {
      const { classId, page } = context.params;
      const lessons = lessonsOf(context, classId);
      // Pages count from 0: page 2 starts at 20 and holds the last four of 24 lessons. The count
      // returned is that of all lessons, and a page past the end is empty.
      const from = Number(page) * PAGE;
      return { count: lessons.length, listSchedule: lessons.slice(from, from + PAGE) };
    },
  },
  'GET api/classroom/schedule/recentschedule/:classId': {
    // Lessons come in order of time, so these are the current one and the next two, at indexes 12
    // to 14.
    handle: context => ({
      listSchedule: lessonsOf(context, context.params.classId)
        .filter(({ scheduleStatus }) => scheduleStatus !== OVER)
        .slice(0, 3),
    }),
  },
  'GET api/classroom/student/getjoinschedule/:classId/:userId': {
    // The same condition as for youTubeCode, so the lessons joined are just those with a
    // recording. It needs the index in the full list: of the twelve that are over, 0, 3, 6 and 9
    // drop out and eight remain.
    handle: context => ({
      listSchedule: lessonsOf(context, context.params.classId)
        .filter(({ scheduleStatus }, index) => scheduleStatus === OVER && index % 3)
        .map(lesson => ({ ...lesson, joinedDate: lesson.start_time + 120 })),
    }),
  },
});

const virtualClassRoutes = routes('school', {
  'GET virtual-class/schedule/list/student/:start/:end': {
    handle: context => {
      const startTime = inSeconds(context.params.start);
      const endTime = inSeconds(context.params.end);
      // Both ends are in seconds by now, and go back that way in the reply: 1700000000000 was
      // turned into 1700000000.
      const listSchedule = virtualLessons(context, startTime, endTime);
      return { status: 1, data: { listSchedule, startTime, endTime } };
    },
  },
  'GET virtual-class/schedule/get-login/:scheduleId': {
    handle: ({ params, origin }) =>
      params.scheduleId.startsWith(CLOSED)
        ? { status: 0, message: 'Lớp học chưa bắt đầu' }
        : { status: 1, data: `${origin}/web/j/9100000012?pwd=123456&lang=vi` },
  },
});

/**
 * One video for each chapter of the grade. Without a subjectCode the chapters of all its subjects
 * come, one subject after another.
 */
const videos = ({ origin }: Context, gradeCode: string, subjectCode?: string | null) =>
  subjectsOf(gradeCode)
    .filter(({ id }) => !subjectCode || id === subjectCode)
    .flatMap(({ id }) => chaptersOf(id, gradeCode))
    .map(({ id, name }) => ({
      id,
      title: name,
      thumbnail: `${origin}/storage/learning/${id}.png`,
    }));

/**
 * Shared by the two bodies below; as const keeps the type names literal instead of widening them
 * to string.
 */
const page = { gradeCode: 'string', num_page: 'number', sizePage: 'number' } as const;
const hashtags = ['Mẹo hay', 'Thí nghiệm', 'Ôn thi'].map(name => ({ id: name, name }));

const videoLibraryRoutes = routes('main', {
  'POST api/vidlune/list-group-video': {
    body: { ...page, hashtag: 'string?' },
    handle: context => videos(context, context.body.gradeCode).slice(0, context.body.sizePage),
  },
  'POST api/vidlune/listdata': {
    body: { ...page, subjectCode: 'string?', hashtag: 'string?', textString: 'string?' },
    handle: context => {
      const { gradeCode, subjectCode, textString, num_page, sizePage } = context.body;
      // The search comes before the cut, so pages count matching titles only: num_page 1 with
      // sizePage 10 gives matches 11 to 20.
      return videos(context, gradeCode, subjectCode)
        .filter(({ title }) => title.toLowerCase().includes((textString ?? '').toLowerCase()))
        .slice(num_page * sizePage, (num_page + 1) * sizePage);
    },
  },
  'GET api/vidlune/listsubject/:gradeCode': {
    handle: ({ params }) => subjectsOf(params.gradeCode),
  },
  'GET api/vidlune/listhashtag/:gradeCode': { handle: () => hashtags },
  'GET api/vidlune/hashtag/:gradeCode/:subjectCode': { handle: () => hashtags },
  'GET api/vidlune/listhighlights': {
    query: ['gradeCode', 'numPage', 'pageSize'],
    // The size arrives as text. Number(null) is 0, so a missing pageSize would give an empty list.
    handle: context =>
      videos(context, context.query.get('gradeCode') ?? '').slice(
        0,
        Number(context.query.get('pageSize')),
      ),
  },
});

export const onlineClassRoutes = [...classroomRoutes, ...virtualClassRoutes, ...videoLibraryRoutes];
