/** What a random walk knows of a player, and what several players have in common. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../../stand-in/server.ts';

/** Questions are counted from 1, options from 0; texts where answers are texts. */
export type Answers = Record<number, number | string>;

export interface Choice {
  /** From 0 to 3. */
  option: number;
  /** Counts the choices of a walk: no two answers are the same. */
  number: number;
  taps: number;
}

export interface Walked {
  name: string;
  pupil: string;
  questions: number;
  /** Paths of the services that may fail. */
  services: string[];
  /** Of a work against the clock. */
  minutes?: number;
  /** Whose time is the device's alone: a clock that is set moves its end. */
  isTimedByDevice?: true;
  /** Whose answers are reported when their gap is left. */
  isTyped?: true;
  /** Whose answers wait on one device until they are handed in. */
  isOfOneDevice?: true;
  /** How long it keeps what isn't handed in; for good unless given. */
  keeps?: 'while it is open' | 'while the app runs';
  open(page: Page): Promise<void>;
  choose(page: Page, choice: Choice): Promise<void>;
  press(page: Page, taps: number): Promise<void>;
  jump(page: Page, question: number): Promise<void>;
  leave(page: Page): Promise<void>;
  /** Puts away what came up by itself, and loads again what failed. */
  goOn(page: Page): Promise<void>;
  /** Until it is handed in. */
  handIn(page: Page): Promise<void>;
  /** Lives in the pages and tells each choice; unless given, it looks for the options of a question. */
  watch?(): void;
  /** What the server holds, by question; nothing while it isn't handed in. */
  held(standIn: StandIn): Answers | undefined;
}

export const QUICK = { timeout: 2_000 };
/** How long a pupil tries to hand in before we call it stuck. */
export const PATIENCE = { timeout: 120_000 };

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const clickIfSeen = async (page: Page, names: (string | RegExp)[]) => {
  for (const name of names) {
    const found = button(page, name).last();
    if (await found.isVisible()) await found.click(QUICK).catch(() => {});
  }
};

/** For answers that no page reports by itself. Null takes one back. */
export const tell = (page: Page, question: number, answer: number | string | null) =>
  page.evaluate(
    ([place, given]) => {
      const { tellChoice } = window as unknown as { tellChoice: (...told: unknown[]) => void };
      tellChoice(place, given);
    },
    [question, answer] as const,
  );

/** Options from 0, where the first one's id is `first`. */
export const optionsOf = (answers: Record<number, string> = {}, first = 0): Answers =>
  Object.fromEntries(
    Object.entries(answers).map(([question, option]) => [question, Number(option) - first]),
  );

/** One pupil's entry among those of all, by the end of its key. */
export const entryOf = <Entry>(entries: Map<string, Entry>, id: string): Entry | undefined =>
  [...entries].find(([key]) => key.endsWith(` ${id}`))?.[1];
