/** Handing photographed homework in: only what the server has may count as handed in. */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { delay } from '@/shared/time';
import { getCreateAssignments } from '@/store/school-online/api';
import { withStandIn } from '@/store/testing/standIn';
import type { Fault } from '../../../../../stand-in/core/faults.ts';
import { step, tap, until, withOwnClock } from '../../testing/pace';
import { HomeWorkCamera } from './HomeWorkCamera';

// No alert opens here. The tests read the recorded calls and run a button's onPress themselves.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');
jest.mock('@/platform/keep-awake', () => require('@/platform/keep-awake/fake'));
const { isAwake } = require('@/platform/keep-awake/fake');
jest.mock('@/platform/pdf-view', () => ({ PdfView: () => null }));
jest.mock('@/platform/uploads', () => require('@/platform/uploads/fake'));
// Goes straight on, as if the pupil had allowed the camera.
jest.mock('@/shared/permissions/prompts', () => ({
  checkPermissionCamera: (next: () => void) => next(),
}));
/**
 * Jest lets a hoisted mock factory use these outer variables because their names begin with mock.
 * The counter isn't reset between tests, so each picked picture gets an address of its own.
 */
let mockTaken = 0;
/** Milliseconds that the phone takes for the next photo, where it isn't done at once. */
let mockWork = 0;
/**
 * Makes scaling fail until beforeEach turns it off again. mockWork needs no such reset after use,
 * since scalePicture clears it.
 */
let mockFails = false;
jest.mock('@/platform/pictures', () => ({
  pickPicture: async () => ({ uri: `trang-${++mockTaken}`, width: 600, height: 800 }),
  scalePicture: async (uri: string) => {
    // The time is taken and cleared before the wait, so it slows one photo and not those chosen
    // meanwhile. A failure comes after the wait, which allows a photo that is slow and then fails.
    const time = mockWork;
    mockWork = 0;
    if (time) await new Promise(resolve => setTimeout(resolve, time));
    if (mockFails) throw new Error('No memory');
    return { uri };
  },
  lastingAddress: async (uri: string) => uri,
}));

const world = withStandIn();
const TO_DO = 'TOAN-9A1-duong-tron';
/**
 * Homework with a time limit. The tests count on its time being out 15 minutes after the start,
 * and not yet after 14.
 */
const TIMED = 'TIENGANH-9A1-viet-15';

/**
 * Gives the server's own record, so a test can also change it, as by moving startTime back. It
 * throws unless the homework was begun, which is why tests call getCreateAssignments first. The
 * space before the id keeps a longer id with the same ending from matching.
 */
const attemptAt = (assignId: string) => {
  const all = [...world.server.db.homework];
  const [, found] = all.find(([key]) => key.endsWith(` ${assignId}`)) ?? [];
  if (!found) throw new Error('Not begun');
  return found;
};
/**
 * Returns the list of screens that were navigated to. While it is empty the pupil is still in the
 * player.
 */
const open = async (assignId = TO_DO) => {
  const { token } = world;
  const itemData = { assignId, title: 'Bài tập' };
  return (await renderScreen(HomeWorkCamera, { token, params: { itemData } })).opened;
};
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await fireEvent.press(button);
  return button;
};
const askedAtHandIn = async () => {
  // The press itself ends only with the pupil's decision.
  await tap(await screen.findByRole('button', { name: 'Nộp bài' }));
  await screen.findByText(/^Có ảnh chưa gửi được/);
  await delay(600);
};
/**
 * The second argument of showAlert is the message.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
/**
 * Returns the whole call, so that a test can look at the message and at the buttons.
 */
const lastAlert = async () => {
  await waitFor(() => expect(alerts()).not.toEqual([]));
  return jest.mocked(showAlert).mock.calls.at(-1);
};

// Without the clearing, an alert of an earlier test would satisfy lastAlert at once.
beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  mockFails = false;
});

/**
 * isDone tells whether a single request is enough. With a lost reply it is, because the server had
 * already taken the homework in; with a lost request the server knows nothing and the pupil must
 * press again.
 */
const FAULTS: [name: string, fault: Omit<Fault, 'path'>, isDone: boolean][] = [
  ['no fault', {}, true],
  ['a lost request', { drop: 'request' }, false],
  ['a lost reply', { drop: 'reply' }, true],
  ['500', { status: 500 }, false],
  ['403', { status: 403 }, false],
  ['a wrong body', { malformed: true }, true],
];

test.each(FAULTS)('handing in with %s', async (_name, fault, isDone) => {
  await getCreateAssignments({ assignId: TO_DO });
  const opened = await open();
  await press('Phiếu trả lời');
  await press('Chọn ảnh');
  await screen.findByRole('button', { name: 'Ảnh 1' });
  await press('Đóng');

  // Slow, so that the second tap comes while the first is on its way.
  const path = '/main/api/school-online/assignment/submit/*';
  // count: 1 spoils the first request alone, so the second try gets through.
  world.server.faults.add({ path, delay: 800, ...fault, count: 1 });
  await press('Tạm dừng');
  const button = await screen.findByRole('button', { name: 'Nộp bài' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  if (!isDone) {
    await lastAlert();
    // A failed try must neither open the result nor leave a submit time on the server.
    expect([opened, attemptAt(TO_DO).submitTime]).toEqual([[], undefined]);
    // A refusal closes the dialog, an outage leaves it for the next try.
    if (!screen.queryByRole('button', { name: 'Nộp bài' })) await press('Tạm dừng');
    await press('Nộp bài');
  }
  await waitFor(() => expect(opened).toMatchObject([['SchoolResultPmg', { assignId: TO_DO }]]));
  expect(attemptAt(TO_DO)).toMatchObject({
    photos: [expect.any(String)],
    submitTime: expect.any(Number),
  });
  // One request for a hand-in that worked, two with the second try. Had the double tap got
  // through, there would be one more.
  expect(world.server.log.to('submit/v2')).toHaveLength(isDone ? 1 : 2);
});

test('a photo on its way locks nothing, and two quick taps take one photo away', async () => {
  await getCreateAssignments({ assignId: TO_DO });
  await open();
  await press('Phiếu trả lời');
  // The first upload hangs for five seconds, while the other two photos are chosen regardless.
  world.server.faults.add({ path: '/storage/*', delay: 5_000, count: 1 });
  for (const _ of [1, 2, 3]) await press('Chọn ảnh');
  await screen.findByRole('button', { name: 'Đang gửi ảnh 3' });
  // The crosses are looked up before the first press, so both presses hit what was on the screen
  // then. One photo of three goes, and two stay.
  const crosses = screen.getAllByRole('button', { name: /^Xóa ảnh/ });
  for (const cross of crosses.slice(0, 2)) await fireEvent.press(cross);
  await waitFor(() => expect(attemptAt(TO_DO).photos).toHaveLength(2));
});

test('with a photo that can’t be sent the pupil decides', async () => {
  await getCreateAssignments({ assignId: TO_DO });
  const opened = await open();
  await press('Phiếu trả lời');
  // Without a count the fault hits each upload, so sending again can't help and the pupil has to
  // choose.
  world.server.faults.add({ path: '/storage/*', status: 500 });
  await press('Chọn ảnh');
  await screen.findByRole('button', { name: 'Gửi lại ảnh 1' });
  await press('Đóng');
  await press('Tạm dừng');
  await askedAtHandIn();
  expect(opened).toEqual([]);
  await press('Nộp thiếu ảnh');
  await waitFor(() => expect(opened).toMatchObject([['SchoolResultPmg', { assignId: TO_DO }]]));
});

test('a photo that fails after the first warning is told at the end of the time, too', async () => {
  await getCreateAssignments({ assignId: TIMED });
  // Five minutes in, the pupil is past the three-minute minimum and still has time left.
  attemptAt(TIMED).startTime -= 5 * 60;
  const opened = await open(TIMED);
  world.server.faults.add({ path: '/storage/*', status: 500 });
  const photograph = async (number: number) => {
    await press('Phiếu trả lời');
    await press('Chọn ảnh');
    await screen.findByRole('button', { name: `Gửi lại ảnh ${number}` });
    await press('Đóng');
  };
  await photograph(1);
  await press('Tạm dừng');
  await askedAtHandIn();
  await press('Làm tiếp');
  await photograph(2);

  // Five minutes gone and a clock set eleven ahead make sixteen, which is past the end. The app
  // learns of it when it becomes active again.
  world.server.faults.add({ path: '/time/*', clockOffset: 11 * 60_000 });
  await act(async () => become('active'));
  await screen.findByText('Đã hết thời gian làm bài.');
  await askedAtHandIn();
  // With the time out, going on working is no longer offered, and nothing has been handed in
  // without the pupil's word.
  expect([screen.queryByText('Làm tiếp'), opened]).toEqual([null, []]);
});

describe('the pupil may go without photos, never without the list', () => {
  // The long delays below, up to 900 seconds, pass on the test's own clock, moved by step and
  // until.
  withOwnClock();
  const LIST = '/main/api/school-online/assignment-pmg/update-answer';
  const button = (name: string) => screen.queryByRole('button', { name });
  const touch = async (name: string) => {
    await until(() => button(name));
    await tap(screen.getByRole('button', { name }));
    await step(10);
  };
  // Takes one photo for each name given and waits for a button of that name, so the names also say
  // how each photo must fare. It ends with the pause dialog open, ready for handIn.
  const photograph = async (...shown: string[]) => {
    await touch('Phiếu trả lời');
    for (const name of shown) {
      await touch('Chọn ảnh');
      await until(() => button(name));
    }
    await touch('Đóng');
    await step(1_000);
    await touch('Tạm dừng');
  };
  /** What the pupil is told; nothing when the result opens. */
  const handIn = async (opened: unknown[]) => {
    // Earlier alerts stay recorded, so only a growing count shows that this press was answered
    // with one.
    const told = alerts().length;
    await touch('Nộp bài');
    await until(() => opened.length > 0 || alerts().length > told || button('Chờ xong rồi nộp'));
    if (button('Chờ xong rồi nộp')) return 'asked';
    return opened.length > 0 ? undefined : alerts().at(-1);
  };
  // Answers the question that handIn reported as asked, and waits until the result opens.
  const decide = async (name: string, opened: unknown[]) => {
    await step(600);
    await touch(name);
    await until(() => opened.length > 0);
  };

  test('photos that arrive beside one that hangs are handed in', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    world.server.faults.add({ path: '/storage/*', status: 503 });
    await photograph('Gửi lại ảnh 1', 'Gửi lại ảnh 2', 'Gửi lại ảnh 3');
    world.server.faults.clear();
    // Of the three failed photos the first to be sent again hangs for 300 seconds. The other two
    // arrive meanwhile, so two are expected in the homework.
    world.server.faults.add({ path: '/storage/*', delay: 300_000, count: 1 });
    expect(await handIn(opened)).toBe('asked');
    await decide('Nộp thiếu ảnh', opened);
    expect(attemptAt(TO_DO).photos).toHaveLength(2);
  });

  test('whoever waits on hands in all of them, however slow the line is', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    world.server.faults.add({ path: '/storage/*', status: 503 });
    await photograph('Gửi lại ảnh 1', 'Gửi lại ảnh 2');
    expect(await handIn(opened)).toBe('asked');
    world.server.faults.clear();
    // The photo takes 40 seconds and the list 25 more. Whoever chose to wait must not be cut off
    // by either.
    world.server.faults.add({ path: '/storage/*', delay: 40_000, count: 1 });
    world.server.faults.add({ path: LIST, delay: 25_000, count: 1 });
    // While the question is open the phone may sleep. It must stay awake during the wait that
    // follows, and may sleep again once the result is open.
    expect(isAwake()).toBe(false);
    await step(600);
    await touch('Chờ xong rồi nộp');
    expect(isAwake()).toBe(true);
    await until(() => opened.length > 0);
    expect(attemptAt(TO_DO).photos).toHaveLength(2);
    expect(isAwake()).toBe(false);
  });

  /** A photo that the phone takes so long for. */
  const photographSlowly = async (time: number) => {
    await touch('Phiếu trả lời');
    // Set just before the choice, since the next photo to be scaled uses it up.
    mockWork = time;
    await touch('Chọn ảnh');
    await touch('Đóng');
    await touch('Tạm dừng');
  };

  test('a photo that is still being made smaller is handed in, and known before the pupil is gone', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    await photographSlowly(5_000);
    await touch('Thoát');
    const [yes] = jest.mocked(showAlert).mock.lastCall?.[2] ?? [];
    // void keeps act from waiting for the press to end, because leaving lasts until the photo is
    // ready and the clock has yet to be moved.
    await act(async () => void yes?.onPress?.());
    // Three of the five seconds have gone, so the pupil must still be held here.
    await step(3_000);
    expect(opened).toEqual([]);
    await until(() => opened.length);
    await until(() => attemptAt(TO_DO).photos.length === 1);
    await screen.unmount();

    const again = await open();
    await photographSlowly(5_000);
    expect(await handIn(again)).toBeUndefined();
    // One photo from the first visit and one from this one.
    expect(attemptAt(TO_DO).photos).toHaveLength(2);
  });

  test('a photo that comes to nothing is asked about, however long it is waited for', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    mockFails = true;
    await photographSlowly(20_000);
    expect(await handIn(opened)).toBe('asked');
    // Each further wait must end in the same question, and never in handing in without the pupil's
    // consent.
    for (const _ of [1, 2]) {
      await step(600);
      await touch('Chờ xong rồi nộp');
      await until(() => screen.queryByText(/^Có ảnh chưa gửi được/));
    }
    expect([opened, attemptAt(TO_DO).submitTime]).toEqual([[], undefined]);
  });

  test('a choice that never ends costs one word, and keeps nobody from adding another photo', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    // Fifteen minutes stand for a choice that doesn't end. The delay is used up by this photo, so
    // the next one is done at once and becomes number 1.
    await photographSlowly(900_000);
    await touch('Đóng');
    await step(1_000);
    await photograph('Ảnh 1');
    expect(await handIn(opened)).toBe('asked');
    await decide('Nộp thiếu ảnh', opened);
    expect(attemptAt(TO_DO).photos).toHaveLength(1);
  });

  test.each([
    ['after', false],
    ['just before', true],
  ])(
    'a photo taken %s a player that was left hands the homework in is no part of it',
    async (...row) => {
      // The first entry of the row only completes the test's title.
      const [, isBefore] = row;
      await getCreateAssignments({ assignId: TO_DO });
      const left = await open();
      // The first player's upload takes 60 seconds. The pupil chooses to wait and then leaves, and
      // that player still hands the homework in after it is unmounted.
      world.server.faults.add({ path: '/storage/*', delay: 60_000, count: 1 });
      await photograph('Đang gửi ảnh 1');
      expect(await handIn(left)).toBe('asked');
      await step(600);
      await touch('Chờ xong rồi nộp');
      await screen.unmount();
      const opened = await open();
      const isIn = () => attemptAt(TO_DO).submitTime;
      // An upload held for 90 seconds outlasts the 60 that the left player waits for. In the other
      // case the photo is taken only once the homework is in.
      if (isBefore) world.server.faults.add({ path: '/storage/*', delay: 90_000, count: 1 });
      else await until(isIn);
      await step(1_000);
      await touch('Phiếu trả lời');
      await touch('Chọn ảnh');
      await touch('Đóng');
      await until(isIn);
      await step(1_000);
      await touch('Tạm dừng');
      await touch('Nộp bài');
      await until(() => opened.length);
      await step(1_000);
      // The homework keeps its single photo, and the pupil is told that it was handed in earlier.
      expect([attemptAt(TO_DO).photos, alerts().at(-1)]).toEqual([
        [expect.any(String)],
        expect.stringMatching(/đã được nộp từ lần trước/),
      ]);
    },
  );

  test('what the last visit left goes out when the homework opens', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    await open();
    world.server.faults.add({ path: '/storage/*', status: 503 });
    await photograph('Gửi lại ảnh 1');
    await screen.unmount();
    world.server.faults.clear();
    // Opening is enough: no button is pressed before the photo reaches the server.
    await open();
    await until(() => attemptAt(TO_DO).photos.length === 1);
  });

  test('with all photos saved a list that can’t be read holds nobody up', async () => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    await photograph('Ảnh 1');
    await until(() => attemptAt(TO_DO).photos.length === 1);
    await step(1_000);
    // Added only now, because opening the homework reads the same path.
    world.server.faults.add({ path: '/main/*/doing/*', status: 503 });
    expect(await handIn(opened)).toBeUndefined();
    expect(attemptAt(TO_DO).photos).toHaveLength(1);
  });

  test('after the end of the time a busy server leaves another try', async () => {
    await getCreateAssignments({ assignId: TIMED });
    attemptAt(TIMED).startTime -= 15 * 60;
    const opened = await open(TIMED);
    await until(() => screen.queryByText('Đã hết thời gian làm bài.'));
    const path = '/main/*/submit/*';
    world.server.faults.add({ path, status: 503, count: 1 });
    await handIn(opened);
    const ways = jest.mocked(showAlert).mock.lastCall?.[2];
    // After the end the alert itself must offer leaving and another try.
    expect([opened, ways?.map(way => way.text)]).toEqual([[], ['Thoát', 'Thử lại']]);
    await act(async () => void ways?.at(-1)?.onPress?.());
    await until(() => opened.length);
    expect(attemptAt(TIMED).submitTime).toBeDefined();
  });

  test.each([
    ['is refused', { status: 503 }],
    ['hangs', { delay: 600_000 }],
  ])('while the list %s nothing is handed in, also after the end', async (_name, fault) => {
    await getCreateAssignments({ assignId: TIMED });
    // One minute is left, enough to take the photo before the time runs out.
    attemptAt(TIMED).startTime -= 14 * 60;
    const opened = await open(TIMED);
    world.server.faults.add({ path: LIST, ...fault });
    await photograph('Ảnh 1');
    await until(() => screen.queryByText('Đã hết thời gian làm bài.'));
    for (const _ of [1, 2]) {
      await touch('Nộp bài');
      // The exit button is off while a hand-in runs, so its return marks the end of the try.
      await until(() => !button('Thoát')?.props.accessibilityState.disabled);
      // Not even a request to submit may go out while the list isn't saved.
      expect(world.server.log.to('submit')).toEqual([]);
      expect(alerts().at(-1)).toMatch(/chưa được nộp.*kết nối mạng/);
    }
    world.server.faults.clear();
    await step(140_000);
    expect(await handIn(opened)).toBeUndefined();
    expect(attemptAt(TIMED).photos).toHaveLength(1);
  });

  test.each([
    ['with every photo leads to its result', 0, undefined],
    [
      'without one says so',
      1,
      expect.stringMatching(/đã được nộp từ trước nên không có những ảnh/),
    ],
  ])('a homework that the server has closed %s', async (_name, failures, told) => {
    await getCreateAssignments({ assignId: TO_DO });
    const opened = await open();
    if (failures) world.server.faults.add({ path: LIST, status: 503 });
    await photograph('Ảnh 1');
    // Waits for the server's answer to the list, so that closing the homework below can't overtake
    // it.
    await until(() => world.server.log.to('update-answer')[0]?.status);
    await step(100);
    // Closes the homework on the server behind the app's back, and the next line refuses to let it
    // be read.
    attemptAt(TO_DO).submitTime = 1;
    world.server.faults.add({ path: '/main/*/doing/*', status: 403 });
    expect(await handIn(opened)).toBeUndefined();
    await step(1_000);
    // Picks out the notice about photos that came too late. With each photo saved there is none,
    // and find gives undefined.
    expect(alerts().find(text => text?.startsWith('Bài của bạn'))).toEqual(told);
  });
});

test('a task that doesn’t load offers another try, and nothing to hand in', async () => {
  await getCreateAssignments({ assignId: TO_DO });
  // Only the first load fails, so the reload further down succeeds.
  world.server.faults.add({ path: '/main/*/doing/*', status: 500, count: 1 });
  await open();
  await screen.findByText('Không tải được dữ liệu');
  expect(screen.queryByText('Phiếu trả lời')).toBeNull();
  await press('Tạm dừng');
  // With no homework loaded this press must do nothing, which the empty log at the end confirms.
  await press('Nộp bài');
  await press('Đóng');
  await press('Tải lại dữ liệu');
  await screen.findByText('Phiếu trả lời');
  expect(world.server.log.to('submit')).toEqual([]);
});

test('too early the pupil stays; once the time is out, only handing in and leaving are left', async () => {
  await getCreateAssignments({ assignId: TIMED });
  const opened = await open(TIMED);
  await screen.findByRole('timer');
  await press('Tạm dừng');
  // The homework has just begun, so the three-minute minimum isn't reached and the server's
  // refusal is shown.
  await press('Nộp bài');
  expect((await lastAlert())?.[1]).toBe('Cần làm tối thiểu 3 phút mới có thể nộp bài');
  expect([opened, attemptAt(TIMED).submitTime]).toEqual([[], undefined]);
  await screen.unmount();

  // Moved back while no player is open, so the second visit finds the time already out.
  attemptAt(TIMED).startTime -= 15 * 60;
  const again = await open(TIMED);
  await screen.findByText('Đã hết thời gian làm bài.');
  expect(screen.queryByRole('button', { name: 'Đóng' })).toBeNull();
  await press('Nộp bài');
  await waitFor(() => expect(again).toMatchObject([['SchoolResultPmg', { assignId: TIMED }]]));
});
