// Draws every picture of the tables in three densities: npm run pictures [part of a name]
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { root } from '../lib/command.ts';
import type { Drawing } from './draw.ts';
import { pictures } from './table.ts';

const fontFiles = ['800ExtraBold/Nunito_800ExtraBold.ttf'].map(file =>
  join(root, 'node_modules/@expo-google-fonts/nunito', file),
);

const svgOf = ({ width, height, body }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

async function png(drawing: Drawing, density: number) {
  // Only the width is given and the height follows in proportion, so a drawing 22 wide comes out
  // 66 pixels wide at density 3. With system fonts off, lettering can come only from the listed
  // Nunito file and does not vary with the machine.
  const drawn = new Resvg(svgOf(drawing), {
    fitTo: { mode: 'width', value: drawing.width * density },
    font: { loadSystemFonts: false, fontFiles, defaultFontFamily: 'Nunito' },
  }).render();
  return sharp(drawn.asPng()).png({ palette: true, quality: 92, effort: 10 }).toBuffer();
}

const part = process.argv[2] ?? '';
let bytes = 0;
let files = 0;
/**
 * The match is a case-sensitive substring test, so one part may pick several pictures.
 */
const rows = Object.entries(pictures).filter(([name]) => name.includes(part));
await Promise.all(
  rows.map(async ([name, drawing]) => {
    const path = join(root, 'src', name);
    await mkdir(dirname(path), { recursive: true });
    // A name ending in .svg is written once, as vectors, and returns before the densities, so the
    // file and byte totals count PNGs.
    if (name.endsWith('.svg')) return writeFile(path, svgOf(drawing));
    for (const [density, suffix] of [
      [1, ''],
      [2, '@2x'],
      [3, '@3x'],
    ] as const) {
      const data = await png(drawing, density);
      await writeFile(`${path}${suffix}.png`, data);
      // Added after the await and in one step, so pictures drawn side by side lose no count.
      bytes += data.length;
      files += 1;
    }
  }),
);
console.log(`${rows.length} pictures, ${files} files, ${Math.round(bytes / 1024)} KB`);
