import { createPlayback } from './playback';
import { BIT_RATE, type CreateRecorder, NO_MICROPHONE, RECORD_REFUSED } from './types';

export type { Recorder } from './types';
export { NO_MICROPHONE, RECORD_REFUSED } from './types';

/** A browser names its recordings itself, when they end. */
export const createRecorder: CreateRecorder = () => {
  const { play, stopPlaying } = createPlayback();
  let recording: { recorder: MediaRecorder; bytes: Promise<Blob>; start: number } | undefined;

  const stop = async () => {
    const ended = recording;
    recording = undefined;
    if (!ended) return undefined;
    const { recorder, bytes } = ended;
    // It has ended by itself when the microphone was unplugged.
    if (recorder.state !== 'inactive') recorder.stop();
    for (const track of recorder.stream.getTracks()) track.stop();
    const recorded = await bytes;
    return recorded.size > 0 ? URL.createObjectURL(recorded) : undefined;
  };

  return {
    async start() {
      stopPlaying();
      await stop();
      try {
        const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
        // The services know recordings by the names that phones give them. Players go by the bytes, also
        // where a browser can't write these.
        const mp4 = MediaRecorder.isTypeSupported('audio/mp4') ? { mimeType: 'audio/mp4' } : {};
        const recorder = new MediaRecorder(stream, { ...mp4, audioBitsPerSecond: BIT_RATE });
        const bytes = new Promise<Blob>(resolve => {
          recorder.addEventListener('dataavailable', ({ data }) => resolve(data));
        });
        recorder.start();
        recording = { recorder, bytes, start: Date.now() };
        return '';
      } catch (error) {
        const isRefused = error instanceof DOMException && error.name === 'NotAllowedError';
        throw new Error(isRefused ? RECORD_REFUSED : NO_MICROPHONE, { cause: error });
      }
    },
    stop,
    elapsed: () => (recording ? Date.now() - recording.start : 0),
    play,
    stopPlaying,
  };
};
