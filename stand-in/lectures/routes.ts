/*
 * Answers the app's requests about lecture courses and serves the web pages that their lessons
 * open. Progress lives in the records that workOn and workOnQuiz return, and the handlers change
 * or read these in place. A quiz goes from its questions through handing in to the marked answers;
 * the questions are built again from the testId at both ends, so their ids and order have to come
 * out the same. The pages at the end are declared with auth off and take what they need from the
 * address.
 */
import { html } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { findChapter } from '../practice/catalogue.ts';
import { type Step, stepsOf } from '../practice/questions.ts';
import { escapeHtml, webPage } from '../web-app/page.ts';
import { coursesOf, detailOf, handInQuiz, isRight, workOn, workOnQuiz } from './courses.ts';
import { findCourse } from './lessons.ts';
import { entriesOf } from './quizzes.ts';

/**
 * The index is the position in the step's options. Marking compares it with step.right and with
 * the chosen id, so options must not be shuffled or filtered before this.
 */
const optionsOf = (options: string[]) =>
  options.map((content, index) => ({ index, content: `<p>${content}</p>` }));

export const lectureRoutes = routes('main', {
  'GET lms-api/api/Student/course-assigned': {
    query: ['subjectCode'],
    handle: context => ({
      success: true,
      data: coursesOf(context, context.query.get('subjectCode') ?? ''),
    }),
  },
  'GET lms-api/api/Student/course-detail/:id': {
    handle: context => ({ success: true, data: detailOf(context, context.params.id) }),
  },
  'POST lms-api/api/Student/course-join/:id': {
    body: 'record?',
    handle: context => {
      // findCourse is evaluated first and throws for an unknown course, so no joined mark is set
      // for one that doesn't exist.
      workOn(context, findCourse(context, context.params.id)).joined = true;
      return { success: true, data: { courseId: context.params.id } };
    },
  },
  'POST lms-api/api/Student/lesson/start': {
    body: { idChapter: 'string', idCourse: 'string', idLesson: 'string' },
    handle: context => {
      const { idCourse, idLesson } = context.body;
      // The lesson is sought in all chapters of the course; the idChapter of the body isn't used.
      const lessons = detailOf(context, idCourse).chapters.flatMap(chapter => chapter.lessons);
      const lesson = lessons.find(({ lessonId }) => lessonId === idLesson);
      // A lesson to read is done once it was opened, a quiz only when it is handed in.
      const work = workOn(context, findCourse(context, idCourse));
      // A quiz adds its id at each start, so the list may hold it more than once, while a lesson
      // to read just has its key written over.
      if (lesson?.idRef) work.started.push(idLesson);
      else if (lesson) work.done[idLesson] = 0;
      // An unknown lesson changes no record and is told by success being false, not by an error.
      return { success: Boolean(lesson), data: null };
    },
  },

  'POST lms-api/api/Student/test/detail-doing/:testId': {
    body: {},
    handle: context => {
      const { testId } = context.params;
      const { quizzes } = workOnQuiz(context, testId);
      // Picks the fields one by one, which leaves right and explain out: the solution must not
      // reach the pupil before the quiz is handed in.
      const asked = ({ stepId, content, options }: Step) => ({
        stepId,
        content: `<p>${content}</p>`,
        options: optionsOf(options),
      });
      // Entries with a passage carry a list of steps, the others a single step. The materialId
      // comes from the entry's position, so the geometry quiz, whose passage is its third entry,
      // has "HINH-VE-quiz.m2".
      const dataQuestion = entriesOf(testId, context.origin).map(({ passage, steps }, index) =>
        passage
          ? {
              dataMaterial: {
                materialId: `${testId}.m${index}`,
                contentHtml: passage,
                data: steps.map(asked),
              },
            }
          : { dataStandard: steps.map(asked)[0] },
      );
      // The test is for the key and not for its value, so a quiz recorded with an empty list of
      // answers still has status 2.
      return { success: true, data: { status: testId in quizzes ? 2 : 1, dataQuestion } };
    },
  },
  'POST lms-api/api/Student/test/submit': {
    body: {
      testId: 'string',
      data: [
        {
          stepId: 'string',
          dataOptionId: 'list',
          dataOptionText: 'list?',
          dataOptionImage: 'list?',
          studentDoRight: 'boolean?',
        },
      ],
    },
    handle: context => {
      const { testId, data } = context.body;
      return { success: true, data: handInQuiz(context, testId, data) };
    },
  },
  'POST lms-api/api/Student/test/detail-done/:testId': {
    body: {},
    handle: context => {
      const { testId } = context.params;
      // Before anything is handed in this is an empty list, so the questions come back with no
      // option selected.
      const answers = workOnQuiz(context, testId).quizzes[testId] ?? [];
      const entries = entriesOf(testId, context.origin);
      // One flat list numbers the steps across entries: in the geometry quiz the first step of the
      // passage gets 2. indexOf compares objects by identity, so this list and the entries mapped
      // below must come from the same call of entriesOf.
      const order = entries.flatMap(({ steps }) => steps);
      // Shows a step with its solution and the pupil's choice. Both ids are turned into strings,
      // so 1 and "1" match, and the first chosen id is what counts; an empty choice becomes
      // "undefined" and matches no option.
      const marked = (step: Step) => ({
        stepIndex: order.indexOf(step),
        rightAnswer: isRight(step, answers) ? 1 : 0,
        question: `<p>${step.content}</p>`,
        options: optionsOf(step.options).map(option => ({
          ...option,
          isAnswer: option.index === step.right,
          userSelected: answers.some(
            ({ stepId, dataOptionId }) =>
              stepId === step.stepId && String(dataOptionId[0]) === String(option.index),
          ),
        })),
      });
      // The same split and the same materialIds as when the quiz was asked.
      const listQuestion = entries.map(({ passage, steps }, index) =>
        passage
          ? {
              dataQuestionMaterial: {
                materialId: `${testId}.m${index}`,
                contentHtml: passage,
                data: steps.map(marked),
              },
            }
          : { dataQuestionStandard: steps.map(marked)[0] },
      );
      return { success: true, data: { listQuestion } };
    },
  },
});

/** The app's own formula library, where the built pages are served. */
const FORMULAS = `<script src="/web/MathJax.min.js"></script>
<script>
  window.MathJax?.Hub.Config({
    jax: ['input/TeX', 'output/HTML-CSS'],
    'HTML-CSS': { imageFont: null },
    messageStyle: 'none',
    showMathMenu: false,
    tex2jax: { inlineMath: [['$', '$']] },
  });
</script>`;

/**
 * Spread into the page routes. The const assertion keeps both values typed as false and not as
 * boolean.
 */
const open = { auth: false, headers: false } as const;

/**
 * The keys are the values of kind in the addresses of the lessons, so renaming one means changing
 * the link as well.
 */
const PAGES: Record<string, [title: string, text: string]> = {
  practice: ['Bài luyện trên web', 'Tính nhẩm: $15^2 = ?$'],
  school: ['Trang của trường', 'Lịch ôn tập: thứ Ba và thứ Năm hằng tuần.'],
};

/** The player of lessons that come as packages; it has to be told which, and for whom. */
export const lessonPlayer = routes('frames', {
  'GET scorm': {
    ...open,
    query: ['courseId', 'chapterId', 'lessonId', 'token'],
    // The lessonId comes from the address and goes into HTML, hence the escaping.
    handle: ({ query }) =>
      html(
        webPage(
          'Bài tương tác',
          `<p>Bài ${escapeHtml(query.get('lessonId') ?? '')}</p>
<video src="/storage/learning/parabola.mp4" controls autoplay loop muted playsinline width="100%"></video>`,
        ),
      ),
  },
});

export const lecturePages = routes('web', {
  'GET lecture-page': {
    ...open,
    query: ['kind'],
    handle: ({ query }) => {
      // An unknown or missing kind falls back to an empty title and text, so the page still opens
      // instead of failing.
      const [title = '', text = ''] = PAGES[query.get('kind') ?? ''] ?? [];
      // The token just has to be present to bring the extra line, which makes it visible whether
      // the app added one to the address.
      const pupil = query.has('token') ? '<p>Đã nhận ra học sinh.</p>' : '';
      return html(webPage(title, `<p>${text}</p>${pupil}${FORMULAS}`));
    },
  },
  // As with real slide decks, only their owner may see the page that edits them.
  'GET lecture-slides/edit': {
    ...open,
    // Answers everybody with the refusal, whoever asks. The lesson with typeLesson 6 links here,
    // whereas the slides themselves are under lecture-slides/view.
    handle: () => html(webPage('Cần đăng nhập', '<p>Chỉ giáo viên được sửa trang chiếu.</p>')),
  },
  'GET lecture-slides/view': {
    ...open,
    query: ['embed'],
    handle: () => html(webPage('Trang chiếu 1/8', '<h2>Đường tròn</h2><p>Tâm và bán kính</p>')),
  },
  'GET lectures/:chapterId': {
    auth: false,
    headers: false,
    // The page that the first lesson of an ordinary chapter points to, with the chapter's last
    // three steps as worked examples.
    handle: ({ params }) => {
      const { name } = findChapter(params.chapterId);
      const examples = stepsOf(params.chapterId)
        .slice(-3)
        .map(
          ({ content, options, right, explain }) =>
            `<h2 style="font-size:17px">${content}</h2><p><b>Đáp án:</b> ${options[right]}</p><p>${explain}</p>`,
        );
      const start = '<p>Đọc kĩ từng ví dụ, che lời giải lại rồi tự làm trước.</p>';
      // If the formula script doesn't load, its optional call is skipped and the text stays
      // readable with the TeX as written.
      return html(webPage(name, start + examples.join('') + FORMULAS));
    },
  },
});
