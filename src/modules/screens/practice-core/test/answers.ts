import { NETWORK_ERROR } from '@/store/http/transports';
import type { TestAnswerBody, TestAnswerReply } from '@/store/test-playing/types';

/** A server that can be reached may still refuse an answer for good: the test must end all the same. */
const TRIES = 3;

/**
 * What a pupil answered, by question, and how it gets to the server. It outlives the screen: what
 * was on its way when the pupil left still arrives.
 */
export const createAnswers = (post: (body: TestAnswerBody) => Promise<TestAnswerReply>) => {
  const given = new Map<string, TestAnswerBody>();
  const unsent = new Set<TestAnswerBody>();
  const underWay = new Map<TestAnswerBody, Promise<TestAnswerReply>>();
  let last: Promise<unknown> = Promise.resolve();

  const of = (stepId: TestAnswerBody['stepId']) => given.get(String(stepId));

  /** One after another: of two answers within a second the worker drops the first. */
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

  const insist = async (body: TestAnswerBody): Promise<void> => {
    for (let left = TRIES; left > 0; left -= 1) {
      try {
        await send(body);
        return;
      } catch (reason) {
        if (reason === NETWORK_ERROR) throw reason;
      }
    }
  };

  return {
    of,
    isUnsent: (stepId: TestAnswerBody['stepId']) => unsent.has(of(stepId) as TestAnswerBody),
    keep(body: TestAnswerBody) {
      const older = of(body.stepId);
      if (older) unsent.delete(older);
      given.set(String(body.stepId), body);
      unsent.add(body);
    },
    send,
    /** Tries each once, without waiting: what fails gets another chance. */
    sendAll() {
      for (const body of unsent) send(body).catch(() => {});
    },
    /** Everything has arrived or was refused. Rejects while there is no connection. */
    async settle() {
      for (const body of [...unsent]) await insist(body);
      await last;
    },
  };
};
