// The package serves phones and browsers alike.
import {
  AudioModule,
  type AudioRecorder,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { playSound } from '../sounds';
import { type CreateRecorder, NO_MICROPHONE, RECORD_REFUSED } from './types';

export type { Recorder } from './types';
export { NO_MICROPHONE, RECORD_REFUSED } from './types';

const optionsFor = (fileName: string) => {
  const dot = fileName.lastIndexOf('.');
  const extension = fileName.slice(dot);
  const { android, ios, ...common } = RecordingPresets.HIGH_QUALITY;
  return {
    ...common,
    extension,
    // The recorder puts the extension behind it.
    fileName: fileName.slice(0, dot),
    directory: 'cache' as const,
    android: { ...android, extension },
    ios: { ...ios, extension },
  };
};

const isRefusal = (error: unknown) =>
  error instanceof Error && /permission|NotAllowed/i.test(`${error.name} ${error.message}`);

/** One microphone and one player: what runs ends before the next begins. */
export const createRecorder: CreateRecorder = () => {
  let recording: AudioRecorder | undefined;
  let stopSound: (() => void) | undefined;

  const stopPlaying = () => {
    stopSound?.();
    stopSound = undefined;
  };

  const stop = async () => {
    const ended = recording;
    recording = undefined;
    if (!ended) return undefined;
    await ended.stop();
    // Else iOS plays everything through the earpiece, and quietly.
    await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });
    return ended.uri ?? undefined;
  };

  return {
    async start(fileName) {
      stopPlaying();
      await stop().catch(() => undefined);
      const { granted } = await requestRecordingPermissionsAsync();
      if (!granted) throw new Error(RECORD_REFUSED);
      try {
        await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
        const next = new AudioModule.AudioRecorder({});
        await next.prepareToRecordAsync(optionsFor(fileName));
        next.record();
        recording = next;
      } catch (error) {
        throw new Error(isRefusal(error) ? RECORD_REFUSED : NO_MICROPHONE, { cause: error });
      }
    },
    stop,
    play(address, onEnd) {
      stopPlaying();
      stopSound = playSound({ uri: address }, 1, onEnd);
    },
    stopPlaying,
  };
};
