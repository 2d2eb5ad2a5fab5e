/**
 * A pupil does a PDF homework while something fails, against the real services of the stand-in:
 * afterwards each answer stands under its own question, and only what was handed in is called so.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image, Keyboard } from 'react-native';
import { handInOf } from '@/components/common/assignments/lostHandIns';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { keyValueStore } from '@/platform/key-value-store';
import { readClaims } from '@/shared/account/claims';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { getCreateAssignments } from '@/store/school-online/api';
import { withStandIn } from '@/store/testing/standIn';
import type { Fault } from '../../../../../stand-in/core/faults.ts';
import { pass, step, tap, until, withOwnClock } from '../../testing/pace';
import { HomeWorkPDF2025, HomeWorkPdf } from './PdfHomework';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');
jest.mock('@/platform/keep-awake', () => require('@/platform/keep-awake/fake'));
const { isAwake } = require('@/platform/keep-awake/fake');
jest.mock('@/shared/permissions/media', () => ({
  checkAndRequestPermissionImage: async () => true,
}));
/** Milliseconds that the phone needs for a photo. */
let mockWork = 0;
let mockFails = false;
jest.mock('@/platform/pictures', () => ({
  pickPicture: async () => ({ uri: 'page.png', width: 600, height: 800, mimeType: 'image/png' }),
  lastingAddress: async (address: string) => {
    if (mockWork) await new Promise(resolve => setTimeout(resolve, mockWork));
    if (mockFails) throw new Error('No room');
    return address;
  },
}));
jest.mock('@/platform/uploads', () => require('@/platform/uploads/fake'));

withOwnClock();
const world = withStandIn();

beforeEach(() => {
  jest.clearAllMocks();
  mockWork = 0;
  mockFails = false;
  jest.spyOn(Image, 'getSize').mockImplementation(async () => ({ width: 3, height: 4 }));
});

const PDF2025 = 'TOAN-9A1-on-tap-1';
const TIMED = 'TOAN-9A1-can-bac-hai';

const players = {
  [PDF2025]: { screen: HomeWorkPDF2025, assignmentContentType: 12, assignmentType: 0 },
  [TIMED]: { screen: HomeWorkPdf, assignmentContentType: 1, assignmentType: 1 },
};

const open = async (assignId: keyof typeof players = PDF2025) => {
  const { screen: player, ...kinds } = players[assignId];
  const itemData = { assignId, title: 'Đề ôn tập', ...kinds };
  return renderScreen(player, { token: world.token, params: { itemData } });
};

const button = (name: string | RegExp) => screen.queryAllByRole('button', { name }).at(-1);
const press = async (name: string | RegExp) => {
  await until(() => button(name));
  const target = button(name);
  if (target) await tap(target);
  await step(10);
};
const openSheet = async () => {
  await press('Phiếu trả lời');
  for (;;) {
    await until(() => button('Câu 2') ?? button('Tải lại dữ liệu'));
    if (button('Câu 2')) return;
    await press('Tải lại dữ liệu');
    await step(100);
  }
};
const isIdle = () => !screen.queryByTestId('busy');

const stored = () => {
  const [attempt] = world.server.db.homework.values();
  const file = world.server.db.files.get(`answers/homework/${attempt?.logId}.json`);
  const answers: {
    id: string;
    optionId?: number[];
    optionText?: string[];
    imageAnswer?: string[];
  }[] = file ? JSON.parse(file.bytes.toString()) : [];
  return Object.fromEntries(
    answers.map(({ id, optionId, optionText, imageAnswer }) => [
      Number(id.split('.').at(-1)),
      [...(optionId ?? []), ...(optionText ?? []), ...(imageAnswer ?? []).map(() => 'photo')],
    ]),
  );
};
const isHandedIn = () =>
  [...world.server.db.homework.values()].some(({ submitTime }) => submitTime);

const everything = {
  1: [2],
  5: ['true', '', '', 'false'],
  6: ['60'],
  7: ['MA = MB', 'photo'],
};

const addPhoto = async () => {
  await fireEvent.press(screen.getByRole('tab', { name: 'Bằng hình ảnh' }));
  await press('Thêm ảnh');
  await fireEvent.press(screen.getByRole('menuitem', { name: 'Từ thư viện' }));
};

/** Only the first two by "Trả lời": the others go along. */
const answerAll = async () => {
  await press('C');
  await until(isIdle);
  await press(/^Câu 5/);
  await press('A: Đúng');
  await press('D: Sai');
  await press('Trả lời');
  await until(isIdle);
  await press(/^Câu 6/);
  // By Return, which the field takes: it has several lines.
  await fireEvent.changeText(screen.getByPlaceholderText('Nhập đáp án'), '60\n');
  expect(screen.getByPlaceholderText('Nhập đáp án')).toHaveProp('value', '60\n');
  await press(/^Câu 7/);
  await fireEvent.changeText(screen.getByPlaceholderText('Nhập câu trả lời!!'), 'MA = MB');
  await addPhoto();
  await step(10);
  await until(() => !button('Đang gửi ảnh'));
};
const rest = async () => {
  // Under the open sheet nothing can be pressed.
  if (button('Đóng')) await press('Đóng');
  await press('Tạm dừng');
};
const isTold = () => screen.queryByText('Bài làm đã được nộp');
const isAsked = () => screen.queryByText(/^Có ảnh chưa gửi được/);
const hasNews = () =>
  isTold() ?? button('Chờ xong rồi nộp') ?? jest.mocked(showAlert).mock.calls.length > 0;
const handIn = async () => {
  for (let tries = 0; tries < 5 && !isTold(); tries += 1) {
    jest.mocked(showAlert).mockClear();
    await rest();
    await press('Nộp bài');
    // A second tap changes nothing.
    const again = button('Nộp bài');
    if (again) await tap(again);
    await until(hasNews);
    if (button('Chờ xong rồi nộp')) {
      await pass(600);
      await press('Chờ xong rồi nộp');
      await until(() => isTold() ?? jest.mocked(showAlert).mock.calls.length > 0);
    }
    if (isTold()) expect(isHandedIn()).toBe(true);
  }
};

const SCHOOL = '/main/api/school-online/assignment';
const phases: Record<string, Pick<Fault, 'path' | 'method'>> = {
  questions: { path: `${SCHOOL}/doing/*` },
  'answers so far': { path: '/storage/answers/*', method: 'GET' },
  answer: { path: '/storage/answers/*', method: 'PUT' },
  'address of a photo': { path: `${SCHOOL}/s3/*` },
  photo: { path: '/storage/homework/*', method: 'PUT' },
  'handing in': { path: `${SCHOOL}/submit/*` },
};
const troubles: Record<string, Partial<Fault>> = {
  'a lost request': { drop: 'request' },
  'a lost reply': { drop: 'reply' },
  'status 500': { status: 500 },
  'status 403': { status: 403 },
  'a broken body': { malformed: true },
  'a reply after the time-out': { delay: 12_000 },
};
const cases = Object.entries(phases).flatMap(([phase, where]) =>
  Object.entries(troubles).map(([trouble, what]) => ({
    phase,
    trouble,
    fault: { ...where, ...what },
  })),
);
// Handing in has half a minute.
cases.push({
  phase: 'handing in',
  trouble: 'a reply much too late',
  fault: { path: `${SCHOOL}/submit/*`, delay: 35_000 },
});

test.each(cases)('$phase: $trouble loses nothing', async ({ fault }) => {
  await getCreateAssignments({ assignId: PDF2025 });
  world.server.faults.add({ ...fault, count: 2 });
  await open();
  await openSheet();
  await answerAll();
  await handIn();
  expect([isHandedIn(), stored()]).toEqual([true, everything]);
});

test('whoever leaves the app or the homework takes along what stands on the sheet', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 6/);
  await fireEvent.changeText(screen.getByPlaceholderText('Nhập đáp án'), '6');
  await step(10);
  // A battery that runs out tells nobody.
  const [attempt] = world.server.db.homework.values();
  const key = `${DEVICE_KEYS.answers}${readClaims(world.token).userId}+${attempt?.logId}`;
  expect([await keyValueStore.getItem(key), stored()]).toEqual([
    expect.stringContaining('"6"'),
    {},
  ]);
  await act(async () => become('background'));
  await until(() => stored()[6]);
  await fireEvent.changeText(screen.getByPlaceholderText('Nhập đáp án'), '60');
  await screen.unmount();
  await until(() => stored()[6]?.[0] === '60');

  await open();
  await openSheet();
  await press(/^Câu 6/);
  expect(screen.getByPlaceholderText('Nhập đáp án')).toHaveProp('value', '60');
});

test('on a line that hangs the sheet goes on, and the photo waits, also for the next visit', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  world.server.faults.add({ path: '/storage/*', method: 'PUT', delay: 300_000 });
  await open();
  await openSheet();
  await press('C');
  await pass(2_500);
  expect([isIdle(), screen.getByRole('button', { selected: true })]).toEqual([
    true,
    button('Câu 2'),
  ]);
  await press(/^Câu 7/);
  await addPhoto();
  await until(() => button('Đang gửi ảnh'));
  await rest();
  await press('Nộp bài');
  await pass(31_000);
  expect(isAsked()).toBeOnTheScreen();
  expect(isHandedIn()).toBe(false);

  await screen.unmount();
  world.server.faults.clear();
  await pass(130_000);
  await open();
  await until(() => stored()[7]);
  expect(stored()).toEqual({ 1: [2], 7: ['photo'] });
  await handIn();
  const [done] = world.server.log.to('school/assigment-done');
  expect(done?.body).toMatchObject({ mobileAnswer: [{}, {}], s3Answer: [{}, {}] });
});

test('a photo that the phone still makes ready goes along, and so it does when the pupil leaves', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  mockWork = 4_000;
  await addPhoto();
  await screen.unmount();
  await open();
  await until(() => stored()[7]);
  await openSheet();
  await press(/^Câu 7/);
  await addPhoto();
  await rest();
  await press('Nộp bài');
  await until(() => isTold() ?? jest.mocked(showAlert).mock.calls.length > 0);
  expect([isHandedIn(), stored()]).toEqual([true, { 7: ['photo', 'photo'] }]);
});

test.each([
  ['made ready', () => (mockWork = 600_000)],
  ['sent', () => world.server.faults.add({ path: '/storage/homework/*', status: 500 })],
])('a photo that can’t be %s is asked about at each “Nộp bài”', async (_, fail) => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  fail();
  await addPhoto();
  await pass(5_000);
  const tryToHandIn = async (answer: string) => {
    await rest();
    await press('Nộp bài');
    await until(isAsked);
    await pass(600);
    expect(isHandedIn()).toBe(false);
    await press(answer);
  };
  await tryToHandIn('Làm tiếp');
  await openSheet();
  await tryToHandIn('Nộp thiếu ảnh');
  await until(isHandedIn);
});

test('a photo that comes to nothing is asked about, however long it is waited for', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  [mockWork, mockFails] = [20_000, true];
  await addPhoto();
  await rest();
  await press('Nộp bài');
  for (const _ of [1, 2]) {
    await until(isAsked);
    await pass(600);
    await press('Chờ xong rồi nộp');
  }
  await until(isAsked);
  expect(isHandedIn()).toBe(false);
});

test('nobody goes on answering while the homework is handed in without a photo', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  world.server.faults.add({ path: '/storage/homework/*', status: 500 });
  await addPhoto();
  await pass(5_000);
  await rest();
  await press('Nộp bài');
  await until(isAsked);
  await pass(600);
  expect(isAwake()).toBe(false);
  world.server.faults.add({ path: `${SCHOOL}/submit/*`, delay: 9_000 });
  await press('Nộp thiếu ảnh');
  await pass(5_000);
  expect([isHandedIn(), Boolean(button('Phiếu trả lời')), isAwake()]).toEqual([false, false, true]);
  await until(isTold);
  expect(isAwake()).toBe(false);
});

test.each([
  ['nothing', async () => {}],
  [
    'an answer',
    async () => {
      await openSheet();
      await press('C');
      await until(isIdle);
    },
  ],
])(
  'a player that was left while it waited hands in, and the next one, with %s since, tells so',
  async (_, answer) => {
    await getCreateAssignments({ assignId: PDF2025 });
    await open();
    await openSheet();
    await press(/^Câu 7/);
    world.server.faults.add({ path: '/storage/homework/*', delay: 60_000, count: 1 });
    await addPhoto();
    await rest();
    await press('Nộp bài');
    await until(isAsked);
    await pass(600);
    await press('Chờ xong rồi nộp');
    await screen.unmount();
    await open();
    await until(() => world.server.log.to('assignment/submit').length);
    await pass(1_000);
    await answer();
    await rest();
    await press('Nộp bài');
    const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
    await until(() => alerts().length);
    expect(alerts()).toEqual([expect.stringMatching(/đã được nộp từ lần trước/)]);
    expect(isTold()).toBeOnTheScreen();
  },
);

describe('homework that turns out to be in', () => {
  const EARLIER = /đã được nộp từ lần trước/;
  const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
  const answer = async (question: string, letter: string) => {
    await press(question);
    await press(letter);
    await until(isIdle);
  };
  const handInVainly = async () => {
    await rest();
    await pass(600);
    world.server.faults.add({ path: `${SCHOOL}/submit/*`, drop: 'reply', count: 1 });
    world.server.faults.add({ path: `${SCHOOL}/info/*`, status: 503, count: 1 });
    await press('Nộp bài');
    await until(() => alerts().length);
    expect(isHandedIn()).toBe(true);
  };
  const hasEarlier = async (isOver: () => unknown) => {
    await press('Nộp bài');
    await until(isOver);
    await pass(1_000);
    return alerts().some(text => EARLIER.test(String(text)));
  };

  test('is whole, though its reply was lost and the questions were answered out of order', async () => {
    await getCreateAssignments({ assignId: PDF2025 });
    await open();
    await openSheet();
    await answer('Câu 2', 'B');
    world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', status: 500, count: 1 });
    await answer('Câu 1', 'C');
    await handInVainly();
    await rest();
    expect(await hasEarlier(isTold)).toBe(false);
  });

  test.each([
    ['the service has closed it by itself', 'nothing', async () => {}, false],
    [
      'the pupil went on after a lost reply',
      'it',
      async () => {
        await handInVainly();
        await openSheet();
        await answer('Câu 2', 'C');
      },
      true,
    ],
    [
      'the line was dead before the end',
      'it',
      async () => {
        world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', status: 500 });
        await answer('Câu 2', 'C');
      },
      true,
    ],
    [
      'a player that was left has handed it in',
      'it',
      async (attempt: string) => {
        const other = handInOf(attempt, []);
        await other.send(async () => ({ status: 1 }));
        other.isWhole(false);
      },
      true,
    ],
  ])('after the end of the time, when %s, the pupil hears %s', async (...row) => {
    const [, , happen, isToldSo] = row;
    await getCreateAssignments({ assignId: TIMED });
    const [attempt] = world.server.db.homework.values();
    if (!attempt) throw new Error('Not begun');
    attempt.startTime -= 40 * 60;
    const { opened } = await open(TIMED);
    await openSheet();
    await answer('Câu 1', 'B');
    await happen(attempt.logId);
    for (let minute = 0; minute < 6; minute += 1) await step(60_000);
    attempt.submitTime = 1;
    world.server.faults.clear();
    expect(await hasEarlier(() => opened.length)).toBe(isToldSo);
  });

  test('is whole with what stood on the sheet at the end, though one reply was lost', async () => {
    await getCreateAssignments({ assignId: TIMED });
    const [attempt] = world.server.db.homework.values();
    if (attempt) attempt.startTime -= 44.5 * 60;
    const { opened } = await open(TIMED);
    await openSheet();
    await press(/^Câu 6/);
    await fireEvent.changeText(screen.getByPlaceholderText('Nhập đáp án'), '60');
    await until(() => screen.queryByText(/Thời gian làm bài đã hết/));
    world.server.faults.add({ path: `${SCHOOL}/submit/*`, drop: 'reply', count: 1 });
    expect([await hasEarlier(() => opened.length), stored()]).toEqual([false, { 6: ['60'] }]);
  });

  test('isn’t called whole where "Nộp bài" came before the end, and the last answer later', async () => {
    await getCreateAssignments({ assignId: TIMED });
    const [attempt] = world.server.db.homework.values();
    if (!attempt) throw new Error('Not begun');
    attempt.startTime -= 44.5 * 60;
    const { opened } = await open(TIMED);
    await openSheet();
    world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', status: 500 });
    await answer('Câu 1', 'B');
    await rest();
    await pass(600);
    world.server.faults.clear();
    world.server.faults.add({ path: '/storage/answers/*', method: 'GET', delay: 55_000, count: 1 });
    await press('Nộp bài');
    await until(() => screen.queryByText(/Thời gian làm bài đã hết/));
    expect(stored()).toEqual({});
    attempt.submitTime = 1;
    await until(() => opened.length);
    await pass(1_000);
    expect(alerts()).toEqual([expect.stringMatching(EARLIER)]);
  });
});

test('whoever hands in before the answers have come is told of a photo from the last run', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  const [attempt] = world.server.db.homework.values();
  const [extension, type] = ['png', 'image/png'];
  const kept = {
    asked: { stepId: `${PDF2025}.7`, stepIndex: 6 },
    address: '7.png',
    extension,
    type,
  };
  const { userId } = readClaims(world.token);
  const key = `${DEVICE_KEYS.unsentPhotos}${userId}/${attempt?.logId}`;
  await keyValueStore.setItem(key, JSON.stringify([kept]));
  world.server.faults.add({ path: '/storage/answers/*', method: 'GET', delay: 8_000, count: 1 });
  world.server.faults.add({ path: '/storage/homework/*', method: 'PUT', status: 500 });
  await open();
  await until(() => world.server.log.to('assignment/doing').length);
  await rest();
  await press('Nộp bài');
  await until(isAsked);
  expect(isHandedIn()).toBe(false);
});

test('a photo stands on the sheet once, and none is given up because the server closed the homework', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', delay: 9_000, count: 1 });
  await addPhoto();
  await until(() => button('Đang gửi ảnh'));
  await pass(5_000);
  expect([stored(), screen.getAllByRole('button', { name: 'Xóa ảnh' }).length]).toEqual([{}, 1]);
  await until(() => stored()[7]);

  world.server.faults.add({ path: '/storage/*', method: 'PUT', delay: 300_000 });
  await addPhoto();
  await until(() => button('Đang gửi ảnh'));
  const [attempt] = world.server.db.homework.values();
  if (attempt) attempt.submitTime = 1;
  await rest();
  await press('Nộp bài');
  await until(isAsked);
});

test('an answer that never arrived isn’t called handed in because the server closed the homework', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', status: 500 });
  await open();
  await openSheet();
  await press('C');
  await until(isIdle);
  const [attempt] = world.server.db.homework.values();
  if (attempt) attempt.submitTime = 1;
  await rest();
  await press('Nộp bài');
  await until(() => isTold() ?? jest.mocked(showAlert).mock.calls.length > 0);
  expect(isTold()).toBeNull();
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(/^Chưa gửi được hết câu trả lời/);
  const key = `${DEVICE_KEYS.answers}${readClaims(world.token).userId}+${attempt?.logId}`;
  expect(await keyValueStore.getItem(key)).toContain(`${PDF2025}.1`);
  await until(() => world.server.log.to('school/assigment-done')[0]?.body);
  expect(world.server.log.to('school/assigment-done')).toMatchObject([
    { body: { mobileAnswer: [{ optionId: [2] }], s3Answer: [] } },
  ]);
});

test('a photo goes also when it arrives while the pupil is asked whether to take it away', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  await addPhoto();
  await until(() => button('Đang gửi ảnh'));
  await press('Xóa ảnh');
  await until(() => stored()[7]);
  const [, , ways] = jest.mocked(showAlert).mock.lastCall ?? [];
  await act(async () => ways?.find(({ text }) => text === 'Xóa')?.onPress?.());
  await pass(1_000);
  expect([stored(), Boolean(button('Xóa ảnh'))]).toEqual([{ 7: [] }, false]);
});

test('who takes a photo away here leaves those that another device has added meanwhile', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press(/^Câu 7/);
  const [attempt] = world.server.db.homework.values();
  const elsewhere = [{ id: `${PDF2025}.7`, imageAnswer: ['https://velmora.example/other.png'] }];
  const bytes = Buffer.from(JSON.stringify(elsewhere));
  const type = 'application/json';
  world.server.db.files.set(`answers/homework/${attempt?.logId}.json`, { bytes, type });
  await addPhoto();
  await until(() => stored()[7]?.length === 2);
  await step(100);
  const [cross] = screen.getAllByRole('button', { name: 'Xóa ảnh' });
  if (cross) await tap(cross);
  const [, , ways] = jest.mocked(showAlert).mock.lastCall ?? [];
  await act(async () => ways?.find(({ text }) => text === 'Xóa')?.onPress?.());
  await pass(1_000);
  expect(stored()).toEqual({ 7: ['photo'] });
});

test('what stands here at the end of the time takes no place of what another device has given since', async () => {
  await getCreateAssignments({ assignId: TIMED });
  const [attempt] = world.server.db.homework.values();
  if (!attempt) throw new Error('Not begun');
  attempt.startTime -= 44 * 60;
  await open(TIMED);
  await openSheet();
  await press(/^Câu 6/);
  await fireEvent.changeText(screen.getByPlaceholderText('Nhập đáp án'), '60');
  await pass(10_000);
  const elsewhere = [{ id: `${TIMED}.6`, optionText: ['70'] }];
  const bytes = Buffer.from(JSON.stringify(elsewhere));
  const file = { bytes, type: 'application/json', modified: Date.now() };
  world.server.db.files.set(`answers/homework/${attempt.logId}.json`, file);
  await until(() => screen.queryByText(/Thời gian làm bài đã hết/));
  await pass(5_000);
  expect(stored()).toEqual({ 6: ['70'] });
});

test('nothing lands in the file of another attempt', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  // Begun anew elsewhere, and the address of this one has run out.
  const [attempt] = world.server.db.homework.values();
  if (attempt) attempt.logId = 'anew';
  world.server.faults.add({ path: '/storage/answers/*', method: 'PUT', status: 403, count: 1 });
  await press('C');
  await until(isIdle);
  await pass(5_000);
  expect([world.server.log.to('assignment/doing').length, stored()]).toEqual([2, {}]);
});

test('a homework that is in is called so, though the device can’t drop its record', async () => {
  await getCreateAssignments({ assignId: PDF2025 });
  await open();
  await openSheet();
  await press('C');
  await until(isIdle);
  const full = new Error('Database is locked');
  const drop = jest.spyOn(keyValueStore, 'removeItem').mockRejectedValue(full);
  await rest();
  await press('Nộp bài');
  await until(() => isTold() ?? jest.mocked(showAlert).mock.calls.length > 0);
  drop.mockRestore();
  expect([Boolean(isTold()), isHandedIn()]).toEqual([true, true]);
});

test('a homework that is refused stays open', async () => {
  await getCreateAssignments({ assignId: TIMED });
  const { store } = await open(TIMED);
  await openSheet();
  await press('B');
  await until(isIdle);
  await rest();
  await press('Nộp bài');
  await until(() => jest.mocked(showAlert).mock.calls.length);
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe(
    'Cần làm tối thiểu 3 phút mới có thể nộp bài',
  );
  expect([isHandedIn(), stored()]).toEqual([false, { 1: [1] }]);
  const { stringQr } = store.getState().pdfAnswersCached.pdfAnswersCached[TIMED] ?? {};
  expect(stringQr).toBe(`${TIMED}.1777777`);
});

test('an hour off the clock, the time ends when it should; what is typed goes along', async () => {
  // The phone is ahead of all servers.
  const clock = -3_600_000;
  world.server.faults.add({ path: '/*', clockOffset: clock });
  await getCreateAssignments({ assignId: TIMED });
  const { opened } = await open(TIMED);
  await openSheet();
  await press(/^Câu 6/);
  await fireEvent.changeText(screen.getByPlaceholderText('Nhập đáp án'), '60');
  const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
  for (let minute = 1; minute < 44; minute += 1) await step(60_000);
  expect([button('Nộp bài'), hideKeyboard.mock.calls]).toEqual([undefined, []]);
  for (let minute = 1; minute < 4; minute += 1) await step(60_000);
  // On an iPhone it would cover the only button, and a swipe from the edge leave.
  expect(hideKeyboard).toHaveBeenCalled();
  const [place] = screen.container.queryAll(({ props }) => 'gestureEnabled' in props);
  expect(place?.props.gestureEnabled).toBe(false);
  world.server.faults.add({ path: `${SCHOOL}/submit/*`, drop: 'request', count: 1 });
  await press('Nộp bài');
  const hasAlert = () => jest.mocked(showAlert).mock.calls.length;
  const tryAgain = async () => {
    const ways = jest.mocked(showAlert).mock.lastCall?.[2];
    jest.mocked(showAlert).mockClear();
    const labels = ways?.map(({ text }) => text);
    expect([opened, isHandedIn(), labels]).toEqual([[], false, ['Thoát', 'Thử lại']]);
    ways?.at(-1)?.onPress?.();
  };
  await until(hasAlert);
  // A whole class hands in at once.
  const { fetch } = globalThis;
  const busy = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, options) =>
      String(address).includes('/submit/')
        ? new Response('{"status":0,"message":"Máy chủ đang bận"}')
        : fetch(address, options),
    );
  await tryAgain();
  await until(hasAlert);
  busy.mockRestore();
  await tryAgain();
  await until(() => opened.length);
  expect([opened, isHandedIn(), stored()]).toEqual([[['GO_BACK']], true, { 6: ['60'] }]);
});
