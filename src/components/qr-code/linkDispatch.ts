import { showAlert } from '@/platform/alert';
import { TypeApp } from '@/shared/constants/playerEnums';
import { navigate } from '@/shared/navigation/navigationRef';
import { navigateTestPlayingRoot } from '@/shared/navigation/testPlayer';
import { VIDEO_DOMAIN } from '@/shared/settings';
import { webAddress } from '@/shared/webAddress';

type Pieces = string[] | null | undefined;
export type Dispatcher = (url: string, data?: Pieces) => void;

/**
 * The words are looked for anywhere in the address, in this order: "problems" holds "problem". The
 * id is the piece at `place`, or the last one.
 */
type Rule = [word: string, open: (id: string) => void, place?: number];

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
  orTellWhy((url, data) => {
    const [word = '', open, place] = rules.find(([each]) => url.includes(each)) ?? [];
    const pieces = data ?? [];
    const last = pieces.length - 1;
    const id = pieces[place ?? last];
    // Where nothing follows the word, the last piece is no id; nor is the word in an id's place.
    const isCutShort = !place && pieces.findIndex(piece => piece.includes(word)) === last;
    if (!open || !id || isCutShort || id === word) throw new Error(failure);
    open(id);
  });

const openTest = (testId: string) => navigateTestPlayingRoot({ testId });

const openTestCategory =
  (route: 'TestDetail' | 'TestInfoToDeepLink', statusbar: 'light-content' | 'dark-content') =>
  (testCategoryId: string) =>
    navigate(route, {
      itemData: { testCategoryId },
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
    problemHiearchyId =>
      navigate('PracticeProblem', { problemHiearchyId, statusbar: 'light-content' }),
    CODE,
  ],
  [
    'problem',
    problemCode =>
      navigate('PracticeCorePlaying', {
        problemCode,
        typeApp: TypeApp.Velmora,
        isLinked: true,
        statusbar: 'light-content',
      }),
    CODE,
  ],
  ['step', openTest],
]);

export const handleProcessMockExam = byWord('exam online url not found', [
  ['exam', id => navigate('ExamOnlineProblem', { mockExam: { id } })],
]);

export const handleProcessYoutube = orTellWhy(url => {
  const [, path = ''] = url.split(`${VIDEO_DOMAIN}/`);
  const videoId = [...path.matchAll(/[?&]v=([^&]+)/g)].at(-1)?.[1];
  if (!videoId) throw new Error('youtube url not found');
  navigate('YouTubeVideo', { videoId });
});

const openPage = (route: 'GoogleDrive' | 'Vimeo') =>
  orTellWhy(link => {
    const url = webAddress(link);
    if (!url) throw new Error('link not found');
    navigate(route, { url });
  });

export const handleProcessGoogleDrive = openPage('GoogleDrive');
export const handleProcessVimeo = openPage('Vimeo');
