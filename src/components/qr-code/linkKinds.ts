import type { ImageKey } from '@/shared/images';
import {
  type Dispatcher,
  handleProcessGoogleDrive,
  handleProcessMockExam,
  handleProcessPractice,
  handleProcessTest,
  handleProcessVimeo,
  handleProcessYoutube,
} from './linkDispatch';
import { QrScanerType } from './types';

export interface LinkKind {
  title: string;
  image?: ImageKey;
  actionName: QrScanerType | '';
}

const NO_LINK: LinkKind = { title: '', actionName: '' };
const WEB_PAGE: LinkKind = { title: 'Link trang web', actionName: QrScanerType.link };

/** What an address may hold; the first that occurs names its kind. */
const KINDS: [word: string, kind: LinkKind][] = [
  ['tests', { title: 'Kiểm tra', image: 'image_branchExam', actionName: QrScanerType.test }],
  [
    'exam-online',
    { title: 'Thi thử', image: 'image_mock_exam', actionName: QrScanerType.mockExam },
  ],
  [
    'practices',
    { title: 'Tự luyện', image: 'image_branchExam', actionName: QrScanerType.practice },
  ],
  ['youtube', { title: 'Bài giảng', image: 'image_branchExam', actionName: QrScanerType.youtube }],
  ['drive', { title: 'Tài liệu', image: 'image_branchExam', actionName: QrScanerType.googleDrive }],
  ['vimeo', { title: 'Video', image: 'image_branchExam', actionName: QrScanerType.vimeo }],
];

export const getLinkInfo = (url: string | undefined): LinkKind => {
  if (!url) return NO_LINK;
  return KINDS.find(([word]) => url.includes(word))?.[1] ?? WEB_PAGE;
};

/** A web page opens outside the app, by a press on its address. */
export const dispatchers: Record<Exclude<QrScanerType, 'link'>, Dispatcher> = {
  test: handleProcessTest,
  'mock-exam': handleProcessMockExam,
  practice: handleProcessPractice,
  youtube: handleProcessYoutube,
  'google-drive': handleProcessGoogleDrive,
  vimeo: handleProcessVimeo,
};
