/**
 * Stands in for `expo-audio`, as it is on phones: a removed player plays on, and one that was released
 * can't be used. There is no microphone.
 */
type Status = { didJustFinish?: boolean; playing?: boolean; error?: string };

const heard = new Set<FakePlayer>();
/** Sounds that are heard now, by their sources. */
export const heardSounds = () => [...heard].map(({ source }) => source);

class FakePlayer {
  volume = 1;
  private isReleased = false;
  private tell: (status: Status) => void = () => {};
  constructor(readonly source: unknown) {}

  private use<Result>(step: () => Result): Result {
    if (this.isReleased) throw new Error('Cannot use shared object that was already released');
    return step();
  }
  addListener = (_: 'playbackStatusUpdate', tell: (status: Status) => void) =>
    this.use(() => {
      this.tell = tell;
    });
  play = () => this.use(() => void heard.add(this));
  pause = () => this.use(() => void heard.delete(this));
  seekTo = async (_seconds: number) => this.use(() => {});
  replace = (_source: unknown) => this.use(() => {});
  remove = () => this.use(() => {});
  release = () => {
    this.isReleased = true;
    heard.delete(this);
  };
  end = () => {
    heard.delete(this);
    this.tell({ didJustFinish: true, playing: false });
  };
}

/** Lets all that is heard run to its end. */
export const endSounds = () => {
  for (const player of heard) player.end();
};

const refused = async () => ({ granted: false, canAskAgain: false });

export const createAudioPlayer = (source: unknown) => new FakePlayer(source);
export const preload = async () => {};
export const setAudioModeAsync = async () => {};
export const RecordingPresets = { HIGH_QUALITY: {} };
export const getRecordingPermissionsAsync = refused;
export const requestRecordingPermissionsAsync = refused;
