/**
 * Answers that go to the server one by one, as those of tests do, until it has them. They are tried
 * until the test's end, whatever refuses them, and lie on the device meanwhile.
 */
import { trustedNow } from '@/shared/trustedNow';
import { isOutage, TIMEOUT_ERROR } from '../http/transports';
import type { TestAnswerBody, TestAnswerReply, TestQuestion } from '../test-playing/types';
import { isSameAttempt, type UnsentRecord } from './unsentRecord';

type StepId = TestAnswerBody['stepId'];

/** Milliseconds. */
const BETWEEN_TRIES = 10_000;
/** The same while a pupil waits to hand in: how often, how soon, and for how long all in all. */
const ROUNDS = 3;
const SOON = 2_000;
const PATIENCE = 20_000;

/** Not a session that has lapsed, too many requests or a server in trouble: those pass. */
export const isRefusal = (reason: unknown) =>
  /^Error with status 4(?!01|08|29)/.test(String(reason));

const wait = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time));

/** A line that has died takes a minute to say so: nobody is to look at a spinner that long. */
const within = async <Result>(time: number, work: Promise<Result>): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(TIMEOUT_ERROR), time);
  });
  return Promise.race([work, tooLong]).finally(() => clearTimeout(timer));
};

/**
 * One answer after another, whichever test it belongs to: of two within a second the worker drops
 * the first.
 */
let last: Promise<unknown> = Promise.resolve();

interface Outside {
  post: (body: TestAnswerBody) => Promise<TestAnswerReply>;
  /** Of the attempt that the server has open, in Unix seconds. */
  askEndTime: (stepId: StepId) => Promise<number | undefined>;
  record: UnsentRecord;
}

export type Answers = ReturnType<typeof createAnswers>;

/** One pupil's answers to one test, by question. They outlive the players that show them. */
export const createAnswers = ({ post, askEndTime, record }: Outside) => {
  const given = new Map<string, TestAnswerBody>();
  const unsent = new Set<TestAnswerBody>();
  /** Of the unsent ones those that have been tried: they are tried on. */
  const failed = new Set<TestAnswerBody>();
  const underWay = new Map<TestAnswerBody, Promise<TestAnswerReply>>();
  /** Players, by what tells them that an answer has arrived. */
  const players = new Set<() => void>();
  /** Of the attempt to which they belong. */
  let endTime = 0;
  let isAttemptKnown = false;
  let isInsisting = false;

  const isOver = () => endTime > 0 && trustedNow() >= endTime * 1000;

  /** Of an attempt that has been begun anew, nothing shows. */
  const of = ({
    stepId,
    endTimeByTest = endTime,
  }: Pick<TestQuestion, 'stepId' | 'endTimeByTest'>) =>
    isSameAttempt(endTimeByTest, endTime) ? given.get(String(stepId)) : undefined;

  const forget = () => {
    for (const list of [given, unsent, failed]) list.clear();
    record.clear();
  };

  /** What was given in an earlier attempt must not reach this one. */
  const meetAttempt = (end: number | undefined) => {
    isAttemptKnown = true;
    if (!end) return;
    if (endTime && !isSameAttempt(endTime, end)) forget();
    endTime = end;
  };

  /** Once all has arrived, the server knows best: the pupil may go on with another device. */
  const rest = () => {
    if (players.size === 0 && unsent.size === 0) given.clear();
  };

  const settleOne = (body: TestAnswerBody) => {
    failed.delete(body);
    if (!unsent.delete(body)) return;
    record.drop(body);
    rest();
  };

  const insist = async () => {
    if (isInsisting) return;
    isInsisting = true;
    while (failed.size > 0 && !isOver()) {
      await wait(BETWEEN_TRIES);
      await Promise.allSettled([...failed].map(send));
    }
    isInsisting = false;
  };

  const send = (body: TestAnswerBody): Promise<TestAnswerReply> => {
    const known = underWay.get(body);
    if (known) return known;
    const isKept = unsent.has(body);
    const turn = last.then(async () => {
      try {
        if (!isAttemptKnown) meetAttempt(await askEndTime(body.stepId));
        // An older answer must not arrive after the newer one.
        if (isKept && !unsent.has(body)) throw new Error('Replaced');
        const reply = await post(body);
        settleOne(body);
        for (const tell of players) tell();
        return reply;
      } catch (reason) {
        // Too late for good, and nobody there who could be told.
        if (players.size === 0 && isOver() && isRefusal(reason)) settleOne(body);
        if (unsent.has(body)) failed.add(body);
        void insist();
        throw reason;
      } finally {
        underWay.delete(body);
      }
    });
    underWay.set(body, turn);
    last = turn.catch(() => {});
    return turn;
  };

  /** Tries each once; what fails is tried on. */
  const sendAll = () => Promise.allSettled([...unsent].map(send));

  const restore = async () => {
    const left = await record.read();
    if (!left || (isAttemptKnown && !isSameAttempt(left.endTime, endTime))) return;
    endTime ||= left.endTime;
    for (const [step, body] of Object.entries(left.answers)) {
      if (given.has(step)) continue;
      given.set(step, body);
      unsent.add(body);
    }
  };

  return {
    /** What an earlier run of the app left on the device is here. */
    restored: restore().catch(() => {}),
    of,
    isUnsent: (stepId: StepId) => [...unsent].some(body => String(body.stepId) === String(stepId)),
    meetAttempt,
    keep(body: TestAnswerBody) {
      const older = of(body);
      if (older) {
        // Pages report again what is still on its way.
        if (unsent.has(older) && JSON.stringify(older) === JSON.stringify(body)) return;
        for (const list of [unsent, failed]) list.delete(older);
      }
      given.set(String(body.stepId), body);
      unsent.add(body);
      record.keep(body, endTime);
    },
    send,
    sendAll,
    /** Waits for all. Tells the steps whose answers could not be brought in. */
    async settle(): Promise<StepId[]> {
      const start = Date.now();
      for (let round = 1; unsent.size > 0 && round <= ROUNDS; round += 1) {
        if (round > 1) await wait(SOON);
        let mayPass = false;
        for (const body of [...unsent]) {
          const failure = await within(PATIENCE, send(body)).then(
            () => undefined,
            reason => reason,
          );
          mayPass ||= Boolean(failure) && !isRefusal(failure);
          if (isOutage(failure)) break;
        }
        if (!mayPass || Date.now() - start >= PATIENCE) break;
      }
      // Questions that the pupil passed by are on their way too.
      if (unsent.size === 0) await within(PATIENCE, last).catch(() => {});
      return [...unsent].map(({ stepId }) => stepId);
    },
    /** The test is handed in. */
    forget,
    /** A player shows them. Returns the function that ends it: then everything sets out. */
    open(onArrival: () => void) {
      players.add(onArrival);
      // It may have been begun anew since.
      isAttemptKnown = false;
      return () => {
        players.delete(onArrival);
        void sendAll().then(rest);
      };
    },
  };
};
