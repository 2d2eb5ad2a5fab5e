/** Pictures of the spoken-answer blocks as addresses: a page needs no files for them. */
const picture = (width: number, height: number, drawing: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`,
  )}`;

const disc = (color: string) => `<circle cx="50%" cy="50%" r="46" fill="${color}"/>`;

export const imageMicro = picture(100, 106, disc('#2B4182'));
export const imageMicroActive = picture(100, 106, disc('#FF6372'));
export const imageReplay = picture(132, 132, disc('#2B4182'));
export const imageReplaying = picture(132, 132, disc('#FF6372'));
export const iconNative = picture(97, 96, disc('#674ffa'));
