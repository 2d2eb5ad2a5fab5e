import type { ImageSourcePropType } from 'react-native';

/** Kinds of papers that teachers give to their classes, as the server codes them. */
export const FileType = {
  PDF: 0,
  DOCX: 2,
  PPT: 3,
  DOC: 5,
  XLSX: 7,
  URL: 9,
  JPG: 10,
  JPEG: 11,
  GIF: 12,
  PNG: 13,
  TIFF: 14,
  BMP: 15,
  HIEC: 16,
  HEIF: 17,
} as const;

const PICTURE = require('@/asserts/icon/shared-file/icon_image.png');

const ICONS: Record<number, ImageSourcePropType | undefined> = {
  [FileType.PDF]: require('@/asserts/icon/shared-file/icon_pdf.png'),
  [FileType.DOCX]: require('@/asserts/icon/shared-file/icon_docx.png'),
  [FileType.PPT]: require('@/asserts/icon/shared-file/icon_pptx.png'),
  [FileType.DOC]: require('@/asserts/icon/shared-file/icon_doc.png'),
  [FileType.XLSX]: require('@/asserts/icon/shared-file/icon_xlsx.png'),
  [FileType.URL]: require('@/asserts/icon/shared-file/icon_url.png'),
};

/** Pictures are for keeping, not for the viewer. */
export const isHideViewDocument = (typeFile: number): boolean =>
  typeFile >= FileType.JPG && typeFile <= FileType.HEIF;

/** Nothing for a kind that this version doesn't know; its label is empty. */
export const getFileTypeIcon = (typeFile: number): ImageSourcePropType | undefined =>
  isHideViewDocument(typeFile) ? PICTURE : ICONS[typeFile];

export const getFileTypeLabel = (typeFile: number): string =>
  Object.entries(FileType).find(([, code]) => code === typeFile)?.[0] ?? '';

/** By the skill of an IELTS assignment; one without a skill is a mock test. */
export const IconMapByType = new Map<number | undefined, ImageSourcePropType>([
  [1, require('@/asserts/icon/classroom/skill_listening.png')],
  [2, require('@/asserts/icon/classroom/skill_reading.png')],
  [3, require('@/asserts/icon/classroom/skill_writing.png')],
  [4, require('@/asserts/icon/classroom/skill_vocabulary.png')],
  [5, require('@/asserts/icon/classroom/skill_speaking.png')],
  [undefined, require('@/asserts/icon/classroom/skill_mock_test.png')],
]);
