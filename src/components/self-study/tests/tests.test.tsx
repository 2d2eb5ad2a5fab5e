import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { tokenWith } from '@/shared/testing/token';
import { ToastHost } from '@/shared/widgets/Toast';
import { updateTokenAction } from '@/store/auth/slice';
import { ExamsCategoryNew, TestInfoScreen, TestSubjectsScreen } from '..';
import { choose, PickerDDTypes } from './HashtagPicker';
import { figuresOf } from './TestResultModal';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
beforeEach(() => jest.mocked(showAlert).mockClear());

const token = tokenWith();
const WithToasts = (props: ComponentProps<typeof ExamsCategoryNew>) => (
  <>
    <ExamsCategoryNew {...props} />
    <ToastHost />
  </>
);
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const maths = { gradeId: 'C9', subjectId: 'TOAN', subjectName: 'Toán' };
const tests = (from: number, count: number, status?: number) => ({
  status: 1,
  data: Array.from({ length: count }, (_, place) => ({
    testId: `t${from + place}`,
    title: `Đề ${from + place}`,
    duration: 45,
    status,
  })),
});
const hashtag = [
  { code: 'PROV_HANOI', name: 'Hà Nội' },
  { code: 'EXAM_CUOIKI', name: 'Cuối kì' },
  { code: 'KHAC', name: 'Khác' },
];
const pagesOf = (asked: string[]) =>
  asked.flatMap(line => /pageIndex=(\d+).*?(?:&hashtags=(.*))?$/.exec(line)?.slice(1) ?? []);

describe('a list of tests', () => {
  test('grows by a page only when it has arrived', async () => {
    const server: Record<string, unknown> = {
      hashtag: [],
      'pageIndex=0': tests(0, 10),
      'pageIndex=1': 500,
    };
    const asked = playServer(server);
    await renderScreen(ExamsCategoryNew, { token, params: maths });
    await screen.findByText('Đề 0');
    await press('Xem thêm');
    server['pageIndex=1'] = tests(10, 2);
    await press('Xem thêm');
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Xem thêm' })).toBeNull());
    expect(screen.getByText('Đề 0')).toBeTruthy();
    expect(pagesOf(asked).filter(Boolean)).toEqual(['0', '1', '1']);
  });

  test('follows its filters, and shows nothing of the one before', async () => {
    const server: Record<string, unknown> = {
      'codeApp=': hashtag,
      'hashtags=': 500,
      'pageIndex=0': tests(0, 3),
    };
    playServer(server);
    await renderScreen(ExamsCategoryNew, { token, params: maths });
    await screen.findByText('Đề 0');
    await userEvent.press(screen.getByText('Mặc định'));
    expect(screen.queryByText('Cuối kì')).toBeNull();
    await userEvent.press(screen.getByText('Hà Nội'));
    expect(await screen.findByText('Tải lại dữ liệu')).toBeTruthy();
    expect(screen.queryByText('Đề 0')).toBeNull();
    server['hashtags='] = tests(7, 1);
    await userEvent.press(screen.getByText('Tải lại dữ liệu'));
    expect(await screen.findByText('Đề 7')).toBeTruthy();
  });

  test.each([
    ['is being marked', 4],
    ['has no state', undefined],
  ])('says of a test that %s that it is being marked', async (_case, status) => {
    playServer({ 'pageIndex=0': tests(0, 1, status), 'info/t0': { testId: 't0', status } });
    const { opened } = await renderScreen(WithToasts, { token, params: maths });
    await screen.findByText('Đề 0');
    await press('Đề 0');
    expect(screen.getByText('Bài thi đang được chấm điểm')).toBeTruthy();
    expect(opened).toEqual([]);
  });

  test.each([
    ['running', 1, 'handed in', { status: 2 }, 'Xem chi tiết', 0],
    ['new', 0, 'handed in', { status: 2 }, 'Xem chi tiết', 0],
    ['finished', 2, 'begun anew', { status: 1 }, undefined, 1],
    ['running', 1, 'out of reach', 500, undefined, 0],
    ['running', 1, 'kept back', { status: 0, message: 'Hệ thống đang bận' }, undefined, 0],
  ])('opens a test by what it is, not by its old row: %s (%i), now %s', async (...row) => {
    const [, old, , info, text, players] = row;
    playServer({ 'pageIndex=0': tests(0, 1, old), 'info/t0': info });
    const { opened } = await renderScreen(ExamsCategoryNew, { token, params: maths });
    await screen.findByText('Đề 0');
    await press('Đề 0');
    if (text) expect(await screen.findByText(text)).toBeTruthy();
    else expect(screen.queryByText('Xem chi tiết')).toBeNull();
    expect(opened).toHaveLength(players);
    expect(showAlert).toHaveBeenCalledTimes(text || players ? 0 : 1);
  });

  test('shows the result of the tapped test alone, and starts that one again', async () => {
    const done = { status: 2, countQuestion: 10 };
    const server: Record<string, unknown> = {
      'pageIndex=0': tests(0, 2, 2),
      'info/t0': { ...done, countCorrects: 7 },
      'info/t1': done,
      'start/t1': {},
    };
    playServer(server);
    const { opened } = await renderScreen(ExamsCategoryNew, { token, params: maths });
    await screen.findByText('Đề 0');
    await press('Đề 0');
    expect(await screen.findByText('7')).toBeTruthy();
    await press('Đóng');
    await press('Đề 1');
    expect(screen.queryByText('7')).toBeNull();
    // An empty reply has started nothing.
    await press('Làm lại');
    expect(opened).toEqual([]);
    server['start/t1'] = { testId: 't1', status: 1 };
    await press('Làm lại');
    await waitFor(() =>
      expect(opened).toEqual([
        ['TestCorePlaying', { testId: 't1', typeApp: 'Velmora', isBegun: true }],
      ]),
    );
  });
});

test.each([
  [[], PickerDDTypes.PROV, 'PROV_A', ['PROV_A']],
  [['PROV_A', 'EXAM_B'], PickerDDTypes.PROV, 'PROV_C', ['EXAM_B', 'PROV_C']],
  [['PROV_A', 'EXAM_B'], PickerDDTypes.PROV, '', ['EXAM_B']],
])('%j, then %s "%s": %j', (chosen, type, code, expected) =>
  expect(choose(chosen, type, code)).toEqual(expected),
);

test.each([
  [{ status: 2, countQuestion: 5, accuracy: 66.67, duration: 15 }, [5, 0, 0, 0, 66.67, 15]],
  [{ status: 1, countQuestion: 5, duration: 15 }, [15]],
  [{ status: '2' as unknown as number, duration: 15 }, [15]],
])('figures of %j', (info, numbers) =>
  expect(figuresOf(info).map(([, number]) => number)).toEqual(numbers),
);

test('subjects with tests are those of the grade, also of a new one', async () => {
  const server: Record<string, unknown> = {
    'subject/C9': [{ id: 'TOAN', name: 'Toán' }],
    'subject/C8': { message: 'Không' },
  };
  playServer(server);
  const { store, opened } = await renderScreen(TestSubjectsScreen, { token });
  await screen.findByText('Toán');
  await press('Toán');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toEqual(['TestCategory', expect.objectContaining(maths)]);
  await act(
    async () => void store.dispatch(updateTokenAction({ token: tokenWith({ GradeId: 'C8' }) })),
  );
  expect(await screen.findByText('Hiện tại không có dữ liệu')).toBeTruthy();
  expect(screen.queryByText('Toán')).toBeNull();
});

describe('a test that a link names', () => {
  const params = { itemData: { testCategoryId: 'a/b' } };
  const player = (isBegun?: boolean) => [
    'TestCorePlaying',
    { testId: 'a/b', typeApp: 'Velmora', isBegun },
  ];

  test.each([
    ['new', 0, 'Bắt đầu', 1, 'Quay lại'],
    ['finished', 2, 'Làm lại', 1, 'Chi tiết'],
    ['under way, whose answers must stay and solutions stay hidden', 1, 'Tiếp tục', 0, 'Quay lại'],
    ['under way, told as text', '1', 'Tiếp tục', 0, 'Quay lại'],
  ])('is %s', async (_case, status, title, starts, other) => {
    const asked = playServer({
      'info/a%2Fb': { title: 'Đề', status, countCorrects: 0 },
      'start/a%2Fb': { testId: 'a/b' },
    });
    const { opened } = await renderScreen(TestInfoScreen, { token, params });
    expect(await screen.findByText('Số câu đúng')).toBeTruthy();
    expect(screen.getByRole('button', { name: other })).toBeTruthy();
    await press(title);
    await waitFor(() => expect(opened).toEqual([player(starts > 0 || undefined)]));
    expect(asked.filter(line => line.includes('start'))).toHaveLength(starts);
  });

  test('may be out of reach', async () => {
    playServer({ info: 404 });
    await renderScreen(TestInfoScreen, { token, params });
    expect(await screen.findByText('No data available')).toBeTruthy();
  });
});
