/**
 * A pupil hands in a homework of questions and hears nothing, nonsense or an old reply, from the
 * real services of the stand-in. It is left once the server has it, never before.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { pickSquare } from '@/platform/pictures';
import { TypeApp } from '@/shared/constants/playerEnums';
import { signInSuccess } from '@/store/auth/slice';
import { getCreateAssignments } from '@/store/school-online/api';
import { tokenOf, withStandIn } from '@/store/testing/standIn';
import { pages, say } from '../../testing/fakePage';
import { AssigmentCorePlaying } from './AssigmentCorePlaying';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/pictures', () => ({ pickSquare: jest.fn() }));
jest.mock('@/shared/permissions/media', () => ({ requestCameraPermission: async () => {} }));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');
jest.mock('@/platform/keep-awake', () => require('@/platform/keep-awake/fake'));
const { isAwake } = require('@/platform/keep-awake/fake');
jest.mock('@/platform/web-view', () => require('../../testing/fakePage'));

const world = withStandIn();
const HOMEWORK = 'NGUVAN-9A1-nghi-luan';
const TIMED = 'VATLY-9A1-thau-kinh';
/** Its seventh question is an essay. */
const MIXED = 'TOAN-9A1-bac-hai';

/** The services really answer: the clock waits for them. */
let underWay = 0;
const REAL = ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] as const;
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: [...REAL] });
  jest.clearAllMocks();
  pages.length = 0;
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const step = (milliseconds: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    do await new Promise(resolve => setImmediate(resolve));
    while (underWay > 0);
  });
const until = async (isThere: () => unknown) => {
  for (let count = 0; !isThere(); count += 1) {
    if (count > 5_000) throw new Error('It never came');
    await step(100);
  }
};
const button = (name: string) => screen.queryAllByRole('button', { name }).at(-1);
const press = async (name: string) => {
  await until(() => button(name));
  const target = button(name);
  if (target) await fireEvent.press(target);
  await step(600);
};

const attempt = () => [...world.server.db.homework.values()][0];
const stored = () => {
  const file = world.server.db.files.get(`answers/homework/${attempt()?.logId}.json`);
  const answers: { id: string; optionId: number[] }[] = file
    ? JSON.parse(file.bytes.toString())
    : [];
  return Object.fromEntries(answers.map(({ id, optionId }) => [id.split('.').at(-1), optionId]));
};

type Trouble = (call: () => Promise<Response>) => Promise<Response>;
const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));
const saying =
  (text: string, { isHeard = true, status = 200 } = {}): Trouble =>
  async call => {
    if (isHeard) await call();
    return new Response(text, { status });
  };

const lostReply: Trouble = async call => {
  await call();
  throw new TypeError('offline');
};

const TROUBLES = Object.entries<Trouble>({
  'nothing in the reply': saying(''),
  'null in the reply': saying('null'),
  'an empty record': saying('{}'),
  'an empty list': saying('[]'),
  'a bare word': saying('"OK"'),
  'half a reply': saying('{"status":1,"mess'),
  'an error after it was taken': saying('{}', { status: 502 }),
  "a hotel's sign-in page": saying('<html>Wi-Fi</html>', { isHeard: false }),
  'an empty record from nobody': saying('{}', { isHeard: false }),
  'a text from nobody': saying('{"message":"OK"}', { isHeard: false }),
  'a lost request': async () => {
    throw new TypeError('offline');
  },
  'a lost reply': lostReply,
  'a reply that comes too late': async call => {
    const reply = await call();
    await wait(300_000);
    return reply;
  },
  'a request that waits on the way': async call => {
    await wait(100_000);
    return call();
  },
  'no reply ever': () => new Promise(() => {}),
});

let attempts = 0;
const begin = async (assignId: string) => {
  // The stand-in names attempts by their second.
  attempts += 1;
  const path = '/main/api/school-online/assignment/start/*';
  world.server.faults.add({ path, clockOffset: attempts * -1000, count: 1 });
  await getCreateAssignments({ assignId, token: world.token });
};
const enter = async (assignId: string) => {
  const params = { assignId, typeApp: TypeApp.Velmora };
  const player = await renderScreen(AssigmentCorePlaying, { token: world.token, params });
  await until(() => button('BỎ QUA'));
  return player;
};
/** Opens the homework, with an answer that is stored and another that is only chosen. */
const open = async (assignId = HOMEWORK) => {
  await begin(assignId);
  const { opened, store } = await enter(assignId);
  await say(pages.at(-1), 'SendAnswer', { dataOptionId: [1] });
  await press('TRẢ LỜI');
  await until(() => pages.length === 2);
  await say(pages.at(-1), 'SendAnswer', { dataOptionId: [2] });
  await press('Nộp bài');
  return { opened, store };
};

/** What becomes of the next requests, by a part of their addresses. */
const disturb = (troubles: Record<string, Trouble[]>) => {
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
    const [, row] = Object.entries(troubles).find(([part]) => String(address).includes(part)) ?? [];
    const trouble = row?.shift();
    if (!trouble) {
      underWay += 1;
      return send(address, options).finally(() => {
        underWay -= 1;
      });
    }
    const ended = new Promise<never>((_, reject) =>
      options?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
    );
    const call = () => send(address, { ...options, signal: undefined });
    return Promise.race([trouble(call), ended]);
  });
};

test.each(TROUBLES)('%s costs no answer and is not taken for a yes', async (_name, trouble) => {
  disturb({ '/submit/': [trouble, trouble] });
  const { opened } = await open();
  for (let presses = 0; opened.length === 0; presses += 1) {
    expect(presses).toBeLessThan(3);
    jest.mocked(showAlert).mockClear();
    await press('Nộp bài');
    await until(() => opened.length || jest.mocked(showAlert).mock.calls.length);
    if (opened.length) expect(attempt()?.submitTime).toBeDefined();
  }
  expect([opened, stored()]).toEqual([[['GO_BACK']], { 1: [1], 2: [2] }]);
});

test('nobody goes on answering while the homework may be with the server', async () => {
  const slow: Trouble = async call => {
    await wait(10_000);
    return call();
  };
  disturb({ '/submit/': [lostReply, lostReply], '/info/': [slow] });
  const { opened } = await open();
  expect(button('Ở lại')).toBeDefined();
  await press('Nộp bài');
  await until(() => attempt()?.submitTime);
  await step(5_000);
  expect(button('Ở lại')).toBeUndefined();
  await until(() => opened.length);
});

test('after the end of the time a busy server leaves another try', async () => {
  const busy = saying('{"status":0,"message":"Máy chủ đang bận"}', { isHeard: false });
  disturb({ '/submit/': [busy] });
  const { opened } = await open(TIMED);
  for (let minute = 0; minute < 15; minute += 1) await step(60_000);
  await until(() => screen.queryByText('Thời gian làm bài đã hết'));
  await press('Nộp bài');
  await until(() => jest.mocked(showAlert).mock.calls.length);
  const ways = jest.mocked(showAlert).mock.lastCall?.[2];
  expect([opened, ways?.map(way => way.text)]).toEqual([[], ['Thoát', 'Thử lại']]);
  await act(async () => ways?.at(-1)?.onPress?.());
  await until(() => opened.length);
  expect(attempt()?.submitTime).toBeDefined();
});

const late: Trouble = async call => {
  await wait(4_000);
  return call();
};

test('"Nộp bài" that still waits when somebody else signs in counts for whoever pressed it', async () => {
  const { store } = await open();
  disturb({ '/storage/answers/': [late] });
  await press('Nộp bài');
  expect(attempt()?.submitTime).toBeUndefined();
  await screen.unmount();
  const session = { refreshToken: '', userName: '', password: '' };
  store.dispatch(signInSuccess({ ...session, accessToken: tokenOf('lop9') }));
  await until(() => attempt()?.submitTime);
});

describe('an essay that a tablet has written', () => {
  const writeElsewhere = (text: string) => {
    const answer = { id: `${MIXED}.7`, optionText: [text], timeUpdate: Date.now() + 1_000 };
    const bytes = Buffer.from(JSON.stringify([answer]));
    const key = `answers/homework/${attempt()?.logId}.json`;
    world.server.db.files.set(key, { bytes, type: 'application/json' });
  };

  test.each([
    ['while the page stayed open here', []],
    ['when it could not be read at the opening', [saying('', { status: 503 }), late]],
  ])('shows here, %s', async (_name, troubles) => {
    await begin(MIXED);
    const isUnread = troubles.length > 0;
    if (isUnread) writeElsewhere('Bài mới');
    disturb({ '/storage/answers/': troubles });
    await enter(MIXED);
    await press('Câu 7');
    await until(() => pages.length === 2);
    expect(pages.at(-1)?.html).not.toContain('Bài mới');
    if (!isUnread) {
      await say(pages.at(-1), 'SendAnswer', { dataOptionText: ['Bài cũ'], linkAnswer: '' });
      await act(async () => become('active'));
      await step(3_000);
      expect(pages).toHaveLength(2);
      writeElsewhere('Bài mới');
      await act(async () => become('active'));
    }
    await until(() => pages.at(-1)?.html.includes('Bài mới'));
  });
});

test.each([
  ['by a press whose reply was lost', [lostReply, lostReply], 'Vui lòng kiểm tra kết nối mạng'],
  ['from another device', [], undefined],
])(
  'homework that is in already, %s, is not called handed in with later answers',
  async (...row) => {
    const [, troubles, told] = row;
    const { opened } = await open();
    disturb({ '/submit/': [...troubles], '/info/': troubles.slice(1) });
    const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
    if (told) {
      await press('Nộp bài');
      await until(() => alerts().includes(told));
    } else Object.assign(attempt() ?? {}, { submitTime: 1 });
    await press('Ở lại');
    await say(pages.at(-1), 'SendAnswer', { dataOptionId: [3] });
    await press('Nộp bài');
    await press('Nộp bài');
    await until(() => opened.length);
    expect(alerts().at(-1)).toMatch(/^Bài của bạn đã được nộp từ lần trước/);
  },
);

test.each([
  ['all', false],
  ['not all', true],
])(
  'homework that its service closed at the end of the time, %s of it stored',
  async (_, isTold) => {
    // The clock waits for the last answer, too.
    disturb({});
    const { opened } = await open(TIMED);
    if (isTold) world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', status: 500 });
    for (let minute = 0; minute < 15; minute += 1) await step(60_000);
    await until(() => screen.queryByText('Thời gian làm bài đã hết'));
    Object.assign(attempt() ?? {}, { submitTime: 1 });
    world.server.faults.clear();
    await press('Nộp bài');
    await until(() => opened.length);
    expect(showAlert).toHaveBeenCalledTimes(isTold ? 1 : 0);
  },
);

test('homework isn’t called whole where "Nộp bài" came before the end, and the last answer later', async () => {
  const { opened } = await open(TIMED);
  for (let half = 0; half < 29; half += 1) await step(30_000);
  expect(stored()).toEqual({ 1: [1] });
  const slow: Trouble = async call => {
    await wait(40_000);
    return call();
  };
  disturb({ '/storage/answers/': [slow] });
  await press('Nộp bài');
  await until(() => screen.queryByText('Thời gian làm bài đã hết'));
  expect(stored()).toEqual({ 1: [1] });
  Object.assign(attempt() ?? {}, { submitTime: 1 });
  await until(() => opened.length);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

describe('a picture that the phone still makes smaller', () => {
  const ask = async (ready: Promise<void>) => {
    jest.mocked(pickSquare).mockReturnValue(ready.then(() => ({ base64: 'R0lG' }) as never));
    await begin(MIXED);
    const { opened } = await enter(MIXED);
    await press('Câu 7');
    await until(() => pages.length === 2);
    await say(pages.at(-1), 'SendAnswer', { dataOptionText: ['<p>Bài</p>'], linkAnswer: 'a.vn' });
    await say(pages.at(-1), 'sendImage');
    return opened;
  };
  const essay = () => JSON.stringify([...world.server.db.files].map(([, { bytes }]) => `${bytes}`));

  test.each([3_000, 15_000])('goes to its own essay after %i ms', async time => {
    await ask(wait(time) as Promise<void>);
    await press('Câu 6');
    await until(() => essay().includes('R0lG'));
    expect(essay()).toMatch(/<p>Bài<.p><img src=[^ ]*R0lG.*a\.vn/);
    expect(pages.at(-1)?.posted.join()).not.toContain('showImage');
  });

  test('is waited for at "Nộp bài", and asked about when it takes too long', async () => {
    const opened = await ask(new Promise(() => {}));
    await press('Nộp bài');
    await press('Nộp bài');
    await step(8_000);
    expect([opened, screen.queryByText('Chờ xong rồi nộp')]).toEqual([[], null]);
    await until(() => screen.queryByText(/^Có ảnh chưa gửi được/));
    await step(600);
    expect([attempt()?.submitTime, isAwake()]).toEqual([undefined, false]);
    await press('Nộp thiếu ảnh');
    await until(() => opened.length);
    expect(isAwake()).toBe(false);
  });

  test('is asked about anew where it comes to nothing, however long the pupil waits', async () => {
    const opened = await ask(wait(20_000).then(() => Promise.reject(new Error('No memory'))));
    await press('Nộp bài');
    await press('Nộp bài');
    for (const _ of [1, 2]) {
      await until(() => screen.queryByText(/^Có ảnh chưa gửi được/));
      await step(600);
      await press('Chờ xong rồi nộp');
    }
    await until(() => screen.queryByText(/^Có ảnh chưa gửi được/));
    expect([opened, attempt()?.submitTime]).toEqual([[], undefined]);
  });

  test('is handed in though its player was left meanwhile, and the next one is told so', async () => {
    await ask(wait(20_000) as Promise<void>);
    await press('Nộp bài');
    await press('Nộp bài');
    await until(() => screen.queryByText(/^Có ảnh chưa gửi được/));
    await press('Chờ xong rồi nộp');
    await screen.unmount();
    const { opened } = await enter(MIXED);
    await until(() => attempt()?.submitTime);
    await press('Nộp bài');
    await press('Nộp bài');
    await until(() => opened.length);
    const [, told] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect(told).toMatch(/^Bài của bạn đã được nộp từ lần trước/);
    expect(essay()).toContain('R0lG');
  });

  test('is no question any more to whoever has gone on with the work', async () => {
    await ask(new Promise(() => {}));
    await press('Nộp bài');
    await press('Nộp bài');
    await press('Ở lại');
    await step(12_000);
    expect(screen.queryByText(/^Có ảnh chưa gửi được/)).toBeNull();
  });
});
