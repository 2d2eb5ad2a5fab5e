/**
 * Practices and sections of mock tests over lines and storages that fail: no answer is lost, none is
 * filed under another step, and nothing is called sent that wasn't.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { keyValueStore } from '@/platform/key-value-store';
import {
  endSounds,
  haltSounds,
  heardPlaces,
  heardSounds,
  starveSounds,
} from '@/platform/sounds/fakeAudio';
import { pass, step, until, withOwnClock } from '@/shared/testing/pace';
import { noteServerTime } from '@/shared/trustedNow';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import { withStandIn } from '@/store/testing/standIn';
import type { Fault } from '../../../../stand-in/core/faults.ts';
import { startAttempt } from '../../../../stand-in/ielts/attempts.ts';
import { writeAnswer } from '../pages/answerMessage';
import { pages, pictures, say } from '../testing/fakePage';
import { ExamIeltsPlaying } from './ExamIeltsPlaying';
import { PraceticeIeltsPlaying } from './PraceticeIeltsPlaying';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => require('../testing/fakePage'));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
jest.mock('@/platform/keep-awake', () => require('@/platform/keep-awake/fake'));
const { isAwake } = require('@/platform/keep-awake/fake');
const { become } = require('@/platform/app-state/fake');
const turn = (state: string) => act(async () => become(state));

withOwnClock();
const world = withStandIn();
let attempts = 0;
beforeEach(() => {
  jest.clearAllMocks();
  pages.length = 0;
  pictures.hang = false;
  // Attempts are named by the second in which they began.
  attempts += 1;
  const clockOffset = attempts * -60_000;
  world.server.faults.add({ path: '/main/api/ielts/practice/start/*', clockOffset, count: 1 });
});

const FILES = '/storage/answers/ielts/*';
const fault = (path: string, rest: Partial<Fault>) => world.server.faults.add({ path, ...rest });
const frame = (stepId: string, indexSelect: number, value: string | string[]) =>
  writeAnswer('listening', 15, { value, index: 1, indexSelect, stepId });

type Given = Record<string, string[]>;
const given = (answers: { stepId: string; dataOptionText: unknown[] }[] = []): Given =>
  Object.fromEntries(
    answers
      .filter(({ dataOptionText }) => dataOptionText.some(Boolean))
      .map(({ stepId, dataOptionText }) => [stepId, dataOptionText.map(String)]),
  );
const attemptOf = (id: string) => world.server.db.ieltsAttempts.get(`1209 ${id}`);
const stored = (id: string) => {
  const file = world.server.db.files.get(attemptOf(id)?.file ?? '');
  return given(file && JSON.parse(file.bytes.toString()));
};
const store = (id: string, answers: Given) => {
  const list = Object.entries(answers).map(([stepId, dataOptionText]) => ({
    stepId,
    dataOptionText,
    isSkip: true,
    studentDoRight: null,
  }));
  const bytes = Buffer.from(JSON.stringify(list));
  const now = () => Date.now() - attempts * 60_000;
  startAttempt({ db: world.server.db, account: { userId: '1209' }, now }, id);
  world.server.db.files.set(attemptOf(id)?.file ?? '', {
    bytes,
    type: 'application/json',
    modified: Date.now() - 60_000,
  });
};
const handedIn = (id: string) => attemptOf(id)?.answers;

const button = (name: string) => screen.queryByRole('button', { name });
const press = async (name: string) => {
  const target = button(name);
  if (!target) throw new Error(`No button "${name}"`);
  await fireEvent.press(target);
};
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);
const choose = async (option: string) => {
  const [, , buttons = []] = jest.mocked(showAlert).mock.calls.at(-1) ?? [];
  await act(async () => buttons.find(({ text }) => text === option)?.onPress?.());
};

/** The box for an essay, once one may write there. */
const essayBox = () => {
  const isHeld = screen.queryByLabelText('Đang tải');
  return isHeld ? undefined : (screen.queryByLabelText('Your answer') ?? undefined);
};
const openPractice = async (id: string) => {
  const params = { idType: id.split('-')[1], idPracetice: id };
  const drawn = await renderScreen(PraceticeIeltsPlaying, { token: world.token, params });
  await until(() => pages.length > 0);
  return drawn;
};
const openSection = async (type: number, ieltsId = 'starter-1') => {
  const params = { ieltsId, type };
  const drawn = await renderScreen(ExamIeltsPlaying, { token: world.token, params });
  await until(() => pages.length > 0);
  return drawn;
};

test('what is being typed is stored when the app is put away, and when the player is left', async () => {
  const { opened } = await openPractice('LT-3-1');
  await fireEvent.changeText(screen.getByLabelText('Your answer'), 'In 2021');
  await turn('background');
  await until(() => stored('LT-3-1')['LT-3-1.1']);
  await turn('active');
  await until(essayBox);
  await fireEvent.changeText(screen.getByLabelText('Your answer'), 'In 2021 there were');
  await press('Back');
  await until(() => opened.length);
  await pass(1_000);
  expect(stored('LT-3-1')).toEqual({ 'LT-3-1.1': ['In 2021 there were'] });
});

test('a question in its sheet outlasts a glance at the phone’s messages, and reports', async () => {
  await openPractice('LT-2-1');
  await press('Question 1');
  await until(() => pages.length === 2);
  const range = () => screen.queryByRole('heading', { name: /^Question 1/ });
  if (pages[1]) pages[1].typing = frame('LT-2-1.1', 0, 'typed');
  await turn('inactive');
  await until(() => stored('LT-2-1')['LT-2-1.1']);
  expect(range()).toBeTruthy();
  await turn('background');
  await until(() => !range());
});

test('a file that can’t be read isn’t empty: its answers come into the page later', async () => {
  store('LT-1-1', { 'LT-1-1.1': ['old', 'ancient', '', ''], 'LT-1-1.4': ['', 'kept', '', ''] });
  fault(FILES, { method: 'GET', status: 503, count: 2 });
  await openPractice('LT-1-1');
  expect(pages[0]?.html).not.toContain('ancient');
  await say(pages[0], frame('LT-1-1.1', 2, 'new'));
  await until(() => pages.length === 2);
  expect(pages[1]?.html).toContain('"old","ancient","new"');
  // The pupil only looks at a gap.
  await say(pages[1], frame('LT-1-1.4', 1, 'kept'));
  await pass(1_000);
  expect(stored('LT-1-1')).toEqual({
    'LT-1-1.1': ['old', 'ancient', 'new', ''],
    'LT-1-1.4': ['', 'kept', '', ''],
  });
});

test('an essay that takes long to load waits for its text, also after a look at another app', async () => {
  store('LT-3-1', { 'LT-3-1.1': ['Written yesterday'] });
  fault(FILES, { method: 'GET', delay: 8_000, count: 1 });
  const start = Date.now();
  await openPractice('LT-3-1');
  // The task can be read meanwhile.
  expect(Date.now() - start).toBeLessThan(6_000);
  expect(essayBox()).toBeUndefined();
  await until(essayBox);
  expect(essayBox()?.props.value).toBe('Written yesterday');

  await fireEvent.changeText(screen.getByLabelText('Your answer'), 'Gone on with');
  await turn('background');
  await until(() => stored('LT-3-1')['LT-3-1.1']?.[0] === 'Gone on with');
  store('LT-3-1', { 'LT-3-1.1': ['Gone on with a tablet'] });
  fault(FILES, { method: 'GET', delay: 8_000, count: 1 });
  await turn('active');
  expect(essayBox()).toBeUndefined();
  await until(essayBox);
  expect(essayBox()?.props.value).toBe('Gone on with a tablet');
});

test('a look at another app takes neither the keyboard nor a letter, unless the file comes late', async () => {
  await openPractice('LT-3-1');
  const box = () => screen.getByLabelText('Your answer');
  await fireEvent.changeText(box(), 'Mine');
  await turn('background');
  await pass(1_000);
  fault(FILES, { method: 'GET', delay: 3_000, count: 1 });
  await turn('active');
  // Phones close the keyboard of a box that can't be edited.
  expect(box().props.editable).toBe(true);
  await fireEvent.changeText(box(), 'Mine, too early');
  expect(box().props.value).toBe('Mine');
  await pass(1_500);
  expect(box().props.editable).toBe(false);
  await until(essayBox);
  expect(box().props.value).toBe('Mine');
});

test('whoever had to write without the file is asked at once after a look at another app', async () => {
  fault(FILES, { method: 'GET', delay: 60_000 });
  await openPractice('LT-3-1');
  await until(() => button('Write anyway'));
  await press('Write anyway');
  await turn('background');
  await pass(1_000);
  await turn('active');
  expect(button('Write anyway')).toBeTruthy();
});

test('an essay is stored though the service names its task by a number', async () => {
  const { fetch } = globalThis;
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const reply = await fetch(address, options);
    if (!String(address).includes('practice/detail/')) return reply;
    return new Response((await reply.text()).replaceAll('"LT-3-1.1"', '31'));
  });
  await openPractice('LT-3-1');
  await fireEvent.changeText(screen.getByLabelText('Your answer'), 'My essay');
  await pass(3_000);
  spy.mockRestore();
  expect(stored('LT-3-1')).toEqual({ 31: ['My essay'] });
});

test('a question whose page the phone has ended comes back with its newest answer', async () => {
  await openPractice('LT-2-1');
  await press('Question 1');
  await until(() => pages.length === 2);
  await say(pages[1], frame('LT-2-1.1', 0, 'newest'));
  await act(async () => pages[1]?.end());
  expect(pages[1]?.html).toContain('newest');
});

test.each<[string, Partial<Fault>]>([
  ['can’t be read', { status: 503 }],
  ['doesn’t come in ten seconds', { delay: 14_000 }],
])(
  'an essay typed while the stored one %s stays in the box, and loses neither',
  async (_, trouble) => {
    store('LT-3-2', { 'LT-3-2.1': ['Written yesterday'] });
    fault(FILES, { method: 'GET', ...trouble, count: 2 });
    await openPractice('LT-3-2');
    await until(() => button('Write anyway'));
    await press('Write anyway');
    const box = () => screen.getByLabelText('Your answer');
    expect(box().props.value).toBe('');
    await fireEvent.changeText(box(), 'Written today');
    await pass(40_000);
    expect(box().props.value).toBe('Written today');
    expect(stored('LT-3-2')).toEqual({ 'LT-3-2.1': ['Written today'] });
    const started = attemptOf('LT-3-2')?.startTime;
    const record = await keyValueStore.getItem(`@answers+1209+ielts-LT-3-2-${started}`);
    expect(record).toContain('Written yesterday');
  },
);

test('a gap that is only looked at doesn’t undo what another device has written', async () => {
  await openPractice('LT-1-1');
  store('LT-1-1', { 'LT-1-1.1': ['tablet', '', '', ''] });
  await say(pages[0], frame('LT-1-1.1', 0, ''), frame('LT-1-1.1', 1, 'phone'));
  await until(() => pages.length === 2);
  expect(stored('LT-1-1')).toEqual({ 'LT-1-1.1': ['tablet', 'phone', '', ''] });
});

test('a file with a gap and a step without texts keeps nobody from the work', async () => {
  store('LT-1-1', { 'LT-1-1.1': ['one'], 'LT-1-1.4': ['odd'] });
  const file = world.server.db.files.get(attemptOf('LT-1-1')?.file ?? '');
  if (file)
    file.bytes = Buffer.from(`[null,${String(file.bytes).replace('["odd"]', 'null').slice(1)}`);
  const { opened } = await openPractice('LT-1-1');
  await say(pages[0], frame('LT-1-1.1', 1, 'two'));
  await press('Submit');
  await until(() => opened.length);
  expect(given(handedIn('LT-1-1'))).toEqual({ 'LT-1-1.1': ['one', 'two'] });
});

test('two reports at once both count, and a short record has room for a later gap', async () => {
  store('LT-1-1', { 'LT-1-1.1': ['one'], 'LT-1-1.4': [] });
  await openPractice('LT-1-1');
  await say(pages[0], frame('LT-1-1.1', 1, 'two'), frame('LT-1-1.1', 3, 'four'));
  await say(pages[0], frame('LT-1-1.4', 2, 'last'), frame('LT-9-9.1', 0, 'nobody’s'));
  await pass(1_000);
  expect(stored('LT-1-1')).toEqual({
    'LT-1-1.1': ['one', 'two', '', 'four'],
    'LT-1-1.4': ['', '', 'last', ''],
  });
});

test('a practice opened again and handed in untouched sends its answers', async () => {
  store('LT-1-1', { 'LT-1-1.2': ['A'] });
  const { opened } = await openPractice('LT-1-1');
  await press('Submit');
  await until(() => opened.length);
  expect(given(handedIn('LT-1-1'))).toEqual({ 'LT-1-1.2': ['A'] });
});

test('speaking sends nothing, and needs no storage for it', async () => {
  fault(FILES, { status: 503 });
  const { opened } = await openPractice('LT-5-1');
  await fireEvent.changeText(screen.getByLabelText('Your answer'), 'My notes');
  await press('Submit');
  await until(() => opened.length);
  expect([handedIn('LT-5-1'), world.server.log.to('storage/answers')]).toEqual([[], []]);
});

const SUBMIT = '/main/api/ielts/practice/submit/';
test.each<[string, Fault]>([
  ['a lost request', { path: SUBMIT, drop: 'request', count: 1 }],
  ['a lost reply', { path: SUBMIT, drop: 'reply', count: 1 }],
  ['half a reply', { path: SUBMIT, malformed: true, count: 1 }],
  ['a refusal', { path: SUBMIT, status: 500, count: 1 }],
  ['a file that can’t be read', { path: FILES, method: 'GET', status: 503, count: 2 }],
])('%s to "Submit" is told, costs nothing, and the next press works', async (_, trouble) => {
  const { opened } = await openPractice('LT-1-1');
  world.server.faults.add(trouble);
  if (pages[0]) pages[0].typing = frame('LT-1-1.1', 0, 'typed');
  await press('Submit');
  await until(() => alerts().length);
  expect([alerts(), opened]).toEqual([['Notice'], []]);
  world.server.faults.clear();
  await until(() => button('Submit'));
  const before = world.server.log.to(SUBMIT.slice(6)).length;
  await press('Submit');
  await fireEvent.press(screen.getByText('Submit'));
  await until(() => opened.length);
  await pass(2_000);
  expect(opened).toEqual([['GO_BACK']]);
  expect(world.server.log.to(SUBMIT.slice(6))).toHaveLength(before + 1);
  expect(given(handedIn('LT-1-1'))).toEqual({ 'LT-1-1.1': ['typed', '', '', ''] });
});

test.each([
  ['after the opening', { 'LT-1-1.2': ['A'] }],
  ['from the opening on', {}],
])('with a file that some network blocks %s the pupil decides', async (since, known) => {
  store('LT-1-1', { 'LT-1-1.2': ['A'] });
  const block = () => fault(FILES, { drop: 'request' });
  if (since === 'from the opening on') block();
  const { opened } = await openPractice('LT-1-1');
  block();
  await say(pages[0], frame('LT-1-1.1', 0, 'typed'));
  await press('Submit');
  await until(() => alerts().length);
  expect(opened).toEqual([]);
  await choose('Submit anyway');
  await until(() => opened.length);
  expect(given(handedIn('LT-1-1'))).toEqual({ 'LT-1-1.1': ['typed', '', '', ''], ...known });
});

test.each([
  [{ status: 0, message: 'This practice is closed.' }, 'This practice is closed.'],
  [{ status: 503, message: 'Service Unavailable' }, expect.stringContaining('Please try again')],
])('a refusal tells the server’s own reason: %j', async (reply, text) => {
  await openPractice('LT-1-1');
  jest
    .spyOn(ieltsPracticeApi, 'putSubmitPracticeIelts')
    .mockResolvedValueOnce({ ...reply, data: null });
  await press('Submit');
  await until(() => alerts().length);
  expect(showAlert).toHaveBeenCalledWith('Notice', text);
});

test('a storage that takes nothing holds nobody back, and nobody leaves work on its way', async () => {
  const { opened } = await openPractice('LT-1-1');
  fault(FILES, { method: 'PUT', status: 503 });
  fault(SUBMIT, { delay: 5_000 });
  await say(pages[0], frame('LT-1-1.1', 0, 'first'));
  await press('Submit');
  await until(() => handedIn('LT-1-1'));
  await press('Back');
  expect(opened).toEqual([]);
  await until(() => opened.length);
  expect(given(handedIn('LT-1-1'))).toEqual({ 'LT-1-1.1': ['first', '', '', ''] });
});

test('a section that is in isn’t begun anew, though its reply was lost and its addresses run out', async () => {
  const { opened } = await openSection(1, 'starter-2');
  await say(pages[0], frame('starter-2.1.1', 0, 'mine'));
  fault('/main/api/ielts/section/answer', { drop: 'reply', count: 1 });
  const finish = async () => {
    await press('Finish section');
    await choose('Submit');
  };
  await finish();
  await until(() => alerts().includes('Notice'));
  fault(FILES, { method: 'PUT', status: 403, count: 1 });
  await say(pages[0], frame('starter-2.1.1', 1, 'more'));
  await pass(3_000);
  expect(given(handedIn('starter-2.1'))).toEqual({ 'starter-2.1.1': ['mine', '', '', ''] });
  await finish();
  await until(() => opened.length);
  expect(given(handedIn('starter-2.1'))).toEqual({ 'starter-2.1.1': ['mine', 'more', '', ''] });
});

test('a section isn’t asked for while it is handed in, though an answer waits and its addresses run out', async () => {
  const { opened } = await openSection(1, 'starter-2');
  fault(FILES, { method: 'PUT', status: 403 });
  // To ask for it begins it anew, if that lands after the hand-in.
  fault('/main/api/ielts/section/detail/*', { delay: 8_000 });
  if (pages[0]) pages[0].typing = frame('starter-2.1.1', 0, 'mine');
  await press('Finish section');
  await choose('Submit');
  await until(() => opened.length);
  await pass(10_000);
  expect(given(handedIn('starter-2.1'))).toEqual({ 'starter-2.1.1': ['mine', '', '', ''] });
});

test('a change of part under a slow write keeps each answer with its step', async () => {
  const { opened } = await openSection(1);
  fault(FILES, { method: 'PUT', delay: 4_000, count: 2 });
  await say(pages[0], frame('starter-1.1.1', 0, 'first'));
  if (pages[0]) pages[0].typing = frame('starter-1.1.1', 1, 'last word');
  await press('Question 21');
  await until(() => pages.length === 2);
  expect(pages[1]?.posted).toEqual(['scrollToIndex-20']);
  await say(pages[1], frame('starter-1.1.8', 0, 'box'));
  await press('Question 1');
  await until(() => pages.length === 3);
  expect(pages[2]?.html).toContain('"first","last word"');
  await press('Finish section');
  await choose('Submit');
  await until(() => opened.length);
  expect(given(handedIn('starter-1.1'))).toEqual({
    'starter-1.1.1': ['first', 'last word', '', ''],
    'starter-1.1.8': ['box', '', '', ''],
  });
});

test('a picture that hangs doesn’t keep the questions of another part away', async () => {
  await openSection(1);
  pictures.hang = true;
  await press('Question 21');
  await until(() => pages.length === 2);
  await pass(2_500);
  expect(pages[1]?.posted).toEqual(['scrollToIndex-20']);
});

test('an essay stays with its task, however soon the other one is opened', async () => {
  await openSection(3);
  const box = () => screen.getByLabelText('Your answer');
  await fireEvent.changeText(box(), 'Task one');
  await press('Question 2');
  await until(() => pages.length === 2);
  expect(box().props.value).toBe('');
  await fireEvent.changeText(box(), 'Task two');
  await press('Question 1');
  await until(() => pages.length === 3);
  expect(box().props.value).toBe('Task one');
  await pass(1_000);
  expect(stored('starter-1.3')).toEqual({
    'starter-1.3.1': ['Task one'],
    'starter-1.3.2': ['Task two'],
  });
});

test('the end of the time is told once, and the pages go on', async () => {
  await openSection(1, 'academic-1');
  await pass(30 * 60_000 - 10_000);
  expect(alerts()).toEqual([]);
  await pass(12_000);
  await turn('background');
  await turn('active');
  await pass(3_000);
  expect(alerts()).toEqual(["Time's Up"]);
  expect(screen.getByRole('timer').props.children).toBe('00:00:00');
  await choose('Cancel');
  await say(pages[0], frame('academic-1.1.2', 0, 'late'));
  await step(1_000);
  await until(() => stored('academic-1.1')['academic-1.1.2']);
});

test.each<[string, Partial<Fault>, string[]]>([
  ['ends nothing', { clockOffset: -3_600_000 }, []],
  ['ends nothing for good without a line', { drop: 'request' }, ["Time's Up"]],
])('a phone whose clock is set during a section %s', async (_, trouble, told) => {
  await openSection(1, 'academic-1');
  fault('/time/*', trouble);
  jest.setSystemTime(Date.now() + 3_600_000);
  await pass(3_000);
  expect(alerts()).toEqual(told);
  world.server.faults.clear();
  jest.setSystemTime(Date.now() - 3_600_000);
  noteServerTime(Date.now() / 1000);
  await pass(3_000);
  expect(screen.getByRole('timer').props.children).toMatch(/^00:29:/);
  expect(heardSounds()).toHaveLength(1);
  await pass(30 * 60_000);
  expect(alerts()).toEqual([...told, "Time's Up"]);
  expect(heardSounds()).toEqual([]);
});

test.each<[string, number, boolean, number]>([
  ['a pulled earphone', 0, false, 60],
  ['a call', 90, true, 150],
  ['a call that another player of music follows', 90, false, 150],
  ['a lock', 600, true, 660],
  // It had begun again meanwhile.
  ['a lock past the end of the recording', 1_260, true, 120],
])('a recording goes on after %s, from where the test’s clock is', async (...row) => {
  const [, silence, resumes, place] = row;
  await openSection(1, 'academic-1');
  await pass(60_000);
  const goOn = haltSounds();
  // Nothing plays behind another app.
  if (silence) await turn('background');
  jest.setSystemTime(Date.now() + silence * 1000);
  await pass(5_000);
  if (silence) expect(heardSounds()).toEqual([]);
  if (silence) await turn('active');
  if (resumes) await act(async () => goOn());
  await pass(4_000);
  const [now = 0] = heardPlaces();
  expect(Math.abs(now - place)).toBeLessThan(15);
});

test('a recording that waits for its line isn’t made to play the little that is there', async () => {
  await openSection(1, 'academic-1');
  await pass(10_000);
  expect(heardSounds()).toHaveLength(1);
  starveSounds();
  await pass(20_000);
  expect(heardSounds()).toEqual([]);
});

test('a recording that began again goes on from there, whenever that was', async () => {
  await openSection(1, 'academic-1');
  await pass(60_000);
  await act(async () => endSounds());
  await pass(30_000);
  haltSounds();
  await pass(4_000);
  const [now = 0] = heardPlaces();
  expect(Math.abs(now - 34)).toBeLessThan(5);
});

test.each([
  ['may sleep: a practice may have been left open', () => openPractice('LT-1-1'), false],
  ['stays awake in a mock test', () => openSection(1, 'academic-1'), true],
])('once a recording has begun again by itself, the phone %s', async (_, open, stays) => {
  await open();
  await pass(1_000);
  expect(isAwake()).toBe(true);
  await act(async () => endSounds());
  await pass(1_000);
  expect([heardSounds().length, isAwake()]).toEqual([1, stays]);
  if (stays) return;
  await act(async () => haltSounds());
  await press('Play');
  expect(isAwake()).toBe(true);
});
