/*
 * Runs the queue of unsent answers against a small in-memory server under Jest's fake timers, and
 * checks what arrives there, in what order and how often. A test builds a world with open, or with
 * start where no player shows the answers, then sets the server's troubles or delay, keeps answers
 * and lets time pass. The queue per pupil and the record on the device outlive a single world.
 * That is why test ids differ, why time runs on after each test, and why a second world with the
 * same id and end time can stand for the app after a restart.
 */
import type { Id } from '@/shared/ids';
import { NETWORK_ERROR, TIMEOUT_ERROR } from '../http/transports';
import { Refusal } from '../test-playing/receipt';
import type { TestAnswerBody, TestAnswerReply } from '../test-playing/types';
import { createAnswers } from './unsent';
import { testsWithUnsentAnswers, unsentRecord } from './unsentRecord';

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // What was left behind finds its way before the next test.
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
});

/**
 * Even with 0 it runs the timers that are already due and the promise callbacks behind them, so an
 * answer to a server without delay has arrived or failed when this returns.
 */
const pass = (time = 0) => jest.advanceTimersByTimeAsync(time);
/**
 * In seconds, as the end of an attempt is compared. The minute also bounds the retries: at one
 * every ten seconds, a test has room for only about six.
 */
const inAMinute = () => Date.now() / 1000 + 60;

const answer = (stepId: number, option: number): TestAnswerBody => ({
  stepId,
  dataOptionId: [option],
  dataOptionText: [null],
  isSkip: false,
});

/**
 * A fresh id for each test keeps the record of one from being restored in another, since both may
 * belong to the pupil u1.
 */
let testId = 0;
beforeEach(() => {
  testId += 1;
});

/** An app with a server that takes what comes; `troubles` are what it says to the next answers. */
const start = ({ id = testId, userId = 'u1', endTime = inAMinute() } = {}) => {
  const arrived: string[] = [];
  /** `has` tells its answers by step. */
  const server = {
    troubles: [] as unknown[],
    /** The same to whoever asks for a question. */
    silences: [] as unknown[],
    delay: 0,
    endTime,
    has: {} as Record<string, Id[]>,
  };
  const answers = createAnswers({
    post: async ({ stepId, dataOptionId }) => {
      arrived.push(`${stepId}:${dataOptionId}`);
      // Taken on arrival, before the delay, so the troubles match the requests in the order of the
      // log. An empty string counts as no trouble and lets that request through. A request that
      // fails is logged too, but its answer is not stored.
      const trouble = server.troubles.shift();
      await new Promise(resolve => setTimeout(resolve, server.delay));
      if (trouble) throw trouble;
      server.has[String(stepId)] = dataOptionId;
      return { stepid: 9 } satisfies TestAnswerReply;
    },
    // Asked for the end of the attempt whenever that is in doubt, which is so after each outage or
    // refusal, and for the stored answer before a replaced one is sent again.
    askQuestion: async stepId => {
      const trouble = server.silences.shift();
      if (trouble) throw trouble;
      const userOptionId = server.has[String(stepId)];
      return { stepId, endTimeByTest: server.endTime, userOptionId };
    },
    pupil: userId,
    record: unsentRecord(userId, String(id)),
  });
  return { answers, arrived, server };
};
/**
 * Opening a player puts the attempt in doubt and reconcile settles it with the server's end, so
 * the order matters: the other way round, the first answer would ask for the question before it is
 * posted.
 */
const open = (options?: Parameters<typeof start>[0]) => {
  const world = start(options);
  const close = world.answers.open(() => {});
  world.answers.reconcile({ endTimeByTest: world.server.endTime });
  return { ...world, close };
};

test('answers go out one after another, each once, whichever test they belong to', async () => {
  const { answers, arrived, server } = open();
  const other = open({ id: -testId });
  server.delay = 100;
  answers.keep(answer(1, 10));
  // A step given as text finds the answer kept under the number 1, and it is the same object. So
  // sendAll, a few lines on, finds it under way and joins that request instead of posting a second
  // one.
  const pressed = answers.send(answers.of({ stepId: '1' }) as TestAnswerBody);
  other.answers.keep(answer(5, 50));
  answers.keep(answer(2, 20));
  void other.answers.sendAll();
  void answers.sendAll();
  await pass(50);
  expect([arrived, other.arrived]).toEqual([['1:10'], []]);
  await pass(200);
  await expect(pressed).resolves.toEqual({ stepid: 9 });
  expect([arrived, other.arrived]).toEqual([['1:10', '2:20'], ['5:50']]);
  expect([answers.isUnsent(1), answers.isUnsent(2)]).toEqual([false, false]);
});

test('what is changed on its way is sent again; what is changed before never sets out', async () => {
  const { answers, arrived, server } = open();
  server.delay = 100;
  answers.keep(answer(1, 10));
  answers.keep(answer(2, 20));
  void answers.sendAll();
  await pass(50);
  // 1:10 is already with the server, so 1:11 has to follow it. 2:20 still waits for its turn,
  // finds there that it is no longer among the unsent, and gives up before it is posted.
  answers.keep(answer(1, 11));
  answers.keep(answer(2, 21));
  const settled = answers.settle();
  await pass(5_000);
  expect(await settled).toEqual([]);
  expect(arrived).toEqual(['1:10', '1:11', '2:21']);
});

test('what another pupil has left on the phone holds up nobody', async () => {
  const last = open();
  const { answers, arrived } = open({ userId: 'u2' });
  last.server.delay = 60_000;
  for (const { answers: own } of [last, { answers }]) {
    own.keep(answer(1, 10));
    void own.sendAll();
  }
  await pass(50);
  expect([last.arrived, arrived]).toEqual([['1:10'], ['1:10']]);
});

describe('of a question whose request was given up, the newest answer goes once more', () => {
  const settle = ({ answers }: ReturnType<typeof open>) => answers.settle();
  const leave = ({ close }: ReturnType<typeof open>) => close();

  test.each([
    ['before the test is handed in, if it landed last', settle, 10, ['1:11']],
    ['before the test is handed in, if it may yet land', settle, 11, ['1:11']],
    ['when the test is left', leave, 10, ['1:11']],
    ['but not over that of another device', settle, 12, []],
  ])('%s', async (_case, end, has, sent) => {
    const world = open();
    const { answers, arrived, server } = world;
    server.troubles = [TIMEOUT_ERROR];
    for (const given of [answer(1, 10), answer(1, 11)]) {
      answers.keep(given);
      void answers.sendAll();
      await pass();
    }
    expect(arrived).toEqual(['1:10', '1:11']);
    // Set by hand, as the server stores nothing from a request that timed out. 10 is the older
    // answer landing late, 11 the newest still in place, and 12 matches neither, so it must have
    // come from elsewhere and is left alone.
    server.has['1'] = [has];
    void end(world);
    await pass(1_000);
    expect(arrived.slice(2)).toEqual(sent);
  });
});

test('who has been away since "BỎ QUA" may have answered that question elsewhere', async () => {
  const { answers, arrived, server } = open();
  server.delay = 60_000;
  answers.keep(answer(1, 10));
  void answers.sendAll();
  // This answer is sent without being kept, so it can't be recognised as replaced. Instead send
  // compares how often the pupil has gone away, before and at its turn: 0 and then 1 here, so it
  // rejects.
  const passedBy = expect(answers.send({ ...answer(2, 20), isSkip: true })).rejects.toThrow();
  answers.trustServer();
  await pass(61_000);
  await passedBy;
  expect(arrived).toEqual(['1:10']);
});

test('after an outage nothing is filed in an attempt that another device has begun anew', async () => {
  const { answers, arrived, server } = open();
  server.troubles = [NETWORK_ERROR];
  answers.keep(answer(1, 10));
  void answers.sendAll();
  await pass();
  // 900 seconds are well beyond the 60 within which two ends count as the same. The failure has
  // put the attempt in doubt, so the next send asks, learns the new end and forgets 1:10 before
  // its retry is due.
  server.endTime += 900;
  const passedBy = answers.send({ ...answer(2, 20), isSkip: true });
  await expect(passedBy).rejects.toThrow();
  await pass(30_000);
  expect(arrived).toEqual(['1:10']);
});

test.each([503, 429, 401, 400])(
  'an answer refused with %d is tried until it arrives',
  async status => {
    const { answers, arrived, server } = open();
    server.troubles = Array(4).fill(`Error with status ${status}`);
    answers.keep(answer(1, 10));
    void answers.sendAll();
    // Tries go out at 0, 10, 20 and 30 seconds and use up the four troubles. The fifth, at 40,
    // arrives. Even a 400 doesn't end them while the test is open.
    await pass(35_000);
    expect(answers.isUnsent(1)).toBe(true);
    await pass(10_000);
    expect(arrived).toHaveLength(5);
    expect(answers.isUnsent(1)).toBe(false);
  },
);

describe.each([503, NETWORK_ERROR, 400])('while each answer fails with %s', trouble => {
  const fail = async () => {
    const world = open();
    const reason = typeof trouble === 'number' ? `Error with status ${trouble}` : trouble;
    world.server.troubles = Array(99).fill(reason);
    for (const step of [1, 2, 3, 4]) world.answers.keep(answer(step, step));
    void world.answers.sendAll();
    await pass(5_000);
    // The first round tries each answer once, whatever happens to the one before. Emptying the log
    // here lets the tests below count only what follows.
    expect(world.arrived.splice(0)).toEqual(['1:1', '2:2', '3:3', '4:4']);
    return world;
  };

  test('one is tried every ten seconds, in turn, and the others once it has arrived', async () => {
    const { arrived, server } = await fail();
    await pass(50_000);
    expect(arrived.splice(0)).toEqual(['1:1', '2:2', '3:3', '4:4', '1:1']);
    server.troubles = [];
    await pass(10_000);
    // An answer that fails moves to the end of the line. After the try of 1:1 at 50 seconds the
    // line is 2, 3, 4, 1, and the success of 2:2 at 60 lets the rest follow at once.
    expect(arrived).toEqual(['2:2', '3:3', '4:4', '1:1']);
  });

  test('whoever goes on or leaves sends what is new, and no more than one of the others', async () => {
    const { answers, arrived, server, close } = await fail();
    answers.keep(answer(5, 5));
    void answers.sendAll();
    await pass(100);
    // Step 5 has not been tried yet, so it goes out along with the first of the failed ones. Both
    // fail and line up behind 2, 3 and 4, which is why closing the player tries 2:2.
    expect(arrived.splice(0)).toEqual(['1:1', '5:5']);
    close();
    await pass(100);
    expect(arrived.splice(0)).toEqual(['2:2']);
    server.troubles = [];
    void answers.sendAll();
    await pass(100);
    expect(arrived).toEqual(['3:3', '4:4', '1:1', '5:5', '2:2']);
  });
});

describe('once the server takes answers again', () => {
  const recover = async () => {
    const world = open();
    world.server.troubles = Array(6).fill('Error with status 503');
    for (const step of [1, 2, 3, 4]) world.answers.keep(answer(step, step));
    void world.answers.sendAll();
    await pass(25_000);
    expect(world.arrived.splice(0)).toEqual(['1:1', '2:2', '3:3', '4:4', '1:1', '2:2']);
    world.server.delay = 100;
    return world;
  };

  test('none follows that was changed meanwhile', async () => {
    const { answers, arrived } = await recover();
    await pass(5_050);
    // 3:3 is on its way since second 30, and the list of those to follow was copied before it set
    // out, with 2:2 in it. Each is therefore looked up again before it is sent, and 2:2 is passed
    // over.
    answers.keep(answer(2, 20));
    void answers.sendAll();
    await pass(5_000);
    expect(arrived.sort()).toEqual(['1:1', '2:20', '3:3', '4:4']);
  });

  test('handing in sends none twice', async () => {
    const { answers, arrived } = await recover();
    // The first arrival starts the others off while settle walks through the same answers. Nothing
    // doubles, because send returns the request already under way and settled answers drop out of
    // the set being walked.
    void answers.settle();
    await pass(5_000);
    expect(arrived.sort()).toEqual(['1:1', '2:2', '3:3', '4:4']);
  });
});

test('one that the server never takes holds up none of the others', async () => {
  const { answers, arrived, server } = open();
  server.troubles = Array(4).fill('Error with status 503');
  for (const step of [1, 2, 3, 4]) answers.keep(answer(step, step));
  void answers.sendAll();
  await pass(5_000);
  // At 10 seconds 1:1 is refused, which ends that turn and puts it last. At 20 seconds 2:2
  // arrives, so the turn goes on through 3:3 and 4:4 to 1:1, refused once more.
  server.troubles = ['Error with status 400', '', '', '', 'Error with status 400'];
  await pass(20_000);
  expect(arrived.slice(4)).toEqual(['1:1', '2:2', '3:3', '4:4', '1:1']);
});

// Up to three rounds, two seconds apart. With two troubles, the arrival of 2:20 at once draws a
// second try of 1:10, which fails, and the next round brings it in. A dead line ends each round at
// its first answer, and a 400 leaves no reason for another round.
test.each([
  [
    'a server in trouble gets time',
    'Error with status 503',
    2,
    ['1:10', '2:20', '1:10', '1:10'],
    [],
  ],
  [
    'one that is busy with a good status too',
    new Refusal('Hệ thống đang bận'),
    2,
    ['1:10', '2:20', '1:10', '1:10'],
    [],
  ],
  [
    'one that stays so is told',
    'Error with status 503',
    9,
    ['1:10', '2:20', '1:10', '2:20', '1:10', '2:20'],
    [1, 2],
  ],
  ['so is a dead line, by its first answer', NETWORK_ERROR, 9, ['1:10', '1:10', '1:10'], [1, 2]],
  ['and a refusal, at once', 'Error with status 400', 9, ['1:10', '2:20'], [1, 2]],
])('before a test is handed in, %s', async (_case, trouble, times, tried, missing) => {
  const { answers, arrived, server } = open();
  // The second answer would arrive, if the trouble left it a chance.
  server.troubles = times > 2 ? Array(times).fill(trouble) : [trouble, '', trouble];
  answers.keep(answer(1, 10));
  answers.keep(answer(2, 20));
  const settled = answers.settle();
  await pass(6_000);
  expect(await settled).toEqual(missing);
  expect(arrived).toEqual(tried);
  server.troubles = [];
});

test('nobody looks at a spinner until a dead line has told so', async () => {
  const { answers, server } = open();
  server.delay = 70_000;
  answers.keep(answer(1, 10));
  const settled = answers.settle();
  await pass(21_000);
  expect(await settled).toEqual([1]);
  // settle gave up after its 20 seconds, but the request is still under way and holds the pupil's
  // queue until second 70. It has to end before the next test can send.
  await pass(60_000);
});

describe('after the app was killed', () => {
  // Keeps the answers without sending them and drops the world without closing it, so that only
  // the record on the device remains. The wait lets its writes finish.
  const kill = async (given: TestAnswerBody[]) => {
    const before = open();
    before.server.troubles = Array(99).fill(NETWORK_ERROR);
    for (const body of given) before.answers.keep(body);
    await pass();
    return before.server.endTime;
  };

  test('its pupil finds the unsent answers, and they are sent', async () => {
    const endTime = await kill([answer(1, 10), answer(1, 11), answer(2, 20)]);
    expect(await testsWithUnsentAnswers('u1')).toContain(String(testId));
    expect(await testsWithUnsentAnswers('u2')).toEqual([]);
    const { answers, arrived, server } = start({ endTime });
    await answers.restored;
    expect(answers.of({ stepId: 1 })).toEqual(answer(1, 11));
    server.troubles = [NETWORK_ERROR];
    void answers.sendAll();
    await pass(5_000);
    // Restored answers count as failed ones, so only the first goes out and 2:20 has to wait for
    // the next turn. 1:10 is gone, as the record holds one answer for each step.
    expect(arrived.splice(0)).toEqual(['1:11']);
    await pass(10_000);
    expect(arrived).toEqual(['2:20', '1:11']);
    expect(await testsWithUnsentAnswers('u1')).not.toContain(String(testId));
  });

  test('nothing of it reaches a test that was begun anew', async () => {
    const endTime = await kill([answer(1, 10)]);
    const { answers, arrived } = start({ endTime: endTime + 900 });
    await answers.restored;
    expect(answers.of({ stepId: 1, endTimeByTest: endTime + 900 })).toBeUndefined();
    void answers.sendAll();
    await pass(1_000);
    expect(arrived).toEqual([]);
    expect(await testsWithUnsentAnswers('u1')).not.toContain(String(testId));
  });

  test.each([
    ['200', new Refusal()],
    ['400', 'Error with status 400'],
  ])(
    'nor does it once a server that refused it with status %s takes answers',
    async (_, refusal) => {
      const endTime = await kill([answer(1, 10)]);
      const { answers, arrived, server } = start({ endTime: endTime + 900 });
      await answers.restored;
      // With the question refused too, the new end stays unknown and 1:10 is posted on the old
      // one. That refusal puts the attempt in doubt again, and ten seconds later the question
      // tells the new end, so the answer is forgotten.
      server.silences = [refusal];
      server.troubles = [refusal];
      void answers.sendAll();
      await pass(30_000);
      expect([arrived, server.has]).toEqual([['1:10'], {}]);
    },
  );

  test('what a closed test refuses is given up once its time is out, what finds no line is not', async () => {
    const endTime = await kill([answer(1, 10)]);
    await pass(61_000);
    const { answers, server } = start({ endTime });
    await answers.restored;
    // The time is out and no player is open, so nothing is retried by itself and each sendAll
    // makes one try. The dead line leaves the answer in the record, while the 400 removes it.
    server.troubles = [NETWORK_ERROR, 'Error with status 400'];
    void answers.sendAll();
    await pass(100);
    expect(await testsWithUnsentAnswers('u1')).toContain(String(testId));
    void answers.sendAll();
    await pass(100);
    expect(await testsWithUnsentAnswers('u1')).not.toContain(String(testId));
  });
});
