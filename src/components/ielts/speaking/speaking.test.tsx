/**
 * Spoken answers over lines, storages and microphones that fail: none is lost while the part is open,
 * none is filed under another question, and none is called sent that wasn't.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Button } from 'react-native';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { pass, step, until, withOwnClock } from '@/shared/testing/pace';
import { withStandIn } from '@/store/testing/standIn';
import type { Fault } from '../../../../stand-in/core/faults.ts';
import { pages } from '../testing/fakePage';
import { PraceticeIeltsSpeakingAIPlaying } from './PraceticeIeltsSpeakingAIPlaying';
import { PraceticeIeltsSpeakingIeltParts } from './PraceticeIeltsSpeakingIeltParts';

/** Each recording is a text that tells which it is. */
const mockMicrophone = { isAllowed: true, runs: undefined as string | undefined, count: 0 };
jest.mock('@/platform/recorder', () => ({
  ...jest.requireActual('@/platform/recorder/types'),
  createRecorder: () => ({
    start: async () => {
      if (!mockMicrophone.isAllowed) {
        throw new Error(jest.requireActual('@/platform/recorder/types').RECORD_REFUSED);
      }
      mockMicrophone.count += 1;
      mockMicrophone.runs = `recording ${mockMicrophone.count}`;
      return '';
    },
    stop: async () => {
      const uri = mockMicrophone.runs;
      mockMicrophone.runs = undefined;
      return uri;
    },
  }),
}));
jest.mock('@/shared/files', () => ({ getBlob: async (uri: string) => new Blob([uri]) }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => require('../testing/fakePage'));

withOwnClock();
const world = withStandIn();
beforeEach(() => {
  jest.clearAllMocks();
  pages.length = 0;
  Object.assign(mockMicrophone, { isAllowed: true, runs: undefined, count: 0 });
});

const SERVICE = '/main/api/english/practice-speaking/';
const UPLOAD = '/storage/speaking/*';
const fault = (path: string, rest: Partial<Fault>) => world.server.faults.add({ path, ...rest });

const button = (name: string) => screen.queryByRole('button', { name });
const press = async (name: string) => {
  const target = button(name);
  if (!target) throw new Error(`No button "${name}"`);
  await fireEvent.press(target);
};
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title, text]) => title || text);
const isDone = () => screen.queryByRole('img', { name: 'Completed' });

/** What the server holds: the question, and which recording answers it. */
const answers = () =>
  Object.fromEntries(
    [...world.server.db.spokenAnswers].map(([key, url]) => [
      key.split(' ')[1],
      world.server.db.files
        .get(decodeURIComponent(url.split('/storage/')[1] ?? ''))
        ?.bytes.toString(),
    ]),
  );

const entry = (number: number) => ({
  index: number - 1,
  indexTitle: number - 1,
  stepId: `SP-1.1.${number}`,
  status: 0,
});
/** The part's screen, and a way to leave it and to come back. */
const Part = (props: ComponentProps<typeof PraceticeIeltsSpeakingAIPlaying>) => {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <Button title="Leave or return" onPress={() => setOpen(!isOpen)} />
      {isOpen && <PraceticeIeltsSpeakingAIPlaying {...props} />}
    </>
  );
};
const openPart = async () => {
  const params = {
    practiceId: 'SP-1',
    partIndex: 1,
    stepIndex: 0,
    questionData: [entry(1), entry(2)],
  };
  const drawn = await renderScreen(Part, { token: world.token, params });
  await until(() => button('Record'));
  return drawn;
};
const record = async () => {
  await press('Record');
  await until(() => button('Stop recording'));
  await pass(600);
  await press('Stop recording');
  await until(() => button('Submit'));
};

const REFUSED = 'Upload file không thành công!';
const FAILED = 'Upload file không thành công!!!';

test.each<[string, string, string, Partial<Fault>]>([
  ['no line for an address', REFUSED, `${SERVICE}pre-signed-url`, { drop: 'request' }],
  ['a refused address', REFUSED, `${SERVICE}pre-signed-url`, { status: 500 }],
  ['an upload that breaks off', FAILED, UPLOAD, { drop: 'request' }],
  ['a storage that refuses', FAILED, UPLOAD, { status: 403 }],
  ['a storage that says 204', FAILED, UPLOAD, { status: 204 }],
  ['no line to hand it in', FAILED, `${SERVICE}submit-question/`, { drop: 'request' }],
  ['a refused answer', FAILED, `${SERVICE}submit-question/`, { status: 500 }],
  ['a lost reply', FAILED, `${SERVICE}submit-question/`, { drop: 'reply' }],
])('%s is told, and the next press sends the same recording', async (_, text, path, trouble) => {
  await openPart();
  await record();
  fault(path, { ...trouble, count: 1 });
  await press('Submit');
  await until(() => alerts().length);
  expect([alerts(), isDone()]).toEqual([[text], null]);
  await press('Submit');
  await until(isDone);
  expect(answers()).toEqual({ 'SP-1.1.1': 'recording 1' });
});

test('an answer on its way stays with its question, wherever the pupil goes', async () => {
  await openPart();
  await record();
  fault(UPLOAD, { delay: 3_000, count: 1 });
  await press('Submit');
  await press('Submit');
  await press('Again');
  await press('Question 2');
  await until(() => button('Record'));
  await record();
  await press('Submit');
  await until(isDone);
  await until(() => Object.keys(answers()).length === 2);
  await press('Question 1');
  await until(isDone);
  expect(answers()).toEqual({ 'SP-1.1.1': 'recording 1', 'SP-1.1.2': 'recording 2' });
  expect(world.server.log.to('submit-question/')).toHaveLength(2);
});

test('what was said is there again when the pupil comes back, also after a failed upload', async () => {
  await openPart();
  await record();
  fault(UPLOAD, { status: 503, delay: 2_000, count: 1 });
  await press('Submit');
  await press('Question 2');
  await until(() => alerts().length);
  await press('Record');
  await until(() => button('Stop recording'));
  // In the middle of a sentence.
  await press('Question 1');
  await until(() => button('Submit'));
  expect(mockMicrophone.runs).toBeUndefined();
  await press('Submit');
  await until(isDone);
  await press('Question 2');
  await until(() => button('Submit'));
  await press('Submit');
  await until(isDone);
  expect(answers()).toEqual({ 'SP-1.1.1': 'recording 1', 'SP-1.1.2': 'recording 2' });
});

test('a pupil who left while it was sent finds the recording again if that failed', async () => {
  await openPart();
  await record();
  fault(UPLOAD, { status: 503, delay: 2_000, count: 1 });
  await press('Submit');
  await press('Leave or return');
  await pass(4_000);
  expect(alerts()).toEqual([]);
  await press('Leave or return');
  await until(() => button('Submit'));
  await press('Submit');
  await until(isDone);
  expect(answers()).toEqual({ 'SP-1.1.1': 'recording 1' });
});

test('nobody speaks to a question that isn’t there', async () => {
  await openPart();
  fault(`${SERVICE}detail/question/SP-1.1.2`, { status: 500, count: 1 });
  await press('Question 2');
  expect(button('Record')).toBeNull();
  await until(() => button('Tải lại dữ liệu'));
  expect(button('Record')).toBeNull();
  await press('Tải lại dữ liệu');
  await until(() => button('Record'));

  // Its reply comes when the pupil has gone on.
  fault(`${SERVICE}detail/question/SP-1.1.1`, { delay: 2_000, count: 1 });
  await press('Question 1');
  await press('Question 2');
  await pass(4_000);
  expect(pages.at(-1)?.html).toContain('How do you get to school?');
});

test('a refused microphone is explained, and seems not to run', async () => {
  mockMicrophone.isAllowed = false;
  await openPart();
  await press('Record');
  await until(() => alerts().length);
  expect(jest.mocked(showAlert).mock.calls[0]?.[1]).toBe('Yêu cầu cấp quyền truy cập micro!');
  expect([button('Stop recording'), mockMicrophone.count]).toEqual([null, 0]);
  mockMicrophone.isAllowed = true;
  // A double tap begins one recording, and doesn't end it at once.
  const microphone = screen.getByRole('button', { name: 'Record' });
  await fireEvent.press(microphone);
  await fireEvent.press(microphone);
  await until(() => button('Stop recording'));
  await step(500);
  expect([mockMicrophone.runs, mockMicrophone.count]).toEqual(['recording 1', 1]);
});

test('an answer stays on its way until the server has taken it: none that is better is dropped', async () => {
  await openPart();
  await record();
  fault(`${SERVICE}submit-question/`, { delay: 5_000, status: 503, count: 1 });
  await press('Submit');
  await until(() => world.server.log.requests.some(({ method }) => method === 'PUT'));
  await pass(1_000);
  await press('Again');
  expect(screen.queryByRole('button', { name: 'Submit', busy: true })).toBeTruthy();
  await until(() => alerts().length);
  await press('Again');
  await record();
  await press('Submit');
  await until(isDone);
  expect(answers()).toEqual({ 'SP-1.1.1': 'recording 2' });
});

test('a part shows its countdown, which ends at 0:00 and lets the pupil finish', async () => {
  await openPart();
  const clock = () => screen.getByRole('timer').props.children;
  expect(clock()).toBe('0:45');
  await press('Record');
  await until(() => button('Stop recording'));
  await pass(2_000);
  expect(clock()).toMatch(/^0:4[23]$/);
  await pass(50_000);
  expect([clock(), mockMicrophone.runs]).toEqual(['0:00', 'recording 1']);
});

test('the cards are those of this practice; a dead line can be tried again', async () => {
  fault(`${SERVICE}start/SP-2`, { drop: 'request', count: 1 });
  const params = { idType: '6', idPracetice: 'SP-2' };
  const { opened } = await renderScreen(PraceticeIeltsSpeakingIeltParts, {
    token: world.token,
    params,
  });
  await until(() => button('Tải lại dữ liệu'));
  await press('Tải lại dữ liệu');
  await until(() => button('Results'));
  await press('Continue');
  await press('Results');
  expect(opened).toMatchObject([
    ['PraceticeIeltsSpeakingAIPlaying', { practiceId: 'SP-2', partIndex: 3, stepIndex: 1 }],
    ['ResultIeltsSpeakingAI', { practiceId: 'SP-2', partIndex: 1 }],
  ]);
});
