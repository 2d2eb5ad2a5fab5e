/** Players that ask on question pages. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../../stand-in/server.ts';
import { handedInExam, startExam, startHomework, storedAnswers } from '../homework.ts';
import { beginEarlier, handedInMock, type MockCode, openCard } from '../mockExams.ts';
import { command, expect, expectSeen, question } from '../support.ts';
import {
  button,
  type Choice,
  clickIfSeen,
  entryOf,
  optionsOf,
  PATIENCE,
  QUICK,
  tell,
  type Walked,
} from './player.ts';

/**
 * Spread into each player below. A member written after the spread replaces the shared one, as
 * choose, press and jump do in practice; one written before it would be overwritten.
 */
const onPages = {
  choose: (page: Page, { option, taps }: Choice) =>
    question(page)
      .locator('.option')
      .nth(option)
      .click({ ...QUICK, clickCount: taps }),
  press: (page: Page, taps: number) =>
    button(page, /^(TRẢ LỜI|BỎ QUA)$/).click({ ...QUICK, clickCount: taps }),
  jump: (page: Page, place: number) => button(page, `Câu ${place}`).click(QUICK),
  // Back brings up a dialog, and the player is left once Thoát in it is pressed.
  leave: async (page: Page) => {
    await command(page, 'pressBack');
    await page.getByRole('dialog').getByText('Thoát', { exact: true }).click(QUICK);
  },
  goOn: (page: Page) => clickIfSeen(page, ['OK', 'Ở lại', 'Đóng', 'Tải lại']),
};

const PRACTICE = 'TOAN-C9-2-1';
const NEXT = /^(CÂU TIẾP THEO|KẾT THÚC)$/;
const isChosen = (page: Page) =>
  question(page).locator('.option-container-select').first().isVisible();
const practice: Walked = {
  name: 'practice',
  pupil: 'lop9',
  questions: 5,
  services: ['/main/api/practice/*'],
  open: page =>
    command(page, 'navigate', 'PracticeCorePlaying', {
      problemCode: PRACTICE,
      typeApp: 'Velmora',
      statusbar: 'light-content',
    }),
  ...onPages,
  // An answer counts once it was pressed: the pupil doesn't think again before.
  choose: async (page, choice) => {
    // Keeps a choice already made. The handIn below relies on this too, when it comes to a
    // question that was chosen but not yet answered.
    if (!(await isChosen(page))) await onPages.choose(page, choice);
  },
  press: (page, taps) =>
    button(page, /^(TRẢ LỜI|CÂU TIẾP THEO)$/).click({ ...QUICK, clickCount: taps }),
  // Left without a press, a question is asked again, and may then be skipped.
  jump: async page => {
    // Read before the click, since afterwards the next question may stand there and the skip would
    // be told for the wrong number.
    const text = await question(page).locator('body').textContent(QUICK);
    const skip = button(page, 'BỎ QUA');
    if (!(await skip.isVisible())) return;
    // On a busy machine a click may be given up after it was done: nobody would hear of the skip.
    await skip.click({ timeout: 10_000 });
    // From a text with Câu 3 the pattern takes 3, and the null takes back an answer told for it.
    await tell(page, Number(/Câu (\d+)/.exec(text ?? '')?.[1]), null);
  },
  handIn: async page => {
    const end = page.getByText('Bạn đã hoàn thành bài luyện');
    // One round goes one step: it presses on, or answers with the first option if none is chosen.
    // The last wait then fails after a second unless the end is reached, and this failure is what
    // starts the next round.
    await expect(async () => {
      if (await end.isVisible()) return;
      await onPages.goOn(page);
      const next = button(page, NEXT);
      if (await next.isVisible()) await next.click(QUICK);
      else {
        await practice.choose(page, { option: 0, number: 0, taps: 1 });
        await button(page, 'TRẢ LỜI').click(QUICK);
        await expect(next).toBeVisible({ timeout: 5_000 });
      }
      await expect(end).toBeVisible({ timeout: 1_000 });
    }).toPass(PATIENCE);
  },
  held: ({ log }) => {
    type Sent = { stepId: string; isSkip?: boolean; dataOptionId?: string[] };
    const sent = log
      .to('practice/questions/sendanswer', 'POST')
      .filter(({ status }) => status === 200)
      .map(({ body }) => body as Sent);
    // A later pair replaces an earlier one with the same key, so the last answer accepted for a
    // question counts. A stepId ending in .3 with a first option id ending in -2 becomes question
    // 3, option 2; a skip or an empty list yields no entry.
    const last = new Map(sent.map(answer => [answer.stepId, answer]));
    return Object.fromEntries(
      [...last.values()].flatMap(({ stepId, isSkip, dataOptionId: [chosen] = [] }) =>
        isSkip || !chosen
          ? []
          : [[Number(stepId.split('.').at(-1)), Number(chosen.split('-').at(-1))]],
      ),
    );
  },
};

const TEST_ID = 'KT-TOAN-C9-2';
const timedTest: Walked = {
  name: 'timed test',
  pupil: 'lop9',
  questions: 5,
  minutes: 15,
  services: ['/main/api/tests/*'],
  open: page =>
    command(page, 'navigate', 'TestCorePlaying', { testId: TEST_ID, typeApp: 'Velmora' }),
  ...onPages,
  handIn: async page => {
    const dialog = page.getByRole('dialog');
    const result = page.getByText('Kết quả bài tập');
    // Each round finds out where it stands: with the result shown it is done, and with the dialog
    // still open from a failed round it doesn't press the page's button again. Four full waits of
    // 25 seconds fit into the 120.
    await expect(async () => {
      if (await result.isVisible()) return;
      if (!(await dialog.isVisible())) await button(page, 'Nộp bài').first().click(QUICK);
      await dialog.getByRole('button', { name: /^(Nộp bài|Thử lại)$/ }).click(QUICK);
      await expect(result).toBeVisible({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  held: ({ db }) => {
    const attempt = entryOf(db.tests, TEST_ID);
    // Undefined means not handed in, while an empty object means handed in without answers.
    if (!attempt?.isDone) return undefined;
    return Object.fromEntries(
      Object.entries(attempt.answers).flatMap(([step, { dataOptionId }]) =>
        dataOptionId?.[0]
          ? [[Number(step.split('.').at(-1)), Number(String(dataOptionId[0]).split('-').at(-1))]]
          : [],
      ),
    );
  },
};

export const isHomeworkIn = ({ db }: StandIn, assignId: string) =>
  Boolean(entryOf(db.homework, assignId)?.submitTime);

const HOMEWORK_ID = 'NGUVAN-9A1-nghi-luan';
const homework: Walked = {
  name: 'homework',
  pupil: 'truong9',
  questions: 5,
  services: ['/main/api/school-online/assignment/*', '/storage/answers/*'],
  ...onPages,
  open: async page => {
    await startHomework(page, HOMEWORK_ID);
    await command(page, 'navigate', 'AssigmentCorePlaying', {
      assignId: HOMEWORK_ID,
      typeApp: 'Velmora',
    });
  },
  handIn: async page => {
    const dialog = page.getByRole('dialog');
    await expect(async () => {
      await clickIfSeen(page, ['OK', 'Chờ xong rồi nộp']);
      // The dialog has a button of the same name, and Playwright throws when it has to act on a
      // locator that matches two. Taking the first keeps it to one.
      const header = button(page, 'Nộp bài').first();
      // The button goes away when the homework is in, so its absence ends the tries.
      if (!(await header.isVisible())) return;
      if (!(await dialog.isVisible())) await header.click(QUICK);
      await dialog.getByRole('button', { name: 'Nộp bài' }).click(QUICK);
      await expect(header).toBeHidden({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  held: standIn =>
    isHomeworkIn(standIn, HOMEWORK_ID) ? optionsOf(storedAnswers(standIn, HOMEWORK_ID)) : undefined,
};

const EXAM_ID = 'giua-ki-1.VATLY';
const exam: Walked = {
  name: 'school exam',
  pupil: 'truong9',
  questions: 5,
  minutes: 45,
  services: ['/main/api/school-online/exam/*', '/storage/exam/*'],
  ...onPages,
  open: async page => {
    await startExam(page, EXAM_ID);
    await command(page, 'navigate', 'SchoolCorePlaying', {
      testId: EXAM_ID,
      typeApp: 'Velmora',
    });
  },
  // Every answer is sent by itself.
  press: async () => {},
  handIn: async page => {
    const praise = page.getByText('Đã hoàn thành bài thi');
    const dialog = page.getByRole('dialog');
    await expect(async () => {
      if (await praise.isVisible()) return;
      await clickIfSeen(page, ['OK', 'Tải lại', 'Chờ xong rồi nộp']);
      if (!(await dialog.isVisible())) await button(page, 'Nộp bài').first().click(QUICK);
      // Both labels are accepted, so that a dialog left open by a failed round can be pressed
      // again.
      await dialog.getByRole('button', { name: /^(Nộp bài|Nộp lại)$/ }).click(QUICK);
      await expect(praise).toBeVisible({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  held: standIn => {
    const answers = handedInExam(standIn, EXAM_ID);
    // The options stored for this exam start from 1, so a stored 3 becomes option 2, as choose
    // counts them.
    return answers && optionsOf(answers, 1);
  },
};

const MOCK: MockCode = 'THI9-2';
const mockExam: Walked = {
  name: 'mock exam',
  pupil: 'lop9',
  questions: 12,
  minutes: 90,
  isTimedByDevice: true,
  isOfOneDevice: true,
  services: ['/main/api/exam/test/*', '/mock-exam/*'],
  ...onPages,
  open: async page => {
    const begin = button(page, /^(Bắt đầu|Tiếp tục)$/);
    const step = button(page, /^(CÂU TIẾP THEO|NỘP BÀI)$/);
    await expect(async () => {
      await onPages.goOn(page);
      // Tạm dừng shows that the player is already open, as it may be after a failed round; then
      // the card isn't opened again.
      if (!(await button(page, 'Tạm dừng').isVisible())) {
        await openCard(page, MOCK);
        await begin.click({ timeout: 10_000 });
      }
      // Or a word that its questions didn't come.
      await expect(step.or(button(page, 'OK')).first()).toBeVisible({ timeout: 10_000 });
      // An OK satisfies the wait above but not this line. The round fails at once, and the next
      // one begins with goOn, which presses OK.
      expect(await step.isVisible()).toBe(true);
    }).toPass({ timeout: 90_000 });
  },
  // On a question whose button says NỘP BÀI this finds nothing and fails after 2 seconds, so a
  // press can't hand in the exam.
  press: (page, taps) => button(page, 'CÂU TIẾP THEO').click({ ...QUICK, clickCount: taps }),
  jump: async (page, place) => {
    await button(page, 'Danh sách câu hỏi').click(QUICK);
    await button(page, `Câu ${place}`).click(QUICK);
  },
  leave: async page => {
    await button(page, 'Tạm dừng').click(QUICK);
    await button(page, 'Rời khỏi').click(QUICK);
    await button(page, 'Thoát').click(QUICK);
  },
  // The 40 given to beginEarlier is past 30, a third of the 90 minutes.
  handIn: async page => {
    // Before a third of the time nothing can be handed in.
    await beginEarlier(page, MOCK, 40);
    // The app starts anew after the beginning was moved, and open then goes back in through the
    // card.
    await page.reload();
    await expectSeen(page.getByText(/^Xin chào/).first(), 15_000);
    await mockExam.open(page);
    const praise = page.getByText(/^Chúc mừng/);
    await expect(async () => {
      if (await praise.isVisible()) return;
      await onPages.goOn(page);
      // The end of the time asks by itself.
      if (!(await button(page, 'Nộp bài').isVisible())) {
        // Brings up the Nộp bài that is pressed next. An exact name also minds the case, so the
        // player's own NỘP BÀI isn't taken for it.
        await button(page, 'Tạm dừng').click(QUICK);
      }
      await button(page, 'Nộp bài').click(QUICK);
      await expect(praise).toBeVisible({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  held: standIn => {
    const answers = handedInMock(standIn, MOCK);
    return answers && optionsOf(answers);
  },
};

export const onQuestionPages = [practice, timedTest, homework, exam, mockExam];
