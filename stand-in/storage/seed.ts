import { type Colour, drawPng } from '../core/png.ts';

export interface StoredFile {
  bytes: Buffer;
  type: string;
  /** Milliseconds. */
  modified?: number;
}

const WHITE: Colour = [255, 255, 255];
const BLUE: Colour = [43, 65, 130];
const SUN: Colour = [250, 192, 33];

/** The crest of the sample school: a sun rising over an open book. */
function crestAt(x: number, y: number): Colour | undefined {
  const fromMiddle = Math.hypot(x - 0.5, y - 0.5);
  if (fromMiddle > 0.49) return undefined;
  if (fromMiddle > 0.44) return SUN;
  const side = Math.abs(x - 0.5);
  const page = 0.56 - 0.5 * side * (0.5 - side) * 2;
  if (side > 0.012 && side < 0.32 && y > page && y < page + 0.17) return WHITE;
  if (side < 0.34 && y > page && y < page + 0.21) return BLUE;
  const fromSun = Math.hypot(x - 0.5, y - 0.5);
  if (y < 0.56 && fromSun < 0.15) return SUN;
  const ray = Math.abs(((Math.atan2(0.5 - y, x - 0.5) / Math.PI) * 7) % 1);
  if (y < 0.48 && fromSun > 0.19 && fromSun < 0.31 && Math.abs(ray - 0.5) < 0.16) return SUN;
  return BLUE;
}

const crest = drawPng(240, 240, crestAt);

export const seedFiles = () =>
  new Map<string, StoredFile>([
    ['school/12/logo.png', { bytes: crest, type: 'image/png' }],
    // A pupil's answers to a contest, for support staff to look up.
    [
      'exam/answer/thi-thu-vao-10/thi-thu-vao-10-TOAN/luot-1.json',
      {
        bytes: Buffer.from('{"logId":"luot-1","data":[{"stepId":"1","dataOptionId":[2]}]}'),
        type: 'application/json',
      },
    ],
  ]);
