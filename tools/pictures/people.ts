import { colors, type Drawing, emoji, place, svg } from './draw.ts';

/** A pupil in a white shirt and a red scarf; what they hold covers the lower edge. */
export function pupil(head: 'girl' | 'boy', holds?: Drawing): Drawing {
  let held = '';
  if (holds) {
    const reach = (48 * holds.width) / holds.height / 2;
    const hand = (x: number) => `<circle cx="${x}" cy="130" r="8" fill="#ffd7c2"/>`;
    held = place(holds, 60 - reach, 103, 2 * reach, 48) + hand(60 - reach) + hand(60 + reach);
  }
  return svg(
    120,
    150,
    `<path fill="#E9EFFF" d="M8 150c0-38 18-54 52-54s52 16 52 54Z"/>
    <path fill="${colors.azure}" d="M25 108c4-4 9-7 15-9v51H25Zm70 0c-4-4-9-7-15-9v51h15Z"/>
    <path fill="#f4c6ad" d="M48 84h24v14c0 7-5 12-12 12s-12-5-12-12Z"/>
    <path fill="#E5343D" d="M44 96c4 8 9 12 16 12s12-4 16-12l7 4c-3 10-9 16-17 18l7 20-13-12-13 12 7-20c-8-2-14-8-17-18Z"/>
    <circle cx="60" cy="115" r="5" fill="#C21F2C"/>
    ${place(emoji(`${head}-light`), 13, 0, 94)}${held}`,
  );
}

/** What pupils sit at in a picture without a cloud: it hides where they end. */
export const desk: Drawing = svg(
  180,
  22,
  `<rect width="180" height="14" rx="7" fill="#F0B270"/><rect x="16" y="14" width="148" height="8" rx="4" fill="#D08E4C"/>`,
);

/** The pupils' fox, to the chest, for the youngest. */
export const fox = (holds?: Drawing): Drawing =>
  svg(
    120,
    140,
    `<path fill="#FF822D" d="M14 140c0-36 16-50 46-50s46 14 46 50Z"/>
    <path fill="#FFDEA7" d="M36 140c0-24 8-36 24-36s24 12 24 36Z"/>
    ${place(emoji('fox'), 8, 0, 104)}${holds ? place(holds, 38, 104, 44, 34) : ''}`,
  );
