import { html } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { findChapter } from '../practice/catalogue.ts';
import { stepsOf } from '../practice/questions.ts';
import { webPage } from '../web-app/page.ts';
import {
  courseOfQuiz,
  coursesOf,
  detailOf,
  findCourse,
  handInQuiz,
  isRight,
  workOn,
} from './courses.ts';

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
      findCourse(context, context.params.id);
      workOn(context, context.params.id).joined = true;
      return { success: true, data: { courseId: context.params.id } };
    },
  },
  'POST lms-api/api/Student/lesson/start': {
    body: { idChapter: 'string', idCourse: 'string', idLesson: 'string' },
    handle: context => {
      const { idCourse, idLesson } = context.body;
      const lessons = detailOf(context, idCourse).chapters.flatMap(chapter => chapter.lessons);
      const lesson = lessons.find(({ lessonId }) => lessonId === idLesson);
      // A lesson to read is done once it was opened, a quiz only when it is handed in.
      if (lesson && !('idRef' in lesson)) workOn(context, idCourse).done[idLesson] = 0;
      return { success: Boolean(lesson), data: null };
    },
  },

  'POST lms-api/api/Student/test/detail-doing/:testId': {
    body: {},
    handle: context => {
      const { testId } = context.params;
      const { quizzes } = workOn(context, courseOfQuiz(context, testId));
      const dataQuestion = stepsOf(testId).map(({ stepId, content, options }) => ({
        dataStandard: { stepId, content: `<p>${content}</p>`, options: optionsOf(options) },
      }));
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
      const answers = workOn(context, courseOfQuiz(context, testId)).quizzes[testId] ?? [];
      const listQuestion = stepsOf(testId).map((step, stepIndex) => ({
        dataQuestionStandard: {
          stepIndex,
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
        },
      }));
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

export const lecturePages = routes('web', {
  'GET lectures/:chapterId': {
    auth: false,
    headers: false,
    handle: ({ params }) => {
      const { name } = findChapter(params.chapterId);
      const examples = stepsOf(params.chapterId)
        .slice(-3)
        .map(
          ({ content, options, right, explain }) =>
            `<h2 style="font-size:17px">${content}</h2><p><b>Đáp án:</b> ${options[right]}</p><p>${explain}</p>`,
        );
      const start = '<p>Đọc kĩ từng ví dụ, che lời giải lại rồi tự làm trước.</p>';
      return html(webPage(name, start + examples.join('') + FORMULAS));
    },
  },
});
