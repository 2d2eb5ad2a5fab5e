import type { ImageSourcePropType } from 'react-native';
import type { SchoolRoutes } from '@/shared/navigation/routes';

/** What each file of such a homework is, as the server codes it: the teacher's and the pupil's. */
export const TypeFileEnum = {
  None: 0,
  Link: 1,
  PDF: 2,
  DOCX: 3,
  PPTX: 4,
  XLSX: 5,
  AUDIO: 6,
  VIDIO: 7,
  IMAGE: 8,
  Draw: 9,
  YOUTuBE: 10,
} as const;

const { PDF, DOCX, PPTX, XLSX } = TypeFileEnum;

const DOCUMENT_TYPES: Record<string, number | undefined> = {
  pdf: PDF,
  docx: DOCX,
  doc: DOCX,
  pptx: PPTX,
  xlsx: XLSX,
};
/** Of a document, by the end of its name. */
export const documentTypeOf = (extension: string): number =>
  DOCUMENT_TYPES[extension.toLowerCase()] ?? TypeFileEnum.None;

const FILE_ICONS: Record<number, ImageSourcePropType | undefined> = {
  [PDF]: require('@/asserts/icon/shared-file/icon_pdf.png'),
  [DOCX]: require('@/asserts/icon/shared-file/icon_docx.png'),
  [PPTX]: require('@/asserts/icon/shared-file/icon_pptx.png'),
  [XLSX]: require('@/asserts/icon/shared-file/icon_xlsx.png'),
};
export const fileIcon = (typeFile: number): ImageSourcePropType =>
  FILE_ICONS[typeFile] ?? require('@/asserts/icon/shared-file/icon_url.png');

export type SubmitType = SchoolRoutes['HomeWorkShareFileByType']['type'];

type Option = { value: SubmitType; label: string; icon: ImageSourcePropType };

/** The ways to hand in, as the pupil chooses among them. */
export const typeOption: Option[] = [
  {
    value: 1,
    label: 'File ghi âm',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_record.png'),
  },
  {
    value: 2,
    label: 'Ghi video',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_video.png'),
  },
  {
    value: 3,
    label: 'Ảnh',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_image.png'),
  },
  {
    value: 4,
    label: 'Link',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_link.png'),
  },
  {
    value: 5,
    label: 'Upload',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_upload.png'),
  },
  {
    value: 6,
    label: 'Vẽ hình',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_draw.png'),
  },
  {
    value: 7,
    label: 'Youtube',
    icon: require('@/asserts/icon/shared-file/icon_sharedfile_ytb.png'),
  },
];
