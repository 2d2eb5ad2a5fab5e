/**
 * Answers that go to the server one by one, as those of tests do, until it has them. They are tried
 * until the test's end, whatever refuses them, and lie on the device meanwhile. An example:
 *
 * 1. The pupil answers question 1 with "cat". The request times out, and nobody knows whether it has
 *    arrived. It is tried again after ten seconds; with other answers waiting, they take turns.
 * 2. The pupil changes it to "dog". "cat" is tried no more, but remembered: it may still land.
 * 3. "dog" arrives. So the server takes answers again: the others follow.
 * 4. Before the test is handed in, the server is asked for question 1. Whether it has "dog" or "cat",
 *    "dog" goes out once more, after whatever was late. "cow" can only be from another device, and stays.
 *
 *     const answers = createAnswers({ pupil, post, askQuestion, record });
 *     const close = answers.open(outcome => …); // while a player shows them
 *     answers.keep(answer);
 *     await answers.send(answer); // rejects if it hasn't arrived: then it is tried on
 *     const missing = await answers.settle(); // the steps that the server hasn't got
 *     answers.forget(); // only once the test is handed in
 *     close();
 */
import { trustedNow } from '@/shared/trustedNow';
import { isOutage, TIMEOUT_ERROR } from '../http/transports';
import { Refusal } from '../test-playing/receipt';
import type { TestAnswerBody, TestAnswerReply, TestQuestion } from '../test-playing/types';
import { isSameEnd, type UnsentRecord } from './unsentRecord';

type StepId = TestAnswerBody['stepId'];

/** Milliseconds. */
const BETWEEN_TRIES = 10_000;
/** The same while a pupil waits to hand in: how often, how soon, and for how long all in all. */
const ROUNDS = 3;
const SOON = 2_000;
const PATIENCE = 20_000;

/** Not a session that has lapsed, too many requests or a server in trouble: those pass. */
const isFinal = (reason: unknown) =>
  /^(Error: )?Error with status 4(?!01|08|29)/.test(String(reason));
/** One with a good status may say as well that the server is busy. */
const isRefusal = (reason: unknown) => reason instanceof Refusal || isFinal(reason);

/** What an answer says, whether we sent it or a server tells it. */
const wordsOf = (ids?: readonly unknown[] | null, texts?: readonly unknown[] | null) =>
  [...(ids ?? []), '', ...(texts ?? [])].join('\n').trim();

/** Whether the server has this answer to the question. */
export const hasAnswer = (question: Partial<TestQuestion>, body: TestAnswerBody) =>
  wordsOf(question.userOptionId, question.userOptionText) ===
  wordsOf(body.dataOptionId, body.dataOptionText);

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
 * By pupil, one answer after another, whichever test it belongs to: of two within a second the worker
 * drops the first.
 */
const queues = new Map<string, Promise<unknown>>();

interface Outside {
  /** What another one has left on this phone holds up nobody. */
  pupil: string;
  post: (body: TestAnswerBody) => Promise<TestAnswerReply>;
  /** As the server has it now: with its answer, and the end of the attempt that is open. */
  askQuestion: (stepId: StepId) => Promise<TestQuestion>;
  record: UnsentRecord;
}

export type Answers = ReturnType<typeof createAnswers>;

/** One pupil's answers to one test, by question. They outlive the players that show them. */
export const createAnswers = ({ pupil, post, askQuestion, record }: Outside) => {
  const given = new Map<string, TestAnswerBody>();
  const unsent = new Set<TestAnswerBody>();
  /** Of the unsent ones those that have been tried, also by an earlier run: the last one comes last. */
  const failed = new Set<TestAnswerBody>();
  const underWay = new Map<TestAnswerBody, Promise<TestAnswerReply>>();
  /** They had arrived when the pupil went away, perhaps to another device. */
  const old = new Set<TestAnswerBody>();
  /** Given up without a word from the server: they may yet land, in a newer one's place. */
  const strays = new Set<TestAnswerBody>();
  /** Players, by what tells them how an answer fared. */
  const players = new Set<(outcome: 'arrived' | 'refused') => void>();
  /** Of the attempt to which they belong. */
  let endTime = 0;
  let isAttemptKnown = false;
  /** How often the pupil has gone away. */
  let leaves = 0;
  let isRetrying = false;
  let isTryingFailed = false;

  const queueOf = () => queues.get(pupil) ?? Promise.resolve();
  const isOver = () => endTime > 0 && trustedNow() >= endTime * 1000;

  const straysBefore = (body: TestAnswerBody) =>
    [...strays].filter(
      stray =>
        String(stray.stepId) === String(body.stepId) &&
        JSON.stringify(stray) !== JSON.stringify(body),
    );

  /** Whether the server has nothing newer: the answer itself, or an older one that landed late. */
  const isNewest = (body: TestAnswerBody, question: TestQuestion) =>
    [body, ...straysBefore(body)].some(one => hasAnswer(question, one));

  /** Of an attempt that has been begun anew, nothing shows. */
  const of = (question: TestQuestion) => {
    const { stepId, endTimeByTest = endTime } = question;
    const body = given.get(String(stepId));
    if (!body || !isSameEnd(endTimeByTest, endTime)) return undefined;
    return old.has(body) && !isNewest(body, question) ? undefined : body;
  };

  const forget = () => {
    for (const list of [given, unsent, failed, old, strays]) list.clear();
    record.clear();
  };

  /** What was given in an earlier attempt must not reach this one. */
  const noteAttempt = (end: number | undefined) => {
    isAttemptKnown = true;
    if (!end) return;
    if (endTime && !isSameEnd(endTime, end)) forget();
    endTime = end;
  };

  /**
   * The pupil goes away, perhaps to another device: of what has arrived, the server knows best from now
   * on. Not of the question that is still on screen.
   */
  const trustServer = (shown?: StepId) => {
    leaves += 1;
    for (const [step, body] of given) {
      if (!unsent.has(body) && step !== String(shown)) old.add(body);
    }
  };

  const settleOne = (body: TestAnswerBody) => {
    failed.delete(body);
    if (!unsent.delete(body)) return;
    record.drop(body);
    if (players.size === 0) trustServer();
  };

  /** A server in trouble gets one of them. It gets the others once it has taken an answer. */
  const tryFailed = async (hasTaken: boolean) => {
    if (isTryingFailed) return;
    isTryingFailed = true;
    for (const body of [...failed]) {
      // It has arrived meanwhile, or there is a newer one.
      if (!failed.has(body)) continue;
      const failure = await send(body).then(
        () => undefined,
        reason => reason,
      );
      hasTaken ||= !failure;
      if (!hasTaken || isOutage(failure)) break;
    }
    isTryingFailed = false;
  };

  const retryUntilEnd = async () => {
    if (isRetrying) return;
    isRetrying = true;
    while (failed.size > 0 && !isOver()) {
      await wait(BETWEEN_TRIES);
      await tryFailed(false);
    }
    isRetrying = false;
  };

  /** None where the server keeps its questions to itself: an answer in the last second may still count. */
  const askEndTime = async (stepId: StepId) => {
    try {
      return (await askQuestion(stepId)).endTimeByTest;
    } catch (reason) {
      if (isRefusal(reason)) return undefined;
      throw reason;
    }
  };

  const send = (body: TestAnswerBody): Promise<TestAnswerReply> => {
    const known = underWay.get(body);
    if (known) return known;
    const isKept = unsent.has(body);
    const [attempt, leavesBefore] = [endTime, leaves];
    const turn = queueOf().then(async () => {
      try {
        if (!isAttemptKnown) noteAttempt(await askEndTime(body.stepId));
        // An older answer must not arrive after the newer one, nor in an attempt that was begun since;
        // and what only passes a question by, not after an answer from another device.
        const isReplaced = isKept ? !unsent.has(body) : leaves !== leavesBefore;
        if (isReplaced || (attempt && !isSameEnd(attempt, endTime))) throw new Error('Replaced');
        const reply = await post(body).catch(reason => {
          if (isOutage(reason)) strays.add(body);
          throw reason;
        });
        settleOne(body);
        for (const tell of players) tell('arrived');
        void tryFailed(true);
        return reply;
      } catch (reason) {
        // Until it is over, another device may hand the test in and begin it anew.
        if (isOutage(reason) || isRefusal(reason)) isAttemptKnown = false;
        if (isRefusal(reason)) for (const tell of players) tell('refused');
        // Too late for good, and nobody there who could be told.
        if (players.size === 0 && isOver() && isRefusal(reason)) settleOne(body);
        failed.delete(body);
        if (unsent.has(body)) failed.add(body);
        void retryUntilEnd();
        throw reason;
      } finally {
        underWay.delete(body);
      }
    });
    underWay.set(body, turn);
    queues.set(
      pupil,
      turn.catch(() => {}),
    );
    return turn;
  };

  /** Tries each once, but of those that have failed only one while they are tried on. */
  const sendAll = () => {
    const [, ...others] = isOver() ? [] : failed;
    return Promise.allSettled([...unsent].filter(body => !others.includes(body)).map(send));
  };

  /** Sends the newest answers once more where an older one may have landed since, or may yet. */
  const resendReplaced = async () => {
    for (const body of [...given.values()]) {
      if (unsent.has(body) || straysBefore(body).length === 0) continue;
      const question = await askQuestion(body.stepId).catch(() => undefined);
      if (given.get(String(body.stepId)) !== body || (question && !isNewest(body, question)))
        continue;
      unsent.add(body);
      record.keep(body, endTime);
      send(body).catch(() => {});
    }
  };

  const restore = async () => {
    const left = await record.read();
    if (!left || (isAttemptKnown && !isSameEnd(left.endTime, endTime))) return;
    endTime ||= left.endTime;
    for (const [step, body] of Object.entries(left.answers)) {
      if (given.has(step)) continue;
      given.set(step, body);
      unsent.add(body);
      failed.add(body);
    }
  };

  return {
    /** What an earlier run of the app left on the device is here. */
    restored: restore().catch(() => {}),
    of,
    isUnsent: (stepId: StepId) => [...unsent].some(body => String(body.stepId) === String(stepId)),
    /** What the server says of a question that is shown. */
    reconcile(question: TestQuestion) {
      noteAttempt(question.endTimeByTest);
      const body = of(question);
      if (body) old.delete(body);
      else given.delete(String(question.stepId));
    },
    trustServer,
    resendReplaced,
    keep(body: TestAnswerBody) {
      const older = given.get(String(body.stepId));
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
      await within(PATIENCE, resendReplaced()).catch(() => {});
      for (let round = 1; unsent.size > 0 && round <= ROUNDS; round += 1) {
        if (round > 1) await wait(SOON);
        let mayPass = false;
        // Without those that arrive or are replaced meanwhile: they must not go out once more.
        for (const body of unsent) {
          const failure = await within(PATIENCE, send(body)).then(
            () => undefined,
            reason => reason,
          );
          mayPass ||= Boolean(failure) && !isFinal(failure);
          if (isOutage(failure)) break;
        }
        if (!mayPass || Date.now() - start >= PATIENCE) break;
      }
      // Questions that the pupil passed by are on their way too.
      if (unsent.size === 0) await within(PATIENCE, queueOf()).catch(() => {});
      return [...unsent].map(({ stepId }) => stepId);
    },
    /** The test is handed in. */
    forget,
    /** A player shows them. Returns the function that ends it: then everything sets out. */
    open(onOutcome: (outcome: 'arrived' | 'refused') => void) {
      players.add(onOutcome);
      // It may have been begun anew since.
      isAttemptKnown = false;
      return () => {
        players.delete(onOutcome);
        void Promise.all([sendAll(), resendReplaced()]).then(
          () => players.size === 0 && trustServer(),
        );
      };
    },
  };
};
