/** Pictures and a sound for samples: no files needed. */
const svg = (width: number, height: number, drawing: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif" font-size="16" fill="none" stroke="#2b4182" stroke-width="2">${drawing}</svg>`,
  )}`;

/**
 * `x` is the middle of the text and `y` its baseline. Fill and stroke are set again here because
 * the drawing around it has no fill and a 2 px stroke, which would leave hollow letters. The text
 * goes in unescaped, so a `<` or `&` must come already written as an entity.
 */
const letter = (x: number, y: number, text: string) =>
  `<text x="${x}" y="${y}" fill="#2b4182" stroke="none" text-anchor="middle">${text}</text>`;

/**
 * The line from A at 110,24 meets the base, which runs from 20 to 240, at 120,140: the point
 * labelled M.
 */
export const triangles = svg(
  260,
  170,
  `<path d="M110 24 20 140H240ZM110 24 120 140"/>${letter(110, 16, 'A')}${letter(12, 158, 'B')}${letter(248, 158, 'C')}${letter(120, 160, 'M')}`,
);

/**
 * The wire breaks off between x 110 and 170 for the box, and between 135 and 165 for the two
 * plates, so it never runs through either. When a part moves, the ends of the wire have to move
 * with it.
 */
export const circuit = svg(
  300,
  150,
  `<path d="M40 75V25H110M170 25H260V75M260 75V120H165M135 120H40V75"/><path d="M110 13H170V37H110Z"/><path d="M135 104V136M165 110V130"/>${letter(140, 60, 'R = 6 Ω')}${letter(150, 96, 'U = 12 V')}`,
);

/** A pupil's sheet of paper, photographed. Its name tells the kind of file. */
export const photo = (lines: string[], name: string) =>
  `${svg(
    300,
    400,
    `<path d="M0 0H300V400H0Z" fill="#e9dfc9" stroke="none"/><path d="M24 20 280 12 288 384 18 390Z" fill="#fffdf6" stroke="#d8cdb4"/>${lines
      .map(
        (text, index) =>
          `<text x="44" y="${70 + index * 38}" fill="#27408b" stroke="none" font-style="italic">${text}</text>`,
      )
      .join('')}`,
  )}#${name}`;

/** A second of silence. */
export const SOUND =
  'data:audio/wav;base64,UklGRiQAAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YQAAAAA=';
