import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { images } from '.';

const folder = join(__dirname, '../../asserts');
const source = readFileSync(join(__dirname, 'index.ts'), 'utf8');

test('every key gives a picture that is there in all densities', () => {
  const files = [...source.matchAll(/require\('@\/asserts\/(.+?)\.png'\)/g)].map(
    ([, file]) => file,
  );
  expect(files).toHaveLength(Object.keys(images).length);
  const missing = files.filter(file =>
    ['', '@2x', '@3x'].some(density => !existsSync(join(folder, `${file}${density}.png`))),
  );
  expect(missing).toEqual([]);
});
