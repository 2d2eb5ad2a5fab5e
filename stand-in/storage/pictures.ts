/** Covers and thumbnails of the sample lessons, drawn when they are first asked for. */
import { type Colour, drawPng } from '../core/png.ts';
import { file } from '../core/reply.ts';
import { routes } from '../core/routes.ts';

const skies: Colour[] = [
  [126, 150, 236],
  [92, 201, 194],
  [255, 197, 113],
  [186, 107, 249],
  [106, 215, 137],
  [227, 120, 130],
];
const SUN: Colour = [255, 240, 200];
const PAPER: Colour = [255, 255, 255];
const INK: Colour = [43, 65, 130];

const shade = ([red, green, blue]: Colour, part: number): Colour => [
  red * part,
  green * part,
  blue * part,
];

const numberOf = (name: string) => [...name].reduce((sum, sign) => sum + sign.charCodeAt(0), 0);

/** Two hills under a sun. */
const landscape = (name: string) => (x: number, y: number) => {
  const seed = numberOf(name);
  const sky = skies[seed % skies.length] ?? PAPER;
  const near = 0.72 + 0.1 * Math.sin(x * 5 + seed);
  const far = 0.56 + 0.12 * Math.sin(x * 4 + seed * 1.7);
  if (y > near) return shade(sky, 0.62);
  if (y > far) return shade(sky, 0.78);
  const sunX = 0.25 + (seed % 5) / 8;
  return Math.hypot((x - sunX) * 1.78, y - 0.3) < 0.13 ? SUN : sky;
};

/** A closed book with a label. */
const book = (name: string) => (x: number, y: number) => {
  const cover = skies[numberOf(name) % skies.length] ?? INK;
  if (x < 0.14 || x > 0.86 || y < 0.06 || y > 0.94) return undefined;
  if (x < 0.2) return shade(cover, 0.7);
  if (x > 0.32 && x < 0.74 && y > 0.22 && y < 0.42) {
    const line = x > 0.37 && x < (y < 0.32 ? 0.69 : 0.58);
    return line && (Math.abs(y - 0.29) < 0.012 || Math.abs(y - 0.35) < 0.012) ? INK : PAPER;
  }
  return cover;
};

const SKIN: Colour = [246, 208, 178];

/** A teacher: hair, face and shoulders in a circle. */
const portrait = (x: number, y: number) => {
  if (Math.hypot(x - 0.5, y - 0.5) > 0.49) return undefined;
  if (Math.hypot((x - 0.5) * 1.15, y - 0.42) < 0.16) return SKIN;
  if (Math.hypot(x - 0.5, y - 0.37) < 0.2) return INK;
  if (Math.abs(x - 0.5) < 0.06 && y > 0.5 && y < 0.68) return SKIN;
  return Math.hypot((x - 0.5) * 0.8, y - 0.95) < 0.32 ? skies[2] : skies[1];
};

const draw = (name: string) => {
  if (name === 'teacher.png') return drawPng(240, 240, portrait);
  if (name.startsWith('book-')) return drawPng(240, 240, book(name));
  return drawPng(320, 180, landscape(name));
};

const drawn = new Map<string, Buffer>();

export const pictureRoutes = routes('storage', {
  'GET learning/:name': {
    auth: false,
    headers: false,
    handle: ({ params: { name } }) => {
      const picture = drawn.get(name) ?? draw(name);
      drawn.set(name, picture);
      return file(picture, 'image/png');
    },
  },
});
