import { crc32, deflateSync } from 'node:zlib';

export type Colour = readonly [red: number, green: number, blue: number, alpha?: number];

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

const SAMPLES = [0.125, 0.375, 0.625, 0.875];

/**
 * Draws a picture from a function that gives the colour at each point, x and y from 0 to 1, or
 * nothing where it is clear. Phones show no SVG in an image view, so sample pictures are PNG.
 */
export function drawPng(
  width: number,
  height: number,
  colourAt: (x: number, y: number) => Colour | undefined,
): Buffer {
  const rows = Buffer.alloc(height * (1 + width * 4));
  for (let row = 0; row < height; row += 1) {
    for (let column = 0; column < width; column += 1) {
      // Sixteen samples a pixel keep the edges smooth.
      const sum = [0, 0, 0, 0] as [number, number, number, number];
      for (const dy of SAMPLES) {
        for (const dx of SAMPLES) {
          const colour = colourAt((column + dx) / width, (row + dy) / height);
          if (!colour) continue;
          const [red, green, blue, alpha = 1] = colour;
          sum[0] += red * alpha;
          sum[1] += green * alpha;
          sum[2] += blue * alpha;
          sum[3] += alpha;
        }
      }
      const [red, green, blue, alpha] = sum;
      if (alpha === 0) continue;
      const at = row * (1 + width * 4) + 1 + column * 4;
      rows.set([red / alpha, green / alpha, blue / alpha, (alpha / 16) * 255].map(Math.round), at);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 6], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
