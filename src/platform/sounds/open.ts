import { createAudioPlayer } from 'expo-audio';
import { keepAwake, letSleep } from '../keep-awake';
import { playAloud } from './session';

/** Times are in seconds. */
export type SoundState = {
  position: number;
  /** 0 until it is known. */
  length: number;
  playing: boolean;
  /** Paused, by whomever: a call, a lock or a pulled earphone do it too. False while it loads. */
  halted: boolean;
  /** Heard to its end, and not begun again since. */
  ended: boolean;
  /** Can't be loaded, or not further. */
  failed: boolean;
};

/** Before anything was heard. */
export const SILENT: SoundState = {
  position: 0,
  length: 0,
  playing: false,
  halted: false,
  ended: false,
  failed: false,
};

export type OpenedSound = {
  /**
   * From its end a sound begins anew; one that failed is loaded again and goes on where it was. Unless it
   * is `wanted`, the phone may sleep meanwhile.
   */
  play(wanted?: boolean): void;
  /**
   * Only if something has paused it or it has failed. While it waits for its line, `play` would make an
   * iPhone play the little that is there, word by word.
   */
  playOn(): void;
  pause(): void;
  seek(seconds: number): void;
  /** Ends it and gives back what it holds. */
  close(): void;
};

const OFTEN = 100;
/** Seconds. A sound so near to its place, or past it, knows of it: to tell it again would be heard. */
const NEAR = 1;

let heard: OpenedSound | undefined;
/** How many were opened. */
let count = 0;

/** A sound with a bar to move in. Only one is heard at a time: the next that plays pauses it. */
export const openSound = (address: string, onChange: (state: SoundState) => void): OpenedSound => {
  const player = createAudioPlayer(address, { updateInterval: OFTEN });
  count += 1;
  // The next one may play before this one tells of its pause.
  const reason = `sound ${count}`;
  let isAwake = false;
  let isWanted = true;
  /** Whoever listens doesn't touch the phone. */
  const stayAwake = (holds: boolean) => {
    if (holds === isAwake) return;
    isAwake = holds;
    void (holds ? keepAwake(reason) : letSleep(reason));
  };
  let isOpen = true;
  let ended = false;
  let hasFailed = false;
  let reached = 0;
  /** Told before the sound was there: an iPhone may forget it. */
  let early: number | undefined;
  player.addListener('playbackStatusUpdate', status => {
    if (!isOpen) return;
    if (status.didJustFinish) ended = true;
    if (status.error) hasFailed = true;
    else if (status.playing) reached = status.currentTime;
    const playing = status.playing && !ended;
    stayAwake(playing && isWanted);
    if (early !== undefined && status.isLoaded && !status.error) {
      // Asked of the sound itself: a busy app hears late how it stood, and would lead it back.
      if (!ended && player.currentTime < early - NEAR) seek(early);
      early = undefined;
    }
    onChange({
      position: status.currentTime,
      length: status.duration,
      playing,
      halted: status.isLoaded && !status.playing && !ended && player.paused,
      ended,
      // A sound that can't be loaded may well call itself loaded.
      failed: Boolean(status.error),
    });
  });

  const seek = (seconds: number) => {
    if (!isOpen) return;
    ended = false;
    isWanted = true;
    reached = seconds;
    early = player.isLoaded ? undefined : seconds;
    player.seekTo(seconds).catch(() => undefined);
  };
  const sound: OpenedSound = {
    play: (wanted = true) => {
      if (!isOpen) return;
      if (heard !== sound) heard?.pause();
      heard = sound;
      playAloud().catch(() => undefined);
      if (ended) seek(0);
      if (hasFailed) {
        hasFailed = false;
        player.replace(address);
        if (reached > 0) seek(reached);
      }
      isWanted = wanted;
      player.play();
    },
    playOn: () => {
      if (isOpen && (hasFailed || player.paused)) sound.play();
    },
    pause: () => {
      if (isOpen) player.pause();
    },
    seek,
    close: () => {
      if (!isOpen) return;
      isOpen = false;
      if (heard === sound) heard = undefined;
      stayAwake(false);
      player.release();
    },
  };
  return sound;
};
