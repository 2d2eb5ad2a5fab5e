import {
  AudioModule,
  type AudioRecorder,
  getRecordingPermissionsAsync,
  RecordingPresets,
  requestRecordingPermissionsAsync,
} from 'expo-audio';
import { Platform } from 'react-native';
import { keepAwake, letSleep } from '../keep-awake';
import { recordIn } from '../sounds/session';
import { createPlayback } from './playback';
import { BIT_RATE, type CreateRecorder, NO_MICROPHONE, RECORD_REFUSED } from './types';

export type { Recorder } from './types';
export { NO_MICROPHONE, RECORD_REFUSED } from './types';

const optionsFor = (fileName: string) => {
  const dot = fileName.lastIndexOf('.');
  const extension = fileName.slice(dot);
  const { android, ios, ...common } = RecordingPresets.HIGH_QUALITY;
  // As the native recorder reads them: it knows no options of other systems.
  return {
    ...common,
    ...(Platform.OS === 'ios' ? ios : android),
    numberOfChannels: 1,
    bitRate: BIT_RATE,
    extension,
    // The recorder puts the extension behind it.
    fileName: fileName.slice(0, dot),
    directory: 'cache' as const,
  };
};

/** Android puts the app aside for each question, also for one whose answer it knows: a first word is lost. */
const mayRecord = async () =>
  (await getRecordingPermissionsAsync()).granted ||
  (await requestRecordingPermissionsAsync()).granted;

/** A phone that locks itself would pause the recording, while the pupil speaks on. */
const AWAKE = 'recording';

const isRefusal = (error: unknown) => error instanceof Error && /permission/i.test(error.message);

/**
 * Android calls a recording ended even when it caught nothing, as after two quick taps; only this
 * report tells. It may come a moment after the end.
 */
const failureOf = (recorder: AudioRecorder): Promise<boolean> =>
  new Promise(resolve => {
    recorder.addListener('recordingStatusUpdate', ({ hasError }) => resolve(hasError));
  });
const soon = () => new Promise<boolean>(resolve => setTimeout(() => resolve(false), 500));

/** Else iOS plays everything through the earpiece, and quietly. No reason to lose a recording. */
const leaveRecording = () => recordIn(false).catch(() => undefined);

/** One microphone and one player: what runs ends before the next begins. */
export const createRecorder: CreateRecorder = () => {
  let recording: AudioRecorder | undefined;
  const { play, stopPlaying } = createPlayback();

  const stop = async () => {
    const ended = recording;
    recording = undefined;
    if (!ended) return undefined;
    void letSleep(AWAKE);
    const failure = failureOf(ended);
    await ended.stop();
    const hasFailed = await Promise.race([failure, soon()]);
    await leaveRecording();
    return (!hasFailed && ended.uri) || undefined;
  };

  return {
    async start(fileName) {
      stopPlaying();
      await stop().catch(() => undefined);
      if (!(await mayRecord())) throw new Error(RECORD_REFUSED);
      let next: AudioRecorder | undefined;
      try {
        await recordIn(true);
        // iOS builds its recorder from them at once.
        next = new AudioModule.AudioRecorder(optionsFor(fileName));
        await next.prepareToRecordAsync();
        next.record();
        recording = next;
        void keepAwake(AWAKE);
        return next.uri ?? '';
      } catch (error) {
        // A call may have the microphone. After it the next recording would find it taken by this one.
        next?.release();
        await leaveRecording();
        throw new Error(isRefusal(error) ? RECORD_REFUSED : NO_MICROPHONE, { cause: error });
      }
    },
    stop,
    elapsed: () => recording?.getStatus().durationMillis ?? 0,
    play,
    stopPlaying,
  };
};
