/** Kinds of a media lesson that have a player; whatever else the server names shows an empty box. */
export const MediaTypeContent = {
  MP3: 0,
  MP4: 1,
  CodeYouTube: 2,
  CodeVimeo: 3,
  TextBook: 4,
  Scratch: 5,
  Coding: 6,
  Prumbel: 7,
  H5P: 8,
  Document: 9,
  Mp4ToM3u8: 10,
  HTML: 11,
  Unknown: 999,
} as const;

/** One media lesson. */
export interface ContentMediaRecord {
  title?: string;
  typeContent?: number;
  /** Of the file, or the id of a YouTube video. */
  url?: string | null;
  /** A second address of the same. */
  urlStream?: string | null;
  /** Of a Vimeo video: "id/hash". */
  code?: string | null;
}
