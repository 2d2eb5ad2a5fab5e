// Writes the short sounds that praise or console the youngest pupils: npm run node tools/sounds/make.ts
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { root } from '../lib/command.ts';
import { type Note, type Voice, wav } from './synth.ts';

/** Pitches one after another, `step` seconds apart; the last one rings on. */
const run = (pitches: number[], step: number, rings: number, voice: Voice = 'bell'): Note[] =>
  pitches.map((pitch, i) => ({
    at: i * step,
    pitch,
    lasts: i === pitches.length - 1 ? rings : Math.max(step * 2.5, 0.2),
    voice,
  }));

const chord = (at: number, pitches: number[], lasts: number, voice: Voice = 'bell'): Note[] =>
  pitches.map(pitch => ({ at, pitch, lasts, voice, loud: 0.6 }));

const sounds: Record<string, Note[]> = {
  'correct/correct_2': run([79, 84], 0.11, 0.7),
  'correct/correct_8': run([72, 76, 79, 84], 0.09, 0.75),
  'correct/quick1': run([76, 83], 0.07, 0.4, 'wood'),
  'correct/quick2': [...run([74, 78, 81], 0.06, 0.4, 'wood'), ...chord(0.12, [86], 0.45)],
  'correct/quick3': run([84, 88, 91], 0.055, 0.45),
  'correct/yahoo': [
    { at: 0, pitch: 67, to: 72, lasts: 0.2, voice: 'horn' },
    { at: 0.2, pitch: 72, to: 79, lasts: 0.5, voice: 'horn' },
    ...chord(0.42, [84, 88, 91], 0.7),
  ],
  'correct/yippie': [
    { at: 0, pitch: 76, to: 84, lasts: 0.18, voice: 'whistle' },
    { at: 0.17, pitch: 79, to: 91, lasts: 0.34, voice: 'whistle' },
    ...run([84, 88, 91, 96], 0.06, 0.5).map(note => ({ ...note, at: note.at + 0.36, loud: 0.7 })),
  ],
  // Soft and short: a wrong answer is nothing to be afraid of.
  'wrong/wrong1': run([67, 63], 0.15, 0.5, 'wood'),
  'wrong/wrong2': run([64, 60], 0.17, 0.55),
  'wrong/wrong3': [{ at: 0, pitch: 65, to: 58, lasts: 0.55, voice: 'horn' }],
  'wrong/wrong4': run([69, 66, 62], 0.12, 0.5, 'wood'),
  'wrong/wrong5': [
    { at: 0, pitch: 62, to: 61, lasts: 0.25, voice: 'horn' },
    { at: 0.25, pitch: 58, to: 56, lasts: 0.55, voice: 'horn' },
  ],
  'wrong/wrong6': [{ at: 0, pitch: 76, to: 62, lasts: 0.5, voice: 'whistle' }],
  'wrong/wrong7': [...run([60, 60], 0.14, 0.35, 'wood'), ...chord(0.28, [55], 0.5, 'wood')],
};

for (const [name, notes] of Object.entries(sounds)) {
  const path = join(root, 'src/modules/assets/sounds', `${name}.wav`);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, wav(notes));
}
