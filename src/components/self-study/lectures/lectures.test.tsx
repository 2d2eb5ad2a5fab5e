import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { LectureDetail } from '..';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
let mockShown = '';
jest.mock('@/platform/web-view', () => ({
  WebView: ({ source }: { source: { html: string } }) => {
    mockShown = source.html;
    return null;
  },
}));

const lecture = (flashcardId: string) => ({
  flashcardId,
  title: `Bài ${flashcardId}`,
  codeYoutube: `phim-${flashcardId}`,
});
const params = { flashcardId: 'a', codeKnowledge: 'k', title: 'Bài giảng' };

test('the newest of two tapped lectures plays, and the first one waits for a tap', async () => {
  const server: Record<string, unknown> = {
    'flashcard/detail/a': lecture('a'),
    'flashcard/list/k': ['a', 'b', 'c'].map(lecture),
    'flashcard/detail/c': lecture('c'),
  };
  const asked = playServer(server);
  await renderScreen(LectureDetail, { token: tokenWith(), params });
  await screen.findByRole('button', { name: 'Bài b' });
  await waitFor(() => expect(mockShown).toContain('phim-a'));
  expect(mockShown).not.toContain('autoplay=1');

  await userEvent.press(screen.getByRole('button', { name: 'Bài b' }));
  await userEvent.press(screen.getByRole('button', { name: 'Bài c' }));
  expect(mockShown).toContain('phim-a');
  await waitFor(() => expect(mockShown).toMatch(/phim-c.*autoplay=1/));
  expect(screen.getByRole('heading', { name: 'Bài c' })).toBeTruthy();
  expect(asked.some(line => line.endsWith('detail/b'))).toBe(false);
});
