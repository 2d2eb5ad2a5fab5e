/** Cameras, speakers, files and dialogs, each at work in the widget gallery: the app needs no account for them. */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { encode } from 'uqr';
import { type Colour, drawPng } from '../stand-in/core/png.ts';
import { buildGallery, origin, serveGallery } from '../tools/gallery/page.ts';
import { test as base, expect, shot } from './support.ts';

const CODE = 'https://velmora.example/practices/step/3';

/** One grey picture of a QR code, as a film that the browser repeats for ever. */
const filmOfCode = () => {
  const [width, height, square] = [640, 480, 10];
  const { data, size } = encode(CODE, { border: 2 });
  const [left, top] = [(width - size * square) / 2, (height - size * square) / 2];
  const light = Buffer.alloc(width * height, 235);
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      const row = data[Math.floor((y - top) / square)];
      if (row?.[Math.floor((x - left) / square)]) light[y * width + x] = 16;
    }
  }
  const head = Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  return Buffer.concat([head, light, Buffer.alloc((width * height) / 2, 128)]);
};

/** Each page has one colour. */
const coloured = (...colours: string[]) => {
  const pages = colours.flatMap((colour, index) => {
    const fill = `${colour} rg 0 0 300 300 re f`;
    return [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 300]/Contents ${index * 2 + 4} 0 R>>`,
      `<</Length ${fill.length}>>stream\n${fill}\nendstream`,
    ];
  });
  const kids = colours.map((_, index) => `${index * 2 + 3} 0 R`).join(' ');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${colours.length}/Kids[${kids}]>>`,
    ...pages,
  ].map((text, index) => `${index + 1} 0 obj${text}endobj\n`);
  let text = '%PDF-1.4\n';
  const places = objects.map(object => {
    const place = `${String(text.length).padStart(10, '0')} 00000 n \n`;
    text += object;
    return place;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  return `${text}${table}trailer<</Size ${count}/Root 1 0 R>>\nstartxref\n${text.length}\n%%EOF`;
};

const test = base.extend<object, { folder: string; gallery: string }>({
  folder: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names out of the pattern.
    async ({}, use) => {
      const folder = mkdtempSync(join(tmpdir(), 'velmora-gallery-'));
      await use(folder);
      rmSync(folder, { recursive: true, force: true });
    },
    { scope: 'worker' },
  ],
  gallery: [
    async ({ folder }, use) => {
      await buildGallery(folder);
      await use(folder);
    },
    { scope: 'worker', timeout: 180_000 },
  ],
  launchOptions: [
    async ({ launchOptions, folder }, use) => {
      const film = join(folder, 'code.y4m');
      writeFileSync(film, filmOfCode());
      const args = [...(launchOptions.args ?? []), `--use-file-for-fake-video-capture=${film}`];
      await use({ ...launchOptions, args });
    },
    { scope: 'worker' },
  ],
});

// One worker builds the gallery for all of them.
test.describe.configure({ mode: 'default', timeout: 120_000 });
test.use({
  trace: 'off',
  permissions: ['camera', 'microphone', 'clipboard-read', 'clipboard-write'],
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const told = (page: Page, id: string) => page.getByTestId(id);

test.beforeEach(async ({ page, gallery }) => {
  await serveGallery(page, gallery);
});

const open = async (page: Page, section: string) => {
  await page.goto(origin);
  await page.waitForFunction('window.show');
  await page.evaluate(name => Object(window).show(name), section);
};

test('a code before the camera is read once, and again when the scanner is woken', async ({
  page,
}) => {
  const outside: string[] = [];
  page.on('request', request => {
    if (!/^(http:\/\/localhost|blob:|data:)/.test(request.url())) outside.push(request.url());
  });
  await open(page, 'devices-cameras');
  await expect(told(page, 'read codes')).toHaveText(JSON.stringify([CODE]));
  // Time for several looks at the same code.
  await page.waitForTimeout(1_500);
  await expect(told(page, 'read codes')).toHaveText(JSON.stringify([CODE]));
  await press(page, 'Quét mã');
  await expect(told(page, 'read codes')).toHaveText(JSON.stringify([CODE, CODE]));
  expect(outside).toEqual([]);

  await press(page, 'Quay');
  await expect(told(page, 'film state')).toHaveText('true');
  await page.waitForTimeout(1_500);
  await press(page, 'Ngừng quay');
  await expect(told(page, 'film state')).toHaveText(/^"video\/(mp4|webm)"$/);
  const film = page.locator('video[controls]');
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => [video.videoWidth > 0, video.error]))
    .toEqual([true, null]);
  await film.evaluate((video: HTMLVideoElement) => video.play());
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0.5);
  await shot(page, 'devices-cameras');
});

test('the scanner reads after an opening without a line', async ({ page }) => {
  await page.route('**/scanner/*', route => route.abort());
  // It tries twice by itself.
  const failure = page.waitForEvent('console', said => /fetching of the wasm/.test(said.text()));
  await open(page, 'devices-cameras');
  await failure;
  await page.unroute('**/scanner/*');
  for (const section of ['devices', 'devices-cameras']) {
    await page.evaluate(name => Object(window).show(name), section);
    await expect(page.getByTestId('pdf')).toHaveCount(section === 'devices' ? 1 : 0);
  }
  await expect(told(page, 'read codes')).toHaveText(JSON.stringify([CODE]));
});

/** A dot of the document. */
const colourOf = async (page: Page) => {
  const { data } = await sharp(await page.getByTestId('pdf').screenshot())
    .extract({ left: 150, top: 100, width: 1, height: 1 })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return [...data];
};
const servePdf = (page: Page, body: string) =>
  page.route('**/files/de-toan-9.pdf', route =>
    route.fulfill({ contentType: 'application/octet-stream', body }),
  );

test('a document shows its pages', async ({ page }) => {
  await servePdf(page, coloured('1 0 0', '0 0 1'));
  await open(page, 'devices');
  // The browser's viewer looks through all fonts before its first document.
  const patience = { timeout: 60_000 };
  await expect.poll(() => colourOf(page), patience).toEqual([255, 0, 0]);
  await press(page, 'Trang 2');
  await expect.poll(() => colourOf(page), patience).toEqual([0, 0, 255]);
});

test('Safari gets the pages drawn, and hears of what can’t be', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'vendor', { value: 'Apple Computer, Inc.' });
    // Old iPads have neither.
    Reflect.deleteProperty(Promise, 'withResolvers');
    Reflect.deleteProperty(AbortSignal, 'any');
  });
  await servePdf(page, '%PDF-1.4\nhalf of it');
  await open(page, 'devices');
  await expect(told(page, 'pdf state')).toHaveText('"failed"');

  await servePdf(page, coloured('1 0 0', '0 0 1', '0 1 0'));
  await open(page, 'devices');
  await expect(told(page, 'pdf state')).toHaveText('"loaded"');
  expect(await colourOf(page)).toEqual([255, 0, 0]);
  await press(page, 'Trang 2');
  await expect.poll(() => colourOf(page)).toEqual([0, 0, 255]);
  await page.getByTestId('pdf').hover();
  await page.mouse.wheel(0, 2_000);
  await expect.poll(() => colourOf(page)).toEqual([0, 255, 0]);

  await page.route('**/pdf/viewer.js', route => route.abort());
  await open(page, 'devices');
  await expect(told(page, 'pdf state')).toHaveText('"failed"');
});

for (const [who, sign] of [
  ['Safari', { vendor: 'Apple Computer, Inc.' }],
  ['an Android phone’s browser, which has no viewer,', { pdfViewerEnabled: false }],
] as const) {
  test(`${who} hears of a document whose first page is damaged`, async ({ page }) => {
    await page.addInitScript(values => {
      for (const [name, value] of Object.entries(values)) {
        Object.defineProperty(navigator, name, { value });
      }
    }, sign);
    await servePdf(page, coloured('1 0 0', '0 0 1').replace('/Kids[3 0 R', '/Kids[9 0 R'));
    await open(page, 'devices');
    await expect(told(page, 'pdf state')).toHaveText('"failed"');
  });
}

test('one sound is heard at a time, moves, ends and begins anew', async ({ page }) => {
  await open(page, 'devices');
  const sound = async (name: string) => {
    const state = JSON.parse((await told(page, `sound ${name}`).textContent()) ?? '');
    return { ...state, position: Math.floor(state.position) };
  };
  const well = { length: 8, playing: false, ended: false, failed: false };
  await expect.poll(() => sound('C')).toMatchObject({ playing: false, failed: true });
  await press(page, 'Nghe A');
  await expect.poll(() => sound('A')).toMatchObject({ ...well, playing: true });
  await press(page, 'Nghe B');
  await expect.poll(() => sound('B')).toMatchObject({ ...well, playing: true });
  expect(await sound('A')).toMatchObject(well);
  await press(page, 'Gần cuối B');
  const ended = { ...well, ended: true, halted: false };
  await expect.poll(() => sound('B')).toEqual({ ...ended, position: 8 });
  await press(page, 'Nghe B');
  await expect.poll(() => sound('B')).toMatchObject({ playing: true, ended: false, position: 0 });
});

const WHITE: Colour = [255, 255, 255];
const BLUE: Colour = [0, 0, 255];

test('files and pictures come in and go out', async ({ page }) => {
  await open(page, 'devices');
  const choose = async (
    button: string,
    ...files: [name: string, mimeType: string, bytes: Buffer][]
  ) => {
    const chooser = page.waitForEvent('filechooser');
    await press(page, button);
    const given = files.map(([name, mimeType, buffer]) => ({ name, mimeType, buffer }));
    await (await chooser).setFiles(given);
  };
  const save = async (button: string) => {
    const download = page.waitForEvent('download');
    await press(page, button);
    const saved = await download;
    return { name: saved.suggestedFilename(), bytes: readFileSync(await saved.path()) };
  };

  await choose(
    'Chọn tệp',
    ['Bài làm.pdf', 'application/pdf', Buffer.from('%PDF')],
    ['nháp.txt', 'text/plain', Buffer.from('x')],
  );
  await expect(told(page, 'Chọn tệp')).toHaveText(
    /^\[{"name":"Bài làm.pdf","type":"application\/pdf","address":"blob:.*{"name":"nháp.txt"/,
  );

  const paper = await save('Tải về');
  expect(paper.name).toBe('file-Đề cương.pdf');
  expect(paper.bytes).toEqual(readFileSync('stand-in/homework/sheets/de-toan-9.pdf'));
  await expect(told(page, 'Tải về')).toHaveText('"saved"');
  await press(page, 'Tải tệp thiếu');
  await expect(told(page, 'Tải tệp thiếu')).toHaveText('"failed"');

  // The drawing, as a file, is read as what it says.
  await press(page, 'Đọc mã trong hình');
  await expect(told(page, 'Đọc mã trong hình')).toHaveText('"L1.23h7"');
  const drawing = await save('Lưu hình');
  expect(drawing.name).toBe('hs1_De thi hoc ky.png');
  expect((await sharp(drawing.bytes).metadata()).format).toBe('png');

  const wide = drawPng(80, 40, x => (x < 0.25 || x > 0.75 ? BLUE : WHITE));
  await choose('Chọn ảnh vuông', ['ảnh.png', 'image/png', wide]);
  await expect(told(page, 'Chọn ảnh vuông')).toHaveText(
    '{"width":100,"height":100,"type":"image/png"}',
  );
  const square = page.locator('img[src^="data:image/png"]');
  const bytes = Buffer.from((await square.getAttribute('src'))?.split(',')[1] ?? '', 'base64');
  const { channels } = await sharp(bytes).stats();
  expect(
    channels.slice(0, 3).every(({ min }) => min > 200),
    'the white middle alone',
  ).toBe(true);
  await shot(page, 'devices');
});

test('dialogs answer, and nothing claims what a browser cannot do', async ({ page, context }) => {
  await context.route('https://store.test/**', route => route.fulfill({ body: 'store' }));
  await open(page, 'devices');
  await press(page, 'Chọn ngày');
  await page.getByLabel('Chọn ngày sinh').last().fill('2009-03-05');
  await shot(page, 'devices-date');
  await press(page, 'Xác nhận');
  await expect(told(page, 'day')).toHaveText('"2009-03-05"');

  await press(page, 'Xin quyền');
  await expect(told(page, 'Xin quyền')).toHaveText(
    '{"camera":"granted","microphone":"granted","photos":"granted","photosAdd":"granted"}',
  );
  await press(page, 'Chia sẻ');
  await expect(told(page, 'Chia sẻ')).toHaveText('"kept"');
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toBe('Cùng luyện tập\nhttps://store.test/velmora');

  const store = context.waitForEvent('page');
  await press(page, 'Đánh giá');
  expect((await store).url()).toBe('https://store.test/velmora');

  await press(page, 'Vào lớp Zoom');
  await expect(told(page, 'Vào lớp Zoom')).toHaveText(/rejected/);
  await page.evaluate(() => Object(window).__velmora.installApp('zoomus'));
  await press(page, 'Vào lớp Zoom');
  await expect(told(page, 'Vào lớp Zoom')).toHaveText('"done"');
});
