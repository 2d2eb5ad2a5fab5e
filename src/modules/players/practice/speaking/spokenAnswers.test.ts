import { combineReducers } from '@reduxjs/toolkit';
import { showAlert } from '@/platform/alert';
import { SpeakingPractice, TypeAnswer } from '@/shared/constants/playerEnums';
import { decodeCommand } from '@/shared/messages/codec';
import { settled } from '@/shared/testing/settled';
import { examPlayingApi } from '@/store/exam-playing/api';
import {
  practicePlayingReducer,
  resetPracticePlaying,
  selectCurrentQuestionAction,
} from '@/store/practice-playing/slice';
import type { PracticeAnswerBody, PracticeQuestion } from '@/store/practice-playing/types';
import { practicePlayingSaga } from '@/store/practice-playing/worker';
import { createWorkerStore } from '@/store/testing/workerStore';
import { createSpokenAnswers, type Surroundings } from './spokenAnswers';

const REFUSED = 'Error: Record permission not granted';
const NO_MICROPHONE = 'Error: Error occured during initiating recorder';

const mockRecorder = {
  start: jest.fn(async (name: string) => `file:///cache/${name}`),
  stop: jest.fn(async (): Promise<string | undefined> => 'file:///cache/a.mp3'),
  play: jest.fn(),
  stopPlaying: jest.fn(),
};
const mockPermission = { android: jest.fn(async () => true), again: jest.fn(async () => false) };
jest.mock('@/platform/recorder', () => ({
  ...jest.requireActual('@/platform/recorder/types'),
  createRecorder: () => mockRecorder,
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/documents', () => ({ keepFile: async (_: string, name: string) => name }));
jest.mock('@/platform/device-info', () => ({ platformName: 'android' }));
jest.mock('@/shared/permissions/media', () => ({
  requirePerAndroid: () => mockPermission.android(),
  checkAndRequestPermissionRecordAudio: () => mockPermission.again(),
}));
jest.mock('@/shared/files', () => ({
  getFileType: () => 'audio/mpeg',
  getFileProperties: async ({ uri, type }: { uri: string; type: string }) => ({
    blob: { size: 9, uri },
    fileType: type,
  }),
}));

const question = (stepId: string): PracticeQuestion => ({
  stepId,
  id: `cau/${stepId}`,
  problemId: 'p',
  typeAnswer: TypeAnswer.AIEnglish,
});
const [first, second] = [question('1'), question('2')];
const { START_RECORDING, STOP_RECORDING, START_PLAYING, SAVE_RECORDING, GET_PRE_SIGNED_SPEAKING } =
  SpeakingPractice;

/** A player at the first question, with a server that grants upload addresses. */
const open = () => {
  const reducer = combineReducers({
    auth: (state = { token: 't' }) => state,
    practicePlaying: practicePlayingReducer,
  });
  const { store } = createWorkerStore(reducer, practicePlayingSaga);
  const posted: [string, unknown][] = [];
  const outside = {
    webViewRef: {
      current: {
        postMessage: (frame: string) => {
          const { key, value } = decodeCommand(frame);
          posted.push([key, JSON.parse(value)]);
        },
      },
    },
    store: store as unknown as Surroundings['store'],
    uploadImage: jest.fn<Promise<unknown>, [string, Blob, string]>(async () => undefined),
    promptForMicrophone: jest.fn(),
    sendAndShowResult: jest.fn<Promise<void>, [{ body: PracticeAnswerBody }]>(async () => {}),
    buttonStatus: 0,
    onNoRecording: jest.fn(),
    onUploading: jest.fn(),
  };
  const answers = createSpokenAnswers(() => outside);
  const show = (dataStandard: PracticeQuestion) =>
    store.dispatch(selectCurrentQuestionAction({ typeData: 0, dataStandard, stepIdNow: '' }));
  show(first);
  const tell = async (key: SpeakingPractice, about = first) => {
    answers.handle(key, about);
    await settled();
  };
  const sent = () =>
    outside.sendAndShowResult.mock.calls.map(([{ body }]) => [body.stepId, body.urlAudio]);
  return { store, posted, outside, answers, show, tell, sent };
};

const grant = (status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    const { stepId } = JSON.parse(String(options?.body));
    const data = { preSignedUrl: `put-${stepId}`, urlFile: `file-${stepId}` };
    return new Response(JSON.stringify({ status: 1, data }), { status });
  });

beforeEach(() => {
  jest.clearAllMocks();
  grant();
});
afterAll(() => jest.restoreAllMocks());

test('a recording is played, saved and sent for its question', async () => {
  const { tell, posted, outside, sent } = open();
  await tell(START_RECORDING);
  await tell(STOP_RECORDING);
  mockRecorder.play.mockImplementationOnce((_, onEnd) => onEnd());
  await tell(START_PLAYING);
  await tell(SAVE_RECORDING);
  expect(posted).toEqual([
    ['START-RECORD', { uri: 'file:///cache/cau_1.mp3' }],
    ['STOP-RECORD', { duration: 0, audioPath: '', canPlay: true, buttonStatus: 0 }],
    ['AUDIO_PLAYING', { isPlaying: true }],
    ['STOP-LISTEN-RECORD', null],
    ['RECORDING_SAVED', { path: expect.stringMatching(/^speaking_recording_\d{13}\.m4a$/) }],
  ]);
  await tell(GET_PRE_SIGNED_SPEAKING);
  const bytes = { size: 9, uri: 'file:///cache/a.mp3' };
  expect(outside.uploadImage.mock.calls).toEqual([['put-1', bytes, 'audio/mpeg']]);
  expect(sent()).toEqual([['1', 'file-1']]);
});

test('the next question neither gets nor sends the last one’s recording', async () => {
  const { tell, show, outside, sent, posted } = open();
  await tell(START_RECORDING);
  await tell(STOP_RECORDING);
  show(second);
  posted.length = 0;
  await tell(START_PLAYING, second);
  expect(mockRecorder.play).not.toHaveBeenCalled();
  await tell(GET_PRE_SIGNED_SPEAKING, second);
  expect(outside.uploadImage).not.toHaveBeenCalled();
  expect(sent()).toEqual([]);
  expect(outside.onNoRecording).toHaveBeenCalled();
  expect(posted.at(-1)?.[0]).toBe('ERROR-RECORD');
});

test('a stop that overtakes the question for the microphone still stops it', async () => {
  const { answers, posted } = open();
  let allow = (_: boolean) => {};
  mockPermission.android.mockReturnValueOnce(new Promise(resolve => (allow = resolve)));
  answers.handle(START_RECORDING, first);
  answers.handle(STOP_RECORDING, first);
  await settled();
  expect(mockRecorder.start).not.toHaveBeenCalled();
  allow(true);
  await settled();
  expect(mockRecorder.stop.mock.invocationCallOrder[0]).toBeGreaterThan(
    mockRecorder.start.mock.invocationCallOrder[0] ?? Infinity,
  );
  expect(posted.map(([key]) => key)).toEqual(['START-RECORD', 'STOP-RECORD']);
});

test('a recording made anew while the last one is on its way takes its place', async () => {
  const { tell, outside, sent } = open();
  grant(500);
  await tell(START_RECORDING);
  await tell(STOP_RECORDING);
  let answer = (_: Response) => {};
  const slow = new Promise<Response>(resolve => (answer = resolve));
  grant().mockReturnValueOnce(slow);
  await tell(GET_PRE_SIGNED_SPEAKING);
  await tell(START_RECORDING);
  mockRecorder.stop.mockResolvedValueOnce('file:///cache/b.mp3');
  await tell(STOP_RECORDING);
  answer(new Response('{"status":1,"data":{"preSignedUrl":"old","urlFile":"old"}}'));
  await settled();
  expect(sent()).toEqual([]);
  expect(outside.onUploading.mock.lastCall).toEqual([false]);
  await tell(GET_PRE_SIGNED_SPEAKING);
  expect(sent()).toEqual([['1', 'file-1']]);
});

test('an upload on a line that has died ends, and frees the button', async () => {
  const { answers, tell, outside } = open();
  await tell(START_RECORDING);
  await tell(STOP_RECORDING);
  jest.useFakeTimers();
  const given: (AbortSignal | null | undefined)[] = [];
  jest.mocked(fetch).mockImplementationOnce((_, options) => {
    given.push(options?.signal);
    return new Promise((_, reject) => options?.signal?.addEventListener('abort', reject));
  });
  outside.uploadImage.mockImplementationOnce((preSignedUrl, _, fileType) =>
    examPlayingApi.uploadImageAnswer({ preSignedUrl, blob: new Blob(['âm']), fileType }),
  );
  answers.handle(GET_PRE_SIGNED_SPEAKING, first);
  await jest.advanceTimersByTimeAsync(100_000);
  jest.useRealTimers();
  expect(outside.onUploading.mock.calls).toEqual([[true], [false]]);
  // Else the next press would send a second one beside it.
  expect(given.map(signal => signal?.aborted)).toEqual([true]);
});

test('a player that closes ends its recording, and asks for no address', async () => {
  const { answers, store, tell, posted } = open();
  await tell(START_RECORDING);
  answers.rest();
  store.dispatch(resetPracticePlaying(''));
  await settled();
  expect(mockRecorder.stop).toHaveBeenCalledTimes(1);
  expect(fetch).not.toHaveBeenCalled();
  expect(posted).toHaveLength(1);
});

test('a recording that caught nothing is told, and can be skipped', async () => {
  const { tell, outside, posted } = open();
  await tell(START_RECORDING);
  mockRecorder.stop.mockResolvedValueOnce(undefined);
  await tell(STOP_RECORDING);
  expect(posted.at(-1)).toEqual(['ERROR-RECORD', { error: 'No recording' }]);
  expect(outside.onNoRecording).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test.each<[string, alerts: number, prompts: number[]]>([
  [REFUSED, 0, [5000]],
  [NO_MICROPHONE, 1, []],
  ['busy', 0, []],
])('a recorder that says "%s" leaves the page at its start', async (error, alerts, prompts) => {
  const { tell, outside, posted } = open();
  mockRecorder.start.mockRejectedValueOnce(new Error(error));
  await tell(START_RECORDING);
  const refused = ['ERROR-RECORD', { duration: '', audioPath: '', canPlay: true }];
  expect(posted).toEqual([['ERROR-RECORD', { error }], ...(error === REFUSED ? [refused] : [])]);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  expect(outside.promptForMicrophone.mock.calls.flat()).toEqual(prompts);
});

test('each failure on the way keeps the recording for the next press', async () => {
  const { tell, outside, sent } = open();
  grant(500);
  await tell(START_RECORDING);
  await tell(STOP_RECORDING);
  await tell(GET_PRE_SIGNED_SPEAKING);
  expect(outside.uploadImage).not.toHaveBeenCalled();

  const asked = grant().mockClear();
  outside.uploadImage.mockRejectedValueOnce(new Error('Upload image error'));
  await tell(GET_PRE_SIGNED_SPEAKING);
  expect(sent()).toEqual([]);

  let finish = () => {};
  outside.uploadImage.mockReturnValueOnce(new Promise<void>(resolve => (finish = resolve)));
  await tell(GET_PRE_SIGNED_SPEAKING);
  await tell(GET_PRE_SIGNED_SPEAKING);
  finish();
  await settled();
  // The old address may have run out.
  expect(asked).toHaveBeenCalledTimes(2);
  expect(sent()).toEqual([['1', 'file-1']]);
  expect(outside.onUploading.mock.lastCall).toEqual([false]);
  expect(showAlert).not.toHaveBeenCalled();
});
