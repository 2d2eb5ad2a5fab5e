// A small synthesiser: notes with a struck, soft colour, mixed and written as a WAV file.

const RATE = 22_050;

export type Note = {
  /** Seconds from the start. */
  at: number;
  /** MIDI number: 60 is middle C. */
  pitch: number;
  /** Where the pitch glides to, if it does. */
  to?: number;
  /** Seconds until it has faded out. */
  lasts: number;
  loud?: number;
  voice?: Voice;
};

/** [times the pitch, loudness, how much faster than the note it fades] */
type Partial = [ratio: number, loud: number, fade: number];
export type Voice = 'bell' | 'wood' | 'whistle' | 'horn';

const voices: Record<Voice, { partials: Partial[]; attack: number; wobble?: number }> = {
  bell: {
    partials: [
      [1, 1, 1],
      [2, 0.35, 1.6],
      [3.01, 0.18, 2.6],
      [5.4, 0.07, 5],
    ],
    attack: 0.004,
  },
  wood: {
    partials: [
      [1, 1, 1],
      [3.93, 0.3, 4],
      [9.5, 0.08, 9],
    ],
    attack: 0.002,
  },
  whistle: {
    partials: [
      [1, 1, 0.5],
      [2, 0.12, 0.6],
    ],
    attack: 0.025,
    wobble: 0.006,
  },
  horn: {
    partials: [
      [1, 1, 0.45],
      [2, 0.5, 0.6],
      [3, 0.28, 0.8],
      [4, 0.12, 1],
    ],
    attack: 0.03,
  },
};

const hertz = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);

function add(mix: Float64Array, note: Note) {
  const { partials, attack, wobble = 0 } = voices[note.voice ?? 'bell'];
  const first = Math.round(note.at * RATE);
  const length = Math.min(Math.round(note.lasts * RATE), mix.length - first);
  let phase = 0;
  for (let i = 0; i < length; i++) {
    const t = i / RATE;
    const share = i / length;
    const pitch = note.pitch + ((note.to ?? note.pitch) - note.pitch) * Math.min(1, share * 1.5);
    phase += (hertz(pitch) * (1 + wobble * Math.sin(2 * Math.PI * 6 * t))) / RATE;
    // Both ends are eased: a cut would click.
    const ease = Math.min(1, t / attack) * Math.min(1, (1 - share) * 8);
    let sample = 0;
    for (const [ratio, loud, fade] of partials) {
      if (hertz(pitch) * ratio > RATE * 0.45) continue;
      sample += loud * Math.exp(-5 * fade * share) * Math.sin(2 * Math.PI * phase * ratio);
    }
    mix[first + i] = (mix[first + i] ?? 0) + sample * ease * (note.loud ?? 1);
  }
}

/** All notes as a mono WAV file of 16 bits, equally loud whatever the notes. */
export function wav(notes: Note[]): Buffer {
  const seconds = Math.max(...notes.map(({ at, lasts }) => at + lasts));
  const mix = new Float64Array(Math.ceil(seconds * RATE));
  for (const note of notes) add(mix, note);
  const peak = mix.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const file = Buffer.alloc(44 + mix.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(mix.length * 2, 40);
  mix.forEach((sample, i) => {
    file.writeInt16LE(Math.round((sample / peak) * 0.7 * 32_767), 44 + i * 2);
  });
  return file;
}
