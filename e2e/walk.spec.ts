/**
 * Seeded random walks: a pupil answers, skips, jumps, goes back, taps twice and loses the app while
 * the services delay, drop, refuse and garble, handing in included. Afterwards the server holds
 * every answer, each under its own question.
 *
 *     WALKS=200 npm test -- e2e walk        # hundreds
 *     SEED=17 npm test -- e2e walk          # one again
 */
import type { Page } from '@playwright/test';
import type { Fault } from '../stand-in/core/faults.ts';
import { sectionOf } from '../stand-in/ielts/material.ts';
import type { StandIn } from '../stand-in/server.ts';
import { handedInExam, startExam, startHomework, storedAnswers } from './homework.ts';
import { beginEarlier, handedInMock, type MockCode, openCard } from './mockExams.ts';
import { command, expect, expectSeen, signIn, test } from './support.ts';

const WALKS = Number(process.env.WALKS ?? 2);
const FIRST = Number(process.env.SEED ?? 1);
const STEPS = 14;

/** The same numbers for the same seed, on every machine. */
const randomOf = (seed: number) => {
  let state = seed * 2_654_435_761;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
  return {
    below: (limit: number) => Math.floor(next() * limit),
    pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)] as Item,
  };
};

type Random = ReturnType<typeof randomOf>;

/** What a walk needs to know of a player. Questions are counted from 1, options from 0. */
interface Walked {
  name: string;
  pupil: string;
  questions: number;
  /** Paths of the services that may fail. */
  services: string[];
  open(page: Page): Promise<void>;
  choose(page: Page, option: number): Promise<void>;
  press(page: Page, taps: number): Promise<void>;
  jump(page: Page, question: number): Promise<void>;
  leave(page: Page): Promise<void>;
  /** Puts away what came up by itself, and loads again what failed. */
  goOn(page: Page): Promise<void>;
  /** Until it is handed in. */
  handIn(page: Page): Promise<void>;
  /** Lives in the pages and tells each choice; unless given, it looks for the options of a question. */
  watch?(): void;
  /** The options that the server holds, by question; texts where answers are texts. */
  held(standIn: StandIn): Record<number, number | string>;
}

const QUICK = { timeout: 2_000 };
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const frame = (page: Page) => page.frameLocator('iframe').last();

/** Options from 0, where the first one's id is `first`. */
const optionsOf = (answers: Record<number, string> = {}, first = 0): Record<number, number> =>
  Object.fromEntries(
    Object.entries(answers).map(([question, option]) => [question, Number(option) - first]),
  );

/** What all players of question pages have in common. */
const onPages = {
  choose: (page: Page, option: number) => frame(page).locator('.option').nth(option).click(QUICK),
  press: (page: Page, taps: number) =>
    button(page, /^(TRẢ LỜI|BỎ QUA)$/).click({ ...QUICK, clickCount: taps }),
  jump: (page: Page, question: number) => button(page, `Câu ${question}`).click(QUICK),
  leave: async (page: Page) => {
    await command(page, 'pressBack');
    await page.getByRole('dialog').getByText('Thoát', { exact: true }).click(QUICK);
  },
  goOn: async (page: Page) => {
    for (const name of ['OK', 'Ở lại', 'Đóng', 'Tải lại']) {
      const found = button(page, name).last();
      if (await found.isVisible()) await found.click(QUICK).catch(() => {});
    }
  },
};

const TEST_ID = 'KT-TOAN-C9-2';
const timedTest: Walked = {
  name: 'timed test',
  pupil: 'lop9',
  questions: 5,
  services: ['/main/api/tests/*'],
  open: page =>
    command(page, 'navigate', 'TestCorePlaying', { testId: TEST_ID, typeApp: 'Velmora' }),
  ...onPages,
  handIn: async page => {
    const dialog = page.getByRole('dialog');
    await expect(async () => {
      if (await page.getByText('Kết quả bài tập').isVisible()) return;
      if (!(await dialog.isVisible())) await button(page, 'Nộp bài').first().click(QUICK);
      await dialog.getByRole('button', { name: /^(Nộp bài|Thử lại)$/ }).click(QUICK);
      await expect(page.getByText('Kết quả bài tập')).toBeVisible({ timeout: 25_000 });
    }).toPass({ timeout: 120_000 });
  },
  held: ({ db }) => {
    const attempt = [...db.tests].find(([key]) => key.endsWith(` ${TEST_ID}`))?.[1];
    return Object.fromEntries(
      Object.entries(attempt?.answers ?? {}).flatMap(([step, { dataOptionId }]) =>
        dataOptionId?.[0]
          ? [[Number(step.split('.').at(-1)), Number(String(dataOptionId[0]).split('-').at(-1))]]
          : [],
      ),
    );
  },
};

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
      const alert = button(page, 'OK');
      if (await alert.isVisible()) await alert.click(QUICK);
      const header = button(page, 'Nộp bài').first();
      if (!(await header.isVisible())) return;
      if (!(await dialog.isVisible())) await header.click(QUICK);
      await dialog.getByRole('button', { name: 'Nộp bài' }).click(QUICK);
      await expect(header).toBeHidden({ timeout: 25_000 });
    }).toPass({ timeout: 120_000 });
  },
  held: standIn => optionsOf(storedAnswers(standIn, HOMEWORK_ID)),
};

const EXAM_ID = 'giua-ki-1.VATLY';
const exam: Walked = {
  name: 'school exam',
  pupil: 'truong9',
  questions: 5,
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
      for (const name of ['OK', 'Tải lại']) {
        const found = button(page, name).last();
        if (await found.isVisible()) await found.click(QUICK);
      }
      if (!(await dialog.isVisible())) await button(page, 'Nộp bài').first().click(QUICK);
      await dialog.getByRole('button', { name: /^(Nộp bài|Nộp lại)$/ }).click(QUICK);
      await expect(praise).toBeVisible({ timeout: 25_000 });
    }).toPass({ timeout: 120_000 });
  },
  held: standIn => optionsOf(handedInExam(standIn, EXAM_ID), 1),
};

const MOCK: MockCode = 'THI9-2';
const mockExam: Walked = {
  name: 'mock exam',
  pupil: 'lop9',
  questions: 12,
  services: ['/main/api/exam/test/*', '/mock-exam/*'],
  ...onPages,
  open: async page => {
    const begin = button(page, /^(Bắt đầu|Tiếp tục)$/);
    const step = button(page, /^(CÂU TIẾP THEO|NỘP BÀI)$/);
    await expect(async () => {
      await onPages.goOn(page);
      if (!(await button(page, 'Tạm dừng').isVisible())) {
        await openCard(page, MOCK);
        await begin.click({ timeout: 10_000 });
      }
      // Or a word that its questions didn't come.
      await expect(step.or(button(page, 'OK')).first()).toBeVisible({ timeout: 10_000 });
      expect(await step.isVisible()).toBe(true);
    }).toPass({ timeout: 90_000 });
  },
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
  handIn: async page => {
    // Before a third of the time nothing can be handed in.
    await beginEarlier(page, MOCK, 40);
    await page.reload();
    await expectSeen(page.getByText(/^Xin chào/).first(), 15_000);
    await mockExam.open(page);
    const praise = page.getByText(/^Chúc mừng/);
    await expect(async () => {
      if (await praise.isVisible()) return;
      await onPages.goOn(page);
      await button(page, 'Tạm dừng').click(QUICK);
      await button(page, 'Nộp bài').click(QUICK);
      await expect(praise).toBeVisible({ timeout: 25_000 });
    }).toPass({ timeout: 120_000 });
  },
  held: standIn => optionsOf(handedInMock(standIn, MOCK)),
};

const SECTION = { ieltsId: 'academic-2', type: 1 };
let taps = 0;
const ielts: Walked = {
  name: 'IELTS section',
  pupil: 'lop9',
  questions: 40,
  services: ['/main/api/ielts/section/*', '/storage/answers/*'],
  open: page =>
    command(page, 'navigate', 'IeltsRoutes', { screen: 'ExamIeltsPlaying', params: SECTION }),
  choose: async (page, option) => {
    const gaps = frame(page).locator('[typeview="15"] input, [typeview="11"] input');
    taps += 1;
    const gap = gaps.nth((taps * 5 + option) % ((await gaps.count()) || 1));
    if ((await gap.getAttribute('type', QUICK)) === 'radio') await gap.check(QUICK);
    else await gap.fill(`word ${taps}`, QUICK);
  },
  // Every answer is sent by itself.
  press: async () => {},
  jump: (page, question) => button(page, `Question ${question}`).click(QUICK),
  leave: async page => {
    await button(page, 'Back').click(QUICK);
    // Until its page has reported the last word. Opened from here before, it would begin anew.
    await expect(button(page, 'Back')).toBeHidden();
  },
  goOn: async page => {
    for (const name of ['OK', 'Tải lại dữ liệu']) {
      const found = button(page, name).last();
      if (await found.isVisible()) await found.click(QUICK).catch(() => {});
    }
  },
  handIn: async page => {
    const dialog = page.getByRole('alertdialog');
    await expect(async () => {
      await ielts.goOn(page);
      if (await button(page, 'Finish section').isVisible()) {
        await button(page, 'Finish section').click(QUICK);
        await dialog.getByRole('button', { name: 'Submit' }).click(QUICK);
      }
      await expectSeen(page.getByText(/^Xin chào/).first(), 15_000);
    }).toPass({ timeout: 120_000 });
  },
  watch: () => {
    document.addEventListener('change', ({ target }) => {
      const input = target as HTMLInputElement;
      const step = input.closest('[indexstart]');
      if (!step) return;
      const gap = [...step.querySelectorAll('input:not([type=radio])')].indexOf(input);
      const { tellChoice } = window as unknown as {
        tellChoice: (question: number, text: string) => void;
      };
      tellChoice(Number(step.getAttribute('indexstart')) + 1 + Math.max(0, gap), input.value);
    });
  },
  held: ({ db }) => {
    const id = `${SECTION.ieltsId}.${SECTION.type}`;
    const attempt = [...db.ieltsAttempts].find(([key]) => key.endsWith(` ${id}`))?.[1];
    const steps = sectionOf(SECTION.type, id).flatMap(
      ({ dataMaterial }) => dataMaterial?.data ?? [],
    );
    return Object.fromEntries(
      (attempt?.answers ?? []).flatMap(({ stepId, dataOptionText }) => {
        const first = steps.find(step => step.stepId === stepId)?.indexStart ?? 0;
        return dataOptionText.flatMap((text, gap) => (text ? [[first + gap + 1, `${text}`]] : []));
      }),
    );
  },
};

const faultOf = (random: Random, services: string[]): Fault => ({
  path: random.pick(services),
  count: 1 + random.below(3),
  ...random.pick<Partial<Fault>>([
    { delay: 200 + random.below(1_500) },
    { drop: 'request' },
    { drop: 'reply' },
    { status: 503 },
    { status: 429 },
    { malformed: true },
  ]),
});

/**
 * Lives in the pages, and tells which option stands there as chosen after a tap. From outside nobody
 * knows where a tap fell: the next question may come at any moment.
 */
const watchChoices = () => {
  const tell = () => {
    const question = Number(/Câu (\d+)/.exec(document.body.textContent ?? '')?.[1]);
    const rows = [...document.querySelectorAll('.options > .option')];
    const option = rows.findIndex(row => row.matches('.option-container-select'));
    const { tellChoice } = window as unknown as {
      tellChoice: (question: number, option: number) => void;
    };
    if (option >= 0) tellChoice(question, option);
  };
  document.addEventListener('click', () => setTimeout(tell), true);
};

const walk = async (page: Page, standIn: StandIn, player: Walked, seed: number) => {
  const random = randomOf(seed);
  const diary: string[] = [];
  /** The last choice that stood on the pupil's screen. */
  const given: Record<number, number | string> = {};
  await page.exposeFunction('tellChoice', (question: number, option: number | string) => {
    given[question] = option;
    diary.push(`${question} is ${option}`);
  });
  await page.addInitScript(player.watch ?? watchChoices);
  const choose = () => player.choose(page, random.below(4));
  const actions: (() => Promise<unknown>)[] = [
    choose,
    async () => {
      await choose();
      await player.press(page, 1);
    },
    async () => {
      await choose();
      await player.press(page, 2);
    },
    () => player.press(page, 1),
    () => player.jump(page, 1 + random.below(player.questions)),
    async () => {
      await player.leave(page);
      await player.open(page);
    },
    async () => {
      await page.reload();
      await expectSeen(page.getByText(/^Xin chào/).first());
      await player.open(page);
    },
  ];

  await player.open(page);
  for (let step = 0; step < STEPS; step += 1) {
    if (random.below(3) === 0) {
      const fault = faultOf(random, player.services);
      diary.push(JSON.stringify(fault));
      standIn.faults.add(fault);
    }
    const place = random.below(actions.length);
    diary.push(`action ${place}`);
    // What can't be pressed now, a pupil can't press either.
    await actions[place]?.().catch(() => {});
    await player.goOn(page);
    await page.waitForTimeout(random.below(900));
  }
  standIn.faults.add({ ...faultOf(random, player.services), count: 1 });
  await player.handIn(page);
  expect(player.held(standIn), `seed ${seed}:\n${diary.join('\n')}`).toEqual(given);
};

for (const player of [timedTest, homework, exam, mockExam, ielts]) {
  for (let seed = FIRST; seed < FIRST + (process.env.SEED ? 1 : WALKS); seed += 1) {
    test(`no answer is lost on a random walk: ${player.name}, ${seed}`, async ({
      page,
      standIn,
    }) => {
      test.setTimeout(240_000);
      await signIn(page, player.pupil);
      await walk(page, standIn, player, seed);
    });
  }
}
