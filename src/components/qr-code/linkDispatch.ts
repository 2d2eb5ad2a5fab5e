import { showAlert } from '@/platform/alert';
import { TypeApp } from '@/shared/constants/playerEnums';
import { navigate } from '@/shared/navigation/navigationRef';
import { navigateTestPlayingRoot } from '@/shared/navigation/testPlayer';
import { VIDEO_DOMAIN } from '@/shared/settings';

type Pieces = string[] | null | undefined;
export type Dispatcher = (url: string, data?: Pieces) => void;

/** The words are looked for anywhere in the address, in this order: "problems" holds "problem". */
type Rule = [word: string, open: (pieces: string[]) => void];

const last = (pieces: string[]) => pieces.at(-1);
const CODE = 4;

const orTellWhy =
  (open: Dispatcher): Dispatcher =>
  (url, data) => {
    try {
      open(url, data);
    } catch (error) {
      showAlert('Woops', error instanceof Error ? error.message : String(error));
    }
  };

const byWord = (failure: string, rules: Rule[]) =>
  orTellWhy((url, data = []) => {
    const [, open] = rules.find(([word]) => url.includes(word)) ?? [];
    if (!open || !data) throw new Error(failure);
    open(data);
  });

const openTest = (pieces: string[]) => navigateTestPlayingRoot({ testId: last(pieces) });

const openTestCategory =
  (route: string, statusbar: 'light-content' | 'dark-content') => (pieces: string[]) =>
    navigate(route, {
      itemData: { testCategoryId: last(pieces) },
      title: 'Đề xuất kiểm tra',
      statusbar,
    });

export const handleProcessTest = byWord('test link not found', [
  ['problems', openTestCategory('TestDetail', 'light-content')],
  ['problem', openTestCategory('TestInfoToDeepLink', 'dark-content')],
  ['step', openTest],
]);

export const handleProcessPractice = byWord('practice link not found', [
  [
    'problems',
    pieces =>
      navigate('PracticeProblem', {
        whereToGo: 'QrCodeScreen',
        subjectId: 'TOAN',
        problemHiearchyId: pieces[CODE],
        statusbar: 'light-content',
      }),
  ],
  [
    'problem',
    pieces =>
      navigate('PracticeCorePlaying', {
        problemCode: pieces[CODE],
        typeApp: TypeApp.Velmora,
        statusbar: 'light-content',
      }),
  ],
  ['step', openTest],
]);

export const handleProcessMockExam = byWord('exam online url not found', [
  ['exam', pieces => navigate('ExamOnlineProblem', { mockExam: { id: last(pieces) } })],
]);

export const handleProcessYoutube = orTellWhy(url => {
  const [, path = ''] = url.split(`${VIDEO_DOMAIN}/`);
  const videoId = [...path.matchAll(/[?&]v=([^&]+)/g)].at(-1)?.[1];
  if (!videoId) throw new Error('youtube url not found');
  navigate('YouTubeVideo', { videoId });
});

export const handleProcessGoogleDrive = orTellWhy(url => navigate('GoogleDrive', { url }));
export const handleProcessVimeo = orTellWhy(url => navigate('Vimeo', { url }));
