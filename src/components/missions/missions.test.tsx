/*
 * Runs the mission screens against played server replies and checks what they show and which
 * screens they open. Small builders make the practice problems, missions and tests, so each case
 * spells out only the fields it is about. Each test sets its replies with playServer before
 * renderScreen, as the screens ask for their data on their own once drawn.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { MissionDetailScreen, MissionScreen } from '.';

// Jest's Babel transform lifts this call above the imports, so the screens already get the mocked
// insets when they load.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const token = tokenWith();
/**
 * Waits for the button to appear, so it can be called while a screen is still loading.
 */
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
/**
 * The hierarchy id is made from the problem id, so an expectation can tell which problem was
 * opened.
 */
const practice = (id: string, isDone: boolean) => ({
  problemId: id,
  problemHierachy: { problemHierarchyId: `h-${id}` },
  isDone,
});
/**
 * The rest comes last and can override any default. Without a status the mission counts as
 * unfinished.
 */
const mission = (name: string, rest: object) => ({
  _id: name,
  title: name,
  subjectCode: 'TOAN',
  subjectName: 'Toán',
  endTime: 1_735_666_200,
  ...rest,
});

test('missions are sorted by whether they are finished, and count their tasks', async () => {
  playServer({
    listmission: [
      mission('Dở', {
        listProblem: [practice('a', true), practice('b', true), practice('c', false)],
      }),
      mission('Xong', { status: true }),
    ],
  });
  const { opened } = await renderScreen(MissionScreen, { token });
  expect(await screen.findByText('2/3')).toBeTruthy();
  const tab = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
  await tab('Đã hoàn thành');
  expect(screen.queryByText('Dở')).toBeNull();
  // "Xong" has no lists at all, and its counts must read 0/0 rather than break the card.
  expect(screen.getAllByText('0/0')).toHaveLength(2);
  await tab('Chưa hoàn thành');
  expect(screen.queryByText('Xong')).toBeNull();
  // Problems a and b are done, so the mission must open at c, the first that is left.
  await press('Dở');
  expect(opened).toMatchObject([
    [
      'MissonDetail',
      { subjectId: 'TOAN', listProbIdAndProbHierachy: { problemHierarchyId: 'h-c' } },
    ],
  ]);
});

test.each([
  ['the list', MissionScreen, undefined, {}],
  ['a mission', MissionDetailScreen, { item: { _id: 'm1' } }, {}],
  ['a refused mission', MissionDetailScreen, { item: { _id: 'm1' } }, { missiondetail: 500 }],
])('%s that does not come can be asked for again', async (_what, view, params, first) => {
  // The server keeps this very object, so the Object.assign below changes what the next request
  // gets. A new object in its place would not reach it.
  const replies: Record<string, unknown> = { ...first };
  playServer(replies);
  await renderScreen(view, { token, params });
  const again = await screen.findByRole('button', { name: 'Tải lại dữ liệu' });
  Object.assign(replies, {
    listmission: [mission('Mới', {})],
    missiondetail: { listTest: [test1] },
  });
  await userEvent.press(again);
  expect(await screen.findByText(params ? 'Bài A' : 'Mới')).toBeTruthy();
});

const path = (...names: string[]) =>
  names.map(name => ({ testCategoryId: name, testCategoryName: name }));
const task = (testId: string, testName: string, testCategory?: object[]) => ({
  testId,
  testName,
  testCategory,
  totalDoing: 0,
  countDone: 1,
  markDone: 7,
});
/**
 * Stands below a test that uses it, which works because test bodies run after the whole module has
 * been evaluated.
 */
const test1 = task('1', 'Bài A', path('Lớp 9', '15 phút'));

test('tests of a mission stand under the category that holds them', async () => {
  const listTest = [
    test1,
    task('2', 'Bài B', path('Giữa kì')),
    task('3', 'Bài C', path('15 phút')),
    task('4', 'Không loại', []),
  ];
  playServer({
    missiondetail: { description: '<p>Cố lên</p>', listTest },
    'tests/info/2': { status: 1 },
  });
  const { opened } = await renderScreen(MissionDetailScreen, {
    token,
    params: { item: { _id: 'm1' } },
  });
  await screen.findByText('Bài A');
  const shown = screen.getAllByText(/^(Bài .|15 phút|Giữa kì|Lớp 9|Tự luyện|Cố lên|Không loại)$/);
  // "Bài A" and "Bài C" share their last category and so stand together, although "Bài B" came
  // between them. "Không loại" is in the pattern but not here, which proves that a test without a
  // category is left out.
  expect(shown.map(node => node.props.children)).toEqual([
    '15 phút',
    'Bài A',
    'Lớp 9',
    'Bài C',
    'Giữa kì',
    'Bài B',
  ]);
  expect(screen.getAllByText('Nhiệm vụ được giao')[0]).toBeTruthy();
  await press('Bài B');
  expect(opened).toEqual([['TestCorePlaying', { testId: '2', typeApp: 'Velmora' }]]);
});
