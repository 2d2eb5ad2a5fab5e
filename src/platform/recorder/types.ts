export type Recorder = {
  /**
   * Records into this file of the cache folder, over an earlier one of the same name. Resolves once
   * the microphone runs, with the file's address where it is known already. Rejects with
   * `RECORD_REFUSED` or `NO_MICROPHONE`, or any other error.
   */
  start(fileName: string): Promise<string>;
  /** Ends the recording. Resolves with the file's address, or undefined when nothing was recorded. */
  stop(): Promise<string | undefined>;
  /** How long the recording has run, in milliseconds. */
  elapsed(): number;
  /** Plays an address; `onEnd` is told once, and only when it was heard to its end. */
  play(address: string, onEnd?: () => void): void;
  stopPlaying(): void;
};

export type CreateRecorder = () => Recorder;

/** Bits a second: speech is clear, and goes over a weak line. iPhones take as few with one channel only. */
export const BIT_RATE = 32_000;

/** Texts that callers compare. */
export const RECORD_REFUSED = 'Error: Record permission not granted';
export const NO_MICROPHONE = 'Error: Error occured during initiating recorder';
