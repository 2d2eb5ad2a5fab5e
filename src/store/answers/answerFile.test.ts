import { presign } from '../../../stand-in/storage/routes.ts';
import { withStandIn } from '../testing/standIn';
import { readAnswerFile, writeInTurn } from './answerFile';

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
  // Reading needs no signature, so the query goes. `queueOf` cuts at the same place.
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
  // A list may also come wrapped in an object, as `data`.
  put({ logId: 'l1', data: one });
  expect(await readAnswerFile(read)).toEqual({ state: 'list', answers: one });

  for (const fault of [{ status: 500 }, { drop: 'request' }, { malformed: true }] as const) {
    world.server.faults.add({ path: PATH, ...fault, count: 1 });
    expect(await readAnswerFile(read)).toMatchObject({ state: 'failed' });
  }
});

test('a write that timed out is not repeated once a newer list has come', async () => {
  world.server.faults.add({ path: PATH, delay: 2_000, count: 1 });
  const first = writeInTurn(write, one, { timeout: 100, tries: 3 });
  // The try ends after 100 ms and a pause of 3 s follows. At 200 ms the newer list falls into that
  // pause and ends it.
  await new Promise(resolve => setTimeout(resolve, 200));
  const second = writeInTurn(write, two, { tries: 3 });

  expect((await first).status).toBe(200);
  expect((await second).status).toBe(200);
  expect(puts()).toEqual([one, two]);
  expect(stored()).toEqual(two);
});

test('one write runs at a time, and of those that wait only the newest goes on', async () => {
  world.server.faults.add({ path: PATH, delay: 100, count: 1 });
  const replies = [one, two, three].map(list => writeInTurn(write, list));
  expect((await Promise.all(replies)).map(({ status }) => status)).toEqual([200, 200, 200]);
  // `one` is already under way. `three` takes over the caller of `two`, so two PUTs answer three
  // callers.
  expect(puts()).toEqual([one, three]);
});

test('a refusal comes back at once, a lost connection after every try', async () => {
  // A 403 is a reply and no error, so the tries aren't used up.
  expect((await writeInTurn(`${read}?expires=1&signature=x`, one, { tries: 3 })).status).toBe(403);
  expect(puts()).toHaveLength(1);

  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const down = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('down'));
  try {
    // Attached before the clock moves, so that the rejection finds a handler.
    const outcome = expect(writeInTurn(write, one, { tries: 3 })).rejects.toThrow(
      'Network request failed',
    );
    // Tries start at 0, 3,000 and 6,000 ms: one millisecond earlier there are only two.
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
