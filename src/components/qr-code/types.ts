/** A link to open. */
export interface DeepLinkInfo {
  url?: string;
  /** `linkPieces` of the address. None for a plain web link. */
  data?: string[] | null;
  marketing_title?: string;
}

export const QrScanerType = {
  test: 'test',
  mockExam: 'mock-exam',
  practice: 'practice',
  youtube: 'youtube',
  googleDrive: 'google-drive',
  vimeo: 'vimeo',
  link: 'link',
} as const;
export type QrScanerType = (typeof QrScanerType)[keyof typeof QrScanerType];
