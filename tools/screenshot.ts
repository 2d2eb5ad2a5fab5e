/**
 * `npm run node tools/screenshot.ts [NAME …]`: joins pictures that the browser tests took into the
 * README's.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { root } from './lib/command.ts';

const [WIDTH, HEIGHT, GAP] = [390, 844, 24];
const given = process.argv.slice(2);
const names = given.length > 0 ? given : ['home'];

const background = { r: 255, g: 255, b: 255, alpha: 0 };
const frame = (style: string) =>
  Buffer.from(
    `<svg width="${WIDTH}" height="${HEIGHT}"><rect width="100%" height="100%" rx="28" ${style}/></svg>`,
  );
const outline = frame('fill="none" stroke="#c9d2e8" stroke-width="3"');
const phones = await Promise.all(
  names.map(async (name, index) => ({
    input: await sharp(join(root, `screenshots/${name}-phone.png`))
      .ensureAlpha()
      .composite([{ input: outline }, { input: frame(''), blend: 'dest-in' }])
      .png()
      .toBuffer(),
    left: index * (WIDTH + GAP),
    top: 0,
  })),
);
await sharp({
  create: { width: names.length * (WIDTH + GAP) - GAP, height: HEIGHT, channels: 4, background },
})
  .composite(phones)
  .png({ palette: true })
  .toFile(join(root, 'docs/screenshot.png'));
