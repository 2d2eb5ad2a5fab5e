/** Papers that teachers give out, and homework answered with files: each way to hand in, on a bad line too. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({
  contextOptions: { reducedMotion: 'reduce' },
  permissions: ['camera', 'microphone'],
});

const ID = 'TOAN-9A1-do-cao';
const FAILED = 'Nộp bài không thành công! ❌';
const DONE = 'Nộp bài thành công! ✅';

const sheet = (name: string) =>
  new URL(`../stand-in/homework/sheets/${name}`, import.meta.url).pathname;
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** From the message about the homework, by its card. */
const open = async (page: Page, action = 'Bắt đầu') => {
  await command(page, 'pressNotification', {
    view: 'Assign_Class_Student',
    classId: 'TOAN-9A1',
    assignId: ID,
  });
  await button(page, action).click();
  await expectSeen(page.getByText('Mô tả yêu cầu'));
};
const choose = async (page: Page, way: string) => {
  await button(page, 'Nộp bài').last().click();
  await button(page, way).click();
  await expectSeen(page.getByText('Shared File'));
};
const pick = async (page: Page, name: string, ...files: string[]) => {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  await (await chooser).setFiles(files.map(sheet));
};

/** What the server holds; the stand-in refuses files that nobody has stored. */
const handedIn = ({ db }: StandIn) =>
  [...db.homework].find(([key]) => key.endsWith(` ${ID}`))?.[1].shared;
const mark = ({ db }: StandIn) => {
  const attempt = [...db.homework].find(([key]) => key.endsWith(` ${ID}`))?.[1];
  if (attempt) attempt.mark = { totalScore: 9, noteTeacher: '<p>Đo rất cẩn thận.</p>' };
};
const forget = ({ db }: StandIn) => {
  for (const key of db.homework.keys()) if (key.endsWith(` ${ID}`)) db.homework.delete(key);
};

const record = async (page: Page) => {
  await button(page, 'Ghi âm').click();
  await expect(page.getByRole('timer')).toHaveText(/0:0[2-9]/);
  await button(page, 'Dừng ghi âm').click();
  await expectSeen(page.getByText('Câu trả lời của bạn'));
};
const watch = async (page: Page) => {
  const seen = page.locator('video');
  await seen.evaluate((video: HTMLVideoElement) => video.play());
  await expect
    .poll(() => seen.evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0.5);
};
/** `more` bytes behind it make it as large as a longer one. */
const film = (more: number) => async (page: Page) => {
  await page.evaluate(bytes => Object.assign(window, { more: bytes }), more);
  await button(page, 'Quay').click();
  await expectSeen(button(page, 'Dừng quay'));
  await page.waitForTimeout(1_500);
  await button(page, 'Dừng quay').click();
  await expectSeen(page.getByText('Ghi lại video'));
  await watch(page);
};
/** Notes which films the browser still keeps. */
const noteFilms = () => {
  const films = new Set<string>();
  const { createObjectURL, revokeObjectURL } = URL;
  URL.createObjectURL = (made: Blob) => {
    if (!made.type.startsWith('video/')) return createObjectURL(made);
    const { more } = Object(window);
    const address = createObjectURL(new Blob([made, new Uint8Array(more)], { type: made.type }));
    films.add(address);
    return address;
  };
  URL.revokeObjectURL = address => {
    films.delete(address);
    revokeObjectURL(address);
  };
  Object.assign(window, { films });
};
/** What the teacher gets, too. */
const PLAYED: Record<string, ((page: Page) => Promise<void>) | undefined> = {
  Link: async page => {
    await button(page, 'Xem file Link').first().click();
    await expectSeen(page.getByRole('link', { name: 'Mở trong tab mới' }));
    await shot(page, 'shared-link');
    await button(page, 'Đóng').click();
  },
  'File ghi âm': async page => {
    await button(page, 'Nghe').click();
    await expectSeen(button(page, 'Tạm dừng'));
  },
  'Ghi video': watch,
};
const draw = async (page: Page) => {
  const box = await page.getByTestId('canvas').boundingBox();
  const [x, y] = [(box?.x ?? 0) + 80, (box?.y ?? 0) + 120];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 150, y + 80, { steps: 10 });
  await page.mouse.up();
  await button(page, 'Lưu').click();
  // An alert may already lie over it.
  await expect(page.getByText('Vẽ lại')).toBeVisible();
};

const WAYS: [way: string, work: (page: Page) => Promise<unknown>, types: number[], seen: string][] =
  [
    ['File ghi âm', record, [6], 'Xem file ghi âm'],
    ['Ghi video', film(0), [7], 'Mô tả của học sinh:'],
    ['Ghi video', film(2_100_000), [7], 'Mô tả của học sinh:'],
    [
      'Ảnh',
      async page => {
        await pick(page, 'Thêm ảnh', 'bai-lam.png');
        await expect(button(page, 'Xóa ảnh')).toHaveCount(1);
        // The same photo again stays one.
        await pick(page, 'Thêm ảnh', 'bai-lam.png');
        await pick(page, 'Thêm ảnh', 'unit-2-trang-1.png');
        await expect(button(page, 'Xóa ảnh')).toHaveCount(2);
      },
      [8, 8],
      'Mô tả của học sinh:',
    ],
    [
      'Link',
      async page => {
        const field = page.getByPlaceholder('Nhập link url');
        for (const link of ['velmora.example/nhom-3', 'https://a.velmora.example/x?b=1&c=2']) {
          await field.fill(link);
          await button(page, 'Thêm').click();
          await expect(field).toHaveValue('');
        }
      },
      [1, 1],
      'Xem file Link',
    ],
    [
      'Upload',
      page => pick(page, 'Thêm file', 'phieu-hoc-tap.docx', 'khao-sat.xlsx'),
      [3, 5],
      'Xem file',
    ],
    [
      'Vẽ hình',
      async page => {
        await draw(page);
        await page.getByPlaceholder('Nhập nội dung').fill('Cây bàng');
        await page.getByText('Vẽ lại').click();
        await draw(page);
        await expect(page.getByPlaceholder('Nhập nội dung')).toHaveValue('Cây bàng');
      },
      [9],
      'Xem file vẽ tay',
    ],
    [
      'Youtube',
      page => page.getByPlaceholder('Điền link youtube').fill('https://youtu.be/abcdefghijk'),
      [10],
      'Xem file Youtube',
    ],
  ];

test('each way to hand in has its result', { tag: '@tablet' }, async ({ page, standIn }) => {
  test.setTimeout(400_000);
  await page.addInitScript(noteFilms);
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  for (const [way, work, types, seen] of WAYS) {
    await open(page);
    await choose(page, way);
    await work(page);
    await page.getByPlaceholder('Nhập nội dung').fill(`Cách làm: ${way}`);
    // It waits by itself for what was captured.
    await expect(page.getByLabel('Đang gửi')).toBeHidden();
    await shot(page, `shared-${types[0]}`);
    await button(page, 'Nộp bài').last().dblclick();
    await expectSeen(page.getByText(DONE));
    // Back past the task, on the list that shows its new status.
    await expect(button(page, /^Dự án: Đo chiều cao/)).toContainText('Đã gửi bài');
    const { listFileAnswer = [], descriptionAnswer } = handedIn(standIn) ?? {};
    expect(listFileAnswer.map(({ typeFile }) => typeFile).sort(), way).toEqual(types);
    expect(descriptionAnswer).toBe(`Cách làm: ${way}`);

    mark(standIn);
    await command(page, 'navigate', 'SchoolTabResultSharedFile', { assignId: ID, title: 'Dự án' });
    await expectSeen(page.getByText('Đo rất cẩn thận.'));
    await expectSeen(page.getByText(seen).first());
    await PLAYED[way]?.(page);
    expect(await page.evaluate(() => [...Object(window).films])).toEqual([]);
    await command(page, 'pressBack');
    forget(standIn);
  }
  expect(standIn.log.to('assignment-file-share/submit')).toHaveLength(WAYS.length);
});

test('in a browser a photo that it can’t draw is refused, and F5 asks before a drawing is lost', async ({
  page,
}) => {
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await open(page);
  await choose(page, 'Ảnh');
  // Chrome names no type for an iPhone's own kind.
  for (const mimeType of ['image/heic', 'application/octet-stream']) {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Thêm ảnh').click();
    const photo = { name: 'IMG_0001.HEIC', mimeType, buffer: Buffer.from('ftypheic') };
    await (await chooser).setFiles(photo);
    await expectSeen(page.getByText('Kích thước ảnh không hợp lệ'));
    await button(page, 'OK').click();
    await expect(button(page, 'Xóa ảnh')).toHaveCount(0);
  }

  await command(page, 'pressBack');
  await choose(page, 'Vẽ hình');
  await page.getByTestId('canvas').click();
  const asked = page.waitForEvent('dialog');
  void page.reload().catch(() => undefined);
  const question = await asked;
  expect(question.type()).toBe('beforeunload');
  await question.dismiss();
  await expect(page.getByTestId('canvas').locator('path')).toHaveCount(1);
});

const FAULTS = {
  'lost request': { drop: 'request' },
  'lost reply': { drop: 'reply' },
  '500': { status: 500 },
} as const;
const ADDRESS = { path: '/main/*/presign-upload' };
const UPLOAD = { path: '/storage/*', method: 'PUT' };
const SUBMISSION = { path: '/main/*/assignment-file-share/submit' };

test('a bad line loses no capture, and calls nothing sent that was not', async ({
  page,
  standIn,
}) => {
  test.setTimeout(400_000);
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  const submit = () => button(page, 'Nộp bài').last();

  // Faults last until they were seen: a browser repeats by itself what got lost.
  for (const [name, fault] of Object.entries(FAULTS)) {
    await open(page);
    await choose(page, 'Vẽ hình');
    standIn.faults.add({ ...ADDRESS, ...fault });
    await draw(page);
    const told = page.getByText(/Tải file lên không thành công/);
    await expectSeen(told);
    standIn.faults.clear();
    await button(page, 'OK').click();
    // The same picture goes again, and meets the next fault.
    standIn.faults.add({ ...UPLOAD, ...fault });
    await submit().click();
    await expectSeen(told);
    standIn.faults.clear();
    await button(page, 'OK').click();
    expect(handedIn(standIn), name).toBeUndefined();

    standIn.faults.add({ ...SUBMISSION, ...fault });
    await submit().click();
    if (fault !== FAULTS['lost reply']) {
      await expectSeen(page.getByText(FAILED));
      standIn.faults.clear();
      expect(handedIn(standIn), name).toBeUndefined();
      await submit().click();
    }
    await expectSeen(page.getByText(DONE));
    standIn.faults.clear();
    expect(handedIn(standIn)?.listFileAnswer).toHaveLength(1);
    forget(standIn);
  }

  // One photo of two is lost: nothing is handed in until both are there.
  await open(page);
  await choose(page, 'Ảnh');
  await pick(page, 'Thêm ảnh', 'bai-lam.png');
  await pick(page, 'Thêm ảnh', 'unit-2-trang-1.png');
  await expect(button(page, 'Xóa ảnh')).toHaveCount(2);
  standIn.faults.add({ ...UPLOAD, status: 503, count: 1 });
  const uploads = () => standIn.log.to('homework/shared', 'PUT').length;
  const before = uploads();
  await submit().click();
  await expectSeen(page.getByText('Gặp lỗi khi upload ảnh'));
  expect(handedIn(standIn)).toBeUndefined();
  await button(page, 'OK').click();
  // A slow line: a second press is none.
  const sent = standIn.log.to('file-share/submit').length;
  standIn.faults.add({ ...UPLOAD, delay: 2_000 });
  standIn.faults.add({ ...SUBMISSION, delay: 2_000 });
  await submit().click();
  await submit().click({ force: true });
  await expect.poll(() => standIn.log.to('file-share/submit').length).toBe(sent + 1);
  // The pupil steps back to the task meanwhile: once handed in, it isn't offered again.
  await button(page, 'Quay lại').last().click();
  await expectSeen(page.getByText('Mô tả yêu cầu'));
  await expectSeen(page.getByText(DONE));
  await expect(page.getByText('Mô tả yêu cầu')).toBeHidden();
  expect(uploads() - before, 'only the lost one goes again').toBe(3);
  expect(handedIn(standIn)?.listFileAnswer).toHaveLength(2);
});

const WAYS_OUT = {
  'the line holds': {},
  'the reply is lost': { drop: 'reply' },
} as const;

for (const [name, fault] of Object.entries(WAYS_OUT)) {
  test(`the app may go to the background at any time: ${name}`, async ({ page, standIn }) => {
    await signIn(page, 'truong9');
    await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
    const system = await page.context().newCDPSession(page);
    /** As a phone does: the app hears that it is out of sight, then nothing of it runs. */
    const away = async (isAsleep: () => Promise<unknown>) => {
      const turn = (state: string) =>
        page.evaluate(value => {
          Object.defineProperty(document, 'visibilityState', { value, configurable: true });
          document.dispatchEvent(new Event('visibilitychange'));
        }, state);
      await turn('hidden');
      await isAsleep();
      await system.send('Page.setWebLifecycleState', { state: 'frozen' });
      await new Promise(resolve => setTimeout(resolve, 3_000));
      await system.send('Page.setWebLifecycleState', { state: 'active' });
      await turn('visible');
    };
    const asked = (path: string, method: string) =>
      expect.poll(() => standIn.log.to(path, method).length).toBeGreaterThan(0);

    await open(page);
    await choose(page, 'Ghi video');
    await button(page, 'Quay').click();
    await expectSeen(button(page, 'Dừng quay'));
    await page.waitForTimeout(1_500);
    standIn.faults.add({ ...UPLOAD, delay: 2_000 });
    await away(() => asked('presign-upload', 'POST'));
    // The film ended when the app went; it isn't lost, and nothing seems to run on.
    await expectSeen(page.getByText('Ghi lại video'));
    await page.getByPlaceholder('Nhập nội dung').fill('Nhóm 3');
    await expect(page.getByLabel('Đang gửi')).toBeHidden();
    expect(handedIn(standIn)).toBeUndefined();

    standIn.faults.add({ ...SUBMISSION, delay: 1_500, ...fault });
    await button(page, 'Nộp bài').last().click();
    await away(() => asked('file-share/submit', 'PUT'));
    await expectSeen(page.getByText(DONE));
    await expect(page.getByText('Shared File')).toBeHidden();
    expect(handedIn(standIn)).toMatchObject({
      descriptionAnswer: 'Nhóm 3',
      listFileAnswer: [{ typeFile: 7 }],
    });
  });
}

test('a paper is read and kept', { tag: '@tablet' }, async ({ page, standIn }) => {
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await command(page, 'navigate', 'CourseWareDocument', { id: 'TOAN-9A1' });
  await page.getByText('Bài giảng: Đường tròn').click();
  await expectSeen(page.frameLocator('iframe').getByText('duong-tron.pptx'));
  const download = page.waitForEvent('download');
  await button(page, 'Tải về').last().click();
  expect((await download).suggestedFilename()).toBe('file-Bài giảng Đường trònpptx.pptx');
  await expectSeen(page.getByText(/^Tải xuống thành công/));
  await button(page, 'Xác nhận').click();
  await command(page, 'pressBack');

  standIn.faults.add({ path: '/main/*/signed-url', status: 500, count: 1 });
  await button(page, 'Tải về').click();
  await expectSeen(page.getByText('Có lỗi xảy ra. Xin vui lòng thử lại sau'));
});
