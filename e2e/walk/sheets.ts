/** Homework on a document, on paper or made of links, and the quiz of a lecture course. */
import type { Page } from '@playwright/test';
import { drawPng } from '../../stand-in/core/png.ts';
import { startHomework, storedAnswers } from '../homework.ts';
import { command, expect, question } from '../support.ts';
import { isHomeworkIn } from './pages.ts';
import {
  button,
  clickIfSeen,
  entryOf,
  optionsOf,
  PATIENCE,
  QUICK,
  tell,
  type Walked,
} from './player.ts';

const ON_THE_WAY = ['/main/api/school-online/assignment/*', '/storage/*'];

const openHomework = async (page: Page, route: string, itemData: object & { assignId: string }) => {
  await startHomework(page, itemData.assignId);
  await command(page, 'navigate', route, { itemData, statusbar: 'light-content', type: 4 });
};
const openSheet = async (page: Page) => {
  const sheet = page.getByRole('dialog', { name: 'Phiếu trả lời' });
  if (!(await sheet.isVisible())) await button(page, 'Phiếu trả lời').click({ timeout: 10_000 });
};
const pause = async (page: Page) => {
  const sheet = page.getByRole('dialog', { name: 'Phiếu trả lời' });
  const close = sheet.getByRole('button', { name: 'Đóng', exact: true });
  if (await close.isVisible()) await close.click(QUICK);
  await button(page, 'Tạm dừng').click(QUICK);
};

const PDF = { assignId: 'TOAN-9A1-can-bac-hai', assignmentContentType: 1, assignmentType: 1 };
const pdf: Walked = {
  name: 'homework on a PDF',
  pupil: 'truong9',
  // Those with letters.
  questions: 4,
  minutes: 45,
  services: ON_THE_WAY,
  open: async page => {
    await openHomework(page, 'HomeWorkPdf', PDF);
    await openSheet(page);
  },
  choose: (page, { option, taps }) =>
    button(page, 'ABCD'[option] ?? 'A').click({ ...QUICK, clickCount: taps }),
  press: (page, taps) => button(page, 'Trả lời').click({ ...QUICK, clickCount: taps }),
  jump: (page, place) => button(page, new RegExp(`^Câu ${place}\\b`)).click(QUICK),
  leave: async page => {
    await pause(page);
    await button(page, 'Trở về').click(QUICK);
    await button(page, 'Đồng ý').click(QUICK);
  },
  goOn: async page => {
    await clickIfSeen(page, ['OK', 'Ở lại', 'Tải lại dữ liệu']);
    await openSheet(page).catch(() => {});
  },
  handIn: async page => {
    const player = button(page, 'Tạm dừng');
    await expect(async () => {
      await clickIfSeen(page, ['OK', 'Chờ xong rồi nộp']);
      if (await player.isHidden()) return;
      const submit = button(page, 'Nộp bài').last();
      if (!(await submit.isVisible())) await pause(page);
      await submit.click(QUICK);
      await expect(player).toBeHidden({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  watch: () => {
    const letters = () =>
      [...document.querySelectorAll('[aria-label^="Câu "]')].map(
        cell => /^Câu (\d+)\.([A-D])/.exec(cell.getAttribute('aria-label') ?? '') ?? [],
      );
    const told = window as unknown as { tellChoice: (question: number, option: number) => void };
    document.addEventListener(
      'click',
      ({ target }) => {
        const label = (target as Element).closest('[role=button]')?.textContent ?? '';
        if (!/^[A-D]$/.test(label)) return;
        let before = letters();
        const look = () => {
          const now = letters();
          for (const [place, [text, number, letter = '']] of now.entries()) {
            if (text && text !== before[place]?.[0]) {
              told.tellChoice(Number(number), 'ABCD'.indexOf(letter));
            }
          }
          before = now;
        };
        for (const time of [0, 50, 250]) setTimeout(look, time);
      },
      true,
    );
  },
  held: standIn => {
    if (!isHomeworkIn(standIn, PDF.assignId)) return undefined;
    const answers = Object.entries(storedAnswers(standIn, PDF.assignId));
    return optionsOf(Object.fromEntries(answers.filter(([place]) => Number(place) <= 4)));
  },
};

/** Each photo has a height of its own, by which the server's copy is known. */
const HEIGHTS = { first: 200, step: 20 };
const heightOf = (photo: number) => HEIGHTS.first + HEIGHTS.step * photo;
/** The app shrinks all photos to one width, as JPEG. */
const photoIn = (jpeg: Buffer): number => {
  for (let place = 2; place < jpeg.length; place += 2 + jpeg.readUInt16BE(place + 2)) {
    const marker = jpeg[place + 1] ?? 0;
    if (marker >= 0xc0 && marker <= 0xc2) {
      const height = jpeg.readUInt16BE(place + 5);
      return Math.round((height - HEIGHTS.first) / HEIGHTS.step);
    }
  }
  return 0;
};

const PAPER = { assignId: 'TIENGANH-9A1-viet-15', assignmentContentType: 3, assignmentType: 1 };
const shownPhotos = (page: Page) =>
  page.getByRole('button', { name: /^(Ảnh|Gửi lại ảnh) \d+$/ }).locator('img');
const photos: Walked = {
  name: 'photographed homework',
  pupil: 'truong9',
  questions: 1,
  minutes: 15,
  services: ON_THE_WAY,
  open: async page => {
    await openHomework(page, 'HomeWorkCamera', PAPER);
    await openSheet(page);
  },
  choose: async (page, { number, taps }) => {
    const before = await shownPhotos(page).count();
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser', { timeout: 10_000 }),
      button(page, 'Chọn ảnh').click({ ...QUICK, clickCount: taps }),
    ]);
    const buffer = drawPng(600, heightOf(number), () => [number * 8, 120, 200]);
    await chooser.setFiles({ name: `${number}.png`, mimeType: 'image/png', buffer });
    await tell(page, number, 'photo');
    await expect(shownPhotos(page)).toHaveCount(before + 1, { timeout: 5_000 });
  },
  /** Takes one away when there are some. */
  press: async (page, taps) => {
    if ((await shownPhotos(page).count()) < 3) return;
    // At once: a save may bring other photos in between, and then a tap takes nothing away.
    const height = await page.evaluate(async count => {
      const crosses = () => [...document.querySelectorAll<HTMLElement>('[aria-label^="Xóa ảnh "]')];
      const before = crosses().length;
      const place = crosses()[0]?.getAttribute('aria-label')?.split(' ').at(-1);
      // One that couldn't be loaded shows no picture: nobody knows which it is.
      const image = document.querySelector<HTMLImageElement>(
        `:is([aria-label="Ảnh ${place}"], [aria-label="Gửi lại ảnh ${place}"]) img`,
      );
      if (!image?.naturalHeight) return undefined;
      const { naturalHeight } = image;
      for (let tap = 0; tap < count; tap += 1) crosses()[0]?.click();
      await new Promise(requestAnimationFrame);
      return crosses().length < before ? naturalHeight : undefined;
    }, taps);
    if (height) await tell(page, Math.round((height - HEIGHTS.first) / HEIGHTS.step), null);
  },
  jump: async () => {},
  leave: async page => {
    await pause(page);
    await button(page, 'Thoát').click(QUICK);
    await button(page, 'Đồng ý').click(QUICK);
  },
  goOn: async page => {
    await clickIfSeen(page, ['OK', 'Ở lại', 'Tải lại dữ liệu']);
    await openSheet(page).catch(() => {});
  },
  handIn: async page => {
    await expect(async () => {
      await clickIfSeen(page, ['OK', 'Chờ xong rồi nộp']);
      if (await page.getByText('Bài làm đang được chấm điểm').isVisible()) return;
      if (!(await button(page, 'Nộp bài').isVisible())) await pause(page);
      await button(page, 'Nộp bài').click(QUICK);
      await expect(page.getByText('Bài làm đang được chấm điểm')).toBeVisible({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  watch: () => {},
  held: ({ db }) => {
    const attempt = entryOf(db.homework, PAPER.assignId);
    if (!attempt?.submitTime) return undefined;
    return Object.fromEntries(
      attempt.photos.map(address => {
        const key = decodeURIComponent(address.split('/storage/')[1] ?? '');
        return [photoIn(db.files.get(key)?.bytes ?? Buffer.alloc(0)), 'photo'];
      }),
    );
  },
};

const SHARED = { assignId: 'TOAN-9A1-do-cao', assignmentContentType: 14 };
const linkOf = (number: number) => `https://velmora.example/${number}`;
const links: Walked = {
  name: 'homework of links',
  pupil: 'truong9',
  questions: 1,
  isOfOneDevice: true,
  keeps: 'while it is open',
  services: ON_THE_WAY,
  open: page => openHomework(page, 'HomeWorkShareFileByType', SHARED),
  choose: async (page, { number, taps }) => {
    if ((await page.getByRole('link').count()) === 5) return;
    await page.getByPlaceholder('Nhập link url').fill(linkOf(number), QUICK);
    await button(page, 'Thêm').click({ ...QUICK, clickCount: taps });
    await tell(page, number, 'link');
  },
  /** Takes one away when there are some. */
  press: async (page, taps) => {
    const written = page.getByRole('link');
    if ((await written.count()) < 3) return;
    const address = await written.first().textContent();
    await button(page, `Xóa ${address}`).click({ ...QUICK, clickCount: taps });
    await tell(page, Number(address?.split('/').at(-1)), null);
  },
  jump: async () => {},
  leave: page => button(page, 'Quay lại').last().click(QUICK),
  goOn: page => clickIfSeen(page, ['OK']),
  handIn: async page => {
    const field = page.getByPlaceholder('Nhập link url');
    if ((await page.getByRole('link').count()) === 0)
      await links.choose(page, { option: 0, number: 99, taps: 1 });
    await expect(async () => {
      await clickIfSeen(page, ['OK']);
      if (await field.isHidden()) return;
      await button(page, 'Nộp bài').last().click(QUICK);
      await expect(field).toBeHidden({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  watch: () => {},
  held: ({ db }) => {
    const files = entryOf(db.homework, SHARED.assignId)?.shared?.listFileAnswer;
    return (
      files && Object.fromEntries(files.map(({ urlFile }) => [urlFile.split('/').at(-1), 'link']))
    );
  },
};

const QUIZ = { lessonId: 'TOAN-C9-1-3', idRef: 'TOAN-C9-1-quiz', title: 'Kiểm tra nhanh' };
const quiz: Walked = {
  name: 'quiz of a lecture course',
  pupil: 'truong9',
  questions: 5,
  isOfOneDevice: true,
  keeps: 'while it is open',
  services: ['/main/lms-api/*'],
  open: page =>
    command(page, 'navigate', 'TakeExam', {
      item: { ...QUIZ, _id: QUIZ.lessonId, name: QUIZ.title, index: 2, status: 1 },
      idItem: 'BG-TOAN-9A1',
      chapterId: 'TOAN-C9-1',
    }),
  choose: async (page, { option, number, taps }) => {
    const choices = question(page).getByRole('radio');
    const place = (number * 5 + option) % ((await choices.count()) || 1);
    await choices.nth(place).click({ ...QUICK, clickCount: taps });
  },
  // All questions stand on one page, and go together.
  press: async () => {},
  jump: async () => {},
  leave: page => button(page, 'Quay lại').last().click(QUICK),
  goOn: page => clickIfSeen(page, ['OK', 'Huỷ bỏ', 'Tải lại dữ liệu']),
  handIn: async page => {
    const title = page.getByRole('heading', { name: QUIZ.title });
    await expect(async () => {
      if (await title.isHidden()) return;
      await quiz.goOn(page);
      await question(page).getByRole('button', { name: 'Nộp bài' }).click(QUICK);
      await button(page, 'Xác nhận').click(QUICK);
      await expect(title).toBeHidden({ timeout: 25_000 });
    }).toPass(PATIENCE);
  },
  watch: () => {
    const told = window as unknown as { tellChoice: (question: number, option: number) => void };
    const tellRow = (target: EventTarget | null) => {
      const row = (target as Element).closest('[data-stepid]');
      const rows = [...(row?.parentElement?.querySelectorAll('[data-stepid]') ?? [])];
      const option = rows.findIndex(one => one.querySelector('.selected'));
      const step = row?.getAttribute('data-stepid')?.split('.').at(-1);
      if (option >= 0) told.tellChoice(Number(step), option);
    };
    document.addEventListener('click', ({ target }) => setTimeout(tellRow, 0, target), true);
  },
  held: ({ log }) => {
    type Sent = { data: { stepId: string; dataOptionId: string[] }[] };
    const sent = log.to('test/submit', 'POST').at(-1)?.body as Sent | undefined;
    return (
      sent &&
      Object.fromEntries(
        sent.data.map(({ stepId, dataOptionId }) => [
          Number(stepId.split('.').at(-1)),
          Number(dataOptionId[0]),
        ]),
      )
    );
  },
};

export const onSheets = [pdf, photos, links, quiz];
