import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { WithColors } from '@/shared/testing/WithColors';
import { HomeworkHeader } from './HomeworkHeader';
import { NoticeModal, type NoticeModalHandle } from './NoticeModal';
import { SectionHeader } from './SectionHeader';

const mockNavigate = jest.fn();
jest.mock('@/shared/navigation/screen', () => ({
  useScreenNavigation: () => ({ navigate: mockNavigate }),
}));

const ENCOURAGEMENT = 'Hãy tiếp tục ôn luyện cho những bài thi sắp tới nhé !';

test('a notice shows the newest reason, and encourages without one', async () => {
  const modal = createRef<NoticeModalHandle>();
  const open = (...words: (string | null)[]) =>
    act(() => modal.current?.setModalVisible(true, words[0], words[1] ?? undefined));
  await render(<NoticeModal ref={modal} />, { wrapper: WithColors });
  await open('Chưa đến giờ làm bài');
  await open('Bài làm đang được chấm điểm.', 'Kiểm tra giữa kì');
  expect(screen.getByText('Bài làm đang được chấm điểm.')).toBeOnTheScreen();
  expect(screen.queryByText(/Chưa đến giờ|giữa kì/)).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: 'Đóng' }));
  expect(screen.queryByText('Thông báo')).toBeNull();
  await open(null);
  expect(screen.getByText(ENCOURAGEMENT)).toBeOnTheScreen();
});

test.each([
  [true, true, 1],
  [true, false, 0],
  [false, true, 0],
])(
  'another marking, when allowed %s and not just asked for %s: %d',
  async (may, isClick, asked) => {
    const ask = jest.fn();
    await render(
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 360, height: 780 },
          insets: { top: 0, right: 0, bottom: 0, left: 0 },
        }}
      >
        <HomeworkHeader
          redot
          isCheckPermission={may}
          isClick={isClick}
          retryCheckPointCompetition={ask}
        />
      </SafeAreaProvider>,
    );
    await userEvent.press(screen.getByRole('button', { name: 'Yêu cầu chấm lại' }));
    expect(ask).toHaveBeenCalledTimes(asked);
  },
);

test.each([
  ['MyLesson', 'dark-content'],
  ['ExamSchoolScreen', 'light-content'],
] as const)('a section leads to %s, whose top needs %s', async (name, statusbar) => {
  await render(<SectionHeader name="Thi thử" screen={name} />);
  await userEvent.press(screen.getByRole('button', { name: /Xem thêm/ }));
  expect(mockNavigate).toHaveBeenLastCalledWith(name, { statusbar });
});
