/** Textbook lessons, the series that a pupil follows, and the codes printed in workbooks. */
import { mediaKinds } from '../content-media/routes.ts';
import { type Context, routes } from '../core/routes.ts';
import { mockExams } from '../mock-exam/catalogue.ts';
import { figuresOf } from '../practice/attempts.ts';
import { bookSeries, chaptersOf, problemsOf, subjectsOf } from '../practice/catalogue.ts';
import { testsOf } from '../test/catalogue.ts';

/**
 * The activityType codes of a lesson's activities.
 */
const [PRACTICE, VIDEO, TEST, WORKSHEET] = [0, 2, 3, 4];
/**
 * The status of figuresOf that counts as finished when progress is worked out.
 */
const DONE = 2;

/** Listed before its lessons are ready: nobody can choose it yet. */
const comingSeries = { id: 'MOI', name: 'Bộ sách sắp ra mắt' };

/**
 * The choice is kept per pupil and subject under a key of both ids, which must be built as in the
 * select route. Without a choice the first series applies.
 */
const seriesOf = ({ db, account }: Pick<Context, 'db' | 'account'>, subjectId: string) =>
  bookSeries.find(({ id }) => id === db.series.get(`${account.userId} ${subjectId}`)) ??
  bookSeries[0];

export const lessonRoutes = routes('main', {
  'GET api/book-group': {
    query: ['subjectCode', 'gradeCode'],
    handle: ({ query, origin }) => {
      const chapters = chaptersOf(query.get('subjectCode') ?? '', query.get('gradeCode') ?? '');
      // A subject and grade without chapters has no books, so not even the coming series is
      // listed.
      const data = chapters.length === 0 ? [] : [...bookSeries, comingSeries];
      return {
        status: 1,
        data: data.map(({ id, name }) => ({
          id,
          text: name,
          icon: `${origin}/storage/learning/book-${id}.png`,
        })),
      };
    },
  },
  'GET api/lesson-video/list-subject': {
    handle: ({ account }) => ({
      status: 1,
      data: subjectsOf(account.gradeId).map(({ id, name }) => ({ id, text: name })),
    }),
  },
  'POST api/lesson-video/select/:subjectId/:code': {
    handle: ({ params, db, account }) => {
      // The coming series is listed but isn't among bookSeries, so choosing it ends here like an
      // unknown code, and the earlier choice stays.
      if (!bookSeries.some(({ id }) => id === params.code)) return { success: false };
      db.series.set(`${account.userId} ${params.subjectId}`, params.code);
      return { success: true };
    },
  },
  'GET api/lesson-video/doing/:subjectId': {
    // Takes params off and keeps the rest of the context as who, which is what seriesOf and
    // figuresOf need.
    handle: ({ params, ...who }) => {
      const { subjectId } = params;
      const { gradeId = '' } = who.account;
      const tests = testsOf(subjectId, gradeId);
      const series = seriesOf(who, subjectId);
      // Each series has an order of its own.
      const first = bookSeries.findIndex(({ id }) => id === series?.id);
      const topics = chaptersOf(subjectId, gradeId);
      // With the second series, first is 1 and chapters A, B, C become B, C, A. The first series
      // leaves them as they are.
      const ordered = [...topics.slice(first), ...topics.slice(0, first)];
      // The place is counted after the rotation, so which test a chapter gets depends on the
      // series as well.
      const chapters = ordered.map((chapter, place) => {
        // Every lesson has a video and a practice under the same problem code; the second also
        // gets a worksheet and the third a test. If there are fewer tests than chapters, that test
        // has no title or id.
        const lessons = problemsOf(chapter).map(({ code, name }, index) => ({
          title: `Bài ${index + 1}. ${name}`,
          status: figuresOf(who, code).status,
          activities: [
            { activityType: VIDEO, title: name, idVideo: `video-${code}` },
            { activityType: PRACTICE, title: name, idNumbrook: code },
            // What the app has no screen for.
            ...(index === 1 ? [{ activityType: WORKSHEET, title: 'Phiếu học tập' }] : []),
            ...(index === 2
              ? [{ activityType: TEST, title: tests[place]?.title, idTest: tests[place]?.testId }]
              : []),
          ],
        }));
        const done = lessons.filter(({ status }) => status === DONE).length;
        // A whole percentage of finished lessons: one of three gives 33, two give 67.
        return {
          title: chapter.name,
          progress: Math.round((done / lessons.length) * 100),
          lessons,
        };
      });
      // Added after the rotation, so it closes the list whatever the series. It has no lessons,
      // and its progress is written as 0 because the division above would be 0 / 0.
      const review = { title: 'Ôn tập cuối năm', progress: 0, lessons: [] };
      return { status: 1, data: { name: series?.name, chapters: [...chapters, review] } };
    },
  },

  // Try "KT9" (a test), "THI9" and "THI9-2" (a mock exam's tests), "VIDEO9" (a media lesson), and
  // "VIDEO-" with one of `mediaKinds`, such as "VIDEO-PAPER".
  'GET api/qrcode/info/:code': {
    handle: ({ params, account }) => {
      // Spaces around a typed code are dropped, and the comparisons below use capitals, so " kt9 "
      // works like "KT9".
      const code = params.code.trim();
      const kind = mediaKinds.find(name => `VIDEO-${name.toUpperCase()}` === code.toUpperCase());
      // Built per request, because the test depends on the pupil's grade. A missing test or exam
      // leaves configId undefined instead of throwing.
      const codes: Record<string, { type: number; configId: string | undefined }> = {
        KT9: { type: 1, configId: testsOf('TOAN', account.gradeId ?? 'C9')[0]?.testId },
        THI9: { type: 2, configId: mockExams()[0]?.tests[0]?.id },
        'THI9-2': { type: 2, configId: mockExams()[0]?.tests[1]?.id },
        VIDEO9: { type: 3, configId: 'video-TOAN-C9-1-1' },
      };
      // A media kind comes first, then the fixed codes. What is in neither gives status 0 with a
      // message, so a mistyped code is an ordinary reply and no HTTP error.
      const data = kind ? { type: 3, configId: `${kind}-TOAN-C9-1-1` } : codes[code.toUpperCase()];
      return data ? { status: 1, data } : { status: 0, message: 'Mã không tồn tại' };
    },
  },
});
