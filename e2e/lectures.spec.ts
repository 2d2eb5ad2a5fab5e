/** Lecture courses of a school: their lessons in order, the quizzes, and what the class says about them. */
import type { Locator, Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, expect, expectSeen, QUESTION, question, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * A string must be the whole name; a pattern serves where the name goes on, as a chapter's does.
 * The last match is taken, so of several equal buttons the one furthest down the document is
 * pressed.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const back = (page: Page) => button(page, 'Quay lại').click();
const open = (page: Page, route: string, params: object = {}) =>
  command(page, 'navigate', route, params);

/**
 * A course the pupil hasn't joined yet: opening it offers "Tham gia" or leads to a request to
 * join.
 */
const NEW_COURSE = 'BG-VATLY-9A1';
/**
 * The two ids play different parts: lessonId names the lesson that is opened, idRef the test, and
 * it is idRef that comes back as testId in what is handed in.
 */
const QUIZ = { lessonId: 'TOAN-C9-1-3', idRef: 'TOAN-C9-1-quiz', title: 'Kiểm tra nhanh' };
/**
 * Goes straight to a quiz without passing the course and its chapters. The lesson's id and title
 * are given a second time as _id and name.
 */
const openQuiz = (page: Page, quiz = QUIZ) =>
  open(page, 'TakeExam', {
    item: { ...quiz, _id: quiz.lessonId, name: quiz.title, index: 2, status: 1 },
    idItem: 'BG-TOAN-9A1',
    chapterId: 'TOAN-C9-1',
  });
/**
 * "place" counts the radio buttons of the whole quiz, not those of one question. With four options
 * each, place 5 is the second option of the second question.
 */
const option = (page: Page, place: number) => question(page).getByRole('radio').nth(place);
/**
 * Handing in takes two presses; the confirming button is looked for on the page as a whole, not
 * within the question.
 */
const handIn = async (page: Page) => {
  await question(page).getByRole('button', { name: 'Nộp bài' }).click();
  await button(page, 'Xác nhận').click();
};
/**
 * What was sent to the school, one entry for each logged submission, so a test can check both the
 * number of tries and their content.
 */
const handedIn = (standIn: StandIn) =>
  standIn.log
    .to('test/submit', 'POST')
    .map(
      ({ body }) => body as { testId: string; data: { stepId: string; dataOptionId: string[] }[] },
    );

test('from the lectures at home through a whole chapter to the next one', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  await signIn(page, 'truong9');
  await open(page, 'MyLesson');
  await expectSeen(button(page, 'Toán: bài giảng học kì I'));
  await shot(page, 'lectures-home');
  await button(page, 'Toán: ôn tập hè').click();
  await expectSeen(page.getByText('Bài giảng đã hết hạn ❌'));
  await page.getByRole('tab', { name: 'Vật lí' }).click();
  await button(page, 'Vật lí: bài giảng học kì I').click();

  await expectSeen(button(page, 'Tham gia'));
  await shot(page, 'lectures-course');
  await button(page, 'Tham gia').click();
  await expectSeen(page.getByText(/^Học tiếp: Bài giảng/));
  await shot(page, 'lectures-chapters');
  // Joining must have been reported exactly once, for this course.
  await expect.poll(() => standIn.log.to(`course-join/${NEW_COURSE}`).length).toBe(1);
  await button(page, /^Chương 1/).click();
  // Pressed too early on purpose: the lessons before it aren't done, so a notice must come instead
  // of the quiz.
  await button(page, 'Kiểm tra nhanh').click();
  await expectSeen(page.getByText('Hãy hoàn thành các bài trước đó'));
  await shot(page, 'lectures-lessons');

  await button(page, /^Bài giảng:/).click();
  await expectSeen(question(page).getByText('Đọc kĩ từng ví dụ', { exact: false }));
  await shot(page, 'lectures-reading');
  await back(page);
  await button(page, 'Phiếu bài tập').click();
  await expect(question(page).getByText('de-toan-9.pdf')).toBeVisible();
  // The name of the sheet alone would not show that it was drawn; this looks for text from inside
  // the document.
  await expect(question(page).frameLocator('iframe').getByText('ĐỀ ÔN TẬP SỐ 1')).toBeVisible();
  await shot(page, 'lectures-sheet');
  await back(page);
  await button(page, 'Kiểm tra nhanh').click();
  // One option in each of five questions: first, second, third, fourth, and in the fifth question
  // the first again.
  for (const place of [0, 5, 10, 15, 16]) await option(page, place).click();
  await shot(page, 'lectures-quiz');
  await handIn(page);

  // The third tick stands for the quiz just handed in, after the lecture and the sheet.
  await expectSeen(page.getByRole('img', { name: 'Đã hoàn thành' }).nth(2));
  await shot(page, 'lectures-chapter-done');
  // A pattern now, where the exact name served before: a finished quiz may have more in its name
  // than its title.
  await button(page, /^Kiểm tra nhanh/).click();
  await expectSeen(question(page).getByText('Câu 1', { exact: true }));
  await expectSeen(question(page).locator('.MathJax').first());
  await shot(page, 'lectures-quiz-marked');
  await back(page);
  await button(page, /^Chương 2/).click();
  await button(page, /^Bài giảng:/).click();
  await expectSeen(question(page).getByText('Đọc kĩ từng ví dụ', { exact: false }));
  await back(page);
  await button(page, 'Tài liệu bài giảng điện tử').click();
  await expectSeen(page.getByText('Bảng công thức cần nhớ'));
  await shot(page, 'lectures-documents');
  await button(page, 'Bắt đầu học').click();
  await expectSeen(button(page, /^Chương 2/));
  await back(page);
  await back(page);

  await open(page, 'DigitalLesson');
  await page.getByRole('tab', { name: 'Vật lí' }).last().click();
  // Any percentage but "0%" will do: the lookahead turns away "0%" itself, while "0.5%" or "12%"
  // would pass. The course must show that something was learnt.
  await expectSeen(page.getByText(/^(?!0%)[\d.]+%$/).last());
  await shot(page, 'lectures-list');
  const [sent] = handedIn(standIn);
  // The places clicked above, counted within their question: 0, 5, 10, 15 and 16 with four options
  // each give 0, 1, 2, 3 and 0. Every answer is a list, even with one choice.
  expect(sent?.data.map(({ dataOptionId }) => dataOptionId)).toEqual(
    ['0', '1', '2', '3', '0'].map(index => [index]),
  );
});

test('a lesson of each kind; none plays on once it is left', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  // Triples the time allowed, as nine lessons and a quiz are opened one after another.
  test.slow();
  await signIn(page, 'truong9');
  await open(page, 'DigitalExam', { id: 'BG-TRUC-QUAN-9A1' });
  await button(page, /^Chương 1/).click();
  const inside = () => question(page).last();
  // Each lesson is paired with a text that appears once its content is drawn, not merely its frame
  // or title.
  for (const [lesson, seen] of [
    ['Bảng công thức', 'de-toan-9.pdf'],
    ['Bài đọc', 'Đọc kĩ từng ví dụ'],
    ['Phiếu ôn tập', 'de-toan-9.pdf'],
    ['Bài luyện trên web', 'Đã nhận ra học sinh.'],
    ['Phim: Parabol', 'YouTube: vmParabol01'],
    ['Bài tương tác', 'Bài TRUC-QUAN-1-6'],
    ['Trang chiếu', 'Trang chiếu 1/8'],
    ['Trang của trường', 'Lịch ôn tập'],
  ] as const) {
    await button(page, lesson).click();
    // The film's player sits in one more iframe inside the lesson, so its text has to be looked
    // for there.
    const frame = lesson.startsWith('Phim') ? inside().frameLocator('iframe') : inside();
    await expect(frame.getByText(seen, { exact: false }).first()).toBeVisible();
    await page.waitForTimeout(300);
    // The picture is numbered by the lessons started so far. Changing the order of the list above
    // therefore changes the names of the pictures.
    if (/Phim|tương tác|chiếu/.test(lesson))
      await shot(page, `lesson-${standIn.log.to('lesson/start').length}`);
    await back(page);
    // With the lesson's page gone from the document, nothing is left that could play on. Being
    // hidden would not prove that.
    await expect(page.locator(QUESTION)).toHaveCount(0);
  }
  // Its page has no address: what the school signed shows.
  await button(page, 'Đề cương').click();
  // Eight lessons from the loop and this one: each opening must report one start, no more.
  await expect.poll(() => standIn.log.to('lesson/start').length).toBe(9);
  await back(page);
  await button(page, /^Chương 2/).click();
  await button(page, /^Chương 3/).click();
  await button(page, 'Kiểm tra: Hình vẽ').click();
  await expectSeen(question(page).getByText('Bể nước của trường.'));
  await expect(question(page).locator('.MathJax').first()).toBeVisible();
  await shot(page, 'lectures-quiz-passage');
  await option(page, 16).click();
  await handIn(page);
  await button(page, /^Kiểm tra: Hình vẽ/).click();
  await expect(question(page).getByText('Câu 3', { exact: true })).toBeVisible();
  await shot(page, 'lectures-quiz-passage-marked');
});

test('a comment written, answered, edited and deleted, and sixty more', { tag: '@tablet' }, async ({
  page,
}) => {
  await signIn(page, 'truong9');
  await open(page, 'DigitalLesson');
  await button(page, 'Chi tiết: Toán: bài giảng học kì I').click();
  await page.getByRole('tab', { name: 'Thảo luận' }).click();
  await button(page, 'Thêm chủ đề').click();
  // A title of nothing but spaces must be turned down with a notice, and the form must stay open
  // for a real one.
  await page.getByLabel('Tên cuộc thảo luận').fill('   ');
  await button(page, 'Thêm chủ đề').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await page.getByLabel('Tên cuộc thảo luận').fill('Ôn thi cùng nhau');
  await shot(page, 'lectures-topic-new');
  await button(page, 'Thêm chủ đề').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expectSeen(button(page, /Ôn thi cùng nhau/));
  await shot(page, 'lectures-topics');

  await button(page, /Câu đố của lớp/).click();
  const field = page.getByLabel('Nhập vào bình luận');
  await expectSeen(page.getByText(/^Lần 1:/));
  await shot(page, 'lectures-comments');
  // Typed markup has to appear letter by letter. If the tags were taken as HTML, the text looked
  // for below would not be found.
  await field.fill('<b>Mình</b> đoán là 9');
  await button(page, 'Gửi bình luận').click();
  const own = page.getByText('<b>Mình</b> đoán là 9');
  await expectSeen(own);
  await expect(field).toHaveValue('');
  // Scrolls and looks again until the row is there exactly once. The mouse is moved over the list
  // first, since the wheel acts on what lies under it. The short limit inside keeps each round
  // brief; a positive step goes down, a negative one up.
  const scrollTo = (row: Locator, step: number) =>
    expect(async () => {
      await page.mouse.move(200, 400);
      await page.mouse.wheel(0, step);
      // Not twice, though one's own comment comes with a later page again.
      await expect(row).toHaveCount(1, { timeout: 500 });
    }).toPass();
  await scrollTo(page.getByText(/^Lần 60:/), 2_000);
  // Back up in smaller steps, looking for the pupil's own comment among those loaded meanwhile.
  await scrollTo(own, -500);

  // The last one of a long list: the field under it must come into sight.
  const last = page.getByText(/^Lần 60:/);
  await scrollTo(last, 2_000);
  // A count of one says that the row exists, not that it can be seen, so it is still brought into
  // sight.
  await last.scrollIntoViewIfNeeded();
  // The helper takes the last match, which here is the answer button of the last comment.
  await button(page, 'Trả lời').click();
  await page.getByLabel('Trả lời bình luận').fill('Hay là 10?');
  await expectSeen(page.getByLabel('Trả lời bình luận'));
  await button(page, 'Gửi bình luận').click();
  await expectSeen(page.getByText('Hay là 10?'));
  await expectSeen(page.getByText('1 phản hồi').last());
  await shot(page, 'lectures-comment-answer');
  await button(page, 'Sửa hoặc xóa bình luận').click();
  await shot(page, 'lectures-comment-menu');
  // The phone's back key closes the menu alone, and leaving the field keeps what was written.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menu')).toBeHidden();
  const edit = async () => {
    await button(page, 'Sửa hoặc xóa bình luận').click();
    await page.getByRole('menuitem', { name: 'Chỉnh sửa' }).click();
  };
  await edit();
  await page.getByLabel('Sửa bình luận').fill('Chắc là 11');
  await shot(page, 'lectures-comment-edit');
  await button(page, 'Lưu').click();
  await expectSeen(page.getByText('Chắc là 11'));
  await expectSeen(page.getByText('Đã chỉnh sửa').last());
  await button(page, 'Sửa hoặc xóa bình luận').click();
  await page.getByRole('menuitem', { name: 'Xóa' }).click();
  await expect(page.getByText('Chắc là 11')).toBeHidden();

  // What was being written is there again when the topic is opened anew.
  await button(page, 'Đóng thảo luận').click();
  await button(page, /Hỏi đáp về bài giảng/).click();
  await field.fill('Em hỏi');
  await button(page, 'Đóng thảo luận').click();
  await button(page, /Hỏi đáp về bài giảng/).click();
  await expect(field).toHaveValue('Em hỏi');
  await button(page, 'Đóng thảo luận').click();
  await button(page, /Bài tập khó mỗi tuần/).click();
  // A draft belongs to its topic: what was begun in the other one must not turn up here.
  await expect(field).toHaveValue('');
});

/** What a line or a server can do to a request. */
const FAULTS = [
  { drop: 'request' },
  { drop: 'reply' },
  { status: 500 },
  { delay: 60_000 },
] as const;

for (const fault of FAULTS) {
  // The fault itself becomes part of the title, which keeps the names of the four tests apart.
  const name = JSON.stringify(fault);
  test(`a quiz and a comment survive ${name}`, async ({ page, standIn }) => {
    // A request held back for 60 seconds and the long waits below need more than the usual time.
    test.setTimeout(120_000);
    const isSilent = 'delay' in fault;
    // Browsers repeat a request once whose line broke: the fault stays until it was met.
    const breakLine = (path: string) => standIn.faults.add({ path, method: 'POST', ...fault });
    await signIn(page, 'truong9');

    // The lesson's start fails: another try is a press away.
    breakLine('/main/lms-api/api/Student/lesson/start');
    await open(page, 'TakeExam', {
      item: { ...QUIZ, _id: QUIZ.lessonId, name: QUIZ.title, index: 2, status: 0 },
      idItem: 'BG-TOAN-9A1',
      chapterId: 'TOAN-C9-1',
    });
    const again = button(page, 'Tải lại dữ liệu');
    // 30 seconds is less than the 60 of the slowest fault: the app must give up waiting by itself
    // and offer another try before the answer comes.
    await expect(again).toBeVisible({ timeout: 30_000 });
    // Cleared before the press, or the second start would meet the same fault.
    standIn.faults.clear();
    await again.click();
    // Third option of the first question and second option of the second: expected below as "2"
    // and "1".
    await option(page, 2).click();
    await option(page, 5).click();

    breakLine('/main/lms-api/api/Student/test/submit');
    await handIn(page);
    const alert = page.getByRole('alertdialog').getByRole('button', { name: 'OK' });
    // When just the reply is lost, the answers have arrived. Then no notice is expected, and the
    // quiz must close without a second press.
    if (!('drop' in fault && fault.drop === 'reply')) {
      await alert.click({ timeout: 50_000 });
      // Every choice is still there, and goes with the next try.
      await expect(question(page).locator('.selected')).toHaveCount(2);
      standIn.faults.clear();
      await handIn(page);
    }
    await expect(page.locator(QUESTION)).toHaveCount(0, { timeout: 30_000 });
    const sent = handedIn(standIn);
    // The last submission is the one that counts: it must carry both choices made before the
    // failure.
    expect(sent.at(-1)?.data.map(({ dataOptionId }) => dataOptionId)).toEqual([['2'], ['1']]);
    // However many times it was sent, each submission must name this same quiz.
    expect(new Set(sent.map(({ testId }) => testId))).toEqual(new Set([QUIZ.idRef]));

    // The slow fault ends with the quiz; the comment is tried with the other three.
    if (isSilent) return;
    await open(page, 'DigitalLesson');
    await button(page, 'Chi tiết: Toán: bài giảng học kì I').click();
    await page.getByRole('tab', { name: 'Thảo luận' }).click();
    await button(page, /Hỏi đáp về bài giảng/).click();
    const field = page.getByLabel('Nhập vào bình luận');
    await field.fill('Em chưa hiểu ạ');
    breakLine('/forum/api/comments/');
    await button(page, 'Gửi bình luận').click();
    // One whose reply got lost has arrived, and mustn't be sent again.
    if (!('drop' in fault && fault.drop === 'reply')) {
      await alert.click();
      // A comment that failed must be back in its field, so that the pupil can send it again
      // without writing it anew.
      await expect(field).toHaveValue('Em chưa hiểu ạ');
      standIn.faults.clear();
      await button(page, 'Gửi bình luận').click();
    }
    await expectSeen(page.getByText('Em chưa hiểu ạ').last());
    await expect(field).toHaveValue('');
    // Nobody has answered it yet: the field for answers closes as it opened.
    await button(page, 'Trả lời').click();
    await expect(field).toHaveCount(0);
    // The second press opens the field again, so the button works as a switch.
    await button(page, 'Trả lời').click();
    await expectSeen(field);
  });
}

test('a jump to another course or quiz brings nothing of the first one', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'truong9');
  const detail = '/main/lms-api/api/Student/course-detail';
  // Holds back the first course for two seconds, so that its details arrive when the second one is
  // already on screen.
  standIn.faults.add({ path: `${detail}/BG-TOAN-9A1`, delay: 2_000 });
  await open(page, 'DigitalExam', { id: 'BG-TOAN-9A1' });
  await open(page, 'DigitalExam', { id: NEW_COURSE });
  await expectSeen(button(page, /^Chương 1/));
  const first = await button(page, /^Chương 1/).textContent();
  // Half a second longer than the delay: the late details are in by now, and the comparison below
  // shows whether they replaced the chapters.
  await page.waitForTimeout(2_500);
  expect(await button(page, /^Chương 1/).textContent()).toBe(first);
  // Of the two courses opened, just the new one may be joined, and just once.
  expect(standIn.log.to('course-join').map(({ path }) => path.split('/').at(-1))).toEqual([
    NEW_COURSE,
  ]);

  // A renewal that fails leaves the chapters where they are.
  standIn.faults.add({ path: `${detail}/*`, status: 500 });
  await button(page, /^Chương 1/).click();
  await button(page, /^Bài giảng:/).click();
  await back(page);
  // Gives the failed renewal time to do its harm; looking at once could pass before the reply was
  // in.
  await page.waitForTimeout(500);
  await expectSeen(button(page, /^Bài giảng:/));
  standIn.faults.clear();

  await openQuiz(page);
  await option(page, 1).click();
  await openQuiz(page, { lessonId: 'TOAN-C9-2-3', idRef: 'TOAN-C9-2-quiz', title: 'Quiz B' });
  // Waiting for the new title keeps the next click from landing in the first quiz.
  await expectSeen(page.getByRole('heading', { name: 'Quiz B' }));
  await option(page, 3).click();
  await question(page).getByRole('button', { name: 'Nộp bài' }).click();
  // Two quick presses on the confirming button must lead to one submission.
  await button(page, 'Xác nhận').dblclick();
  await expect.poll(() => handedIn(standIn).length).toBe(1);
  // Lists are compared at full length even by toMatchObject: one submission with one answer. The
  // second option chosen in the first quiz would show up here as a wrong or surplus entry.
  expect(handedIn(standIn)).toMatchObject([
    { testId: 'TOAN-C9-2-quiz', data: [{ stepId: 'TOAN-C9-2-quiz.1', dataOptionId: ['3'] }] },
  ]);
});

test('what ends late loses nothing and takes no other’s place', async ({ page, standIn }) => {
  await signIn(page, 'truong9');
  const lectures = '/main/lms-api/api/Student';

  // A quiz that was left on its way to the school waits there: nobody may change it any more.
  standIn.faults.add({ path: `${lectures}/test/submit`, delay: 2_000 });
  await openQuiz(page);
  await option(page, 2).click();
  await handIn(page);
  // Left while the submission is still held back, before the school's answer.
  await back(page);
  await openQuiz(page);
  await expectSeen(question(page).getByText('Câu 1', { exact: true }));
  // Opening the quiz again must not send it a second time.
  expect(handedIn(standIn)).toHaveLength(1);
  await back(page);

  // The news of a course that was left come while another one is open.
  standIn.faults.add({ path: `${lectures}/lesson/start`, delay: 6_000 });
  await open(page, 'DigitalExam', { id: 'BG-TOAN-9A1' });
  await button(page, /^Chương 1/).click();
  await button(page, /^Bài giảng:/).click();
  await back(page);
  await back(page);
  const news = () => standIn.log.to('course-detail/BG-TOAN-9A1').length;
  // Counted after the first course was left and before the other is opened, so that the one
  // request more can be told from the earlier ones.
  const before = news();
  await open(page, 'DigitalExam', { id: NEW_COURSE });
  await expectSeen(page.getByText(/^Học tiếp: Bài giảng/));
  // The late renewal has to happen while the new course is shown, or the check after it would
  // prove nothing.
  await expect.poll(news).toBe(before + 1);
  // Time for the late reply to be taken in; the heading must still be that of the new course.
  await page.waitForTimeout(300);
  await expectSeen(page.getByText(/^Học tiếp: Bài giảng/));

  // A comment fails while the pupil writes the next one.
  await open(page, 'DigitalLesson');
  await button(page, 'Chi tiết: Toán: bài giảng học kì I').click();
  await page.getByRole('tab', { name: 'Thảo luận' }).click();
  await button(page, /Hỏi đáp về bài giảng/).click();
  standIn.faults.add({ path: '/forum/api/comments/', method: 'POST', delay: 1_500, status: 500 });
  const field = page.getByLabel('Nhập vào bình luận');
  await field.fill('Câu một');
  await button(page, 'Gửi bình luận').click();
  // Written within the 1.5 seconds in which the first comment is still on its way.
  await field.fill('Câu hai');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // The failed comment is put before the newer one, on a line of its own, so neither text is lost.
  await expect(field).toHaveValue('Câu một\nCâu hai');
});
