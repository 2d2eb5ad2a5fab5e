import { trustedNow } from '@/shared/trustedNow';
import { NETWORK_ERROR, TIMEOUT_ERROR } from '../http/transports';
import type { TestAnswerBody, TestAnswerReply } from '../test-playing/types';

/** A server that can be reached may still refuse an answer for good: the test must end all the same. */
const TRIES = 3;

export const isOutage = (reason: unknown) => reason === NETWORK_ERROR || reason === TIMEOUT_ERROR;
/** Not for good: a session that has lapsed, too many requests, a reply that no service of ours wrote. */
const isRefusal = (reason: unknown) => /^Error with status 4(?!01|08|29)/.test(String(reason));

/**
 * One answer after another, whichever test it belongs to: of two within a second the worker drops
 * the first.
 */
let last: Promise<unknown> = Promise.resolve();

export type Answers = ReturnType<typeof createAnswers>;

/**
 * What a pupil answered, by question, and how it gets to the server. It outlives the screen: what
 * was on its way when the pupil left still arrives.
 */
export const createAnswers = (post: (body: TestAnswerBody) => Promise<TestAnswerReply>) => {
  const given = new Map<string, TestAnswerBody>();
  const unsent = new Set<TestAnswerBody>();
  const underWay = new Map<TestAnswerBody, Promise<TestAnswerReply>>();

  const of = (stepId: TestAnswerBody['stepId']) => given.get(String(stepId));

  const send = (body: TestAnswerBody): Promise<TestAnswerReply> => {
    const known = underWay.get(body);
    if (known) return known;
    const turn = last.then(async () => {
      try {
        const reply = await post(body);
        unsent.delete(body);
        return reply;
      } finally {
        underWay.delete(body);
      }
    });
    underWay.set(body, turn);
    last = turn.catch(() => {});
    return turn;
  };

  /** Why an answer didn't arrive that may still do so. */
  const insist = async (body: TestAnswerBody): Promise<unknown> => {
    let failure: unknown;
    // A newer answer to the same question may have come in the meantime.
    for (let tries = TRIES; tries > 0 && unsent.has(body); tries -= 1) {
      try {
        await send(body);
        return undefined;
      } catch (reason) {
        if (isOutage(reason)) throw reason;
        failure = reason;
      }
    }
    return isRefusal(failure) ? undefined : failure;
  };

  return {
    /** Of the test, in Unix seconds. Unknown until a question has come. */
    endTime: 0,
    of,
    isUnsent: (stepId: TestAnswerBody['stepId']) => unsent.has(of(stepId) as TestAnswerBody),
    keep(body: TestAnswerBody) {
      const older = of(body.stepId);
      if (older) unsent.delete(older);
      given.set(String(body.stepId), body);
      unsent.add(body);
    },
    send,
    /** Tries each once: what fails gets another chance. */
    sendAll: () => Promise.allSettled([...unsent].map(send)),
    /** Everything has arrived or was refused. Rejects without a connection or a working server. */
    async settle() {
      let trouble: unknown;
      for (const body of unsent) trouble = (await insist(body)) ?? trouble;
      await last;
      if (trouble) throw trouble;
    },
    /** The test is handed in. */
    forget() {
      given.clear();
      unsent.clear();
    },
  };
};

const left = new Map<string, Answers>();

/** The answers of a test whose player was left before all had arrived. */
export const leftBehind = (key: string) => left.get(key);

/** Tries on until everything has arrived or the test has ended. */
export const leaveBehind = async (key: string, answers: Answers, pause = 10_000): Promise<void> => {
  left.set(key, answers);
  const isOver = async () => {
    try {
      await answers.settle();
      return true;
    } catch {
      return trustedNow() >= answers.endTime * 1000;
    }
  };
  while (!(await isOver())) await new Promise(resolve => setTimeout(resolve, pause));
  left.delete(key);
};
