/** Lists of IELTS work over a line that fails: what has been handed in is never begun anew by mistake. */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { pass, until, withOwnClock } from '@/shared/testing/pace';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import { withStandIn } from '@/store/testing/standIn';
import type { Fault } from '../../../stand-in/core/faults.ts';
import { handIn, startAttempt } from '../../../stand-in/ielts/attempts.ts';
import { IeltsRoutes } from './IeltsRoutes';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => require('./testing/fakePage'));

withOwnClock();
const world = withStandIn();
beforeEach(() => jest.clearAllMocks());

const Stack = createNativeStackNavigator();
/** The real screens lead from list to player and back. */
const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="IeltsRoutes" component={IeltsRoutes} />
  </Stack.Navigator>
);
const openAt = (name: string, params: object) =>
  renderScreen(App, {
    token: world.token,
    params: { screen: 'IeltsRoutes', params: { screen: name, params } },
  });
const button = (name: string) => screen.queryAllByRole('button', { name })[0];
const press = async (name: string) => {
  await until(() => button(name));
  await fireEvent.press(button(name) as never);
};
const choose = async (option: string) => {
  const [, , buttons = []] = jest.mocked(showAlert).mock.calls.at(-1) ?? [];
  await act(async () => buttons.find(({ text }) => text === option)?.onPress?.());
};

const start = async () => {
  await press('Start');
  await until(() => screen.queryByRole('heading', { name: 'Listening' }));
  await fireEvent.press(screen.getAllByRole('button', { name: 'Start' }).at(-1) as never);
};
const answersTo = (id: string) => world.server.db.ieltsAttempts.get(`1209 ${id}`)?.answers;

const mockTest = {
  id: 'starter-1.1',
  open: () => openAt('IeltsExamDetailScreen', { config: { ieltsId: 'starter-1', name: 'One' } }),
  list: '/main/api/ielts/config/*',
  start,
  end: 'Finish section',
  handIn: async () => {
    await press('Finish section');
    await choose('Submit');
  },
  done: 'View Result',
};
const practice = {
  id: 'LT-1-1',
  open: () => openAt('ListPracticeIeltsSkill', { id: '1' }),
  list: '/main/api/ielts/practice/listPractice/',
  start: () => press('Start'),
  end: 'Submit',
  handIn: () => press('Submit'),
  done: 'Details',
};

test.each<[string, typeof mockTest, Partial<Fault>]>([
  ['mock test whose sections come late', mockTest, { delay: 4_000 }],
  ['mock test whose sections don’t come', mockTest, { status: 500 }],
  ['practice whose list comes late', practice, { delay: 4_000 }],
  ['practice whose list doesn’t come', practice, { status: 500 }],
])('a %s offers nothing until they are there', async (_, work, trouble) => {
  await work.open();
  await until(() => button('Start'));
  await work.start();
  await until(() => button(work.end));
  world.server.faults.add({ path: work.list, ...trouble });
  await work.handIn();
  await until(() => answersTo(work.id));
  await until(() => !button('Back'));
  await pass(1_000);
  expect(['Start', 'Continue'].filter(button)).toEqual([]);
  world.server.faults.clear();
  if (trouble.status) await press('Tải lại dữ liệu');
  await until(() => button(work.done));
});

test.each([
  ['mock test', mockTest],
  ['practice', practice],
])(
  'a %s that was handed in elsewhere while its list stood open leads to its result',
  async (_, work) => {
    await work.open();
    await until(() => button('Start'));
    const who = { db: world.server.db, account: { userId: '1209' }, now: Date.now };
    startAttempt(who, work.id);
    handIn(who, work.id, []);
    await work.start();
    await until(() => world.server.log.to('detail/done/').length);
    expect(answersTo(work.id)).toEqual([]);
  },
);

test('a practice that stands on another page since it was handed in leads to its result, too', async () => {
  const row = (idPractice: string, status = 0) => ({ idPractice, name: idPractice, status });
  const others = Array.from({ length: 39 }, (_, place) => row(`LT-1-${place + 2}`));
  let rows = [row(practice.id), ...others];
  const { getListPracticesIelts } = ieltsPracticeApi;
  const spy = jest.spyOn(ieltsPracticeApi, 'getListPracticesIelts');
  spy.mockImplementation(async filter => {
    const reply = await getListPracticesIelts(filter);
    return reply && { ...reply, data: rows.slice((filter.page - 1) * 20, filter.page * 20) };
  });
  await practice.open();
  await until(() => button('Start'));
  rows = [...others, row(practice.id, 3)];
  await practice.start();
  await until(() => world.server.log.to('detail/done/').length);
  expect(world.server.log.to('practice/start/')).toHaveLength(0);
  spy.mockRestore();
});

test('a practice that is in is done again only once the pupil has said so', async () => {
  const who = { db: world.server.db, account: { userId: '1209' }, now: Date.now };
  startAttempt(who, practice.id);
  handIn(who, practice.id, []);
  await practice.open();
  await press('Redo');
  await pass(1_000);
  expect(answersTo(practice.id)).toEqual([]);
  await choose('Redo');
  await until(() => !answersTo(practice.id));
});

test.each<[string, Partial<Fault>, boolean]>([
  ['that calls it begun already', { status: 409 }, true],
  ['that can’t be read', { malformed: true }, true],
  ['that never comes', { drop: 'request' }, false],
])('a mock test whose start gets a reply %s', async (_, trouble, opens) => {
  await mockTest.open();
  await until(() => button('Start'));
  world.server.faults.add({ path: '/main/api/ielts/start/*', ...trouble });
  await start();
  await until(() => (opens ? button(mockTest.end) : jest.mocked(showAlert).mock.calls.length));
  expect(Boolean(button(mockTest.end))).toBe(opens);
});

test('a list of practices whose first page fails is asked for again by hand only', async () => {
  world.server.faults.add({ path: practice.list, status: 503, delay: 300 });
  await practice.open();
  const asked = () => world.server.log.to(practice.list.slice(6)).length;
  for (let round = 0; round < 5; round += 1) {
    await until(() => screen.queryByText('Tải lại dữ liệu'));
    // Its height has changed, and the list takes that for its end.
    await fireEvent(screen.getByText('Tải lại dữ liệu'), 'endReached');
    await pass(1_000);
  }
  expect(asked()).toBe(1);
  world.server.faults.clear();
  await press('Tải lại dữ liệu');
  await until(() => button('Start'));
});
