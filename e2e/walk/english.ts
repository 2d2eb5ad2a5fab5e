/** IELTS: sections of mock tests, practices, and questions answered by speaking. */
import type { Page } from '@playwright/test';
import { type Part, practiceOf, sectionOf } from '../../stand-in/ielts/material.ts';
import { command, expect, expectSeen } from '../support.ts';
import { button, clickIfSeen, entryOf, PATIENCE, QUICK, tell, type Walked } from './player.ts';

const frame = (page: Page) => page.frameLocator('iframe').last();
const openScreen = (page: Page, screen: string, params: object) =>
  command(page, 'navigate', 'IeltsRoutes', { screen, params });

type Work = Pick<Walked, 'name' | 'questions' | 'services' | 'minutes' | 'open' | 'handIn'>;
/** A work whose gaps are filled in anywhere. `id`: of the attempt on the server. */
const written = (id: string, parts: () => Part[], work: Work): Walked => ({
  pupil: 'lop9',
  isTyped: true,
  ...work,
  choose: async (page, { option, number }) => {
    const gaps = frame(page).locator('[typeview="15"] input, [typeview="11"] input');
    // The choice's number times 5 plus the option spreads the choices over the gaps: number 3 with
    // option 2 gives 17, which among 10 gaps is index 7. With no gap there, the remainder by 1
    // gives index 0 instead of NaN, and the next line waits for it.
    const gap = gaps.nth((number * 5 + option) % ((await gaps.count()) || 1));
    // A radio is checked, while a text field gets the choice's number in its word, so that two
    // typed answers of one walk differ. The fill replaces what stood in the field.
    if ((await gap.getAttribute('type', QUICK)) === 'radio') await gap.check(QUICK);
    else await gap.fill(`word ${number}`, QUICK);
  },
  // Every answer is sent by itself.
  press: async () => {},
  jump: (page, place) => button(page, `Question ${place}`).click(QUICK),
  leave: async page => {
    await button(page, 'Back').click(QUICK);
    // Until its page has reported the last word. Opened from here before, it would begin anew.
    await expect(button(page, 'Back')).toBeHidden();
  },
  goOn: page => clickIfSeen(page, ['OK', 'Tải lại dữ liệu']),
  // Works on the page's own window and document, so it must not use a constant or import of this
  // module; what it needs is declared inside.
  watch: () => {
    const told = window as unknown as Record<string, (question: number, text: string) => void>;
    const tellBy = (name: string) => (event: Event) => {
      const input = event.target as HTMLInputElement;
      const step = input.closest('[indexstart]');
      if (!step) return;
      const gap = [...step.querySelectorAll('input:not([type=radio])')].indexOf(input);
      // In a step with indexstart 10 the third text field is 10 + 1 + 2 = 13. A radio is not in
      // that list: indexOf gives -1, which is raised to 0, and it counts as 11.
      told[name]?.(Number(step.getAttribute('indexstart')) + 1 + Math.max(0, gap), input.value);
    };
    // Typing is told at the input event, but a text counts as a choice at its change event, which
    // browsers fire when the field is left. The listeners sit on the document, so fields drawn
    // later are heard too.
    document.addEventListener('input', tellBy('tellTyping'));
    document.addEventListener('change', tellBy('tellChoice'));
  },
  held: ({ db }) => {
    const steps = parts().flatMap(({ dataMaterial }) => dataMaterial?.data ?? []);
    const answers = entryOf(db.ieltsAttempts, id)?.answers;
    return (
      answers &&
      Object.fromEntries(
        answers.flatMap(({ stepId, dataOptionText }) => {
          // Must number as watch does, or the two can't be compared: indexStart 10 with the texts
          // a, empty, c gives 11 and 13. An empty text is left out but still takes up its place.
          const first = steps.find(step => step.stepId === stepId)?.indexStart ?? 0;
          return dataOptionText.flatMap((text, gap) =>
            text ? [[first + gap + 1, `${text}`]] : [],
          );
        }),
      )
    );
  },
});

const SECTION = { ieltsId: 'academic-2', type: 1 };
const SECTION_ID = `${SECTION.ieltsId}.${SECTION.type}`;
const section = written(SECTION_ID, () => sectionOf(SECTION.type, SECTION_ID), {
  name: 'IELTS section',
  questions: 40,
  minutes: 30,
  services: ['/main/api/ielts/section/*', '/storage/answers/*'],
  open: page => openScreen(page, 'ExamIeltsPlaying', SECTION),
  handIn: async page => {
    const finish = button(page, 'Finish section');
    // The end of the time asks by itself.
    const submit = page.getByRole('alertdialog').getByRole('button', { name: 'Submit' });
    // A click or wait that fails throws, and toPass runs the whole block again until the greeting
    // shows or 120 seconds are over. So these steps have to bear being repeated.
    await expect(async () => {
      await section.goOn(page);
      if (await finish.isVisible()) {
        // The dialog may be open already, from the clock or from a round that failed, and then the
        // first button is not pressed again.
        if (!(await submit.isVisible())) await finish.click(QUICK);
        await submit.click(QUICK);
      }
      await expectSeen(page.getByText(/^Xin chào/).first(), 15_000);
    }).toPass(PATIENCE);
  },
});

const PRACTICE = 'LT-1-1';
const practice = written(PRACTICE, () => practiceOf(PRACTICE), {
  name: 'IELTS practice',
  questions: 10,
  services: ['/main/api/ielts/practice/*', '/storage/answers/*'],
  open: page => openScreen(page, 'PraceticeIeltsPlaying', { idType: '1', idPracetice: PRACTICE }),
  handIn: async page => {
    const submit = button(page, 'Submit');
    await expect(async () => {
      await practice.goOn(page);
      if (await submit.isVisible()) await submit.click(QUICK);
      await expectSeen(page.getByText(/^Xin chào/).first(), 15_000);
    }).toPass(PATIENCE);
  },
});

/**
 * Told by look and returned by held, so a recording seen as completed equals one that the server
 * has.
 */
const SENT = 'sent';
const STEPS = ['SP-1.1.1', 'SP-1.1.2'];
const placeOf = async (page: Page) => {
  const current = page.locator('[aria-label^="Question "][aria-selected=true]').last();
  return Number((await current.textContent(QUICK)) ?? 0);
};
const completed = (page: Page) => page.getByRole('img', { name: 'Completed' }).last();
/** Tells what the pupil sees of this question. */
const look = async (page: Page) => {
  const place = await placeOf(page);
  if (await completed(page).isVisible()) await tell(page, place, SENT);
  else if (await button(page, 'Submit').isVisible()) await tell(page, place, 'recorded');
};
const speaking: Walked = {
  name: 'Speaking AI',
  pupil: 'lop9',
  questions: STEPS.length,
  isOfOneDevice: true,
  keeps: 'while the app runs',
  services: ['/main/api/english/practice-speaking/*', '/storage/speaking/*'],
  open: page =>
    openScreen(page, 'PraceticeIeltsSpeakingAIPlaying', {
      practiceId: 'SP-1',
      partIndex: 1,
      stepIndex: 0,
      questionData: STEPS.map((stepId, index) => ({ index, indexTitle: index, stepId, status: 0 })),
    }),
  choose: async (page, { taps }) => {
    await button(page, 'Record').click({ ...QUICK, clickCount: taps });
    await expectSeen(button(page, 'Stop recording'));
    await page.waitForTimeout(800);
    await button(page, 'Stop recording').click(QUICK);
    // The look below doesn't wait: without this line it could find neither Completed nor Submit
    // and tell nothing.
    await expectSeen(button(page, 'Submit'));
    await look(page);
  },
  press: (page, taps) => button(page, 'Submit').click({ ...QUICK, clickCount: taps }),
  jump: (page, place) => button(page, `Question ${place}`).click(QUICK),
  leave: page => button(page, 'Quay lại').last().click(QUICK),
  goOn: page => clickIfSeen(page, ['OK', 'Đóng', 'Tải lại dữ liệu']),
  handIn: async page => {
    for (const place of STEPS.keys()) {
      await expect(async () => {
        await speaking.goOn(page);
        await speaking.jump(page, place + 1);
        // The isVisible checks below answer at once, so one of the three states must have appeared
        // first. Otherwise a question still loading would match neither branch and cost a wait of
        // 15 seconds.
        await expectSeen(
          completed(page)
            .or(button(page, /^(Record|Submit)$/))
            .first(),
        );
        // A question that still offers Record has nothing to send, and the return ends the tries
        // for this place alone.
        if (await button(page, 'Submit').isVisible()) await speaking.press(page, 1);
        else if (await button(page, 'Record').isVisible()) return;
        await expect(completed(page)).toBeVisible({ timeout: 15_000 });
        await look(page);
      }).toPass(PATIENCE);
    }
  },
  watch: () => {},
  held: ({ db }) =>
    Object.fromEntries(
      STEPS.flatMap((step, place) => {
        // Place 0 is question 1, as on the buttons. An entry that doesn't contain its own step id
        // becomes misfiled, so mixed-up recordings don't pass for sent ones.
        const recording = entryOf(db.spokenAnswers, step);
        return recording ? [[place + 1, recording.includes(step) ? SENT : 'misfiled']] : [];
      }),
    ),
};

export const inEnglish = [section, practice, speaking];
