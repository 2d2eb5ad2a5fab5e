import { createRequire } from 'node:module';

// Drawings are pieces of SVG that know their size, so that they can be laid into one another.

export type Drawing = { width: number; height: number; body: string };

type IconSet = { width?: number; icons: Record<string, { body: string }> };

const load = createRequire(import.meta.url);
const lines: IconSet = load('@iconify-json/ph/icons.json');
const emojis: IconSet = load('@iconify-json/fluent-emoji-flat/icons.json');

export const colors = {
  blue: '#2B4182',
  /** Reads on white, on the dark background and, as a disc, on the blue header. */
  azure: '#4A6EE0',
  sky: '#56CCF2',
  pale: '#DCE9FF',
  orange: '#F2994A',
  flame: '#FF6213',
  yellow: '#FFC93C',
  green: '#27AE60',
  red: '#DB3546',
  violet: '#9B51E0',
  grey: '#828282',
  white: '#fff',
};

function bodyOf(set: IconSet, name: string) {
  const found = set.icons[name];
  if (!found) throw new Error(`No such icon: ${name}`);
  return found.body;
}

/** A Phosphor icon in one colour; `-fill`, `-bold` and `-duotone` at the end choose its weight. */
export const line = (name: string, color = colors.blue): Drawing => ({
  width: 224,
  height: 224,
  body: `<g transform="translate(-16 -16)" color="${color}">${bodyOf(lines, name)}</g>`,
});

/** The set draws these in grey, which is lost on our grounds. */
const brighter: Record<string, Record<string, string>> = {
  headphone: { '#998ea4': '#E07B2F', '#cdc4d6': colors.yellow },
  'triangular-ruler': { '#bebebe': colors.yellow },
  'straight-ruler': { '#bebebe': colors.yellow },
};

/** A Fluent emoji in its own colours. */
export function emoji(name: string): Drawing {
  let body = bodyOf(emojis, name);
  for (const [grey, color] of Object.entries(brighter[name] ?? {})) {
    body = body.replaceAll(grey, color);
  }
  return { width: 30, height: 30, body: `<g transform="translate(-1 -1)">${body}</g>` };
}

export const svg = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  body,
});

/** Lays a drawing into a box, as large as it fits and in the middle. */
export function place(d: Drawing, x: number, y: number, w: number, h = w, turn = 0) {
  const scale = Math.min(w / d.width, h / d.height);
  const left = x + (w - d.width * scale) / 2;
  const top = y + (h - d.height * scale) / 2;
  const rotate = turn ? `rotate(${turn} ${x + w / 2} ${y + h / 2}) ` : '';
  return `<g transform="${rotate}translate(${left} ${top}) scale(${scale})">${d.body}</g>`;
}

/** A square picture of one drawing. */
export const square = (size: number, d: Drawing) => svg(size, size, place(d, 0, 0, size));

/** A white line icon on a coloured disc. */
export const badge = (size: number, color: string, name: string, glyph = colors.white) =>
  svg(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>` +
      place(line(name, glyph), size * 0.21, size * 0.21, size * 0.58),
  );

/** A drawing on a soft rounded tile. */
export const tile = (size: number, color: string, d: Drawing, share = 0.7) =>
  svg(
    size,
    size,
    `<rect width="${size}" height="${size}" rx="${size * 0.26}" fill="${color}"/>` +
      place(d, (size * (1 - share)) / 2, (size * (1 - share)) / 2, size * share),
  );

export const words = (
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  anchor = 'middle',
) =>
  `<text x="${x}" y="${y}" font-family="Nunito" font-weight="800" font-size="${size}" fill="${color}" text-anchor="${anchor}">${text}</text>`;

/** [what, left, top, width, turn in degrees], in a scene that is 200 wide. */
type Item = [Drawing, number, number, number, number?];

/** Items on a soft cloud of colour with a little confetti: the look of every large picture. */
export function scene(width: number, height: number, cloud: string, items: Item[]) {
  const h = (200 * height) / width;
  const blob = `<path transform="scale(1 ${h / 146})" fill="${cloud}" d="M19 94C-2 58 26 22 66 25c28 2 42-22 78-15 43 9 60 54 42 88-15 28-48 30-88 30-36 0-63-7-79-34Z"/>`;
  const confetti = [
    [14, 0.2, colors.yellow],
    [186, 0.13, colors.orange],
    [28, 0.08, colors.sky],
    [192, 0.7, colors.green],
    [8, 0.78, colors.violet],
  ]
    .map(([x, y, fill]) => `<circle cx="${x}" cy="${Number(y) * h}" r="3.4" fill="${fill}"/>`)
    .join('');
  return svg(
    width,
    height,
    `<g transform="scale(${width / 200})">${blob}${confetti}${group(items)}</g>`,
  );
}

export const group = (items: Item[]) =>
  items.map(([d, x, y, w, turn]) => place(d, x, y, w, (w * d.height) / d.width, turn)).join('');
