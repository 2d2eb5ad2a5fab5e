import { NETWORK_ERROR } from '../http/transports';
import type { TestAnswerBody, TestAnswerReply } from '../test-playing/types';
import { createAnswers, leaveBehind, leftBehind } from './unsent';

const answer = (stepId: number, option: number): TestAnswerBody => ({
  stepId,
  dataOptionId: [option],
  dataOptionText: [null],
  isSkip: false,
});

/** A server that takes one answer at a time, and does with it what the test says. */
const start = () => {
  const arrived: string[] = [];
  const open: { accept: () => void; refuse: (reason: string) => void }[] = [];
  const answers = createAnswers(
    body =>
      new Promise<TestAnswerReply>((resolve, reject) => {
        arrived.push(`${body.stepId}:${body.dataOptionId}`);
        open.push({ accept: () => resolve({ stepid: 9 }), refuse: reject });
      }),
  );
  const settled = () => new Promise(resolve => setTimeout(resolve));
  const next = async (reason?: string) => {
    await settled();
    const [waiting] = open.splice(0, 1);
    if (reason) waiting?.refuse(reason);
    else waiting?.accept();
    await settled();
  };
  return { answers, arrived, next, settled };
};

test('answers go out one after another, each once', async () => {
  const { answers, arrived, next, settled } = start();
  answers.keep(answer(1, 10));
  const pressed = answers.send(answers.of(1) as TestAnswerBody);
  answers.keep(answer(2, 20));
  answers.sendAll();
  await settled();
  expect(arrived).toEqual(['1:10']);
  await next();
  await expect(pressed).resolves.toEqual({ stepid: 9 });
  expect(arrived).toEqual(['1:10', '2:20']);
  await next();
  expect([answers.isUnsent(1), answers.isUnsent(2)]).toEqual([false, false]);
  expect(answers.of('1')).toEqual(answer(1, 10));
});

test('what is changed while it is on its way is sent again', async () => {
  const { answers, arrived, next } = start();
  answers.keep(answer(1, 10));
  answers.sendAll();
  answers.keep(answer(1, 11));
  await next();
  expect(answers.isUnsent(1)).toBe(true);
  const done = answers.settle();
  await next();
  await done;
  expect(arrived).toEqual(['1:10', '1:11']);
});

test('a test waits for the connection, but not for ever for an answer that is refused', async () => {
  const { answers, arrived, next } = start();
  answers.keep(answer(1, 10));
  const offline = answers.settle();
  const reason = expect(offline).rejects.toBe(NETWORK_ERROR);
  await next(NETWORK_ERROR);
  await reason;
  expect(answers.isUnsent(1)).toBe(true);

  const refused = answers.settle();
  for (let tries = 0; tries < 3; tries += 1) await next('Error with status 400');
  await refused;
  expect(arrived).toHaveLength(4);
});

test.each(['Error with status 503', 'Error with status 401', 'Unexpected token <'])(
  '"%s" refuses nothing for good, and the other answers are tried too',
  async trouble => {
    const { answers, arrived, next } = start();
    answers.keep(answer(1, 10));
    answers.keep(answer(2, 20));
    const held = expect(answers.settle()).rejects.toBe(trouble);
    for (let tries = 0; tries < 3; tries += 1) await next(trouble);
    await next();
    await held;
    expect(arrived).toEqual(['1:10', '1:10', '1:10', '2:20']);
    expect(answers.isUnsent(1)).toBe(true);
  },
);

test('two tests share the way to the server: neither pushes out an answer of the other', async () => {
  const [left, opened] = [start(), start()];
  left.answers.keep(answer(1, 10));
  left.answers.sendAll();
  opened.answers.keep(answer(5, 50));
  opened.answers.sendAll();
  await opened.settled();
  expect([left.arrived, opened.arrived]).toEqual([['1:10'], []]);
  await left.next();
  expect(opened.arrived).toEqual(['5:50']);
  await opened.next();
});

test('what could not arrive when the pupil left is tried again, and is there on return', async () => {
  const { answers, arrived, next } = start();
  answers.keep(answer(1, 10));
  answers.endTime = Date.now() / 1000 + 60;
  const done = leaveBehind('a', answers, 10);
  await next(NETWORK_ERROR);
  expect(leftBehind('a')).toBe(answers);
  await new Promise(resolve => setTimeout(resolve, 20));
  await next();
  await done;
  expect(arrived).toEqual(['1:10', '1:10']);
  expect(leftBehind('a')).toBeUndefined();
});

test('nothing of a test that has ended reaches the next attempt', async () => {
  const { answers, next } = start();
  answers.keep(answer(1, 10));
  answers.endTime = Date.now() / 1000 - 1;
  const done = leaveBehind('a', answers, 10);
  await next(NETWORK_ERROR);
  await done;
  expect(leftBehind('a')).toBeUndefined();
});
