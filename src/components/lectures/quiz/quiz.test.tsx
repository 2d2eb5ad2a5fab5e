import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import type { WebViewProps } from '@/platform/web-view';
import { tokenWith } from '@/shared/testing/token';
import { LectureElectronicExamScreen } from './LectureElectronicExamScreen';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
let mockPage: WebViewProps | undefined;
jest.mock('@/platform/web-view', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

const item = { _id: 'l', lessonId: 'l', title: 'Kiểm tra', name: '', index: 0, status: 1 };
const openQuiz = (replies: Replies, idRef: string | null = 't') => {
  const asked = playServer(replies);
  const params = { item: { ...item, idRef }, idItem: 'c', chapterId: 'a' };
  return renderScreen(LectureElectronicExamScreen, { token: tokenWith(), params }).then(view => ({
    ...view,
    asked,
  }));
};
const say = (data: string) =>
  act(async () => mockPage?.onMessage?.({ nativeEvent: { data } } as never));

test('a lesson without a test begins nothing', async () => {
  const { asked } = await openQuiz({}, null);
  expect(await screen.findByText('Hiện tại không có dữ liệu')).toBeTruthy();
  expect(asked).toEqual([]);
});

test('a quiz whose questions are missing can’t be handed in', async () => {
  await openQuiz({ 'detail-doing': { success: true, data: { status: 1 } } });
  expect(await screen.findByRole('button', { name: 'Tải lại dữ liệu' })).toBeTruthy();
  expect(mockPage).toBeUndefined();
});

test('a refusal that looks like a reply is none, and the pupil stays with the answers', async () => {
  const question = { stepId: 's', content: '', options: [{ index: 0, content: '' }] };
  const { opened, asked } = await openQuiz({
    'detail-doing': {
      success: true,
      data: { status: 1, dataQuestion: [{ dataStandard: question }] },
    },
    'test/submit': { status: 0, message: 'Hệ thống bận', data: null },
    'course-detail': { success: true, data: { _id: 'c', chapters: [{ lessons: [item] }] } },
  });
  await waitFor(() => expect(mockPage).toBeDefined());
  await say('questionValue---0---s');
  await say('ModalOpen---true');
  await userEvent.press(screen.getByRole('button', { name: 'Xác nhận' }));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(asked.filter(request => request.includes('test/submit'))).toHaveLength(1);
  expect(opened).toEqual([]);
});
