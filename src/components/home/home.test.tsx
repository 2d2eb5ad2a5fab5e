import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { tokenWith } from '@/shared/testing/token';
import { updateTokenAction } from '@/store/auth/slice';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { HomeScreen, SelfLearningTab, SubjectMoreScreen } from '.';
import { BirthdayOverlay } from './BirthdayOverlay';
import { ReloadPanel } from './ReloadPanel';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const subject = (id: string) => ({ id, name: `Môn ${id}`, gradeId: 'C9', countProblem: 3 });
const subjects = (count: number) =>
  Array.from({ length: count }, (_, place) => subject(`S${place}`));
const tests = (name: string) => ({ data: [{ testId: name, title: `Đề ${name}`, duration: 45 }] });
const replies = (): Record<string, unknown> => ({
  'api/practice/subject': subjects(9),
  'config/VELMORA/S0': tests('của S0'),
  'config/VELMORA/S1': tests('của S1'),
  'my-course': { data: [{ id: 'k', data: [{ id: 'c', name: 'Khoá học', totalLesson: 6 }] }] },
  'admin/logo': { status: 1, url: 'https://truong.example/logo.png' },
});

const token = tokenWith({ DisplayName: 'Minh An' });
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const tab = (name: string) => screen.getByRole('tab', { name });

test('the home tab greets, and shows subjects, tests and courses of the pupil', async () => {
  const asked = playServer(replies());
  const { opened } = await renderScreen(HomeScreen, { token });
  expect(await screen.findByText('Đề của S0')).toBeTruthy();
  expect(screen.getByText(/Xin chào/)).toHaveTextContent('Xin chào Minh An!');
  expect(await screen.findByText('Khoá học')).toBeTruthy();
  expect(screen.getByLabelText('Logo của trường')).toBeTruthy();
  expect(asked).toContain('GET api/tests/config/VELMORA/S0?pageIndex=0&pageSize=5&gradeCode=C9');
  await press('Nhiều hơn');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toEqual(['SubjectMore', expect.objectContaining({ data: subjects(9) })]);
});

test('tests of a subject that is no longer chosen never show', async () => {
  let answer = (_reply: object) => {};
  const slow = new Promise(resolve => {
    answer = resolve;
  });
  playServer({ 'config/VELMORA/S2': slow, ...replies() });
  await renderScreen(HomeScreen, { token });
  await screen.findByText('Đề của S0');
  await userEvent.press(tab('Môn S2'));
  expect(screen.queryByText('Đề của S0')).toBeNull();
  await userEvent.press(tab('Môn S1'));
  expect(await screen.findByText('Đề của S1')).toBeTruthy();
  await act(async () => answer(tests('của S2')));
  expect(screen.queryByText('Đề của S2')).toBeNull();
});

test('a new grade brings its own subjects and tests', async () => {
  const server = replies();
  playServer(server);
  const { store } = await renderScreen(HomeScreen, { token });
  await screen.findByText('Đề của S0');
  let answer = (_reply: object) => {};
  server['api/practice/subject'] = new Promise(resolve => {
    answer = resolve;
  });
  const next = tokenWith({ GradeId: 'C8' });
  await act(async () => void store.dispatch(updateTokenAction({ token: next })));
  expect(screen.queryByRole('tab', { name: 'Môn S0' })).toBeNull();
  await act(async () => answer([subject('S1')]));
  expect(await screen.findByText('Đề của S1')).toBeTruthy();
  expect(screen.queryByText('Đề của S0')).toBeNull();
  expect(store.getState().user.userJwt?.gradeId).toBe('C8');
});

test('a renewed token asks for nothing again, and a list that fails to come anew stays', async () => {
  const server = replies();
  const asked = playServer(server);
  const { store } = await renderScreen(HomeScreen, { token });
  await screen.findByText('Đề của S0');
  server['api/practice/subject'] = 500;
  asked.length = 0;
  await act(async () => void store.dispatch(updateTokenAction({ token: tokenWith({}, 7_200) })));
  expect(asked).toEqual([]);
  await act(async () => void store.dispatch(getListSubjectStartAction({ GradeId: 'C9' })));
  await waitFor(() => expect(store.getState().practice.isLoadingSubject).toBe(false));
  expect(asked).toHaveLength(1);
  expect(screen.getByText('Đề của S0')).toBeTruthy();
});

test('without subjects and courses the pupil can ask again for each', async () => {
  const server: Record<string, unknown> = { 'api/practice/subject': 500, 'my-course': 500 };
  playServer(server);
  await renderScreen(HomeScreen, { token });
  await waitFor(() => expect(screen.getAllByText('Tải lại dữ liệu')).toHaveLength(2));
  expect(screen.queryByText('Tự luyện')).toBeNull();
  Object.assign(server, replies());
  for (const reload of screen.getAllByText('Tải lại dữ liệu')) await userEvent.press(reload);
  expect(await screen.findByText('Khoá học')).toBeTruthy();
});

const onReload = jest.fn();
const Panel = () => <ReloadPanel onPress={onReload} />;

test('a reload on an iPhone waits ten seconds, and never comes once the panel is gone', async () => {
  jest.useFakeTimers();
  await renderScreen(Panel);
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByText('Tải lại dữ liệu'));
  await act(async () => jest.advanceTimersByTime(9_500));
  expect(onReload).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(600));
  expect(onReload).toHaveBeenCalledTimes(1);
  await user.press(screen.getByText('Tải lại dữ liệu'));
  await screen.unmount();
  jest.advanceTimersByTime(20_000);
  expect(onReload).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a birthday is greeted once', async () => {
  const today = new Date();
  const two = (value: number) => String(value).padStart(2, '0');
  const Birthday = `2011-${two(today.getMonth() + 1)}-${two(today.getDate())}`;
  const born = tokenWith({ DisplayName: 'Minh An', Birthday } as object);
  playServer(replies());
  await renderScreen(HomeScreen, { token: born });
  expect(await screen.findByText(/Chúc mừng sinh nhật/)).toBeTruthy();
  await press('Đóng');
  expect(screen.queryByText(/Chúc mừng sinh nhật/)).toBeNull();
  expect(await deviceStorage.getBirthdaySeen()).toBe('1');
});

test('the shelf opens each area by its route', async () => {
  const { opened } = await renderScreen(SelfLearningTab);
  for (const name of ['Tự luyện', 'Lý thuyết', 'Câu hỏi đã đánh dấu']) await press(name);
  expect(opened).toEqual([
    ['PracticeSubject', { statusbar: 'dark-content' }],
    ['TheoryListSubject', { statusbar: 'dark-content' }],
    ['Bookmarks', { statusbar: 'light-content' }],
  ]);
});

test('all subjects stand in the order given, and give way to the chosen one', async () => {
  const { opened } = await renderScreen(SubjectMoreScreen, { params: { data: subjects(13) } });
  const names = screen.getAllByText(/^Môn/).map(({ props }) => props.children);
  expect(names).toEqual(subjects(13).map(({ name }) => name));
  await press('Môn S12');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toEqual([
    'PracticeChapter',
    { gradeId: 'C9', subjectId: 'S12', subjectName: 'Môn S12', statusbar: 'dark-content' },
  ]);
});

test('a birthday is greeted from its midnight on, and not the day after', async () => {
  jest.useFakeTimers({ now: new Date(2026, 8, 4, 23, 59, 50) });
  await renderScreen(BirthdayOverlay, { token: tokenWith({ Birthday: '2011-09-05' } as object) });
  const greeting = () => screen.queryByText(/Chúc mừng sinh nhật/);
  expect(greeting()).toBeNull();
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await wait(15);
  expect(greeting()).toBeTruthy();
  jest.setSystemTime(new Date(2026, 8, 6, 7));
  await wait(1);
  expect(greeting()).toBeNull();
  jest.useRealTimers();
});
