/**
 * What the web app shows of IELTS inside the app: a task, and that it was handed in. Like the real one
 * it knows the pupil by the token in its own storage, and asks for a sign-in without one.
 */
import { html } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { practiceOf, sectionOf } from '../ielts/material.ts';
import { escapeHtml, webPage } from './page.ts';

/**
 * Spread into each route below. A browser that follows a link sends no Authorization header, so
 * the token is looked for by the script in `HEAD` instead.
 */
const open = { auth: false, headers: false } as const;

/**
 * Goes at the front of a page's content, yet `webPage` writes its h1 before that: `order: -1` in
 * the flex column lifts the header above it. The negative margins undo the 24px and 20px padding
 * of `main`, so the bar reaches its edges. The div classes lay out tables that are written as
 * plain divs.
 */
const HEAD = `<header class="header-container">Velmora trên web</header>
<style>
  main { display: flex; flex-direction: column }
  .header-container { order: -1; margin: -24px -20px 16px; padding: 12px 20px; color: #fff; background: #2b4182 }
  .step { margin: 14px 0; padding: 8px 16px 12px; border-radius: 12px; background: #fff }
  .step input[type=text] { width: 110px }
  .divTable { display: table; width: 100% }
  .divTableRow { display: table-row }
  .divTableHeading { display: table-header-group }
  .divTableBody { display: table-row-group }
  .divTableCell, .divTableHead { display: table-cell; padding: 4px }
  textarea { box-sizing: border-box; width: 100%; font: inherit }
  .go { display: block; width: 100%; box-sizing: border-box; margin: 20px 0; padding: 14px; border: 0;
    border-radius: 12px; font: inherit; text-align: center; text-decoration: none; color: #fff; background: #2b4182 }
</style>
<script>if (!localStorage.getItem('token')) location.replace('/web/login');</script>`;

/** Sends what its button says, one request after the other, then goes on. */
const HAND_IN = `<script>
const button = document.querySelector('.go');
button.onclick = async () => {
  const headers = { Authorization: 'Bearer ' + localStorage.getItem('token'), 'Content-Type': 'application/json' };
  for (const [method, path, body] of JSON.parse(button.dataset.steps)) {
    await fetch('/main/api/ielts/' + path, { method, headers, body: body && JSON.stringify(body) });
  }
  location.href = button.dataset.result;
};
</script>`;

/**
 * One request of a hand-in, sent by the script in `HAND_IN`. The body is left out for GET, since
 * `fetch` refuses a GET that has one.
 */
type Step = [method: 'GET' | 'POST' | 'PUT', path: string, body?: object];

/**
 * The button has to come before `HAND_IN` in the page, because that script looks for it as soon as
 * it is read.
 */
const taskPage = (parts: ReturnType<typeof practiceOf>, steps: Step[], result: string) => {
  // A part with material shows its text and then a box for each question. One without shows a
  // single question and room to write.
  const content = parts.map(({ dataMaterial, dataStandard }) =>
    dataMaterial
      ? `${dataMaterial.contentHtml ?? ''}${dataMaterial.data.map(({ question }) => `<div class="step">${question}</div>`).join('')}`
      : `<div class="step">${dataStandard?.question}</div><textarea rows="8"></textarea>`,
  );
  // The steps travel as JSON inside an attribute. Escaping turns their double quotes into
  // entities, which would otherwise end the attribute early, and the browser turns them back
  // before the script parses them.
  const button = `<button class="go" data-steps="${escapeHtml(JSON.stringify(steps))}" data-result="${escapeHtml(result)}">Submit</button>`;
  return html(webPage('IELTS', `${HEAD}${content.join('')}${button}${HAND_IN}`));
};

/** Nothing that is typed here is marked. */
const data: object[] = [];

/**
 * The order of the steps matters, as the script waits for each reply: the practice is started
 * before it is submitted. The section type is the second part of the id, so "a-2-b" would give
 * "2".
 */
const practicePage = (id: string, result: string) =>
  taskPage(
    practiceOf(id),
    [
      ['POST', `practice/start/${id}`],
      ['PUT', 'practice/submit/', { idPractice: id, typeSection: id.split('-')[1], data }],
    ],
    result,
  );

/**
 * Shows just the first part of the section. `type` comes from the path as text: `sectionOf` gets
 * it as a number, the submitted body as it came.
 */
const sectionPage = (id: string, type: string, result: string) =>
  taskPage(
    sectionOf(Number(type), id).slice(0, 1),
    [
      ['GET', `section/detail/${id}/${type}`],
      ['PUT', 'section/answer', { ieltsId: id, typeSection: type, data }],
    ],
    result,
  );

/**
 * `task` is the path of the page that was handed in, so the link closes the circle between doing
 * and result.
 */
const resultPage = (task: string) =>
  html(
    webPage(
      'Your work is in',
      `${HEAD}<p>Your teacher can see it now.</p><a class="go" href="${escapeHtml(task)}">Do it again</a>`,
    ),
  );

/**
 * The start of the paths that pages link to. The route patterns below spell out the same folders
 * without "/web/", so both must change together.
 */
const school = '/web/school/student/assignment-ielts';

export const ieltsPages = routes('web', {
  'GET login': {
    ...open,
    handle: ({ query }) => {
      const token = query.get('access_token');
      if (!token) return html(webPage('Đăng nhập', '<p>Bạn chưa đăng nhập.</p>'));
      // Token and way back are put into attributes, where `escapeHtml` fits, and the script reads
      // them from there. It stores the token before it moves on, since the page it opens may look
      // for it at once. It follows `back` only within its own origin: "/web/" passes, while an
      // address on another host leaves the pupil on this page.
      return html(`<!doctype html><body data-token="${escapeHtml(token)}" data-back="${escapeHtml(query.get('back') ?? '/web/')}"><script>
const { token, back } = document.body.dataset;
localStorage.setItem('token', token);
if (new URL(back, location).origin === location.origin) location.replace(back);
</script>`);
    },
  },

  'GET school/student/assignment-ielts/assignment-practice/:id/doing/:practiceId/:skill': {
    ...open,
    // `skill` has no part in the task itself and is only carried along, so that the result page
    // can lead back to the same path.
    handle: ({ params: { id, practiceId, skill } }) =>
      practicePage(practiceId, `${school}/assignment-practice/${id}/result/${practiceId}/${skill}`),
  },
  'GET school/student/assignment-ielts/assignment-practice/:id/result/:practiceId/:skill': {
    ...open,
    handle: ({ params: { id, practiceId, skill } }) =>
      resultPage(`${school}/assignment-practice/${id}/doing/${practiceId}/${skill}`),
  },
  'GET school/student/assignment-ielts/assignment-test-ielts/tests/:testId/view/:type': {
    ...open,
    query: ['assignId'],
    // The id in the result's path is the assignment's, taken from the query, and not the test's.
    handle: ({ params: { testId, type }, query }) =>
      sectionPage(
        testId,
        type,
        `${school}/assignment-test-ielts/tests/${testId}/result/${query.get('assignId')}`,
      ),
  },
  'GET school/student/assignment-ielts/assignment-test-ielts/tests/:testId/result/:id': {
    ...open,
    // The result's path does not hold the section type, so the way back opens section 1. It passes
    // `assignId` on, which the next hand-in needs for its own result path.
    handle: ({ params: { testId, id } }) =>
      resultPage(`${school}/assignment-test-ielts/tests/${testId}/view/1?assignId=${id}`),
  },

  'GET ielts/student/tests/:testId/view/:type': {
    ...open,
    // The same task outside an assignment: no `assignId` is needed, and the result is found by the
    // test alone.
    handle: ({ params: { testId, type } }) =>
      sectionPage(testId, type, `/web/ielts/student/tests/${testId}/result`),
  },
  'GET ielts/student/tests/:testId/result': {
    ...open,
    handle: ({ params: { testId } }) => resultPage(`/web/ielts/student/tests/${testId}/view/1`),
  },
});
