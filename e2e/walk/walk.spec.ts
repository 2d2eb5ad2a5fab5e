/**
 * Seeded random walks: a pupil answers, skips, jumps, taps twice, leaves in the middle of a request,
 * goes on with another device, has a wrong clock and loses the app, while the services delay, drop,
 * refuse and garble, handing in included; or the time runs out. Afterwards the server holds every
 * answer, each under its own question.
 *
 *     WALKS=20 npm test -- e2e walk         # twenty with each player
 *     SEED=17 npm test -- e2e walk          # one again
 */
import type { Page } from '@playwright/test';
import type { Fault } from '../../stand-in/core/faults.ts';
import type { StandIn } from '../../stand-in/server.ts';
import { expect, expectSeen, signIn, test } from '../support.ts';
import { inEnglish } from './english.ts';
import { onQuestionPages } from './pages.ts';
import type { Answers, Walked } from './player.ts';
import { onSheets } from './sheets.ts';

const PLAYERS = [...onQuestionPages, ...onSheets, ...inEnglish];

const WALKS = Number(process.env.WALKS ?? 1);
const FIRST = Number(process.env.SEED ?? 1);
const STEPS = 12;

const CALM = { reducedMotion: 'reduce' } as const;
test.use({ permissions: ['microphone'], contextOptions: CALM });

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

const HOUR = 3_600_000;
const CLOCK = 'clock of the walk';

/** Lives in the pages: the device's clock is as wrong as the walk says. */
const misplaceClock = (key: string) => {
  const Real = Date;
  const error = () => {
    try {
      return Number(localStorage.getItem(key));
    } catch {
      return 0;
    }
  };
  window.Date = class extends Real {
    constructor(...given: [number]) {
      super(...(given.length > 0 ? given : ([Real.now() + error()] as [number])));
    }
    static override now = () => Real.now() + error();
  } as DateConstructor;
};
const setClock = (page: Page, error: number) =>
  page.evaluate(([key, value]) => localStorage.setItem(key, value), [CLOCK, `${error}`] as const);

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
  // At once, too: an answer that is sent may take its page away.
  window.addEventListener('click', tell);
  document.addEventListener('click', () => setTimeout(tell), true);
};

const atHome = (page: Page, timeout = 60_000) =>
  expectSeen(page.getByText(/^Xin chào/).first(), timeout);

const walk = async (page: Page, standIn: StandIn, player: Walked, seed: number) => {
  const random = randomOf(seed);
  const diary: string[] = [];
  /** The last choice that stood on the pupil's screen. */
  let given: Answers = {};
  /** What two devices said of one question: either may be the newer one. */
  const rivals: Record<number, (number | string | null)[]> = {};
  /** A save brings these, and the sheet may show them in the moment of a tap. */
  const saidElsewhere: Record<number, number | string | null> = {};
  /** Words that the pupil may still have been at: they needn't arrive, but may. */
  const typed: Answers = {};
  /** All that the pages told of. A page that closes may take the news of its last word with it. */
  const heard = new Set<unknown>();
  /** Questions answered in this step. */
  let touched = new Set<number>();
  const problems: string[] = [];

  const listen = async (device: Page, name: string) => {
    await device.exposeFunction('tellChoice', (place: number, answer: number | string | null) => {
      diary.push(`${name}${place} is ${answer}`);
      heard.add(answer);
      if (name) saidElsewhere[place] = answer;
      if (saidElsewhere[place] !== answer) touched.add(place);
      if (name || rivals[place]) {
        // Taking an answer back, or skipping the question, is a word too.
        const said = [given[place], answer === null ? null : undefined];
        rivals[place] = [...(rivals[place] ?? []), ...said.filter(one => one !== undefined)];
      }
      if (answer === null) delete given[place];
      else given[place] = answer;
    });
    await device.exposeFunction('tellTyping', (place: number, text: string) => {
      typed[place] = text;
      heard.add(text);
    });
    await device.addInitScript(player.watch ?? watchChoices);
  };
  const loseUnsent = (how: Walked['keeps']) => {
    if (!player.keeps || (how === 'while it is open' && player.keeps !== how)) return;
    given = Object.fromEntries(Object.entries(given).filter(([, answer]) => answer === 'sent'));
  };

  let choices = 0;
  const choose = (device = page, taps = 1) => {
    choices += 1;
    return player.choose(device, { option: random.below(4), number: choices, taps });
  };
  const jump = (device = page) => player.jump(device, 1 + random.below(player.questions));
  const leave = async () => {
    await player.leave(page);
    loseUnsent('while it is open');
    // Nobody finds the way back faster.
    await page.waitForTimeout(500);
    await player.open(page);
  };
  /** A way out may have taken longer than we looked. */
  const returnIfLeft = () =>
    atHome(page, 1_000).then(
      () => player.open(page),
      () => {},
    );
  const restart = async () => {
    await page.reload();
    loseUnsent('while the app runs');
    await atHome(page);
    await player.open(page);
  };
  let other: Page | undefined;
  const useOtherDevice = async () => {
    if (player.isOfOneDevice) return;
    // It has a good line, and what it says has arrived when the pupil comes back.
    standIn.faults.clear();
    if (!other) {
      const { baseURL, viewport } = test.info().project.use;
      other = await page
        .context()
        .browser()
        ?.newPage({ ...CALM, baseURL, viewport });
      if (!other) return;
      await listen(other, 'elsewhere ');
      await signIn(other, player.pupil);
      await atHome(other);
    }
    const device = other;
    await player.open(device);
    await player.goOn(device);
    await jump(device).catch(() => {});
    await choose(device).catch(() => {});
    await player.press(device, 1).catch(() => {});
    await device.waitForTimeout(2_500);
    await player.leave(device);
  };

  const steps: Record<string, () => Promise<unknown>> = {
    choose,
    'choose, press': async () => {
      await choose();
      await player.press(page, 1);
    },
    'choose, press twice': async () => {
      await choose();
      await player.press(page, 2);
    },
    'choose with two taps': async () => {
      await choose(page, 2);
      await page.waitForTimeout(300);
      if (touched.size > 1 && !player.isTyped) problems.push(`two taps answered ${[...touched]}`);
    },
    press: () => player.press(page, 1),
    jump: () => jump(),
    leave,
    'leave while it is on its way': async () => {
      standIn.faults.add({ path: random.pick(player.services), delay: 1_500, count: 2 });
      await choose();
      void player.press(page, 1).catch(() => {});
      await leave();
    },
    'start the app again': restart,
    'go on elsewhere': useOtherDevice,
    'set the clock': async () => {
      if (!player.isTimedByDevice) await setClock(page, random.pick([0, 3 * HOUR, -50 * HOUR]));
    },
  };

  await page.addInitScript(misplaceClock, CLOCK);
  await listen(page, '');
  await signIn(page, player.pupil);
  await atHome(page);
  const began = Date.now();
  await player.open(page);
  for (let step = 0; step < STEPS; step += 1) {
    if (random.below(3) === 0) {
      const fault = faultOf(random, player.services);
      diary.push(JSON.stringify(fault));
      standIn.faults.add(fault);
    }
    const [name, act] = random.pick(Object.entries(steps));
    diary.push(`— ${name}`);
    touched = new Set();
    // What can't be pressed now, a pupil can't press either.
    await act().catch(returnIfLeft);
    await player.goOn(page);
    await page.waitForTimeout(random.below(900));
  }

  if (player.minutes && random.below(3) === 0) {
    const left = 25_000;
    const later = player.minutes * 60_000 - (Date.now() - began) - left;
    diary.push('— the time runs out');
    standIn.faults.clear();
    standIn.faults.add({ path: '/*', clockOffset: later });
    await setClock(page, later);
    const end = Date.now() + left;
    // On a slow machine the end may come before the player is open.
    await restart().catch(() => {});
    await choose().catch(() => {});
    await page.waitForTimeout(Math.max(0, end + 1_000 - Date.now()));
  } else {
    // Some work can't be handed in during the first three minutes.
    standIn.faults.add({ path: '/main/*', clockOffset: 4 * 60_000 });
    standIn.faults.add({ ...faultOf(random, player.services), count: 1 });
  }
  await player.handIn(page);

  const held = player.held(standIn);
  const expected = { ...given };
  for (const [place, answers] of Object.entries(rivals)) {
    const answer = held?.[Number(place)];
    if (!answers.includes(answer ?? null)) continue;
    if (answer === undefined) delete expected[Number(place)];
    else expected[Number(place)] = answer;
  }
  for (const [place, answer] of Object.entries(held ?? {})) {
    const isUnheard = player.isTyped && !heard.has(answer);
    if (typed[Number(place)] === answer || isUnheard) expected[Number(place)] = answer;
  }
  expect({ held, problems }, `seed ${seed}:\n${diary.join('\n')}`).toEqual({
    held: expected,
    problems: [],
  });
  await other?.close();
};

for (const player of PLAYERS) {
  for (
    let seed = FIRST;
    seed < FIRST + (process.env.SEED && !process.env.WALKS ? 1 : WALKS);
    seed += 1
  ) {
    test(`no answer is lost on a random walk: ${player.name}, ${seed}`, async ({
      page,
      standIn,
    }) => {
      test.setTimeout(300_000);
      await walk(page, standIn, player, seed);
    });
  }
}
