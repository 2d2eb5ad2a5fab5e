/**
 * Stands in for `expo-audio`, as it is on phones: a removed player plays on, one that was released can't
 * be used, and what the system has paused goes on where it stood, if at all. There is no microphone.
 */
type Status = {
  isLoaded: boolean;
  playing: boolean;
  currentTime: number;
  duration: number;
  didJustFinish?: boolean;
  error?: string;
};

const heard = new Set<FakePlayer>();
/** Sounds that are heard now, by their sources. */
export const heardSounds = () => [...heard].map(({ source }) => source);

/** Seconds. */
const LENGTH = 1_200;

/** Those that are opened while their line is slow. */
const loading = new Set<FakePlayer>();
let isSlow = false;

class FakePlayer {
  volume = 1;
  private isReleased = false;
  private tell: (status: Status) => void = () => {};
  /** Where it stood, and since when it plays on from there. */
  private position = 0;
  private since = 0;
  /** For its line. */
  private waits = false;
  isLoaded = !isSlow;
  constructor(readonly source: unknown) {
    if (isSlow) loading.add(this);
  }

  private use<Result>(step: () => Result): Result {
    if (this.isReleased) throw new Error('Cannot use shared object that was already released');
    return step();
  }
  get paused() {
    return this.use(() => !heard.has(this) && !this.waits);
  }
  get currentTime() {
    return this.position + (heard.has(this) ? (Date.now() - this.since) / 1000 : 0);
  }
  private report(more?: Partial<Status>) {
    const { currentTime, isLoaded } = this;
    const playing = heard.has(this);
    this.tell({ isLoaded, playing, currentTime, duration: LENGTH, ...more });
  }
  private go(position: number, plays: boolean) {
    this.waits = false;
    this.position = position;
    this.since = Date.now();
    if (plays) heard.add(this);
    else heard.delete(this);
  }

  addListener = (_: 'playbackStatusUpdate', tell: (status: Status) => void) =>
    this.use(() => {
      this.tell = tell;
    });
  play = () =>
    this.use(() => {
      if (!this.isLoaded) return this.wait();
      this.go(this.currentTime, true);
      this.report();
    });
  pause = () =>
    this.use(() => {
      this.go(this.currentTime, false);
      this.report();
    });
  wait = () => {
    this.go(this.currentTime, false);
    this.waits = true;
    this.report();
  };
  seekTo = async (seconds: number) =>
    this.use(() => {
      this.go(seconds, heard.has(this));
      this.report();
    });
  load = (position = this.position) => {
    this.isLoaded = true;
    this.go(position, this.waits);
    // Told as it loads, heard when a busy app gets to it: the sound may have gone to its place since.
    this.report({ currentTime: 0 });
  };
  replace = (_source: unknown) => this.use(() => {});
  remove = () => this.use(() => {});
  release = () => {
    this.isReleased = true;
    heard.delete(this);
  };
  end = () => {
    heard.delete(this);
    this.report({ didJustFinish: true });
  };
}

/** Lets all that is heard run to its end. What begins anew then goes on. */
export const endSounds = () => {
  for (const player of [...heard]) player.end();
};

/** Seconds from the beginning of each sound that is heard. */
export const heardPlaces = () => [...heard].map(({ currentTime }) => currentTime);

/** As a call, a lock or a pulled earphone does. Returns what plays on, which only some of them do. */
export const haltSounds = () => {
  const halted = [...heard];
  for (const player of halted) player.pause();
  return () => {
    for (const player of halted) player.play();
  };
};

/** As a slow line does. iPhones would play the little that is there if they were told to. */
export const starveSounds = () => {
  for (const player of heard) player.wait();
};

/**
 * Sounds that are opened from now on load only when the returned function is called. It may say where
 * they then are: an iPhone may forget a place that it was told before.
 */
export const slowSounds = () => {
  isSlow = true;
  return (position?: number) => {
    isSlow = false;
    for (const player of loading) player.load(position);
    loading.clear();
  };
};

const refused = async () => ({ granted: false, canAskAgain: false });

export const createAudioPlayer = (source: unknown) => new FakePlayer(source);
export const preload = async () => {};
export const setAudioModeAsync = async () => {};
export const RecordingPresets = { HIGH_QUALITY: {} };
export const getRecordingPermissionsAsync = refused;
export const requestRecordingPermissionsAsync = refused;
