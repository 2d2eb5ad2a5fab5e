import { presign } from '../../../stand-in/storage/routes.ts';
import { withStandIn } from '../testing/standIn';
import { readAnswerFile, writeAnswerFile } from './answerFile';

const world = withStandIn();
const PATH = '/storage/answers/*';

let place = 0;
let key: string;
let write: string;
let read: string;
beforeEach(() => {
  place += 1;
  key = `answers/${place}.json`;
  write = presign(world.server.url, key);
  read = write.split('?')[0] ?? '';
});

const stored = () => JSON.parse(world.server.db.files.get(key)?.bytes.toString() ?? 'null');
const put = (document: unknown) =>
  world.server.db.files.set(key, {
    bytes: Buffer.from(JSON.stringify(document)),
    type: 'application/json',
  });
const puts = () => world.server.log.to(key, 'PUT').map(({ body }) => body);

const one = [{ id: 's1', optionId: [0] }];
const two = [...one, { id: 's2', optionId: [1] }];
const three = [...two, { id: 's3', optionId: [2] }];

test('a file is a list, missing, or could not be read', async () => {
  expect(await readAnswerFile(read)).toEqual({ state: 'missing', answers: [] });
  put(two);
  expect(await readAnswerFile(read)).toEqual({ state: 'list', answers: two });
  put({ logId: 'l1', data: one });
  expect(await readAnswerFile(read)).toEqual({ state: 'list', answers: one });

  for (const fault of [{ status: 500 }, { drop: 'request' }, { malformed: true }] as const) {
    world.server.faults.add({ path: PATH, ...fault, count: 1 });
    expect(await readAnswerFile(read)).toMatchObject({ state: 'failed' });
  }
});

test('a write that timed out is not repeated once a newer list has come', async () => {
  world.server.faults.add({ path: PATH, delay: 2_000, count: 1 });
  const first = writeAnswerFile(write, one, { timeout: 100, tries: 3 });
  await new Promise(resolve => setTimeout(resolve, 200));
  const second = writeAnswerFile(write, two, { tries: 3 });

  expect((await first).status).toBe(200);
  expect((await second).status).toBe(200);
  expect(puts()).toEqual([one, two]);
  expect(stored()).toEqual(two);
});

test('one write runs at a time, and of those that wait only the newest goes on', async () => {
  world.server.faults.add({ path: PATH, delay: 100, count: 1 });
  const replies = [one, two, three].map(list => writeAnswerFile(write, list));
  expect((await Promise.all(replies)).map(({ status }) => status)).toEqual([200, 200, 200]);
  expect(puts()).toEqual([one, three]);
});

test('who comes back while the last answers are on their way finds them', async () => {
  put(one);
  world.server.faults.add({ path: PATH, method: 'PUT', delay: 100, count: 1 });
  const leaving = writeAnswerFile(write, two);
  expect(await readAnswerFile(read, write)).toEqual({ state: 'list', answers: two });
  await leaving;
  const modified = expect.any(Number);
  expect(await readAnswerFile(read, write)).toEqual({ state: 'list', answers: two, modified });
});

test('answers that could not be read survive the next one', async () => {
  put(two);
  world.server.faults.add({ path: PATH, method: 'GET', status: 500, count: 1 });
  expect((await readAnswerFile(read, write)).state).toBe('failed');

  const changed = [{ id: 's1', optionId: [3] }];
  await writeAnswerFile(write, changed);
  expect(stored()).toEqual([...changed, two[1]]);
  await writeAnswerFile(write, [...changed, { id: 's3', optionId: [0] }]);
  expect(stored().map(({ id }: { id: string }) => id)).toEqual(['s1', 's3', 's2']);
  await writeAnswerFile(write, [...changed, { id: 's2', optionId: [0] }]);
  await writeAnswerFile(write, changed);
  expect(stored()).toEqual(changed);
});

test('answers that are still being read survive the next one', async () => {
  put(two);
  world.server.faults.add({ path: PATH, method: 'GET', delay: 200, count: 1 });
  const reading = readAnswerFile(read, write);
  await writeAnswerFile(write, [{ id: 's3' }]);
  expect(stored()).toEqual([{ id: 's3' }, ...two]);
  await reading;
});

test('nothing is written while the stored answers stay unreadable', async () => {
  put(two);
  world.server.faults.add({ path: PATH, method: 'GET', status: 500 });
  await readAnswerFile(read, write);
  await expect(writeAnswerFile(write, one)).rejects.toThrow('Error with status 500');
  expect(stored()).toEqual(two);
});

test.each([
  [
    'exams keep the later answer of a step',
    [{ stepId: 1, timeUpdate: 20, dataOptionText: ['file'] }],
    { logId: 'l1', data: [{ stepId: 1, timeUpdate: 10, dataOptionText: ['device'] }] },
    { logId: 'l1', data: [{ stepId: 1, timeUpdate: 20, dataOptionText: ['file'] }] },
  ],
  [
    'a text cleared later stays cleared',
    [{ stepId: 1, timeUpdate: 10, dataOptionText: ['file'] }],
    [{ stepId: 1, timeUpdate: 20, dataOptionText: [''] }],
    [{ stepId: 1, timeUpdate: 20, dataOptionText: [''] }],
  ],
  [
    'IELTS lists name every step, answered or not',
    [{ stepId: 'a', dataOptionText: ['cat', '', 'sun'] }],
    [
      { stepId: 'a', dataOptionText: ['', 'dog', 'moon'] },
      { stepId: 'b', dataOptionText: [''] },
    ],
    [
      { stepId: 'a', dataOptionText: ['cat', 'dog', 'moon'] },
      { stepId: 'b', dataOptionText: [''] },
    ],
  ],
])('%s', async (_case, before, given, after) => {
  put(before);
  world.server.faults.add({ path: PATH, method: 'GET', status: 503, count: 1 });
  await readAnswerFile(read, write);
  await writeAnswerFile(write, given);
  expect(stored()).toEqual(after);
});

test('a refusal comes back at once, a lost connection after every try', async () => {
  expect((await writeAnswerFile(`${read}?expires=1&signature=x`, one, { tries: 3 })).status).toBe(
    403,
  );
  expect(puts()).toHaveLength(1);

  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const down = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('down'));
  try {
    const outcome = expect(writeAnswerFile(write, one, { tries: 3 })).rejects.toThrow(
      'Network request failed',
    );
    await jest.advanceTimersByTimeAsync(5_999);
    expect(down).toHaveBeenCalledTimes(2);
    await jest.advanceTimersByTimeAsync(1);
    await outcome;
    expect(down).toHaveBeenCalledTimes(3);
  } finally {
    down.mockRestore();
    jest.useRealTimers();
  }
});
