/*
 * Plays out what happens to a pupil's answers when requests get lost, apps restart, devices share
 * an attempt or clocks disagree, and checks what the file and the device hold in the end. A
 * `phone` keeps its records outside the app: calling `start` on it again is a restart, while a new
 * `phone()` is another device. `addresses` signs for the current `key`, so options must be made
 * after the key is set. Faults on the server choose which reads and writes fail, those without a
 * count until they are cleared. Most scenarios end with `settle`, after which the file must hold
 * the answers that count.
 */
import { presign } from '../../../stand-in/storage/routes.ts';
import { withFastClock } from '../testing/fastClock';
import { withStandIn } from '../testing/standIn';
import type { KeeperOptions } from './answerKeeper';
import { answersOf, type StoredAnswer } from './merge';

const world = withStandIn();

interface Answer extends StoredAnswer {
  optionId?: number[];
  optionText?: string[];
  imageAnswer?: string[];
  dataOptionText?: string[];
}

let key = '';
let count = 0;
beforeEach(() => {
  count += 1;
  key = `attempts/${count}.json`;
});
/**
 * With `now` at 0 the write address has long run out. The read address carries no signature and
 * goes on working.
 */
const addresses = (now?: number) => {
  const write = presign(world.server.url, key, now);
  return { read: write.split('?')[0] ?? '', write };
};

/** A phone: what it stores outlasts the app, which can be started anew. */
const phone = () => {
  // `failures` is the number of reads of the device's store that are still to fail, `pause` the
  // milliseconds a write to it takes.
  const device = { records: new Map<string, string>(), start, failures: 0, pause: 0 };
  const { records } = device;
  function start() {
    let app: typeof import('./answerKeeper') | undefined;
    const { fetch } = globalThis;
    // Loads the keeper's module anew, so that what it holds in memory is gone as after the end of
    // an app. Only `records` links one start to the next.
    jest.isolateModules(() => {
      // React Native itself takes a second to load, and its timers would outlive each phone.
      jest.doMock('@/shared/constants/const', () => ({ REQUEST_TIME_OUT: 60_000 }));
      jest.doMock('@/platform/crash-reporting', () => ({ recordError: jest.fn() }));
      jest.doMock('@/platform/key-value-store', () => ({
        keyValueStore: {
          getItem: async (name: string) => {
            // Counts down before it looks: with 1, the first read gets to 0 and throws, the second
            // gets to -1 and succeeds.
            device.failures -= 1;
            if (device.failures >= 0) throw new Error('Database is locked');
            return records.get(name) ?? null;
          },
          setItem: async (name: string, text: string) => {
            // The record changes only after the pause, so that a test can act while a write to the
            // device is still under way.
            if (device.pause) await new Promise(resolve => setTimeout(resolve, device.pause));
            records.set(name, text);
          },
          removeItem: async (name: string) => void records.delete(name),
        },
      }));
      app = require('./answerKeeper');
    });
    // Expo puts its own in place whenever it is loaded.
    globalThis.fetch = fetch;
    if (!app) throw new Error('No app');
    return app.createAnswerKeeper;
  }
  return device;
};

/**
 * What sets one player apart: its options, the way its list is laid out in the file (the bare list
 * if there is no `form`), and the shape of an entry.
 */
interface Kind {
  options?: Partial<KeeperOptions<Answer>>;
  form?: (answers: Answer[]) => { data: Answer[] } | Answer[];
  answer: (step: number, text: string) => Answer;
}

/** What the players keep: their entries and files differ. */
const kinds: Record<string, Kind> = {
  homework: {
    options: { times: 'changes' },
    answer: (id, text) => ({ id, optionText: [text] }),
  },
  'PDF sheet': { answer: (id, text) => ({ id: String(id), optionText: [text] }) },
  'school exam': {
    options: { times: 'all' },
    // The list is wrapped together with other fields, and has to be found again under `data` when
    // the file is read.
    form: data => ({ data, logId: 'l1', testId: 't1' }),
    answer: (stepId, text) => ({ stepId, dataOptionText: [text] }),
  },
  IELTS: {
    // Such a file has its four steps from the first write on. A step without an answer stands
    // there with an empty text, so presence in the file doesn't mean that the pupil answered.
    form: answers =>
      ['1', '2', '3', '4'].map(
        step =>
          answers.find(({ stepId }) => stepId === step) ?? { stepId: step, dataOptionText: [''] },
      ),
    answer: (step, text) => ({ stepId: String(step), dataOptionText: [text] }),
  },
};

/**
 * Brings files and lists of different shapes to one form, question to text: an entry with `stepId`
 * 'a' and the texts 'cat' and 'dog' becomes `{ a: 'cat|dog' }`. Number and text ids give the same
 * key, and a `stepId` goes before an `id`.
 */
const textsOf = (document: unknown) =>
  Object.fromEntries(
    (answersOf(document) ?? []).map(({ id, stepId, ...rest }) => {
      const { optionText, dataOptionText } = rest as Answer;
      return [String(stepId ?? id), (optionText ?? dataOptionText)?.join('|')];
    }),
  );
/**
 * A file that doesn't exist counts as an empty list here, so a comparison with `{}` can't tell the
 * two apart.
 */
const stored = () => textsOf(JSON.parse(world.server.db.files.get(key)?.bytes.toString() ?? '[]'));

/**
 * Matches the file of whichever test runs. A fault without a `method` hits reads and writes alike.
 */
const path = '/storage/attempts/*';

describe.each(Object.entries(kinds))('%s', (_kind, { options, form, answer }) => {
  // `file` is spread last, so that a test can replace the fresh addresses by expired ones or add
  // `renew`.
  const optionsOf = (file = {}, userId = 'p1'): KeeperOptions<Answer> => ({
    ...options,
    userId,
    attempt: 'l1',
    file: { ...addresses(), form, ...file },
  });
  type Keeper = ReturnType<ReturnType<ReturnType<typeof phone>['start']>>;

  /** Answers, and checks that what is called stored is. */
  const give = async (keeper: Keeper, step: number, text: string) => {
    // `put` doesn't reject: it resolves to an Error when the answer may not have been stored. The
    // reverse isn't checked, because after a lost reply the file may well have it.
    const trouble = await keeper.put(answer(step, text));
    if (!trouble) expect(stored()[step]).toBe(text);
    return trouble;
  };
  const open = async (on = phone(), settings = optionsOf()) => {
    const keeper = on.start()<Answer>(settings);
    await keeper.open();
    return keeper;
  };
  // Where the scenarios below must end up. Texts such as 'cũ' and 'sai' are older answers to the
  // same questions, and must be gone by then.
  const all = { 1: 'một', 2: 'hai', 3: 'ba', 4: 'bốn' };

  test.each([
    ['lost request', { method: 'PUT', drop: 'request' }],
    ['lost reply', { method: 'PUT', drop: 'reply' }],
    ['500', { method: 'PUT', status: 500 }],
    ['403', { method: 'PUT', status: 403 }],
    ['unreadable file', { method: 'GET', malformed: true }],
    ['unreachable file', { method: 'GET', status: 503 }],
  ] as const)('%s', async (_name, fault) => {
    const keeper = await open();
    await give(keeper, 1, 'một');
    await give(keeper, 2, 'cũ');
    // Hits one request only. In the rows with GET no write is disturbed, and the answer still has
    // to be reported as not stored: `put` looks at the file, and without that look it must not
    // replace it.
    world.server.faults.add({ path, ...fault, count: 1 });
    expect(await give(keeper, 2, 'hai')).toBeInstanceOf(Error);
    world.server.faults.add({ path, ...fault, count: 1 });
    expect(await give(keeper, 3, 'sai')).toBeInstanceOf(Error);
    expect(await give(keeper, 3, 'ba')).toBeUndefined();
    expect(await give(keeper, 4, 'bốn')).toBeUndefined();

    // Has no count, so `settle` can't get through however often it asks. It must reject then, or
    // the pupil would hand in a file that lacks answers.
    world.server.faults.add({ path, status: 500 });
    await expect(keeper.settle()).rejects.toThrow('500');
    world.server.faults.clear();
    await keeper.settle();
    expect(stored()).toEqual(all);
    expect(textsOf(keeper.answers())).toEqual(all);
  });

  test.each([
    ['seen at once', 0, false],
    ['seen minutes later', 150_000, false],
    ['seen after a restart', 150_000, true],
  ])('a list that arrives after its time-out, in place of the newer one: %s', async (...row) => {
    const [, pause, isEnded] = row;
    const device = phone();
    const keeper = await open(device);
    await give(keeper, 1, 'một');
    await give(keeper, 3, 'cũ');
    const { fetch } = globalThis;
    let arriveLate = async () => {};
    // Holds the PUT back instead of sending it, and reports it as failed. The `signal` is left
    // out, so that giving up can't cancel the request when it is sent later.
    globalThis.fetch = async (address, { signal, ...request } = {}) => {
      if (request.method !== 'PUT') return fetch(address, request);
      arriveLate = async () => void (await fetch(address, request));
      throw new Error('Too late');
    };
    expect(await give(keeper, 2, 'cũ')).toBeInstanceOf(Error);
    globalThis.fetch = fetch;
    await give(keeper, 2, 'hai');
    await give(keeper, 3, 'ba');
    await give(keeper, 4, 'bốn');
    // The old list now replaces the whole file: 2 and 3 are 'cũ' again, and the answer to 4 is
    // gone. The next line makes sure of that, else the test would prove nothing.
    await arriveLate();
    expect(stored()).toMatchObject({ 2: 'cũ', 3: 'cũ' });
    // Only the clock's reading jumps, by 150 seconds in two of the rows; nobody waits. The keeper
    // must still look at the file again, however long ago its last write succeeded.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + pause);
    // After a restart only the device's record can tell which answers were newer than the late
    // list.
    await (isEnded ? await open(device) : keeper).settle();
    now.mockRestore();
    expect(stored()).toEqual(all);
  });

  test('an address that has run out', async () => {
    const renew = jest.fn(async () => addresses());
    const keeper = await open(phone(), optionsOf({ ...addresses(0), renew }));
    for (const [step, text] of Object.entries(all)) {
      expect(await give(keeper, Number(step), text)).toBeUndefined();
    }
    expect(stored()).toEqual(all);
    // One new address serves for the later answers too, instead of one request for each.
    expect(renew).toHaveBeenCalledTimes(1);
  });

  test('a file that could not be read at first', async () => {
    const one = await open();
    await give(one, 1, 'cũ');
    await give(one, 2, 'hai');
    // One failure is for `open`, the other for the first `put`.
    world.server.faults.add({ path, method: 'GET', status: 500, count: 2 });
    const device = phone();
    const keeper = device.start()<Answer>(optionsOf());
    expect(await keeper.open()).toMatchObject({ state: 'failed', answers: [] });
    expect(await give(keeper, 1, 'một')).toBeInstanceOf(Error);
    // Written blindly, the new list would have held question 1 alone, and 'hai' would be lost.
    expect(stored()).toMatchObject({ 1: 'cũ', 2: 'hai' });
    await give(keeper, 3, 'ba');
    await give(keeper, 4, 'bốn');
    // The look that succeeds brings 'hai' from the file, while the waiting 'một' replaces the 'cũ'
    // there.
    expect(stored()).toEqual(all);
    expect(textsOf(keeper.answers())).toEqual(all);
  });

  test('two devices in turn, with and without a look at the file', async () => {
    // Both open before there is an answer, so neither knows what the other writes until it looks
    // at the file again.
    const [one, two] = [await open(), await open()];
    await give(one, 1, 'cũ');
    await give(two, 2, 'hai');
    await give(one, 3, 'ba');
    await two.refresh();
    await give(two, 1, 'một');
    // `one` still remembers its own 'cũ' for question 1. That is no change of its own since the
    // last write, so 'một' from the other device must stay.
    await give(one, 4, 'bốn');
    for (const keeper of [one, two]) {
      await keeper.settle();
      expect(textsOf(keeper.answers())).toEqual(all);
    }
    expect(stored()).toEqual(all);
  });

  test('a restart without a connection, and another device in the meantime', async () => {
    const device = phone();
    const first = await open(device);
    await give(first, 1, 'cũ');
    await give(first, 2, 'hai');
    world.server.faults.add({ path, drop: 'request' });
    expect(await give(first, 1, 'một')).toBeInstanceOf(Error);
    expect(await give(first, 3, 'ba')).toBeInstanceOf(Error);
    const offline = device.start()<Answer>(optionsOf());
    expect(await offline.open()).toMatchObject({ state: 'failed' });
    // The file can't be reached, so these answers come from the device's record.
    expect(textsOf(offline.answers())).toMatchObject({ 1: 'một', 3: 'ba' });

    world.server.faults.clear();
    // It writes the old answer along with its own, later than the newer one was given.
    await give(await open(), 4, 'bốn');
    const file = world.server.db.files.get(key);
    // Makes the file an hour newer than the phone's 'một'. Its time alone must not decide: the
    // 'cũ' in it is what this phone had stored itself, so only the phone has changed question 1
    // since.
    if (file) file.modified = Date.now() + 3_600_000;
    const again = await open(device);
    expect(textsOf(again.answers())).toEqual(all);
    await again.settle();
    expect(stored()).toEqual(all);
  });

  test('what another device has answered since stays, also after a restart', async () => {
    const device = phone();
    const keeper = await open(device);
    await give(keeper, 1, 'cũ');
    await give(await open(), 1, 'một');
    // From here on the keeper knows 'một', and its following lists carry it along as the other
    // device's answer.
    await keeper.refresh();
    // The first list is given up, and holds the newer answer too.
    world.server.faults.add({ path, method: 'PUT', drop: 'request', count: 1 });
    await give(keeper, 2, 'hai');
    await give(keeper, 3, 'ba');
    // Starts from the first app's record, which must not bring back the 'cũ' that was once given
    // on this phone.
    await give(await open(device), 4, 'bốn');
    expect(stored()).toEqual(all);
  });

  test('two pupils on one phone', async () => {
    const device = phone();
    const create = device.start();
    const first = create<Answer>(optionsOf());
    await first.open();
    world.server.faults.add({ path, method: 'PUT', drop: 'request', count: 1 });
    expect(await give(first, 1, 'của An')).toBeInstanceOf(Error);

    const ofFirst = key;
    // The options of the first pupil have their addresses already, so only the second one gets
    // this file. The attempt has the same name for both, and `userId` alone keeps their records
    // apart.
    key = `attempts/${count}-b.json`;
    const second = create<Answer>(optionsOf({}, 'p2'));
    expect(await second.open()).toMatchObject({ answers: [] });
    await give(second, 2, 'của Bình');
    expect(stored()).toMatchObject({ 2: 'của Bình' });
    // An IELTS file has an empty text for the step, the others have no entry at all.
    expect(stored()[1] ?? '').toBe('');
    // Must clear the second pupil's record only: the first one's answer has not reached the
    // storage and exists nowhere else.
    await second.forget();

    key = ofFirst;
    await open(device).then(keeper => keeper.settle());
    expect(stored()).toMatchObject({ 1: 'của An' });
  });
});

describe('the same question on two devices', () => {
  const settings = (): KeeperOptions<Answer> => ({
    userId: 'p1',
    attempt: 'l1',
    file: addresses(),
  });
  const open = async (device = phone()) => {
    const keeper = device.start()<Answer>(settings());
    await keeper.open();
    return keeper;
  };

  test('gaps merge, a cleared one stays cleared', async () => {
    const one = await open();
    await one.put({ stepId: 'a', dataOptionText: ['cat', 'dog', '', ''] });
    const device = phone();
    const two = await open(device);
    // Keeps the change of `two` on its device while `one` stores a change to the same question.
    world.server.faults.add({ path, method: 'PUT', drop: 'request', count: 1 });
    await two.put({ stepId: 'a', dataOptionText: ['', 'dog', 'sun', ''] });
    await one.put({ stepId: 'a', dataOptionText: ['cat', 'dot', '', 'sea'] });
    await (await open(device)).settle();
    // Both started from cat, dog and two empty gaps. One device cleared the first and filled the
    // third, the other turned dog into dot and filled the fourth. Compared with that common start,
    // no gap was changed twice, so every change fits in.
    expect(stored()).toEqual({ a: '|dot|sun|sea' });
  });

  test('a gap that never reached the storage stays when another device fills its neighbour', async () => {
    const device = phone();
    const keeper = await open(device);
    world.server.faults.add({ path, method: 'PUT', drop: 'request' });
    await keeper.put({ stepId: 'a', dataOptionText: ['cat', '', ''] });
    // Compared with the previous `put`, only 'dog' is new. Compared with what the storage has,
    // 'cat' is too, and that comparison has to count: else the empty first gap from the other
    // device would win.
    await keeper.put({ stepId: 'a', dataOptionText: ['cat', 'dog', ''] });
    world.server.faults.clear();
    await (await open()).put({ stepId: 'a', dataOptionText: ['', '', 'sun'] });
    await keeper.settle();
    expect(stored()).toEqual({ a: 'cat|dog|sun' });
  });

  test('photos from both arrive, and one that was taken back stays away', async () => {
    const one = await open();
    await one.put({ id: 1, imageAnswer: ['a', 'b'] });
    const two = await open();
    await one.put({ id: 1, imageAnswer: ['c', 'a', 'b'] });
    await two.put({ id: 1, imageAnswer: ['d', 'a'] });
    const file = JSON.parse(world.server.db.files.get(key)?.bytes.toString() ?? '');
    // Both knew a and b. One added c, the other added d and took b back, which leaves a, c and d.
    // The order is not part of the promise, hence the sorting.
    expect(file[0].imageAnswer.toSorted()).toEqual(['a', 'c', 'd']);
  });

  test.each([
    ['later', 3_600_000, 'của máy', 'của tệp'],
    ['earlier', -3_600_000, 'của tệp', 'của máy'],
  ])(
    'of two essays the newer counts, and the other is kept: %s',
    async (_name, shift, newer, older) => {
      const one = await open();
      const device = phone();
      const two = await open(device);
      world.server.faults.add({ path, method: 'PUT', drop: 'request', count: 1 });
      await two.put({ id: 1, optionText: ['của máy'] });
      // Both devices wrote into the same gap, which was empty before, so there is nothing to merge
      // and the times must decide.
      await one.put({ id: 1, optionText: ['của tệp'] });
      const file = world.server.db.files.get(key);
      // A positive shift dates the file an hour back, which makes the phone's essay the newer one;
      // a negative one dates it an hour ahead.
      if (file) file.modified = Date.now() - shift;
      await (await open(device)).settle();
      expect(stored()).toEqual({ 1: newer });
      // The essay that lost must remain in the device's record, as the file no longer has it.
      expect([...device.records.values()].join()).toContain(older);
    },
  );
});

describe('only the newest answer counts', () => {
  const settings = (file = {}, options: Partial<KeeperOptions<Answer>> = {}) => ({
    userId: 'p1',
    attempt: 'l1',
    file: { ...addresses(), ...file },
    ...options,
  });
  const essay = (text: string): Answer => ({ id: 1, optionText: [text] });
  // Sets the time the storage gives for the file's last write, as if its clock differed from the
  // phone's.
  const writtenAt = (time: number) => {
    const file = world.server.db.files.get(key);
    if (file) file.modified = time;
  };

  test('the app ends while the one before it is under way', async () => {
    const device = phone();
    const keeper = device.start()<Answer>(settings());
    await keeper.open();
    const { fetch } = globalThis;
    let records: Map<string, string> | undefined;
    globalThis.fetch = async (address, request) => {
      if (request?.method !== 'PUT') return fetch(address, request);
      if (records) throw new Error('The app has ended');
      const reply = await fetch(address, request);
      // Given when the storage already has 'cũ' but the keeper hasn't heard of it yet. Not
      // awaited, so that the reply to the first write can still go back.
      void keeper.put(essay('mới'));
      await new Promise(resolve => setTimeout(resolve, 20));
      // The phone as it stood when the app ended: 'mới' is recorded, the success of 'cũ' isn't.
      records = new Map(device.records);
      return reply;
    };
    await keeper.put(essay('cũ'));
    await keeper.settle().catch(() => {});
    globalThis.fetch = fetch;
    expect(stored()).toEqual({ 1: 'cũ' });
    // Dates the stored 'cũ' a minute after both answers, so that a mere comparison of times would
    // choose the wrong one.
    writtenAt(Date.now() + 60_000);
    // Undoes what the keeper recorded after that moment, as the ended app could not have done so.
    for (const [name, text] of records ?? []) device.records.set(name, text);

    const again = device.start()<Answer>(settings());
    expect(textsOf((await again.open()).answers)).toEqual({ 1: 'mới' });
  });

  test('the app ends before a list arrives that was given up', async () => {
    const device = phone();
    const { fetch } = globalThis;
    let arriveLate = async () => {};
    globalThis.fetch = async (address, { signal, ...request } = {}) => {
      if (request.method !== 'PUT') return fetch(address, request);
      arriveLate = async () => void (await fetch(address, request));
      throw new Error('Too late');
    };
    // The app that gave up this list is not used again. That it may still arrive has to be known
    // to the next one from the device's record.
    await device.start()<Answer>(settings()).put(essay('cũ'));
    globalThis.fetch = fetch;
    const again = device.start()<Answer>(settings());
    await again.open();
    await again.put(essay('mới'));
    await arriveLate();
    expect(stored()).toEqual({ 1: 'cũ' });
    // The last `put` had succeeded, and yet `settle` must look at the file once more, find 'cũ'
    // there and write 'mới' again.
    await again.settle();
    expect(stored()).toEqual({ 1: 'mới' });
  });

  test.each([
    ['minutes later', 300_000, 'của máy bảng'],
    ['at about the same time', 60_000, 'của điện thoại'],
  ])(
    'given before the file could be read, and on another device %s',
    async (_name, pause, last) => {
      const open = () => phone().start()<Answer>(settings({}, { times: 'all' }));
      const keeper = open();
      world.server.faults.add({ path, drop: 'request' });
      await keeper.open();
      await keeper.put(essay('của điện thoại'));
      world.server.faults.clear();
      // Moves the clock for the second device's answer and for `settle`. Five minutes are a clear
      // difference, and the tablet's essay counts. One minute may be due to the clocks, so the
      // phone keeps its own.
      const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + pause);
      await open().put(essay('của máy bảng'));
      await keeper.settle();
      now.mockRestore();
      expect(stored()).toEqual({ 1: last });
    },
  );

  test('the clocks of two devices differ', async () => {
    const open = async () => {
      const keeper = phone().start()<Answer>(settings({}, { times: 'all' }));
      await keeper.open();
      return keeper;
    };
    const ahead = await open();
    // The first device's clock is 90 seconds ahead, so 'cũ' bears a later time than the 'mới' that
    // follows it.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 90_000);
    await ahead.put(essay('cũ'));
    now.mockRestore();
    // This device opens the file before it answers and has seen 'cũ', so 'mới' comes after it
    // whatever the times say. The first device must accept that and not restore its own.
    await (await open()).put(essay('mới'));
    await ahead.refresh();
    await ahead.settle();
    expect(stored()).toEqual({ 1: 'mới' });
  });

  test("the file's form adds fields, and has no place for a question", async () => {
    // Adds an empty `optionId` and leaves question 2 out. The answer to 2 must reach the file all
    // the same, and stands there as it was given, without the added field.
    const form = (answers: Answer[]) =>
      answers.filter(({ id }) => id !== 2).map(answer => ({ optionId: [], ...answer }));
    const device = phone();
    const keeper = device.start()<Answer>(settings({ form }));
    await keeper.open();
    await keeper.put(essay('cũ'));
    // By the server's clock, which goes before the phone's.
    writtenAt(Date.now() + 60_000);
    // Names only the field that changed; the `optionText` given before has to stay.
    await keeper.put({ id: 1, optionId: [3] });
    await keeper.put({ id: 2, optionText: ['hai'] });
    expect(JSON.parse(world.server.db.files.get(key)?.bytes.toString() ?? '')).toEqual([
      { id: 1, optionId: [3], optionText: ['cũ'] },
      { id: 2, optionText: ['hai'] },
    ]);
    // The empty `optionId` in the file comes from the form. It must not pass for another device's
    // answer that had to give way to [3].
    expect([...device.records.values()].join()).toContain('"replaced":[]');
  });

  test('the device could not read its record at first', async () => {
    const device = phone();
    const offline = device.start()<Answer>(settings());
    world.server.faults.add({ path, drop: 'request' });
    await offline.put(essay('một'));
    // Lets one read of the record fail. Taken for an empty record, it would be overwritten by the
    // next answer, and 'một' lost: the dead connection kept it out of the file.
    device.failures = 1;
    const keeper = device.start()<Answer>(settings());
    await keeper.put({ id: 2, optionText: ['hai'] });
    world.server.faults.clear();
    await keeper.settle();
    expect(stored()).toEqual({ 1: 'một', 2: 'hai' });
  });

  test('handing in waits until the service gives a new address', async () => {
    // Replies, but without an address. `settle` has to reject then and ask again the next time,
    // not remember the failure for good.
    const renew = jest.fn(async () => ({ read: '', write: '' }));
    const keeper = phone().start()<Answer>(settings({ ...addresses(0), renew }));
    await keeper.open();
    expect(await keeper.put(essay('một'))).toBeInstanceOf(Error);
    await expect(keeper.settle()).rejects.toThrow('No new address');
    renew.mockImplementation(async () => addresses());
    await keeper.settle();
    expect(stored()).toEqual({ 1: 'một' });
  });
});

describe('when a write is given up', () => {
  withFastClock();

  test('handing in waits for what may still take the place of the newest', async () => {
    const essay = (text: string): Answer => ({ id: 1, optionText: [text] });
    const file = { ...addresses(), timeout: 10_000, tries: 2 };
    const keeper = phone().start()<Answer>({ userId: 'p1', attempt: 'l1', file });
    await keeper.open();
    // The first try is given up after 10 s but gets stored at 14.5 s. The second starts at 13 s,
    // so `put` reports success while the older request is still on its way and may overwrite
    // 'mới'.
    world.server.faults.add({ path, method: 'PUT', delay: 14_500, count: 1 });
    // Its second try, three seconds later, is stored before the first.
    expect(await keeper.put(essay('cũ'))).toBeUndefined();
    expect(await keeper.put(essay('mới'))).toBeUndefined();
    await keeper.settle();
    // Leaves time for a straggler to arrive after `settle`. If it ended too early, 'cũ' would be
    // in the file now.
    await new Promise(resolve => setTimeout(resolve, 10_000));
    expect(stored()).toEqual({ 1: 'mới' });
  });

  test.each([
    ['alone', false],
    ['behind one that still runs', true],
  ])(
    'whoever hands in without a look waits a quarter of a minute for one: %s',
    async (_, isSecond) => {
      const keeper = phone().start()<Answer>({ userId: 'p1', attempt: 'l1', file: addresses() });
      await keeper.open();
      await keeper.put({ id: 1, optionText: ['một'] });
      world.server.faults.add({ path, method: 'GET', delay: 300_000 });
      // This one waits for the slow look, and fails in the end. The second call must keep to its
      // own limit and not queue behind it.
      if (isSecond) keeper.settle().catch(() => {});
      const before = Date.now();
      await keeper.settle({ withoutLook: true });
      // Fifteen seconds, and one to spare.
      expect(Date.now() - before).toBeLessThan(16_000);
      // An answer that the file hasn't got is waited for as ever.
      const adding = keeper.put({ id: 2, optionText: ['hai'] });
      await expect(keeper.settle({ withoutLook: true })).rejects.toThrow('timeout');
      await adding;
    },
  );

  test.each([
    [true, ['1', '2']],
    [false, []],
  ])('a slow line has time for the pictures in a file: %s', async (hasPictures, arrived) => {
    const file = { ...addresses(), timeout: 5_000, hasPictures };
    const keeper = phone().start()<Answer>({ userId: 'p1', attempt: 'l1', file });
    await keeper.open();
    // Four times the time-out of 5 s. Only with `hasPictures` may a request take that long, and
    // the second, short answer needs it as well: its list carries the big one along.
    world.server.faults.add({ path, delay: 20_000 });
    await keeper.put({ id: 1, optionText: ['ảnh'.repeat(20_000)] });
    await keeper.put({ id: 2, optionText: ['hai'] });
    expect(Object.keys(stored())).toEqual(arrived);
  });

  test('the device keeps no copy of what such lists only repeat', async () => {
    const device = phone();
    const file = { ...addresses(), timeout: 5_000 };
    const keeper = device.start()<Answer>({ userId: 'p1', attempt: 'l1', file });
    await keeper.put({ id: 1, optionText: ['bài văn có ảnh'] });
    // Each of the four writes takes longer than its 5 s and is given up, so the keeper has to
    // remember what may still arrive. The lists repeat the long essay, which must not be recorded
    // again with each of them.
    world.server.faults.add({ path, method: 'PUT', delay: 6_000 });
    for (const text of ['a', 'b', 'c', 'd']) await keeper.put({ id: 2, optionText: [text] });
    expect([...device.records.values()].join().match(/có ảnh/g)).toHaveLength(1);
  });

  test('another device may go back to an answer that was stored since', async () => {
    const open = async () => {
      const file = { ...addresses(), timeout: 10_000 };
      const keeper = phone().start()<Answer>({ userId: 'p1', attempt: 'l1', file });
      await keeper.open();
      return keeper;
    };
    const keeper = await open();
    // 'cũ' is given up after 10 s and arrives after 11 s, while the two later answers are stored
    // at once.
    world.server.faults.add({ path, method: 'PUT', delay: 11_000, count: 1 });
    const given = ['cũ', 'một', 'hai'].map(text => ({ id: 1, optionText: [text] }));
    for (const answer of given) await keeper.put(answer);
    await new Promise(resolve => setTimeout(resolve, 2_000));
    // The keeper itself stored 'một' before 'hai'. But that write was confirmed, so it can't
    // arrive late: finding 'một' in the file means that someone chose it anew, and `settle` must
    // leave it.
    await (await open()).put({ id: 1, optionText: ['một'] });
    await keeper.settle();
    expect(stored()).toEqual({ 1: 'một' });
  });
});

test.each(['settle', 'gather'] as const)(
  'a file that was read and can’t be read any more holds up whoever insists on a look: %s',
  async handIn => {
    const settings = { userId: 'p1', attempt: 'l1', file: addresses() };
    const create = phone().start();
    const keeper = create<Answer>(settings);
    await keeper.open();
    await keeper.put({ id: 1, optionText: ['một'] });
    // Reads fail from here on, writes would still work.
    world.server.faults.add({ path, method: 'GET', status: 503 });
    // Each phone has classes of its own.
    const refusal = (error: Error) => `${error.constructor.name}: ${error.message}`;
    expect(await keeper[handIn]().catch(refusal)).toBe('NoLookError: Error with status 503');
    // Goes through without a look: this keeper has read the file before, and its one answer is
    // known to be stored.
    await keeper[handIn]({ withoutLook: true });

    // The server marks the file: what isn't in it can't be handed in.
    await keeper.put({ id: 2, optionText: ['hai'] });
    const how = { withoutLook: true };
    // `gather` hands over the list itself, so an answer that never reached the file is no obstacle
    // to it.
    if (handIn === 'settle') await expect(keeper.settle(how)).rejects.toThrow('503');
    else expect(textsOf(await keeper.gather(how))).toEqual({ 1: 'một', 2: 'hai' });
    // Opened anew, the file may hold more than this device knows.
    const again = create<Answer>(settings);
    if (handIn === 'settle') {
      // A plain Error this time: this keeper has never read the file, so going without a look is
      // no way out for `settle`.
      expect(await again.settle(how).catch(refusal)).toBe('Error: Error with status 503');
      return;
    }
    expect(await again.gather().catch(refusal)).toBe('NoLookError: Error with status 503');
    expect(textsOf(await again.gather(how))).toEqual({ 1: 'một', 2: 'hai' });
  },
);

test('answers without a file wait on the device, until the server has accepted them', async () => {
  const record = jest.fn();
  const device = phone();
  const settings = { userId: 'p1', attempt: 'mock', record };
  const keeper = device.start()<Answer>(settings);
  expect(await keeper.put({ stepId: 1, optionId: [2] })).toBeUndefined();
  // Adds a field to the same question; `optionId` from the first call stays.
  await keeper.put({ stepId: 1, dataOptionText: ['vì'] });
  const whole = [{ stepId: 1, optionId: [2], dataOptionText: ['vì'] }];
  expect(record).toHaveBeenLastCalledWith(whole, whole);

  // There is no file to read, so the restarted app gets the list from the device alone.
  const again = device.start()<Answer>(settings);
  expect(await again.open()).toEqual({ state: 'list', answers: whole });
  await again.settle();
  await again.forget();
  expect(device.records.size).toBe(0);
});

test('answers that are handed in without a look leave the device, too', async () => {
  const device = phone();
  const keeper = device.start()<Answer>({ userId: 'p1', attempt: 'l1', file: addresses() });
  await keeper.put({ id: 1, optionText: ['một'] });
  world.server.faults.add({ path, method: 'GET', status: 503 });
  await expect(keeper.gather()).rejects.toThrow('503');
  // The look failed, but the answer itself had been stored before. Nothing of the attempt may stay
  // behind on the device.
  await keeper.forget();
  expect(device.records.size).toBe(0);
});

test('whoever hands in what another player has handed in meanwhile is asked nothing', async () => {
  const settings = { userId: 'p1', attempt: 'l1', file: addresses() };
  const create = phone().start();
  const first = create<Answer>(settings);
  await first.put({ id: 1, optionText: ['một'] });
  await first.gather();
  const second = create<Answer>(settings);
  await second.open();
  // Removes the record that both keepers share. The second must go on with what it read when it
  // opened.
  await first.forget();
  expect(textsOf(await second.gather())).toEqual({ 1: 'một' });
});

test('the end of an attempt takes nothing along that wasn’t handed in', async () => {
  const settings = { userId: 'p1', attempt: 'l1', file: addresses() };
  const device = phone();
  const create = device.start();
  const keeper = create<Answer>(settings);
  await keeper.put({ id: 1, optionText: ['một'] });
  await keeper.settle();
  // Another player of the same attempt goes on, over a line that is dead.
  world.server.faults.add({ path, drop: 'request' });
  // Never gets to the storage, so the device has the only copy of 'hai'.
  await create<Answer>(settings).put({ id: 2, optionText: ['hai'] });
  await keeper.forget();
  // The stored 'một' must be gone from the record, the unsent 'hai' still there.
  expect([...device.records.values()].join()).toMatch(/^(?!.*một).*hai/);
  world.server.faults.clear();
  // The first keeper still works after `forget`, and its next write takes the other player's 'hai'
  // along.
  expect(await keeper.put({ id: 3, optionText: ['ba'] })).toBeUndefined();
  expect(stored()).toEqual({ 1: 'một', 2: 'hai', 3: 'ba' });
});

test('work that is done anew under the same name begins empty', async () => {
  const create = phone().start();
  const settings = { userId: 'p1', attempt: 'l1', file: addresses() };
  const first = create<Answer>(settings);
  await first.put({ id: 1, optionText: ['một'] });
  await first.settle();
  await first.forget();
  // As if the attempt had begun anew on the server. The app goes on running, so the second keeper
  // would show 'một' if `forget` had left it in memory.
  world.server.db.files.clear();
  const second = create<Answer>(settings);
  expect(await second.open()).toEqual({ state: 'list', answers: [] });
  await second.put({ id: 2, optionText: ['hai'] });
  expect(stored()).toEqual({ 2: 'hai' });
});

test('what the pupil is still at is kept on the device, and goes along with the next write', async () => {
  const settings = (): KeeperOptions<Answer> => ({
    userId: 'p1',
    attempt: 'l1',
    times: 'changes',
    file: addresses(),
  });
  const device = phone();
  const keeper = device.start()<Answer>(settings());
  await keeper.open();
  // Two letters typed, one after the other: only the newest version has to last.
  await Promise.all(['m', 'một'].map(text => keeper.keep({ id: 1, optionText: [text] })));
  // `keep` stores on the device only: the file is still missing, and the keeper must not claim
  // otherwise.
  expect([stored(), keeper.isStored(1), keeper.stored()]).toEqual([{}, false, []]);

  const again = device.start()<Answer>(settings());
  await again.open();
  await again.keep({ id: 2, optionText: ['hai'] });
  // Takes no answer itself. It sends what was kept, including the 'một' that the app before the
  // restart had left on the device.
  expect(await again.send()).toBeUndefined();
  expect([stored(), again.isStored(2)]).toEqual([{ 1: 'một', 2: 'hai' }, true]);
  // A first answer is no change, however often the pupil touched it.
  expect(again.of(1)).toEqual({ id: 1, optionText: ['một'] });
  // The first version is stored by now, so this is a change, and with `times: 'changes'` it gets a
  // time.
  await again.put({ id: 1, optionText: ['mốt'] });
  expect(again.of(1)?.timeUpdate).toBeGreaterThan(0);
});

test('a kept answer is on the device once `keep` says so, also while an older one is being stored', async () => {
  const device = phone();
  const keeper = device.start()<Answer>({ userId: 'p1', attempt: 'l1', file: addresses() });
  await keeper.open();
  // From here a write to the device takes 30 ms. After 5 ms the record without the photo is still
  // being written.
  device.pause = 30;
  void keeper.keep({ id: 1, optionText: ['một'] });
  await new Promise(resolve => setTimeout(resolve, 5));
  // Must wait for a write that includes the photo. If it ended together with the older one, the
  // photo would be lost should the app end right after.
  await keeper.keep({ id: 2, imageAnswer: ['photo'] });
  expect([...device.records.values()].join()).toContain('photo');
});
