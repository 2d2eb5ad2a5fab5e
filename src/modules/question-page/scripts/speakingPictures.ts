/** Pictures of the spoken-answer blocks as addresses: a page needs no files for them. */
const picture = (width: number, height: number, drawing: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`,
  )}`;

const BLUE = '#2B4182';
const RED = '#FF6372';
const SKY = '#2FB1E6';

/**
 * With no fill a path shows as its stroke alone, so open arcs such as the microphone's stand don't
 * turn into solid shapes.
 */
const lines = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const microphone = (color: string) =>
  `<rect x="35" y="12" width="30" height="50" rx="15" fill="${color}"/>${lines(
    'M24 48v4a26 26 0 0 0 52 0v-4M50 78v15M36 93h28',
    color,
    7,
  )}`;

/**
 * The disc spans 6 to 126, a margin of 6 in a 132 by 132 picture. `sign` has to follow it, since
 * SVG paints later elements on top.
 */
const button = (color: string, sign: string) =>
  `<circle cx="66" cy="66" r="60" fill="${color}"/>${sign}`;

const play =
  '<path d="M56 48l30 18-30 18z" fill="#fff" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>';

export const imageMicro = picture(100, 106, microphone(BLUE));
export const imageMicroActive = picture(
  100,
  106,
  microphone(RED) + lines('M14 26a30 30 0 0 0 0 26M86 26a30 30 0 0 1 0 26', RED, 5),
);

/** An arrow that runs back to the start. */
export const imageReplay = picture(
  132,
  132,
  button(BLUE, play + lines('M35 38a42 42 0 1 1-9 42M35 22v17h17', '#fff', 7)),
);

/** A tap on it stops the sound. */
export const imageReplaying = picture(
  132,
  132,
  button(SKY, lines('M54 48v36M78 48v36', '#fff', 12) + lines('M30 54v24M102 54v24', '#fff', 6)),
);

/**
 * Twelve steps of 30 degrees make one full turn around (48.5, 48). Each petal's centre lies 38
 * from there, so with radius 9 it reaches 47: 7 beyond the middle circle of radius 40, and still
 * inside the picture.
 */
const petals = Array.from(
  { length: 12 },
  (_, index) => `<circle cx="48.5" cy="10" r="9" transform="rotate(${index * 30} 48.5 48)"/>`,
).join('');

/**
 * The petals carry no fill of their own and take the group's colour.
 */
export const iconNative = picture(
  97,
  96,
  `<g fill="#674ffa">${petals}<circle cx="48.5" cy="48" r="40"/></g>`,
);
