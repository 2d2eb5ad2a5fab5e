// Lays the drawn pictures out on white, header blue and dark:
// npm run node tools/pictures/sheet.ts OUT.png [pattern of names]
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { root } from '../lib/command.ts';
import { colors } from './draw.ts';
import { pictures } from './table.ts';

const [out = 'sheet.png', part = ''] = process.argv.slice(2);
const wanted = new RegExp(part);
const grounds = ['#fff', colors.blue, '#00111E'];
const lineWidth = 1500;

let [x, y, rowHeight, body] = [0, 0, 0, ''];
for (const [name, { width, height }] of Object.entries(pictures)) {
  if (!wanted.test(name) || name.endsWith('.svg')) continue;
  const data = await readFile(join(root, 'src', `${name}@2x.png`), 'base64');
  const cell = Math.max(width + 8, 40);
  const label = name.split('/').pop() ?? name;
  const whole = Math.max(cell * grounds.length, label.length * 5.2) + 10;
  if (x + whole > lineWidth) [x, y, rowHeight] = [0, y + rowHeight, 0];
  grounds.forEach((fill, i) => {
    const left = x + i * cell;
    body += `<rect x="${left}" y="${y}" width="${cell}" height="${height + 8}" fill="${fill}"/>
      <image x="${left + (cell - width) / 2}" y="${y + 4}" width="${width}" height="${height}" href="data:image/png;base64,${data}"/>`;
  });
  body += `<text x="${x}" y="${y + height + 19}" font-size="9.5" font-family="Inter">${label}</text>`;
  x += whole;
  rowHeight = Math.max(rowHeight, height + 28);
}
const tall = y + rowHeight;
const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${lineWidth}" height="${tall}"><rect width="100%" height="100%" fill="#e4e7ee"/>${body}</svg>`;
const fontFiles = [
  join(root, 'node_modules/@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
];
const drawn = new Resvg(sheet, {
  fitTo: { mode: 'zoom', value: 1.3 },
  font: { fontFiles, loadSystemFonts: false },
});
await writeFile(out, drawn.render().asPng());
